/*
 * Checks the two ways findCategories orders its result: by name without a query, and as in the
 * catalog with one.
 */
import { expect, test } from "vitest";
import { findCategories } from "./findCategories";

/**
 * Covers small and capital letters, Arabic, a leading digit and a missing name.
 */
const names = ["zoo", "عيد", undefined, "Baby", "3 wishes", "art"];
const categories = names.map((category_name) => ({ category_name }));
const found = (query: string) => findCategories(categories, query).map(({ category_name: name }) => name);

test("without a query they stand by name, Latin ones first", () => {
  expect(found("").slice(0, 3)).toEqual(["art", "Baby", "zoo"]);
  // A missing name counts as an empty text, so it comes first among the names that aren't Latin.
  expect(found("").slice(3)).toEqual([undefined, "3 wishes", "عيد"]);
});

test("a query keeps the catalog's order, and takes both cases", () => {
  expect([found("B"), found("a"), found("x")]).toEqual([["Baby"], ["Baby", "art"], []]);
});
