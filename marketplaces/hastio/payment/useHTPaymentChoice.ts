import { useEffect, useEffectEvent, useState } from "react";
import { Validation } from "../../../src/kit/Validation";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { amountOf } from "../../../src/utils/amountOf";
import type { HTSavedCard } from "../cards/HTSavedCard";
import { type HTPaymentInput, useHTPayment } from "./useHTPayment";

interface Options {
  navigator: ScreenNavigator;
  orderDetails: HTPaymentInput["orderDetails"];
  /** What is left to pay. */
  due: number;
  /** Whatever was chosen may be charged now. */
  onReady: () => void;
  /** The phone's wallet has agreed to pay so much: as good as a press on the screen's button. */
  onApplePay: (approved: number) => void;
}

/** What the server is told of the choice: only what belongs to it, whatever else was chosen before. */
export interface ChosenPayment {
  card?: HTSavedCard;
  applePayToken?: string;
  walletAmount?: number;
}

/** How a basket or an order is to be paid, and what it takes until it can be charged like this. */
export function useHTPaymentChoice({ navigator, orderDetails, due, onReady, onApplePay }: Options) {
  const [card, setCard] = useState<HTSavedCard>();
  const [paymentCardCVV, setCVV] = useState("");
  const [paymentMethod, setMethod] = useState("");
  const [usesCredits, setUsesCredits] = useState(false);
  const [applePay, setApplePay] = useState<{ token: string; approved: number }>();
  const payment = useHTPayment({
    onPaymentComplete: onReady,
    orderDetails,
    paymentCardCVV,
    card,
    paymentMethod,
    navigator,
    applePayToken: applePay?.token ?? "",
  });
  const { createSubscription, paymentConfig, isLoading, reset } = payment;
  const balance = amountOf(paymentConfig?.zarn_credits_balance);
  const isByCard = paymentMethod === PaymentMethods.CC;
  const isApplePay = paymentMethod === PaymentMethods.APPLE_PAY;
  // Where nothing is due, no credits cover it, too.
  const isByCredits = !isByCard && !isApplePay && (usesCredits || due === 0);

  const payByWallet = useEffectEvent(() => {
    if (applePay && isApplePay) onApplePay(applePay.approved);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the wallet agrees
  useEffect(() => payByWallet(), [applePay]);

  const canPay = () => {
    if (isByCard)
      return (
        card !== undefined &&
        (card.has_subscription || !Validation.getCVVErrorFromType(paymentCardCVV, card.cc_type))
      );
    return isApplePay || (isByCredits && balance >= due);
  };
  const chosen = (): ChosenPayment => {
    if (isByCard) return { card };
    return isApplePay ? { applePayToken: applePay?.token } : { walletAmount: due };
  };

  return {
    isLoading,
    reset,
    isApplePay,
    isByCredits,
    canPay: canPay(),
    /** Credits were chosen that don't cover it. */
    isShort: isByCredits && balance < due,
    chosen: chosen(),
    /** Goes on with `onReady`, after the bank's consent where that is missing. */
    prepare: () => {
      if ((isByCard && card?.has_subscription) || isByCredits) onReady();
      else void createSubscription();
    },
    ofList: {
      walletAmount: balance,
      onCardSelected: (chosenCard: HTSavedCard, cvv: string) => {
        setCard(chosenCard);
        setCVV(cvv);
      },
      onPaymentMethodChange: (method: string, withCredits = false) => {
        setMethod(method);
        setUsesCredits(withCredits);
      },
    },
    onApplePayToken: (token: string, approved: number) => setApplePay({ token, approved }),
  };
}
