import { View } from "react-native";
import { getCouponStatus } from "../../../../../src/cart/coupons";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image } from "../../../../../src/kit/Image";
import { Price } from "../../../../../src/kit/Price";
import { Text } from "../../../../../src/kit/Text";
import { VATMessage } from "../../../../../src/kit/VATMessage";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { DailyCheckoutButton } from "../../cart/DailyCheckoutButton";

interface Props {
  navigator: ScreenNavigator;
}

/** What the cart comes to, and the way to order it. */
export function DailyCartPayment({ navigator }: Props) {
  const total = useAppSelector(({ cart }) => cart.invoice?.taxableTotal);
  const coupon = useAppSelector(({ cart }) => cart.coupon);
  const openCoupon = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.DailyCouponScreen",
      passProps: { cartScreenNavigator: navigator },
    });
  return (
    <View style={styles.block}>
      <Button
        title={
          getCouponStatus(coupon) === "applied"
            ? coupon?.message || coupon?.code
            : I18n.t("daily_cart_payment_coupon_button")
        }
        onPress={openCoupon}
        renderBefore={() => <Image source={ThemeManager.icons.dailyCouponCode()} style={styles.icon} />}
        style={styles.coupon}
        textStyle={styles.couponText}
      />
      <View style={styles.row}>
        <Text allowFontScaling style={styles.label}>
          {I18n.t("daily_cart_payment_order_total")} <VATMessage />
        </Text>
        <Price price={total} style={styles.total} />
      </View>
      <View style={styles.row}>
        <DailyCheckoutButton navigator={navigator} cvv="" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: "$edgeSpacing",
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.12),
  },
  coupon: { flexDirection: "row", alignSelf: "flex-start", gap: 8, minHeight: 36 },
  icon: { width: 20, height: 20 },
  couponText: { fontWeight: "bold", color: "$accentColor" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  label: { fontSize: 14 },
  total: { fontSize: 18, fontWeight: "bold" },
});
