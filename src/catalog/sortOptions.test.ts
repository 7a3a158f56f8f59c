/*
 * Checks which sort options three marketplaces offer, in order, and that an option turned into a
 * search and back keeps its id.
 */
import { afterEach, expect, test } from "vitest";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { getSortOptions, sortIdOf, sortOf } from "./sortOptions";

// The selection is shared by the whole module, so the last case would otherwise carry over into
// later tests.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

test.each<[MarketplaceKey, string[]]>([
  ["zarn", ["popularity", "price_desc", "price_asc", "new_arrivals_desc", "best_rating_desc"]],
  ["food", ["popularity", "delivery_time_asc", "price_desc", "price_asc"]],
  ["zarninstant", ["popularity", "price_desc", "price_asc"]],
])("the orders of %s, each of which is found again in the search that it makes", (marketplace, ids) => {
  Marketplace._selectedMarketplace = marketplace;
  const options = getSortOptions();
  expect(options.map(({ id }) => id)).toEqual(ids);
  // For example, price_desc becomes by "price" with dir "desc", and these two join into price_desc
  // again.
  expect(options.map((option) => sortIdOf(sortOf(option)))).toEqual(ids);
  expect(sortOf(options[0] as never)).toEqual({ by: "popularity" });
  expect(sortIdOf(undefined)).toBeUndefined();
});
