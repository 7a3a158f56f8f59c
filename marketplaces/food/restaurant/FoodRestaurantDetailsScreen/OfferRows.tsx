/*
 * Draws the restaurant's offers: at most one bar for a flash deal, then at most one row for an
 * `ITEM_LEVEL` and one for a `BXGY` discount. All are picked out of the restaurant's discounts,
 * though the bar also needs the deal's end from `misc`. A tap on a row hands its discount and the
 * navigator to `showDiscount`.
 */
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { showDiscount } from "../../discounts/showDiscount";
import { FoodDiscountType } from "../../FoodConstants";
import type { FoodDiscountData } from "../../FoodDiscountData";
import { FoodFlashDealBar } from "../../FoodFlashDealBar";
import type { FoodRestaurantData } from "../../FoodRestaurantData";

function OfferRow({ discount, onPress }: { discount: FoodDiscountData; onPress: () => void }) {
  const { icons } = ThemeManager;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.row}>
      <Image source={icons.foodRestaurantDiscount()} style={styles.icon} />
      <HtmlView value={discount.displayMessage} style={styles.text} />
      <Image source={icons.foodArrowPink()} style={styles.arrow} />
    </Touchable>
  );
}

/** The offers that hold by themselves: a flash deal, and those on single dishes. */
export function OfferRows({
  navigator,
  restaurant,
}: {
  navigator: ScreenNavigator;
  restaurant: FoodRestaurantData;
}) {
  const discounts = present(restaurant.discounts);
  // This entry gives the bar its title, `misc.flashDeals` its end. If either is missing, there is
  // no bar.
  const flashDeal = discounts.find(({ isFlashDeal }) => isFlashDeal);
  const deal = restaurant.misc?.flashDeals;
  // The order here is the order of the rows. `find` takes the first discount of a type, so the
  // type can serve as the row's key, and a type without one yields `[]`, which `flatMap` drops.
  // Discounts BXGY, ITEM_LEVEL, ITEM_LEVEL give two rows: the first ITEM_LEVEL, then BXGY.
  const offers = [FoodDiscountType.ITEM_LEVEL, FoodDiscountType.BXGY].flatMap(
    (type) => discounts.find(({ discountType }) => discountType === type) ?? [],
  );
  // The title and end come after the spread `deal`, so they win over its members. With `endAt` as
  // key, a deal with another end gets a fresh bar.
  return (
    <>
      {flashDeal && deal?.endAt ? (
        <FoodFlashDealBar
          {...deal}
          key={deal.endAt}
          title={flashDeal.displayMessage}
          endsAt={deal.endAt}
          style={styles.flash}
        />
      ) : null}
      {offers.map((discount) => (
        <OfferRow
          key={discount.discountType}
          discount={discount}
          onPress={() => showDiscount(navigator, discount)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  flash: { marginHorizontal: "$edgeSpacing", marginVertical: 6, borderRadius: 10 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 40,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 6,
  },
  icon: { width: 20, height: 20, marginEnd: 10 },
  text: { flex: 1 },
  arrow: { width: 12, height: 12, marginStart: 8 },
});
