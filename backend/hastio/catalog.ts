/*
 * Answers one search call whose `type` decides what is looked for: stores, a store's page, its
 * shelves, goods or suggestions. Each search reads its filters from the query, picks from the
 * fixed stores and their shelves, and turns the findings into records in the customer's language
 * and currency. `goodsFor` decides which goods fit, both within one store and across stores, while
 * `paged` cuts longer lists into pages. Nothing is changed or remembered here.
 */
import type { HTProductData } from "../../marketplaces/hastio/catalog/HTProductData";
import type { HTStoreData } from "../../marketplaces/hastio/catalog/HTStoreData";
import type {
  HTBannerData,
  HTContentSearchData,
  HTGroupedStore,
  HTSuggestion,
  HTSuperCategory,
  HTWidgetData,
} from "../../marketplaces/hastio/catalog/HTWidgetData";
import { currentAccount } from "../accounts";
import { amountOf } from "../cart/money";
import { discountOf, isAbout, isNamed, mixedGoods, wordsIn } from "../catalog/find";
import { categories, isIn, type Product } from "../catalog/products";
import { type Call, json, notFound, type Routes } from "../http";
import { bannerPicture, gapt, speakTo } from "../pages/pieces";
import { cdn } from "../pictures/addresses";
import { type CampaignName, campaigns } from "../pictures/campaigns";
import { ratioOf } from "../pictures/posters";
import type { Words } from "../words";
import { deliveryFeeIn, minOrderIn } from "./baskets";
import { goodOf, shelfOf } from "./goods";
import { orderRecord } from "./orderRecord";
import { isUnderWay, ordersOf } from "./orders";
import { areaOf, departments, findStore, operationalityOf, type Store, stores } from "./stores";

/**
 * A missing filter reads as empty text, which the searches treat as not filtering.
 */
const filterOf = ({ query }: Call, name: string): string => query.get(`f[${name}]`) ?? "";
/**
 * A missing value, 0 or text that is no number gives the fallback. Otherwise it is rounded down
 * and held at 1 or more: "2.7" gives 2, "-3" gives 1.
 */
const numberIn = ({ query }: Call, name: string, fallback: number): number =>
  Math.max(1, Math.floor(Number(query.get(name))) || fallback);

function storeRecord(store: Store, call: Call): HTStoreData {
  return {
    type: "storeModule",
    storeCode: store.code,
    name: store.name[call.language],
    image: store.image,
    areaName: areaOf(store, call),
    serviceabilityInfo: {
      roadDistance: store.kilometres,
      distanceUnit: speakTo(call)("km", "كم"),
    },
    operationality: operationalityOf(store, call.language),
    minOrder: amountOf(minOrderIn(store, call)),
    estimatedDeliveryTime: store.minutes,
    flags: { isNew: store.isNew },
  };
}

/**
 * A code without a category leaves the title out, but the picture's address is still built from
 * it.
 */
const categoryRecord = (code: string, { language }: Call): HTSuperCategory => ({
  type: "superCategoryModule",
  superCategoryCode: code,
  title: categories.get(code)?.name[language],
  iconImage: `${cdn}/category/${code}.png`,
});

/** One page of a list, as every search answers. */
function paged<All, Entry>(
  all: readonly All[],
  call: Call,
  limit: number,
  entriesOf: (some: All[]) => Entry[],
) {
  // Pages count from 1: page 2 at 30 each takes entries 30 to 59. With 45 in all there are 2
  // pages, and an empty list still has 1. A page past the end is simply empty. Only the entries of
  // the page asked for are made into records.
  const [page, size] = [numberIn(call, "page", 1), numberIn(call, "limit", limit)];
  return {
    results: entriesOf(all.slice((page - 1) * size, page * size)),
    search: { page },
    nbPages: Math.max(1, Math.ceil(all.length / size)),
  } satisfies HTContentSearchData<Entry>;
}

/**
 * `link` goes into the address as it is, so callers must encode free text themselves, as is done
 * for the collection's title.
 */
function banner(name: CampaignName, link: string, call: Call): HTBannerData {
  return {
    imageUrl: bannerPicture(name, "hero", call),
    ratio: ratioOf("hero"),
    linkUrl: `https://hastio.zarn.example/?${link}`,
    altText: campaigns[name].title[call.language],
    gapt: gapt(name, "hastio-home"),
  };
}

/** What the home shows above its list of all stores. */
function homeRows(call: Call): HTWidgetData[] {
  const say = speakTo(call);
  const record = (store: Store) => storeRecord(store, call);
  const isNear = ({ isOpen, kilometres }: Store) => isOpen && kilometres < 2.5;
  const littleThings = campaigns["little-things"].title[call.language];
  const isCustomer = currentAccount(call) !== undefined;
  // Guests have no orders to repeat, so `ordersOf` isn't asked for them. Orders still under way
  // are left out, and five at most are shown. With none left, the row goes missing altogether,
  // heading included.
  const again = isCustomer
    ? ordersOf(call)
        .filter((order) => !isUnderWay(order))
        .slice(0, 5)
    : [];
  return [
    {
      type: "bannerModule",
      widgetCode: "home_departments",
      numPerColumn: 2,
      numPerRow: 4,
      departments: departments.map(({ code, name, icon }) => ({
        departmentCode: code,
        title: name[call.language],
        imageIcon: icon,
      })),
    },
    {
      type: "bannerSlider",
      widgetCode: "home_banners",
      borderRadius: 12,
      banners: [
        banner("corner-shops", "screen=department&department_code=groceries", call),
        banner("market-morning", "screen=store_screen&store_code=palm-greens", call),
        banner(
          "tea-time",
          "screen=store_category&store_code=cardamom-house&super_category_code=hot-drinks",
          call,
        ),
        banner(
          "little-things",
          `screen=collection&collection_key=deals&collection_name=${encodeURIComponent(littleThings)}`,
          call,
        ),
      ],
    },
    ...(again.length > 0
      ? [
          {
            type: "orderCarouselReorder",
            widgetCode: "home_reorder",
            moduleHeader: { titleText: say("Order again", "اطلب مجددًا") },
            orders: again.map((order) => orderRecord(order, call)),
          },
        ]
      : []),
    {
      type: "storeCarousel",
      widgetCode: "home_nearest",
      moduleHeader: { titleText: say("Around the corner", "على بُعد خطوات") },
      stores: stores.filter(isNear).map(record),
    },
    {
      type: "nearbyStores",
      widgetCode: "home_new",
      moduleHeader: { titleText: say("New in your streets", "جديد في حيّك") },
      stores: stores.filter(({ isNew }) => isNew).map(record),
    },
    {
      type: "bannerModuleStrip",
      widgetCode: "homepage_nearbystore_title",
      moduleHeader: { titleText: say("All stores", "كل المتاجر") },
    },
  ];
}

function searchStores(call: Call): HTContentSearchData {
  const department = filterOf(call, "department_code");
  const found = department ? stores.filter((store) => store.departments.includes(department)) : stores;
  // An empty page gives no entry at all, so the client gets an empty list of results past the end.
  const answer = paged(found, call, 30, (some): HTWidgetData[] =>
    some.length > 0
      ? [{ type: "searchQueryResults", results: some.map((store) => storeRecord(store, call)) }]
      : [],
  );
  // The rows above the list belong to the first page of the unfiltered list only. They come as an
  // entry of their own and don't count towards the page's limit.
  const isHome = !department && answer.search.page === 1;
  return isHome ? { ...answer, results: [{ modules: homeRows(call) }, ...answer.results] } : answer;
}

function storeIn(call: Call): Store {
  const store = findStore(filterOf(call, "store_code"));
  if (!store) throw notFound();
  return store;
}

/** A store's own page, without the store itself. */
function storeRows(call: Call): HTContentSearchData {
  const store = storeIn(call);
  const say = speakTo(call);
  const shelf = shelfOf(store);
  // Gives a list of one row or none, so that spreading it leaves no empty carousel behind. At most
  // 12 goods are shown.
  const row = (widgetCode: string, titleText: string, goods: readonly Product[]): HTWidgetData[] =>
    goods.length > 0
      ? [
          {
            type: "productCarouselOffers",
            widgetCode,
            moduleHeader: { titleText },
            showViewMore: true,
            products: goods.slice(0, 12).map((product) => goodOf(product, call)),
          },
        ]
      : [];
  const offers = shelf.filter((product) => discountOf(product, call.country) >= 10);
  // The carousels come first and the store's shelves after them, in the order the store lists
  // them. This answer isn't split, hence the single page.
  return {
    results: [
      {
        modules: [
          { type: "storeHeader", widgetCode: "store_header" },
          ...row("store_offers", say("Today's offers", "عروض اليوم"), mixedGoods(offers)),
          ...row(
            "store_favourites",
            say("What neighbours buy", "ما يشتريه الجيران"),
            mixedGoods([...shelf].sort((one, other) => one.rank - other.rank)),
          ),
        ],
      },
      {
        type: "searchQueryResults",
        results: store.categories.map((code) => categoryRecord(code, call)),
      },
    ],
    search: { page: 1 },
    nbPages: 1,
  };
}

/** Goods of one store that fit what is asked for, those that are called so first. */
function goodsFor(
  store: Store,
  call: Call,
  category = filterOf(call, "super_category_code"),
): readonly Product[] {
  // Any key has the same effect, which is to keep goods with a discount of 20 or more. Its value
  // isn't looked at.
  const collection = filterOf(call, "collection_key");
  const wanted = wordsIn(call.query.get("q") ?? "");
  // A good has to meet all the conditions at once; a filter that wasn't sent lets everything
  // through.
  const fits = (product: Product) =>
    (!category || isIn(product, category)) &&
    (!collection || discountOf(product, call.country) >= 20) &&
    isAbout(product, wanted);
  const found = shelfOf(store).filter(fits);
  // Goods named like the words go first: if only `other` is named so, the difference is 1 and it
  // moves ahead. The sort is stable, so the rest keep their shelf order. It works on a copy
  // because the goods are shared as read-only.
  return wanted.length > 0
    ? [...found].sort((one, other) => Number(isNamed(other, wanted)) - Number(isNamed(one, wanted)))
    : mixedGoods(found);
}

/**
 * Needs a store and answers not found without one. Ten goods make a page unless a limit is sent.
 */
const searchProducts = (call: Call): HTContentSearchData<HTProductData> =>
  paged(goodsFor(storeIn(call), call), call, 10, (some) => some.map((product) => goodOf(product, call)));

/** What is found in all stores or in one, and the shelves by which that can be narrowed down. */
function searchGrouped(call: Call): HTContentSearchData<HTGroupedStore> {
  const code = filterOf(call, "store_code");
  // Stores that are too far away are passed over in a search of all stores, but one that is asked
  // for by its code is searched regardless.
  const searched = stores.filter((store) => (code ? store.code === code : store.hours !== "tooFar"));
  const found = searched
    .map((store) => ({ store, goods: goodsFor(store, call) }))
    .filter(({ goods }) => goods.length > 0);
  // The category is emptied on purpose, so the chosen shelf doesn't hide the others. Someone who
  // looks for apples on one shelf is still offered each other shelf that has a match.
  const all = searched.flatMap((store) => goodsFor(store, call, ""));
  const shelves = new Set(searched.flatMap((store) => store.categories));
  // Pages count stores here, 20 at a time, and each brings its first ten goods. Stores without a
  // match were dropped before, so they take up no place.
  return {
    ...paged(found, call, 20, (some) =>
      some.map(({ store, goods }) => ({
        ...storeRecord(store, call),
        deliveryFee: amountOf(deliveryFeeIn(call)),
        products: goods.slice(0, 10).map((product) => goodOf(product, call)),
      })),
    ),
    superCategories: [...shelves]
      .filter((shelf) => all.some((product) => isIn(product, shelf)))
      .map((shelf) => categoryRecord(shelf, call)),
  };
}

const mostSuggestions = 8;

/** What to look for where nothing is typed yet. */
const popularIn = (shelves: readonly Product[]): Words[] =>
  [...shelves].sort((one, other) => one.rank - other.rank).map(({ category }) => category.name);

function suggest(call: Call): HTContentSearchData<HTSuggestion> {
  const wanted = wordsIn(call.query.get("q") ?? "");
  const store = findStore(filterOf(call, "store_code"));
  // Without a store, or with a code that leads to none, the suggestions come from all stores.
  const shelves = (store ? [store] : stores).flatMap(shelfOf);
  const words =
    wanted.length > 0
      ? shelves.filter((product) => isNamed(product, wanted)).map(({ name }) => name)
      : popularIn(shelves);
  // The same name can occur in several stores, and a category once for each of its goods. The set
  // keeps the first of each in its order, so the best ranked stay in front. Repeats have to go
  // before the cut to eight, or they would use up its places.
  const texts = new Set(words.map((word) => word[call.language]));
  return {
    results: [...texts]
      .slice(0, mostSuggestions)
      .map((text) => ({ type: "suggestionModule", q: text, text })),
    search: { page: 1 },
    nbPages: 1,
  };
}

/**
 * The keys are the values of `type` that a client may send, so a new search only needs an entry
 * here.
 */
const searches: Record<string, (call: Call) => HTContentSearchData<object>> = {
  store: searchStores,
  // Brings the store's record alone; its rows and shelves are asked for separately as
  // `super_category`.
  page: (call) => ({ results: [storeRecord(storeIn(call), call)], search: { page: 1 }, nbPages: 1 }),
  super_category: storeRows,
  product: searchProducts,
  suggest,
  grouped_product: searchGrouped,
};

/** Stores, what they sell, and what is found in them. */
export const routes: Routes = {
  "GET /v2/content/search": (call) => {
    const type = call.query.get("type") ?? "";
    // Only the table's own keys count, so a name that objects inherit, such as "toString", is
    // answered as not found, too.
    if (!Object.hasOwn(searches, type)) throw notFound();
    return json(searches[type]?.(call));
  },
};
