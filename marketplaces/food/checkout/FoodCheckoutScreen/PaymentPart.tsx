/*
 * Wraps the choice of payment method and watches its height, so that the page can be scrolled back
 * when the cards fold away.
 */
import { useRef } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { FoodPaymentMethod } from "../FoodPaymentMethod";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

export function PaymentPart({ checkout }: CheckoutPartProps) {
  const { selectedPaymentMethod } = useCheckoutState(checkout);
  // A ref and not state, as remembering a height must not cause a render. Starting at 0 means the
  // first layout never counts as a loss.
  const last = useRef<{ height: number; method?: string }>({ height: 0 });
  // The cards close above the method that was pressed, which is to stay where it is.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // From 420 to 180 gives 240 to scroll back; growth gives a negative number and is ignored.
    const lost = last.current.height - height;
    if (lost > 0 && last.current.method === PaymentMethods.CC) checkout.scrollBackInPosition(lost);
    last.current = { height, method: selectedPaymentMethod };
  };
  return (
    <Section title={I18n.t("food_payment_method")}>
      <View onLayout={onLayout}>
        <FoodPaymentMethod checkout={checkout} />
      </View>
    </Section>
  );
}
