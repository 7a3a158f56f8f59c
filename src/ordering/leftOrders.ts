import { kinds } from "./kinds";
import { followOrder } from "./placeOrder";
import { tellOrderEnd } from "./tellOrderEnd";
import type { UnsettledOrder } from "./unsettledOrders";

/** Asks what became of orders that were left open when the app was closed, and tells the customer. */
export async function tellLeftOrders(orders: readonly UnsettledOrder[]): Promise<void> {
  for (const { kind, basket } of orders) {
    const left = Object.hasOwn(kinds, kind) && (await kinds[kind]?.());
    const end = left && (await followOrder(left, { basket, isHere: () => true, isAskedOnce: true }));
    if (end) tellOrderEnd(end);
  }
}
