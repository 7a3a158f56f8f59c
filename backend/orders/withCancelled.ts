import type { CartInvoiceData } from "../../src/cart/CartData";
import { sumOf } from "../cart/invoice";
import { amountOf, fils } from "../cart/money";
import type { Order, OrderedItem } from "./record";

const costOf = (items: readonly OrderedItem[]) =>
  sumOf(items.map(({ line, price }) => ({ product: line.product, quantity: line.quantity, price })));

/** The fees stay for as long as anything comes. */
function invoiceWithout(
  gone: readonly OrderedItem[],
  { items, invoice }: Pick<Order, "items" | "invoice">,
): CartInvoiceData {
  if (items.every((item) => item.cancelled || gone.includes(item))) return { subtotal: 0, total: 0 };
  const { subtotal = 0, discountCoupon = 0, cashbackCoupon = 0, discountCredit = 0, total = 0 } = invoice;
  const less = costOf(gone);
  const shareOf = (amount: number) => (subtotal ? Math.round((fils(amount) * less) / fils(subtotal)) : 0);
  const couponLess = shareOf(discountCoupon);
  const without = (amount: number, sum: number) => amountOf(Math.max(0, fils(amount) - sum));
  const due = less - couponLess;
  return {
    ...invoice,
    subtotal: without(subtotal, less),
    ...(discountCoupon && { discountCoupon: without(discountCoupon, couponLess) }),
    ...(cashbackCoupon && { cashbackCoupon: without(cashbackCoupon, shareOf(cashbackCoupon)) }),
    // The card gets its money back first.
    ...(discountCredit && { discountCredit: without(discountCredit, Math.max(0, due - fils(total))) }),
    total: without(total, due),
  };
}

/** An order once some of its items are cancelled: the customer no longer pays for them. */
export function withCancelled(order: Order, wanted: readonly OrderedItem[], reason: string): Order {
  const left = order.items.filter((item) => !item.cancelled && !wanted.includes(item));
  // Nobody gets presents alone.
  const gone = left.some(({ price }) => price > 0) ? wanted : [...wanted, ...left];
  return {
    ...order,
    invoice: invoiceWithout(gone, order),
    items: order.items.map((item) => (gone.includes(item) ? { ...item, cancelled: reason } : item)),
  };
}
