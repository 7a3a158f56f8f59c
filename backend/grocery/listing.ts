/*
 * Answers grocery shelves, searches and the home page with hits, facets and navigation. The
 * general search finds the products, which are split into batches; the grocery filters, the price
 * order and the paging then work on batches, so one product can fill several places. Facets and
 * pills look at the search result with their own filter left out, so that the alternatives to a
 * choice stay visible. The other two exported functions wrap the main one: one moves category and
 * brand into the filters first, the other adds the home page's rows afterwards.
 */
import type { CatalogListing, CatalogSearchQuery } from "../../src/catalog/CatalogPageData";
import { brands } from "../catalog/brands";
import { find } from "../catalog/find";
import { type Category, categories, departments } from "../catalog/products";
import { codes, type Query, readQuery, writeAddress } from "../catalog/query";
import { type Call, type Fields, isRecord } from "../http";
import { isMember } from "../membership/members";
import type { StaticPage } from "../pages/records";
import type { Words } from "../words";
import { choices, partners } from "./choices";
import { batchesOf, type Goods, pricesOf } from "./goods";
import { groceryHitOf } from "./hits";

/**
 * Follows the order of the departments, not of the codes named here. The category route shows the
 * same list.
 */
export const aisles = departments.filter(({ code }) => ["fresh", "pantry", "treats", "care"].includes(code));

type Test = (goods: Goods) => boolean;

/**
 * A value that can't be read as a number gives the fallback, so it doesn't filter. Null needs its
 * own check because Number(null) is 0, and as an upper bound that would hide whatever costs
 * something. A 0 that was really sent is kept.
 */
const priceBound = (value: unknown, fallback: number): number =>
  value === undefined || value === null || value === "" || Number.isNaN(Number(value))
    ? fallback
    : Number(value);

/** Shelves within a department that is named as well narrow it down. */
function shelvesIn(value: unknown): string[] {
  const asked = codes(value).filter((code) => categories.has(code));
  // Asked for a department and one of its shelves, this set holds the department's code, and the
  // filter below drops it, leaving the shelf. A department asked for alone stays. One without a
  // parent adds undefined, which equals no code.
  const parents = new Set(asked.map((code) => categories.get(code)?.parent?.code));
  return asked.filter((code) => !parents.has(code));
}

/** What the customer pays for one. */
const priceFor = (call: Call) => (goods: Goods) => pricesOf(goods, call.country, isMember(call)).now;

/** What is asked of the goods, filter by filter. Pills name a filter beside the others, and sheets below them. */
function testsOf(f: Fields, call: Call): Record<string, Test | undefined> {
  // The keys of the result matter: the facets name a filter by the same key to have it skipped.
  const dynamic = isRecord(f.dynamicFilters) ? f.dynamicFilters : {};
  const [shelves, makers, sellers] = [shelvesIn(f.category), codes(f.brand), codes(f.partner)];
  const [least, most] = [priceBound(f.priceMin, 0), priceBound(f.priceMax, Number.POSITIVE_INFINITY)];
  const tests: Record<string, Test | undefined> = {
    // Looking at the parent, too, lets a department take in the goods on its shelves.
    category: ({ product: { category } }) =>
      shelves.some((code) => code === category.code || code === category.parent?.code),
    brand: ({ product }) => makers.includes(product.brand),
    partner: (goods) =>
      partners.some(({ code, test }) => sellers.includes(code) && test(goods, call.country)),
    // Both bounds are inclusive and are held against what this customer pays, so a member and a
    // guest can get different goods for the same range.
    price: (goods) => {
      const now = priceFor(call)(goods);
      return now >= least && now <= most;
    },
  };
  // With nothing chosen these tests would turn down every item, as some and includes find nothing
  // in an empty list. Undefined marks a filter as not asked for, and passing skips it.
  if (shelves.length === 0) tests.category = undefined;
  if (makers.length === 0) tests.brand = undefined;
  if (sellers.length === 0) tests.partner = undefined;
  for (const { code, options } of choices) {
    // Choices from the pills and from the sheet are joined. Within one filter a single matching
    // option is enough, while different filters must all be met.
    const chosen = [...codes(f[code]), ...codes(dynamic[code])];
    const asked = options.filter((option) => chosen.includes(option.code));
    if (asked.length > 0) tests[code] = (goods) => asked.some(({ test }) => test(goods, call.country));
  }
  return tests;
}

function facetsOf(without: (filter: string) => Goods[], call: Call) {
  const { language } = call;
  const counted = <Entry extends { code: string }>(
    entries: Entry[],
    test: (entry: Entry) => Test,
    among: Goods[],
  ) =>
    entries.flatMap((entry) => {
      // An option that matches nothing is left out, not shown with a count of 0.
      const count = among.filter(test(entry)).length;
      return count ? [{ ...entry, count }] : [];
    });
  const named = (name: Words) => name[language];

  const anywhere = without("category");
  // Goods are counted at their own category and at its parent, so a department's count includes
  // its shelves.
  const node = ({ code, name, children }: Category): object => ({
    code,
    name: named(name),
    id_category: code,
    count: anywhere.filter(({ product: { category } }) =>
      [category.code, category.parent?.code].includes(code),
    ).length,
    children: children.map(node),
  });
  const makers = without("brand");
  // This can be empty, and the length check below is needed then: Math.min and Math.max of nothing
  // give Infinity and -Infinity.
  const prices = without("price").map(priceFor(call));
  // Leaves the test function behind, so that only a code and a name in one language go into the
  // answer.
  const option = ({ code, name }: { code: string; name: Words }) => ({ code, name: named(name) });

  // Facet names stay in both languages up to the closing map, which picks one; a new facet has to
  // bring such a pair.
  return [
    {
      code: "category",
      name: { en: "Category", ar: "الفئة" },
      data: [
        {
          code: "groceries",
          name: "",
          id_category: "groceries",
          count: anywhere.length,
          children: aisles.map(node),
        },
      ],
    },
    {
      code: "price",
      name: { en: "Price", ar: "السعر" },
      data: prices.length > 0 ? { min: Math.min(...prices), max: Math.max(...prices) } : [],
    },
    {
      code: "brand",
      name: { en: "Brand", ar: "العلامة التجارية" },
      data: counted(
        [...new Set(makers.map(({ product }) => product.brand))].map((code) => ({
          code,
          name: brands[code]?.[language] ?? code,
        })),
        ({ code }) =>
          ({ product }) =>
            product.brand === code,
        makers,
      ),
    },
    ...[{ code: "partner", name: { en: "Sold by", ar: "البائع" }, options: partners }, ...choices].map(
      ({ code, name, options }) => ({
        code,
        name,
        data: counted(
          options.map(option),
          (entry) => (goods) =>
            options.some(({ code, test }) => code === entry.code && test(goods, call.country)),
          without(code),
        ),
      }),
    ),
  ].map(({ name, ...facet }) => ({ ...facet, name: named(name) }));
}

/** The shelves next door, and pills for what most people narrow this one by. */
function navigationOf(f: Fields, isSorted: boolean, without: (filter: string) => Goods[], call: Call) {
  // Only the first shelf asked for leads the navigation.
  const [shelf] = shelvesIn(f.category);
  const chosen = categories.get(shelf ?? "");
  // On a shelf the neighbours are its parent's children; on a department they are its own.
  const main = chosen?.parent ?? chosen;
  // What was chosen in a sheet is changed there, too.
  if (!main || isSorted || isRecord(f.dynamicFilters) || f.priceMax) return undefined;
  const { language } = call;
  const isChosen = (code: string, value: string) => codes(f[code]).includes(value);
  const makers = [...new Set(without("brand").map(({ product }) => product.brand))];
  return {
    mainCategory: { code: main.code, name: main.name[language] },
    subCategories: main.children.map(({ code, name }) => ({
      code,
      name: name[language],
      isSelected: code === chosen?.code,
    })),
    navPills: [
      choices.flatMap(({ code, options }) =>
        options
          .filter(({ test }) => without(code).some((goods) => test(goods, call.country)))
          .map((option) => ({
            code,
            name: option.name[language],
            data: option.code,
            isSelected: isChosen(code, option.code),
          })),
      ),
      makers.map((maker) => ({
        code: "brand",
        name: brands[maker]?.[language] ?? maker,
        data: maker,
        isSelected: isChosen("brand", maker),
      })),
    ].filter((row) => row.length > 0),
  };
}

/** A shelf, a search or a selection of the grocer's, whether by its address or as the app asked for it. */
export function groceryListing(fields: Fields, call: Call) {
  const f = isRecord(fields.f) ? fields.f : {};
  const { sort, ...asked } = fields;
  // Filters, categories and brands are blanked for the search, because the tests below apply them.
  // If the search narrowed by them already, the facets couldn't count the goods behind other
  // choices.
  const query = readQuery({ ...asked, ...(sort ? { sort } : {}), f: {}, category: [], brand: [] });
  const shelves = shelvesIn(f.category);
  const goodsIn = (category: string[]): Goods[] =>
    find({ ...query, category }, call).products.flatMap(batchesOf);

  const tests = testsOf(f, call);
  const passing = (goods: Goods[], skipped?: string) =>
    goods.filter((one) =>
      Object.entries(tests).every(([name, test]) => name === skipped || !test || test(one)),
    );
  // Searched without a shelf, so that the category facet can count goods on the other shelves as
  // well.
  const everything = goodsIn([]);
  const without = (filter: string) => passing(everything, filter);

  const found = passing(goodsIn(shelves));
  if (query.sort.by === "price") {
    const turn = query.sort.dir === "desc" ? -1 : 1;
    const priceOf = priceFor(call);
    // Sorting in place is fine here, as filter made a new array and the one used for the facets
    // keeps its order. Goods of equal price stay in the order of the search.
    found.sort((one, other) => turn * (priceOf(one) - priceOf(other)));
  }
  // Pages count from 1: page 3 with a limit of 20 starts at 40, and the tiles' positions go on
  // from there.
  const start = (query.page - 1) * query.limit;
  const address: Query = { ...query, category: shelves, brand: codes(f.brand) };
  return {
    type: "catalog",
    canonical_url: writeAddress(address),
    hits: found
      .slice(start, start + query.limit)
      .map((goods, index) => groceryHitOf(goods, call, start + index)),
    nbHits: found.length,
    nbPages: Math.ceil(found.length / query.limit),
    search: {
      f,
      sort: (sort as CatalogSearchQuery["sort"]) ?? null,
      page: query.page,
      ...(query.q && { q: query.q }),
      ...(query.collection && { collection: query.collection }),
    },
    facets: facetsOf(without, call),
    categoryNavigationStructure: navigationOf(f, Boolean(sort), without, call),
    searchEngine: "zarn-find",
    analytics: { ed: { page: writeAddress(address) }, td: `find:${found.length}` },
  } satisfies CatalogListing;
}

/** The same by the parts of an address. */
export const groceryListingAt = (
  { category, brand, f, ...asked }: Fields,
  call: Call,
): ReturnType<typeof groceryListing> =>
  groceryListing({ ...asked, f: { ...(isRecord(f) ? f : {}), category, brand } }, call);

/** The shop's own rows, and below them everything that it sells. Its searches say where they began. */
export function groceryHome(fields: Fields, { data, searchPlaceholderConfig }: StaticPage, call: Call) {
  // The listing is spread first, so the address and the search below replace its own, the search
  // keeping its fields and gaining home.
  const listing = groceryListing(fields, call);
  return {
    ...listing,
    canonical_url: "/",
    search: { ...listing.search, home: true },
    cms: { data },
    searchPlaceholderConfig,
  };
}
