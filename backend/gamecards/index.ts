import { badRequest, json, notFound, type Routes, readFields } from "../http";
import { findInvoice } from "../invoices";
import { pdf } from "../pdf";
import { webPage } from "../web";
import { brandOf, catalogOf, gameBrands } from "./catalog";
import { buy, findOrder, invoiceLink, ordersOf, send, shown } from "./orders";

const service = "/_svc/mp-gamecards-api";

const terms: [string][] = [
  ["1. A card adds to an account of the region that it names."],
  ["2. Its code is shown as soon as it is paid, and sent by mail."],
  ["3. A code that was delivered can't be returned or exchanged."],
  ["4. If a card can't be delivered, your money comes back within three days."],
];

export const routes: Routes = {
  [`GET ${service}/config`]: (call) => json(catalogOf(call)),
  [`GET ${service}/catalog/brand`]: (call) => {
    const brand = gameBrands.get(call.query.get("brand_code") ?? "");
    if (!brand) throw notFound();
    return json(brandOf(brand, call));
  },
  [`POST ${service}/order`]: (call) => json(buy(call, readFields(call))),
  [`POST ${service}/order/status`]: (call) => json(shown(findOrder(call, readFields(call).orderId), call)),
  [`GET ${service}/order/history`]: (call) =>
    json({ orders: ordersOf(call).map((order) => shown(order, call)) }),
  [`POST ${service}/order/resend_email`]: (call) => {
    const order = findOrder(call, readFields(call).orderNr);
    if (order.vouchers.length === 0) {
      throw badRequest("These cards haven't been delivered yet.", "لم تُسلّم هذه البطاقات بعد.");
    }
    send(call, order);
    return json({});
  },
  [`GET ${service}/order/invoice/*`]: (call) =>
    json({ invoice_link: invoiceLink(findOrder(call, call.rest)) }),

  "GET /game-card-invoice/*": ({ rest, language }) => {
    const rows = findInvoice(rest);
    if (!rows) throw notFound();
    const text = rows.map((row) => `<p>${row.filter(Boolean).join("<br>")}</p>`).join("");
    return {
      status: 200,
      headers: { "content-type": "text/html; charset=utf-8", "cache-control": "no-store" },
      body: webPage("Tax invoice", text, language),
    };
  },
  "GET /game-cards-terms.pdf": () => ({
    status: 200,
    headers: { "content-type": "application/pdf" },
    body: pdf("Game cards: terms", terms),
  }),
};
