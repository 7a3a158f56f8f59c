/*
 * Checks when a row keeps its record and when it gets another, by drawing the hooks again with
 * newly built but equal sections. `toBe` tells whether a record is the same object, `toEqual` only
 * whether it says the same, and the tests rest on that difference.
 */
import { renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import type { CmsSection } from "./CmsPage";
import { usePageRows, useRows, useRowsAt } from "./useRows";

/** As another answer brings it. */
const section = (...names: string[]): CmsSection => ({
  position: "top",
  modules: names.map((type) => ({ type })),
});

test("a row keeps its record while its screen shows it, wherever it stands, and two alike have two", () => {
  const { result, rerender } = renderHook(({ sections }) => usePageRows(sections, 1), {
    initialProps: { sections: [section("a", "a", "b")] },
  });
  const [first, second, third] = result.current;
  expect(first).not.toBe(second);
  rerender({ sections: [section("new", "b", "a", "a")] });
  // Each number is the row's former place: "new" had none, "b" was third, and the two "a" rows
  // keep their order as 0 and 1.
  expect(result.current.map((row) => [first, second, third].indexOf(row))).toEqual([-1, 2, 0, 1]);
  const { current } = result;
  rerender({ sections: [section("new", "b", "a", "a")] });
  // An equal answer gives back the very same array, so nothing that depends on it runs again.
  expect(result.current).toBe(current);
});

// The number of sections serves as `listKey` here, so going from one to two makes another list,
// and even the equal row "a" gets a new record.
test("another list begins anew, and so does each screen with what lies in the store", () => {
  const { result, rerender } = renderHook(
    (sections: CmsSection[]) => usePageRows(sections, sections.length),
    {
      initialProps: [section("a")],
    },
  );
  const [row] = result.current;
  rerender([section("a"), section("b")]);
  expect(result.current[0]).toEqual(row);
  expect(result.current[0]).not.toBe(row);

  const stored = [{ type: "a" }];
  // Two separate hooks over one stored array stand for two screens; each copies the rows for
  // itself.
  const [one, other] = [1, 2].map(() => renderHook(() => useRows(stored)).result.current);
  expect(one).toEqual(other);
  expect(one?.[0]).not.toBe(other?.[0]);
});

test("a row of one position stays the same when others change", () => {
  const below = { ...section("c"), position: "bottom" };
  const { result, rerender } = renderHook((page: { data: CmsSection[] }) => useRowsAt(page), {
    initialProps: { data: [section("a"), below] },
  });
  const [row] = result.current("bottom");
  // The bottom row moves from index 1 to 2 among all rows, yet keeps its record.
  rerender({ data: [section("a", "b"), { ...section("c"), position: "bottom" }] });
  expect(result.current("bottom")[0]).toBe(row);
  expect(result.current("top").map(({ type }) => type)).toEqual(["a", "b"]);
  expect(result.current("middle")).toEqual([]);
});
