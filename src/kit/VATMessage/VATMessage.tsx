import type { StyleProp, TextStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";

const countries = ["AE", "SA", "EG"];

/** That the tax is in the price, in the countries that want it said. */
export function VATMessage({ style }: { style?: StyleProp<TextStyle> }) {
  const country = useAppSelector((state) => state.settings.country.code);
  if (!countries.includes(country)) return null;
  return <Text style={[styles.text, style]}>{I18n.t("vat_message")}</Text>;
}

const styles = StyleSheet.create({
  text: { fontSize: 12, fontWeight: "normal", color: "$grayColor" },
});
