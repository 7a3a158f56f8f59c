import { invoiceWithout, sumOf } from "../cart/invoice";
import type { Order, OrderedItem } from "./record";

const costOf = (items: readonly OrderedItem[]) =>
  sumOf(items.map(({ line, price }) => ({ product: line.product, quantity: line.quantity, price })));

/** An order once some of its items are cancelled: the customer no longer pays for them. */
export function withCancelled(order: Order, wanted: readonly OrderedItem[], reason: string): Order {
  const left = order.items.filter((item) => !item.cancelled && !wanted.includes(item));
  // Nobody gets presents alone.
  const isAnyLeft = left.some(({ price }) => price > 0);
  const gone = isAnyLeft ? wanted : [...wanted, ...left];
  return {
    ...order,
    invoice: isAnyLeft ? invoiceWithout(costOf(gone), order.invoice) : { subtotal: 0, total: 0 },
    items: order.items.map((item) => (gone.includes(item) ? { ...item, cancelled: reason } : item)),
  };
}
