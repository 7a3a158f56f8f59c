/*
 * Draws the basket as one pressable bar with the restaurant's name, the price with its discount
 * and the number of items. A press opens the restaurant by the basket's outlet code and then
 * tracks the click. What is shown comes from the `cart` prop; the component keeps no state and
 * requests nothing.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { openRestaurant } from "../../../src/kit/FoodRestaurantBox/openRestaurant";
import { PriceDiscounted } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { amountOf } from "../../../src/utils/amountOf";
import { toAmount } from "../../../src/utils/toAmount";
import { FoodAnalytics } from "../FoodAnalytics";
import type { FoodCartSummaryData } from "../tracking/FoodHomeOrderStatusData";

/** The basket that was left at a restaurant, and the way back to it. */
export function ReviewCart({ cart, navigator }: { cart: FoodCartSummaryData; navigator: ScreenNavigator }) {
  const { outletCode = "", outletName, orderDiscountItem, itemCount } = cart;
  // Serves both as the full price and as the base of the sale price. The discount is added, not
  // subtracted, so it lowers the price as a negative amount: 50 and -10 give 40. Where `full` is 0
  // or undefined, it is passed on as the sale price and no sum is made.
  const full = toAmount(cart.orderSubtotal);
  const goToRestaurant = () => {
    // The looked-up context is spread after `outletCode`, so a field of that name in it would win.
    // Where the lookup gives undefined, the spread adds nothing and the code goes alone.
    openRestaurant(navigator, { outletCode, ...FoodAnalytics.outletPrevContextLookup.get(outletCode) });
    AnalyticsZAT.track("pink_cart_clicked");
  };
  return (
    <Touchable accessibilityLabel={undefined} onPress={goToRestaurant} style={styles.bar}>
      <View style={styles.texts}>
        <Text style={styles.title}>{I18n.t("food_review_cart")}</Text>
        <Text numberOfLines={1} style={styles.text}>
          {outletName}
        </Text>
      </View>
      <PriceDiscounted
        price={full}
        salePrice={full && full + amountOf(orderDiscountItem)}
        isCompact
        style={styles.prices}
        salePriceStyle={styles.salePrice}
        saleCurrencyStyle={styles.currency}
        priceStyle={styles.price}
      />
      <View style={styles.badge}>
        <Text style={styles.count}>{itemCount}</Text>
      </View>
    </Touchable>
  );
}

/**
 * `texts` takes the width that the price and the badge leave, so a long name is cut instead of
 * pushing them out. The badge is a circle of 24 for short counts and widens into a pill for longer
 * ones.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 45,
    paddingVertical: 8,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$accentColor",
  },
  texts: { flex: 1, gap: 1 },
  title: { fontSize: "$increasedBaseFont", fontWeight: "bold", color: "$whiteColor" },
  text: { fontSize: 12, color: "$whiteColor" },
  prices: { flexDirection: "column-reverse", flexWrap: "nowrap", alignItems: "flex-end" },
  salePrice: { marginEnd: 0, fontSize: "$increasedBaseFont", color: "$whiteColor" },
  currency: { fontWeight: "bold" },
  price: { fontSize: 11, color: "$whiteColor" },
  badge: {
    minWidth: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: "#8E1A3C",
  },
  count: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },
});
