import { useState } from "react";
import { showGenericError } from "../../../src/api/showGenericError";
import { I18n } from "../../../src/i18n/I18n";
import { closeModals } from "../../../src/navigation/closeModals";
import type { BankAnswer } from "../../../src/payment/bankSteps";
import { type PaymentMethod, PaymentMethods } from "../../../src/payment/PaymentMethods";
import { useAppDispatch } from "../../../src/store/AppHooks";
import { appStore } from "../../../src/store/appStore";
import { useIsHere } from "../../../src/utils/useIsHere";
import { GroceryCheckoutActions } from "./GroceryCheckoutActions";
import type { GroceryPaymentSubscriptionRequest } from "./GroceryCheckoutData";

/** Shows the bank's page. */
export type HandleThreeDSecure = (page: string) => Promise<BankAnswer>;

interface Options {
  handleThreeDSecure: HandleThreeDSecure;
  /** The cart is paid this way from now on, and was paid that way before. */
  onSet: (code: PaymentMethod, before: string | undefined) => void;
  onFailed?: () => void;
}

/**
 * Sets what pays for the cart, and registers it first where the bank must agree. Who has closed the screen meanwhile
 * has chosen otherwise: then a card is still registered, but the cart stays as it is.
 */
export function useCartPayment({ handleThreeDSecure, onSet, onFailed }: Options) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const [isBusy, setBusy] = useState(false);

  const fail = (message?: string) => {
    if (!isHere()) return;
    setBusy(false);
    // Who has given up at the bank knows why.
    if (message === "") void closeModals();
    else showGenericError(message || I18n.t("grocery_payment_failed_msg"));
    onFailed?.();
  };

  const setMethod = (paymentMethodCode: PaymentMethod, paymentToken?: string, creditCardMask?: string) => {
    setBusy(true);
    const { paymentDetails, checkoutMode } = appStore.getState()?.groceryCart.cartData ?? {};
    const useCredits = Boolean(paymentDetails?.useCredits);
    const before = paymentDetails?.paymentMethodCode ?? undefined;
    dispatch(
      GroceryCheckoutActions.setPaymentMethod(
        { paymentMethodCode, useCredits, creditCardMask, paymentToken, checkoutMode },
        () => isHere() && onSet(paymentMethodCode, before),
        fail,
      ),
    );
  };

  const register = (paymentData: GroceryPaymentSubscriptionRequest, onRegistered: () => void) => {
    setBusy(true);
    dispatch(
      GroceryCheckoutActions.createPaymentSubscription({
        paymentData,
        onSuccess: () => isHere() && onRegistered(),
        onFailure: fail,
        onThreeDSecure:
          paymentData.paymentMethodCode === PaymentMethods.CC
            ? async (page) => (isHere() ? handleThreeDSecure(page) : "left")
            : undefined,
      }),
    );
  };
  return { isBusy, setMethod, register };
}
