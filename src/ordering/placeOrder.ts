import { platform } from "../../platform";
import { ApiClient } from "../api/ApiClient";
import { isRefusal } from "../api/isRefusal";
import { I18n } from "../i18n/I18n";
import { openPayment } from "../marketplace/openPayment";
import { pause } from "../utils/pause";
import { atWork } from "./atWork";
import { awaitOrder } from "./awaitOrder";
import { findOrder } from "./findOrder";
import type { OrderEnd, OrderKind, Place, Visit } from "./OrderKind";
import { OTHERS_FIRST, tellElsewhere, tellLater, tellOrderEnd } from "./tellOrderEnd";
import { type OrderPlace, type UnsettledOrder, unsettledOrders } from "./unsettledOrders";

export interface Placement<Answer, Order> extends Visit {
  /** Sends the order off. An ordinary answer that says no is thrown as `refusalOf(answer)`. */
  send: () => Promise<{ data: Answer }>;
  numberOf: (answer: Answer) => string | number | null | undefined;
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
/** So long an order that nobody knows the end of keeps the customer from another. By then no bank waits any more. */
const LONGEST_DOUBT = 3_600_000;

const statusOf = (error: unknown) => (error as { response?: { status?: number } }).response?.status;

/** What an answer is thrown as that says no although the request went well. */
export const refusalOf = (data: unknown) => ({ response: { status: 400, data } });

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

/** Who has asked last about each order: they say it where nobody knows yet. */
const askers = new Map<string, Visit>();

/** Goes on looking for the order of who has left the screen, without holding anything up. */
function seekOn<Order>(kind: OrderKind<Order>, order: UnsettledOrder, owner: string): void {
  const seek = async () => {
    const visit = { isHere: () => true, isAskedOnce: true };
    const end = await settle(kind, order, visit, owner);
    const isTold = end?.end === "open" && askers.get(keyOf(owner, order)) !== visit;
    if (end && !isTold) tellElsewhere(kind, end, { askAgain: () => seekOn(kind, order, owner) });
  };
  setTimeout(() => void seek().catch(() => undefined), OTHERS_FIRST);
}

interface Attempt<Order> extends Visit {
  answer?: Order;
  isAskedOnce?: boolean;
  /** The screen has sent the order itself, and pays it. */
  isSender?: boolean;
  /** The customer has just pressed something: they hear the end, even if another screen has told it, too. */
  isAwaited?: boolean;
}

/** How it ended, told by an alert where nobody looks at the screen any more that ordered. */
async function conclude<Order>(
  kind: OrderKind<Order>,
  order: UnsettledOrder,
  found: OrderEnd<Order>,
  { isHere, isAwaited = false }: Attempt<Order>,
  owner: string,
): Promise<OrderEnd<Order> | undefined> {
  // Who has signed in meanwhile has nothing to do with it. The other one is told when they are back.
  if (owner !== unsettledOrders.owner()) return undefined;
  const isDoubtful = found.end === "open" && Math.abs(Date.now() - order.since) >= LONGEST_DOUBT;
  const end: OrderEnd<Order> = isDoubtful ? { ...found, end: "doubtful" } : found;
  if (end.end === "open" && !end.orderNumber && !isHere()) seekOn(kind, order, owner);
  if (end.end === "open") return end;
  if (isHere()) return (await unsettledOrders.forget(owner, order)) || isAwaited ? end : undefined;
  tellLater(kind, owner, order, end);
  return end;
}

/** Finds an order out whose answer was lost, and follows it to its end. */
async function settle<Order>(
  kind: OrderKind<Order>,
  lost: UnsettledOrder,
  visit: Attempt<Order>,
  owner: string,
): Promise<OrderEnd<Order> | undefined> {
  const { isHere, onLost } = visit;
  askers.set(keyOf(owner, lost), visit);
  let order = lost;
  if (!order.orderNumber) {
    const isOpen: OrderEnd<Order> = { end: "open", message: I18n.t("lost_order_open") };
    if (!kind.askBasket && !kind.listOrders) {
      // Nobody can tell, now or later.
      await unsettledOrders.forget(owner, order);
      return isOpen;
    }
    onLost?.();
    const search = await findOrder(kind, order, () => isHere() && owner === unsettledOrders.owner());
    // What was found belongs to who is signed in now.
    if (owner !== unsettledOrders.owner()) return undefined;
    if (search.end === "found") {
      order = { ...order, orderNumber: search.orderNumber };
      await unsettledOrders.amend(owner, order);
    } else {
      // Its answer may have come since, to the screen that sent it off.
      const known = await unsettledOrders.read(owner, order);
      if (known?.since === order.since) order = known;
      if (!order.orderNumber) {
        return conclude(kind, order, search.end === "open" ? isOpen : { end: "none" }, visit, owner);
      }
    }
  }
  const placed = { ...order, orderNumber: order.orderNumber ?? "" };
  const onSecret = async (clientSecret: string) => {
    if (kind.isSecretToldOnce) await unsettledOrders.amend(owner, { ...placed, clientSecret });
  };
  // Who has sent it off may be paying it now: nobody else does. A screen that can't pay waits along.
  const isBeingPaid = !visit.isSender && atWork.has(keyOf(owner, lost));
  const isAskedOnce = visit.isAskedOnce || (isBeingPaid && Boolean(visit.pay ?? visit.openPage));
  const end = await awaitOrder(kind, placed, { ...visit, onSecret, isAskedOnce });
  if (!end) return undefined;
  const isOthers = isBeingPaid && end.end === "open";
  return conclude(kind, placed, isOthers ? { ...end, isPayable: false } : end, visit, owner);
}

/** There is room for another: nothing was paid, and nothing comes of it any more. */
const isOff = ({ end }: OrderEnd<unknown>): boolean => ["failed", "refused", "unclear"].includes(end);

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
    const end = await settle(kind, left, { ...visit, isAskedOnce: true, isAwaited: true }, owner);
    if (!end || !isOff(end)) return end && { ...end, isEarlier: true };
  }
  const listed = await Promise.race([
    kind.listOrders?.({ baseURL }).catch(() => undefined),
    pause(LIST_PATIENCE).then(() => undefined),
  ]);
  // Another window of the browser has ordered meanwhile.
  const others = await unsettledOrders.read(owner, place);
  if (others && others.since !== left?.since) return prepare(kind, visit, owner);
  const earlier = listed?.map(({ orderNumber }) => orderNumber);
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
  if (owner !== unsettledOrders.owner()) {
    // It would go out in the name of who has signed in meanwhile.
    await unsettledOrders.forget(owner, order);
    return undefined;
  }
  let answer: Answer | undefined;
  let sent: UnsettledOrder;
  try {
    answer = (await placement.send()).data;
    const number = placement.numberOf(answer);
    sent = { ...order, orderNumber: number ? String(number) : undefined };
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
  const attempt = { ...placement, answer: answer && placement.orderOf?.(answer) };
  return settle(kind, sent, { ...attempt, isSender: true, isAwaited: true }, owner);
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

/** The order that was left open here, or the one with this number, wherever it was ordered. */
async function readLeft(owner: string, place: OrderPlace & Place, orderNumber?: string) {
  const left = await unsettledOrders.read(owner, place);
  if (!orderNumber || left?.orderNumber === orderNumber) return left;
  const known = (await unsettledOrders.list(owner)).find(
    (one) => one.kind === place.kind && one.orderNumber === orderNumber,
  );
  if (known) return known;
  const order = { ...place, orderNumber, since: Date.now() };
  await unsettledOrders.keep(owner, order);
  return order;
}

/** Comes back to an order that was placed before. Answers nothing where there is none. */
export async function followOrder<Order>(
  kind: OrderKind<Order>,
  { orderNumber, ...visit }: Return,
): Promise<OrderEnd<Order> | undefined> {
  const owner = unsettledOrders.owner();
  const { baseURL } = ApiClient.defaults;
  const left = await readLeft(owner, { kind: kind.name, basket: visit.basket, baseURL }, orderNumber);
  if (!left) return undefined;
  const work = () => settle(kind, left, visit, owner);
  return visit.isAskedOnce ? work() : openPayment.during(work);
}

/**
 * For orders that are paid in a step of their own, each with a basket of its own: what is known by now of one that was
 * left open, which comes before another payment. Answers nothing where there is room for one.
 */
export async function findLeftOrder<Order>(
  kind: OrderKind<Order>,
  isHere: () => boolean,
): Promise<OrderEnd<Order> | undefined> {
  const owner = unsettledOrders.owner();
  for (const left of await unsettledOrders.list(owner)) {
    if (left.kind !== kind.name) continue;
    const end = await settle(kind, left, { isHere, isAskedOnce: true, isAwaited: true }, owner);
    if (end && !isOff(end)) return { ...end, isEarlier: true };
  }
  return undefined;
}

/** Whether an order is remembered that nobody knows the end of. */
export const isUnsettled = async (
  { name }: Pick<OrderKind<never>, "name">,
  basket?: string,
): Promise<boolean> =>
  (await unsettledOrders.read(unsettledOrders.owner(), { kind: name, basket })) !== undefined;

/** The server has taken it back, or the customer has given it up. */
export async function forgetOrder({ name }: Pick<OrderKind<never>, "name">, basket?: string): Promise<void> {
  const owner = unsettledOrders.owner();
  const order = await unsettledOrders.read(owner, { kind: name, basket });
  if (order) await unsettledOrders.forget(owner, order);
}
