/*
 * Shows a code in a row with a copy button, which gives way to a confirmation text once the code
 * is copied. It holds no state: the parent does the copying in `onCopy` and then passes
 * `isCopied`.
 */
import { View } from "react-native";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

interface Props {
  code: string;
  copyText: string | undefined;
  copiedText: string | undefined;
  /**
   * Also decides the look: an outlined box is dashed until this is true, then filled.
   */
  isCopied: boolean;
  /** Filled only once it was copied. */
  isOutlined?: boolean;
  onCopy: () => void;
}

/** A code to take along. */
export const CodeBox = ({ code, copyText, copiedText, isCopied, isOutlined, onCopy }: Props) => (
  <View style={[styles.box, isOutlined && !isCopied && styles.outlined]}>
    <Text allowFontScaling numberOfLines={1} style={styles.code}>
      {code}
    </Text>
    {isCopied ? (
      <Text allowFontScaling accessibilityLiveRegion="polite" style={styles.copied}>
        {copiedText}
      </Text>
    ) : (
      <Button title={copyText} onPress={onCopy} style={styles.copy} textStyle={styles.link} />
    )}
  </View>
);

/**
 * The box's minimum height exceeds the button's, which helps the row keep its height when text
 * replaces the button. The code may shrink, so a long one is cut to its single line and leaves
 * room for the button.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "#DFF1DA",
    backgroundColor: "#DFF1DA",
  },
  outlined: { borderStyle: "dashed", borderColor: "$greenColor", backgroundColor: "$whiteColor" },
  code: { flexShrink: 1, fontSize: 16, fontWeight: "bold" },
  copied: { fontSize: 14, color: "$greenColor" },
  copy: { minHeight: 40, justifyContent: "center" },
  link: { fontSize: 14, fontWeight: "bold", color: "$blueColor" },
});
