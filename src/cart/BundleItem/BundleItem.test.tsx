/*
 * Checks the saving that a bundle shows, for original prices that are missing, numbers or texts
 * with thousands separators.
 */
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import { BundleItem } from "./BundleItem";

test.each([
  [undefined, 80, /\s0\.00/],
  [null, 80, /\s0\.00/],
  [100, 80, /\s20\.00/],
  ["1,100.00", "1,080.00", /\s20\.00/],
])("a bundle that was %s and costs %s saves %s", async (originalPrice, unitPrice, saving) => {
  // Only the two prices are given, so this also draws a bundle without items or a code.
  const bundle = { originalPrice, unitPrice } as object;
  const { container } = await show(<BundleItem bundle={bundle} navigator={fakeNavigator()} />);
  expect(container.textContent).toMatch(new RegExp(`save\\D*${saving.source}`));
  // A missing original price must not turn into a negative saving.
  expect(container.textContent).not.toContain("- ");
});
