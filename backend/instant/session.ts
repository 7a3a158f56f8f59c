/*
 * Serves the customer's quick-shop cart over the endpoints below /_svc/instant/session/. Most of
 * them come from one table of changes: an entry checks what was sent, alters the basket in place
 * and may return words the customer has to read. A shared wrapper fetches the basket, runs the
 * change, drops gifts that lost their product and answers with the whole cart. What can't be done
 * is thrown as a refusal, so a change should check its input before it touches the basket.
 * Coupons, reading the cart and ordering again have handlers of their own.
 */
import type { InstantCartData, InstantCoupons } from "../../marketplaces/instant/cart/InstantCartData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { apply, coupons, readCode, textOf } from "../cart/coupons";
import { priceWords } from "../cart/money";
import { findProduct, type Product } from "../catalog/products";
import {
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import type { Words } from "../words";
import { orderAgain } from "./again";
import { instantCart, sumsOf, toastOf } from "./answer";
import {
  bundleQuantity,
  type InstantBasket,
  instantBasketOf,
  itemCodeOf,
  type Line,
  quantityOf,
  setLine,
} from "./basket";
import { bundles } from "./bundles";
import { choiceOf, isChosen } from "./choices";
import { lockOf } from "./hits";
import { takeBack } from "./orders";

/**
 * Takes whole numbers from 1 to 999 and nothing else: 0, 2.5 and the text "3" are all refused. The
 * bound holds for the number sent, not for the sum, so adding 999 to 999 passes 1998 on to
 * setLine.
 */
function quantityFrom(value: unknown): number {
  if (!Number.isInteger(value) || Number(value) < 1 || Number(value) > 999) throw badRequest();
  return Number(value);
}

/**
 * Anything but a string becomes the empty text instead of a refusal, so callers have to cope with
 * "" themselves.
 */
const textFrom = (value: unknown): string => (typeof value === "string" ? value : "");

/**
 * A list that is missing or null counts as empty, but a single entry that isn't a string refuses
 * the request.
 */
function textsFrom(value: unknown): string[] {
  const list = value ?? [];
  if (!Array.isArray(list) || !list.every((one) => typeof one === "string")) throw badRequest();
  return list;
}

function productFrom(sku: unknown, call: Call): Product {
  const product = findProduct(textFrom(sku));
  // An unknown sku gives undefined here, so it gets the same answer as a product from another
  // shelf.
  if (product?.shelf !== "groceries") throw notFound();
  if (lockOf(product, call)) {
    throw new Refusal(403, { en: "This one is for members.", ar: "هذا المنتج للأعضاء." });
  }
  return product;
}

/** A change of the cart, and what the customer has to know about it. */
type Change = (basket: InstantBasket, fields: Fields, call: Call) => Words | undefined;

/** Of a product that isn't chosen in any way. */
const counting =
  (total: (held: number, qty: unknown) => number): Change =>
  (basket, { sku, qty }, call) => {
    // The product is checked before the quantity is read, so an unknown sku with a bad quantity is
    // answered as not found.
    const product = productFrom(sku, call);
    // The line below is set without modifiers, so a product with choices has to come in through
    // the customization changes instead.
    if (isChosen(product)) {
      throw new Refusal(409, { en: "Choose how you would like it first.", ar: "اختر أولًا كيف تريده." });
    }
    // The passed function decides what the quantity sent means. With 2 held and 3 sent, item/add
    // gives 5 and item/set-qty gives 3.
    return setLine(basket, { product, modifiers: [], qty: total(quantityOf(basket, product), qty) });
  };

/** All that a bundle holds goes in and out together. */
const countingBundles =
  (total: (held: number, qty: unknown) => number): Change =>
  (basket, { bundleCode, qty }) => {
    const bundle = bundles.find(({ code }) => code === bundleCode);
    if (!bundle) throw notFound();
    // The bundle isn't a line of its own: what is held of it is worked out from the products in
    // the basket.
    const held = bundleQuantity(basket, bundle);
    // Works with the difference, so pieces bought beside the bundle stay. With 1 bundle held and 3
    // wanted, more is 2, and a product held 4 times goes to 6. Removing 2 bundles gives -2.
    const more = total(held, qty) - held;
    const news = bundle.products.map((product) =>
      setLine(basket, { product, modifiers: [], qty: quantityOf(basket, product) + more }),
    );
    // The map above has already set each product; this picks the first news among them, as the
    // customer is told one thing at a time.
    return news.find(Boolean);
  };

const lineWith = ({ lines }: InstantBasket, itemCode: unknown): Line | undefined =>
  lines.find((line) => line.itemCode === itemCode);

/**
 * Missing modifiers are checked as an empty choice, so whether that is enough is up to choiceOf.
 */
function modifiersFrom(product: Product, value: unknown): string[] {
  const modifiers = textsFrom(value);
  if (!choiceOf(product, modifiers)) {
    throw new Refusal(409, { en: "Something is still to be chosen.", ar: "ما زال هناك ما عليك اختياره." });
  }
  return modifiers;
}

/**
 * Has two uses. Without modifiers it sets the quantity of the line and keeps its choice; with them
 * it replaces the line by one chosen anew.
 */
const setCustomization: Change = (basket, { sku, itemCode, qty, modifiers }, call) => {
  const product = productFrom(sku, call);
  const line = lineWith(basket, itemCode);
  if (!line) throw notFound();
  if (modifiers === undefined) return setLine(basket, { ...line, qty: quantityFrom(qty) });
  const chosen = modifiersFrom(product, modifiers);
  // The old line has to be emptied before the look-up below. Otherwise, choosing the same again
  // with quantity 3 on a line of 2 would find that line and make 5 of it.
  setLine(basket, { ...line, qty: 0 });
  // Chosen like another line, it joins that.
  const same = lineWith(basket, itemCodeOf(product, chosen))?.qty ?? 0;
  // If another line with this choice holds 2 and the quantity sent is 1, the joined line gets 3.
  return setLine(basket, { product, modifiers: chosen, qty: same + quantityFrom(qty) });
};

/**
 * The keys are the ends of the paths, so renaming one changes the endpoint. An entry returns
 * undefined when there is nothing to tell.
 */
const changes: Record<string, Change> = {
  "item/add": counting((held, qty) => held + quantityFrom(qty)),
  "item/set-qty": counting((_held, qty) => quantityFrom(qty)),
  "item/remove": (basket, { sku }) => {
    // Takes out every line with this sku, however it was chosen. A sku that isn't in the cart
    // changes nothing and is no error.
    basket.lines = basket.lines.filter(({ product }) => product.sku !== sku);
    return undefined;
  },
  "set-skus-qty": (basket, { skus }, call) => {
    if (!Array.isArray(skus) || skus.length > 100) throw badRequest();
    // Every entry is checked here before the first line is set below, so one refused entry leaves
    // the cart as it was. Entries that aren't records are skipped without a word.
    const lines = skus.filter(isRecord).map(({ sku, qty, modifiers }) => {
      if (qty !== 0) {
        const product = productFrom(sku, call);
        return { product, modifiers: modifiersFrom(product, modifiers), qty: quantityFrom(qty) };
      }
      // What the customer doesn't want may have become impossible to buy.
      const product = findProduct(textFrom(sku));
      if (!product) throw notFound();
      // The modifiers are still needed at quantity 0, since they belong to what tells one line of
      // a product from another.
      return { product, modifiers: textsFrom(modifiers), qty: 0 };
    });
    return lines.map((line) => setLine(basket, line)).find(Boolean);
  },
  "bundle/add": countingBundles((held, qty) => held + quantityFrom(qty)),
  "bundle/set-qty": countingBundles((_held, qty) => quantityFrom(qty)),
  "bundle/remove": countingBundles(() => 0),
  "customization/add": (basket, { sku, qty, modifiers }, call) => {
    const product = productFrom(sku, call);
    const chosen = modifiersFrom(product, modifiers);
    // The same choice goes onto the line that has it already: 2 there and 1 more make 3. A new
    // choice starts from 0.
    const same = lineWith(basket, itemCodeOf(product, chosen))?.qty ?? 0;
    return setLine(basket, { product, modifiers: chosen, qty: same + quantityFrom(qty) });
  },
  "customization/set-qty": setCustomization,
  "customization/remove": (basket, { itemCode }) => {
    // Goes by the item code, so other choices of the same product stay in the cart, unlike with
    // item/remove.
    basket.lines = basket.lines.filter((line) => line.itemCode !== itemCode);
    return undefined;
  },
  "driver-tip/set": (basket, { driverTip, saveDriverTip }, { country }) => {
    // A missing tip counts as 0, which clears an earlier one. Number also takes numeric text, so
    // "5" is read as 5.
    const amount = Number(driverTip ?? 0);
    if (!Number.isFinite(amount) || amount < 0) throw badRequest();
    // Rounded to two decimals: 5.678 is kept as 5.68.
    basket.tip = { amount: Math.round(amount * 100) / 100, isSaved: saveDriverTip === true, country };
    return undefined;
  },
  "delivery-preferences/set": (basket, { deliveryPreferences }) => {
    if (!isRecord(deliveryPreferences)) throw badRequest();
    // The new list replaces the old one, so a preference that isn't sent is switched off. Nothing
    // but a real true counts, not 1 or "true".
    basket.preferences = Object.keys(deliveryPreferences).filter(
      (code) => deliveryPreferences[code] === true,
    );
    return undefined;
  },
  "driver-notes/set": (basket, { driverNotes }) => {
    basket.driverNotes = textFrom(driverNotes);
    return undefined;
  },
  "payment/set-method": (basket, fields) => {
    // The choice is replaced as a whole, so a field that isn't sent is emptied. A wallet amount
    // that is no number or below zero becomes 0.
    basket.payment = {
      paymentMethodCode: textFrom(fields.paymentMethodCode),
      paymentToken: textFrom(fields.paymentToken),
      creditCardMask: textFrom(fields.creditCardMask),
      walletAmount: Math.max(0, Number(fields.walletAmount) || 0),
    };
    // Who pays at the door gives the rider something there.
    if (basket.payment.paymentMethodCode === PaymentMethods.COD) basket.tip = { ...basket.tip, amount: 0 };
    return undefined;
  },
  "select-gift-items": (basket, { items }) => {
    // These are skus. One without its product in the cart is dropped again in answering, before
    // the answer is built.
    basket.gifts = textsFrom(items);
    return undefined;
  },
  /** What was to be paid stays in the cart. */
  reset: (_basket, _fields, call) => {
    takeBack(call);
    return undefined;
  },
};

const popupOf = (news: Words, call: Call): NonNullable<InstantCartData["messages"]> => [
  {
    type: "popup",
    title: speakTo(call)("Nearly gone", "أوشك على النفاد"),
    text: news[call.language],
    actions: [{ text: speakTo(call)("See your cart", "اطلع على عربتك"), action: "cart" }],
  },
];

/**
 * Wraps a change into a handler. The gifts are tidied here and not in the changes, so a new change
 * gets that without doing anything for it.
 */
const answering = (change: Change) => (call: Call) => {
  const basket = instantBasketOf(call);
  // Has to be taken before the change, which alters this very basket; afterwards there would be no
  // difference left for the toast.
  const before = sumsOf(basket, call).goods;
  const news = change(basket, readFields(call), call);
  const held = new Set(basket.lines.map(({ product }) => product.sku));
  basket.gifts = basket.gifts.filter((sku) => held.has(sku));
  return json(
    instantCart(basket, call, {
      toastMsg: toastOf(before, sumsOf(basket, call).goods, call),
      messages: news && popupOf(news, call),
    }),
  );
};

/**
 * Lists the discounts that aren't over, each tried against the present goods. The error of that
 * trial becomes the hint, so an empty hint means that the coupon fits.
 */
function couponsOf(basket: InstantBasket, call: Call): InstantCoupons {
  const { goods } = sumsOf(basket, call);
  const { language } = call;
  return {
    coupons: Object.entries(coupons)
      .filter(([, { isOver, kind }]) => !isOver && kind === "discount")
      .map(([couponCode, coupon]) => ({
        couponCode,
        title: textOf(coupon, call)[language],
        isApplied: couponCode === basket.coupon,
        hint: apply(couponCode, goods, call, isMember(call)).error?.[language] ?? "",
      })),
  };
}

/** The cart is a session of the customer's. Each change answers with all of it. */
export const routes: Routes = {
  ...Object.fromEntries(
    Object.entries(changes).map(([name, change]) => [
      `POST /_svc/instant/session/${name}`,
      answering(change),
    ]),
  ),

  "POST /_svc/instant/session/get": (call) => json(instantCart(instantBasketOf(call), call)),

  "POST /_svc/instant/session/order-again": (call) => json(orderAgain(call)),

  "POST /_svc/instant/session/coupons": (call) => json(couponsOf(instantBasketOf(call), call)),

  "POST /_svc/instant/session/apply-coupon": (call) => {
    const basket = instantBasketOf(call);
    const code = readCode(textFrom(readFields(call).couponCode));
    const { error, message, discount } = apply(code, sumsOf(basket, call).goods, call, isMember(call));
    // An empty code is refused even when apply has no error for it, because an empty coupon in the
    // basket stands for none.
    if (error || !code) throw new Refusal(409, error ?? { en: "Enter a code.", ar: "أدخل رمزًا." });
    // Reached after the checks alone, so a refused code leaves the earlier coupon in place.
    basket.coupon = code;
    const { en, ar } = priceWords(discount, call.country);
    return json({
      title: speakTo(call)(`${en} off`, `خصم ${ar}`),
      subtitle: message?.[call.language],
      durationMs: 2000,
    });
  },

  "POST /_svc/instant/session/remove-coupon": (call) => {
    instantBasketOf(call).coupon = "";
    return json({});
  },

  "POST /_svc/instant/session/coupons/homepage-component": (call) => {
    const { coupons = [] } = couponsOf(instantBasketOf(call), call);
    // Counts coupons that could still be used: no hint against them, and not the one already
    // applied. With none, the answer below is an empty object.
    const fitting = coupons.filter(({ hint, isApplied }) => !hint && !isApplied).length;
    return json(
      fitting > 0
        ? {
            cartNudgeText: speakTo(call)(
              `${fitting} ${fitting === 1 ? "fits" : "fit"} this cart`,
              `${["قسيمة واحدة تناسب", "قسيمتان تناسبان"][fitting - 1] ?? `${fitting} قسائم تناسب`} هذه العربة`,
            ),
            cartNudgeTextColor: "#17753A",
            cartNudgeBgColor: "#E3F4E9",
          }
        : {},
    );
  },
};
