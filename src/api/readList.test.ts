/*
 * Pins down how `readList` treats null, as a whole list and inside one, and what makes it throw.
 */
import { expect, test } from "vitest";
import { readList } from "./readList";

test("null is an empty list, no list at all a failure", () => {
  expect(readList([{ id: 1, name: null }, null, { id: 2 }])).toEqual([{ id: 1 }, { id: 2 }]);
  expect(readList(null)).toEqual([]);
  expect(() => readList(undefined)).toThrow();
  expect(() => readList("<html>" as never)).toThrow();
});
