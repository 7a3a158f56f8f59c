/*
 * Checks the tiles as a customer meets them: what they say, where a press leads and what is sent
 * to the store. Each test draws through show, whose store records actions and never changes its
 * state, so a test that needs a cart or past purchases passes them in. The navigator is one mock
 * for the whole file, while the platform, texts and analytics spy are set up anew before each
 * test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Animated } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore, type UnknownAction } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsAds } from "../../analytics/AnalyticsAds";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { rootReducer } from "../../app/configureStore";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { AppState } from "../../store/AppState";
import { texts } from "../texts";
import type { CatalogHit } from "./CatalogHit";
import { DailyProductBoxVertical } from "./DailyProductBox";
import type { GiftCardHit } from "./GiftCardHit";
import { ProductBox } from "./ProductBox";
import type { ProductBoxProps } from "./ProductBoxProps";
import { ProductBoxVertical } from "./ProductBoxVertical";
import { Rating } from "./parts";
import { QuickerWay } from "./QuickerWay";

/**
 * Without quick_atc among its flags; a test that wants the quick add brings that flag itself.
 */
const hit = {
  sku_config: "Z1",
  offer_code: "o1",
  url: "shoes",
  name: "Running shoes",
  brand: "Stride",
  price: 100,
  flags: ["dartex"],
};
/**
 * Its calls are shared by the tests, which is why later ones ask for the last call. The cast is
 * needed because only two members are there.
 */
const navigator = {
  push: vi.fn(async () => undefined),
  screenIsCurrentlyVisible: () => true,
} as unknown as ScreenNavigator;

/**
 * An action's onDone is kept with it, so that a test can play the saga's part and end the request
 * itself.
 */
let sent: (UnknownAction & { onDone?: (isAdded?: true) => void })[] = [];
/**
 * The real reducer's first state, so that the tiles find each slice they select from.
 */
const start = rootReducer(undefined, { type: "start" });

/**
 * The given state replaces whole slices, not single fields: a test that changes the cart has to
 * spread start.cart first.
 */
function show(element: React.ReactNode, state: Partial<AppState> = {}) {
  const store = legacy_createStore((current: AppState = { ...start, ...state }, action: UnknownAction) => {
    sent.push(action);
    return current;
  });
  // Redux sends an action of its own while the store is created; emptying the list afterwards
  // keeps it out of the counts.
  sent = [];
  return render(<Provider store={store}>{element}</Provider>);
}

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(texts);
  vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
});
// The marketplace is a static field that one of the tests sets to food, and it would otherwise
// stay so for those after it.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
  vi.restoreAllMocks();
});

// The count may come as text with a comma, and is cut rather than rounded: 1,250 reads 1.2K, not
// 1.3K. A count of 0 drops the brackets, and a value of 0 leaves nothing at all.
test.each([
  [{ value: 4.5, count: 12 }, "4.5(12)"],
  [{ value: "4.5", count: "1,250" }, "4.5(1.2K)"],
  [{ value: 4.5, count: "0" }, "4.5"],
  [{ value: "0" }, ""],
])("the rating %j reads %j", (rating, text) => {
  expect(render(<Rating rating={rating as CatalogHit["product_rating"]} />).container.textContent).toBe(text);
});

test("a press is told to the list and opens the product", async () => {
  const trackClick = vi.fn();
  const trackAd = vi.spyOn(AnalyticsAds, "trackProductBoxItemClick").mockImplementation(() => undefined);
  const parentContext = { plx: "page_home" };
  const sponsored = { ...hit, is_ad: true };
  show(
    <ProductBox
      item={sponsored}
      navigator={navigator}
      parentContext={parentContext}
      trackClick={trackClick}
    />,
  );
  // The pattern passes over the heart, whose name begins with Save and may hold the product's name
  // too. The async act lets the work that follows the press settle.
  await act(async () => fireEvent.click(screen.getByRole("button", { name: /^(?!Save).*Running shoes/ })));
  expect(trackClick).toHaveBeenCalledOnce();
  // Comparing the whole list of calls also proves that the ad was told once, not twice.
  expect(trackAd.mock.calls).toEqual([[sponsored]]);
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.DynamicLoaderScreen",
    passProps: expect.objectContaining({
      unstructured: "/shoes/Z1/p/?o=o1",
      offerCode: "o1",
      parentContext,
    }),
  });
});

test("a hit without an offer leaves the choice to the server", async () => {
  // With no offer code the path ends at /p/, without the ?o= part.
  show(<ProductBox item={{ ...hit, offer_code: undefined }} navigator={navigator} />);
  await act(async () =>
    fireEvent.click(screen.getByRole("button", { name: /^(?!Save|Add).*Running shoes/ })),
  );
  expect(navigator.push).toHaveBeenLastCalledWith(
    expect.objectContaining({ passProps: expect.objectContaining({ unstructured: "/shoes/Z1/p/" }) }),
  );
});

// The sku takes the place of the absent sku_config in the path, so Z2 stands where Z1 would, and
// the minimum of 3 becomes the quantity.
test("a hit that names its product alone is found by it, and the least that can be ordered is added", async () => {
  const tissues = {
    ...hit,
    sku_config: undefined,
    sku: "Z2",
    flags: ["quick_atc"],
    stock_minimum_quantity: 3,
  };
  show(<ProductBox item={tissues} navigator={navigator} />);
  await act(async () =>
    fireEvent.click(screen.getByRole("button", { name: /^(?!Save|Add).*Running shoes/ })),
  );
  expect(navigator.push).toHaveBeenLastCalledWith(
    expect.objectContaining({ passProps: expect.objectContaining({ unstructured: "/shoes/Z2/p/?o=o1" }) }),
  );
  await act(async () => fireEvent.click(screen.getByRole("button", { name: /^Add to cart/ })));
  // The action may follow the click with a delay, so it is waited for, and only the last one sent
  // is looked at.
  await vi.waitFor(() => expect(sent.at(-1)).toMatchObject({ type: "CART_ADD_PRODUCT", quantity: 3 }));
});

// A way without its text counts for nothing: in the first row both ways exist, yet nothing is
// drawn.
test.each<[Partial<CatalogHit>, string]>([
  [{ instant: { sku: "i" }, dartex: { sku_config: "d" } }, ""],
  [{ instant: { sku: "i" }, dartex: { sku_config: "d", estimation_text: "today" } }, "today"],
  [{ instant: { sku: "i", estimation_text: "in 15 minutes" } }, "in 15 minutes"],
])("a quicker way is shown where it says how quick: %j", (ways, text) => {
  const { container } = show(<QuickerWay item={{ ...hit, ...ways }} />);
  expect(container.textContent).toBe(text);
  // Nothing to say must mean no element, not an empty one that still takes up room.
  expect(container.childElementCount).toBe(text ? 1 : 0);
});

/**
 * The flag is deliberately not instant_delivery, so the label for it must stay away.
 */
const card: GiftCardHit = {
  title: { text: "Birthday" },
  price: { min: 50, max: 500 },
  frame: { text: "Gift card" },
  flags: [{ flag: "other" }],
};

// With food selected, each record must still get the tile of its own kind, whichever marketplace
// is open.
test.each<[string, Omit<ProductBoxProps, "navigator">, string]>([
  ["a restaurant", { item: { outletCode: "r", name: "Bunyard", delivery: { time: 20 } } }, "20 mins"],
  ["a gift card", { item: card, horizontal: true }, "50.00 - 500.00"],
  ["another marketplace", { item: { title: "Hungry?" }, isCrossMPBox: true }, "Hungry?"],
])("%s has a tile of its own, also in food", (_, props, text) => {
  Marketplace._selectedMarketplace = "food";
  show(<ProductBox navigator={navigator} {...props} />);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText("Instant delivery")).toBeNull();
});

// The type forbids such flags, hence the cast; the flag checks have to bear a value that is no
// array.
test("a product whose flags are an empty record has a tile like one without any", () => {
  show(<ProductBox item={{ ...hit, flags: {} as never }} navigator={navigator} />);
  expect(screen.getByText(hit.name as string)).toBeTruthy();
});

test("groceries' first generation says how much there is of it, and when it comes", () => {
  const item = { ...hit, plp_specifications: { "Item Count": "6 bottles" }, estimated_delivery: "tomorrow" };
  show(<DailyProductBoxVertical item={item} navigator={navigator} />);
  // getByText throws when a text is absent or there twice, so the lookups are the real check and
  // the length only makes use of them.
  expect([screen.getByText("6 bottles"), screen.getByText("tomorrow")]).toHaveLength(2);
  // An empty item count gives way to size_info. The first tile is still on the page, but it shows
  // 6 bottles, so 1 L can come only from this one.
  const bare = { ...item, plp_specifications: { "Item Count": "" }, size_info: "1 L" };
  show(<DailyProductBoxVertical item={bare} navigator={navigator} />);
  expect(screen.getByText("1 L")).toBeTruthy();
});

test("a gift card leads to the list's own place, or else to the gift cards", () => {
  const [trackClick, onPress] = [vi.fn(), vi.fn()];
  const { unmount } = show(<ProductBox item={card} {...{ navigator, trackClick, onPress }} />);
  fireEvent.click(screen.getByRole("button"));
  expect(onPress).toHaveBeenCalledOnce();
  // Otherwise the first card's button would still be there and the next getByRole would find two.
  unmount();
  show(<ProductBox item={card} {...{ navigator, trackClick }} />);
  fireEvent.click(screen.getByRole("button"));
  expect(navigator.push).toHaveBeenLastCalledWith({ screen: "zarn.GiftCardsLandingScreen", passProps: {} });
  // Once for each card: the list is told whether or not it brought its own onPress.
  expect(trackClick).toHaveBeenCalledTimes(2);
});

test("a wishlist's tile says that it is in the cart rather than that it was bought, one press at a time", () => {
  // An animation that never reports its end, so the second press below falls while the first is
  // still running.
  const running = { start: vi.fn(), stop: vi.fn(), reset: vi.fn() };
  vi.spyOn(Animated, "sequence").mockReturnValue(running);
  // The cart is keyed by offer code and the purchases by sku_config; both match the hit, so the
  // tile has to choose between the two labels.
  const cart = { ...start.cart, itemsMap: { o1: { quantity: 1 } } };
  const purchasedProducts = { purchasedProductsMap: { Z1: "2026-01-05" } };
  show(<ProductBoxVertical item={hit} navigator={navigator} isWishlist />, { cart, purchasedProducts });
  expect(screen.queryByText(/Bought on/)).toBeNull();
  const label = screen.getByRole("button", { name: "In your cart" });
  fireEvent.click(label);
  fireEvent.click(label);
  expect(running.start).toHaveBeenCalledOnce();
  expect(AnalyticsZAT.track).toHaveBeenCalledWith("label_click", {
    type: "in_your_cart",
    location: "carousel",
    name: "previously_browsed",
    sku: "Z1",
  });
});

test("a wishlist's button comes back after a failure, and only a success is told", () => {
  const onAddToCartSuccess = vi.fn();
  const item = { ...hit, show_wishlist_atc: true };
  show(<ProductBoxVertical {...{ item, navigator, onAddToCartSuccess }} isWishlist />);
  const button = screen.getByRole("button", { name: "Add to cart: Running shoes" });
  fireEvent.click(button);
  fireEvent.click(button);
  // The second press came before the first request had ended, so it must send nothing.
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({
    type: "CART_ADD_PRODUCT",
    offerCode: "o1",
    quantity: 1,
    options: {},
    data: {},
  });
  // Called without true, onDone means failure: nothing is told, but the button is free again, or
  // sent[1] below would not exist.
  act(() => sent[0]?.onDone?.());
  expect(onAddToCartSuccess).not.toHaveBeenCalled();
  fireEvent.click(button);
  act(() => sent[1]?.onDone?.(true));
  expect(onAddToCartSuccess).toHaveBeenCalledOnce();
});
