import { priceNow } from "../catalog/find";
import { products } from "../catalog/products";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { instantBasketOf, quantityOf } from "./basket";
import { isChosen } from "./choices";
import { instantHitOf, lockOf } from "./hits";

/** In litres and kilograms: what one rider can carry, and from where on the customer has a look at it first. */
const rider = { volume: 60, weight: 20 };
const bulky = { volume: 40, weight: 14 };

const kilograms = (size = ""): number => {
  const [, packs = "1", amount = "0", unit = ""] = /^(?:(\d+) × )?([\d.]+) (\w+)/.exec(size) ?? [];
  const each = { kg: 1, L: 1, g: 0.001, ml: 0.001 }[unit] ?? 0.1;
  return Math.round(Number(packs) * Number(amount) * each * 100) / 100;
};

/** What was in the last order, with how much of it is in the cart already. */
export function orderAgain(call: Call) {
  const say = speakTo(call);
  const basket = instantBasketOf(call);
  const last = products
    .filter((one) => one.shelf === "groceries" && one.stock > 10 && !isChosen(one) && !lockOf(one, call))
    .sort((one, other) => one.rank - other.rank)
    .slice(0, 9);
  return {
    previousOrderItems: last.map((product, index) => {
      const weight = kilograms(product.size?.en);
      return {
        ...instantHitOf(product, call, index),
        qtyInCart: quantityOf(basket, product),
        modifiers: [],
        offerPrice: priceNow(product, call.country),
        volume: Math.round(weight * 150) / 100,
        weight,
      };
    }),
    maxCartLimits: rider,
    bulkyCartLimits: bulky,
    reviewText: {
      title: say("Can one rider carry it?", "هل يستطيع مندوب واحد حملها؟"),
      subtitle: say("Take out what can wait.", "أزل ما يمكن تأجيله."),
    },
    ctaText: {
      belowThreshold: say("Add to cart", "أضف إلى العربة"),
      overThreshold: say("Have a look first", "راجع الطلب أولًا"),
      overThresholdMessage: say("That is a lot for one rider.", "هذا كثير على مندوب واحد."),
    },
  };
}
