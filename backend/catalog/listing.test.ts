// @vitest-environment node
import { expect, test } from "vitest";
import type { CatalogListing, CatalogSearchQuery } from "../../src/catalog/CatalogPageData";
import { ask } from "../testing";

/**
 * Opens a listing by its address, the way a page does, while the next helper posts the query as a
 * body.
 */
const open = async (path: string): Promise<CatalogListing> =>
  (await ask(`/_svc/catalog/api/v3/u${path}`)).data;
const search = async (body: CatalogSearchQuery): Promise<CatalogListing> =>
  (await ask("/_svc/catalog/api/v3/search", { method: "POST", body })).data;
/**
 * Keeps the order of the hits, so comparing two of these lists checks sorting as well as content.
 */
const offers = ({ hits }: CatalogListing) => hits?.map(({ offer_code }) => offer_code);

// The cases cover what an address can easily lose: several values for one filter, an ampersand in
// the words, and price ranges open at one end.
test.each<CatalogSearchQuery>([
  { category: ["mobiles"], brand: ["velqor", "numbrio"], sort: { by: "price", dir: "desc" } },
  { collection: "deals", category: ["women"], f: { colour: ["blue"], size: ["M", "L"] } },
  { q: "5G & smartphone", f: { price: { min: "300", max: "" }, product_rating: { min: 4 } } },
  { store: "velqor", f: { fulfillment: "express", price: { min: "", max: "900" } } },
])("the address of %j opens the same listing again", async (query) => {
  // Two empty listings would also be equal, so there must be hits before the comparison means
  // anything.
  const found = await search(query);
  expect(found.nbHits).toBeGreaterThan(0);
  expect(offers(await open(found.canonical_url ?? ""))).toEqual(offers(found));
});

test.each([
  ["smartfone", "smartphone"],
  ["hedphones", "headphones"],
  ["هاتق", "هاتف"],
])("%s finds %s", async (typed, meant) => {
  const found = await search({ q: typed });
  expect(found.nbHits).toBeGreaterThan(0);
  // The misspelt word must bring the same offers in the same order as the right one, not merely
  // some results.
  expect(offers(found)).toEqual(offers(await search({ q: meant })));
});

const food = "/_svc/mp-food-api-catalog/api";
const restaurants = async (address: string, body?: object): Promise<CatalogListing> => {
  const asked = body ? { method: "POST", body } : {};
  return (await ask(`${food}${address}`, { headers: { "x-experience": "food" }, ...asked })).data;
};
/**
 * Results without an outlet code add nothing, so lists that mix restaurants with other entries can
 * be read too.
 */
const codesIn = ({ results }: CatalogListing) => results?.flatMap(({ outletCode }) => outletCode ?? []) ?? [];

test("the food home lists every restaurant once, and becomes a plain list when it is narrowed", async () => {
  const home = await restaurants("/");
  const seen = codesIn(home);
  // The home itself served as page one, so the loop starts at 2; with three pages it asks for 2
  // and 3.
  for (let page = 2; page <= (home.nbPages ?? 0); page++) {
    seen.push(...codesIn(await restaurants("/search", { ...home.search, page })));
  }
  // Both checks are needed: the set finds a restaurant left out, the length one listed twice.
  // Thirty codes with one repeated in place of another pass the second and fail the first.
  expect(new Set(seen).size).toBe(home.nbHits);
  expect(seen).toHaveLength(home.nbHits ?? 0);

  const narrow = await restaurants("/search", { ...home.search, f: { radio: ["free-delivery"] } });
  expect(narrow.results?.every(({ type }) => type === "outlet")).toBe(true);
  expect(codesIn(await restaurants(narrow.canonical_url ?? ""))).toEqual(codesIn(narrow));
});

test("a search for a dish brings other restaurants with each page", async () => {
  const first = await restaurants("/search?q=chicken");
  expect(first.search?.type).toBe("dish");
  // Several results may belong to one restaurant, so its code is sent only once.
  const known = [...new Set(codesIn(first))];
  const next = await restaurants("/search", { ...first.search, page: 2, excludeOutletCodes: known });
  expect(codesIn(next).filter((code) => known.includes(code))).toEqual([]);
});
