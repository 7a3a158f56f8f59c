/*
 * Makes an order's invoice in two steps. The POST route works out the rows and hands them over for
 * a token, and the GET route turns the rows found under that token into a PDF. Since the amounts
 * are settled in the first step, the second needs neither the order nor its customer.
 */
import { fils, sumWords } from "../cart/money";
import { type Call, file, json, notFound, type Routes, readFields } from "../http";
import { findInvoice, headOf, issueInvoice } from "../invoices";
import { pdf, type Row } from "../pdf";
import { groceryCart } from "./answer";
import { pricesOf } from "./goods";
import { findGroceryOrder, type GroceryOrder, missingUnits, unitsOf } from "./orderBook";
import { recordOf } from "./orderRecord";

function rowsOf(order: GroceryOrder, call: Call): Row[] {
  const price = (sum: number) => sumWords(sum, call.country).en.replace("\u00a0", " ");
  // Cancelled and missing units both come off the bill. A unit in both lists is still taken off
  // once, as the filter below only asks whether it is there.
  const gone = [...order.cancelled, ...missingUnits(order)];
  const lines = order.basket.lines.map((line, index) => {
    const count = unitsOf(order, index).filter((unit) => !gone.includes(unit)).length;
    const sum = fils(pricesOf(line, call.country, order.basket.isMembers).now) * count;
    return { name: `${count} x ${line.product.name.en}`.slice(0, 70), count, sum };
  });
  const { orderTotal = 0, orderSubtotalWithDiscount = 0 } = groceryCart(order.basket, call);
  const delivery = fils(orderTotal) - fils(orderSubtotalWithDiscount);
  const total = fils(recordOf(order, call).orderTotal ?? 0);
  // What the lines and the delivery don't explain is put down as the coupon, so the rows add up to
  // the total: lines of 3000, delivery of 500 and a total of 3150 give -350.
  const coupon = total - lines.reduce((all, { sum }) => all + sum, delivery);
  return [
    headOf(order.nr, order.placedAt, call.country),
    [],
    ...lines.filter(({ count }) => count > 0).map(({ name, sum }): Row => [name, price(sum)]),
    [],
    ...(delivery ? [["Delivery", price(delivery)] satisfies Row] : []),
    ...(coupon ? [["Coupon", price(coupon)] satisfies Row] : []),
    ["Total, with VAT", price(total)],
  ];
}

export const routes: Routes = {
  "POST /_svc/order/order/invoice": (call) => {
    const order = findGroceryOrder(call, readFields(call).orderNr);
    if (!recordOf(order, call).isInvoiceReady) throw notFound();
    const token = issueInvoice(rowsOf(order, call));
    return json({ invoiceUrl: `https://${call.host}/_svc/order/invoice/${token}` });
  },
  /** Whoever holds the address can read that invoice, and nothing else. */
  "GET /_svc/order/invoice/*": ({ rest }) => {
    const rows = findInvoice(rest);
    if (!rows) throw notFound();
    return file("application/pdf", pdf("Tax invoice", rows));
  },
};
