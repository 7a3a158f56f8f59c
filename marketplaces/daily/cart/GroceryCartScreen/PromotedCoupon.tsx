/*
 * Draws one promoted coupon as a card with two press targets side by side: the wide part calls
 * `onPress`, the icon at the end calls `onInfo`. The card keeps no state and sends nothing itself;
 * whoever draws it decides what is applied and what is disabled.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { GroceryPromotedCoupon } from "../../GroceryCartData";

/**
 * Both callbacks are called by presses on this card, and the looks follow from the two flags.
 */
interface Props {
  /**
   * Its title may take two lines, its code one; longer texts are cut.
   */
  coupon: GroceryPromotedCoupon;
  /**
   * Changes the border and background only; an applied card can still be pressed unless it is
   * disabled too.
   */
  isApplied: boolean;
  /**
   * Shuts both targets, the one for more information included.
   */
  isDisabled: boolean;
  /**
   * Isn't told which coupon was pressed, so the caller has to bind it.
   */
  onPress: () => void;
  /** Says more about it. */
  onInfo: () => void;
}

/** A coupon that one press applies. */
export const PromotedCoupon = ({ coupon, isApplied, isDisabled, onPress, onInfo }: Props) => (
  <View style={[styles.card, isApplied && styles.applied]}>
    <Touchable accessibilityLabel={undefined} disabled={isDisabled} onPress={onPress} style={styles.main}>
      <Image source={ThemeManager.icons.groceryCoupon()} style={styles.icon} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {coupon.title}
        </Text>
        <Text numberOfLines={1} style={styles.code}>
          {I18n.t("grocery_cart_coupon_subtitle", { couponCode: coupon.couponCode })}
        </Text>
      </View>
    </Touchable>
    <Touchable
      accessibilityLabel={I18n.t("more_info")}
      disabled={isDisabled}
      onPress={onInfo}
      style={styles.info}
    >
      <Image source={ThemeManager.icons.groceryCouponInfo()} style={styles.icon} />
    </Touchable>
  </View>
);

/**
 * The width is fixed and `main` takes what the info target leaves: 236 less 2 of border and 44 for
 * the info (20 of icon, 12 of padding on either side) makes 190.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    width: 236,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  applied: { borderColor: "$accentColor", backgroundColor: "$groceryLightAccent" },
  main: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 50,
    paddingStart: 10,
    paddingVertical: 4,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1 },
  title: { fontSize: 13, fontWeight: "bold" },
  code: { fontSize: 12, color: "$steelColor" },
  info: { justifyContent: "center", paddingHorizontal: 12 },
});
