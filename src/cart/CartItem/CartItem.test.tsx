/*
 * Tests a cart line together with its buttons against the real reducer. The store has no
 * middleware and simply records each action, so no request is ever answered by itself. A test
 * plays the server by calling the onDone of a recorded action, which lets it look at the line both
 * before and after the answer.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore, type UnknownAction } from "redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import type { AppState } from "../../store/AppState";
import { type AppStore, appStore } from "../../store/appStore";
import type { OnDone } from "../CartActions";
import type { CartItemData } from "../CartData";
import { CartItem, type CartItemProps } from "./CartItem";

/**
 * The quantity lies inside its bounds of 3 and 6, and differs from both, so a mix-up of the three
 * would show.
 */
const lamp = {
  offerCode: "a",
  skuConfig: "Z1",
  title: "Lamp",
  quantity: 4,
  quantityMin: 3,
  quantityMax: 6,
  isReturnable: true,
};
let store: AppStore;
/**
 * Also holds the action that Redux sends when the store is created, so tests look for the last
 * action or for one of a certain type and don't count them.
 */
let sent: (UnknownAction & { onDone?: OnDone })[];

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  sent = [];
  // The reducer reads the variable sent on each call, which is why a test may replace the array
  // halfway and still find later actions in it.
  store = legacy_createStore((state: AppState | undefined, action: UnknownAction) => {
    sent.push(action);
    return rootReducer(state, action);
  }) as AppStore;
  appStore.set(store);
});

/**
 * The extra props come last and override the signed-in customer.
 */
const show = (item: CartItemData, props: Partial<CartItemProps> = {}) =>
  render(
    <Provider store={store}>
      <CartItem item={item} navigator={fakeNavigator()} customerStatus="SIGNED_IN" {...props} />
    </Provider>,
  );
/**
 * Buttons without a label are dropped, as an empty array adds nothing in flatMap.
 */
const names = () =>
  screen.queryAllByRole("button").flatMap((button) => button.getAttribute("aria-label") ?? []);
/**
 * Every button's label ends in the product's title, so that lines can be told apart by name.
 */
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name: `${name}: Lamp` }));

test.each([
  ["of a customer", {}, {}, ["4 in your cart. Change", "Remove", "Move to wishlist"]],
  ["of a guest", {}, { customerStatus: "SIGNED_OUT" }, ["4 in your cart. Change", "Remove"]],
  ["saved for later", {}, { isSavedCart: true }, ["Move to cart", "Remove"]],
  ["that can't be changed", { flags: ["hide_controls"] }, {}, []],
] as const)("what can be done about a line %s", (_, item, props, buttons) => {
  show({ ...lamp, ...item }, props);
  expect(names()).toEqual(buttons.map((name) => `${name}: Lamp`));
});

// A group bound of 4 beats the line's own 6, while a group bound of "0" counts as none and leaves
// the 5. Without any bounds the maximum falls back to 1.
test.each([
  ["between its bounds", {}, ["3", "4", "5", "6"]],
  ["within its group's bound", { quantityMaxGroup: 4 }, ["3", "4"]],
  ["just once without a bound", { quantityMin: undefined, quantityMax: undefined }, ["1"]],
  [
    "where the server counts in texts",
    { quantity: "4", quantityMin: "1", quantityMax: "5", quantityMaxGroup: "0" },
    ["1", "2", "3", "4", "5"],
  ],
])("a quantity is chosen %s", (_, bounds, offered) => {
  show({ ...lamp, ...(bounds as object) });
  press("4 in your cart. Change");
  expect(screen.getAllByTestId(/^quantity_select/).map((chip) => chip.textContent)).toEqual(offered);
  const chosen = screen.queryByTestId("quantity_selected_value")?.textContent;
  // Where 4 isn't offered, as in the case without bounds, both sides are undefined: no chip may be
  // marked as chosen.
  expect(chosen).toBe(offered.find((number) => number === "4"));
});

test("a chosen quantity is asked for at once, and the line waits for the cart", () => {
  show(lamp);
  press("4 in your cart. Change");
  fireEvent.click(screen.getByRole("radio", { name: "5" }));
  expect(sent.at(-1)).toMatchObject({ type: "CART_SET_ITEM_QUANTITY", offerCode: "a", quantity: 5 });
  // The label still says 4, since the recorded action has brought no new cart data. The element is
  // kept to compare its busy state before and after onDone.
  const button = screen.getByRole("button", { name: /^4 in your cart/ });
  expect(button.getAttribute("aria-busy")).toBe("true");
  act(() => sent.at(-1)?.onDone?.());
  expect(button.getAttribute("aria-busy")).toBeNull();
});

test("only what was saved is called saved", () => {
  show(lamp);
  // Presses the button and returns the callback of the first matching action, not yet called.
  const move = () => {
    press("Move to wishlist");
    return sent.find(({ type }) => type === "CART_MOVE_ITEM_TO_SAVED_CART")?.onDone;
  };
  // Calling it without an argument stands for a move that didn't succeed, so no message may
  // appear.
  act(() => move()?.());
  expect(store.getState().snackBar.isVisible).toBe(false);
  // Without emptying the record, the second search would find the first move's action again.
  sent = [];
  act(() => move()?.(true));
  expect(store.getState().snackBar.message).toBe("Saved to your wishlist");
  expect(sent.at(-1)).toMatchObject({ type: "WISHLIST_GET" });
});
