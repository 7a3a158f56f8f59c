/*
 * Answers the requests that read or change a cart. Each operation in the table becomes a route
 * through the same wrapper, which finds the basket, lets the operation change it, checks the
 * lines, refreshes the basket and sends back the whole cart. An operation refuses by throwing, and
 * the wrapper then puts the basket back as it was. The operations share nothing but the basket
 * that they get.
 */
import { currentAccount } from "../accounts";
import { hasOwnCoupon } from "../catalog/detail";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import {
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  notFound,
  type Routes,
  readFields,
} from "../http";
import { addToWishlist } from "../wishlists";
import { cartAnswer } from "./answer";
import * as baskets from "./basket";
import { type Basket, basketOf, type Line } from "./basket";
import { readCode } from "./coupons";
import { isOnOffer } from "./gift";
import { planOf } from "./lines";

/**
 * Fields come from the request and may be of any type; a missing or empty text ends the operation
 * as a bad request.
 */
function readText(value: unknown): string {
  if (typeof value !== "string" || !value) throw badRequest();
  return value;
}

/**
 * Takes whole numbers from 1 on. The text "3", 0 and 1.5 are all refused, so a line can't be
 * emptied through its quantity; deleting has its own operation.
 */
function readQuantity(value: unknown): number {
  if (!Number.isInteger(value) || Number(value) < 1) throw badRequest();
  return Number(value);
}

/** One plan goes with a product. */
const readPlan = (attachments: unknown): string | undefined =>
  Array.isArray(attachments) && typeof attachments[0] === "string" ? attachments[0] : undefined;

type Change = (basket: Basket, fields: Fields, call: Call) => void;

/** Every operation may change the cart, and answers the whole of it. */
const operations: Record<string, Change> = {
  "get-cart-data": (basket, { dismissMessages }) => {
    if (dismissMessages) basket.news = [];
  },
  "add-to-cart": (basket, { offerCode, quantity, attachments, isZuviraSelected }, { country }) => {
    const plan = readPlan(attachments);
    // More of the same keeps what was chosen for it before.
    const extras = { ...(plan && { plan }), ...(isZuviraSelected === true && { hasCoupon: true }) };
    baskets.add(basket, readText(offerCode), readQuantity(quantity), country, extras);
  },
  "add-multiple-products": (basket, { offerCodes }, { country }) => {
    if (!Array.isArray(offerCodes)) throw badRequest();
    // If the third of four codes is refused, the first two are already in the basket; the wrapper
    // takes them out again.
    for (const code of offerCodes) baskets.add(basket, readText(code), 1, country);
  },
  "add-to-saved-cart": (basket, { offerCode }, { country }) =>
    baskets.save(basket, readText(offerCode), country),
  "set-cart-item-quantity": (basket, { offerCode, quantity }, call) => {
    const offer = readText(offerCode);
    // The grocer's first generation adds like this, too.
    const isNew = isFirstGeneration(call) && !basket.lines.some((line) => line.offer === offer);
    // For a first-generation call, an offer that has no line yet is added; in other cases the
    // quantity of the line is set.
    if (isNew) baskets.add(basket, offer, readQuantity(quantity), call.country);
    else baskets.setQuantity(basket, offer, readQuantity(quantity));
  },
  "delete-cart-item": (basket, { offerCode }) => baskets.remove(basket, "lines", readText(offerCode)),
  /** The customer finds it on the wishlist, too. */
  "move-cart-item-to-saved-cart": (basket, fields, call) => {
    const offerCode = readText(fields.offerCode);
    const { sku } = baskets.save(basket, offerCode, call.country);
    // Only a customer with an account gets the wishlist entry; the line is saved for later either
    // way.
    if (currentAccount(call)) addToWishlist(call, { skuConfig: sku, sku, offerCode });
  },
  "attach-digital-attachments": (basket, { offerCode, attachments }) =>
    baskets.setExtras(basket, readText(offerCode), { plan: readText(readPlan(attachments)) }),
  "set-cart-item-zuvira": (basket, { data }) => {
    if (!isRecord(data) || typeof data.isSelected !== "boolean") throw badRequest();
    baskets.setExtras(basket, readText(data.offerCode), { hasCoupon: data.isSelected });
  },
  "set-selected-freebie": (basket, { offerCode }, { country }) => {
    // The gift has to be checked here, as giftFor falls back to the first one without an error
    // when it doesn't know the choice.
    if (!isOnOffer(readText(offerCode), country)) throw notFound();
    basket.gift = readText(offerCode);
  },
  "move-saved-cart-item-to-cart": (basket, { offerCode }, { country }) =>
    baskets.moveToCart(basket, readText(offerCode), country),
  "delete-saved-cart-item": (basket, { offerCode }) => baskets.remove(basket, "saved", readText(offerCode)),
  "apply-cart-coupon": (basket, { couponCode }) => {
    // The code is stored without a check, so the basket may hold one that apply refuses. A missing
    // code becomes an empty one.
    basket.coupon = readCode(String(couponCode ?? ""));
  },
  "remove-cart-coupon": (basket) => {
    basket.coupon = "";
  },
};

const answering =
  (change: Change) =>
  (call: Call): ReturnType<typeof json> => {
    const basket = basketOf(call);
    // A shallow copy: it keeps the former values of the fields, not copies of the lists. A change
    // can be undone only if it puts a new list in place and leaves the old one as it is.
    const before = { ...basket };
    try {
      change(basket, readFields(call), call);
      const isOffered = (line: Line) =>
        (!line.plan || planOf(line, call)) && (!line.hasCoupon || hasOwnCoupon(line.product));
      // Checked after the change and over all lines, inside the try, so that a plan or coupon that
      // the product doesn't have undoes the change, too.
      if (!basket.lines.every(isOffered)) throw badRequest();
    } catch (refusal) {
      // All of a change or nothing: of several products one may be sold out.
      Object.assign(basket, before);
      throw refusal;
    }
    // Comes after the try, so a refused change never gets here.
    baskets.refresh(basket, call.country);
    return json(cartAnswer(basket, call));
  };

/**
 * The count only reads, so it goes round the wrapper. It adds up pieces, not lines: lines of 2 and
 * 3 give 5.
 */
export const routes: Routes = {
  ...Object.fromEntries(
    Object.entries(operations).map(([name, change]) => [`POST /_svc/cart-v1/${name}`, answering(change)]),
  ),
  "POST /_svc/cart-v1/get-cart-count": (call) =>
    json({ cartCount: basketOf(call).lines.reduce((count, { quantity }) => count + quantity, 0) }),
};
