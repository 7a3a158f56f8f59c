/*
 * Drives the tracker by hand, without drawing a carousel, and reads what it sends from two spies.
 * Most steps switch between props on and off the screen, since the tracker reports on the change
 * between two updates. The marketplace is set through static fields and put back after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../../marketplace/MarketplaceContext";
import { CarouselTracker } from "./CarouselTracker";
import type { ProductCarouselModuleProps } from "./ProductCarouselModule";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const adView = vi.spyOn(AnalyticsAds, "trackProductBoxItemView").mockImplementation(() => undefined);
/**
 * Names in the order sent. The grocery and food events are caught by this spy as well, so one list
 * covers the marketplaces in the table.
 */
const sent = () => track.mock.calls.map(([name]) => name);

/**
 * The index is 10 more than the position, so an event that mixes up the two fails the test.
 */
const products = ["a", "b", "c", "d", "e", "f"].map((sku, index) => ({
  sku,
  sku_config: `${sku}-1`,
  outletCode: sku,
  index: index + 10,
  url: `/${sku}`,
}));

const carousel = (more: Partial<ProductCarouselModuleProps> = {}): ProductCarouselModuleProps => ({
  products,
  navigator: fakeNavigator(),
  moduleHeader: { titleText: "Deals of the day!" },
  ...more,
});

beforeEach(() => {
  providePlatform(fakePlatform());
  track.mockClear();
  adView.mockClear();
});
// The fields outlive a test; without this the next one would run in the marketplace of the last.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
  Marketplace._isDailyV2 = true;
});

/**
 * The first two tiles are reported on entering, before the list says that they are visible.
 */
const products01 = ["product_impression", "product_impression"];

// The last two columns are the events on entering and those that the third tile adds. Food has no
// event for the carousel itself, only for its outlets.
test.each<[string, MarketplaceKey, isDailyV2: boolean, entering: string[], third: string[]]>([
  ["main", "zarn", true, ["widget_impression", ...products01], ["product_impression"]],
  ["instant", "zarninstant", true, ["widget_impression", ...products01], ["product_impression"]],
  ["grocery", "daily", true, ["carousel_impression", ...products01], ["product_impression"]],
  ["first daily", "daily", false, [], []],
  ["food", "food", true, ["outlet_impression", "outlet_impression"], ["outlet_impression"]],
])(
  "on %s everything is reported once, and only while it is on the screen",
  (_name, key, isV2, entering, third) => {
    Marketplace._selectedMarketplace = key;
    Marketplace._isDailyV2 = isV2;
    const off = carousel({ isInScreenBounds: false });
    const on = { ...off, isInScreenBounds: true };
    const tracker = new CarouselTracker(off);
    // Off the screen this must neither send nor use up position 2, which is still expected below.
    tracker.trackProduct(true, 2);
    expect(sent()).toEqual([]);
    tracker.update(on);
    expect(sent()).toEqual(entering);
    // Leaving and entering again must add nothing.
    tracker.update(off);
    tracker.update(on);
    expect(sent()).toEqual(entering);
    if (key === "daily" && !isV2) return;
    // Only 2 is new here, and once: 0 went out on entering, the second 2 is a repeat, and 99 has
    // no product.
    for (const position of [0, 2, 2, 99]) tracker.trackProduct(true, position);
    tracker.trackProduct(false, 3);
    expect(sent()).toEqual([...entering, ...third]);
  },
);

test("a carousel counts when its products arrive on the screen, not before", () => {
  const empty = carousel({ products: [], isInScreenBounds: false });
  const tracker = new CarouselTracker(empty);
  // Entering while empty must not count as reported, or the arrival below would send nothing.
  tracker.update({ ...empty, isInScreenBounds: true });
  expect(sent()).toEqual([]);
  // Only the carousel's event comes, because the first two tiles are reported on entering and not
  // on arrival.
  tracker.update({ ...empty, isInScreenBounds: true, products });
  expect(sent()).toEqual(["widget_impression"]);
});

test("each tile reports one press, which is used up off the screen as well", () => {
  const on = carousel({ isInScreenBounds: true });
  const tracker = new CarouselTracker(on);
  tracker.trackClick(1);
  tracker.trackClick(1);
  // The press on 2 happens off the screen and sends nothing, yet the later one on the screen is
  // dropped too. That leaves one click, from position 1.
  tracker.update({ ...on, isInScreenBounds: false });
  tracker.trackClick(2);
  tracker.update(on);
  tracker.trackClick(2);
  const clicks = track.mock.calls.filter(([name]) => name === "widget_click");
  expect(clicks).toHaveLength(1);
  // The carousel has no productUrl of its own here, so the link is that of the product.
  expect(clicks[0]?.[1]).toMatchObject({ ix: 1, toUrl: "/b", sku_config: "b-1", wn: "deals_of_the_day" });
});

test("the main shop says where and what, with the data of the page and of the products' answer", () => {
  // The nested sku is what puts "zarninstant" into xMP, and is_ad is what calls the second spy.
  const advertised = { ...products[0], is_ad: true, offer_code: "o1", flags: ["fbz"], instant: { sku: "i" } };
  const tracker = new CarouselTracker(
    carousel({
      products: [advertised],
      isInScreenBounds: true,
      canonicalUrl: "/women",
      productUrl: "/dresses",
      parentContext: { plx: "page_static", previousHitId: "h1" },
      carouselAnalyticsData: { td: "t", ed: { shared: "answer" } },
      moduleData: { ed: { shared: "row", own: 1 } },
    }),
  );
  // Both answers carry "shared": the one of the products wins over the row's, and "own" survives
  // from the row.
  tracker.trackProduct(true, 0);
  expect(track).toHaveBeenCalledWith(
    "product_impression",
    expect.objectContaining({
      curl: "/women",
      wn: "deals_of_the_day",
      ix: 0,
      skuConfig: "a-1",
      offerCode: "o1",
      purl: "/dresses",
      pn: "page_static",
      xMP: ["zarninstant"],
      td: "t",
      ed: { shared: "answer", own: 1 },
      phid: "h1",
    }),
  );
  expect(adView).toHaveBeenCalledWith(advertised);
});

test("a grocery carousel names its first five products", () => {
  Marketplace._selectedMarketplace = "daily";
  // Bounds left undefined count as off the screen, so the update is an entry. Of the six products
  // the sixth is left out.
  const off = carousel({ widgetCode: "w", productUrl: "/fruit" });
  new CarouselTracker(off).update({ ...off, isInScreenBounds: true });
  expect(track.mock.calls[0]?.[1]).toMatchObject({
    widgetId: "w",
    curl: "/fruit",
    skus: ["a", "b", "c", "d", "e"],
  });
});
