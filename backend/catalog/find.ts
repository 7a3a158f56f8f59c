import { type Call, isRecord } from "../http";
import { sellerOfPartner } from "../sellers";
import type { Country, Words } from "../words";
import { brands } from "./brands";
import { chance } from "./chance";
import { mixed } from "./mixed";
import { soldBy } from "./offers";
import { isIn, type Product, products } from "./products";
import { codes, type Query } from "./query";
import { speller } from "./spelling";
import { plain } from "./text";

export const priceNow = (product: Product, country: Country): number =>
  product.price[country].salePrice ?? product.price[country].price;

export const discountOf = (product: Product, country: Country): number => {
  const { price, salePrice = price } = product.price[country];
  return Math.floor(((price - salePrice) / price) * 100);
};

export const isBestseller = (product: Product): boolean => product.rank < 0.08;

type Test = (product: Product, country: Country) => boolean;

/** Selections across all categories, each with an address of its own. */
export const collections: Record<string, Test> = {
  all: () => true,
  "for-you": () => true,
  deals: (product, country) => discountOf(product, country) >= 20,
  bestsellers: isBestseller,
  new: (product) => product.arrival < 0.12,
  express: (product) => product.flags.includes("fbz"),
  "free-delivery": (product) => product.flags.includes("free_delivery_eligible"),
  "little-prices": (product) => product.price.AE.price <= 50,
};

type Wording = Record<"name" | "all", string>;

const indexed = new Map<Product, Wording>();
function wordsOf(product: Product): Wording {
  let words = indexed.get(product);
  if (words === undefined) {
    const { name, brand, category } = product;
    const textOf = (all: (Words | undefined)[]) =>
      ` ${plain(all.flatMap((one) => (one ? [one.en, one.ar] : [])).join(" "))}`
        // Who looks for a phone wants these above all.
        .replaceAll("smartphone", "smartphone phone");
    words = {
      name: textOf([name]),
      all: textOf([name, brands[brand], category.name, category.parent?.name, product.size]),
    };
    indexed.set(product, words);
  }
  return words;
}

/** Each word of the text begins a word of the product; plurals find their singular. */
const matches = (words: string, wanted: string[]): boolean =>
  wanted.every((word) => words.includes(` ${word}`) || words.includes(` ال${word}`));

let spell: ((word: string) => string) | undefined;

/** What is looked for, without plural endings and typing mistakes. */
export const wordsIn = (text: string): string[] => {
  spell ??= speller(products.map((product) => wordsOf(product).all));
  return plain(text)
    .split(" ")
    .filter(Boolean)
    .map((word) => spell?.(word) ?? word)
    .map((word) => (word.length > 3 ? word.replace(/s$/, "") : word));
};

/** It is called so itself, and does not merely lie on a shelf of that name. */
export const isNamed = (product: Product, wanted: string[]): boolean =>
  matches(wordsOf(product).name, wanted);

/** Its name, its brand or its shelf says so. */
export const isAbout = (product: Product, wanted: string[]): boolean => matches(wordsOf(product).all, wanted);

export interface Bounds {
  min: number;
  max: number;
}

function boundsOf(value: unknown): Bounds | undefined {
  if (!isRecord(value)) return undefined;
  const number = (side: unknown, fallback: number) =>
    side === undefined || side === null || side === "" || Number.isNaN(Number(side))
      ? fallback
      : Number(side);
  return { min: number(value.min, 0), max: number(value.max, Number.POSITIVE_INFINITY) };
}

type FilterName =
  | "category"
  | "brand"
  | "price"
  | "product_rating"
  | "fulfillment"
  | "colour"
  | "size"
  | "soonest"
  | "instant";

/** The ways in which goods come faster than a seller's own parcels. */
export const deliveries: Record<string, Test> = {
  dartex: ({ flags }) => flags.includes("dartex"),
  express: ({ flags }) => flags.includes("fbz"),
};

/** What a search asks for, filter by filter, so that a filter's own choices can be counted without it. */
function testsOf(query: Query, country: Country): Partial<Record<FilterName, Test>> {
  const { f } = query;
  const tests: Partial<Record<FilterName, Test>> = {};
  const chosenCategories = [...query.category, ...codes(f.category)];
  if (chosenCategories.length > 0) {
    tests.category = (product) => chosenCategories.some((code) => isIn(product, code));
  }
  if (query.brand.length > 0) tests.brand = ({ brand }) => query.brand.includes(brand);
  const price = boundsOf(f.price);
  if (price) {
    tests.price = (product) => {
      const now = priceNow(product, country);
      return now >= price.min && now <= price.max;
    };
  }
  // What the grocer brings on the same day, and what quick riders carry.
  if (codes(f.is_earliest_delivery)[0] === "1")
    tests.soonest = ({ category }) => category.parent?.code === "fresh";
  if (codes(f.is_instant_delivery)[0] === "1")
    tests.instant = ({ category }) => category.parent?.code === "treats";
  const rating = boundsOf(f.product_rating);
  if (rating) tests.product_rating = (product) => product.rating >= rating.min;
  const delivery = deliveries[codes(f.is_fbz)[0] === "1" ? "express" : (codes(f.fulfillment)[0] ?? "")];
  if (delivery) tests.fulfillment = delivery;
  const shades = codes(f.colour);
  if (shades.length > 0) tests.colour = ({ colour }) => !!colour && shades.includes(plain(colour.name.en));
  const sizes = codes(f.size);
  if (sizes.length > 0) tests.size = (product) => sizes.some((size) => product.sizes.includes(size));
  return tests;
}

const orders: Record<string, (one: Product, other: Product, country: Country) => number> = {
  price: (one, other, country) => priceNow(one, country) - priceNow(other, country),
  new_arrivals: (one, other) => other.arrival - one.arrival,
  best_rating: (one, other) => one.rating - other.rating || one.ratings - other.ratings,
  delivery_time: (one, other) => Number(other.flags.includes("fbz")) - Number(one.flags.includes("fbz")),
};

export interface Found {
  /** All of them, in order. */
  products: Product[];
  /** What would be found without the named filter. */
  without: (filter: FilterName) => Product[];
}

/** The grocer and the quick shop sell groceries alone. The main shop sells them too, but doesn't put them forward. */
function shelfOf(
  { category, collection }: Query,
  marketplace: Call["marketplace"],
): Product["shelf"] | undefined {
  if (marketplace === "daily" || marketplace === "zarninstant") return "groceries";
  return collection && collection !== "all" && category.length === 0 ? "goods" : undefined;
}

/** Every selection has favourites of its own, or all of them would begin alike. */
const popularity = ({ sku, rank }: Product, { collection }: Query): number =>
  collection && collection !== "all" ? chance(`${sku}:${collection}`) : rank;

/** One of each kind of goods before a second. */
export const mixedGoods = (sorted: readonly Product[]): Product[] =>
  mixed(sorted, ({ icon, pack }) => `${icon}:${pack}`);

export function find(query: Query, call: Pick<Call, "country" | "marketplace">): Found {
  const { country } = call;
  const shelf = shelfOf(query, call.marketplace);
  const wanted = wordsIn(query.q);
  const isInCollection = Object.hasOwn(collections, query.collection) && collections[query.collection];
  const [partner] = query.filterKey;
  const asked = (partner ? soldBy(sellerOfPartner(partner)) : products).filter(
    (product) =>
      (!shelf || product.shelf === shelf) &&
      (!isInCollection || isInCollection(product, country)) &&
      (!query.store || product.brand === query.store) &&
      isAbout(product, wanted),
  );
  const tests = testsOf(query, country);
  const passing = (skipped?: FilterName) => {
    const kept = Object.entries(tests).flatMap(([name, test]) => (name === skipped ? [] : [test]));
    return asked.filter((product) => kept.every((test) => test(product, country)));
  };
  const chosen = orders[query.sort.by];
  const order =
    chosen ?? ((one: Product, other: Product) => popularity(one, query) - popularity(other, query));
  const turn = query.sort.dir === "desc" ? -1 : 1;
  // The code decides between equals, so that no product stands on two pages.
  const sorted = passing().sort(
    (one, other) => turn * order(one, other, country) || (one.sku < other.sku ? -1 : 1),
  );
  // A category begins with what it is known for, unless the customer has chosen an order.
  if (!chosen && query.category.length > 0) {
    const isOther = ({ icon, category }: Product) => Number(icon !== category.icon);
    sorted.sort((one, other) => isOther(one) - isOther(other));
  }
  // What is called so comes before what merely lies on a shelf of that name.
  const named = mixedGoods(sorted.filter((product) => isNamed(product, wanted)));
  const others = mixedGoods(sorted.filter((product) => !isNamed(product, wanted)));
  return {
    products: chosen ? sorted : [...named, ...others],
    without: passing,
  };
}
