import { ScrollView } from "react-native";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { FoodAdcbOtp } from "../../bankPoints/FoodAdcbOtp";
import { FoodPaymentLoader } from "../../bankPoints/FoodPaymentLoader";
import { PointsHeader } from "../../bankPoints/PointsHeader";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

/** In place of the page while a payment is followed: nothing to do but wait, unless the bank asks for a code. */
export function PaymentWait({ checkout }: CheckoutPartProps) {
  const { codeRequest } = useCheckoutState(checkout);
  return (
    <ScreenView isKeyboardAware>
      {codeRequest ? (
        <ScrollView keyboardShouldPersistTaps="handled">
          <PointsHeader onCancel={() => codeRequest.finish("left")} />
          <FoodAdcbOtp
            secretCode={codeRequest.clientSecret}
            onSuccessfulOtp={() => codeRequest.finish("returned")}
          />
        </ScrollView>
      ) : (
        <FoodPaymentLoader />
      )}
    </ScreenView>
  );
}
