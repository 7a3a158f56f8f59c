/*
 * Renders the payment choice of the checkout and sends each change of it to the basket. The
 * checkout's state supplies the chosen method and the amounts, `offeredMethods` turns it into a
 * list, and the chooser shows that list with details for cards and points. Choosing a method and
 * switching credits share one pattern: reset where needed, set the method in the state, then
 * request the change with a wallet amount. Each has its own loading flag. The method used last is
 * preselected through the same path as a press.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { Price } from "../../../../src/kit/Price";
import { PaymentChooser } from "../../../../src/payment/PaymentChooser";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useApplePay } from "../../../../src/payment/useApplePay";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { FoodAdcbCard } from "../../bankPoints/FoodAdcbCard";
import { resetPayment, setPaymentMethodRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { FoodPaymentCards } from "./FoodPaymentCards";
import { offeredMethods } from "./offeredMethods";

/** How the customer pays: one method, and credits for all or a part of it. */
export function FoodPaymentMethod({ checkout }: CheckoutPartProps) {
  const state = useCheckoutState(checkout);
  const { selectedPaymentMethod, requestState, lastUsedPaymentDetails, data = {} } = state;
  const walletAmount = amountOf(data.walletAmount);
  // Zero leaves the credits option out of the chooser.
  const balance = amountOf(state.paymentConfig?.zarn_credits_balance);
  const [isLoading, setLoading] = useState(false);
  const [isWalletLoading, setWalletLoading] = useState(false);
  const isApplePayAvailable = useApplePay();
  // Availability is undefined until it is known, and Apple Pay stays out of the list for that
  // time.
  const methods = offeredMethods(state, isApplePayAvailable === true);

  const select = async (method: string) => {
    // The reset comes first, so that nothing it clears can undo the choice made on the next line.
    resetPayment(checkout);
    checkout.set({ selectedPaymentMethod: method });
    // The basket hears of a card once one is chosen.
    if (method === PaymentMethods.CC) return;
    setLoading(true);
    // Sends the credits already in use along, so that a change of method keeps them. A failure is
    // swallowed here, which lets the loading flag be cleared either way.
    await setPaymentMethodRequest(checkout, { walletAmount }).catch(() => undefined);
    setLoading(false);
  };
  const changeCredits = async (isUsed: boolean) => {
    const amount = isUsed ? balance : 0;
    // With a balance of 50 and a total of 40, 40 - 50 is below 0 and the credits cover everything.
    // With a total of 80, 30 remain and a method is still needed. Switching off gives 0, which
    // never counts as covering.
    const coversAll = amount !== 0 && amountOf(data.orderTotal) - amount <= 0;
    // This handler sets `NO_PAYMENT` only while credits cover everything, so a change that starts
    // from it needs a reset too.
    if (coversAll || selectedPaymentMethod === PaymentMethods.NO_PAYMENT) resetPayment(checkout);
    if (coversAll) checkout.set({ selectedPaymentMethod: PaymentMethods.NO_PAYMENT });
    setWalletLoading(true);
    await setPaymentMethodRequest(checkout, { walletAmount: amount }).catch(() => undefined);
    setWalletLoading(false);
  };

  const { paymentMethod: lastUsed } = lastUsedPaymentDetails;
  // An effect event reads the latest methods and selection without making them dependencies, so
  // the effect below doesn't run again whenever the customer chooses.
  const selectLastUsed = useEffectEvent(() => {
    const method = methods.find(({ code }) => code === lastUsed);
    const isOutOfLimits = lastUsed === PaymentMethods.ADCB_TOUCHPOINTS;
    // A choice already made is kept. A denied method isn't preselected, except for points, which
    // are selected even with a denial.
    if (!selectedPaymentMethod && method && (!method.denial || isOutOfLimits)) void select(method.code);
  });
  useEffect(() => {
    // Before availability is known, a last used Apple Pay would not be found in the list.
    if (lastUsed && isApplePayAvailable !== undefined) selectLastUsed();
  }, [lastUsed, isApplePayAvailable]);

  // Cards show their details even when denied, points only without a denial.
  const detailsOf = (code: string, denial?: string) => {
    if (code === PaymentMethods.CC) return <FoodPaymentCards checkout={checkout} setLoading={setLoading} />;
    if (code !== PaymentMethods.ADCB_TOUCHPOINTS || denial) return null;
    return <FoodAdcbCard checkout={checkout} setLoading={setLoading} />;
  };
  return (
    <View style={styles.chooser}>
      <PaymentChooser
        methods={methods.map(({ denial, ...method }) => ({
          ...method,
          note: denial,
          isDisabled: Boolean(denial),
          renderDetails: () => detailsOf(method.code, denial),
        }))}
        chosen={selectedPaymentMethod}
        onChoose={(method) => void select(method)}
        isLoading={isLoading}
        isBusy={requestState === RequestState.LOADING}
        credits={
          balance
            ? {
                isSwitch: true,
                note: <Price price={balance} localizationId="food_credits" style={styles.credits} />,
                isUsed: walletAmount !== 0,
                onChange: (isUsed) => void changeCredits(isUsed),
                isLoading: isWalletLoading,
              }
            : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: { marginHorizontal: "$edgeSpacing" },
  credits: { fontSize: 15 },
});
