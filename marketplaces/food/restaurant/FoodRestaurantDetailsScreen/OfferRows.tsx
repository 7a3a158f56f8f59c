import { useState } from "react";
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Timer } from "../../../../src/kit/Timer";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { FoodDiscountType } from "../../FoodConstants";
import type { FoodDiscountData } from "../../FoodDiscountData";
import type { FoodFlashDeals, FoodRestaurantData } from "../../FoodRestaurantData";

export const showDiscount = (navigator: ScreenNavigator, discount: FoodDiscountData): void =>
  void navigator.showOverlay({ screen: "zarn.FoodDiscountDetailsScreen", passProps: { discount } });

/** Leaves when its time is up. */
function FlashDealRow({ discount, deal }: { discount: FoodDiscountData; deal: FoodFlashDeals }) {
  const { endAt = "", bgColor, titleColor, highlightColor, timerColor, timerBgColor } = deal;
  const [isOn, setOn] = useState(() => Date.parse(endAt) > Date.now());
  if (!isOn) return null;
  return (
    <View style={[styles.flash, bgColor ? { backgroundColor: bgColor } : null]}>
      <HtmlView
        value={discount.displayMessage}
        stylesheet={{
          p: { color: titleColor ?? ThemeManager.colors.whiteColor() },
          b: { color: highlightColor },
          highlight: { color: highlightColor },
        }}
        style={styles.text}
      />
      <Timer
        expiry={endAt}
        digitsOnly
        disableDays
        onExpire={() => setOn(false)}
        digitsWrapperStyle={[styles.digits, timerBgColor ? { backgroundColor: timerBgColor } : null]}
        textStyle={[styles.digit, timerColor ? { color: timerColor } : null]}
        renderCustomSeparator={() => <View style={styles.gap} />}
      />
    </View>
  );
}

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
  const flashDeal = discounts.find(({ isFlashDeal }) => isFlashDeal);
  const deal = restaurant.misc?.flashDeals;
  const offers = [FoodDiscountType.ITEM_LEVEL, FoodDiscountType.BXGY].flatMap(
    (type) => discounts.find(({ discountType }) => discountType === type) ?? [],
  );
  return (
    <>
      {flashDeal && deal?.endAt ? <FlashDealRow key={deal.endAt} discount={flashDeal} deal={deal} /> : null}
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
  flash: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: "$edgeSpacing",
    marginVertical: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: "$foodBlueColor",
  },
  digits: { minWidth: 26, paddingVertical: 3, borderRadius: 4, backgroundColor: "$whiteColor" },
  digit: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
  gap: { width: 4 },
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
