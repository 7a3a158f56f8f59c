/*
 * Puts the items of an earlier order into the current cart and answers with the refreshed cart.
 * Items that are refused are skipped.
 */
import { cartAnswer } from "../../cart/answer";
import { add, basketOf, refresh } from "../../cart/basket";
import { customerOf } from "../../customer";
import { json, Refusal, type Routes, readFields } from "../../http";
import { findDailyOrder } from "./book";

export const routes: Routes = {
  /** All of an order that there still is. */
  "POST /_svc/cart-v1/daily-reorder": (call) => {
    customerOf(call);
    const { answer } = findDailyOrder(call, readFields(call).orderNumber);
    const basket = basketOf(call);
    let isAnyLeft = false;
    for (const { offerCode = "", quantity = 1 } of answer.items ?? []) {
      try {
        add(basket, offerCode, quantity, call.country);
        isAnyLeft = true;
      } catch (refusal) {
        // A Refusal concerns this one item, so the loop goes on; other errors must not be
        // swallowed.
        if (!(refusal instanceof Refusal)) throw refusal;
      }
    }
    // Also reached when the order has no items.
    if (!isAnyLeft) throw new Refusal(409, { en: "All of it is sold out.", ar: "نفدت كل المنتجات." });
    refresh(basket, call.country);
    return json(cartAnswer(basket, call));
  },
};
