/*
 * Drives the grocery stepper through a fake server and a real store, and checks its buttons,
 * requests and analytics events. Each test starts from a cart that is both in the store and in the
 * server's answer, presses buttons by their labels, then moves fake time on past the pause. The
 * basket and the chosen marketplace outlive a test, so both are put back after each one.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { GroceryCartActions } from "../../../marketplaces/daily/GroceryCartActions";
import type { GroceryCartItem } from "../../../marketplaces/daily/GroceryCartData";
import { groceryBasket } from "../../../marketplaces/daily/GroceryCartService";
import { Refused, silence } from "../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Marketplace } from "../../marketplace/Marketplace";
import { GroceryAddToCart, type GroceryAddToCartProps } from ".";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
/**
 * Replaced at the last step, so the code that builds the event still runs.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

// The pause and the closing are timers, which the tests move on by hand.
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
});
// The basket is shared by the whole module: presses left in it would count in the next test.
afterEach(() => {
  vi.useRealTimers();
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * With a quantity of 0 there is no line at all, as in an empty cart. `more` adds to the line, such
 * as a `qtyMax`.
 */
const cart = (qty: number, more: Partial<GroceryCartItem> = {}) => ({
  cartCode: "c1",
  count: qty,
  items: qty > 0 ? [{ pskuCode: "P1", expiryLevel: 2, qty, ...more }] : [],
});

/**
 * `expiryLevel` has to match that of `cart`, or the stepper looks for another line and finds 0.
 * `answers` comes last, so a test can replace the cart too.
 */
const start = (qty: number, props: Partial<GroceryAddToCartProps> = {}, answers = {}) =>
  show(<GroceryAddToCart pskuCode="P1" expiryLevel={2} sku="S1" price={5} trackSource="plp" {...props} />, {
    marketplace: "daily",
    answers: { "cart/get": cart(qty), ...answers },
    actions: [GroceryCartActions.getCartDataSuccess(cart(qty))],
  });
/**
 * Finding no button gives an empty list instead of an error, which the cases without buttons rely
 * on.
 */
const buttons = () => screen.queryAllByRole("button").map((button) => button.getAttribute("aria-label"));
const events = () => track.mock.calls.map(([name, event]) => [name, event?.qty, event?.source]);

const expanded = (less = "One less") => [less, "One more"];

// Three presses from 0 ask for 3 in one request. The callback hears of each press at once, the
// server only after the pause.
test("presses within half a second become one request, and the stepper closes when the cart has them", async () => {
  const onBeforeQuantityChange = vi.fn();
  const { server } = await start(0, { onBeforeQuantityChange }, { "item/add": cart(3) });
  await press("Add to cart");
  await press("One more");
  await press("One more");
  expect(server.asked).toEqual([]);
  expect(onBeforeQuantityChange.mock.calls).toEqual([["P1-2"], ["P1-2"], ["P1-2"]]);
  await settle(500);
  expect(server.bodies).toEqual([{ pskuCode: "P1", expiryLevel: 2, qty: 3 }]);
  expect(events()).toEqual([["item_cart_add", 3, "plp"]]);
  expect(buttons()).toEqual(["3 in your cart. Change"]);
});

// From 2 down to 0 the only button left is busy, so the press on it adds no second request. The
// refusal brings back 2 and opens the stepper, and no event is sent until a removal succeeds, with
// 0 - 2 = -2.
test("the last one taken out shows that the server is asked, and comes back if it says no", async () => {
  const { server } = await start(2, {}, { "item/remove": new Refused("Not now") });
  await press("2 in your cart. Change");
  await press("One less");
  await press("Remove from cart");
  expect(screen.getByTestId("loader")).toBeTruthy();
  await press("Add to cart");
  await settle(500);
  // Only item requests count here; looking up the cart is left out.
  expect(server.asked.filter((path) => /item/.test(path))).toHaveLength(1);
  expect(buttons()).toEqual(expanded());
  expect(screen.getByText("2")).toBeTruthy();
  expect(events()).toEqual([]);
  expect(alert).toHaveBeenCalledWith(expect.anything(), "Not now");

  server.replies["item/remove"] = cart(0);
  await press("One less");
  await press("Remove from cart");
  await settle(500);
  expect(buttons()).toEqual(["Add to cart"]);
  expect(events()).toEqual([["item_cart_remove", -2, "plp"]]);
});

// A most of 0 is raised to 1, so the press still reaches the server.
test("what has sold out is asked for all the same, and the server says why there is none", async () => {
  await start(0, { itemMaxQuantity: 0 }, { "item/add": new Refused("Sold out") });
  await press("Add to cart");
  await settle(500);
  expect(alert).toHaveBeenCalledWith(expect.anything(), "Sold out");
  expect(buttons()).toEqual(["Add to cart"]);
});

// The count is back at the cart's own 0 before the pause ends, so there is no difference to send.
test("one more and one less is nothing to ask for", async () => {
  const { server } = await start(0);
  await press("Add to cart");
  await press("Remove from cart");
  await settle(3000);
  expect(server.asked).toEqual([]);
  expect(buttons()).toEqual(["Add to cart"]);
});

test("a lost answer is looked up, and counts as done where the cart has the change", async () => {
  const { server } = await start(1, {}, { "item/set-qty": silence });
  await press("1 in your cart. Change");
  // From here a look-up finds 2, as if the request had arrived and only its answer was lost.
  server.replies["cart/get"] = cart(2);
  await press("One more");
  await settle(500);
  expect(buttons()).toEqual(["2 in your cart. Change"]);
  expect(events()).toEqual([["item_cart_add", 1, "plp"]]);
});

// One was wanted and none is left, so the cart's message is shown in the snack bar.
test("what has sold out in the cart is told where the customer asked for it", async () => {
  const { store } = await start(2, {}, { "item/set-qty": { ...cart(0), message: "Milk has sold out." } });
  await press("2 in your cart. Change");
  await press("One less");
  await settle(500);
  expect(buttons()).toEqual(["Add to cart"]);
  expect(store.getState().snackBar).toMatchObject({ isVisible: true, message: "Milk has sold out." });
});

// The lower limit wins: 2 alone gives 2, and 9 with 1 gives 1. Both cases hold 2, so plus is
// disabled, even where the cart has more than its new limit. After 2000 without a press the
// stepper closes.
test.each([
  ["what the tile says", { itemMaxQuantity: 2 }, {}],
  ["what the cart says since", { itemMaxQuantity: 9 }, { qtyMax: 1 }],
])("at the most of %s it opens, and takes no more", async (_, props, line) => {
  const { store } = await start(2, props);
  act(() => void store.dispatch(GroceryCartActions.getCartDataSuccess(cart(2, line))));
  await press("2 in your cart. Change");
  expect(screen.getByRole("button", { name: "One more" }).getAttribute("aria-disabled")).toBe("true");
  await settle(2000);
  expect(buttons()).toEqual(["2 in your cart. Change"]);
});

// The wait of 5000 is well past the closing time, so what is still open then stays open.
test.each<[string, number, Partial<GroceryAddToCartProps>, (string | null)[]]>([
  ["in the cart it stays open", 1, { isCartScreen: true }, expanded("Remove from cart")],
  ["among last week's it is open where there are any", 2, { isReorderCarousel: true }, expanded()],
  ["and else offers to add", 0, { isReorderCarousel: true }, ["Add to cart"]],
  ["a gift can't be changed", 0, { freebieText: "Free" }, []],
  ["without an offer there is nothing", 2, { pskuCode: undefined }, []],
])("%s", async (_, qty, props, wanted) => {
  await start(qty, props);
  await settle(5000);
  expect(buttons()).toEqual(wanted);
});

// The tile goes before the pause is over, and exactly one item request still leaves.
test("a change that was asked for is sent though its tile is gone", async () => {
  const { server, unmount } = await start(0, {}, { "item/add": cart(1) });
  fireEvent.click(screen.getByRole("button", { name: "Add to cart" }));
  unmount();
  await settle(500);
  expect(server.asked.filter((path) => /item/.test(path))).toHaveLength(1);
});
