/*
 * Checks the cart helpers of the daily marketplace: how lines are gathered into delivery groups,
 * how a line gets its key and when the countdown of a deal runs.
 */
import { afterEach, expect, test, vi } from "vitest";
import { DailyUtil } from "./DailyUtil";

const { getCartItemGroups, getCartItemKey, isValidDealTimer } = DailyUtil;
// The countdown cases stop the clock, which must not carry over into other tests.
afterEach(() => vi.useRealTimers());

test("lines are grouped by when they come, and coloured in the order in which they were met", () => {
  const line = (offerCode: string, deliverySlotGroupIx?: number, quantity = 1) => ({
    offerCode,
    deliverySlotGroupIx,
    quantity,
  });
  // Group 2 is met first and gets colour 0, yet comes last once sorted; its count is 2 + 3 = 5.
  // Lines `e`, `f` and `g` have no usable number and drop out of the result.
  const groups = getCartItemGroups([
    line("a", 2, 2),
    line("b", 0),
    line("c", 2, 3),
    line("d", 1),
    line("e"),
    line("f", -1),
    line("g", null as never),
  ]);
  expect(
    groups.map(({ items, ...group }) => ({ ...group, items: items.map((one) => one.offerCode) })),
  ).toEqual([
    { deliverySlotGroupIx: 0, count: 1, colorIndex: 1, items: ["b"] },
    { deliverySlotGroupIx: 1, count: 1, colorIndex: 2, items: ["d"] },
    { deliverySlotGroupIx: 2, count: 5, colorIndex: 0, items: ["a", "c"] },
  ]);
});

test.each([
  [{ offerCode: "X1", deliverySlotGroupIx: 0 }, "cart-X1-0"],
  [{ bundleCode: "B7", deliverySlotGroupIx: 2 }, "cart-B7-2"],
  [undefined, undefined],
])("the key of %j is %s", (item, key) => expect(getCartItemKey(item)).toBe(key));

test.each([
  ["2026-01-01T10:00:01Z", true],
  ["2026-01-01T10:00:01", true],
  ["2026-01-01T12:00:01+04:00", false],
  // It began earlier in this very second.
  ["2026-01-01T10:00:00.200Z", true],
  [Date.UTC(2026, 0, 1, 10, 0, 59), true],
  ["soon", false],
  ["", false],
  [null, false],
])("at ten o'clock a countdown to %s runs: %s", (end, runs) => {
  // The clock stands half a second past ten, so an end at `10:00:00.200Z` has already gone by and
  // still has to count as running. `12:00:01+04:00` is 08:00:01 in UTC, long over.
  vi.useFakeTimers({ now: Date.UTC(2026, 0, 1, 10, 0, 0, 500) });
  expect(isValidDealTimer(end)).toBe(runs);
});
