/*
 * Builds the page on which a customer confirms or refuses a payment, as one HTML string that
 * carries its own style and script. The query's `payment` finds the payment, whose facts fill a
 * list in English or Arabic. A press on either button posts that button's id as the answer, and
 * then the page asks the app around it to close.
 */
import { closeMessage } from "../../src/webview/closeMessage";
import { sumWords } from "../cart/money";
import type { BackendAnswer, Call } from "../http";
import { cardsOf } from "../paymentCards";
import { findPayment } from "../payments";

/** Where a bank makes sure that it is its customer who pays. */
export function bankPage(call: Call): BackendAnswer {
  const { secret, nr, amount, country, cardId } = findPayment(call, call.query.get("payment"));
  // The page follows the web view's own language header, not the call's language. Without the
  // header it is in English.
  const isArabic = call.headers["accept-language"]?.startsWith("ar");
  const say = (en: string, ar: string) => (isArabic ? ar : en);
  const card = cardsOf(call).find(({ id }) => id === cardId);
  const price = sumWords(amount, country);
  // Names and values go into the HTML as they stand, so they may hold tags. `bdi` keeps dots and
  // digits in order on a right-to-left page.
  const facts = [
    [say("Shop", "المتجر"), "zarn"],
    [say("Order", "الطلب"), nr],
    ...(card ? [[say("Card", "البطاقة"), `<bdi dir="ltr">•••• ${card.ccMasked.slice(-4)}</bdi>`]] : []),
    [say("Amount", "المبلغ"), `<b>${say(price.en, price.ar)}</b>`],
  ];
  // The button ids are the answers sent to the server, so they can't be renamed alone. The message
  // waits for the fetch, since closing earlier could cut the request off.
  const body = `<!doctype html>
<html lang="${say("en", "ar")}" dir="${say("ltr", "rtl")}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<title>${say("Your bank", "البنك")}</title>
<style>
  body { font: 16px/1.6 system-ui, sans-serif; margin: 0 auto; padding: 32px 20px; color: #1d1e24; max-width: 480px }
  h1 { font-size: 24px; margin: 0 0 12px }
  button { display: block; width: 100%; min-height: 48px; margin-top: 12px; border: 1px solid #1d5c4a; border-radius: 8px; font: inherit; font-weight: 600; color: #1d5c4a; background: #fff }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 8px 16px; margin: 0 0 20px }
  dt { color: #5b6070 }
  dd { margin: 0; text-align: end }
  #accept { color: #fff; background: #1d5c4a }
</style>
<body>
<h1>${say("Is this you?", "هل هذا أنت؟")}</h1>
<dl>${facts.map(([name, value]) => `<dt>${name}</dt><dd>${value}</dd>`).join("")}</dl>
<button id="accept">${say("Confirm the payment", "تأكيد الدفع")}</button>
<button id="refuse">${say("Refuse it", "رفض الدفع")}</button>
<script>
  for (const button of document.querySelectorAll("button")) {
    button.addEventListener("click", async () => {
      await fetch(location.pathname + "?payment=${secret}&answer=" + button.id, { method: "POST" });
      window.ReactNativeWebView?.postMessage("${closeMessage}");
    });
  }
</script>
</body>
</html>`;
  // The body holds the payment's secret, so no cache may keep it.
  return {
    status: 200,
    headers: { "content-type": "text/html; charset=utf-8", "cache-control": "no-store" },
    body,
  };
}
