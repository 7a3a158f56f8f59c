import type { StyleProp, TextStyle } from "react-native";
import { useSelector } from "react-redux";
import { I18n } from "../../i18n/I18n";
import type { AppState } from "../../store/AppState";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";

const countries = ["AE", "SA", "EG"];

/** That the tax is in the price, in the countries that want it said. */
export function VATMessage({ style }: { style?: StyleProp<TextStyle> }) {
  const country = useSelector((state: AppState) => state.settings.country.code);
  if (!countries.includes(country)) return null;
  return <Text style={[styles.text, style]}>{I18n.t("vat_message")}</Text>;
}

const styles = StyleSheet.create({
  text: { fontSize: 12, fontWeight: "normal", color: "$grayColor" },
});
