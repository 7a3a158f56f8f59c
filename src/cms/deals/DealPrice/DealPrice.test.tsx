/*
 * Checks which prices a deal shows, and how they are written, for numbers, strings and empty
 * values.
 */
import { expect, test } from "vitest";
import { show } from "../../../../shell/testing/showScreen";
import { DealPrice } from ".";

// The two prices are separate texts with nothing between them, so 1,803 and 1,352.50 read as one
// run.
test.each<[originalPrice: unknown, price: unknown, text: string]>([
  [1803, 1352.5, "1,8031,352.50"],
  ["1,803.00", "1352", "1,8031,352"],
  ["0.00", "", ""],
])("a deal of %j for %j says %j", async (originalPrice, price, text) => {
  const { container } = await show(<DealPrice {...({ originalPrice, price } as object)} />);
  expect(container.textContent).toBe(text);
});
