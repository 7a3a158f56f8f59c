/*
 * Lets the customer enter a coupon code and reports the answer kept in the checkout's session
 * data. A submitted code goes through `setCouponCodeRequest`, and once that settles, whether it
 * succeeded or failed, `showCoupon` runs unless the code was empty. The success animation is
 * driven by a flag in the checkout state, which is cleared here when the animation ends so that it
 * can be shown again.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { FoodCouponSuccessAnimation } from "../../offers/FoodCouponSuccessAnimation";
import { FoodCouponInput } from "../FoodCouponInput";
import { setCouponCodeRequest } from "../sessionChanges";
import { showOffers } from "../showOffers";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

export function Coupon({ checkout }: CheckoutPartProps) {
  const { data, requestState, restaurantData, showCouponCodeSuccessAnim } = useCheckoutState(checkout);
  // Without coupon info all three are empty and the field's key is "--"; a change in one of them
  // makes a new key and so mounts a new field.
  const { code = "", successMessage = "", errorMessage = "" } = data?.couponInfo ?? {};
  const hasOffers = present(restaurantData.restaurant.discounts).length > 0;
  return (
    <Section
      title={I18n.t("food_checkout_coupon_code")}
      renderEnd={() =>
        hasOffers && (
          <Button
            title={I18n.t("food_view_offers")}
            onPress={() => showOffers(checkout)}
            textStyle={styles.offers}
          />
        )
      }
    >
      <FoodCouponInput
        // A new answer starts the field afresh.
        key={[code, successMessage, errorMessage].join("-")}
        couponInfo={data?.couponInfo}
        onSet={(wanted) =>
          setCouponCodeRequest(checkout, wanted).finally(() => wanted && checkout.showCoupon())
        }
        disabled={requestState === RequestState.LOADING}
      />
      <FoodCouponSuccessAnimation
        visible={showCouponCodeSuccessAnim}
        onFinish={() => checkout.set({ showCouponCodeSuccessAnim: false })}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  offers: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
});
