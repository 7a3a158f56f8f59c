/*
 * Renders the pieces of the daily product page against a fake server and checks what the customer
 * sees and what is asked of the server. The tests of the cart stepper go through stepper, which
 * signs a customer in, gives an address and fills the cart, and changes then picks the cart
 * requests out of the server's log. The tests of the whole page go through page, which builds a
 * product around at most one offer. Time is faked throughout, so waits are stepped with settle and
 * deals are measured against a fixed midnight.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AddressActions } from "../../../../src/address/AddressActions";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { CartActions } from "../../../../src/cart/CartActions";
import { cartBasket } from "../../../../src/cart/CartService";
import { DailyProductBoxBadges } from "../../../../src/kit/DailyProductBoxBadges";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { OfferData, ProductData } from "../../../../src/product/ProductDetailData";
import { DailyAddToCart } from "./DailyAddToCart";
import { DailyDeliveryFilters } from "./DailyDeliveryFilters";
import { DailyProductDetails } from "./DailyProductDetails";

// Set once for all tests, so that a refusal that raises an alert does not reach the native module.
vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  Marketplace._isDailyV2 = false;
  // The clock starts at 2031-01-01T00:00Z. The deal dates further down are chosen around that
  // moment.
  vi.useFakeTimers({ now: Date.UTC(2031, 0, 1) });
});
// The marketplace flags and the basket are shared by whatever runs in this module, so each test
// hands them back; otherwise the quantity of one test would leak into the next.
afterEach(() => {
  vi.useRealTimers();
  Marketplace._isDailyV2 = true;
  Marketplace._selectedMarketplace = "zarn";
  cartBasket.forget();
});

/**
 * A cart of nothing has no line at all, rather than a line with quantity 0. The default maximum of
 * 9 stays above the numbers used here, so it doesn't stop a press.
 */
const cart = (quantity: number, quantityMax = 9) => ({
  cartCount: quantity,
  items: quantity > 0 ? [{ offerCode: "milk", quantity, quantityMax }] : [],
});
/**
 * The cart in the store and the answers of the server are given apart: the first is what the
 * stepper starts from, the second what a change gets back.
 */
const stepper = (quantity: number, answers = {}, stock = 5) =>
  show(<DailyAddToCart offerCode="milk" stock={stock} navigator={fakeNavigator()} />, {
    marketplace: "daily",
    answers,
    actions: [
      CustomerActions.signInSuccess({ id: 1 }),
      AddressActions.getAddressesSuccess([{ id: 1, defaultShipping: true }]),
      CartActions.getCartDataSuccess(cart(quantity)),
    ],
  });
/**
 * Bodies and asked paths share their index, so the path at the same place tells which bodies
 * belong to a change of the cart. Other requests, such as loading the cart, are left out.
 */
const changes = ({ server }: Awaited<ReturnType<typeof stepper>>) =>
  server.bodies.filter((_, index) => /quantity|delete/.test(server.asked[index] ?? ""));

// Starting from 1, three presses make 4. One body with quantity 4 proves that the presses were
// gathered and that the total is sent, not the steps.
test("a folded stepper opens first; quick presses become one change", async () => {
  const shown = await stepper(1, { "set-cart-item-quantity": cart(4) });
  await press("1 in your cart. Change");
  expect(screen.getByRole("button", { name: "Remove from cart" })).toBeTruthy();
  for (let count = 0; count < 3; count++) await press("One more");
  await settle(500);
  expect(changes(shown)).toEqual([expect.objectContaining({ offerCode: "milk", quantity: 4 })]);
  // The stepper folds again only after a further pause, and its label then carries the new number.
  await settle(2000);
  expect(screen.getByRole("button", { name: "4 in your cart. Change" })).toBeTruthy();
});

// The stock is tried as a number and as a string, which %j keeps apart in the test's name. The
// cast lets the string past the type. Either way the request with quantity 1 must go out, so the
// server is the one to refuse.
test.each([0, "0"])("what has sold out (%j) is asked for all the same", async (stock) => {
  const shown = await stepper(0, { "set-cart-item-quantity": new Refused("Sold out") }, stock as number);
  await press("Add to cart");
  await settle(500);
  expect(changes(shown)).toEqual([expect.objectContaining({ offerCode: "milk", quantity: 1 })]);
});

// The 3 is shown at once, before the server has been asked. When the refusal comes, the display
// must go back to the 2 of the cart and not stay on the wish.
test("a refused change shows the number that the cart has", async () => {
  await stepper(2, { "set-cart-item-quantity": new Refused("No more") });
  await press("2 in your cart. Change");
  await press("One more");
  expect(screen.getByText("3")).toBeTruthy();
  await settle(500);
  expect(screen.getByText("2")).toBeTruthy();
});

// Each row holds the filters before the press, the expected aria-checked and the filters after it.
// Turning off removes the key altogether and keeps colour; turning on replaces "0" by "1".
test.each([
  ["on", { is_earliest_delivery: ["1"], colour: ["red"] }, "true", { colour: ["red"] }],
  ["off", { is_earliest_delivery: ["0"] }, "false", { is_earliest_delivery: ["1"] }],
])("the filter for the earliest delivery is %s, and a press turns it round", async (_, f, checked, next) => {
  const onPress = vi.fn();
  const facets = [{ code: "is_earliest_delivery", name: "today" }];
  await show(
    <DailyDeliveryFilters
      search={{ f } as never}
      facets={facets as never}
      isLoading={false}
      onPress={onPress}
    />,
    { marketplace: "daily" },
  );
  const filter = screen.getByRole("checkbox", { name: /today/ });
  expect(filter.getAttribute("aria-checked")).toBe(checked);
  fireEvent.click(filter);
  expect(onPress).toHaveBeenCalledExactlyOnceWith({ f: next });
});

// "sour" has no sign and is dropped. Organic stays before Frozen as in the list given, although
// the texts name Frozen first.
test("only signs that the app knows are shown, in the server's order", async () => {
  await show(
    <DailyProductBoxBadges badgelist={["organic", "sour", "frozen"]} navigator={fakeNavigator()} />,
    {
      marketplace: "daily",
    },
  );
  expect(screen.getAllByRole("button").map((sign) => sign.getAttribute("aria-label"))).toEqual([
    "Organic",
    "Frozen",
  ]);
});

/**
 * Without an offer the variant has an empty list of offers; with {} it gets offer "m" at price 5
 * with stock 3. What is in more is spread last, so it can replace any field of the product, even
 * the variants.
 */
const page = (
  offer?: Partial<OfferData>,
  more: Partial<ProductData> = {},
  offerCode?: string,
  answers: Record<string, Reply> = {},
) =>
  show(
    <DailyProductDetails
      offerCode={offerCode}
      navigator={fakeNavigator()}
      content={{
        type: "detail",
        canonical_url: "/milk",
        product: {
          sku: "M",
          product_title: "Milk",
          catalog_tag: "New in",
          variants: [{ sku: "M1", offers: offer ? [{ offer_code: "m", price: 5, stock: 3, ...offer }] : [] }],
          ...more,
        } as ProductData,
      }}
    />,
    { marketplace: "daily", answers },
  );

// Against the faked midnight the first deal has an hour left, so the timer shows and "New in"
// doesn't. The second ended a minute before and the third has no end, so the tag shows and no
// timer does.
test.each([
  ["2031-01-01T01:00:00Z", false],
  ["2030-12-31T23:59:00Z", true],
  [undefined, true],
])("a deal that ends %s stands in the tag's place while it lasts", async (deal_expires, hasTag) => {
  await page({ deal_expires });
  expect(Boolean(screen.queryByText("New in"))).toBe(hasTag);
  expect(screen.queryAllByRole("timer").length > 0).toBe(!hasTag);
});

// A minimum of 2 still begins at 1. The product names "best" but the page was opened for "m", and
// "m" is what the tracking must carry.
test("the page begins with one piece, whatever the offer's least, and names the offer that it was opened for", async () => {
  const track = vi.spyOn(AnalyticsZAT, "trackPage").mockReturnValue(undefined);
  await page({ stock_minimum_quantity: 2 }, { offer_code: "best" }, "m");
  expect(screen.getByText("1")).toBeTruthy();
  expect(track.mock.calls).toEqual([["detail", expect.objectContaining({ ofc: "m" })]]);
});

test("how it comes stands above the page, and what it costs beneath its name", async () => {
  await page({ shipping_preference: { code: "INSTANT", header: { message: "In <b>15 minutes</b>" } } });
  // The text is matched whole, so this passes only if the bold part became an element of its own
  // instead of showing its tags.
  expect(screen.getByText("15 minutes")).toBeTruthy();
  expect(screen.getByRole("heading", { name: "Milk" })).toBeTruthy();
  expect(screen.getByRole("button", { name: "Add to cart" })).toBeTruthy();
});

// The first row has no offer at all. In the second the product names "gone" while the only offer
// is "m", so the named one can't be found and the reason differs.
test.each([
  [undefined, {}, "Sold out"],
  [{}, { offer_code: "gone" }, "Not available right now"],
])("without an offer the page says why, and offers no cart", async (offer, more, text) => {
  await page(offer, more);
  expect(screen.getByText(new RegExp(text))).toBeTruthy();
  expect(screen.queryByRole("button", { name: "Add to cart" })).toBeNull();
});

// 4.2666 is shown as 4.3. The number appears in both rows, but it is a button only when there is a
// review to lead to.
test.each([
  ["and reviews", { xx: { count: 1, reviews: [{}] } }, true],
  ["alone", {}, false],
])(
  "the rating is short, and leads to the reviews where there are some: with ratings %s",
  async (_, comments, leads) => {
    const summary = { averageRating: 4.2666, ratingCount: 12 };
    await page({}, { reviews: { summary, comments } as never });
    expect(screen.getAllByText("4.3").length).toBeGreaterThan(0);
    expect(screen.queryByRole("button", { name: /^4\.3/ }) !== null).toBe(leads);
  },
);

test("what is nearly gone or has to be paid ahead says so beneath the price", async () => {
  await page({ messages: { stockWarning: { message: "Only 2 left" } }, flags: ["prepaid"] });
  expect([screen.getByText("Only 2 left"), screen.getByLabelText("Paid in advance only")]).toHaveLength(2);
});

test("another option is another product, with the server's offer, its own subscription and no visit of its own", async () => {
  // The spy may still hold the visits counted by an earlier test, so it is cleared before the
  // count at the end means anything.
  const track = vi.spyOn(AnalyticsZAT, "trackPage").mockReturnValue(undefined).mockClear();
  const subscription = { is_subscribable: true, sub_discount: { stages: [5] } };
  const options = ["M", "L"].map((sku) => ({ sku, name: `Size ${sku}`, offer_code: sku }));
  const more = { subscription, groups: [{ name: "Size", options }] };
  // The answer for L carries the same groups and subscription as M, so the choice of sizes stays
  // on the page after the change.
  const large = { sku: "L", variants: [{ sku: "L1", offers: [{ offer_code: "l", price: 9 }] }], ...more };
  const { server } = await page({}, more, undefined, {
    "product/L/p": { type: "detail", product: large },
    "subscription/M": {
      data: { subProduct: { subData: { nt: 1 }, deliverySlot: { deliveryDateParam: "Monday" } } },
    },
  });
  // M already has a subscription on the server, so it isn't offered one. L has no such answer, so
  // after the press the offer appears and the next delivery of M must be gone.
  expect(screen.queryByText("Subscribe and save")).toBeNull();
  await press("Size L", "radio");
  expect(screen.getByText("Subscribe and save")).toBeTruthy();
  expect(screen.queryByText("Next automatic delivery")).toBeNull();
  const asked = server.asked.findIndex((path) => path.endsWith("product/L/p"));
  // The option is asked for without parameters: nothing of the first product's offer goes along,
  // and the server picks the offer for L.
  expect(server.params[asked]).toEqual({});
  // The one visit is that of the opened page; choosing L adds none.
  expect(track).toHaveBeenCalledOnce();
});
