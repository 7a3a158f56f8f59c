/*
 * Shows the coupon of the cart as a tag, or a button that asks for one. Both open the same sheet,
 * and the parent is told when it opens and closes, because that decides who makes room for the
 * keyboard. The coupon itself lives in the store: removing it is an action, and the row follows
 * what the store then holds.
 */
import { View } from "react-native";
import { Analytics } from "../../../../../src/analytics/Analytics";
import { CartActions } from "../../../../../src/cart/CartActions";
import { getCouponStatus } from "../../../../../src/cart/coupons";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Loader } from "../../../../../src/kit/Loader";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** Of the sheet in which a coupon is typed. */
  onVisibilityChange: (isVisible: boolean) => void;
}

/** The cart's coupon, or the way to one. */
export function CouponRow({ navigator, onVisibilityChange }: Props) {
  const dispatch = useAppDispatch();
  const coupon = useAppSelector(({ cart }) => cart.coupon);
  // While this is true the tag has a loader and the way to remove the coupon is gone, so it can't
  // be removed in the middle of a change.
  const isLoading = useAppSelector(({ cart }) => cart.couponIsLoading);
  const isApplied = getCouponStatus(coupon) === "applied";
  // A message is shown whether or not the coupon is applied, a code only if it is. With the code
  // "TEN", no message and another status, the button's own text appears.
  const tag = coupon?.message || (isApplied ? coupon?.code : undefined);

  const onCouponCodeButtonPressed = () => {
    // Told before the sheet opens, so that the cart has stopped avoiding the keyboard by then.
    // Only `onClose` takes it back.
    onVisibilityChange(true);
    Analytics.trackTouch({ eventAction: "touch_promo_code_have" });
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.DailyCouponScreen",
      passProps: { cartScreenNavigator: navigator, onClose: () => onVisibilityChange(false) },
    });
  };
  const { dailyCouponCode, dailyClose } = ThemeManager.icons;
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={undefined}
        onPress={onCouponCodeButtonPressed}
        style={styles.couponPlace}
      >
        <View style={[styles.coupon, tag ? styles.tag : null]}>
          <Image source={dailyCouponCode()} style={styles.icon} />
          <Text numberOfLines={1} style={styles.couponText}>
            {tag ?? I18n.t("daily_cart_payment_coupon_button")}
          </Text>
          {tag && isLoading ? <Loader size={15} /> : null}
        </View>
      </Touchable>
      {isApplied && !isLoading ? (
        <Touchable
          accessibilityLabel={I18n.t("daily_cart_payment_remove_coupon")}
          onPress={() => dispatch(CartActions.removeCartCoupon())}
        >
          <Image source={dailyClose()} style={styles.smallIcon} />
        </Touchable>
      ) : null}
    </View>
  );
}
