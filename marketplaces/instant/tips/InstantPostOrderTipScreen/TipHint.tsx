/*
 * Draws a red line of text with an error icon, which screen readers announce when it changes,
 * without interrupting.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** Why the tip can't be given like this. */
export const TipHint = ({ text }: { text: string }) => (
  <View aria-live="polite" style={styles.hint}>
    <Image source={ThemeManager.icons.instantTipError()} style={styles.icon} />
    <Text allowFontScaling style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * The text takes the width that the icon leaves, so a long message wraps instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  hint: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 16, height: 16 },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: "$instantRedColor" },
});
