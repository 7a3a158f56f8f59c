/*
 * Checks the product details and the card as a customer meets them: by texts, roles and presses.
 * Mocked operations answer with small baskets, and the tests look at what is sent to them and at
 * what is on screen afterwards. The details are rendered directly through open, and in one case
 * through the overlay that a card's tap asks for.
 */
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later } from "../../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { AddressActions } from "../../../src/address/AddressActions";
import type { HTBasketData } from "../basket/HTBasketData";
import type { HTProductData } from "../catalog/HTProductData";
import HTOverlayScreen, { type HTOverlayScreenProps } from "../kit/HTOverlayScreen";
import { HTProductCardRegular } from "./HTProductCardRegular";
import { HTProductDetails, type HTProductDetailsProps } from "./HTProductDetails";

/**
 * The discount of 2 on 10 is what makes the "20% off" expected below, and maxQty 2 lets two
 * presses reach the limit.
 */
const milk: HTProductData = {
  productCode: "milk",
  name: "Milk",
  size: 1,
  sizeUnit: "",
  sizeUnitCode: "L",
  price: 10,
  discountedPrice: 8,
  priceDiscount: -2,
  maxQty: 2,
};
/**
 * For 0 the basket has no line at all, which is how the details learn that the last one has gone.
 */
const holding = (qty: number) => ({ products: qty ? [{ ...milk, qty }] : [] }) as unknown as HTBasketData;
const marketplace = "rerududire";
const customer = [
  CustomerActions.signInSuccess({ id: 1 } as never),
  AddressActions.getAddressesSuccess([{ id: 1 }] as never),
];

/**
 * The given props override the mocks both in what is rendered and in what is returned, so a test
 * can check the very functions in use.
 */
async function open(props: Partial<HTProductDetailsProps>, actions = customer) {
  const change = { incrementItemQty: vi.fn(), decrementItemQty: vi.fn(), closeOverlay: vi.fn() };
  await show(<HTProductDetails product={milk} {...change} {...props} />, { marketplace, actions });
  return { ...change, ...props };
}

test("a product says what it costs, and counts what the basket holds", async () => {
  // Answers as a basket would, with one more than the quantity sent.
  const incrementItemQty = vi.fn(async (_code: string, qty = 0) => holding(qty + 1));
  await open({ incrementItemQty });
  for (const text of ["20% off", "1 L", /AED 8/, /AED 10/]) screen.getByText(text);
  await press(/Milk/);
  screen.getByText("1");
  await press(/more|one more/i);
  // The 1 in the second call comes from the first answer: the opener's product had no quantity.
  // The second answer holds 2, which brings up the limit tag.
  expect(incrementItemQty.mock.calls).toEqual([
    ["milk", 0, 2],
    ["milk", 1, 2],
  ]);
  screen.getByText("Limit: 2");
});

test("the last one taken out closes the sheet, but not where that was refused", async () => {
  // An undefined answer stands for a refusal.
  const decrementItemQty = vi.fn(async (): Promise<HTBasketData | undefined> => undefined);
  const { closeOverlay } = await open({ product: { ...milk, qty: 1 }, decrementItemQty });
  await press(/remove/i);
  expect(closeOverlay).not.toHaveBeenCalled();
  screen.getByText("1");
  // Now the basket answers without the line. The mocked closeOverlay removes nothing, so the sheet
  // can still be looked at afterwards.
  decrementItemQty.mockResolvedValue(holding(0));
  await press(/remove/i);
  expect(closeOverlay).toHaveBeenCalledOnce();
  // What the shelf said of an old basket no longer holds.
  expect(screen.queryByText("1")).toBeNull();
});

test("who can't order yet is asked for what is missing beneath the sheet", async () => {
  const answer = later();
  // The reply is held back, so the close expected below can't have waited for it.
  const { closeOverlay } = await open({ incrementItemQty: answer.reply as never }, [
    CustomerActions.signOutSuccess() as never,
  ]);
  await press(/Milk/);
  expect(closeOverlay).toHaveBeenCalledOnce();
  // The answer is let in before the test ends, within act, as it still updates the open sheet.
  await act(async () => answer.answer(undefined));
});

test("a line that can't be changed says how many there are", async () => {
  // Equal prices mean no discount, so the tag has to be absent as well as the buttons.
  await open({ product: { ...milk, qty: 2, price: 10, discountedPrice: 10 }, hideActions: true });
  screen.getByText(/x2/);
  expect(screen.queryAllByRole("button")).toEqual([]);
  expect(screen.queryByText(/% off/)).toBeNull();
});

test("a card counts by the basket, and the shelf's old number says nothing", async () => {
  const [incrementItemQty, decrementItemQty, navigator] = [vi.fn(), vi.fn(), fakeNavigator()];
  // The product's own 7 differs from whatever the basket holds, which shows where the number on
  // screen comes from.
  const card = (basket?: HTBasketData) => (
    <HTProductCardRegular
      product={{ ...milk, qty: 7 }}
      {...{ basket, isLoading: {}, navigator, incrementItemQty, decrementItemQty }}
    />
  );
  const { rerender } = await show(card(), { marketplace });
  expect(screen.queryByText("7")).toBeNull();
  rerender(card(holding(2)));
  screen.getByText("2");
  await press(/^Milk/);
  await settle();
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
});

test("a product outside any store can be looked at", async () => {
  const navigator = fakeNavigator();
  // With neither a storeCode nor basket operations, a tap falls through to the details, with their
  // actions hidden.
  await show(<HTProductCardRegular product={milk} navigator={navigator} />, { marketplace });
  await press(/^Milk/);
  await settle();
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as [{ passProps: HTOverlayScreenProps }];
  // The card goes first, so the queries below see just the overlay's content.
  cleanup();
  await showScreen(HTOverlayScreen, passProps, { marketplace });
  screen.getByText(/AED 8/);
  // A quantity of 0 is left out rather than told as "x0".
  expect(screen.queryByText(/x0/)).toBeNull();
  expect(screen.queryByRole("button", { name: /Milk/ })).toBeNull();
});

test("of products to choose from, the chosen one is marked and a press names another", async () => {
  const onSelect = vi.fn();
  await show(<HTProductCardRegular variant="selectable" isSelected product={milk} onSelect={onSelect} />, {
    marketplace,
  });
  // Two may be called the same, and cost more or less.
  const chosen = screen.getByRole("radio", { checked: true, name: /Milk.*1 L.*AED.*8/ });
  fireEvent.click(chosen);
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(milk);
});
