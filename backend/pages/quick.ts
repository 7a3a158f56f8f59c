/*
 * Composes the home, offer, aisle and trending pages of two quick shops as plain data. The page
 * builders call the row builders with the asker, gather the modules in `section` in the order they
 * are to be sent, and let `page` add the address. Most product rows only name an address to get
 * products from, while a few carry products or a sku picked here for the asker. The one thing
 * shared between calls is the list of grocery departments, filtered once on load and kept in
 * catalog order.
 */
import { currentAccount } from "../accounts";
import { departments } from "../catalog/products";
import { roundEnd } from "../catalog/times";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import { lastWeekItems } from "../grocery/lastWeek";
import type { Call } from "../http";
import { bestOf } from "../instant/hits";
import type { Words } from "../words";
import {
  type Asker,
  campaignBanner,
  header,
  page,
  productRow,
  searchPlaceholders,
  section,
  speakTo,
  tilesOf,
} from "./pieces";
import type { CmsModuleItem, StaticPage } from "./records";

// The grocer and the quick shops: the same shelves, each with its own voice.

const groceries = departments.filter(({ code }) => ["fresh", "pantry", "treats", "care"].includes(code));

/**
 * The codes come as one string parted by single spaces, because `tilesOf` splits it that way;
 * `aisles` joins the children's codes to match. Codes that `tilesOf` can't find leave no gap, the
 * next tile simply moves up.
 */
const shelves = (asker: Asker, title: Words, codes: string): CmsModuleItem => ({
  type: "bannerModule",
  moduleHeader: header(asker, title),
  numPerRow: 4,
  innerSpacing: 12,
  banners: tilesOf(codes, asker),
});

const pills = (asker: Asker, words: [en: string, ar: string][]): CmsModuleItem => ({
  type: "trendingWordsModule",
  moduleHeader: header(asker, { en: "Everyone's searching for", ar: "الجميع يبحث عن" }),
  widgetCode: "trending-words",
  pills: words.map(([en, ar]) => {
    // The pill shows and searches the same word, in the asker's language only.
    const text = { en, ar }[asker.language];
    // Encoding keeps spaces and Arabic letters whole inside the address: "ice cream" becomes
    // `/search?q=ice%20cream`.
    return { text, link: `/search?q=${encodeURIComponent(text)}` };
  }),
});

/**
 * Twelve codes, which fill three rows at the four per row that `shelves` sets. Each must be known
 * to `tilesOf`, or its tile is left out.
 */
const allShelves =
  "fruit vegetables dairy bakery meat staples breakfast snacks sweets drinks hot-drinks cleaning";

/** What the customer bought last week, or what most do. */
const everyWeek = (asker: Call): CmsModuleItem => {
  const say = speakTo(asker);
  // Its tiles put into the cart of today's grocer.
  if (isFirstGeneration(asker)) {
    // These askers get an ordinary product carousel in place of the mini carousel below, whether
    // or not they have an account. It has the same address and title that others see without one,
    // and `productRow` sets the same limit of 12.
    return productRow(
      asker,
      { en: "Most families buy", ar: "ما تشتريه معظم العائلات" },
      "/fresh?sort=rating",
    );
  }
  // With an account the row carries its items in the page itself; without one it carries only an
  // address and a limit. The two branches also differ in `widgetCode`, so the rows can be told
  // apart. Both must give a `title`, since the record of this row demands one.
  return {
    type: "groceryMiniCarousel",
    outerSpacing: { top: 8, bottom: 8 },
    innerSpacing: 16,
    numPerView: 3.1,
    bgColor: "#E6F4EC",
    linkUrl: "/fresh?sort=rating",
    ...(currentAccount(asker)
      ? {
          title: say("The same as last week?", "مثل الأسبوع الماضي؟"),
          widgetCode: "last-week",
          items: lastWeekItems(asker),
          linkText: say("More favourites", "المزيد"),
        }
      : {
          title: say("Most families buy", "ما تشتريه معظم العائلات"),
          widgetCode: "daily-basics",
          productUrl: "/fresh?sort=rating",
          limit: 12,
        }),
  };
};

/**
 * Takes a whole `Call` where most builders here make do with an `Asker`, because `everyWeek` asks
 * for one.
 */
export function dailyHome(asker: Call): StaticPage {
  // Neither section has a colour, so `section` gives its own spacing of 12 to the rows that bring
  // none, while the slider and the mini carousel keep their 8. The timer of the offers row comes
  // from `roundEnd` with 24 and the asker's country.
  return page(
    "/",
    [
      section([
        {
          type: "bannerSlider",
          outerSpacing: { top: 8, bottom: 8 },
          banners: (["market-morning", "fruit-basket", "breakfast-table", "grill-night"] as const).map(
            (name) => campaignBanner(name, "hero", asker, "home-top"),
          ),
        },
        everyWeek(asker),
        shelves(asker, { en: "Aisles", ar: "الأقسام" }, allShelves),
        productRow(asker, { en: "Today's offers", ar: "عروض اليوم" }, "/deals", {
          endTime: roundEnd(24, asker.country),
        }),
      ]),
      section([
        productRow(asker, { en: "Fruit of the week", ar: "فواكه الأسبوع" }, "/fruit"),
        { type: "bannerModule", numPerRow: 1, banners: [campaignBanner("tea-time", "bar", asker, "home")] },
        productRow(asker, { en: "Straight from the oven", ar: "من الفرن مباشرة" }, "/bakery"),
        productRow(asker, { en: "Milk, cheese and eggs", ar: "حليب وأجبان وبيض" }, "/dairy"),
        {
          type: "bannerModule",
          numPerRow: 2,
          innerSpacing: 10,
          banners: (["clean-sweep", "movie-night"] as const).map((name) =>
            campaignBanner(name, "card", asker, "home"),
          ),
        },
        productRow(asker, { en: "For the pantry", ar: "لمؤونة البيت" }, "/pantry"),
        productRow(asker, { en: "Snacks and drinks", ar: "مسليات ومشروبات" }, "/treats"),
        productRow(asker, { en: "A clean home", ar: "بيت نظيف" }, "/cleaning"),
      ]),
    ],
    {
      searchPlaceholderConfig: searchPlaceholders(asker, [
        ["mangoes", "مانجو"],
        ["fresh bread", "خبز طازج"],
        ["laban", "لبن"],
      ]),
    },
  );
}

/**
 * One row of deals for each grocery department, titled with the department's own name. The
 * category in the address also sets the rows apart: "pantry" gives `/deals?category=pantry` and
 * the code `row-deals-category-pantry`. All rows ask `roundEnd` for the same round of 24, as the
 * offers on the daily home do.
 */
export const dailyOffers = (asker: Asker): StaticPage =>
  page("/daily-offer-zone", [
    section([
      { type: "bannerModuleStrip", banners: [campaignBanner("clean-sweep", "hero", asker, "offers")] },
      ...groceries.map(({ code, name }) =>
        productRow(asker, name, `/deals?category=${code}`, { endTime: roundEnd(24, asker.country) }),
      ),
    ]),
  ]);

/** Every aisle with its shelves. */
export const aisles = (path: string, asker: Asker): StaticPage =>
  page(path, [
    section(
      groceries.map(({ name, children }) => shelves(asker, name, children.map(({ code }) => code).join(" "))),
    ),
  ]);

/** A banner for each of the shelves, which puts the shelf's favourite into the cart. */
export const cartBanners = (asker: Asker): CmsModuleItem => ({
  type: "bannerCarouselATC",
  moduleHeader: header(asker, { en: "One tap, and it's on its way", ar: "بضغطة واحدة يصل إليك" }),
  widgetCode: "one-tap",
  ctaColor: "#5039B8",
  banners: (
    [
      ["cool-down", "sweets"],
      ["fruit-basket", "fruit"],
      ["tea-time", "hot-drinks"],
      ["little-things", "personal"],
    ] as const
  ).map(([name, shelf]) => ({
    ...campaignBanner(name, "card", asker, "one-tap"),
    code: `one-tap-${shelf}`,
    sku: bestOf(shelf, 1, asker)[0]?.sku,
  })),
});

/**
 * The campaign's name doubles as the bundle's code: "movie-night" gives the banner
 * `bundle-movie-night` and the `bundle_code` "movie-night". Renaming a campaign therefore changes
 * which bundle is asked for.
 */
export const bundleBanners = (asker: Asker): CmsModuleItem => ({
  type: "bannerBundleCarousel",
  moduleHeader: header(asker, { en: "Better together", ar: "معًا أفضل" }),
  widgetCode: "bundles",
  ctaColor: "#5039B8",
  ctaText: { en: "Add all", ar: "أضف الكل" }[asker.language],
  banners: (["movie-night", "breakfast-table", "grill-night"] as const).map((name) => ({
    ...campaignBanner(name, "card", asker, "bundles"),
    code: `bundle-${name}`,
    bundle_code: name,
  })),
});

export function occasions(asker: Asker): CmsModuleItem {
  // The code both names the tab and picks its products through `bestOf`, up to the 12 asked for,
  // while the title is free: the tab "Movie night" holds the best of "snacks". A new tab needs a
  // code that `bestOf` knows.
  const tab = (code: string, en: string, ar: string) => ({
    code,
    title: { en, ar }[asker.language],
    products: bestOf(code, 12, asker),
  });
  // The products of all four tabs are looked up while the page is built and sent with it, so each
  // further tab adds one more `bestOf` call and a longer page.
  return {
    type: "instantRecV2",
    moduleHeader: header(asker, { en: "What's the plan?", ar: "ما خطتك؟" }),
    outerSpacing: { top: 12, bottom: 12 },
    widgetCode: "occasions",
    numPerRow: 3.4,
    tabs: [
      tab("breakfast", "Breakfast", "الفطور"),
      tab("snacks", "Movie night", "سهرة فيلم"),
      tab("baby-care", "The little one", "الصغير"),
      tab("cleaning", "Cleaning up", "التنظيف"),
    ],
  };
}

/**
 * This record carries neither products nor an address, just its heading, colours and a
 * `widgetCode`, which is the one member its type insists on.
 */
export const bestsellers = (asker: Asker): CmsModuleItem => ({
  type: "bestSellerModule",
  moduleHeader: { titleText: { en: "Bestsellers near you", ar: "الأكثر مبيعًا بالقرب منك" }[asker.language] },
  outerSpacing: { top: 12, bottom: 12 },
  widgetCode: "home",
  colors: ["#5039B8", "#8A4FD0"],
});

/**
 * Has the same address as `dailyHome`, so the caller must choose between the two by shop. It needs
 * no account and so takes a plain `Asker`.
 */
export function instantHome(asker: Asker): StaticPage {
  // The last row is made by `productRow` and then changed: the spread comes first, so that the
  // later `type` turns it into another module and the later header, made without a link, drops
  // "View all". Put the spread last and both changes would be lost. The price drops run on a round
  // of 6 where the daily shop uses 24.
  return page(
    "/",
    [
      section([
        {
          type: "bannerSlider",
          outerSpacing: { top: 8, bottom: 8 },
          banners: (["movie-night", "cool-down", "little-things"] as const).map((name) =>
            campaignBanner(name, "hero", asker, "home-top"),
          ),
        },
        shelves(
          asker,
          { en: "What do you need?", ar: "ماذا تحتاج؟" },
          "snacks drinks sweets fruit dairy bakery cleaning personal",
        ),
        pills(asker, [
          ["ice cream", "آيس كريم"],
          ["batteries", "بطاريات"],
          ["chocolate", "شوكولاتة"],
          ["milk", "حليب"],
          ["chips", "رقائق"],
        ]),
        productRow(asker, { en: "At your door in 15 minutes", ar: "عند بابك خلال 15 دقيقة" }, "/treats"),
        bestsellers(asker),
        cartBanners(asker),
        productRow(asker, { en: "Cold drinks", ar: "مشروبات باردة" }, "/drinks"),
        {
          type: "bannerModule",
          numPerRow: 2,
          innerSpacing: 10,
          banners: (["fruit-basket", "breakfast-table"] as const).map((name) => ({
            ...campaignBanner(name, "card", asker, "home"),
            isCurved: true,
          })),
        },
        occasions(asker),
        productRow(asker, { en: "Sweet tooth", ar: "لعشاق الحلوى" }, "/sweets"),
        bundleBanners(asker),
        productRow(asker, { en: "Price drops", ar: "أسعار أقل" }, "/deals", {
          endTime: roundEnd(6, asker.country),
        }),
        productRow(asker, { en: "Fresh and ready", ar: "طازج وجاهز" }, "/fresh"),
        productRow(asker, { en: "For the little one", ar: "لصغيرك" }, "/baby-care"),
        {
          ...productRow(asker, { en: "More from the big shop", ar: "المزيد من المتجر الكبير" }, "/deals"),
          moduleHeader: header(asker, { en: "More from the big shop", ar: "المزيد من المتجر الكبير" }),
          type: "zarnInInstantModule",
        },
      ]),
    ],
    {
      searchPlaceholderConfig: searchPlaceholders(asker, [
        ["snacks", "مسليات"],
        ["batteries", "بطاريات"],
      ]),
    },
  );
}

/**
 * The sort order sits in the address, so it reaches the products, the "View all" link and the
 * row's code alike: `/new?sort=new` gives `row-new-sort-new`.
 */
export const trending = (asker: Asker): StaticPage =>
  page("/page/trending", [
    section([
      { type: "bannerModuleStrip", banners: [campaignBanner("cool-down", "hero", asker, "trending")] },
      productRow(asker, { en: "Going fast", ar: "الأكثر طلبًا" }, "/treats"),
      productRow(asker, { en: "New on the shelf", ar: "جديد على الرف" }, "/new?sort=new"),
      productRow(asker, { en: "Loved by neighbours", ar: "يحبها جيرانك" }, "/all?sort=rating"),
    ]),
  ]);
