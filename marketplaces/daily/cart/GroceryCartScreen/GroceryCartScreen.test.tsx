/*
 * Drives the whole cart screen against a fake server and checks loading, messages, coupons, the
 * delivery row and the way to the checkout. `open` signs in a customer with one address, answers
 * the cart request and returns the store, the navigator and a `sent` helper for the request
 * bodies. Timers are faked, so the tests move time on with `settle`. The basket and the chosen
 * marketplace are shared by the module, and are therefore reset after each test.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AddressActions } from "../../../../src/address/AddressActions";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { GroceryCartActions } from "../../GroceryCartActions";
import type { GroceryCartData } from "../../GroceryCartData";
import { groceryBasket } from "../../GroceryCartService";
import { GroceryCartScreen } from "./GroceryCartScreen";

// Set once for all the tests here, as none of them looks at an alert.
vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  // The basket outlives the screen, so a wish left over from one test would otherwise reach the
  // next.
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * Both rows have the code "milk", so drawing the two relies on the gift text being part of the
 * key. The count of 3 is 2 + 1 pieces.
 */
const cart: GroceryCartData = {
  count: 3,
  items: [
    { pskuCode: "milk", qty: 2, title: "Milk", price: 5 },
    { pskuCode: "milk", qty: 1, title: "Milk too", freebieText: "Gift" },
  ],
  message: "Milk costs less now",
  checkoutMode: "MANUAL_CHECKOUT",
  promotedCoupons: [{ couponCode: "TEN", title: "Ten off" }],
};
const place = { id: 1, defaultShipping: true, isPhoneVerified: true, streetAddress: "Villa 1" };

/**
 * `answers` is spread last, so a test can add replies or replace the one for the cart.
 */
const open = async (reply: unknown = cart, answers = {}) => {
  const shown = await showScreen(
    GroceryCartScreen,
    {},
    {
      marketplace: "daily",
      answers: { "cart/get": reply, ...answers },
      actions: [CustomerActions.signInSuccess({ id: "C1" }), AddressActions.getAddressesSuccess([place])],
    },
  );
  await settle(10);
  // `bodies` and `asked` run in parallel: the body at an index belongs to the address at the same
  // index.
  const sent = (end: string) =>
    shown.server.bodies.filter((_, index) => shown.server.asked[index]?.endsWith(end));
  return { ...shown, sent };
};
const field = () => screen.getByRole("textbox");

test("the cart is read again each time it is seen, and then says anew what was closed", async () => {
  const { navigator, sent } = await open();
  expect(screen.getByText("Gift")).toBeTruthy();
  await press("Close");
  // The message folds away over time, so the test waits before it looks for its absence.
  await settle(1000);
  expect(screen.queryByText("Milk costs less now")).toBeNull();
  navigator.disappear();
  navigator.appear();
  EventEmitter.fullCartReload();
  await settle(10);
  expect(screen.getByText("Milk costs less now")).toBeTruthy();
  // The three requests are the opening, the return after the disappear, and the reload event.
  expect(sent("cart/get")).toEqual(Array(3).fill({ screen: "cart_screen" }));
});

test("an empty cart says so, and a failed one can be asked for again", async () => {
  const { server } = await open(new Refused("Down", 500));
  expect(screen.getByText("Down")).toBeTruthy();
  // The reply is swapped after the failure, so it takes a second request to reach the empty cart.
  server.replies["cart/get"] = { count: 0, items: [] };
  await press(/again|Retry/i);
  await settle(10);
  expect(screen.getByText("Your cart is empty")).toBeTruthy();
  expect(screen.queryByRole("button", { name: /Checkout/ })).toBeNull();
});

test.each([
  ["comes", cart, "Gift"],
  ["is refused", new Refused("Sold out", 409), "Your cart is empty"],
])("a cart isn't called empty before its first product %s", async (_, answer, shown) => {
  // This reply stays open until `adding.answer`, which lets the test look at the screen while the
  // product is still on its way.
  const adding = later();
  const { store } = await open({ count: 0, items: [] }, { "item/add": adding.reply });
  groceryBasket.wishes.press("milk-", {
    asked: 1,
    isAhead: true,
    pause: 500,
    send: (onEnd) => store.dispatch(GroceryCartActions.addToCart({ pskuCode: "milk", qty: 1 }, onEnd)),
  });
  // The first look falls within the wish's pause of 500, the second after it, when the request is
  // out but unanswered. The cart mustn't be called empty at either.
  for (const time of [10, 1000]) {
    await settle(time);
    expect(screen.queryByText("Your cart is empty")).toBeNull();
  }
  adding.answer(answer);
  await settle(10);
  expect(screen.getByText(shown)).toBeTruthy();
});

test.each([
  ["Too old", { message: "Too old" }],
  ["This coupon can't be used for your cart.", {}],
])(
  "a code is applied while it is typed, and one that is refused (%s) leaves the other in force",
  async (text, error) => {
    // The reply still names TEN as the coupon in force and carries the error beside it. In the
    // second case the error has no message, so a standard text is expected.
    const refusal = { couponCode: "TEN", error };
    const { sent } = await open(cart, { "coupon/set": { ...cart, discount: refusal } });
    fireEvent.focus(field());
    // A function and not a found element, because the button is removed and mounted anew as the
    // focus moves.
    const apply = () => screen.getByRole("button", { name: "Apply" });
    expect(apply().getAttribute("aria-disabled")).toBe("true");
    expect(screen.queryByRole("button", { name: /Checkout/ })).toBeNull();
    // Where there is nothing to apply, a keyboard goes on to the checkout.
    fireEvent.keyDown(field(), { key: "Tab" });
    expect(screen.getByRole("button", { name: /Checkout/ })).toBeTruthy();
    fireEvent.focus(field());
    fireEvent.change(field(), { target: { value: "old" } });
    // The press takes the focus first.
    fireEvent.blur(field());
    // No time passes between the blur and this click, so the button has to be there still just
    // after the field has lost its focus.
    fireEvent.click(apply());
    await settle(1000);
    expect(sent("coupon/set")).toEqual([{ couponCode: "old" }]);
    expect(screen.getByText(text)).toBeTruthy();
    // Whoever uses keys is back in the field by now.
    fireEvent.blur(field());
    await press("Clear the code");
    expect(screen.getByText("TEN")).toBeTruthy();
    // Still the one request: clearing a refused code sends nothing, as TEN was in force all along.
    expect(sent("coupon/set")).toHaveLength(1);
    await settle(1000);
    expect(screen.getByRole("button", { name: /Checkout/ })).toBeTruthy();
  },
);

test("an offered coupon that is refused leaves a way back to the one in force", async () => {
  const discount = { couponCode: "OLD", error: { message: "Too little in the cart" } };
  await open(cart, { "coupon/set": { ...cart, discount } });
  expect(field().getAttribute("autocapitalize")).toBe("none");
  await press(/Ten off/);
  await settle(10);
  expect(screen.getByText("Too little in the cart")).toBeTruthy();
  await press("Clear the code");
  // With the error forgotten, the field falls back to the applied code and offers to remove it.
  expect(screen.getByText("OLD")).toBeTruthy();
  expect(screen.getByRole("button", { name: "Remove" })).toBeTruthy();
});

test("a delivery time without a name leaves no clock without a word", async () => {
  // The slot has a code but no name, so the row has to use its general label.
  await open({ ...cart, deliverySlot: { code: "S1" } });
  expect(screen.getByText("Delivery time")).toBeTruthy();
});

test.each([
  ["an address", [place], "zarn.GroceryDeliverySlotsScreen"],
  ["none", [], "zarn.InitMapScreen"],
])("with %s a press on the delivery leads to %s", async (_, data, wanted) => {
  const { navigator, store } = await open();
  // The addresses are replaced after opening, so the row has to follow the store and not what it
  // first drew.
  store.dispatch(AddressActions.getAddressesSuccess(data));
  await settle(10);
  // Relies on the delivery row being the first button on the page.
  fireEvent.click(screen.getAllByRole("button")[0] as HTMLElement);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ screen: wanted }));
});

test("two presses open one checkout", async () => {
  const { navigator } = await open();
  const button = screen.getByRole("button", { name: /Checkout/ });
  // Both clicks come before any time is allowed to pass, so the second arrives while the first is
  // still opening its screen.
  fireEvent.click(button);
  fireEvent.click(button);
  await settle(10);
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ screen: "zarn.GroceryCheckoutScreen" }),
  );
});
