/*
 * Prepares an earlier order for buying again: each of its lines at today's price and availability,
 * along with how full the cart is already. orderAgain finds the order, has itemOf rebuild each
 * line, and adds up the cart's volume and weight from sizes estimated out of the products' size
 * texts. The limits and the wording for each outcome are sent along; no comparison with the limits
 * is made here.
 */
import type {
  BuyAgainPage,
  PreviousOrderItem,
  Volumetrics,
} from "../../marketplaces/instant/buyAgain/BuyAgainPage";
import type { Product } from "../catalog/products";
import { type Call, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import { instantBasketOf, type Line, mostOf } from "./basket";
import { choiceOf, extraOf } from "./choices";
import { instantHitOf, lockOf } from "./hits";
import { findInstantOrder } from "./orders";

/** In litres and kilograms: what one rider can carry, and from where on the customer has a look at it first. */
const rider: Volumetrics = { volume: 40, weight: 20 };
const bulky: Volumetrics = { volume: 20, weight: 10 };

const kilograms = (size = ""): number => {
  // Reads "6 × 330 ml" as 6 packs of 330 ml, which comes to 1.98. The pack count may be missing
  // and is then 1; a text that doesn't fit gives an amount of 0 and so no weight.
  const [, packs = "1", amount = "0", unit = ""] = /^(?:(\d+) × )?([\d.]+) (\w+)/.exec(size) ?? [];
  // A litre counts as a kilogram, and a unit not listed as 0.1 kg apiece, so "12 pieces" weighs
  // 1.2.
  const each = { kg: 1, L: 1, g: 0.001, ml: 0.001 }[unit] ?? 0.1;
  return Math.round(Number(packs) * Number(amount) * each * 100) / 100;
};

function sizeOf({ size }: Product): Volumetrics {
  const weight = kilograms(size?.en);
  // Volume is estimated from weight at 1.5 litres per kilogram, rounded to two decimals: 1.98 kg
  // takes up 2.97 litres.
  return { volume: Math.round(weight * 150) / 100, weight };
}

/** A line of the order as it would be bought today, or why it can't be. */
function itemOf({ product, modifiers, itemCode }: Line, index: number, call: Call): PreviousOrderItem {
  const { country, language } = call;
  // Missing when the old modifiers no longer make a valid choice. The line is then still listed,
  // without extras, but marked as not buyable.
  const choice = choiceOf(product, modifiers);
  const extra = extraOf(choice ?? [], country);
  const lock = lockOf(product, call);
  const hit = instantHitOf(product, call, index);
  // The hit is spread first so that the fields after it override its prices. If the product is
  // locked, the lock's own words take precedence over the general reason.
  return {
    ...hit,
    sku: product.sku,
    max_qty: mostOf(product),
    price: hit.price + extra,
    sale_price: hit.sale_price === null ? null : hit.sale_price + extra,
    // What members save is told of the product alone.
    ...(extra > 0 && { vipPriceDetails: undefined }),
    ...((lock || !choice) && {
      is_buyable: false,
      not_buyable_reason: lock?.ATCOverride ?? speakTo(call)("No longer like this", "لم يعد متاحًا هكذا"),
    }),
    qtyInCart: instantBasketOf(call).lines.find((line) => line.itemCode === itemCode)?.qty ?? 0,
    modifiers,
    offerPrice: (hit.sale_price ?? hit.price) + extra,
    subtitle: (choice ?? []).map(({ name }) => name[language]).join({ en: ", ", ar: "، " }[language]),
    ...sizeOf(product),
  };
}

/** What was in an order, with how much of it is in the cart already. */
export function orderAgain(call: Call): BuyAgainPage {
  const say = speakTo(call);
  const { basket } = findInstantOrder(call, readFields(call).orderNr);
  const inCart = instantBasketOf(call).lines.map(({ product, qty }) => ({ ...sizeOf(product), qty }));
  // Multiplies each line by its quantity before adding, and rounds only the total, so that small
  // errors don't pile up: two packs of 1.98 kg give 3.96.
  const sum = (measure: keyof Volumetrics) =>
    Math.round(inCart.reduce((total, line) => total + line[measure] * line.qty, 0) * 100) / 100;
  return {
    previousOrderItems: basket.lines.map((line, index) => itemOf(line, index, call)),
    cartVolumetrics: { volume: sum("volume"), weight: sum("weight") },
    maxCartLimits: rider,
    bulkyCartLimits: bulky,
    reviewText: {
      title: say("Can one rider carry it?", "هل يحملها مندوب واحد؟"),
      success: say("That fits on one bike.", "يمكن حمله على دراجة واحدة."),
      information: say(
        "It fits, but it is a lot. Take out what can wait.",
        "يمكن حمله لكنه كثير. أزل ما يمكن تأجيله.",
      ),
      alert: say(
        "That is more than one rider can carry. Take out what can wait.",
        "هذا أكثر مما يمكن لمندوب واحد حمله. أزل ما يمكن تأجيله.",
      ),
    },
    ctaText: {
      belowThreshold: say("Add to cart", "أضف إلى العربة"),
      overThreshold: say("Have a look first", "راجع الطلب أولًا"),
      overThresholdMessage: say("That is a lot for one rider.", "هذا كثير على مندوب واحد."),
    },
  };
}
