/*
 * Counts what a list of found products can be narrowed by, and turns the counts into the filters,
 * pills, cards and round pictures around it. facetsOf, pillsOf and cardsOf all use count, which
 * maps a code to its number of products; the names are then looked up in the asker's language.
 * facetsOf asks found.without for each facet under that facet's own name, while cardsOf counts the
 * products found. quickFiltersOf looks only at the chosen category and needs no products.
 */
import type { MidRollFilterInfo } from "../../src/catalog/CatalogPageData";
import type { Call } from "../http";
import { cdn } from "../pictures/addresses";
import type { Words } from "../words";
import { brands } from "./brands";
import { colours } from "./colours";
import { deliveries, type Found, priceNow } from "./find";
import { allSizes, type Category, categories, departments, type Product } from "./products";
import type { Query } from "./query";
import { plain } from "./text";

/**
 * With satisfies each entry is checked to be Words while the keys stay exact, so that looking up a
 * code without a name fails to compile.
 */
const facetNames = {
  category: { en: "Category", ar: "الفئة" },
  brand: { en: "Brand", ar: "العلامة التجارية" },
  price: { en: "Price", ar: "السعر" },
  product_rating: { en: "Rating", ar: "التقييم" },
  fulfillment: { en: "Delivery", ar: "التوصيل" },
  colour: { en: "Colour", ar: "اللون" },
  size: { en: "Size", ar: "المقاس" },
} satisfies Record<string, Words>;

/** Everything that the quick shops sell comes at once. */
const hasDeliveries = ({ marketplace }: Call) => marketplace === "zarn";

/**
 * A code must also be a key of deliveries. Otherwise the optional call in facetsOf gives
 * undefined, the count stays 0 and the choice is not shown.
 */
const deliveryWords: { code: string; name: Words; description: Words }[] = [
  {
    code: "dartex",
    name: { en: "Today or tomorrow", ar: "اليوم أو غدًا" },
    description: { en: "By our own riders, in your city", ar: "مع مندوبينا في مدينتك" },
  },
  {
    code: "express",
    name: { en: "Express", ar: "سريع" },
    description: { en: "From our warehouse, within two days", ar: "من مستودعنا خلال يومين" },
  },
];

interface Choice {
  code: string;
  name: string;
  count: number;
}

/**
 * A product counts once for every code that codesOf gives, so it may count under several or, with
 * an empty list, under none. Codes with no products are absent from the map, and callers rely on
 * that with has.
 */
function count(list: Product[], codesOf: (product: Product) => string[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const code of list.flatMap(codesOf)) counts.set(code, (counts.get(code) ?? 0) + 1);
  return counts;
}

const tree = (counts: Map<string, number>, { language }: Call) => {
  // The return type is written out because node calls itself. Categories without products are
  // dropped at every level.
  const node = ({ code, name, children }: Category): object => ({
    id_category: code,
    code,
    name: name[language],
    count: counts.get(code) ?? 0,
    children: children.filter((child) => counts.has(child.code)).map(node),
  });
  return departments.filter(({ code }) => counts.has(code)).map(node);
};

/**
 * Lists the filters with their choices, in the order in which they are shown. Price and rating
 * close the list.
 */
export function facetsOf(found: Found, call: Call) {
  const { country, language } = call;
  // The largest count comes first, and equal ones are sorted by name in the asker's language. A
  // code without a name stands for itself.
  const choices = (counts: Map<string, number>, name: (code: string) => string | undefined): Choice[] =>
    [...counts]
      .map(([code, number]) => ({ code, name: name(code) ?? code, count: number }))
      .sort((one, other) => other.count - one.count || one.name.localeCompare(other.name, language));
  // Colour codes are made with plain from the English name, so the way back has to use the same
  // function, whatever the language.
  const colourName = (code: string) => colours.find(({ name }) => plain(name.en) === code)?.name[language];
  const prices = found.without("price").map((product) => priceNow(product, country));
  // Each product counts for its category and for the parent too. With 2 products in one category
  // and 1 in its neighbour, the department shows 3, and without this tree would drop it.
  const byCategory = count(found.without("category"), ({ category }) =>
    category.parent ? [category.code, category.parent.code] : [category.code],
  );
  const deliverable = hasDeliveries(call) ? found.without("fulfillment") : [];
  // Sizes are sorted once more, by their place in allSizes instead of by count; a size that is not
  // listed there has index -1 and goes first. The "as const" keeps the codes exact for the lookup
  // in facetNames.
  const options = [
    { code: "category", data: tree(byCategory, call) },
    {
      code: "brand",
      data: choices(
        count(found.without("brand"), ({ brand }) => [brand]),
        (code) => brands[code]?.[language],
      ),
    },
    {
      code: "fulfillment",
      data: deliveryWords.flatMap(({ code, name, description }) => {
        // Inside this callback count is a number and hides the function of that name. A product
        // may count for both kinds of delivery.
        const count = deliverable.filter((product) => deliveries[code]?.(product, country)).length;
        return count ? [{ code, name: name[language], description: description[language], count }] : [];
      }),
    },
    {
      code: "colour",
      data: choices(
        count(found.without("colour"), ({ colour }) => (colour ? [plain(colour.name.en)] : [])),
        colourName,
      ),
    },
    {
      code: "size",
      data: choices(
        count(found.without("size"), ({ sizes }) => sizes),
        (code) => code,
      ).sort((one, other) => allSizes.indexOf(one.code) - allSizes.indexOf(other.code)),
    },
  ] as const;
  // A facet without choices is left out, but price and rating stay. Math.min of no prices would be
  // Infinity, so an empty list gets 0 and 0.
  return [
    ...options
      .filter(({ data }) => data.length > 0)
      .map(({ code, data }) => ({ code, type: code, name: facetNames[code][language], data })),
    {
      code: "price",
      type: "price",
      name: facetNames.price[language],
      data: prices.length > 0 ? { min: Math.min(...prices), max: Math.max(...prices) } : { min: 0, max: 0 },
    },
    {
      code: "product_rating",
      type: "product_rating",
      name: facetNames.product_rating[language],
      data: { min: 1, max: 5 },
    },
  ];
}

/** Pills for the categories next door, then those that open a filter. */
export function pillsOf(query: Query, found: Found, { language }: Call) {
  const chosen = categories.get(query.category[0] ?? "");
  const counts = count(found.without("category"), ({ category }) =>
    category.parent ? [category.code, category.parent.code] : [category.code],
  );
  // A category with children offers those; one without offers its parent's children, itself
  // included and marked as selected. With nothing chosen the departments are offered, and one with
  // neither children nor parent gives no pills.
  const near = chosen
    ? chosen.children.length > 0
      ? chosen.children
      : chosen.parent?.children
    : departments;
  const values = (near ?? [])
    .filter(({ code }) => counts.has(code))
    .map(({ code, name }) => ({
      id: `category/${code}`,
      code,
      name: name[language],
      filterName: facetNames.category[language],
      type: "category",
      filter: "category",
      isSelected: query.category.includes(code),
      isSingleSelection: false,
      parentCode: "",
      isSticky: false,
    }));
  // Searches and selections run through the whole shop: the first question is where.
  const isEverywhere = query.q !== "" || query.collection !== "";
  const filters = ["brand", "price", "product_rating"] as const;
  // Brand and category are lists in the query and count as selected when not empty; price and
  // rating lie in query.f and count as soon as they are defined.
  const opening = (isEverywhere ? (["category", ...filters] as const) : filters).map((code) => ({
    id: code,
    code,
    name: facetNames[code][language],
    filterName: facetNames[code][language],
    type: code,
    filter: code,
    isSelected:
      code === "brand" || code === "category" ? query[code].length > 0 : query.f[code] !== undefined,
    isSingleSelection: false,
    parentCode: "",
    // Beside a search's own text there is no room for it.
    isSticky: code === "category" && query.q === "",
  }));
  // A single category leaves nothing to choose between, so its pill is dropped.
  return values.length > 1 && !isEverywhere ? [...opening, ...values] : opening;
}

/** Cards between the rows, for what most people narrow a long listing by. */
export function cardsOf(query: Query, found: Found, { language }: Call): MidRollFilterInfo[] {
  // With fewer than 40 products there are no cards at all.
  if (found.products.length < 40) return [];
  const brandCounts = [...count(found.products, ({ brand }) => [brand])];
  // Brands with equal counts keep the order in which they first appeared, and the twelve largest
  // remain.
  const options = brandCounts
    .sort(([, one], [, other]) => other - one)
    .slice(0, 12)
    .map(([code]) => ({ filter: code, text: brands[code]?.[language] ?? code }));
  // A card is open only while its filter is unused; the one for brands also needs at least two to
  // choose from.
  const cards: [type: string, isOpen: boolean, title: Words, filters?: typeof options][] = [
    [
      "brand",
      query.brand.length === 0 && options.length > 1,
      { en: "Shop by brand", ar: "تسوّق حسب العلامة" },
      options,
    ],
    ["price", query.f.price === undefined, { en: "Set your budget", ar: "حدّد ميزانيتك" }],
    ["product_rating", query.f.product_rating === undefined, { en: "Only the best?", ar: "الأفضل فقط؟" }],
  ];
  // Positions are given after closed cards are gone, so they leave no gap: three cards stand at 5,
  // 11 and 17, and if the brand is already chosen, the price moves up to 5.
  return cards
    .filter(([, isOpen]) => isOpen)
    .map(([type, , title, filters = []], index) => ({
      type,
      app_position: 5 + index * 6,
      filters,
      title: title[language],
    }));
}

const fashion = new Set(["women", "men", "kids"]);

/** Round pictures of a fashion department's categories, above its tiles. */
export function quickFiltersOf(query: Query, { language }: Call) {
  const chosen = categories.get(query.category[0] ?? "");
  // A category and its department lead to the same pictures, so the row stays as it is when one of
  // them is chosen.
  const department = chosen?.parent ?? chosen;
  if (!department || !fashion.has(department.code)) return [];
  return department.children.map(({ code, name }) => ({
    code,
    parentCode: department.code,
    text: name[language],
    filter: "category",
    imageUrl: `${cdn}/category/${code}.png`,
    curl: `/${department.code}`,
    toURL: `/${code}`,
  }));
}
