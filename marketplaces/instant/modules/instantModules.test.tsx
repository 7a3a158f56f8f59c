/*
 * Tests the instant rows through the `modules` table, the way a dispatcher would call them, and
 * not by importing single components. `show` draws one row over a small Redux store, collects the
 * cart requests it sends and returns the means to answer them or to redraw with other inputs. The
 * analytics spies and `instantBasket` are shared by the tests, so the hooks around each test clear
 * them. Where a stepper is pressed, its request leaves only after a pause, which the tests bring
 * about with fake timers.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type GradientProps, providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Analytics } from "../../../src/analytics/Analytics";
import { AnalyticsBraze } from "../../../src/analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { configureStore } from "../../../src/app/configureStore";
import { ModuleHelper } from "../../../src/cms/ModuleHelper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { InstantCartActions, InstantCartActionTypes, type OnCartDone } from "../cart/InstantCartActions";
import type { InstantCartData } from "../cart/InstantCartData";
import { instantBasket } from "../cart/InstantCartService";
import { instantCartReducer } from "../cart/instantCart";
import { InstantCatalogService } from "../catalog/InstantCatalogService";
import { modules } from "./modules";

/**
 * These four spies replace the real reports with nothing, so a test can read what would have been
 * sent.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const braze = vi.spyOn(AnalyticsBraze, "track").mockImplementation(() => undefined);
const gapt = vi.spyOn(Analytics, "trackGapt").mockImplementation(() => undefined);
const added = vi.spyOn(Analytics, "trackInstantAddToCart").mockImplementation(() => undefined);
/**
 * The cast narrows `ModuleHelper` to the one method with a loose parameter, which lets the
 * expectations name only the fields they care about.
 */
const press = vi.spyOn(ModuleHelper as { handlePress: (press: object) => void }, "handlePress");
/**
 * Has no answer of its own here: a test that draws bestsellers sets one before it calls `show`.
 */
const bestsellers = vi.spyOn(InstantCatalogService, "getBestsellerWidgetTiles");

// A fresh platform each time also undoes the one that the colour test puts in place. `mockClear`
// forgets the calls but keeps the empty implementations given above.
beforeEach(() => {
  providePlatform(fakePlatform());
  for (const mock of [track, braze, gapt, added]) mock.mockClear();
  press.mockReset();
});
// The basket lives outside the components and outlasts them, so a change left in it could
// otherwise reach the next test.
afterEach(() => {
  vi.useRealTimers();
  instantBasket.forget();
});

/**
 * Any action with an `onDone` counts as a request to the cart; the index signature lets the tests
 * look at whatever body it carries.
 */
interface CartRequest {
  type: string;
  onDone?: OnCartDone;
  [body: string]: unknown;
}

/** Draws a row over a store whose cart holds these; the cart's requests are kept for the test to answer. */
function show(item: object, more: Partial<ModuleInputs> = {}, inCart: Partial<InstantCartData> = {}) {
  const navigator = fakeNavigator();
  // Taken from the real store for its full shape, so that selectors of other slices find their
  // state too.
  const initial = configureStore().getState();
  const requests: CartRequest[] = [];
  // Runs the cart through the real reducer, so the rows read the same derived state as they would
  // after a cart's answer.
  const holding = (cart: Partial<InstantCartData>) => ({
    ...initial,
    instantCart: instantCartReducer(
      undefined,
      InstantCartActions.getCartDataSuccess({ count: 0, items: [], ...cart }),
    ),
  });
  // A bare reducer without middleware: requests are only recorded and change nothing, so the cart
  // stays as it was until `answer` is called with a new one.
  const store = legacy_createStore((state = holding(inCart), action) => {
    if (action.type === "cart") return holding((action as CartRequest).cart as InstantCartData);
    if ("onDone" in action) requests.push(action as CartRequest);
    return state;
  });
  // Puts the new cart in the store before it calls the last request's `onDone`, so whoever is told
  // finds the cart already changed. Without a cart only `onDone` runs, which stands for a request
  // that failed.
  const answer = (...[isDone, cart]: Parameters<OnCartDone>) =>
    act(async () => {
      if (cart) store.dispatch({ type: "cart", cart });
      requests.at(-1)?.onDone?.(isDone, cart);
    });
  const seen = { isViewable: true, isTrackable: true, isInScreenBounds: true };
  // Later spreads win: defaults, then `more`, then `changed`. Changes don't add up from one redraw
  // to the next, so `redraw({})` goes back to the inputs that `show` was given.
  const draw = (changed: Partial<ModuleInputs> = {}) => {
    const { products = [] } = item as ModuleInputs;
    const inputs = { item, index: 4, products, navigator, ...seen, ...more, ...changed } as ModuleInputs;
    // The type is read from the item, as the table's keys are the types that an item can have.
    const { type } = inputs.item as { type: keyof typeof modules };
    return <Provider store={store}>{modules[type](inputs)}</Provider>;
  };
  const view = render(draw());
  return {
    navigator,
    requests,
    answer,
    redraw: (changed: Partial<ModuleInputs>) => view.rerender(draw(changed)),
  };
}

const plus = () => fireEvent.click(screen.getByRole("button", { name: "quantity_more" }));
/**
 * The button goes by two names, one for taking one less and one for taking the product out, so the
 * pattern accepts both.
 */
const minus = () =>
  fireEvent.click(screen.getByRole("button", { name: /quantity_less|cart_quantity_remove/ }));
/**
 * Moves the fake clock inside `act`, so the state changes set off by a timer are drawn before the
 * test goes on. It needs fake timers to be on already.
 */
const pause = (time = 800) => act(async () => vi.advanceTimersByTime(time));

const { INSTANT_CART_ADD_PRODUCT, INSTANT_CART_SET_ITEM_QTY, INSTANT_CART_REMOVE_PRODUCT } =
  InstantCartActionTypes;

// Each row gives the quantity in the cart, the presses, the one request they come to and the
// quantity reported as added. From 0, two presses make a single request for 2 and a report of 2;
// from 2 to 3 a request goes out but nothing is reported, since the product was in the cart
// before.
test.each([
  ["one press adds", 0, [plus], { type: INSTANT_CART_ADD_PRODUCT, itemData: { sku: "a", qty: 1 } }, 1],
  [
    "two quick ones set",
    0,
    [plus, plus],
    { type: INSTANT_CART_SET_ITEM_QTY, itemQtyData: { sku: "a", qty: 2 } },
    2,
  ],
  ["one more is no news", 2, [plus], { type: INSTANT_CART_SET_ITEM_QTY, itemQtyData: { sku: "a", qty: 3 } }],
  ["the last one leaves", 1, [minus], { type: INSTANT_CART_REMOVE_PRODUCT, itemData: { sku: "a" } }],
])("on a recommended product %s", async (_name, qty, presses, request, reported?: number) => {
  // Only the two timeout functions are faked; promises and the rest of the clock go on as usual.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const tabs = [{ code: "t", title: "Tab", products: [{ sku: "a", price: 5, max_qty: 9 }] }];
  const items = qty ? [{ sku: "a", qty }] : [];
  const { requests } = show({ type: "instantRecV2", widgetCode: "w", tabs }, {}, { items });
  for (const one of presses) one();
  // Before the pause nothing may have been sent, or quick presses could not be gathered into one
  // request.
  expect(requests).toEqual([]);
  await pause();
  expect(requests).toEqual([expect.objectContaining(request)]);
  expect(added.mock.calls.map(([event]) => event)).toEqual(
    reported ? [expect.objectContaining({ sku: "a", q: reported, wc: "w", recTabCode: "t", phid: "" })] : [],
  );
  // Only a removal sends a message to Braze here; adding or changing a recommended product must
  // send none.
  const isRemoval = request.type === INSTANT_CART_REMOVE_PRODUCT;
  expect(braze.mock.calls).toEqual(isRemoval ? [["remove_from_cart", { skuConfig: "a" }]] : []);
});

test("a stepper shows what the cart holds, whatever was asked", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const row = { type: "instantRec", products: [{ sku: "a", max_qty: 9 }] };
  const { answer } = show(row, {}, { items: [{ sku: "a", qty: 2 }] });
  // One full round: a press, the pause that lets the request out, and the cart's answer.
  const ask = async (...said: Parameters<OnCartDone>) => {
    plus();
    await pause();
    await answer(...said);
  };
  // Answered with nothing, so the stepper has to drop the 3 that was asked for and show the 2
  // still in the cart.
  await ask();
  expect(screen.getByText("2")).toBeTruthy();
  // Again 3 is asked for, but the cart says 5, and the cart's word counts.
  await ask(true, { count: 5, items: [{ sku: "a", qty: 5 }] });
  expect(screen.getByText("5")).toBeTruthy();
});

test("what comes free is not counted where it can't be taken out", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // One paid and one free line of the same product. Counted together they would make 2, and a
  // press on minus would set 1; as only the paid one counts, minus goes from 1 to 0 and becomes a
  // removal.
  const items = [
    { sku: "a", qty: 1 },
    { sku: "a", qty: 1, isFreebie: true },
  ];
  const { requests } = show({ type: "instantRec", products: [{ sku: "a", max_qty: 9 }] }, {}, { items });
  minus();
  await pause();
  expect(requests).toEqual([expect.objectContaining({ type: INSTANT_CART_REMOVE_PRODUCT })]);
});

test("a strip names no price that isn't known", () => {
  // The second price is an empty string, which must not be drawn as 0 or as any other number: the
  // only text with a digit is the first price.
  const products = [
    { sku: "a", name: "Milk", price: 5 },
    { sku: "b", name: "Eggs", price: "" },
  ];
  show({ type: "instantReorder", products }, { isCart: false });
  expect(screen.getAllByText(/\d/)).toHaveLength(1);
});

test.each([
  ["instantReorder", "Pizza"],
  ["instantReorder", "quantity_more: Pizza"],
  ["instantRecV2", "Pizza"],
])(
  "in %s a product with a choice opens its screens and is not changed on the strip, also by the button “%s”",
  async (type, name) => {
    vi.useFakeTimers();
    const row = { type, products: [{ sku: "a", title: "Pizza", isCustomizable: true }] };
    // Draws the row afresh for each cart and cleans up after itself, since two rows on the page
    // would give two buttons of the same name. The pause before the check makes sure that no
    // request was merely waiting for its timer.
    const open = async (inCart = {}) => {
      const { navigator, requests } = show(row, { isCart: false }, inCart);
      fireEvent.click(screen.getByRole("button", { name }));
      await pause();
      expect(requests).toEqual([]);
      cleanup();
      return navigator;
    };
    // With none in the cart, the press goes straight to the choices; with one there, it goes to
    // the summary of what has been chosen so far.
    const first = await open();
    expect(first.showModal.mock.lastCall?.[0]).toMatchObject({ screen: "zarn.InstantCustomizationScreen" });
    const next = await open({ items: [{ sku: "a", qty: 1 }] });
    expect(next.showOverlay.mock.lastCall?.[0]).toMatchObject({
      screen: "zarn.InstantCustomizationsSummaryScreen",
      passProps: { sku: "a", parentNavigator: next },
    });
  },
);

/**
 * The second carries no promotion, and the third has one but neither a code nor a picture. Only
 * the first is expected among the reports.
 */
const banners = [
  { sku: "a", code: "B1", gapt: { name: "one", position: 1 }, imageUrl: "https://cdn.example/1" },
  { sku: "b" },
  { sku: "c", gapt: { name: "three", position: 3 } },
];

test("banners count once they are in sight, if they carry a promotion", () => {
  const { redraw } = show({ type: "bannerCarouselATC", banners }, { isViewable: false });
  expect(gapt).not.toHaveBeenCalled();
  // In sight, out and in again: the report must not be repeated on the second time.
  for (const isViewable of [true, false, true]) redraw({ isViewable });
  expect(gapt.mock.calls.map(([{ data }]) => data)).toEqual([banners[0]]);
});

const product = { itemData: { sku: "a", qty: 1 } };
const bundle = { bundleData: { bundleCode: "x", qty: 1 } };

// The row's type decides what is sold, not the fields of the banner: with both a sku and a bundle
// code, the first type adds the product and the second the bundle. The last column is the number
// of Braze messages, one for a product and none for a bundle.
test.each([
  ["bannerCarouselATC", { sku: "a" }, product, { sku: "a" }, 1],
  ["bannerCarouselATC", { sku: "a", bundle_code: "x" }, product, { sku: "a" }, 1],
  ["bannerBundleCarousel", { bundle_code: "x" }, bundle, { bc: "x" }, 0],
  ["bannerBundleCarousel", { sku: "a", bundle_code: "x" }, bundle, { bc: "x" }, 0],
])("a banner of %s with %j sells once its picture has come", async (type, goods, body, event, messages) => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const banner = { ...goods, code: "B1", imageUrl: "https://cdn.example/1" };
  const { requests } = show({ type, banners: [banner] }, { parentContext: { plx: "page_home" } });
  // No stepper before the picture has loaded. The test environment loads no images, so the load
  // event is fired by hand.
  expect(screen.queryByRole("button", { name: "quantity_more" })).toBeNull();
  fireEvent.load(screen.getByRole("presentation"));
  plus();
  await pause();
  expect(requests).toEqual([expect.objectContaining(body)]);
  // `aid` is the banner's code and `plx` comes from the parent's context.
  expect(track).toHaveBeenCalledWith("add_to_cart", {
    plx: "page_home",
    ...event,
    q: 1,
    aid: "B1",
    phid: "",
  });
  expect(braze).toHaveBeenCalledTimes(messages);
});

test("bestsellers appear with their answer, and each of their tiles counts once", async () => {
  // Tiles with 7 and 3 products: three are shown, so the first says "+4" and the second has
  // nothing left over to name.
  const tile = (title: string, many: number) => ({
    title,
    skus: Array.from({ length: many }, (_, index) => ({ sku: `${title}${index}` })),
    gapt: { name: title, position: "w" },
  });
  bestsellers.mockResolvedValue({ data: { tiles: [tile("Fruit", 7), tile("Milk", 3)] } } as never);
  const row = { type: "bestSellerModule", widgetCode: "w", moduleHeader: { titleText: "Best" } };
  const { redraw, navigator } = show(row, { isTrackable: false });
  expect(screen.queryByText("Best")).toBeNull();
  // Lets the promised answer arrive and be drawn; until then not even the row's heading is there.
  await act(async () => undefined);
  expect(screen.getByText("+4")).toBeTruthy();
  expect(screen.queryByText("+0")).toBeNull();
  // Two tiles and two times in sight, but still only two impressions.
  for (const isTrackable of [true, false, true]) redraw({ isTrackable });
  expect(track.mock.calls.map(([name, parameters]) => [name, parameters?.ac])).toEqual([
    ["tiled_asset_impression", "Fruit"],
    ["tiled_asset_impression", "Milk"],
  ]);
  // A second finger opens nothing more.
  for (const _finger of [1, 2]) fireEvent.click(screen.getByText("Fruit"));
  expect(navigator.showModal).toHaveBeenCalledOnce();
  expect(track).toHaveBeenLastCalledWith("tiled_asset_click", { ac: "Fruit", wc: "w", phid: "", plx: "" });
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.InstantBestsellersScreen",
    passProps: { title: "Fruit", parentContext: { ac: "Fruit", wc: "w" } },
  });
});

// A single colour is doubled, so that the gradient gets a start and an end; an empty list falls
// back to the row's own pair.
test.each([
  [["#111111"], ["#111111", "#111111"]],
  [[], ["#CC0C51", "#CF530E"]],
])("bestsellers with the colours %j stand on a panel of %j", async (colors, panel) => {
  const phone = fakePlatform();
  // Stands in for the native view, draws nothing and keeps the props it was given.
  const Gradient = vi.fn((_panel: GradientProps) => null);
  providePlatform({ ...phone, views: { ...phone.views, Gradient } });
  bestsellers.mockResolvedValue({ data: { tiles: [{ title: "Fruit", skus: [{ sku: "a" }] }] } } as never);
  show({ type: "bestSellerModule", widgetCode: "w", colors });
  await act(async () => undefined);
  expect(Gradient.mock.lastCall?.[0].colors).toEqual(panel);
});

test("a carousel counts when it comes into sight with products, and each press on a tile once", () => {
  const item = { type: "productCarouselInstant", widgetCode: "w", moduleHeader: { titleText: "In 15 min" } };
  const products = [{ sku: "N1", title: "Milk" }];
  const sent = () => track.mock.calls.map(([name]) => name);
  const { redraw } = show(item, { products, canonicalUrl: "/" });
  // Drawn in sight from the start, the carousel has not counted yet; it does so once it has left
  // the screen's bounds and come back.
  expect(sent()).toEqual([]);
  redraw({ isInScreenBounds: false });
  redraw({});
  expect(sent()).toEqual(["widget_impression"]);
  // Both presses are passed on to `handlePress`, yet only the first one on a tile is reported as a
  // click.
  for (const _time of [1, 2]) fireEvent.click(screen.getByText("Milk"));
  expect(sent()).toEqual(["widget_impression", "widget_click"]);
  expect(track.mock.lastCall?.[1]).toMatchObject({ curl: "/", wn: "in_15_min", wc: "w", ix: 0, sku: "N1" });
  expect(press).toHaveBeenCalledTimes(2);
  const linkUrl = "zarn://quickos.zarn.example/now-product/N1";
  expect(press).toHaveBeenLastCalledWith(expect.objectContaining({ linkUrl }));
});

test("a word without a link takes no press", () => {
  // The second pill has no link. All buttons are pressed, and exactly one press and one report may
  // come of it.
  const pills = [{ text: "milk", link: "/search?q=milk" }, { text: "soon" }];
  show({ type: "trendingWordsModule", widgetCode: "w", pills });
  for (const button of screen.getAllByRole("button")) fireEvent.click(button);
  expect(press).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ linkUrl: "/search?q=milk" }));
  expect(track).toHaveBeenCalledExactlyOnceWith("word_pill_click", {
    wc: "w",
    pt: "milk",
    url: "/search?q=milk",
  });
});
