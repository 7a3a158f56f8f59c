/*
 * Answers the food listing: restaurants by kitchen, price level, offer or search words, and dishes
 * where no restaurant fits the search. foodListing reads the fields, find filters and sorts,
 * writeAddress gives the canonical address, and optionsOf describes the filters and which are
 * selected. readFoodAddress goes the other way, from an address to fields for foodListing, so a
 * filter name written by one must be known to the other.
 */
import type { CatalogListing, CatalogNavPill } from "../../src/catalog/CatalogPageData";
import { codes, type Query, readQuery } from "../catalog/query";
import { kitchenList, type Restaurant } from "../catalog/restaurants";
import type { Call, Fields } from "../http";
import type { Words } from "../words";
import { dishSections, homeSections, isCalled, outletSections, varied } from "./food";
import { searchPlaceholders } from "./pieces";
import type { CmsSection } from "./records";

/** What restaurants are chosen by, beside their kitchens. */
const offers: Record<string, { name: Words; test: (restaurant: Restaurant) => boolean }> = {
  deals: { name: { en: "With an offer", ar: "عليها عرض" }, test: ({ discount }) => discount > 0 },
  "free-delivery": {
    name: { en: "Free delivery", ar: "توصيل مجاني" },
    test: ({ fee }) => fee.AE.price === 0,
  },
  top: { name: { en: "Rated 4.5 and up", ar: "تقييم 4.5 فأعلى" }, test: ({ rating }) => rating >= 4.5 },
};

/**
 * The sorts on offer, also used to check the one named in an address. An entry without value keeps
 * the order of varied.
 */
const orders: {
  by: string;
  dir?: "asc" | "desc";
  name: Words;
  value?: (restaurant: Restaurant) => number;
}[] = [
  { by: "popularity", name: { en: "Most popular", ar: "الأكثر رواجًا" } },
  {
    by: "delivery_time",
    dir: "asc",
    name: { en: "Delivery time", ar: "وقت التوصيل" },
    value: ({ minutes }) => minutes,
  },
  { by: "price", dir: "asc", name: { en: "Cheapest first", ar: "الأرخص أولًا" }, value: ({ level }) => level },
  {
    by: "best_rating",
    dir: "desc",
    name: { en: "Best rated", ar: "الأعلى تقييمًا" },
    value: ({ rating }) => rating,
  },
];

const perPage = 12;
const levels = ["1", "2", "3"];

/**
 * The kitchen from the path and those from the tags count as one choice: "/pizza?tags=sushi" lists
 * both.
 */
const kitchensOf = ({ category }: Query, tags: string[]) => [...category, ...tags];

function find(query: Query, tags: string[]): Restaurant[] {
  const { q, f, sort } = query;
  const kitchens = kitchensOf(query, tags);
  const prices = codes(f.priceRange);
  // hasOwn keeps inherited names such as "constructor" from passing as offers. Unknown codes are
  // dropped and so filter nothing.
  const chosen = codes(f.radio).flatMap((code) => (Object.hasOwn(offers, code) ? (offers[code] ?? []) : []));
  // Kitchens and price levels each ask for one match, offers for all that are chosen. Where
  // nothing is chosen, that test lets every restaurant through.
  const found = varied.filter(
    (restaurant) =>
      (kitchens.length === 0 || kitchens.includes(restaurant.kitchen.code)) &&
      (prices.length === 0 || prices.includes(String(restaurant.level))) &&
      chosen.every(({ test }) => test(restaurant)) &&
      (!q || isCalled(restaurant.name, q) || isCalled(restaurant.kitchen.name, q)),
  );
  const value = orders.find(({ by }) => by === sort.by)?.value;
  // Ratings of 4.2 and 4.8, descending: -1 * (4.2 - 4.8) = 0.6, so the second goes first. Equal
  // values keep the order of varied, as sort is stable, and varied itself is untouched because
  // filter made a new array.
  const turn = sort.dir === "desc" ? -1 : 1;
  return value ? found.sort((one, other) => turn * (value(one) - value(other))) : found;
}

function optionsOf(query: Query, tags: string[], { language }: Call) {
  const sorts = orders.map(({ by, dir, name }) => ({
    name: name[language],
    sortBy: by,
    sortDir: dir,
    isSelected: by === query.sort.by,
  }));
  const kitchens = kitchenList.map(({ code, name }) => ({ code, name: name[language] }));
  const radios = Object.entries(offers).map(([code, { name }]) => ({ code, name: name[language] }));
  const words = (en: string, ar: string) => ({ en, ar })[language];
  const facet = { type: "tags", code: "tags", name: words("Kitchens", "المطابخ"), data: kitchens };
  const kitchenPills = kitchens.map(
    ({ code, name }): CatalogNavPill => ({
      id: `tags/${code}`,
      code,
      name,
      filter: "tags",
      type: "multiselect",
      isSelected: tags.includes(code),
    }),
  );
  const sortPill: CatalogNavPill = {
    id: "sort",
    code: "sort",
    type: "sort",
    name: words("Sort", "ترتيب"),
    filterName: words("Sort by", "الترتيب حسب"),
    data: sorts,
    isSelected: query.sort.by !== "popularity",
  };
  const offerPill: CatalogNavPill = {
    id: "radio",
    code: "radio",
    type: "radio",
    name: words("Offers", "العروض"),
    data: radios,
    isSelected: codes(query.f.radio).length > 0,
  };
  // The level codes are the strings that find compares with; level 2 is shown as two dollar signs.
  // The same lists of sorts, offers and kitchens serve the pills and the search options, so the
  // two cannot differ.
  return {
    facets: [facet],
    navPills: [sortPill, offerPill, ...kitchenPills],
    searchOptions: [
      { type: "sort", data: sorts },
      { ...facet, type: "multiselect" },
      {
        type: "priceRange",
        code: "priceRange",
        name: words("How dear", "مستوى الأسعار"),
        data: levels.map((code) => ({ code, name: "$".repeat(Number(code)) })),
      },
      { type: "radio", code: "offers", name: words("Offers", "العروض"), data: radios },
      { type: "navpill", data: kitchenPills },
    ],
  };
}

const listed = ["tags", "priceRange", "radio"];

/** The same restaurants at an address of their own: "/restaurants?tags=pizza,sushi&sort=delivery_time". */
function writeAddress({ q, category, sort, f }: Query, tags: string[], isHome: boolean): string {
  const [place] = category;
  // Empty values are left out, and so is the default sort. The tags pizza and sushi become
  // "tags=pizza%2Csushi", which URLSearchParams decodes back to a comma.
  const named = [
    ["q", q],
    ["sort", sort.by === "popularity" ? "" : sort.by],
    ["tags", tags.join()],
    ["priceRange", codes(f.priceRange).join()],
    ["radio", codes(f.radio).join()],
  ].flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []));
  // Search words win over a kitchen. A home with filters gets "/restaurants", so "/" stands for
  // the plain home alone, which foodListing relies on.
  const path = q ? "/search" : place ? `/${place}` : isHome && named.length === 0 ? "/" : "/restaurants";
  return named.length > 0 ? `${path}?${named.join("&")}` : path;
}

export function readFoodAddress(query: URLSearchParams): Fields {
  const filters = listed.flatMap((name) => {
    const value = query.get(name);
    return value ? [[name, value.split(",")]] : [];
  });
  // The tags go beside f, because foodListing reads them from the fields themselves and the other
  // two filters from f.
  const { tags, ...f } = Object.fromEntries(filters);
  const by = query.get("sort");
  const order = orders.find((one) => one.by === by);
  return {
    q: query.get("q") ?? undefined,
    tags,
    f,
    sort: order && { by: order.by, dir: order.dir },
  };
}

/** Restaurants and dishes. The home is the list of them all, with more above it. */
export function foodListing(fields: Fields, call: Call, isLight = false) {
  const query = readQuery(fields);
  const tags = codes(fields.tags);
  const isHome = fields.home === true;
  const canonical_url = writeAddress(query, tags, isHome);
  // The page number is not part of the address, so page 2 still counts as the plain home, but goes
  // without the sections on top.
  const isPlainHome = isHome && canonical_url === "/";
  const found = find(query, tags);
  const known = codes(fields.excludeOutletCodes);

  // Where no restaurant is called so, it is a dish: those of more restaurants follow for as long as there are any.
  const cooks = found.length > 0 || !query.q ? [] : varied.filter(({ code }) => !known.includes(code));
  // Without cooks this is empty, so restaurants and dishes do not share an answer.
  const dishes = dishSections(cooks, query.q, call);
  // Cuts by restaurant, not by dish: the first 12 codes in order, each with all its matching
  // dishes. The page number plays no part here; leaving out the known restaurants brings the next
  // ones.
  const shownCooks = [...new Set(dishes.map(({ outletCode }) => outletCode))].slice(0, perPage);
  const start = (query.page - 1) * perPage;
  const results: CmsSection[] = [
    ...(isPlainHome && query.page === 1 ? homeSections(call, isLight) : []),
    ...(isLight ? [] : outletSections(found.slice(start, start + perPage), call, "restaurants")),
    ...dishes.filter(({ outletCode }) => shownCooks.includes(outletCode)),
  ];
  // 25 restaurants make ceil(25 / 12) = 3 pages, while dishes alone make 0. A light answer leaves
  // out the restaurants yet still counts them, and for the plain home isCompleteResponse is then
  // false.
  return {
    type: "catalog" as const,
    canonical_url,
    results,
    nbHits: found.length || dishes.length,
    nbPages: Math.ceil(found.length / perPage),
    search: { ...query, tags, ...(dishes.length > 0 || fields.type === "dish" ? { type: "dish" } : {}) },
    ...optionsOf(query, tags, call),
    ...(isPlainHome ? { isCompleteResponse: !isLight } : {}),
    meta: { title: isHome ? undefined : titleOf(query, call) },
    searchPlaceholderConfig: searchPlaceholders(call, [
      ["shawarma", "شاورما"],
      ["sushi", "سوشي"],
      ["kunafa", "كنافة"],
    ]),
    analytics: { ed: { page: canonical_url }, td: `food:${found.length}` },
  } satisfies CatalogListing;
}

function titleOf({ q, category }: Query, { language }: Call): string {
  // Search words come before the kitchen, as in the address. An unknown or absent kitchen gives
  // the general title.
  if (q) return { en: `“${q}”`, ar: `«${q}»` }[language];
  const kitchen = kitchenList.find(({ code }) => code === category[0]);
  return kitchen?.name[language] ?? { en: "Restaurants", ar: "المطاعم" }[language];
}
