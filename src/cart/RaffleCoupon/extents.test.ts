/*
 * Checks both distances on a track 100 wide, where 140 percent counts as 100 and 15 percent
 * already takes the 0.95 factor.
 */
import { expect, test } from "vitest";
import { extentsOf } from "./extents";

test.each([
  [100, false, 78, 95],
  [100, true, -85, 95],
  [10, false, 7.8, 11.5],
  [15, true, -12.75, 14.25],
  [140, false, 78, 95],
])("%i%% of the way, from the right: %s", (percentage, isRTL, marker, fill) => {
  const extents = extentsOf(percentage, 100, isRTL);
  expect(extents.marker).toBeCloseTo(marker);
  expect(extents.fill).toBeCloseTo(fill);
});
