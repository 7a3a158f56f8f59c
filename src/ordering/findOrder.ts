import { pause } from "../utils/pause";
import type { OrderKind } from "./OrderKind";
import type { UnsettledOrder } from "./unsettledOrders";

/** Only after "none" may the customer order again. After "open" nobody knows yet, or has stopped asking. */
export type SearchEnd = { end: "found"; orderNumber: string } | { end: "none" | "open" };

/** Milliseconds between two questions, and how long they go on. */
const PACE = 2000;
const PATIENCE = 120_000;
/** Until then an order may still be on its way to the server, or at work there. */
export const LATEST_ARRIVAL = 60_000;
/** The same where the server has ended its work with an error of its own. */
const LATEST_END = 8000;

/** Asks the server what became of an order whose answer was lost. */
export async function findOrder<Order>(
  { listNumbers, askBasket }: OrderKind<Order>,
  order: UnsettledOrder,
  isWanted: () => boolean,
): Promise<SearchEnd> {
  const place = { baseURL: order.baseURL };
  const isNew = (orderNumber: string) => !order.earlier?.includes(orderNumber);
  // A clock that was set back since must not make the customer wait for it.
  const since = Math.min(order.since, Date.now());
  for (let waited = 0; ; waited += PACE) {
    const isLate = Date.now() - since >= (order.isAnswered ? LATEST_END : LATEST_ARRIVAL);
    const [orders, basket] = await Promise.all([
      order.earlier && listNumbers?.(place).catch(() => undefined),
      askBasket?.(order, place).catch(() => undefined),
    ]);
    const orderNumber = [basket?.orderNumber ?? [], orders ?? []].flat().find(isNew);
    if (orderNumber) return { end: "found", orderNumber };
    const isSure = (orders || !order.earlier) && (basket?.canOrder || !askBasket);
    if (isSure && (isLate || basket?.isFinal)) return { end: "none" };
    if (waited >= PATIENCE || !isWanted()) return { end: "open" };
    await pause(PACE);
    if (!isWanted()) return { end: "open" };
  }
}
