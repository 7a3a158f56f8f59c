/*
 * Answers the app's requests about game cards and serves the pages around them: invoices,
 * questions and terms. The order routes find the customer's order through `findOrder` or make one
 * with `buy`, and pass it through `shown` wherever the app gets to see it. An invoice takes two
 * steps: a service route hands out a link, and the page behind that link is looked up by its token
 * alone. Nothing is kept here; orders and invoices live in the modules that are called.
 */
import { badRequest, json, notFound, type Routes, readFields } from "../http";
import { findInvoice } from "../invoices";
import { pdf } from "../pdf";
import { webPage } from "../web";
import type { Language, Words } from "../words";
import { brandOf, catalogOf, gameBrands } from "./catalog";
import { buy, findOrder, invoiceLink, ordersOf, send, shown } from "./orders";

const service = "/_svc/mp-gamecards-api";

/**
 * One row for each term, with a single cell.
 */
const terms: [string][] = [
  ["1. A card adds to an account of the region that it names."],
  ["2. Its code is shown as soon as it is paid, and sent by mail."],
  ["3. A code that was delivered can't be returned or exchanged."],
  ["4. If a card can't be delivered, your money comes back within three days."],
];

/**
 * This is markup, and it goes into the page as it stands. Both languages need the same questions
 * in the same order.
 */
const questions: Words = {
  en: "<h2>When do I get my code?</h2><p>As soon as your card has paid. It is on the screen, in your past orders and in your inbox.</p><h2>Which region do I need?</h2><p>That of the account which you play with. You'll find it in the game's settings.</p><h2>My code doesn't work. What now?</h2><p>Check the region first. Then write to us from Help, with the serial number.</p>",
  ar: "<h2>متى أحصل على الرمز؟</h2><p>فور الدفع ببطاقتك. يظهر على الشاشة وفي طلباتك السابقة ويصل إلى بريدك.</p><h2>أي منطقة أختار؟</h2><p>منطقة الحساب الذي تلعب به، وتجدها في إعدادات اللعبة.</p><h2>الرمز لا يعمل، ماذا أفعل؟</h2><p>تحقق من المنطقة أولًا، ثم راسلنا من صفحة المساعدة واذكر الرقم التسلسلي.</p>",
};

/**
 * `no-store` keeps browsers from saving a copy, which matters for invoices, since they share this
 * helper with the questions.
 */
const page = (title: string, text: string, language: Language) => ({
  status: 200,
  headers: { "content-type": "text/html; charset=utf-8", "cache-control": "no-store" },
  body: webPage(title, text, language),
});

export const routes: Routes = {
  [`GET ${service}/config`]: (call) => json(catalogOf(call)),
  [`GET ${service}/catalog/brand`]: (call) => {
    // A missing code and an unknown one both end as not found.
    const brand = gameBrands.get(call.query.get("brand_code") ?? "");
    if (!brand) throw notFound();
    return json(brandOf(brand, call));
  },
  [`POST ${service}/order`]: (call) => json(buy(call, readFields(call))),
  // The app sends the order number as `orderId` here, but as `orderNr` when it asks for the mail
  // again.
  [`POST ${service}/order/status`]: (call) => json(shown(findOrder(call, readFields(call).orderId), call)),
  [`GET ${service}/order/history`]: (call) =>
    json({ orders: ordersOf(call).map((order) => shown(order, call)) }),
  [`POST ${service}/order/resend_email`]: (call) => {
    const order = findOrder(call, readFields(call).orderNr);
    // Without this check `send` would loop over nothing, and the app would be told that all went
    // well.
    if (order.vouchers.length === 0) {
      throw badRequest("These cards haven't been delivered yet.", "لم تُسلّم هذه البطاقات بعد.");
    }
    send(call, order);
    return json({});
  },
  [`GET ${service}/order/invoice/*`]: (call) =>
    json({ invoice_link: invoiceLink(findOrder(call, call.rest)) }),

  "GET /game-card-invoice/*": ({ rest, language }) => {
    // `rest` is the token which `invoiceLink` put at the end of the address, not an order number.
    const rows = findInvoice(rest);
    if (!rows) throw notFound();
    // Each row becomes a paragraph with its cells on lines of their own. Empty cells are dropped,
    // so that they leave no blank lines.
    const text = rows.map((row) => `<p>${row.filter(Boolean).join("<br>")}</p>`).join("");
    return page("Tax invoice", text, language);
  },
  "GET /hc/en-us/sections/10113068379543-FAQs": () => page("Game cards", questions.en, "en"),
  "GET /hc/ar/sections/10113068379543-FAQs": () => page("بطاقات الألعاب", questions.ar, "ar"),
  "GET /game-cards-terms.pdf": () => ({
    status: 200,
    headers: { "content-type": "application/pdf" },
    body: pdf("Game cards: terms", terms),
  }),
};
