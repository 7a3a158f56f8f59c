/*
 * Checks which steps the short timeline keeps and when an order counts as express. The helpers
 * build bare steps from keys, and only the key "now" carries a filled status, which makes it the
 * current step.
 */
import { expect, test } from "vitest";
import { isOnExpressWay, shortTimeline } from "./steps";

const here = { status: { highStatus: "Here" } };
const steps = (...keys: string[]) => keys.map((key) => ({ key, ...(key === "now" && here) }));

// The case with an empty status object shows that a status must have members to mark the current
// step: a is kept as the first step only, and now is still found.
test.each([
  ["the only step once", steps("now"), ["now"]],
  ["first and last where the first is current", steps("now", "b", "c"), ["now", "c"]],
  ["first and last where the last is current", steps("a", "b", "now"), ["a", "now"]],
  ["first and last where none is current", steps("a", "b", "c"), ["a", "c"]],
  ["the current one between them", steps("a", "b", "now", "d", "e"), ["a", "now", "e"]],
  [
    "the only one that says how the order stands",
    [{ key: "a", status: {} }, ...steps("b", "now", "d")],
    ["a", "now", "d"],
  ],
  ["nothing", [], []],
])("a short timeline shows %s", (_, timeline, shown) => {
  expect(shortTimeline(timeline).map(({ key }) => key)).toEqual(shown);
});

// Each false case changes one thing in the first: the current step is delivered, there is an item
// number, or the type is missing.
test.each([
  [{ type: "dartex", timeline: steps("now") }, true],
  [{ type: "dartex", timeline: [{ key: "delivered", ...here }] }, false],
  [{ type: "dartex", itemNr: "I1", timeline: steps("now") }, false],
  [{ timeline: steps("now") }, false],
])("an express order is followed as one until it is there: %o", (order, isExpress) => {
  expect(isOnExpressWay(order)).toBe(isExpress);
});
