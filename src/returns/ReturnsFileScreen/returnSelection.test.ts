/*
 * Checks the rules of the selection helpers without any screen: when a selection may be filed,
 * what choosing a reason resets, and how items that are no longer offered drop out. Each case
 * builds its selection through select and change, as the screen does.
 */
import { expect, test } from "vitest";
import { change, entriesOf, isComplete, offered, type Selection, select } from "./returnSelection";

const plain = { code: "mind", name: "Changed my mind" };
const broken = {
  code: "broken",
  name: "Broken",
  subReasonList: [
    { code: "dead", name: "Dead" },
    { code: "other", name: "Other", isNoteMandatory: true },
  ],
};
/**
 * The first sub-reason needs no note, the second does.
 */
const [dead, other] = broken.subReasonList;
const withBroken = select({}, "1", broken);

// Each item must be complete by itself, and one item at least must be chosen. A note counts by its
// length without trimming, so a single blank is enough.
test.each<[string, Selection, boolean]>([
  ["nothing is chosen", {}, false],
  ["a reason without sub-reasons", select({}, "1", plain), true],
  ["a sub-reason is missing", withBroken, false],
  ["one item of two is incomplete", select(withBroken, "2", plain), false],
  ["a sub-reason", change(withBroken, "1", { selectedSubReason: dead }), true],
  ["a needed note is missing", change(withBroken, "1", { selectedSubReason: other }), false],
  ["a note of one blank", change(withBroken, "1", { selectedSubReason: other, note: " " }), true],
])("%s", (_case, selection, expected) => {
  expect(isComplete(selection)).toBe(expected);
});

// select puts an empty sub-reason and an empty note in place of the old ones, and entriesOf turns
// both into null.
test("the same reason chosen again begins without sub-reason and note", () => {
  const told = change(withBroken, "1", { selectedSubReason: other, note: "It hums" });
  expect(entriesOf(told)).toMatchObject([{ subReasonCode: "other", note: "It hums" }]);
  expect(entriesOf(select(told, "1", broken))).toEqual([
    { itemId: "1", reasonCode: "broken", hasCustomerConsent: true, subReasonCode: null, note: null },
  ]);
});

test("what a newer list no longer offers is not filed", () => {
  const both = select(select({}, "1", plain), "2", plain);
  expect(entriesOf(offered(both, [{ itemId: "2" }]))).toMatchObject([{ itemId: "2" }]);
});
