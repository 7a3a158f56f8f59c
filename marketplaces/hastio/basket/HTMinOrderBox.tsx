/*
 * Tells the customer how much to add, with a progress bar and the minimum itself beneath. It makes
 * no check of whether the minimum is reached; whoever renders it decides that.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { amountOf } from "../../../src/utils/amountOf";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { inCurrency } from "./amounts";
import type { HTBasketData } from "./HTBasketData";
import { HTMinOrderProgress } from "./HTMinOrderProgress";

/** What is missing until the store takes the order. */
export const HTMinOrderBox = ({
  minOrderInfo,
  currencyCode,
}: Pick<HTBasketData, "minOrderInfo" | "currencyCode">) => {
  // With no info, all three are undefined and go through amountOf before use.
  const { minOrder, orderValue, remainingToMov } = minOrderInfo ?? {};
  // The sign of the remainder is dropped: -16 and 16 both read as 16 to add. With a minimum of 50
  // and a value of 34, the bar stands at 34 / 50 = 68%. A minimum of zero gives an empty bar, not
  // a division by zero.
  return (
    <View style={styles.box}>
      <Text style={styles.text}>
        {`${I18n.t("ht_basket_add")} `}
        <Text style={styles.bold}>{inCurrency(currencyCode, Math.abs(amountOf(remainingToMov)))}</Text>
        {` ${I18n.t("ht_basket_add_more_items")}`}
        <Text style={styles.bold}>{I18n.t("ht_basket_place_your_order")}</Text>{" "}
      </Text>
      <View style={styles.row}>
        <HTMinOrderProgress max={amountOf(minOrder)} value={amountOf(orderValue)} />
        <Text style={styles.bold}>{inCurrency(currencyCode, amountOf(minOrder))}</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: HTSpacing.level6,
    paddingTop: HTSpacing.level5,
    paddingBottom: HTSpacing.level2,
    borderRadius: HTSpacing.level5,
    backgroundColor: HTColors.tagBackground,
  },
  text: { fontSize: HTFontSizes.level6, color: HTColors.fontPrimary },
  bold: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.fontPrimary },
  row: { flexDirection: "row", alignItems: "center" },
});
