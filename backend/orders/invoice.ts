import { randomUUID } from "node:crypto";
import { fils, priceWords } from "../cart/money";
import { brands } from "../catalog/brands";
import { notFound } from "../http";
import type { Row } from "../pdf";
import { activeItems, isCancelled, type Order, stageOf } from "./record";

const mostTokens = 500;
const orders = new Map<string, Order>();

export const hasInvoice = (order: Order): boolean => stageOf(order) === "delivered" && !isCancelled(order);

/** Whoever holds it can load that invoice, and nothing else. */
export function invoiceToken(order: Order): string {
  if (!hasInvoice(order)) throw notFound();
  const token = randomUUID();
  orders.set(token, order);
  const [oldest] = orders.keys();
  if (orders.size > mostTokens && oldest) orders.delete(oldest);
  return token;
}

/** What the invoice says that a token stands for; nothing for a token that was never given. */
export function invoiceRows(token: string): Row[] | undefined {
  const order = orders.get(token);
  if (!order) return undefined;
  const price = (sum: number) => priceWords(sum, order.country).en.replace("\u00a0", " ");
  const { feeShipping = 0, feeDartex = 0, discountCoupon = 0, customs = 0, total = 0 } = order.invoice;
  const entry = (name: string, amount: number): Row[] => (amount ? [[name, price(fils(amount))]] : []);
  return [
    [`Order ${order.nr}`, new Date(order.placedAt).toISOString().slice(0, 10)],
    [],
    ...activeItems(order).map(({ line, price: each }): Row => {
      const { product, quantity } = line;
      return [
        `${quantity} x ${brands[product.brand]?.en} ${product.name.en}`.slice(0, 70),
        price(each * quantity),
      ];
    }),
    [],
    ...entry("Delivery", feeShipping + feeDartex),
    ...entry("Coupon", -discountCoupon),
    ...entry("Import fees", customs),
    ["Total, with VAT", price(fils(total))],
  ];
}
