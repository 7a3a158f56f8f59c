/*
 * Chooses the delivery address for the grocery cart, in one request or two. If a work address
 * would cost the customer chilled lines and the request carries no consent, the answer is a
 * question and nothing changes. With consent, or with nothing to lose, the lines go and the
 * address is selected.
 */
import { bookOf, listOf, select } from "../addresses/book";
import { json, notFound, type Routes, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import { missing } from "./answer";
import { groceryBasketOf } from "./basket";
import { asking, isAgreed, needsCooling } from "./cart";

export const routes: Routes = {
  /** Where people work there is no fridge for their shopping: the customer is asked what is to come of it. */
  "POST /_svc/order/cart/address/set": (call) => {
    const fields = readFields(call);
    const book = bookOf(call);
    const entry = book.entries.find(({ id, version }) => `adr:${id}:${version}` === fields.selected_address);
    // An empty string passes and selects no entry. The version is part of the match, so an address
    // that has changed since is not found.
    if (!entry && fields.selected_address !== "") throw notFound();
    const basket = groceryBasketOf(call);
    const lost = entry?.label === "WORK" ? basket.lines.filter(needsCooling) : [];
    if (lost.length > 0 && !isAgreed(fields)) {
      const say = speakTo(call);
      return json(
        asking({
          message: {
            title: say("<b>Not everything</b> can go there", "<b>بعض المنتجات</b> لا تصل إلى هناك"),
            description: say(
              "We bring nothing to offices that has to stay cool.",
              "لا نوصّل إلى المكاتب ما يحتاج إلى التبريد.",
            ),
          },
          items: missing(lost, call),
          goOn: say("Go on without it", "المتابعة بدونه"),
          stay: say("Keep my address", "إبقاء عنواني"),
        }),
      );
    }
    // The lines in lost are the basket's own objects, so includes can compare them by identity.
    basket.lines = basket.lines.filter((line) => !lost.includes(line));
    select(book, call.marketplace, entry?.id);
    return json({ ...listOf(call), screenType: "normal" });
  },
};
