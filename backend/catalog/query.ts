/*
 * Turns the fields of a listing request into a Query with defaults filled in, and a Query back
 * into an address. Parameters from an address go through readAddress, which only splits and names
 * them, and then through readQuery, which checks them and throws a bad request for what it can't
 * accept. Reading and writing share the tables of short sort names and filter names, so a change
 * there affects both directions.
 */
import type { CatalogSearchQuery } from "../../src/catalog/CatalogPageData";
import { badRequest, type Fields, isRecord } from "../http";

/** What a listing was asked for, with nothing left open. */
export interface Query extends CatalogSearchQuery {
  /**
   * From 1 to 10,000.
   */
  page: number;
  /**
   * From 1 to 100; 24 if none is asked for.
   */
  limit: number;
  q: string;
  sort: { by: string; dir?: "asc" | "desc" };
  category: string[];
  brand: string[];
  /** A selection that is no category, such as "deals". */
  collection: string;
  store: string;
  /** The partner code of a seller whose goods are looked for. */
  filterKey: string[];
  f: Fields;
}

/**
 * Returns the error for the caller to throw, so the compiler can narrow the value's type after
 * each check.
 */
const unread = () => badRequest("That search can't be read.", "تعذّرت قراءة هذا البحث.");

/**
 * Too high a number is cut, but nonsense is refused: with a most of 100, 500 becomes 100, while 0,
 * 2.5 and "abc" throw. Numbers in text count too, because an address yields only strings.
 */
function whole(value: unknown, fallback: number, most: number): number {
  if (value === undefined || value === null || value === "") return fallback;
  const number = Number(value);
  if (!Number.isInteger(number) || number < 1) throw unread();
  return Math.min(number, most);
}

function text(value: unknown): string {
  if (value === undefined || value === null) return "";
  if (typeof value !== "string" || value.length > 500) throw unread();
  return value;
}

/** Choices come as a list of codes, or as one code. */
export function codes(value: unknown): string[] {
  // An empty string means no choice, not a list with one empty code.
  if (value === undefined || value === null || value === "") return [];
  const list: unknown[] = Array.isArray(value) ? value : [value];
  if (list.length > 200 || !list.every((code) => typeof code === "string")) throw unread();
  return list as string[];
}

const sorts = new Set(["popularity", "price", "new_arrivals", "best_rating", "delivery_time"]);

export function readQuery(fields: Fields): Query {
  const sort = fields.sort ?? { by: "popularity" };
  const f = fields.f ?? {};
  // An empty sort name counts as popularity, but an unknown one is refused. The text call also
  // throws if the name isn't a string.
  if (!isRecord(sort) || !sorts.has(text(sort.by) || "popularity") || !isRecord(f)) throw unread();
  // The spread has to come first, so that the checked values below replace the raw ones. A dir
  // other than asc or desc is dropped without an error.
  return {
    ...fields,
    page: whole(fields.page, 1, 10_000),
    limit: whole(fields.limit, 24, 100),
    q: text(fields.q).trim(),
    sort: {
      by: text(sort.by) || "popularity",
      ...(sort.dir === "asc" || sort.dir === "desc" ? { dir: sort.dir } : {}),
    },
    category: codes(fields.category),
    brand: codes(fields.brand),
    collection: text(fields.collection),
    store: text(fields.store),
    filterKey: codes(fields.filterKey).filter(Boolean),
    f,
  };
}

/**
 * Read in both directions: readAddress looks up the name, and writeAddress finds the name whose by
 * and dir both match. Popularity, the default, has no entry and so adds no parameter.
 */
const shortSorts: Record<string, Query["sort"]> = {
  new: { by: "new_arrivals", dir: "desc" },
  rating: { by: "best_rating", dir: "desc" },
  price_asc: { by: "price", dir: "asc" },
  price_desc: { by: "price", dir: "desc" },
};

/** Filters by their names in an address: the codes of options, or the ends of a range. */
const lists = ["fulfillment", "colour", "size"];
const ranges = ["price", "product_rating"];

function readFilters(query: URLSearchParams): Fields {
  // For a range, "100-500" gives both ends, "100" only min and "-500" only max, all still as
  // strings.
  const read = (name: string): unknown => {
    const text = query.get(name);
    if (!text) return undefined;
    if (lists.includes(name)) return text.split(",");
    const [min, max] = text.split("-");
    return { min: min || undefined, max: max || undefined };
  };
  const filters = [...lists, ...ranges].map((name) => [name, read(name)] as const);
  return Object.fromEntries(filters.filter(([, value]) => value !== undefined));
}

/** The same from an address: "/deals?sort=new&limit=12&price=100-500". */
export function readAddress(query: URLSearchParams) {
  // The hasOwn test below keeps inherited names such as "constructor" from passing as sorts. An
  // unknown name becomes undefined, which readQuery turns into popularity.
  const sort = query.get("sort");
  const list = (name: string) => query.get(name)?.split(",").filter(Boolean);
  return {
    page: query.get("page") ?? undefined,
    limit: query.get("limit") ?? undefined,
    q: query.get("q") ?? undefined,
    sort: sort && Object.hasOwn(shortSorts, sort) ? shortSorts[sort] : undefined,
    category: list("category"),
    brand: list("brand"),
    store: query.get("store") ?? undefined,
    f: readFilters(query),
  };
}

/**
 * The reverse of reading a range: only a max gives "-500", and no ends give "", which drops the
 * parameter.
 */
const rangeText = (value: unknown): string => {
  const { min, max } = isRecord(value) ? value : {};
  return max ? `${min ?? ""}-${max}` : `${min ?? ""}`;
};

/** The address at which the same listing opens again, whoever it is sent to. */
export function writeAddress(query: Query): string {
  const { q, collection, category, brand, filterKey, store, sort, f } = query;
  // The first choice found becomes the path and is left out of the parameters: mobiles and laptops
  // give /mobiles?category=laptops. With a search for "case" in mobiles it is
  // /mobiles/search?q=case, and without any place /search?q=case.
  const place = filterKey[0] || collection || category[0] || brand[0] || (q ? "" : "all");
  const sortName = Object.keys(shortSorts).find(
    (name) => shortSorts[name]?.by === sort.by && shortSorts[name]?.dir === sort.dir,
  );
  const named: [string, string | undefined][] = [
    ["q", q],
    ["store", store],
    ["sort", sortName],
    ["category", category.filter((code) => code !== place).join()],
    ["brand", brand.filter((code) => code !== place).join()],
    ...lists.map((name): [string, string] => [name, codes(f[name]).join()]),
    ...ranges.map((name): [string, string] => [name, rangeText(f[name])]),
  ];
  // Empty values are left out. Page and limit are not written at all, so the address opens at the
  // first page.
  const parameters = named.flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []));
  const path = q ? `${place && `/${place}`}/search` : `/${place}`;
  return parameters.length > 0 ? `${path}?${parameters.join("&")}` : path;
}
