/*
 * Checks the widths of tiles and gifts against fixed figures for several marketplaces and window
 * widths. One Metrics instance serves all the cases: the helper switches the marketplace and the
 * window beneath it, and the next call has to answer for the new setting. Before each test the
 * setting goes back to zarn at 375, so no test inherits what another left.
 */
import { beforeEach, expect, test } from "vitest";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { Metrics } from "./Metrics";

const metrics = new Metrics();

function stand(marketplace: MarketplaceKey, width: number, isDailyV2 = true) {
  Marketplace._selectedMarketplace = marketplace;
  Marketplace._isDailyV2 = isDailyV2;
  // The height stays as it is, so the 834 case counts as a pad only while the test window is at
  // least 600 high.
  window.innerWidth = width;
  window.dispatchEvent(new Event("resize"));
}

beforeEach(() => stand("zarn", 375));

test.each<[MarketplaceKey, number, boolean, number]>([
  ["zarn", 375, true, 144],
  ["zarn", 320, true, 133],
  ["zarn", 321, true, 123],
  ["zarn", 834, true, 181],
  ["daily", 375, false, 174],
  ["daily", 320, false, 133],
  // 3.8 tiles share the screen less the carousel's margin and three gaps.
  ["daily", 375, true, 88],
  ["daily", 320, true, 117],
])("a carousel tile of %s at %i points (second daily: %s) is %i wide", (key, width, isDailyV2, expected) => {
  stand(key, width, isDailyV2);
  expect(metrics.productBoxCarouselWidth()).toBe(expected);
});

test("tiles share the width by the rules of their marketplace", () => {
  expect(metrics.productBoxWidth(2)).toBe(183);
  expect(metrics.productBoxWidth(2.2)).toBe(166);
  expect(metrics.productBoxVerticalWidth(2)).toBe(175);
  expect(metrics.productBoxListModuleWidth(3)).toBe(106);
  stand("zarninstant", 375);
  expect(metrics.productBoxWidth(3)).toBe(115);
  // 375 less the sidebar's 84, twice the padding of 10 and one gap of 8 leaves 263; half of that
  // is rounded down.
  expect(metrics.productBoxWidth(2, true, 10)).toBe(131);
  expect(metrics.productBoxVerticalWidth(3)).toBe(115);
  expect(metrics.instantProductBoxCarouselWidth()).toBeCloseTo(100.1875);
  stand("daily", 375);
  expect(metrics.productBoxWidth(2)).toBe(171);
  expect(metrics.productBoxCarouselWidth(2.5)).toBe(137);
});

test("one free gift fills the row, several let the next one peek in", () => {
  expect(metrics.cartFreebiesItemWidth(1)).toBe(343);
  expect(metrics.cartFreebiesItemWidth(2)).toBeCloseTo(331 / 1.4);
  stand("zarn", 320);
  expect(metrics.cartFreebiesItemWidth(2)).toBeCloseTo(276 / 1.2);
});
