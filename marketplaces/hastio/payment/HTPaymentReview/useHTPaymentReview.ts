import { useEffect, useEffectEvent, useRef } from "react";
import { I18n } from "../../../../src/i18n/I18n";
import { closeModals } from "../../../../src/navigation/closeModals";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { amountOf } from "../../../../src/utils/amountOf";
import { OrderStatus } from "../../codes";
import { showFeedBack } from "../../kit/showFeedBack";
import { htNavigation } from "../../navigation/htNavigation";
import { HTOrderService } from "../../orders/HTOrderService";
import { isOver } from "../../orders/isOver";
import { useHTOrderDetails } from "../../orders/useHTOrderDetails";
import { isTelling } from "../../tellFailure";
import { useHTPaymentChoice } from "../useHTPaymentChoice";

const waitsForPayment = (order?: { orderStatusCode?: string }) =>
  order?.orderStatusCode === OrderStatus.PENDING_PAYMENT_UPDATE;

/** An order that is to be paid in another way, once. */
export function useHTPaymentReview(navigator: ScreenNavigator, orderNr: string) {
  const { orderDetails, isLoading, refetchData, changeOrderPayment } = useHTOrderDetails(orderNr, navigator);
  const isAtWork = useRef(false);
  /** Nobody knows yet whether an earlier press has paid. */
  const isInDoubt = useRef(false);

  const showTracking = async () => {
    // It may have been opened from there.
    await closeModals();
    htNavigation(navigator).goToOrderTracking(orderNr);
  };

  // An old link may lead here when nobody waits for a payment any more.
  const isTooLate = orderDetails && isOver(orderDetails);
  const leave = useEffectEvent(() => void showTracking());
  useEffect(() => {
    if (isTooLate) leave();
  }, [isTooLate]);

  /** After a lost answer the order itself says whether it is paid. Nothing: it couldn't be asked either. */
  const isPaidSince = async () => {
    if (!waitsForPayment(orderDetails)) return false;
    const answer = await HTOrderService.orderDetails({ orderNr }).catch(() => undefined);
    return answer?.data.data ? !waitsForPayment(answer.data.data) : undefined;
  };

  const send = async () => {
    const { card, applePayToken, walletAmount } = payment.chosen;
    const answer = await changeOrderPayment({
      orderNr,
      paymentMethodCode: "prepaid",
      ...(card && { creditCardMask: card.cc_masked ?? "", paymentToken: String(card.id_token) }),
      ...(applePayToken && { paymentToken: applePayToken }),
      ...(walletAmount !== undefined && { walletAmount }),
    });
    return answer !== undefined;
  };

  const changePayment = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    // Nobody pays twice because an answer was lost.
    let isPaid = isInDoubt.current ? await isPaidSince() : false;
    if (isPaid === false) isPaid = (await send()) || (isTelling(navigator) ? false : await isPaidSince());
    isInDoubt.current = isPaid === undefined;
    if (isPaid) await showTracking();
    else if (!isTelling(navigator)) showFeedBack(navigator, I18n.t("common_request_failed"));
    isAtWork.current = false;
  };

  const payment = useHTPaymentChoice({
    navigator,
    orderDetails,
    due: amountOf(orderDetails?.orderPaymentAmount),
    onReady: () => void changePayment(),
    onApplePay: () => payment.prepare(),
  });

  return { orderDetails, payment, isLoading: isLoading || payment.isLoading, refetchData };
}
