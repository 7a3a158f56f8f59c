/*
 * Checks how `wire.pageOf` finds the last page.
 */
import { expect, test } from "vitest";
import { wire } from "./wire";

test("only a page that isn't full is the last one, and an empty entry takes a place", () => {
  // One null and 19 transfers make 20, a full page, though only 19 entries are left of it.
  const full = [null, ...Array.from({ length: 19 }, (_, index) => ({ transferCode: `TR${index}` }))];
  expect(wire.pageOf(full, 1)).toMatchObject({ entries: full.slice(1), totalPages: undefined });
  expect(wire.pageOf(full.slice(1), 2).totalPages).toBe(2);
  expect(wire.pageOf(null, 3)).toEqual({ entries: [], totalPages: 3 });
});
