import { View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { RequestState } from "../../../../src/store/states";
import { fill } from "../../../../src/theme/fill";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodCouponInput } from "../FoodCouponInput";
import { setCouponCodeRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

export function Coupon({ checkout }: CheckoutPartProps) {
  const { VectorAnimation } = platform.views;
  const { data, requestState, showCouponCodeSuccessAnim } = useCheckoutState(checkout);
  const { code = "", successMessage = "", errorMessage = "" } = data?.couponInfo ?? {};
  return (
    <Section title={I18n.t("food_checkout_coupon_code")}>
      <FoodCouponInput
        // A new answer starts the field afresh.
        key={[code, successMessage, errorMessage].join("-")}
        couponInfo={data?.couponInfo}
        onSet={(wanted) => setCouponCodeRequest(checkout, wanted)}
        disabled={requestState === RequestState.LOADING}
      />
      {showCouponCodeSuccessAnim && (
        <View aria-hidden pointerEvents="none" style={fill}>
          <VectorAnimation
            source={ThemeManager.images.aFoodConfetti()}
            autoPlay
            onAnimationFinish={() => checkout.set({ showCouponCodeSuccessAnim: false })}
            style={fill}
          />
        </View>
      )}
    </Section>
  );
}
