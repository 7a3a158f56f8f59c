/*
 * Draws a deal's former price with a line through it, followed by its present price. Both amounts
 * go through amountOf first and are then written by one helper, so they share their format. The
 * currency comes from the country in the store.
 */
import { type StyleProp, type TextStyle, View } from "react-native";
import { getFormattedPrice } from "../../../i18n/getFormattedPrice";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { amountOf } from "../../../utils/amountOf";

interface DealPriceProps {
  /** Before the deal. */
  originalPrice?: number;
  price?: number;
  originalPriceStyle?: StyleProp<TextStyle>;
  priceStyle?: StyleProp<TextStyle>;
  /**
   * Colours only the line through the former price; without it the theme's red stays.
   */
  lineColor?: string;
}

/**
 * The last argument is true for whole amounts: 1803 is written as 1,803, but 1352.5 as 1,352.50.
 */
const written = (amount: number, currency = "") =>
  getFormattedPrice(amount, currency, 2, Number.isInteger(amount)).trim();

/** What a deal costs, after what it cost before. */
export function DealPrice({ originalPriceStyle, priceStyle, lineColor, ...deal }: DealPriceProps) {
  // The props are typed as numbers, yet strings such as "1,803.00" are read too. An amount of zero
  // counts as no price and its text is not drawn.
  const [originalPrice, price] = [amountOf(deal.originalPrice), amountOf(deal.price)];
  const currency = useAppSelector((state) => state.settings.country.currencyName);
  // The conditions end in null because a bare 0 in a View would be text outside a Text. The
  // currency is drawn beside the present price only; the former one has it in its spoken label.
  return (
    <View style={styles.row}>
      {originalPrice ? (
        <View>
          <Text
            accessibilityLabel={I18n.t("price_before", { price: written(originalPrice, currency) })}
            style={[styles.original, originalPriceStyle]}
          >
            {written(originalPrice)}
          </Text>
          <View style={[styles.line, lineColor ? { backgroundColor: lineColor } : null]} />
        </View>
      ) : null}
      {price ? <Text style={[styles.price, priceStyle]}>{written(price, currency)}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 6 },
  original: { fontSize: 11, fontWeight: "600" },
  line: {
    position: "absolute",
    top: "50%",
    start: 2,
    end: 0,
    height: 1,
    backgroundColor: "$instantRedColor",
  },
  price: { flexShrink: 1, fontWeight: "900" },
});
