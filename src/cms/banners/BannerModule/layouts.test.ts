/*
 * Checks the sizes that the layouts work out for a row 360 wide, and how banners are split into
 * columns. The cases cover the defaults, a gap that is left out and the rounding.
 */
import { expect, test } from "vitest";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { BannerRow } from "../CmsBanner";
import { carouselLayout, getScrollerGroups, gridLayout, scrollerLayout } from "./layouts";

const row = (count: number, more: object = {}): BannerRow => ({
  banners: Array.from({ length: count }, (_, index) => ({ titleText: `${index}` })),
  ...more,
});
const inset = ThemeManager.metrics.staticPagePadding();

// By default 2.5 banners share 360 less 3 gaps of 10: 330 / 2.5 = 132. For slides, 1.2 leaves out
// one gap, 350 / 1.2, rounded up to 292; 3 leaves out four, 320 / 3, rounded up to 107.
test.each<[string, BannerRow, { gap: number; bannerWidth?: number; slideWidth?: number }]>([
  ["two and a half to a row", row(4), { gap: 10, bannerWidth: 132 }],
  ["one banner", row(1), { gap: 0 }],
  ["one to a row", row(3, { numPerView: 1 }), { gap: 0, bannerWidth: 360, slideWidth: 360 }],
  ["slides with a neighbour", row(3, { numPerView: 1.2 }), { gap: 10, slideWidth: 292 }],
  ["slides of three", row(5, { numPerView: 3 }), { gap: 10, slideWidth: 107 }],
  ["no gap", row(3, { innerSpacing: 0 }), { gap: 0 }],
  ["a gap that is no number", row(3, { innerSpacing: "12" }), { gap: 10 }],
])("a carousel with %s", (_name, banners, expected) => {
  // Compares only the members that a case names.
  expect(carouselLayout(banners, 360)).toMatchObject(expected);
});

test("grid and scroller fill the width of the row", () => {
  const grid = gridLayout(row(4, { numPerRow: 2 }), 360);
  expect(grid).toEqual({ columns: 2, gap: 15, bannerWidth: Math.floor((360 - 2 * inset - 15) / 2) });
  // Five columns have six gaps: (360 - 96) / 5 = 52.8, rounded down to 52.
  expect(scrollerLayout(row(9, { innerSpacing: 16 }), 360)).toEqual({
    columns: 5,
    rows: 2,
    gap: 16,
    bannerWidth: 52,
  });
  expect(getScrollerGroups(row(5), 2).map((group) => group.length)).toEqual([2, 2, 1]);
  expect(getScrollerGroups({}, 2)).toEqual([]);
});
