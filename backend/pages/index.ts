/*
 * Decides what is answered at each catalog and food address. pageAt tries the fixed pages,
 * articles, products and stores in turn and ends in a listing; foodPage goes through a shorter row
 * of the same kind. Several answers split by marketplace, as the grocer and the instant shop have
 * listings and hits of their own. The state kept here is each visitor's list of viewed products,
 * filled by productPage and read by the last-seen route.
 */
import { brands } from "../catalog/brands";
import { detail } from "../catalog/detail";
import { collections } from "../catalog/find";
import { hitOf } from "../catalog/hits";
import { listing } from "../catalog/listing";
import { categories, findProduct, type Product } from "../catalog/products";
import { readAddress } from "../catalog/query";
import { kitchenList } from "../catalog/restaurants";
import { gamePages } from "../game/pages";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import { groceryHitOf } from "../grocery/hits";
import { groceryHome, groceryListing, groceryListingAt } from "../grocery/listing";
import { type Call, json, notFound, type Routes, readFields } from "../http";
import { instantHitOf } from "../instant/hits";
import { instantListing, instantListingAt } from "../instant/listing";
import { shelfOfPhoto } from "../photos";
import { sellerName, sellerOfPartner } from "../sellers";
import { perVisitor } from "../visits";
import type { Marketplace } from "../words";
import { allModules } from "./allModules";
import { articlePage } from "./article";
import { autoDelivery } from "./autoDelivery";
import { foodOffers, homeSections } from "./food";
import { foodListing, readFoodAddress } from "./foodListing";
import { goodMorningPages } from "./goodMorning";
import { menu } from "./menu";
import { orderConfirmation } from "./orderConfirmation";
import { aisles, dailyHome, dailyOffers, instantHome, trending } from "./quick";
import type { StaticPage } from "./records";
import { storeInfo, storePage } from "./stores";
import { accountBanners, deals, home, members } from "./zarn";

type Pages = Record<string, (asker: Call) => StaticPage>;

/**
 * Keyed by the path that askedPath has trimmed, with "" for the home. The home of the food shop
 * comes from foodPage instead.
 */
const pages: Record<Marketplace, Pages> = {
  zarn: {
    "": home,
    "daily-deals": deals,
    "order-confirmation": orderConfirmation,
    zarnone: members,
    "loyalty-learn-more": members,
    ...gamePages,
  },
  money: { "": home },
  daily: {
    "": dailyHome,
    "daily-offer-zone": dailyOffers,
    zarnone: members,
    // aisles gets the path it is asked under, so one function answers at three addresses of this
    // shop.
    categories: (asker) => aisles("/categories", asker),
    "page/categories_app_mobile_ae": (asker) => aisles("/page/categories_app_mobile_ae", asker),
    "daily-categories": (asker) => aisles("/daily-categories", asker),
    ...goodMorningPages,
    "auto-delivery": autoDelivery,
  },
  food: { offers: foodOffers },
  zarninstant: {
    "": instantHome,
    zarnone: members,
    "page/category": (asker) => aisles("/page/category", asker),
    "page/trending": trending,
  },
  /** Its home is made of stores. */
  rerududire: {},
};

/** The grocer's shelves of today. The older self of the shop lists its goods as the main shop does. */
const isGrocer = (call: Call) => call.marketplace === "daily" && !isFirstGeneration(call);

/**
 * Slashes at both ends go, those within stay: "/mobiles/search/" becomes "mobiles/search".
 */
const askedPath = ({ rest }: Call) => rest.replace(/^\/+|\/+$/g, "");

const mostViewed = 20;
const viewedBy = perVisitor((): Product[] => []);

/**
 * Changes the visitor's list in place, newest first. A product seen before is taken out and put
 * back at the front, so it does not stand there twice.
 */
function remember(product: Product, call: Call): void {
  const viewed = viewedBy(call);
  const before = viewed.indexOf(product);
  if (before >= 0) viewed.splice(before, 1);
  viewed.unshift(product);
  // Drops the oldest beyond 20. Without Math.min a shorter list would be stretched with empty
  // places.
  viewed.length = Math.min(viewed.length, mostViewed);
}

function productPage(code: string, call: Call) {
  const product = findProduct(code);
  if (!product) throw notFound();
  // Comes after the check, so unknown codes leave no trace in the list. A call to the product API
  // counts as a view too, as it shares this function.
  remember(product, call);
  const store = call.query.get("store");
  return { ...detail(product, call), storeInfo: store ? storeInfo(store, "", call) : undefined };
}

const isPartner = (code: string) => code.startsWith("p-") && sellerName(sellerOfPartner(code)) !== undefined;

/** A listing by its address: a category, a brand, a selection or a search, each of them within a store. */
function listingAt(path: string, call: Call) {
  const parts = path.split("/");
  const asked = readAddress(call.query);
  const last = parts.at(-1) ?? "";
  // A search may be made within a category: "/mobiles/search?q=case".
  const named = last === "search" ? (parts.at(-2) ?? "") : last;
  // Where the shop itself is the seller, its store is all that it has.
  const place = named === "zarn" ? "p-zarn" : named;
  // The first table that knows the name wins: category, collection, brand, then seller. A category
  // or brand from the path is put before those of the query, so both count. An empty name, as for
  // plain "search", gives an empty scope that narrows nothing, while undefined means that the name
  // is unknown.
  const scope = categories.has(place)
    ? { category: [place, ...(asked.category ?? [])] }
    : Object.hasOwn(collections, place)
      ? { collection: place }
      : Object.hasOwn(brands, place)
        ? { brand: [place, ...(asked.brand ?? [])] }
        : isPartner(place)
          ? { filterKey: [place] }
          : place === ""
            ? {}
            : undefined;
  if (!scope) throw notFound();
  // The scope is spread last, so that the path wins over a query field of the same name.
  if (isGrocer(call)) return groceryListingAt({ ...asked, ...scope }, call);
  if (call.marketplace === "zarninstant") return instantListingAt({ ...asked, ...scope }, call);
  const answer = listing({ ...asked, ...scope }, call);
  const store = call.query.get("store");
  const shown = store && answer.search.collection ? `/${answer.search.collection}?store=${store}` : "";
  return { ...answer, storeInfo: store ? storeInfo(store, shown, call) : undefined };
}

/** What stands at a path of the shop: a page of modules, a listing or a product. */
function pageAt(call: Call) {
  const path = askedPath(call);
  const own = pages[call.marketplace];
  // hasOwn keeps a path such as "constructor" from finding what objects inherit.
  const page = Object.hasOwn(own, path) ? own[path] : undefined;
  if (page) return path === "" && isGrocer(call) ? groceryHome({}, page(call), call) : page(call);
  if (path === "all-modules") return allModules(call);
  const text = articlePage(path, call);
  if (text) return text;
  // Takes the part before a closing "/p": "some-name/N1/p" gives "N1". Without a match the empty
  // array leaves code undefined, and the checks below go on.
  const [, code] = /(?:^|\/)([^/]+)\/p$/.exec(path) ?? [];
  if (code) return productPage(code, call);
  if (path.startsWith("now-product/")) return productPage(path.slice("now-product/".length), call);
  if (path.startsWith("store/")) return storePage(path.slice("store/".length), call);
  return listingAt(path, call);
}

function foodPage(call: Call, isLight: boolean) {
  const path = askedPath(call);
  if (path === "offers") return foodOffers(call);
  if (path === "zarnone") return members(call);
  if (path === "all-modules") return allModules(call);
  const text = articlePage(path, call);
  if (text) return text;
  const asked = readFoodAddress(call.query);
  // The light answer matters here alone; the other food listings are given in full.
  if (path === "") return foodListing({ ...asked, home: true }, call, isLight);
  if (path === "search" || path === "restaurants") return foodListing(asked, call);
  // Compares the whole path, so a kitchen with more behind it is not found. Without this check an
  // unknown kitchen would give a listing without restaurants.
  if (!kitchenList.some(({ code }) => code === path)) throw notFound();
  return foodListing({ ...asked, category: [path] }, call);
}

/** Products by their codes, for the modules that name them. Unknown codes are left out. */
function bySkus(call: Call) {
  // Codes after the first 100 are ignored.
  const codes = (call.query.get("sku") ?? "").split(",").slice(0, 100);
  const found = codes.flatMap((code) => findProduct(code) ?? []);
  // The index counts the products found, not the codes asked for: if the first code is unknown,
  // the second gets index 0.
  return json({
    hits: found.map((product, index) => {
      // Goods from other shelves have one form in every marketplace; groceries take the form of
      // the shop that asks.
      if (product.shelf !== "groceries") return hitOf(product, call, index);
      if (isGrocer(call)) return groceryHitOf({ product, isSoon: false }, call, index);
      if (call.marketplace === "zarninstant") return instantHitOf(product, call, index);
      return hitOf(product, call, index);
    }),
    analytics: { ed: { page: "skus" }, td: "skus" },
  });
}

function search(call: Call) {
  const fields = readFields(call);
  // With fields.home the grocer's answer is built around the modules of its home; the other shops
  // go straight to their listing.
  if (isGrocer(call)) {
    return json(fields.home ? groceryHome(fields, dailyHome(call), call) : groceryListing(fields, call));
  }
  if (call.marketplace === "zarninstant") return json(instantListing(fields, call));
  return json(listing(fields, call));
}

function imageSearch(call: Call, imageId: string) {
  const shelf = shelfOfPhoto(imageId);
  if (!shelf) throw notFound();
  return json(listing({ category: [shelf] }, call));
}

function paginatedBrands(call: Call) {
  const perPage = 20;
  const { facets } = listingAt(askedPath(call), call);
  const facet = facets.find(({ code }) => code === "brand");
  // Without a brand facet the list is empty, and the answer then counts as the last page.
  const all = (Array.isArray(facet?.data) ? facet.data : []) as {
    code: string;
    name: string;
    count: number;
  }[];
  const typed = (call.query.get("b[search]") ?? "").toLowerCase();
  // Text that is no number, 0 and negative numbers all become page 1.
  const page = Math.max(1, Number.parseInt(call.query.get("b[page]") ?? "1", 10) || 1);
  // filter makes a copy, so the sort leaves all in the order of the facet, from which
  // popularBrands takes the first six. An empty search text matches every name.
  const matching = all
    .filter(({ name }) => name.toLowerCase().includes(typed))
    .sort((one, other) => one.name.localeCompare(other.name, call.language));
  const shown = matching.slice((page - 1) * perPage, page * perPage);
  // With 45 matches at 20 a page, page 2 reaches 40 and is not the last, page 3 reaches 60 and is.
  return json({
    popularBrands: all.slice(0, 6).map(({ code, name }) => ({ code, name })),
    ...(typed ? { brands: shown } : { regularBrands: shown }),
    brandFilters: { lastPage: page * perPage >= matching.length },
  });
}

/**
 * pageAt answers under three addresses, and search takes posted fields for text and image search
 * alike. The food suggestions are the light home sections alone, without a listing around them.
 */
export const routes: Routes = {
  "GET /_svc/catalog/presearch": (call) => json({ results: trending(call).data.slice(0, 1) }),
  "GET /_svc/catalog/api/v3/u/*": (call) => json(pageAt(call)),
  "GET /_svc/catalog/api/u/*": (call) => json(pageAt(call)),
  "GET /_svc/catalog/*": (call) => json(pageAt(call)),
  "GET /_svc/catalog/api/u/account-loyalty": (call) => json(accountBanners(call)),
  "GET /_svc/catalog/api/u/_data/2017/mobile-nav/v2": (call) => json(menu(call)),
  "GET /_svc/catalog/api/u/brands/paginated/*": paginatedBrands,
  "GET /_svc/catalog/api/product/*": (call) => json(productPage(call.rest.replace(/\/p\/?$/, ""), call)),
  "GET /_svc/catalog/api/search": bySkus,
  "GET /_svc/catalog/search": (call) =>
    call.query.has("sku") ? bySkus(call) : json(listingAt("search", call)),
  "POST /_svc/catalog/api/v3/search": search,
  "POST /_svc/catalog/search": search,
  "GET /_svc/catalog/api/v3/image-search/search": (call) =>
    imageSearch(call, call.query.get("imageSearchObject[imageId]") ?? ""),
  "POST /_svc/catalog/api/v3/image-search/search": search,
  "GET /_svc/catalog/api/last-seen-products": (call) =>
    json(viewedBy(call).map((product, index) => hitOf(product, call, index))),
  "GET /_svc/catalog/api/purchased-products": () => json([]),

  "GET /_svc/mp-food-api-catalog/api/*": (call) => json(foodPage(call, false)),
  "GET /_svc/mp-food-api-catalog/api/light/*": (call) => json(foodPage(call, true)),
  "POST /_svc/mp-food-api-catalog/api/search": (call) => json(foodListing(readFields(call), call)),
  "GET /_svc/mp-food-api-catalog/api/page/suggestions": (call) => json(homeSections(call, true)),
};
