import { Alert } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { followPayment, groupOfAnyIntent } from "../../payment/followPayment";
import { openBankPage } from "../../payment/openBankPage";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { PaymentService } from "../../payment/PaymentService";
import { ThreeDSecure } from "../../payment/ThreeDSecure";
import { PaymentStatus } from "../../store/statuses";
import type { OrderKind, Pay } from "../OrderKind";
import { type Placement, placeOrder } from "../placeOrder";
import { tellOrderEnd } from "../tellOrderEnd";
import { type UnsettledOrder, unsettledOrders } from "../unsettledOrders";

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

interface LeftPayment {
  clientSecret: string;
  order: UnsettledOrder;
}

/** Payments whose page their customer has closed. Nobody makes them any more, unless the bank has the answer. */
const leftAtBank = new Map<string, LeftPayment>();
const keyOf = ({ name }: Pick<OrderKind<never>, "name">) => `${unsettledOrders.owner()}/${name}`;

/** Lets go of an order that still waits for the bank's page; any other comes before the next. Says whether it is known. */
async function settleLeftOrder(kind: Pick<OrderKind<never>, "name">): Promise<boolean> {
  const left = leftAtBank.get(keyOf(kind));
  if (!left) return true;
  const owner = unsettledOrders.owner();
  const answer = await PaymentService.getStatus(left.clientSecret).catch(() => undefined);
  if (answer?.data?.status === PaymentStatus.PaymentReadyToRedirect) {
    await unsettledOrders.forget(owner, left.order);
  } else await unsettledOrders.keep(owner, left.order);
  return answer !== undefined;
}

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

  const pay: Pay = async ({ clientSecret, orderNumber }) => {
    const payment = await followPayment({
      groupOf: groupOfAnyIntent,
      getStatus: () => PaymentService.getStatus(clientSecret),
      complete: () =>
        PaymentService.completePaymentIntent({
          clientSecret,
          paymentMethodCode: PaymentMethods.CC,
          idCustomerToken: cardId,
          cvv,
        }),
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
    // From here on it follows the order.
    if (isHandedOver) return { end: "left" };
    if (payment.end === "left") {
      isPageClosed = true;
      const order = await unsettledOrders.read(unsettledOrders.owner(), { kind: kind.name });
      if (order) leftAtBank.set(keyOf(kind), { clientSecret, order });
    }
    return payment;
  };

  if (await settleLeftOrder(kind)) leftAtBank.delete(keyOf(kind));
  const result = await placeOrder(kind, { ...request, isHere, pay });
  if (isHandedOver) return "followed";
  // The next start of the app can't ask the bank any more.
  if (isPageClosed) await settleLeftOrder(kind);
  if (isPageClosed || !isHere()) return "left";
  if (result && !result.isEarlier) return "failed";
  if (result) tellOrderEnd(kind, result);
  // It is still being paid, from a checkout that was left.
  else Alert.alert(I18n.t("earlier_order_open_title"), I18n.t("earlier_order_paying"));
  return "left";
}
