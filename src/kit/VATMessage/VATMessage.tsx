/*
 * Draws a fixed, translated line about tax in the countries that useHasVAT names, and nothing
 * elsewhere. The caller's style comes last, so it wins over the defaults.
 */
import type { StyleProp, TextStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";
import { useHasVAT } from "./useHasVAT";

/** That the tax is in the price. */
export function VATMessage({ style }: { style?: StyleProp<TextStyle> }) {
  if (!useHasVAT()) return null;
  return <Text style={[styles.text, style]}>{I18n.t("vat_message")}</Text>;
}

const styles = StyleSheet.create({
  text: { fontSize: 12, fontWeight: "normal", color: "$grayColor" },
});
