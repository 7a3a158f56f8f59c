/*
 * Answers a catalog listing: the fields of a call are read into a query, the query finds products,
 * and one page of them becomes tiles. The facets, pills and the quicker shop's card work from the
 * whole find, not just from that page. The query is also written back as a canonical address,
 * which serves the banner and the analytics as well. Cards and banners between the tiles come with
 * the first page only.
 */
import type { CatalogListing } from "../../src/catalog/CatalogPageData";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import type { Call, Fields } from "../http";
import { campaignBanner } from "../pages/pieces";
import type { CmsSection } from "../pages/records";
import { productKeys } from "../pictures/products";
import { sellerName, sellerOfPartner } from "../sellers";
import type { Words } from "../words";
import { brands } from "./brands";
import { cardsOf, facetsOf, pillsOf, quickFiltersOf } from "./facets";
import { type Found, find } from "./find";
import { hitOf } from "./hits";
import { categories } from "./products";
import { type Query, readQuery, writeAddress } from "./query";
import { dayIn } from "./times";

/** Among groceries, a card for the shop that brings them sooner. */
function quickerShop(query: Query, found: Found, { language, marketplace }: Call) {
  // Taken from everything found, so the card doesn't change with the page number.
  const goods = found.products.filter(({ shelf, stock }) => shelf === "groceries" && stock > 0).slice(0, 4);
  // The card needs four groceries in stock and a chosen category; with three it is left out, and
  // an empty object stands in for it.
  if (marketplace !== "zarn" || query.category.length === 0 || goods.length < 4) return {};
  return {
    position: 2,
    title: { en: "Need it now?", ar: "تحتاجه الآن؟" }[language],
    marketplaceText: { en: "Instant", ar: "إنستانت" }[language],
    deliveryMessage: { en: "At your door in <b>15 minutes</b>", ar: "عند بابك خلال <b>15 دقيقة</b>" }[
      language
    ],
    products: goods.map((product) => ({
      image_key: productKeys(product.sku)[0],
      title: product.name[language],
    })),
    buttonText: { en: "Open Instant", ar: "افتح إنستانت" }[language],
    linkUrl: "https://quickos.zarn.example/",
  };
}

const collectionNames: Record<string, Words> = {
  all: { en: "All products", ar: "كل المنتجات" },
  deals: { en: "Deals", ar: "العروض" },
  bestsellers: { en: "Bestsellers", ar: "الأكثر مبيعًا" },
  new: { en: "New in", ar: "وصل حديثًا" },
  "for-you": { en: "Picked for you", ar: "مختارات لك" },
  express: { en: "With you soon", ar: "تصلك قريبًا" },
  "free-delivery": { en: "Delivered free", ar: "بتوصيل مجاني" },
  "little-prices": { en: "Little prices", ar: "أسعار بسيطة" },
};

/**
 * The most specific source wins: typed words, then a partner, then category, collection and brand.
 * Only the first value of each list counts, so two brands are titled by the first.
 */
function titleOf(
  { q, category, brand, collection, filterKey }: Query,
  { language }: Call,
): string | undefined {
  if (q) return { en: `“${q}”`, ar: `«${q}»` }[language];
  const [shelf = ""] = category;
  const [maker = ""] = brand;
  const [partner] = filterKey;
  // Once a partner is given the search for a title ends here, even if no name is found for it.
  if (partner) return sellerName(sellerOfPartner(partner))?.[language];
  // An unknown category falls through: with the collection deals the title becomes Deals, and a
  // brand is tried last.
  return (categories.get(shelf)?.name ?? collectionNames[collection] ?? brands[maker])?.[language];
}

/** The answer of a listing, for its page or for a search that the app posted back. */
export function listing(fields: Fields, call: Call) {
  const query = readQuery(fields);
  const found = find(query, call);
  // Pages count from 1. With a limit of 50, page 3 starts at 100, and its tiles carry positions
  // from 100 on rather than from 0. A page past the end yields no hits.
  const start = (query.page - 1) * query.limit;
  const hits = found.products
    .slice(start, start + query.limit)
    .map((product, index) => hitOf(product, call, start + index));
  const isFirst = query.page === 1;
  // Written from the query as it was read, so a posted search and an opened page end in the same
  // form of address.
  const canonical_url = writeAddress(query);
  // Used below only on a first page with more than 12 hits: 12 go without the strip, 13 get it.
  const offer: CmsSection = {
    position: "midHigh",
    modules: [
      {
        type: "bannerModuleStrip",
        banners: [campaignBanner("free-delivery", "strip", call, canonical_url)],
      },
    ],
  };
  // The counts cover the whole find: 101 products at 50 a page make 3 pages, and none make 0.
  // Checking with satisfies keeps the exact inferred type for callers.
  return {
    type: "catalog",
    canonical_url,
    hits,
    nbHits: found.products.length,
    nbPages: Math.ceil(found.products.length / query.limit),
    search: query,
    facets: [
      ...facetsOf(found, call),
      // The day of the grocer's next delivery.
      ...(isFirstGeneration(call) ? [{ code: "is_earliest_delivery", name: dayIn(0, call), data: [] }] : []),
    ],
    navPills: pillsOf(query, found, call),
    hideNavPills: false,
    quickFilters: quickFiltersOf(query, call),
    midRollFilters: isFirst ? cardsOf(query, found, call) : [],
    inlineCms: isFirst && hits.length > 12 ? { 3: [offer] } : {},
    meta: { title: titleOf(query, call) },
    viewType: "grid",
    mpHits: quickerShop(query, found, call),
    searchEngine: "zarn-find",
    analytics: { ed: { page: canonical_url }, td: `find:${found.products.length}` },
  } satisfies CatalogListing;
}
