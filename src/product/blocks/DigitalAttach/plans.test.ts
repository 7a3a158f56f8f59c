/*
 * Checks how a press changes the selection and which price counts as the lowest.
 */
import { expect, test } from "vitest";
import { lowestPriceOf, togglePlan } from "./plans";

// In turn: a first choice, a choice taken back, and a plan replaced while another group keeps its
// own.
test.each([
  [{}, "1y", { protection: "1y" }],
  [{ protection: "1y" }, "1y", {}],
  [{ care: "c", protection: "1y" }, "2y", { care: "c", protection: "2y" }],
])("after %j a press on plan %s leaves %j", (selected, plan, left) => {
  // The copy proves that togglePlan leaves the selection it was given unchanged.
  const before = structuredClone(selected);
  expect(togglePlan(selected, "protection", plan)).toEqual(left);
  expect(selected).toEqual(before);
});

// Zero wins only where nothing is paid for, and prices written as text with a thousands comma
// count too.
test.each<[prices: [price?: number, salePrice?: number | null][], lowest: number]>([
  [[[50], [30]], 30],
  [
    [
      [30, null],
      [40, 25],
    ],
    25,
  ],
  [[[20], [0], [30]], 20],
  [[[50, 0], [60]], 60],
  [[[0], []], 0],
  [[["1,250.50" as never], ["1,300" as never]], 1250.5],
  [[], 0],
])("plans for %j cost from %d", (prices, lowest) => {
  const options = prices.map(([price, sale_price], index) => {
    const code = String(index);
    return { sku: code, offer_code: code, price, sale_price };
  });
  // Splitting the plans makes the lowest price hold across groups, empty ones included.
  const groups = [
    { code: "a", options: options.slice(0, 1) },
    { code: "b", options: options.slice(1) },
  ];
  expect(lowestPriceOf(groups)).toBe(lowest);
});
