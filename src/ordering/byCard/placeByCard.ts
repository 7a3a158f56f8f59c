import { Alert } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { followPayment, groupOfAnyIntent } from "../../payment/followPayment";
import { openBankPage } from "../../payment/openBankPage";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { PaymentService } from "../../payment/PaymentService";
import { ThreeDSecure } from "../../payment/ThreeDSecure";
import type { OrderKind, Pay } from "../OrderKind";
import { followOrder, forgetOrder, type Placement, placeOrder } from "../placeOrder";
import { tellNews } from "../tellNews";
import { tellOrderEnd } from "../tellOrderEnd";

export interface CardAndCode {
  cardId: string;
  cvv: string;
}

/** What the checkout tells, and hears, while it orders. */
export interface CheckoutVisit {
  navigator: ScreenNavigator;
  /** Says no once the checkout is gone. */
  isHere: () => boolean;
  /** False while the bank's page is there, or a question about it. */
  onBusy: (isBusy: boolean) => void;
}

interface CardOrder<Answer, Order>
  extends CardAndCode,
    CheckoutVisit,
    Pick<Placement<Answer, Order>, "send" | "numberOf" | "orderOf"> {
  /** Opens the screen that follows the order to its end. */
  showStatus: (orderNumber: string) => void;
}

/**
 * "followed": the status screen has taken over. "left": the customer knows why there is no order. "failed": nothing was
 * ordered or paid, which the checkout says.
 */
export type CardOrderEnd = "followed" | "left" | "failed";

/** Orders what one of the customer's cards pays on the spot, once, and hands over to the screen that follows it. */
export async function placeByCard<Answer, Order>(
  kind: OrderKind<Order>,
  { navigator, cardId, cvv, isHere, onBusy, showStatus, ...request }: CardOrder<Answer, Order>,
): Promise<CardOrderEnd> {
  let isHandedOver = false;
  let isPageClosed = false;
  const handOver = (orderNumber: string) => {
    if (isHandedOver || !isHere()) return;
    isHandedOver = true;
    showStatus(orderNumber);
  };

  /** A payment that was sent off before is only followed. */
  const payBy =
    (isUnderWay = false): Pay =>
    async ({ clientSecret, orderNumber }) => {
      const complete = () =>
        PaymentService.completePaymentIntent({
          clientSecret,
          paymentMethodCode: PaymentMethods.CC,
          idCustomerToken: cardId,
          cvv,
        });
      const payment = await followPayment({
        groupOf: groupOfAnyIntent,
        getStatus: () => PaymentService.getStatus(clientSecret),
        complete: isUnderWay ? undefined : complete,
        openPage: async (uri) => {
          onBusy(false);
          const onReturn = () => handOver(orderNumber);
          const way = await openBankPage({ navigator, uri, orderNumber, onReturn });
          return isHandedOver ? "left" : way;
        },
        onPageClosed: (leave, retry) => {
          if (isHandedOver) return leave();
          ThreeDSecure.cancellationAlert(leave, () => {
            onBusy(true);
            retry();
          });
        },
      });
      // What isn't confirmed yet is also for the status screen to say.
      if (payment.end === "paid" || payment.end === "unknown") handOver(orderNumber);
      if (isHandedOver) return { end: "followed" };
      isPageClosed = payment.end === "left";
      return payment;
    };

  const payEarlier = async () => {
    onBusy(true);
    // Not by its number: where its end has been told meanwhile, there is nothing left to pay.
    const end = await followOrder(kind, { isHere, pay: payBy(true) });
    onBusy(false);
    if (!end || isHandedOver) return;
    if (isPageClosed && end.end === "open") void tellNews(kind, end);
    else if (isHere()) tellOrderEnd(kind, end);
  };

  const result = await placeOrder(kind, { ...request, isHere, pay: payBy() });
  // Who has closed the bank's page may have confirmed there.
  if (result?.end === "placed" && !result.isEarlier) handOver(result.orderNumber);
  if (isHandedOver) return "followed";
  if (isPageClosed && result?.end === "open") void tellNews(kind, result);
  if (isPageClosed || !isHere()) return "left";
  if (result && !result.isEarlier) return "failed";
  if (result) {
    tellOrderEnd(kind, result, {
      pay: () => void payEarlier(),
      giveUp: () => void forgetOrder(kind),
    });
  }
  // It is still being paid, from a checkout that was left.
  else Alert.alert(I18n.t("earlier_order_open_title"), I18n.t("earlier_order_paying"));
  return "left";
}
