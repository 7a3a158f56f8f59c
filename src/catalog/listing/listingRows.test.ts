/*
 * Checks how a flat list of hits becomes the rows of a listing: cutting it by width, slipping one
 * box in among the tiles, then putting filter cards between the finished rows. The hits are bare
 * skus, since these steps count and slice tiles without looking inside them.
 */
import { expect, test } from "vitest";
import type { MidRollFilterInfo } from "../CatalogPageData";
import { getProductBoxRows, getProductBoxRowsAndFilters, isFilterRow, tilesOf } from "./listingRows";

const hits = (count: number) => Array.from({ length: count }, (_, index) => ({ sku: String(index) }));

// The last row may be short: ten hits at four in a row round up to three rows of 4, 4 and 2.
test.each([
  [4, [4, 4, 2]],
  [1, Array(10).fill(1)],
])("ten hits, %i in a row", (perRow, lengths) => {
  expect(getProductBoxRows(hits(10), perRow).map(({ rowData }) => rowData.length)).toEqual(lengths);
});

// The position is the number of hits that stand before the box, and 1 where none is given. A box
// without members adds nothing, and an empty listing stays empty even with a box.
test("the other marketplace's box stands before the hit at its place", () => {
  const box = { position: 2, title: "Now" };
  expect(tilesOf(hits(3), box)[2]).toBe(box);
  expect(tilesOf(hits(3), { title: "Now" })[1]).toEqual({ title: "Now" });
  expect(tilesOf(hits(3), {})).toHaveLength(3);
  expect(tilesOf([], box)).toEqual([]);
});

const brand = (app_position?: number, filters?: MidRollFilterInfo["filters"]): MidRollFilterInfo => ({
  type: "brand",
  app_position,
  filters: filters ?? [{ filter: "a", text: "A" }],
});

// Twenty hits at four in a row make the rows 0 to 4, and a card never changes their rowIndex.
// Cards go in one after another, so a place counts the cards already there: after a card at 2 the
// rows read 0, card, 1, 2, and a card at 4 then lands between 1 and 2.
test.each<[string, MidRollFilterInfo[], (number | "card")[]]>([
  ["becomes the row of its number", [brand(3)], [0, 1, "card", 2, 3, 4]],
  ["may stand last", [brand(6)], [0, 1, 2, 3, 4, "card"]],
  ["is left out too far down", [brand(9)], [0, 1, 2, 3, 4]],
  ["is left out without a place", [brand()], [0, 1, 2, 3, 4]],
  ["counts the cards above it", [brand(2), brand(4)], [0, "card", 1, "card", 2, 3, 4]],
  ["is left out with an option without a text", [brand(2, [{ filter: "a", text: "" }])], [0, 1, 2, 3, 4]],
  ["needs options, unless it is a range", [{ type: "colour", app_position: 1 }], [0, 1, 2, 3, 4]],
  ["of prices needs none", [{ type: "price", app_position: 1 }], ["card", 0, 1, 2, 3, 4]],
])("a card %s", (_, filters, expected) => {
  const rows = getProductBoxRowsAndFilters(getProductBoxRows(hits(20), 4), filters, [], 4);
  expect(rows.map((row) => (isFilterRow(row) ? "card" : row.rowIndex))).toEqual(expected);
});

// The second card goes in at index 3, but one of the three rows above it is a card, so 4 * (3 - 1)
// gives 8 tiles.
test("a card tells how many tiles stand above it, what it offers, and has its filter at hand", () => {
  const facet = { code: "brand", data: [] };
  const rows = getProductBoxRowsAndFilters(getProductBoxRows(hits(20), 4), [brand(2), brand(4)], [facet], 4);
  expect(rows.filter(isFilterRow)).toMatchObject([
    { filterPosition: 4, midRollFilterOptions: { 1: "a" }, viewAllData: facet },
    { filterPosition: 8 },
  ]);
});
