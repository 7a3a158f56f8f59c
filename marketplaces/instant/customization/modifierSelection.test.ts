/*
 * Checks the pure functions behind the choice of modifiers: pressing codes, reading them back in
 * group order, and beginning from a line of the cart.
 */
import { expect, test } from "vitest";
import { choose, isComplete, modifiersIn, type Selection, selectionOf } from "./modifierSelection";

const group = (modifierGroup: string, minSelection: number, maxSelection: number) => ({
  modifierGroup,
  minSelection,
  maxSelection,
  modifiers: ["a", "b", "c"].map((code) => ({ modifierCode: `${modifierGroup}-${code}` })),
});
/**
 * One group that takes exactly one, one that may stay empty, and one that needs two or three.
 */
const [cut, extras, pair] = [group("cut", 1, 1), group("extras", 0, 1), group("pair", 2, 3)];
const groups = [cut, extras, pair];

// The last column is false throughout, as the presses of a row stay within one group and at least
// one other that needs an answer remains empty.
test.each([
  ["the only answer stays where it is pressed again", cut, ["cut-a", "cut-a"], ["cut-a"], false],
  ["another takes its place", cut, ["cut-a", "cut-b"], ["cut-b"], false],
  ["what may be left out can be taken back, and leaves nothing", extras, ["extras-a", "extras-a"], [], false],
  [
    "several stay in the order in which they were chosen",
    pair,
    ["pair-c", "pair-a"],
    ["pair-c", "pair-a"],
    false,
  ],
])("%s", (_, one, presses, expected, isReady) => {
  const selection = presses.reduce<Selection>((chosen, code) => choose(chosen, one, code), {});
  expect(modifiersIn(groups, selection)).toEqual(expected);
  // A group whose last code is taken back must lose its key, not keep an empty list.
  expect(Object.keys(selection)).toHaveLength(expected.length > 0 ? 1 : 0);
  expect(isComplete(groups, selection)).toBe(isReady);
});

test("a line of the cart begins with its choices, without those that are no more", () => {
  // "gone" is in no group and is dropped. The optional extras may be missing, so one cut and two
  // of the pair are complete, whereas one of the pair isn't.
  const selection = selectionOf(groups, ["pair-a", "gone", "cut-b", "pair-c"]);
  expect(selection).toEqual({ cut: ["cut-b"], pair: ["pair-a", "pair-c"] });
  expect(isComplete(groups, selection)).toBe(true);
  expect(isComplete(groups, selectionOf(groups, ["cut-b", "pair-a"]))).toBe(false);
});
