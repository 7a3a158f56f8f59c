/*
 * Answers a customer's typing with suggestions, for the shops from products, categories and
 * brands, and for food from kitchens, restaurants and dishes. Both paths reduce the typed text to
 * plain words, match names by the beginnings of their words and mark the matches in bold. Without
 * any words they return empty results before searching. Only marked makes HTML; the other names go
 * out as they are.
 */
import { isFavorite } from "../food/favorites";
import { type Call, json, type Routes } from "../http";
import { suggestedProducts } from "../instant/suggestions";
import { cdn } from "../pictures/addresses";
import type { Words } from "../words";
import { brands } from "./brands";
import { find, isNamed, wordsIn } from "./find";
import { outletOf } from "./outlets";
import { categories } from "./products";
import { readAddress, readQuery } from "./query";
import { kitchenList, restaurants } from "./restaurants";
import { plain } from "./text";

/**
 * The ampersand goes first, or the one in "&lt;" would be escaped again.
 */
const asHtml = (text: string) => text.replace(/&/g, "&amp;").replace(/</g, "&lt;");

/** HTML with the looked-for parts of its words in bold. */
function marked(text: string, wanted: readonly string[]): string {
  const words = text.split(" ").map((word) => {
    const letters = plain(word);
    // The first wanted part found anywhere in the word is the one marked, even if others match
    // too.
    const found = wanted.find((part) => letters.includes(part));
    // Signs that were left out would move the letters.
    if (!found || letters.length !== word.length) return asHtml(word);
    const start = letters.indexOf(found);
    const end = start + found.length;
    // Cut first and escaped afterwards, because escaping lengthens the text and the positions
    // would no longer fit.
    return `${asHtml(word.slice(0, start))}<b>${asHtml(word.slice(start, end))}</b>${asHtml(word.slice(end))}`;
  });
  return words.join(" ");
}

/**
 * The space put before both name and part lets a match begin only at a word: "pho" finds "red
 * phone" but not "iphone". All parts must occur in the name of one language, in any order.
 */
const begins = (name: Words, wanted: readonly string[]) =>
  Object.values(name).some((one) => wanted.every((part) => ` ${plain(one)}`.includes(` ${part}`)));

const mostRows = 8;
/** So many of the first rows say where they would search. */
const placedRows = 3;

/** What people search for that begins like this: categories first, then the names of goods, and stores. */
function suggestions(call: Call) {
  const { language } = call;
  const query = readQuery(readAddress(call.query));
  const wanted = wordsIn(query.q);
  if (wanted.length === 0) return { suggestions: [], stores: [] };

  const all = find(query, call).products;
  const found = all.filter((product) => isNamed(product, wanted));
  const places = new Map<string, Set<string>>();
  for (const { name, category } of found) {
    // A colour follows the comma in a product's name, so cutting there, at a Latin or Arabic one,
    // makes one row of all colours. The row gathers the categories of every product with that
    // text.
    const text = (name[language].split(/[,،]/)[0] ?? "").toLowerCase();
    places.set(text, (places.get(text) ?? new Set()).add(category.code));
  }
  // Within a store, neither categories nor brands are suggested, only names of goods.
  const shelves = [...categories.values()].filter(({ name }) => !query.store && begins(name, wanted));
  const stores = Object.entries(brands).filter(([, name]) => !query.store && begins(name, wanted));
  // Looks through everything the search found, not just products whose names match, as a brand's
  // goods needn't carry the typed words in their names.
  const shelvesOf = (brand: string) =>
    new Set(all.flatMap((product) => (product.brand === brand ? product.category.code : [])));
  // Brands and categories take at most four rows together, so at least four of the eight stay open
  // for names of goods.
  const rows = [
    ...stores
      .slice(0, 2)
      .map(([code, name]) => ({ text: name[language], codes: [...shelvesOf(code)].slice(0, 3) })),
    ...shelves.slice(0, 2).map(({ code, name }) => ({ text: name[language], codes: [code] })),
    ...[...places].map(([text, codes]) => ({ text, codes: [...codes].slice(0, 2) })),
  ];
  // Rows from the fourth on get an empty list of categories. In other marketplaces the spread of
  // false at the end adds nothing.
  return {
    suggestions: rows.slice(0, mostRows).map(({ text, codes }, index) => ({
      query: text,
      highlight: marked(text, wanted),
      categories: (index < placedRows ? codes : []).map((code) => ({
        url: code,
        name: categories.get(code)?.name[language] ?? code,
      })),
    })),
    stores: stores.slice(0, 5).map(([code, name]) => ({
      storeCode: code,
      storeUrl: `/store/${code}`,
      settings: { logo: `brand/${code}`, name: name[language] },
    })),
    ...(call.marketplace === "zarninstant" && suggestedProducts(found, call)),
  };
}

/** Kitchens, restaurants and dishes. Texts are HTML. */
function foodSuggestions(call: Call) {
  const { query, language } = call;
  // Cut to 100 characters before any matching, which runs over every menu.
  const typed = (query.get("q") ?? "").slice(0, 100).trim();
  const wanted = plain(typed).split(" ").filter(Boolean);
  if (wanted.length === 0) return [];
  const pages = kitchenList.filter(({ name }) => begins(name, wanted));
  const houses = restaurants.filter(
    ({ name, kitchen }) => begins(name, wanted) || begins(kitchen.name, wanted),
  );
  const dishes = restaurants.flatMap(({ menu }) => menu.filter(({ name }) => begins(name, wanted)));
  // Restaurants of one kitchen share their dishes, so the same name turns up once for each of
  // them; the set keeps one.
  const dishNames = [...new Set(dishes.map(({ name }) => name[language]))];
  // In the restaurant rows outletOf is spread first, so that the type, the marked name and the
  // customer's own favourite replace its values. The members' note needs less than 3 kilometres:
  // 2.9 gets it, 3 doesn't.
  return [
    ...pages.slice(0, 2).map(({ code, name }) => ({
      type: "pageSuggestion",
      text: marked(name[language], wanted),
      subtitleText: { en: "Kitchen", ar: "مطبخ" }[language],
      imageUrl: `${cdn}/category/${code}.png`,
      linkUrl: `/${code}`,
    })),
    ...houses.slice(0, 6).map((house) => ({
      ...outletOf(house, call),
      type: "outlet",
      name: marked(house.name[language], wanted),
      isFavorite: isFavorite(call, house.code),
      ...(house.kilometres < 3 && {
        isVip: true,
        vipMsg: { en: "Free delivery for members", ar: "توصيل مجاني للأعضاء" }[language],
      }),
      ...(!house.isOpen && { operatingMsg: { en: "Closed for now", ar: "مغلق حاليًا" }[language] }),
    })),
    ...dishNames.slice(0, 6).map((name) => ({
      type: "searchSuggestion",
      text: marked(name, wanted),
      linkUrl: `/search?q=${encodeURIComponent(name)}`,
    })),
  ];
}

/**
 * Two addresses give the same shop suggestions; the food list is wrapped in data.
 */
export const routes: Routes = {
  "GET /_svc/catalog/api/suggestions": (call) => json(suggestions(call)),
  "GET /_svc/catalog/suggestions": (call) => json(suggestions(call)),
  "GET /_svc/mp-food-api-catalog/api/suggestions": (call) => json({ data: foodSuggestions(call) }),
};
