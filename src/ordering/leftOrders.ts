import { kinds } from "./kinds";
import { followOrder } from "./placeOrder";
import { tellElsewhere } from "./tellOrderEnd";
import type { UnsettledOrder } from "./unsettledOrders";

/** When the orders were sent off that the customer knows to be open. Going from shop to shop signs them in again. */
const known = new Set<number>();

async function tellLeftOrder(order: UnsettledOrder, isWanted = false): Promise<void> {
  const { kind: name, basket, since } = order;
  const kind = Object.hasOwn(kinds, name) ? await kinds[name]?.(basket) : undefined;
  const end = kind && (await followOrder(kind, { basket, isHere: () => true, isAskedOnce: true }));
  if (!end || (end.end === "open" && known.has(since) && !isWanted)) return;
  known.add(since);
  tellElsewhere(kind, end, () => void tellLeftOrder(order, true));
}

/** Asks what became of orders that were left open when the app was closed, and tells the customer. */
export async function tellLeftOrders(orders: readonly UnsettledOrder[]): Promise<void> {
  for (const order of orders) await tellLeftOrder(order);
}
