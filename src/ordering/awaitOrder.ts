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

/** What the server says of an order: nothing where its answer was lost. */
interface News<Order> {
  order?: Order;
  standing?: Standing;
}

function read<Order>(
  { standingOf }: OrderKind<Order>,
  { since, clientSecret }: Numbered,
  order: Order,
): News<Order> {
  const standing = standingOf(order, since);
  return { order, standing: standing === "pending" && clientSecret ? { clientSecret } : standing };
}

async function ask<Order>(kind: OrderKind<Order>, placed: Numbered): Promise<News<Order>> {
  const { orderNumber, baseURL } = placed;
  let order: Order | null | undefined;
  try {
    order = (await kind.getStatus(orderNumber, { baseURL })).data;
  } catch {
    // Silence, or a server that doesn't find it, says nothing about an order that exists.
  }
  return order ? read(kind, placed, order) : {};
}

/** The server knows the order. Unless it has told its end, it still waits. */
const isKnown = ({ standing }: News<unknown>): boolean => standing !== undefined && standing !== "unknown";

/** The end that the server has told, if any. What is paid is as good as placed in the last answer. */
function endIn<Order>(
  { reasonOf }: OrderKind<Order>,
  { orderNumber }: Numbered,
  { order, standing }: News<Order>,
  isLast = false,
): OrderEnd<Order> | undefined {
  if (!order) return undefined;
  if (standing === "placed" || (standing === "paid" && isLast)) return { end: "placed", orderNumber, order };
  if (!isFailure(standing)) return undefined;
  const message = reasonOf?.(order) || I18n.t(failureTexts[standing]);
  return { end: "failed", orderNumber, message, order, why: standing };
}

function openEnd({ orderNumber }: Numbered, isPending: boolean) {
  const message = isPending
    ? I18n.t("payment_unconfirmed_message")
    : I18n.t("earlier_order_open", { number: orderNumber });
  return { end: "open", orderNumber, message } as const;
}

/** What becomes of an order whose payment came to nothing. Where it outlives that, it may still be placed. */
async function endUnpaid<Order>(
  kind: OrderKind<Order>,
  placed: Numbered,
  unpaid: Extract<OrderEnd<Order>, { end: "refused" | "unclear" }>,
  isAskedOnce?: boolean,
): Promise<OrderEnd<Order>> {
  if (!kind.outlivesPayment) return unpaid;
  let hasAnswered = false;
  for (let waited = 0; ; waited += kind.pace) {
    const news = await ask(kind, placed);
    const end = endIn(kind, placed, news, isAskedOnce);
    if (end) return end;
    if (unpaid.message !== PaymentStatus.PaymentFailed) return unpaid;
    // Only the order itself can say that nothing comes of a payment that failed: silence doesn't.
    hasAnswered ||= isKnown(news);
    if (waited >= NEWS_TIME) return hasAnswered ? unpaid : openEnd(placed, false);
    await pause(kind.pace);
  }
}

/** How an order stands now, for who comes back to it. */
async function look<Order>(kind: OrderKind<Order>, placed: Numbered): Promise<OrderEnd<Order>> {
  const news = await ask(kind, placed);
  const end = endIn(kind, placed, news, true);
  if (end) return end;
  const status = await askPayment(kind, news.standing);
  const group = groupOfIntent(status);
  if (status && group === "refused") {
    const { orderNumber } = placed;
    return endUnpaid(kind, placed, { end: "unclear", orderNumber, message: status }, true);
  }
  // What the bank works on by itself, or nobody can tell, isn't paid once more.
  return { ...openEnd(placed, isKnown(news)), isPayable: group === "redirect" };
}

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
  if (isAskedOnce) return look(kind, placed);
  const { orderNumber } = placed;
  const { pace, patience = PATIENCE, mostMisses = MOST_MISSES } = kind;
  let [isPending, isPaid, hasAnsweredBank] = [false, false, false];
  let [waited, misses] = [0, 0];
  for (let order = answer; ; order = undefined) {
    const news = order ? read(kind, placed, order) : await ask(kind, placed);
    const { standing } = news;
    const isLast = waited >= patience;
    const end = endIn(kind, placed, news, isLast);
    if (end) return end;
    isPending ||= isKnown(news);
    misses = standing ? 0 : misses + 1;
    const open = openEnd(placed, isPending);
    if (standing === "unknown") return { ...open, message: I18n.t("common_something_went_wrong") };
    if (isLast || misses >= mostMisses) return open;

    if (typeof standing === "object" && "clientSecret" in standing && pay && !isPaid) {
      const { clientSecret } = standing;
      await onSecret(clientSecret);
      const payment = await pay({ clientSecret, orderNumber });
      if (payment.end === "followed") return undefined;
      if (payment.end === "refused") {
        const { message } = payment;
        const why = isPaymentStatus(message) ? "unclear" : "refused";
        return endUnpaid(kind, placed, { end: why, orderNumber, message });
      }
      isPaid = true;
      // Whoever closes the bank's page may have confirmed there: the order itself says so, asked for the last time.
      waited = payment.end === "paid" ? 0 : patience;
    } else if (
      typeof standing === "object" &&
      "page" in standing &&
      !(hasAnsweredBank && waited < NEWS_TIME)
    ) {
      const answer = (await openPage?.(standing.page, orderNumber)) ?? "left";
      hasAnsweredBank = answer === "returned";
      waited = answer === "left" ? patience : 0;
    } else if (!order || standing !== "begun") {
      await pause(pace);
      waited += pace;
    }
  }
}
