/*
 * Shows what a product sells for, followed by its former price struck through where the two
 * differ. A product whose price is no amount draws nothing.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { amountOf } from "../../../src/utils/amountOf";
import { isAmount } from "../../../src/utils/isAmount";
import type { HTProductData } from "../catalog/HTProductData";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { getFixedPrice, paidFor } from "../utils/prices";
import { inCurrency } from "./amounts";

export interface PaidPriceProps {
  product: HTProductData;
  /** Of the basket or the order that holds it. */
  currencyCode?: string;
}

/** What one of a product costs, and what it did before. */
export function PaidPrice({ product, currencyCode }: PaidPriceProps) {
  const paid = getFixedPrice(paidFor(product));
  // Converted first, as the strict comparison with paid decides whether the old price is drawn: 10
  // against 8 shows both, 10 against 10 shows one.
  const price = amountOf(product.price);
  const before = inCurrency(currencyCode, price);
  // The price is tested as it came, because after the conversion a missing one is a number like
  // the others and would be shown.
  return isAmount(product.price) ? (
    <View style={styles.prices}>
      <Text style={styles.price}>{inCurrency(currencyCode, paid)}</Text>
      {price === paid ? null : (
        <Text accessibilityLabel={I18n.t("price_before", { price: before })} style={styles.before}>
          {before}
        </Text>
      )}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  prices: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: HTSpacing.level2 },
  price: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.primary },
  before: {
    fontSize: HTFontSizes.level6,
    textDecorationLine: "line-through",
    color: HTColors.fontSecondary,
  },
});
