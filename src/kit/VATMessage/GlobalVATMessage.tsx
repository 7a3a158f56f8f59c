/*
 * Draws a message about tax with, where help is offered, an icon to press for it. It stands only
 * in the countries that useHasVAT names, and only when there is a message.
 */
import { type StyleProp, type TextStyle, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { useHasVAT } from "./useHasVAT";

export interface GlobalVATMessageProps {
  message?: string;
  /**
   * Goes to the text, not to the row around it.
   */
  style?: StyleProp<TextStyle>;
  /** Explains it. */
  onHelpPress?: () => void;
}

/** What the price of goods from abroad has in it. */
export function GlobalVATMessage({ message, style, onHelpPress }: GlobalVATMessageProps) {
  // The hook stands first so that it runs on every render; behind the message check it would be
  // skipped at times, which React forbids.
  if (!useHasVAT() || !message) return null;
  return (
    <View style={styles.row}>
      <Text allowFontScaling style={[styles.text, style]}>
        {message}
      </Text>
      {onHelpPress ? (
        <Touchable accessibilityLabel={`${message}: ${I18n.t("more_info")}`} onPress={onHelpPress}>
          <Image source={ThemeManager.icons.importantRedIcon()} style={styles.icon} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  text: { flexShrink: 1, fontSize: 12, color: "$grayColor" },
  icon: { width: 16, height: 16, tintColor: "$grayColor" },
});
