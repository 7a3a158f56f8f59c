/*
 * Shows a line with the date of an earlier purchase, looked up by sku in the store, or nothing
 * where the store has no date for it.
 */
import { View } from "react-native";
import { formatDate } from "../../../i18n/formatDate";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/** Reminds the customer of having bought the product within the last year. */
export function BoughtBefore({ sku }: { sku: string }) {
  // No age is worked out here: whatever date the map holds for the sku is shown.
  const date = useAppSelector(({ purchasedProducts }) => purchasedProducts.purchasedProductsMap[sku]);
  // An empty text counts as no date as well, so `formatDate` is called only with something to
  // format.
  if (!date) return null;
  return (
    <View style={styles.row}>
      <Image source={ThemeManager.icons.previouslyBoughtIcon()} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("previously_bought_label")} {formatDate(date)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6, marginHorizontal: "$edgeSpacing", marginTop: 6 },
  icon: { width: 16, height: 16 },
  text: { fontSize: 13, color: "$steelColor" },
});
