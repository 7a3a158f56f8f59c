/*
 * Shows the cart's promoted coupons as a sideways strip, and beneath it the field for typing a
 * code. The promoted list and the success wording come from the store; the applied code, the
 * error, the typed entry and the loading state come from the `coupon` object of the parent. The
 * footer's button works on the same kind of object, which is how a typed code can be applied from
 * there. While a coupon is loading, a veil covers the block and the promoted coupons are disabled.
 */
import { ScrollView, View } from "react-native";
import { CouponField } from "../../../../src/cart/CouponField";
import { ModuleHelper } from "../../../../src/cms/ModuleHelper";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { PromotedCoupon } from "./PromotedCoupon";
import type { Coupon } from "./useCoupon";

interface Props {
  navigator: ScreenNavigator;
  coupon: Coupon;
}

/** The coupons on offer, and room for another code. */
export function CartCoupons({ navigator, coupon }: Props) {
  // A refusal can leave an earlier coupon in force, so `error` and `applied` may both be set. The
  // field then shows the typed text first: with "old" refused and TEN applied it shows "old", and
  // TEN again once the refusal is forgotten. Removing differs in the same way: with an error it
  // calls `forgetRefused`, otherwise it calls `applyCoupon` without a code.
  const { applied, error, isLoading, applyCoupon, entry } = coupon;
  // The cart may come without promoted coupons, and `present` gives the code below a list to count
  // and map. With none, the heading loses its counter and the strip isn't drawn.
  const promoted = present(useAppSelector(({ groceryCart }) => groceryCart.cartData.promotedCoupons));
  // Rendered as mark-up beneath an applied code. If it is missing or empty, a standard text takes
  // its place.
  const success = useAppSelector(({ groceryCart }) => groceryCart.cartData.discount?.successMessage);
  const count = promoted.length;
  return (
    <View style={styles.coupons}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {count > 0
          ? I18n.t("grocery_cart_coupon_header_with_counter", { count })
          : I18n.t("grocery_cart_coupon_header")}
      </Text>
      {count > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.strip}
        >
          {promoted.map((one) => (
            <PromotedCoupon
              key={one.couponCode}
              coupon={one}
              isApplied={one.couponCode === applied}
              isDisabled={isLoading}
              onPress={() => applyCoupon(one.couponCode)}
              onInfo={() =>
                void oneAtATime(navigator).showOverlay({
                  screen: "zarn.GroceryCouponDetailsScreen",
                  passProps: { couponData: one },
                })
              }
            />
          ))}
        </ScrollView>
      ) : null}
      <View style={styles.field}>
        <CouponField
          entry={entry}
          code={(error && entry.text) || applied}
          autoCapitalize="none"
          error={
            error && (
              <HtmlView
                value={error}
                onLinkPress={(linkUrl) =>
                  ModuleHelper.handlePress({ item: {}, linkUrl, navigator, canonicalUrl: "" })
                }
                stylesheet={{ p: styles.error }}
              />
            )
          }
          message={
            applied && (
              <HtmlView
                value={success || I18n.t("grocery_checkout_coupon_add_success")}
                stylesheet={{ p: styles.success }}
              />
            )
          }
          isLoading={isLoading}
          onApply={applyCoupon}
          onRemove={error ? coupon.forgetRefused : () => applyCoupon()}
        />
      </View>
      {isLoading ? (
        <View style={[fill, styles.veil]}>
          <Loader size={30} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  coupons: { gap: 10 },
  title: { paddingHorizontal: "$edgeSpacing", fontSize: 14, fontWeight: "bold" },
  strip: { gap: 10, paddingHorizontal: "$edgeSpacing" },
  field: { paddingHorizontal: "$edgeSpacing" },
  error: { marginTop: 6, fontSize: 13, lineHeight: 18, color: "$groceryRed" },
  success: { marginTop: 6, fontSize: 13, lineHeight: 18, color: "$greenColor" },
  veil: { alignItems: "center", justifyContent: "center", backgroundColor: "rgba(255, 255, 255, 0.7)" },
});
