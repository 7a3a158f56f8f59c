/*
 * Checks how `pillSearch` changes a search when a pill is switched on or off, for categories,
 * brands, tags and other filters. Each row of the table gives a name, the pill, the search before
 * and after, and a marketplace where it isn't the usual one.
 */
import { afterEach, expect, test } from "vitest";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../../marketplace/MarketplaceContext";
import type { CatalogNavPill, CatalogSearchQuery } from "../../CatalogPageData";
import { pillSearch } from "./pillSearch";

// The marketplace is shared by the whole module, so a row that changes it would otherwise affect
// later tests.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * A pill for "a" of the colour filter; `more` overrides either.
 */
const a = (more: Partial<CatalogNavPill>): CatalogNavPill => ({ code: "a", filter: "colour", ...more });
const on = { isSelected: true };
const single = { isSingleSelection: true, parentCode: "p" };

// Categories replace each other, while brands and colours add up. Taking "a" back empties `["a",
// "b"]` but turns `["b", "a"]` into `["a"]`. A single-selection pill puts its parent before itself
// and leaves the parent when switched off.
test.each<[string, CatalogNavPill, CatalogSearchQuery, CatalogSearchQuery, MarketplaceKey?]>([
  ["category on", a({ filter: "category" }), { category: ["b"] }, { category: ["a"] }],
  ["category off", a({ filter: "category", ...on }), { category: ["a", "b"] }, { category: [] }],
  ["category further down", a({ filter: "category", ...on }), { category: ["b", "a"] }, { category: ["a"] }],
  [
    "instant category",
    a({ filter: "category" }),
    { category: ["b"] },
    { category: ["b"], f: { category: ["a"] } },
    "zarninstant",
  ],
  ["brand on", a({ filter: "brand" }), { brand: ["b"] }, { brand: ["b", "a"] }],
  ["brand off", a({ filter: "brand", ...on }), { brand: ["a", "b"] }, { brand: ["b"] }],
  ["tag on", a({ filter: "tags" }), {}, { tags: ["a"] }],
  ["colour on", a({}), { f: { size: ["M"] } }, { f: { size: ["M"], colour: ["a"] } }],
  ["a number off", a({ code: 7 as never, ...on }), { f: { colour: [7, "a"] } }, { f: { colour: ["a"] } }],
  ["colour off", a(on), { f: { colour: ["b", "a"] } }, { f: { colour: ["b"] } }],
  ["one of a kind on", a(single), { f: { colour: ["x", "y"] } }, { f: { colour: ["p", "a"] } }],
  ["one without a parent", a({ ...single, parentCode: "" }), {}, { f: { colour: ["a"] } }],
  ["one of a kind off", a({ ...single, ...on }), { f: { colour: ["p", "a"] } }, { f: { colour: ["p"] } }],
])("%s", (_, pill, before, after, marketplace = "zarn") => {
  Marketplace._selectedMarketplace = marketplace;
  // `q` and `page` are added on both sides to show that they pass through unchanged. `toEqual`
  // ignores keys that are undefined, so a leftover undefined filter would not fail a row.
  expect(pillSearch({ q: "tv", page: 3, ...before }, pill)).toEqual({ q: "tv", page: 3, ...after });
});
