/*
 * Checks that three impression trackers report each distinct item once until they are destroyed.
 * AnalyticsZAT.track is replaced by a spy, so nothing is sent and the tests count or read its
 * calls.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Marketplace } from "../marketplace/Marketplace";
import { AnalyticsZAT } from "./AnalyticsZAT";
import { MidRollFilterImpressionTracker } from "./MidRollFilterImpressionTracker";
import { ProductImpressionTracker } from "./ProductImpressionTracker";
import { PromotionImpressionTracker } from "./PromotionImpressionTracker";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => {});

beforeEach(() => {
  track.mockClear();
  Marketplace._selectedMarketplace = "zarn";
});

const filter = { curl: "/oud", filterTitle: "brand", filterPosition: 1 };

test.each([
  [
    "an offer",
    () => new ProductImpressionTracker(),
    [
      { offerCode: "o-1", sku: "Z1" },
      { offerCode: "o-2", sku: "Z1" },
    ],
    { offerCode: "o-1", sku: "Z2" },
  ],
  [
    "a promotion",
    () => new PromotionImpressionTracker(),
    [{ curl: "/", toURL: "/a" }, { curl: "/", toURL: "/b" }, { curl: "/" }],
    { curl: "/", name: "other" },
  ],
  [
    "a filter row",
    () => new MidRollFilterImpressionTracker(),
    [
      { ...filter, index: 4 },
      { ...filter, index: 9 },
    ],
    { ...filter, index: 4, st: "oud" },
  ],
])("%s is reported once, until the list has new content", (_, create, different, again) => {
  const tracker = create() as { track(impression: object): void; destroy(): void };
  // The last item differs from an earlier one only in a field that doesn't count: offer o-1 with
  // another sku is still offer o-1, so the total stays at two.
  for (const impression of [...different, ...different, again]) tracker.track(impression);
  expect(track).toHaveBeenCalledTimes(different.length);
  tracker.destroy();
  // Destroying the tracker made it forget what it had reported, so a known item counts again: 2 +
  // 1 = 3 calls for offers.
  tracker.track(again);
  expect(track).toHaveBeenCalledTimes(different.length + 1);
});

test("groceries are told apart by their product, as the marketplace was when the list opened", () => {
  Marketplace._selectedMarketplace = "daily";
  const tracker = new ProductImpressionTracker();
  // The switch comes after the tracker exists. G1 and G2 carry no offer code, so they must still
  // be told apart by sku.
  Marketplace._selectedMarketplace = "zarn";
  for (const sku of ["G1", "G2", "G1"]) tracker.trackGroceryProducts({ sku, ix: 0 });
  expect(track.mock.calls.map(([event, params]) => [event, params?.sku])).toEqual([
    ["product_impression", "G1"],
    ["product_impression", "G2"],
  ]);
});
