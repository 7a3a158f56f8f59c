import { I18n } from "../i18n/I18n";
import { isPaymentStatus } from "../payment/isPaymentStatus";
import { PaymentStatus } from "../store/statuses";
import { pause } from "../utils/pause";
import { LATEST_ARRIVAL } from "./findOrder";
import type { OrderEnd, OrderKind, Visit } from "./OrderKind";
import type { UnsettledOrder } from "./unsettledOrders";

/** How long the questions go on. */
const PATIENCE = 120_000;
/** More lost answers in a row are no accident any more. */
const MOST_MISSES = 2;
/** How long the bank's word may take to reach the server after the customer has answered there. */
const NEWS_TIME = 5000;

const isNotFound = (error: unknown) =>
  (error as { response?: { status?: number } } | undefined)?.response?.status === 404;

type Numbered = UnsettledOrder & { orderNumber: string };

interface Wait<Order> extends Pick<Visit, "pay" | "openPage"> {
  /** What the server said when it took the order. */
  answer?: Order;
  /** Only to learn how it stands now. */
  isAskedOnce?: boolean;
}

/** Asks about an order until the server says what became of it, and has it paid where it waits for that. */
export async function awaitOrder<Order>(
  kind: OrderKind<Order>,
  placed: Numbered,
  { answer, pay, openPage, isAskedOnce }: Wait<Order>,
): Promise<OrderEnd<Order>> {
  const { orderNumber, baseURL, since } = placed;
  const { getStatus, standingOf, reasonOf, pace, outlivesPayment } = kind;
  const { patience = PATIENCE, mostMisses = MOST_MISSES } = kind;
  const open = (message = I18n.t("payment_unconfirmed_message")) =>
    ({ end: "open", orderNumber, message }) as const;
  /** Of a payment that came to nothing, while the order may still say more. */
  let unpaid: Extract<OrderEnd<Order>, { end: "refused" | "unclear" }> | undefined;
  let [isPaid, hasAnsweredBank] = [false, false];
  let [waited, misses] = [0, 0];
  for (let order = answer; ; order = undefined) {
    try {
      order ??= (await getStatus(orderNumber, { baseURL })).data ?? undefined;
    } catch (error) {
      // A server may not know an order yet that was only just placed.
      const isOld = Math.abs(Date.now() - since) >= LATEST_ARRIVAL;
      if (isAskedOnce && isOld && isNotFound(error)) return { end: "none" };
    }
    const standing = order && standingOf(order);
    misses = standing ? 0 : misses + 1;
    const isOver = isAskedOnce || waited >= patience;
    if (order && (standing === "placed" || (standing === "paid" && isOver))) {
      return { end: "placed", orderNumber, order };
    }
    if (order && standing === "failed") {
      const message = reasonOf?.(order) || I18n.t("common_something_went_wrong");
      return { end: "failed", orderNumber, message, order };
    }
    if (unpaid) return unpaid;
    if (standing === "unknown") return open(I18n.t("common_something_went_wrong"));
    if (isOver || misses >= mostMisses) return open();

    if (typeof standing === "object" && "clientSecret" in standing && pay && !isPaid) {
      const { clientSecret } = standing;
      const payment = await pay({ clientSecret, orderNumber });
      if (payment.end === "left" || payment.end === "unknown") return open();
      isPaid = true;
      waited = 0;
      if (payment.end === "refused") {
        const { message } = payment;
        const end = isPaymentStatus(message) ? "unclear" : "refused";
        if (!outlivesPayment) return { end, orderNumber, message };
        if (message !== PaymentStatus.PaymentFailed) unpaid = { end, orderNumber, message };
      }
    } else if (
      typeof standing === "object" &&
      "page" in standing &&
      !(hasAnsweredBank && waited < NEWS_TIME)
    ) {
      if ((await openPage?.(standing.page, orderNumber)) !== "returned") return open();
      hasAnsweredBank = true;
      waited = 0;
    } else if (!answer || order !== answer) {
      await pause(pace);
      waited += pace;
    }
  }
}
