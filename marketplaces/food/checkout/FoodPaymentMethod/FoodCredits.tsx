/*
 * Draws a switch that puts the customer's credits towards the order or takes them off again. The
 * balance comes from the payment configuration, the amount in use from the basket. A toggle first
 * brings the chosen payment method in line with what is left to pay, then sends the new amount.
 */
import { useState } from "react";
import { View } from "react-native";
import { Loader } from "../../../../src/kit/Loader";
import { Price } from "../../../../src/kit/Price";
import { Touchable } from "../../../../src/kit/Touchable";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { RequestState } from "../../../../src/store/states";
import { resetPayment, setPaymentMethodRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { styles } from "./styles";

/** Pays with the customer's credits as far as they go. */
export function FoodCredits({ checkout, isSeparated }: CheckoutPartProps & { isSeparated: boolean }) {
  const { data = {}, paymentConfig, requestState, selectedPaymentMethod } = useCheckoutState(checkout);
  const [isLoading, setLoading] = useState(false);
  const balance = paymentConfig?.zarn_credits_balance ?? 0;
  if (!balance) return null;
  const isOn = Boolean(data.walletAmount);

  const toggle = async () => {
    const walletAmount = isOn ? 0 : balance;
    // Credits of 50 cover a total of 50, as 50 - 50 is 0; towards a total of 80 they leave 30 to
    // be paid another way. A missing total counts as 0 and is covered. Turning the credits off
    // sends 0, which is kept from counting as cover.
    const coversAll = walletAmount !== 0 && (data.orderTotal ?? 0) - walletAmount <= 0;
    // `NO_PAYMENT` has to go as well when the credits no longer cover the order, as the customer
    // must choose a way to pay again. The reset comes before the new method is stored, so that the
    // latter is what remains.
    if (coversAll || selectedPaymentMethod === PaymentMethods.NO_PAYMENT) resetPayment(checkout);
    if (coversAll) checkout.set({ selectedPaymentMethod: PaymentMethods.NO_PAYMENT });
    setLoading(true);
    // Just the amount is passed, so the method has to be settled in the checkout's state before
    // this call.
    await setPaymentMethodRequest(checkout, { walletAmount }).catch(() => undefined);
    setLoading(false);
  };
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      aria-checked={isOn}
      activeOpacity={1}
      disabled={requestState === RequestState.LOADING}
      onPress={() => void toggle()}
      style={[styles.row, isSeparated && styles.separated]}
    >
      <View style={[styles.switch, isOn && styles.switchOn]}>
        <View style={styles.knob}>{isLoading ? <Loader size={20} /> : null}</View>
      </View>
      <View style={styles.texts}>
        <Price price={balance} localizationId="food_credits" style={styles.title} />
      </View>
    </Touchable>
  );
}
