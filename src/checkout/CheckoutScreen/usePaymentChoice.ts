/*
 * Writes the chosen payment method and card to the store and asks for a new preview, whether a
 * press or the hook itself made the choice. An effect watches for a loaded checkout whose method
 * needs a card while none of the saved ones is selected, and then chooses through the same path as
 * a press. Credits go straight into the preview request and don't touch the method or the card.
 */
import { useEffect, useEffectEvent } from "react";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getSelectedPaymentCard } from "../../payment/getSelectedPaymentCard";
import { PaymentCardActions } from "../../payment/PaymentCardActions";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { CheckoutActions } from "../CheckoutActions";
import { getZarnPayRemainingAmount } from "../getZarnPayRemainingAmount";
import type { OrderPreview } from "./useOrderPreview";

/** How the customer pays. The server looks at the order again after every change. */
export function usePaymentChoice({ checkout, orderPreview }: OrderPreview) {
  const dispatch = useAppDispatch();
  const { cards, selectedPaymentCardId } = useAppSelector((state) => state.paymentCard);

  // The store is written first because orderPreview reads the rest of the order from it when
  // called. The override names paymentId even when cardId is undefined, which blanks a card chosen
  // earlier.
  const choose = (paymentMethod: string, cardId?: string) => {
    dispatch(CheckoutActions.setPaymentMethod(paymentMethod));
    dispatch(PaymentCardActions.setSelectedPaymentCard(cardId ?? null));
    dispatch(PaymentCardActions.clearEmiPlan());
    orderPreview({ paymentMethod, paymentId: cardId }, { isReloading: true });
  };

  const { paymentMethod = "", selectCards, screenState, invoice, zarnPayWallet } = checkout;
  // The wallet needs a card for what it doesn't cover.
  const takesCard =
    paymentMethod === PaymentMethods.ZARN_PAY_WALLET
      ? getZarnPayRemainingAmount(invoice, zarnPayWallet) > 0
      : paymentMethod === PaymentMethods.CC && selectCards !== false;
  // An id that is selected but no longer among the cards counts as missing too. Without saved
  // cards there is nothing to choose, so the flag stays false.
  const isCardMissing =
    screenState === ScreenState.SUCCESS &&
    takesCard &&
    cards.length > 0 &&
    !cards.some(({ id }) => id === selectedPaymentCardId);
  const chooseFirstCard = useEffectEvent(() => choose(paymentMethod, getSelectedPaymentCard(cards)));
  // Runs when the flag turns true, not after each preview, so one gap leads to one request.
  useEffect(() => {
    if (isCardMissing) chooseFirstCard();
  }, [isCardMissing]);

  return {
    onPaymentMethodChange: (method: string, cardId?: string) => {
      Analytics.track("page_checkout", { eventAction: "payment_select", eventLabel: method });
      choose(method, cardId);
      AnalyticsZAT.track("select_payment_method", { pym: method });
    },
    onZarnCreditChange: (useCredits: boolean) => orderPreview({ useCredits }, { isReloading: true }),
  };
}
