/*
 * Checks the add-to-cart bar through its rendered buttons, and the arithmetic behind its choices
 * directly. The cart action is a mock that never answers by itself, so a test presses, looks at
 * what was handed over, and then plays the cart's answer. The page around the bar holds the
 * quantity in state, which lets a test see it change.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { AddToCartQuantity } from ".";
import type { AddToCartQuantityProps } from "./AddToCartQuantity";
import { getAvailableStock, getQuantityItems } from "./quantities";

const addToCart = vi.fn();
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const trackAdd = vi.spyOn(Analytics, "trackAddToCart").mockImplementation(() => undefined);
const offer = { offer_code: "a", sku_config: "Z1", price: 50, sale_price: 40, stock: 5, flags: ["fbz"] };

// The texts are needed because buttons are found by their wording, and clearing the mocks keeps
// one test's calls out of the next one's counts.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  vi.clearAllMocks();
});

/**
 * The quantity prop is only the starting value. The state comes after the spread, or the bar would
 * stay at the number a test passed in.
 */
function Page(props: Partial<AddToCartQuantityProps>) {
  const [quantity, setQuantity] = useState(props.quantity ?? 1);
  return (
    <AddToCartQuantity
      cartActions={{ addToCart }}
      offer={offer}
      onChangeQuantity={setQuantity}
      navigator={fakeNavigator()}
      itemsMap={{}}
      {...props}
      quantity={quantity}
    />
  );
}
const show = (props: Partial<AddToCartQuantityProps> = {}) =>
  render(
    <Provider store={configureStore()}>
      <Page {...props} />
    </Provider>,
  );
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
/**
 * Calls the callback given with the latest add: true means added, nothing means refused. act lets
 * the state changes render before the next check.
 */
const answer = (isDone?: true) => act(() => addToCart.mock.lastCall?.[3](isDone));
const quantityShown = () => screen.getByRole("button", { name: /^Qty/ }).getAttribute("aria-label");

test("an add carries what was chosen, and afterwards the quantity is the least again", () => {
  const onAddToCartSuccess = vi.fn();
  show({
    quantity: 4,
    quantityMin: 3,
    selectedAttachments: { care: "plan-1", cover: "plan-2" },
    storeCode: "S",
    parentContext: { plx: "page_home" },
    product: { brand: "Velqor" },
    onAddToCartSuccess,
  });
  // A pattern, since the label goes on with the caption about the two plans.
  press(/^Add to cart/);
  expect(addToCart.mock.lastCall).toEqual([
    "a",
    4,
    { parentContext: { plx: "page_home" } },
    expect.any(Function),
    { attachments: ["plan-1", "plan-2"], isZuviraSelected: false, storeCode: "S" },
  ]);
  expect(trackAdd).toHaveBeenCalledExactlyOnceWith(
    "cart",
    expect.objectContaining({ quantity: 4, eventLocation: "page_detail", serviceMode: "express" }),
    [{ skuConfig: "Z1", price: 50, salePrice: 40, quantity: 4, brand: "Velqor" }],
    "S",
  );
  answer(true);
  expect(onAddToCartSuccess).toHaveBeenCalledOnce();
  expect(quantityShown()).toBe("Qty 3");
  // Setting the quantity back goes the same way as a customer's choice, so it is tracked with 3,
  // the least.
  expect(track).toHaveBeenCalledExactlyOnceWith("qty_option", { plx: "page_home", items: 3 });
});

test("a refused add leaves everything as it was; two fingers add once", () => {
  const onAddToCartSuccess = vi.fn();
  show({ quantity: 2, onAddToCartSuccess });
  const button = screen.getByRole("button", { name: "Add to cart" });
  // Both clicks fall into one act, before the loader can be relied on, so the bar's ref has to
  // stop the second.
  act(() => {
    button.click();
    button.click();
  });
  expect(addToCart).toHaveBeenCalledOnce();
  expect(addToCart.mock.lastCall?.[4]).toEqual({ isZuviraSelected: false });
  answer();
  expect(quantityShown()).toBe("Qty 2");
  expect(onAddToCartSuccess).not.toHaveBeenCalled();
  // A refusal has to free the bar again, or this press would be swallowed.
  press("Add to cart");
  expect(addToCart).toHaveBeenCalledTimes(2);
});

test("nothing can be added beyond what the cart takes, nor while another offer is on its way", () => {
  const { unmount } = show({ itemsMap: { a: { quantityTotal: 5, quantityMax: 5 } } });
  press(/^Add to cart, 5 in your cart/);
  // Two bars at once would make the search for one button ambiguous.
  unmount();
  show({ disabled: true });
  press("Add to cart");
  expect(addToCart).not.toHaveBeenCalled();
});

// Stock 5 from 3 gives 5 - 3 + 1 = 3 numbers. With 3 in the cart the row ends at 5 - 3 = 2, and
// stock 2 from 3 gives an empty row, not a negative length.
test.each([
  [5, 3, undefined, [3, 4, 5]],
  [5, undefined, 3, [1, 2]],
  [5, undefined, 5, []],
  [undefined, undefined, undefined, []],
  [2, 3, undefined, []],
])("of %s in stock, from %s, with %s in the cart", (stock, least, inCart, expected) => {
  expect(getQuantityItems({ offer_code: "a", stock }, least, inCart)).toEqual(expected);
});

test("the cart's own limit counts once something is in it", () => {
  // 10 - 4 = 6, though the stock says 5; without a cart line the stock decides.
  expect(getAvailableStock(offer, { quantityTotal: 4, quantityMax: 10 })).toBe(6);
  expect(getAvailableStock(offer)).toBe(5);
});
