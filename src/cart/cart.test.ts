/*
 * Runs the cart reducer on real actions and checks what is left in the slice. The cases cover the
 * lookup maps built from an answer, what a second answer wipes out and what survives it, and odd
 * input such as counts sent as text.
 */
import { expect, test } from "vitest";
import { StoreActions } from "../store/StoreActions";
import { CartActions } from "./CartActions";
import type { CartItemData } from "./CartData";
import { cartReducer, isCartFilled } from "./cart";

/**
 * Filtered out of the cart's map by its status, but not out of the saved one.
 */
const reserved: CartItemData = { offerCode: "held", status: "reserved" };
/**
 * Has no code of its own, so "inner" becomes its key and "other" finds nothing.
 */
const bundle: CartItemData = { kind: "bundle", items: [{ offerCode: "inner" }, { offerCode: "other" }] };
/**
 * Shares its code with the next line, to show that the later one wins in the map.
 */
const first = { offerCode: "twice", quantity: 1 };
const second = { offerCode: "twice", quantity: 2 };

test("tiles find their line by its offer; held lines count for none, gaps for nothing", () => {
  const lines = [reserved, bundle, first, null, second] as CartItemData[];
  const { items, itemsMap, savedCartItemsMap } = cartReducer(
    undefined,
    CartActions.addToCartSuccess({ items: lines, savedcart: lines }),
  );
  // The list itself stays as it came, the held line and the gap included.
  expect(items).toHaveLength(5);
  expect(itemsMap).toEqual({ inner: bundle, twice: second });
  expect(savedCartItemsMap).toEqual({ held: true, inner: true, twice: true });
});

test("an answer replaces the last one whole, and a new customer finds nothing of it", () => {
  const initial = cartReducer(undefined, { type: "start" });
  const filled = [
    CartActions.getCartDataSuccess({ cartCount: 2, coupon: { code: "A" }, payments: ["cod"] }),
    CartActions.setVipPushShown(),
    CartActions.setCartResolution({ message: "Choose" }),
    CartActions.getCartDataSuccess({ cartCount: 1 }),
  ].reduce(cartReducer, initial);
  expect(filled).toMatchObject({ count: 1, dailyExperience: "MANUAL_CHECKOUT", vipPushShown: true });
  // The second answer names neither member, so both become undefined instead of keeping the values
  // of the first.
  expect([filled.coupon, filled.payments]).toEqual([undefined, undefined]);
  // `toBe` asks for the very same object, so flags like `vipPushShown` are gone as well.
  expect(cartReducer(filled, CartActions.clear())).toBe(initial);
  expect(cartReducer(filled, StoreActions.reset())).toBe(initial);
});

test("counts that come as texts are numbers, and a bar that says nothing is none", () => {
  const cart = cartReducer(
    undefined,
    CartActions.getCartDataSuccess({ cartCount: "0" as never, items: [], progressBar: {} }),
  );
  // An empty progress bar object becomes null, and neither the count nor the list makes this cart
  // a filled one.
  expect([cart.count, cart.progressBar, isCartFilled(cart)]).toEqual([0, null, false]);
  expect(cartReducer(cart, CartActions.getCartCountSuccess({ cartCount: "0" as never })).count).toBe(0);
});
