import { platform } from "../../platform";
import { ApiClient } from "../api/ApiClient";
import { isRefusal } from "../api/isRefusal";
import { I18n } from "../i18n/I18n";
import { openPayment } from "../marketplace/openPayment";
import { pause } from "../utils/pause";
import { awaitOrder } from "./awaitOrder";
import { findOrder } from "./findOrder";
import type { OrderEnd, OrderKind, Visit } from "./OrderKind";
import { OTHERS_FIRST, tellLater, tellOrderEnd } from "./tellOrderEnd";
import { type UnsettledOrder, unsettledOrders } from "./unsettledOrders";

export interface Placement<Answer, Order> extends Visit {
  /** Sends the order off. An ordinary answer that says no is thrown as `refusalOf(answer)`. */
  send: () => Promise<{ data: Answer }>;
  numberOf: (answer: Answer) => string | undefined;
  /** Where the answer says already how the order stands. */
  orderOf?: (answer: Answer) => Order | undefined;
}

interface Return extends Visit {
  /** An order that the server names; without it the one that was left open, if any. */
  orderNumber?: string;
  /** Only to learn how it stands now: nobody waits for it, or is shown the bank's page. */
  isAskedOnce?: boolean;
}

/** How long a customer who has pressed the button waits for the list of older orders. */
const LIST_PATIENCE = 3000;
/** So long an open order that has taken no basket keeps the customer from another. */
const LONGEST_PAYMENT = 3_600_000;

const statusOf = (error: unknown) => (error as { response?: { status?: number } }).response?.status;

/** What an answer is thrown as that says no although the request went well. */
export const refusalOf = (data: unknown) => ({ response: { status: 400, data } });

/** What is about to be ordered, and the orders on their way: a second press, here or elsewhere, doesn't order as well. */
const atWork = new Set<string>();
const keyOf = (owner: string, { kind, basket = "", since }: Partial<UnsettledOrder>) =>
  [owner, kind, basket, since].join("/");

async function during<Result>(key: string, work: () => Promise<Result>): Promise<Result | undefined> {
  if (atWork.has(key)) return undefined;
  atWork.add(key);
  try {
    return await work();
  } finally {
    atWork.delete(key);
  }
}

/** Goes on looking for the order of who has left the screen, without holding anything up. */
function seekOn<Order>(kind: OrderKind<Order>, order: UnsettledOrder, owner: string): void {
  const seek = async () => {
    const end = await settle(kind, order, { isHere: () => true, isAskedOnce: true }, owner);
    if (end) tellOrderEnd(kind, end);
  };
  setTimeout(() => void seek().catch(() => undefined), OTHERS_FIRST);
}

/** How it ended, told by an alert where nobody looks at the screen any more that ordered. */
async function conclude<Order>(
  kind: OrderKind<Order>,
  order: UnsettledOrder,
  end: OrderEnd<Order>,
  { isHere }: Visit,
  owner: string,
): Promise<OrderEnd<Order> | undefined> {
  // Who has signed in meanwhile has nothing to do with it. The other one is told when they are back.
  if (owner !== unsettledOrders.owner()) return undefined;
  if (end.end === "open" && !end.orderNumber && !isHere()) seekOn(kind, order, owner);
  const isUnpaid = end.end === "refused" || end.end === "unclear";
  if (isUnpaid && kind.outlivesPayment && !isHere()) tellOrderEnd(kind, end);
  if (end.end === "open" || (isUnpaid && kind.outlivesPayment)) return end;
  if (isHere()) return (await unsettledOrders.forget(owner, order)) ? end : undefined;
  tellLater(kind, owner, order, end);
  return end;
}

/** Finds an order out whose answer was lost, and follows it to its end. */
async function settle<Order>(
  kind: OrderKind<Order>,
  order: UnsettledOrder,
  visit: Visit & { answer?: Order; isAskedOnce?: boolean },
  owner: string,
): Promise<OrderEnd<Order> | undefined> {
  const { isHere, onLost } = visit;
  let { orderNumber } = order;
  if (!orderNumber) {
    const isOpen: OrderEnd<Order> = { end: "open", message: I18n.t("lost_order_open") };
    if (!kind.askBasket && !order.earlier) {
      // Nobody can tell, now or later.
      await unsettledOrders.forget(owner, order);
      return isOpen;
    }
    onLost?.();
    const search = await findOrder(kind, order, () => isHere() && owner === unsettledOrders.owner());
    if (search.end !== "found") {
      return conclude(kind, order, search.end === "open" ? isOpen : { end: "none" }, visit, owner);
    }
    ({ orderNumber } = search);
    await unsettledOrders.amend(owner, { ...order, orderNumber });
  }
  return conclude(kind, order, await awaitOrder(kind, { ...order, orderNumber }, visit), visit, owner);
}

/** Remembers an order before it goes. Another one that was left behind comes first: then that is what is answered. */
async function prepare<Order>(
  kind: OrderKind<Order>,
  visit: Visit,
  owner: string,
): Promise<UnsettledOrder | OrderEnd<Order> | undefined> {
  const { baseURL } = ApiClient.defaults;
  const place = { kind: kind.name, basket: visit.basket };
  const left = await unsettledOrders.read(owner, place);
  if (left) {
    if (atWork.has(keyOf(owner, left))) return undefined;
    const end = await settle(kind, left, { ...visit, isAskedOnce: true }, owner);
    // By then no bank waits any more for whoever has closed its page.
    const isGivenUp = end?.end === "open" && !kind.askBasket && Date.now() - left.since > LONGEST_PAYMENT;
    // Only after a failure there is room for a new one.
    if (end?.end !== "failed" && !isGivenUp) return end && { ...end, isEarlier: true };
  }
  const earlier = await Promise.race([
    kind.listNumbers?.({ baseURL }).catch(() => undefined),
    pause(LIST_PATIENCE).then(() => undefined),
  ]);
  const order = { ...place, since: Date.now(), baseURL, earlier };
  await unsettledOrders.keep(owner, order);
  return order;
}

async function send<Answer, Order>(
  kind: OrderKind<Order>,
  placement: Placement<Answer, Order>,
  order: UnsettledOrder,
  owner: string,
): Promise<OrderEnd<Order> | undefined> {
  let answer: Answer | undefined;
  let sent: UnsettledOrder;
  try {
    answer = (await placement.send()).data;
    sent = { ...order, orderNumber: placement.numberOf(answer) };
  } catch (error) {
    if (isRefusal(error)) {
      await unsettledOrders.forget(owner, order);
      const end = { end: "declined", error } as const;
      if (!placement.isHere()) tellOrderEnd(kind, end);
      return end;
    }
    sent = { ...order, isAnswered: statusOf(error) === 500 };
  }
  await unsettledOrders.amend(owner, sent);
  return settle(kind, sent, { ...placement, answer: answer && placement.orderOf?.(answer) }, owner);
}

/**
 * Sends an order off, once, and follows it until the server has told what became of it. Answers nothing where another
 * press was first, or the customer is somebody else by now.
 */
export async function placeOrder<Answer, Order>(
  kind: OrderKind<Order>,
  placement: Placement<Answer, Order>,
): Promise<OrderEnd<Order> | undefined> {
  if (!platform.connection.isOnline()) {
    return { end: "declined", error: refusalOf({ error: I18n.t("order_offline_message") }) };
  }
  const owner = unsettledOrders.owner();
  return openPayment.during(async () => {
    const key = keyOf(owner, { kind: kind.name, basket: placement.basket });
    const order = await during(key, () => prepare(kind, placement, owner));
    if (!order || "end" in order) return order;
    return during(keyOf(owner, order), () => send(kind, placement, order, owner));
  });
}

/** Comes back to an order that was placed before. Answers nothing where there is none. */
export async function followOrder<Order>(
  kind: OrderKind<Order>,
  { orderNumber, ...visit }: Return,
): Promise<OrderEnd<Order> | undefined> {
  const owner = unsettledOrders.owner();
  const { baseURL } = ApiClient.defaults;
  const place = { kind: kind.name, basket: visit.basket };
  let order = await unsettledOrders.read(owner, place);
  if (orderNumber && order?.orderNumber !== orderNumber) {
    order = { ...place, orderNumber, since: Date.now(), baseURL };
    await unsettledOrders.keep(owner, order);
  }
  const left = order;
  if (!left) return undefined;
  const work = () => settle(kind, left, visit, owner);
  return visit.isAskedOnce ? work() : openPayment.during(work);
}

/** Whether an order is remembered that nobody knows the end of. */
export const isUnsettled = async (
  { name }: Pick<OrderKind<never>, "name">,
  basket?: string,
): Promise<boolean> =>
  (await unsettledOrders.read(unsettledOrders.owner(), { kind: name, basket })) !== undefined;

/** The server has taken it back. */
export async function forgetOrder({ name }: Pick<OrderKind<never>, "name">, basket?: string): Promise<void> {
  const owner = unsettledOrders.owner();
  const order = await unsettledOrders.read(owner, { kind: name, basket });
  if (order) await unsettledOrders.forget(owner, order);
}
