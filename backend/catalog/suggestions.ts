import { type Call, json, type Routes } from "../http";
import { cdn } from "../pictures/addresses";
import type { Words } from "../words";
import { brands } from "./brands";
import { find } from "./find";
import { outletOf } from "./outlets";
import { categories } from "./products";
import { readAddress, readQuery } from "./query";
import { kitchenList, restaurants } from "./restaurants";
import { plain } from "./text";

const asHtml = (text: string) => text.replace(/&/g, "&amp;").replace(/</g, "&lt;");

/** HTML with the typed part in bold. */
function marked(text: string, typed: string): string {
  const at = text.toLowerCase().indexOf(typed.toLowerCase());
  if (at < 0) return asHtml(text);
  const end = at + typed.length;
  return `${asHtml(text.slice(0, at))}<b>${asHtml(text.slice(at, end))}</b>${asHtml(text.slice(end))}`;
}

/** What people search for that begins like this: categories first, then the names of goods. */
function suggestions(call: Call) {
  const { language } = call;
  const query = readQuery(readAddress(call.query));
  const typed = query.q;
  if (!plain(typed)) return { suggestions: [], stores: [] };
  const found = find(query, call).products;
  const seen = new Map<string, Set<string>>();
  for (const { name, category } of found) {
    const text = (name[language].split(/[,،]/)[0] ?? "").toLowerCase();
    const inCategories = seen.get(text) ?? new Set();
    seen.set(text, inCategories.add(category.code));
    if (seen.size > 8) break;
  }
  const shelves = [...categories.values()].filter((category) =>
    Object.values(category.name).some((name) => ` ${plain(name)}`.includes(` ${plain(typed)}`)),
  );
  const scope = (code: string) => ({ url: code, name: categories.get(code)?.name[language] ?? code });
  const rows = [
    ...shelves.slice(0, 2).map(({ code, name }) => ({ text: name[language], scopes: [code] })),
    ...[...seen].slice(0, 8).map(([text, codes]) => ({ text, scopes: [...codes].slice(0, 1) })),
  ];
  const stores = Object.entries(brands).filter(([, name]) =>
    Object.values(name).some((one) => plain(one).startsWith(plain(typed))),
  );
  return {
    suggestions: rows.map(({ text, scopes }) => ({
      query: text,
      highlight: marked(text, typed),
      categories: scopes.map(scope),
    })),
    stores: stores.slice(0, 3).map(([code, name]) => ({
      storeCode: code,
      storeUrl: `/store/${code}`,
      settings: { logo: `brand/${code}`, name: name[language] },
    })),
  };
}

/** Kitchens, restaurants and dishes. Texts are HTML. */
function foodSuggestions(call: Call) {
  const { query, language } = call;
  const typed = (query.get("q") ?? "").slice(0, 100).trim();
  const wanted = plain(typed);
  if (!wanted) return [];
  const begins = (name: Words) => Object.values(name).some((one) => ` ${plain(one)}`.includes(` ${wanted}`));
  const pages = kitchenList.filter(({ name }) => begins(name));
  const houses = restaurants.filter(({ name, kitchen }) => begins(name) || begins(kitchen.name));
  const dishes = restaurants.flatMap(({ menu }) => menu.filter(({ name }) => begins(name)));
  const dishNames = [...new Set(dishes.map(({ name }) => name[language]))];
  return [
    ...pages.slice(0, 2).map(({ code, name }) => ({
      type: "pageSuggestion",
      text: marked(name[language], typed),
      subtitleText: { en: "Kitchen", ar: "مطبخ" }[language],
      imageUrl: `${cdn}/category/${code}.png`,
      linkUrl: `/${code}`,
    })),
    ...houses.slice(0, 6).map((house) => ({
      ...outletOf(house, call),
      type: "outlet",
      name: marked(house.name[language], typed),
      operatingStatusCode: "open",
    })),
    ...dishNames.slice(0, 6).map((name) => ({
      type: "searchSuggestion",
      text: marked(name, typed),
      linkUrl: `/search?q=${encodeURIComponent(name)}`,
    })),
  ];
}

export const routes: Routes = {
  "GET /_svc/catalog/api/suggestions": (call) => json(suggestions(call)),
  "GET /_svc/catalog/suggestions": (call) => json(suggestions(call)),
  "GET /_svc/mp-food-api-catalog/api/suggestions": (call) => json({ data: foodSuggestions(call) }),
};
