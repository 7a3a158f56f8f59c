import { kinds } from "./kinds";
import { followOrder } from "./placeOrder";
import { tellOrderEnd } from "./tellOrderEnd";
import type { UnsettledOrder } from "./unsettledOrders";

async function tellLeftOrder(order: UnsettledOrder): Promise<void> {
  const { kind: name, basket } = order;
  const kind = Object.hasOwn(kinds, name) ? await kinds[name]?.() : undefined;
  const end = kind && (await followOrder(kind, { basket, isHere: () => true, isAskedOnce: true }));
  if (end) tellOrderEnd(kind, end, () => void tellLeftOrder(order));
}

/** Asks what became of orders that were left open when the app was closed, and tells the customer. */
export async function tellLeftOrders(orders: readonly UnsettledOrder[]): Promise<void> {
  for (const order of orders) await tellLeftOrder(order);
}
