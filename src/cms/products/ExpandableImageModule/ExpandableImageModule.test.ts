/*
 * Checks the picture's size sums with one worked example.
 */
import { expect, test } from "vitest";
import { imageSizes } from "./ExpandableImageModule";

test("a collapsed picture shows its share of the full height", () => {
  // 396 - 36 = 360, 150% of it is 540, and 0.3 of that is 162.
  expect(imageSizes(396, 150, 0.3)).toEqual({ width: 360, height: 540, collapsedHeight: 162 });
});
