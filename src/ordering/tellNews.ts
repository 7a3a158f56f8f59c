import { openPayment } from "../marketplace/openPayment";
import { pause } from "../utils/pause";
import type { OrderKind } from "./OrderKind";
import { followOrder } from "./placeOrder";
import { tellElsewhere } from "./tellOrderEnd";
import { type UnsettledOrder, unsettledOrders } from "./unsettledOrders";
import { showsOpenOrders } from "./useShowsOpenOrders";

/** The bank's word may take its time to reach the server. Milliseconds before each question. */
const PAUSES = [4000, 8000, 16_000];

/**
 * Who has closed the bank's page may have confirmed the payment there: once the order stands, an alert says so. While
 * something else is paid that one asks about it.
 */
export async function tellNews<Order>(
  kind: OrderKind<Order>,
  { basket, orderNumber }: Pick<UnsettledOrder, "basket" | "orderNumber">,
): Promise<void> {
  for (const wait of PAUSES) {
    await pause(wait);
    if (openPayment.isOpen()) continue;
    const left = await unsettledOrders.read(unsettledOrders.owner(), { kind: kind.name, basket });
    if (!left || left.orderNumber !== orderNumber) return;
    const end = await followOrder(kind, { basket, isHere: () => true, isAskedOnce: true });
    if (end?.end === "open") continue;
    // Who has closed the bank's page expects no order, unless a checkout says that it is still open.
    if (end && (end.end === "placed" || showsOpenOrders(kind.name))) tellElsewhere(kind, end);
    return;
  }
}
