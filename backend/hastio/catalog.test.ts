// @vitest-environment node
import { expect, test } from "vitest";
import type { HTProductData } from "../../marketplaces/hastio/catalog/HTProductData";
import type { HTStoreData } from "../../marketplaces/hastio/catalog/HTStoreData";
import type {
  HTContentEntry,
  HTContentSearchData,
  HTGroupedStore,
  HTSuggestion,
} from "../../marketplaces/hastio/catalog/HTWidgetData";
import { ask } from "../testing";

/**
 * Asks in English for the Emirates unless told otherwise. The type parameter only names the
 * expected entries; nothing checks them, so each test has to ask for the type that fits its query.
 */
async function search<Entry = HTContentEntry>(query: string, locale = "en-ae") {
  const headers = { "x-locale": locale, "x-mp": "rerududire" };
  const answer = await ask(`/v2/content/search?${query}`, { headers });
  return answer.data as HTContentSearchData<Entry>;
}

/**
 * Takes stores from the list alone. The home's carousels repeat some of them in an entry without
 * this type, which would spoil the count of distinct stores.
 */
const storesIn = ({ results = [] }: HTContentSearchData) =>
  results.flatMap((entry) => (entry.type === "searchQueryResults" ? (entry.results as HTStoreData[]) : []));

test("the home lists every store once, page by page, the open ones first", async () => {
  const [first, second, beyond] = [
    await search("type=store&page=1&limit=30"),
    await search("type=store&page=2&limit=30"),
    await search("type=store&page=3&limit=30"),
  ];
  // Two pages of 30 mean between 31 and 60 stores. A page past the end has no entries at all, not
  // an entry with an empty list.
  expect([first.nbPages, first.search?.page, second.search?.page, beyond.results]).toEqual([2, 1, 2, []]);
  const stores = [...storesIn(first), ...storesIn(second)];
  expect(new Set(stores.map(({ storeCode }) => storeCode)).size).toBe(stores.length);
  expect(stores[0]?.operationality?.isOperational).toBe(true);
  const codes = stores.map(({ operationality }) => operationality?.operationalStatusCode);
  // Sorted because only the presence of these three at the end matters, not their order.
  expect(codes.slice(-3).sort()).toEqual(["busy", "closed", "not_serviceable"]);
  // A customer with nothing to order again gets five rows, so losing one of them fails here.
  expect(first.results?.[0]?.modules?.length).toBeGreaterThan(4);
});

test("a store has shelves, and goods on each of them", async () => {
  const [store] = (await search<HTStoreData>("type=page&f[store_code]=noor-corner", "ar-ae")).results ?? [];
  expect(store).toMatchObject({
    name: "بقالة نور",
    serviceabilityInfo: { distanceUnit: "كم" },
    minOrder: 30,
  });
  const [egyptian] =
    (await search<HTStoreData>("type=page&f[store_code]=noor-corner", "en-eg")).results ?? [];
  // The same store asks for 30 in the Emirates and 150 in Egypt, which shows the minimum being
  // converted by country.
  expect(egyptian?.minOrder).toBe(150);
  const page = await search("type=super_category&f[store_code]=noor-corner");
  const shelves = page.results?.find(({ type }) => type === "searchQueryResults")?.results ?? [];
  for (const shelf of shelves) {
    const code = "superCategoryCode" in shelf ? shelf.superCategoryCode : "";
    const query = `type=product&f[store_code]=noor-corner&f[super_category_code]=${code}&limit=10`;
    // At least four goods are wanted on each shelf.
    expect((await search<HTProductData>(query)).results?.length).toBeGreaterThan(3);
  }
});

test("a search finds goods by their names, in one store or in all", async () => {
  const { results: found = [] } = await search<HTGroupedStore>("type=grouped_product&q=apples");
  expect(found.length).toBeGreaterThan(2);
  // Only the first good is checked, as goods with a matching name are sorted ahead of those that
  // merely fit.
  for (const { products = [] } of found) expect(products[0]?.name).toMatch(/apple/i);
  // The word is left unfinished on purpose, since suggestions must come while it is being typed.
  const { results: words = [] } = await search<HTSuggestion>("type=suggest&q=appl&f[store_code]=palm-greens");
  expect(words.map(({ text }) => text)).toContain("Green Apples");
});
