import { pause } from "../utils/pause";
import type { OrderEntry, OrderKind } from "./OrderKind";
import type { UnsettledOrder } from "./unsettledOrders";

/** Only after "none" may the customer order again. After "open" nobody knows yet, or has stopped asking. */
export type SearchEnd = { end: "found"; orderNumber: string } | { end: "none" | "open" };

/** Milliseconds between two questions, and how long they go on. */
const PACE = 2000;
const PATIENCE = 120_000;
/** The same for an order that would have arrived by now: then only the server's silence is waited for. */
const SHORT_PATIENCE = 10_000;
/** Until then an order may still be on its way to the server, or at work there. */
const LATEST_ARRIVAL = 60_000;
/** The same where the server has ended its work with an error of its own. */
const LATEST_END = 8000;
/** By then a search that follows such an error is over, unless the server can't be asked any more. */
export const LONGEST_ANSWERED_SEARCH = LATEST_END + 2 * PACE;
/** The phone's clock may differ from the server's by so much. */
const CLOCKS_DIFFER = 600_000;

/**
 * What a list of orders says of one whose answer was lost: its number, "none" where it isn't among them, and nothing
 * where the older orders are neither known nor told by their dates.
 */
function look(orders: readonly OrderEntry[], { earlier, since }: UnsettledOrder): string | undefined {
  if (earlier) {
    return orders.find(({ orderNumber }) => !earlier.includes(orderNumber))?.orderNumber ?? "none";
  }
  const times = orders.map(({ madeAt = "" }) => new Date(madeAt).getTime());
  if (times.every((time) => time < since - CLOCKS_DIFFER)) return "none";
  // Others may have been made since. The latest comes first.
  return orders[times.findLastIndex((time) => time >= since)]?.orderNumber;
}

/** Asks the server what became of an order whose answer was lost. */
export async function findOrder<Order>(
  { listOrders, dateOf, askBasket, latestArrival }: OrderKind<Order>,
  order: UnsettledOrder,
  isWanted: () => boolean,
): Promise<SearchEnd> {
  const place = { baseURL: order.baseURL };
  // A clock that was set back since must not make the customer wait for it.
  const since = Math.min(order.since, Date.now());
  const latest = latestArrival ?? (order.isAnswered ? LATEST_END : LATEST_ARRIVAL);
  const isPastDue = () => Date.now() - since >= latest;
  const patience = isPastDue() ? SHORT_PATIENCE : PATIENCE;
  for (let waited = 0; ; waited += PACE) {
    const isLate = isPastDue();
    const [orders, basket] = await Promise.all([
      listOrders?.(place).catch(() => undefined),
      askBasket?.(order, place).catch(() => undefined),
    ]);
    let listed = orders && look(orders, order);
    const latestNumber = orders?.[0]?.orderNumber;
    if (!listed && latestNumber && dateOf) {
      const madeAt = await dateOf(latestNumber, place).catch(() => undefined);
      listed = look([{ orderNumber: latestNumber, madeAt }], order);
    }
    const named = basket?.orderNumber;
    if (named && !order.earlier?.includes(named)) return { end: "found", orderNumber: named };
    if (listed && listed !== "none") return { end: "found", orderNumber: listed };
    // A basket may have been filled again: where there is a list, it has to say so, too.
    const isSure = (listed === "none" || !listOrders) && (basket?.canOrder || !askBasket);
    if (isSure && (isLate || basket?.isFinal)) return { end: "none" };
    if (waited >= patience || !isWanted()) return { end: "open" };
    await pause(PACE);
    if (!isWanted()) return { end: "open" };
  }
}
