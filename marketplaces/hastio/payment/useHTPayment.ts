import { useCallback, useEffect, useRef, useState } from "react";
import { useAPI } from "../../../src/api/useAPI";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { useNewest } from "../../../src/utils/useNewest";
import { HTPaymentService } from "../cards/HTPaymentService";
import type { HTSavedCard } from "../cards/HTSavedCard";
import { showFeedBack } from "../kit/showFeedBack";
import { HTPaymentErrors } from "./HTPaymentErrors";
import { type PaymentMeans, subscribe } from "./subscribe";

export interface HTPaymentInput {
  /** The means may be charged from now on: the order can be placed, or its payment changed. */
  onPaymentComplete: () => void;
  /** What is paid. */
  orderDetails?: { orderNr?: string; checkoutSessionCode?: string };
  paymentCardCVV: string;
  card?: HTSavedCard;
  /** "cc_zarnpay", "apple_pay", "wallet" or nothing. */
  paymentMethod: string;
  navigator: ScreenNavigator;
  applePayToken: string;
}

function meansOf(input: HTPaymentInput): PaymentMeans | undefined {
  const { card, paymentMethod: paymentMethodCode, paymentCardCVV: cvv, applePayToken } = input;
  if (paymentMethodCode === PaymentMethods.CC && card) {
    const paymentToken = String(card.id_token);
    return { paymentToken, terms: { paymentMethodCode, idCustomerToken: paymentToken, cvv } };
  }
  if (paymentMethodCode === PaymentMethods.APPLE_PAY && applePayToken) {
    return { paymentToken: applePayToken, terms: { paymentMethodCode, applePayToken } };
  }
  return undefined;
}

/**
 * Prepares a payment: a card that was never charged here, or a phone's wallet, needs its bank's consent first. The
 * screen is to keep the choice as it is while `isLoading`.
 */
export function useHTPayment(input: HTPaymentInput) {
  const [paymentConfig] = useAPI(HTPaymentService.getConfig, undefined);
  const [isLoading, setLoading] = useState(false);
  const isAtWork = useRef(false);
  /** What the bank has agreed to already: another try for the same order doesn't ask it again. */
  const agreed = useRef("");
  const begin = useNewest();

  const latest = useRef(input);
  useEffect(() => {
    latest.current = input;
  });

  const createSubscription = async () => {
    const means = meansOf(input);
    if (!means || isAtWork.current) return;
    if (agreed.current === means.paymentToken) {
      input.onPaymentComplete();
      return;
    }
    isAtWork.current = true;
    setLoading(true);
    const isNewest = begin();
    const { navigator, orderDetails } = input;
    const orderNumber = orderDetails?.orderNr ?? orderDetails?.checkoutSessionCode;
    const { error, reason } = await subscribe(means, { navigator, orderNumber });
    // The screen has gone, or has begun anew.
    if (!isNewest()) return;
    isAtWork.current = false;
    setLoading(false);
    if (error === HTPaymentErrors.NONE) {
      agreed.current = means.paymentToken;
      latest.current.onPaymentComplete();
    } else if (reason) showFeedBack(navigator, I18n.t("ht_payment_persists"), reason);
  };

  const reset = useCallback(() => {
    begin();
    isAtWork.current = false;
    agreed.current = "";
    setLoading(false);
  }, [begin]);

  return { createSubscription, paymentConfig: paymentConfig ?? undefined, isLoading, reset };
}
