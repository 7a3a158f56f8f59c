/*
 * Answers the calls by which a customer fills a basket, looks it over and orders from it. The
 * calls named in `changes` share one path: read the fields, find the basket by its session code,
 * change it in place, and answer with the basket reckoned anew. The baskets themselves are kept by
 * the basket module; nothing is held here between calls. An order is placed only if the basket
 * draws no warning and the total the customer sent still holds; otherwise the basket comes back
 * with the reason.
 */
import type { HTHomeActiveData, HTPlaceOrderData } from "../../marketplaces/hastio/basket/HTBasketData";
import { currentAccount } from "../accounts";
import { listOf } from "../addresses/book";
import { readCode } from "../cart/coupons";
import { amountOf, fils } from "../cart/money";
import { type Call, type Fields, json, notFound, Refusal, type Routes, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import {
  basketIn,
  basketRecord,
  basketsOf,
  fillAgain,
  findBasket,
  openBasket,
  type StoreBasket,
  setQuantity,
  sumsOf,
  warningOf,
} from "./baskets";
import { orderRecord } from "./orderRecord";
import { findOrder, isUnderWay, ordersOf, place } from "./orders";
import { findStore } from "./stores";

const textIn = (value: unknown): string => (typeof value === "string" ? value : "");

function storeIn({ storeCode }: Fields) {
  const store = findStore(storeCode);
  if (!store) throw notFound();
  return store;
}

/** Changes of a basket by the names of their calls. Each is answered with the whole basket. */
const changes: Record<string, (basket: StoreBasket, fields: Fields, call: Call) => void> = {
  "edit-product": (basket, { productCode, qty }, call) => setQuantity(call, basket, productCode, qty),

  "add-product": (basket, { products }, call) => {
    // Quantities are set, not added up: a basket that holds 2 of a product and is sent 3 ends with
    // 3. Anything but a list counts as an empty one.
    for (const { productCode, qty } of Array.isArray(products) ? products : []) {
      setQuantity(call, basket, productCode, qty);
    }
  },

  "edit-address": (basket, _, call) => {
    const key = call.headers["x-address-key"];
    // The header names the address by its key, but the basket keeps the address code, by which
    // `addressOf` looks it up again.
    const address = listOf(call).data?.find(({ addressKey }) => addressKey === key);
    if (!address) {
      throw new Refusal(400, { en: "We don't know this address.", ar: "هذا العنوان غير معروف لدينا." });
    }
    basket.addressCode = address.addressCode;
  },

  "edit-payment": (basket, { paymentToken, creditCardMask, walletAmount }) => {
    // The payment is replaced whole, so a token that isn't sent is cleared. Credits that are no
    // number or lie below zero become 0. The upper bound comes later, where `sumsOf` takes at most
    // the sum.
    basket.payment = {
      paymentToken: textIn(paymentToken),
      creditCardMask: textIn(creditCardMask),
      wallet: Math.max(0, fils(Number(walletAmount) || 0)),
    };
  },

  "apply-coupon": (basket, { couponCode }) => {
    basket.coupon = readCode(textIn(couponCode));
  },

  "edit-rider-tip": (basket, { riderTip }) => {
    const amount = Number(riderTip ?? 0);
    // The negated comparison refuses NaN as well as negative tips: "abc" becomes NaN, and NaN >= 0
    // is false. A missing tip counts as 0 and so removes an earlier one.
    if (!(amount >= 0)) throw new Refusal(400, { en: "How much?", ar: "كم المبلغ؟" });
    basket.tip = fils(amount);
  },
};

function placeOrder(call: Call): HTPlaceOrderData {
  const { sessionCode, total } = readFields(call);
  const basket = findBasket(call, sessionCode);
  const { sum, wallet } = sumsOf(basket, call);
  const say = speakTo(call);
  // The basket's own warnings go before a changed total. `total` must be the number shown as
  // `orderPaymentAmount`, which is what remains after credits. As the comparison is strict, a
  // missing total or one sent as text counts as changed, too.
  const warning =
    warningOf(basket, call) ??
    (total !== amountOf(sum - wallet)
      ? {
          uniqueId: "total",
          title: say("The total has changed", "تغيّر الإجمالي"),
          message: say("Please have a look before you order.", "يرجى مراجعته قبل أن تطلب."),
          buttonText: "",
          redirectToStore: false,
          reloadStoreDetails: true,
        }
      : undefined);
  // Nothing is ordered in this case. The answer carries the current sums, so the customer can
  // agree to them and ask again.
  if (warning) return { session: { ...basketRecord(basket, call), checkoutWarningPopup: warning } };
  return { order: orderRecord(place(call, basket), call) };
}

function homepage(call: Call): HTHomeActiveData {
  if (!currentAccount(call)) return {};
  // Baskets stand with the last touched first, so this finds the latest one that holds anything.
  const open = basketsOf(call).find(({ lines }) => lines.length > 0);
  const active = ordersOf(call).filter(isUnderWay);
  return {
    ...(active.length > 0 && { active: active.map((order) => orderRecord(order, call)) }),
    ...(open && {
      cart: {
        storeCode: open.store.code,
        storeName: open.store.name[call.language],
        productCount: open.lines.length,
        orderTotal: basketRecord(open, call).orderTotal,
      },
    }),
  };
}

/** The basket of each store. Every result stands in `data`. */
export const routes: Routes = {
  ...Object.fromEntries(
    Object.entries(changes).map(([name, change]) => [
      `POST /v1/session/${name}`,
      (call: Call) => {
        const fields = readFields(call);
        const basket = findBasket(call, fields.sessionCode);
        change(basket, fields, call);
        return json({ data: basketRecord(basket, call) });
      },
    ]),
  ),

  /** Guests have none. */
  "POST /v1/session/active": (call) => {
    const store = storeIn(readFields(call));
    // Goes by `basketIn` rather than `findBasket`, so merely asking doesn't move the basket to the
    // front.
    const basket = currentAccount(call) && basketIn(call, store);
    return json({ data: basket ? basketRecord(basket, call) : null });
  },

  "POST /v1/session/create": (call) => {
    const fields = readFields(call);
    const basket = openBasket(call, storeIn(fields));
    // A product that is already held keeps its quantity: with 3 in the basket, the same call
    // leaves 3 and doesn't go back to 1.
    const isHeld = basket.lines.some(({ product }) => product.sku === fields.productCode);
    if (!isHeld) setQuantity(call, basket, fields.productCode, 1);
    return json({ data: basketRecord(basket, call) });
  },

  "POST /v1/session/validate": (call) => {
    const basket = findBasket(call, readFields(call).sessionCode);
    return json({ data: { ...basketRecord(basket, call), checkoutWarningPopup: warningOf(basket, call) } });
  },

  "POST /v1/session/reorder": (call) => {
    const { store, lines } = findOrder(call, readFields(call).orderNr);
    return json({ data: basketRecord(fillAgain(call, store, lines), call) });
  },

  "POST /v1/order/place-order": (call) => json({ data: placeOrder(call) }),
  "GET /v1/order/homepage": (call) => json({ data: homepage(call) }),

  "POST /store/notification/busy": (call) => {
    // Checks only that the store exists; the result isn't needed.
    storeIn(readFields(call));
    return json({ data: {} });
  },
};
