/*
 * Turns a delivered order into the rows of an invoice and exchanges them for a token. hasInvoice
 * decides whether there is one, both for invoiceToken and for the order's summary. The rows are
 * built when the token is requested, from the items still active then.
 */
import { fils, sumWords } from "../cart/money";
import { brands } from "../catalog/brands";
import { notFound } from "../http";
import { headOf, issueInvoice } from "../invoices";
import type { Row } from "../pdf";
import { activeItems, isCancelled, type Order, stageOf } from "./record";

/**
 * The stage depends on time alone and also reaches "delivered" for a cancelled order, hence the
 * second condition.
 */
export const hasInvoice = (order: Order): boolean => stageOf(order) === "delivered" && !isCancelled(order);

export function invoiceToken(order: Order): string {
  if (!hasInvoice(order)) throw notFound();
  return issueInvoice(rowsOf(order));
}

/** A sum as documents write it. */
export const writtenPrice = (sum: number, { country }: Order): string =>
  sumWords(sum, country).en.replace("\u00a0", " ");

function rowsOf(order: Order): Row[] {
  const price = (sum: number) => writtenPrice(sum, order);
  const { feeShipping = 0, feeDartex = 0, discountCoupon = 0, customs = 0, total = 0 } = order.invoice;
  const { feePayment = 0, donation = 0, discountCredit = 0 } = order.invoice;
  // Invoice amounts pass through fils to become hundredths, while item prices are in hundredths
  // already. A zero amount, negated or not, yields no row.
  const entry = (name: string, amount: number): Row[] => (amount ? [[name, price(fils(amount))]] : []);
  return [
    headOf(order.nr, order.placedAt, order.country),
    [],
    ...activeItems(order).map(({ line, price: each }): Row => {
      // Two pieces at 1500 hundredths give a row of 3000. The description is cut at 70 characters.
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
    ...entry("Cash on delivery", feePayment),
    ...entry("Donation", donation),
    ...entry("Credits", -discountCredit),
    ["Total, with VAT", price(fils(total))],
  ];
}
