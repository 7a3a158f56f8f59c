import { I18n } from "../i18n/I18n";
import { groupOfIntent } from "../payment/followPayment";
import { isPaymentStatus } from "../payment/isPaymentStatus";
import { PaymentService } from "../payment/PaymentService";
import { PaymentStatus } from "../store/statuses";
import { pause } from "../utils/pause";
import type { Failure, OrderEnd, OrderKind, Standing, Visit } from "./OrderKind";
import type { UnsettledOrder } from "./unsettledOrders";

/** How long the questions go on. */
const PATIENCE = 120_000;
/** More lost answers in a row are no accident any more. */
const MOST_MISSES = 2;
/** How long the bank's word may take to reach the server after the customer has answered there. */
const NEWS_TIME = 5000;

const failureTexts: Readonly<Record<Failure, string>> = {
  failed: "common_something_went_wrong",
  cancelled: "order_cancelled",
  undelivered: "order_undelivered",
};
const isFailure = (standing?: Standing): standing is Failure =>
  typeof standing === "string" && Object.hasOwn(failureTexts, standing);

/** The status of the payment that an order waits for, where somebody can tell it. */
async function askPayment(
  { getPayment = PaymentService.getStatus }: Pick<OrderKind<never>, "getPayment">,
  standing?: Standing,
): Promise<string | undefined> {
  if (typeof standing !== "object") return undefined;
  if ("page" in standing) return PaymentStatus.PaymentReadyToRedirect;
  const answer = await getPayment(standing.clientSecret).catch(() => undefined);
  return answer?.data?.status;
}

type Numbered = UnsettledOrder & { orderNumber: string };

interface Wait<Order> extends Pick<Visit, "pay" | "openPage"> {
  /** What the server said when it took the order. */
  answer?: Order;
  /** Only to learn how it stands now. */
  isAskedOnce?: boolean;
  /** Keeps what pays the order. */
  onSecret: (clientSecret: string) => Promise<unknown>;
}

/**
 * Asks about an order until the server says what became of it, and has it paid where it waits for that. It exists,
 * whatever becomes of the questions. Answers nothing where another screen has taken over.
 */
export async function awaitOrder<Order>(
  kind: OrderKind<Order>,
  placed: Numbered,
  { answer, pay, openPage, isAskedOnce, onSecret }: Wait<Order>,
): Promise<OrderEnd<Order> | undefined> {
  const { orderNumber, baseURL, since } = placed;
  const { getStatus, standingOf, reasonOf, pace, outlivesPayment } = kind;
  const { patience = PATIENCE, mostMisses = MOST_MISSES } = kind;
  /** The server has said that it still waits; after a payment that failed, since then. */
  let isPending = false;
  const open = (
    message = isPending
      ? I18n.t("payment_unconfirmed_message")
      : I18n.t("earlier_order_open", { number: orderNumber }),
  ) => ({ end: "open", orderNumber, message }) as const;
  /** Of a payment that came to nothing, while the order may still say more, and for how long that is waited for. */
  let unpaid: Extract<OrderEnd<Order>, { end: "refused" | "unclear" }> | undefined;
  let wordTime = 0;
  let [isPaid, hasAnsweredBank] = [false, false];
  /** Whoever closes the bank's page may have confirmed there: the order itself says so. */
  let hasLeft = false;
  let [waited, misses] = [0, 0];
  for (let order = answer; ; order = undefined) {
    const isFirstAnswer = order !== undefined;
    try {
      order ??= (await getStatus(orderNumber, { baseURL })).data ?? undefined;
    } catch {
      // Silence, or a server that doesn't find it, says nothing about an order that exists.
    }
    let standing = order && standingOf(order, since);
    misses = standing ? 0 : misses + 1;
    isPending ||= standing !== undefined && standing !== "unknown";
    const isOver = isAskedOnce || hasLeft || waited >= patience;
    if (order && (standing === "placed" || (standing === "paid" && isOver))) {
      return { end: "placed", orderNumber, order };
    }
    if (order && isFailure(standing)) {
      const message = reasonOf?.(order) || I18n.t(failureTexts[standing]);
      return { end: "failed", orderNumber, message, order, why: standing };
    }
    if (unpaid) {
      // Only the order itself can say that nothing comes of a payment that failed: silence doesn't.
      if (waited >= wordTime) return wordTime > 0 && !isPending ? open() : unpaid;
      await pause(pace);
      waited += pace;
      continue;
    }
    // Whoever comes back to it hears no more than that nobody knows.
    if (standing === "unknown") return open(isAskedOnce ? undefined : I18n.t("common_something_went_wrong"));
    if (standing === "pending" && placed.clientSecret) standing = { clientSecret: placed.clientSecret };
    if (isAskedOnce) {
      const status = await askPayment(kind, standing);
      const group = groupOfIntent(status);
      // What the bank works on by itself, or nobody can tell, isn't paid once more.
      if (!status || group !== "refused") return { ...open(), isPayable: group === "redirect" };
      unpaid = { end: "unclear", orderNumber, message: status };
    } else if (isOver || misses >= mostMisses) {
      return open();
    } else if (typeof standing === "object" && "clientSecret" in standing && pay && !isPaid) {
      const { clientSecret } = standing;
      await onSecret(clientSecret);
      const payment = await pay({ clientSecret, orderNumber });
      if (payment.end === "followed") return undefined;
      hasLeft = payment.end === "left" || payment.end === "unknown";
      isPaid = true;
      waited = 0;
      if (payment.end === "refused") {
        const { message } = payment;
        unpaid = { end: isPaymentStatus(message) ? "unclear" : "refused", orderNumber, message };
      }
    } else if (
      typeof standing === "object" &&
      "page" in standing &&
      !(hasAnsweredBank && waited < NEWS_TIME)
    ) {
      hasLeft = (await openPage?.(standing.page, orderNumber)) !== "returned";
      hasAnsweredBank = true;
      waited = 0;
    } else if (!isFirstAnswer || standing !== "begun") {
      await pause(pace);
      waited += pace;
    }
    if (unpaid && !outlivesPayment) return unpaid;
    if (unpaid?.message === PaymentStatus.PaymentFailed) {
      wordTime = NEWS_TIME;
      isPending = false;
    }
  }
}
