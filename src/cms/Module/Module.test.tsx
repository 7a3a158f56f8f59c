/*
 * Tests Module from the outside: when it asks for products, what it draws and what it reports once
 * it is seen. The types are registered with one drawing function that notes its inputs. `show`
 * mounts a row in a chosen marketplace, waits for the fetch and hands back `see`, which plays the
 * list telling the row about its visibility. The trackers are silenced spies, emptied before each
 * test.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import { createRef, useEffect } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { FoodAnalytics } from "../../../marketplaces/food/FoodAnalytics";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../marketplace/MarketplaceContext";
import type { CmsModuleItem } from "../CmsPage";
import { ModuleHelper } from "../ModuleHelper";
import { type ModuleInputs, registerModules } from "../moduleTable";
import { Module } from ".";
import type { ModuleProps } from "./Module";

const fetchProducts = vi.spyOn(ModuleHelper, "getModuleProducts" as never) as unknown as ReturnType<
  typeof vi.fn
>;
const gapt = vi.spyOn(Analytics, "trackGapt").mockImplementation(() => undefined);
const zat = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const outlet = vi.spyOn(FoodAnalytics, "trackOutletImpression").mockImplementation(() => undefined);

/**
 * `drawn` counts runs of the drawing function, `mounted` counts mounts of what it returned, so a
 * redraw and a remount can be told apart.
 */
const drawn = vi.fn();
const mounted = vi.fn();
function Content({ text }: { text: string }) {
  useEffect(() => void mounted(), []);
  return <Text>{text}</Text>;
}
const draw = (inputs: ModuleInputs) => {
  drawn(inputs);
  // Without products the text is "content", so an empty text in a test means that nothing was
  // drawn at all.
  return <Content text={inputs.products.map(({ sku }) => sku).join() || "content"} />;
};
// textLinks is left out, as the table below expects an unregistered type to draw nothing. A later
// test registers it and doesn't undo that, so the order of the two matters.
registerModules({
  productCarousel: draw,
  itemCarousel: draw,
  productCarouselInstant: draw,
  groceryMiniCarousel: draw,
  bannerModule: draw,
  bannerModuleCarousel: draw,
  outlet: draw,
  instantProductBox: draw,
});

beforeEach(() => {
  providePlatform(fakePlatform());
  // mockReset drops answers set by an earlier test before the default goes in, while mockClear
  // only empties the calls and leaves the trackers silent.
  fetchProducts.mockReset().mockResolvedValue({ products: [], analytics: {} });
  for (const mock of [gapt, zat, outlet, drawn, mounted]) mock.mockClear();
});
afterEach(() => {
  // The marketplace is a static field that would carry over into the next test.
  Marketplace._selectedMarketplace = "zarn";
});

async function show(
  item: CmsModuleItem,
  marketplace: MarketplaceKey = "zarn",
  more: Partial<ModuleProps> = {},
) {
  Marketplace._selectedMarketplace = marketplace;
  const row = createRef<ViewableRow>();
  const view = render(
    <Provider store={configureStore()}>
      <Module ref={row} item={item} index={7} navigator={fakeNavigator()} canonicalUrl="/" {...more} />
    </Provider>,
  );
  // Lets the mocked fetch settle, so the text below is that of the row with its answer.
  await act(async () => undefined);
  const see = (isSeen: boolean) => act(async () => row.current?.onTrackingChange?.(isSeen));
  return { text: view.container.textContent, see };
}

const own = { products: [{ sku: "own" }] };

// The first row asks, gets nothing and draws nothing, title included, while daily still draws. The
// itemCarousel falls back on its own product when the answer is empty. productCarouselInstant with
// own products asks in zarn but not in zarninstant, groceryMiniCarousel asks only with a
// productUrl, and type names are matched with their case, so BannerModule draws nothing.
test.each<[MarketplaceKey, CmsModuleItem, fetches: number, text: string]>([
  ["zarn", { type: "productCarousel" }, 1, ""],
  ["daily", { type: "productCarousel" }, 1, "content"],
  ["zarn", { type: "itemCarousel", ...own }, 1, "Titleown"],
  ["zarninstant", { type: "productCarouselInstant", ...own }, 0, "own"],
  ["zarn", { type: "productCarouselInstant", ...own }, 1, "own"],
  ["daily", { type: "groceryMiniCarousel" }, 0, "Titlecontent"],
  ["daily", { type: "groceryMiniCarousel", productUrl: "/fruit" }, 1, "Titlecontent"],
  ["zarn", { type: "bannerModule" }, 0, "Titlecontent"],
  ["zarn", { type: "BannerModule" }, 0, ""],
  ["zarn", { type: "textLinks" }, 0, ""],
  ["zarn", {}, 0, ""],
])("in %s %j asks %i times for products and shows %j", async (marketplace, item, fetches, text) => {
  expect((await show({ moduleHeader: { titleText: "Title" }, ...item }, marketplace)).text).toBe(text);
  expect(fetchProducts).toHaveBeenCalledTimes(fetches);
});

test("fetched products appear when they arrive", async () => {
  fetchProducts.mockResolvedValue({ products: [{ sku: "A" }, { sku: "B" }], analytics: { hid: 1 } });
  await show({ type: "productCarousel", ...own });
  expect(screen.getByText("A,B")).toBeTruthy();
  expect(drawn).toHaveBeenLastCalledWith(expect.objectContaining({ carouselAnalyticsData: { hid: 1 } }));
});

test.each(["productCarousel", "productCarouselInstant"])(
  "the component of a %s is there before its products, so it can tell when they come",
  async (type) => {
    // The promise's executor runs at once, so `arrive` is the real resolve before the row is
    // shown.
    let arrive = (_answer: object) => {};
    fetchProducts.mockReturnValue(
      new Promise((resolve) => {
        arrive = resolve;
      }),
    );
    await show({ type });
    expect(mounted).toHaveBeenCalledOnce();
    await act(async () => arrive({ products: [{ sku: "A" }], analytics: {} }));
    expect(screen.getByText("A")).toBeTruthy();
    expect(mounted).toHaveBeenCalledOnce();
  },
);

test("a row that breaks is reported and draws nothing, until there is another in its place", async () => {
  const phone = fakePlatform();
  providePlatform(phone);
  const log = vi.spyOn(console, "error").mockImplementation(() => undefined);
  registerModules({ textLinks: ({ item }) => <Text>{item.productUrl?.trim().length}</Text> });
  const row = (productUrl: unknown) => (
    <Provider store={configureStore()}>
      <Module
        item={{ type: "textLinks", productUrl } as CmsModuleItem}
        index={0}
        navigator={fakeNavigator()}
      />
    </Provider>
  );
  // A number has no trim, so drawing 7 throws, while "/a" gives its length, 2. Both rows sit in
  // the same place, so the failure has to be forgotten when the item changes.
  const view = render(row(7));
  expect(view.container.textContent).toBe("");
  expect(phone.crashReporter.captureException).toHaveBeenCalledOnce();
  view.rerender(row("/a"));
  expect(view.container.textContent).toBe("2");
  log.mockRestore();
});

test("another row in the same place shows its own products", async () => {
  fetchProducts.mockImplementation(async ({ productUrl }) => ({
    products: [{ sku: productUrl }],
    analytics: {},
  }));
  const row = (productUrl: string) => (
    <Provider store={configureStore()}>
      <Module item={{ type: "productCarousel", productUrl }} index={0} navigator={fakeNavigator()} />
    </Provider>
  );
  const view = render(row("/a"));
  await act(async () => undefined);
  // No key sets the two rows apart, so Module itself must let go of the products of /a.
  view.rerender(row("/b"));
  await act(async () => undefined);
  expect(view.container.textContent).toBe("/b");
});

test("a row that its list took down and mounted again neither asks nor reports again", async () => {
  fetchProducts.mockResolvedValue({ products: [{ sku: "A" }], analytics: {} });
  const item: CmsModuleItem = { type: "productCarousel", moduleHeader: { titleText: "Title" } };
  const outletItem: CmsModuleItem = { type: "bannerModule" };
  // The item objects are the same in both rounds but each `show` makes a new store, so what was
  // asked and reported must be remembered outside both component and store.
  for (const _time of [1, 2]) {
    expect((await show(item)).text).toBe("TitleA");
    await (await show(outletItem)).see(true);
    cleanup();
  }
  expect(fetchProducts).toHaveBeenCalledOnce();
  expect(gapt).toHaveBeenCalledOnce();
});

test("a row is reported once, however often it is seen, and not drawn again for it", async () => {
  const { see } = await show({ type: "bannerModule" });
  expect(gapt).not.toHaveBeenCalled();
  for (const isSeen of [true, false, true]) await see(isSeen);
  expect(gapt).toHaveBeenCalledOnce();
  expect(drawn).toHaveBeenCalledOnce();
  expect(gapt.mock.lastCall?.[0]).toMatchObject({ type: "impression", fromUrl: "/" });

  gapt.mockClear();
  // Three rows that are seen and yet not reported: a bannerModuleCarousel, a carousel without
  // products, and a banner on a screen that isn't active.
  await (await show({ type: "bannerModuleCarousel" })).see(true);
  await (await show({ type: "productCarousel" })).see(true);
  await (await show({ type: "bannerModule" }, "zarn", { isActiveScreen: false })).see(true);
  expect(gapt).not.toHaveBeenCalled();
});

test("the rows of an open tab count as seen without a report", async () => {
  // Nothing calls `see` here; isActiveTab alone brings the report and sets the three flags.
  await show({ type: "bannerModule" }, "zarn", { isActiveTab: true });
  expect(gapt).toHaveBeenCalledOnce();
  const all = { isViewable: true, isTrackable: true, isInScreenBounds: true };
  expect(drawn).toHaveBeenLastCalledWith(expect.objectContaining(all));
});

// A relativeIndex of 0 must count as a place, which gives G7/0. Without a group the id is made of
// "search" and the row's index, 7 from `show`.
test.each([
  [{ widgetGroup: "G7", relativeIndex: 2 }, "G7/2"],
  [{ widgetGroup: "G7", relativeIndex: 0 }, "G7/0"],
  [{ relativeIndex: null }, "search/7"],
])("a restaurant with %j is reported as %s", async (place, widgetId) => {
  const { see } = await show({ type: "outlet", outletCode: "R", ...place }, "food");
  for (const isSeen of [true, false, true]) await see(isSeen);
  expect(outlet).toHaveBeenCalledOnce();
  expect(outlet.mock.lastCall?.[0]).toMatchObject({ outletCode: "R", widgetId, position: 7 });
});

test("each product of an instant row is reported, with what it has", async () => {
  const products = [
    { sku: "a", index: 0 },
    { sku: "b", index: 1, is_buyable: false, label: { code: "new" } },
  ];
  // A missing is_buyable gives oos false and a false one gives true; lbc carries the label's code.
  // Two products in a row seen twice make two reports, not four.
  const { see } = await show({ type: "instantProductBox", products }, "zarninstant");
  for (const isSeen of [true, false, true]) await see(isSeen);
  const common = { phid: "", plx: "page_catalog" };
  expect(zat.mock.calls).toEqual([
    ["product_impression", { ix: 0, sku: "a", oos: false, ...common }],
    ["product_impression", { ix: 1, sku: "b", oos: true, lbc: "new", ...common }],
  ]);
});
