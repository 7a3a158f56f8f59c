import { fils, sumWords } from "../cart/money";
import { type Call, file, json, notFound, type Routes, readFields } from "../http";
import { findInvoice, headOf, issueInvoice } from "../invoices";
import { pdf, type Row } from "../pdf";
import { pricesOf } from "./goods";
import { findGroceryOrder, type GroceryOrder, missingUnits, unitsOf } from "./orderBook";
import { recordOf } from "./orderRecord";

function rowsOf(order: GroceryOrder, call: Call): Row[] {
  const price = (sum: number) => sumWords(sum, call.country).en.replace("\u00a0", " ");
  const gone = [...order.cancelled, ...missingUnits(order)];
  return [
    headOf(order.nr, order.placedAt, call.country),
    [],
    ...order.basket.lines.flatMap((line, index): Row[] => {
      const count = unitsOf(order, index).filter((unit) => !gone.includes(unit)).length;
      const sum = fils(pricesOf(line, call.country, order.basket.isMembers).now) * count;
      return count > 0 ? [[`${count} x ${line.product.name.en}`.slice(0, 70), price(sum)]] : [];
    }),
    [],
    ["Total, with VAT", price(fils(recordOf(order, call).orderTotal ?? 0))],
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
