import { departments } from "../catalog/products";
import { roundEnd } from "../catalog/times";
import type { Words } from "../words";
import { type Asker, campaignBanner, header, productRow, section, tilesOf } from "./pieces";
import type { CmsModuleItem, CmsSection, StaticPage } from "./records";
import { searchPlaceholders } from "./zarn";

/** The grocer and the quick shops: the same shelves, each with its own voice. */

const page = (path: string, data: CmsSection[], more: Partial<StaticPage> = {}): StaticPage => ({
  type: "static",
  canonical_url: path,
  analytics: { ed: { page: path }, td: "page" },
  ...more,
  data,
});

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
    const text = { en, ar }[asker.language];
    return { text, link: `/search?q=${encodeURIComponent(text)}` };
  }),
});

const allShelves =
  "fruit vegetables dairy bakery meat staples breakfast snacks sweets drinks hot-drinks cleaning";

export function dailyHome(asker: Asker): StaticPage {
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
        shelves(asker, { en: "Aisles", ar: "الأقسام" }, allShelves),
        productRow(asker, { en: "Today's offers", ar: "عروض اليوم" }, "/deals", { endTime: roundEnd(24) }),
      ]),
      section(
        [
          {
            type: "groceryMiniCarousel",
            title: { en: "Most families buy", ar: "ما تشتريه معظم العائلات" }[asker.language],
            widgetCode: "daily-basics",
            productUrl: "/fresh?sort=rating",
            limit: 18,
            numPerView: 4.25,
            innerSpacing: 16,
            linkUrl: "/fresh?sort=rating",
            linkText: { en: "View all", ar: "عرض الكل" }[asker.language],
          },
        ],
        "#E6F4EC",
      ),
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
        productRow(asker, { en: "For the pantry", ar: "للمؤونة" }, "/pantry"),
        productRow(asker, { en: "Snacks and sweets", ar: "مسليات وحلويات" }, "/treats"),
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

export const dailyOffers = (asker: Asker): StaticPage =>
  page("/daily-offer-zone", [
    section([
      { type: "bannerModuleStrip", banners: [campaignBanner("clean-sweep", "hero", asker, "offers")] },
      ...departments
        .filter(({ code }) => ["fresh", "pantry", "treats", "care"].includes(code))
        .map(({ code, name }) =>
          productRow(asker, name, `/deals?category=${code}`, { endTime: roundEnd(24) }),
        ),
    ]),
  ]);

/** Every aisle with its shelves. */
export const aisles = (path: string, asker: Asker): StaticPage =>
  page(path, [
    section(
      departments
        .filter(({ code }) => ["fresh", "pantry", "treats", "care"].includes(code))
        .map(({ name, children }) => shelves(asker, name, children.map(({ code }) => code).join(" "))),
    ),
  ]);

export function instantHome(asker: Asker): StaticPage {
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
        productRow(asker, { en: "Sweet tooth", ar: "لعشاق الحلوى" }, "/sweets"),
        productRow(asker, { en: "Price drops", ar: "أسعار أقل" }, "/deals", { endTime: roundEnd(6) }),
        productRow(asker, { en: "Fresh and ready", ar: "طازج وجاهز" }, "/fresh"),
        productRow(asker, { en: "For the little one", ar: "للصغير" }, "/baby-care"),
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

export const trending = (asker: Asker): StaticPage =>
  page("/page/trending", [
    section([
      { type: "bannerModuleStrip", banners: [campaignBanner("cool-down", "hero", asker, "trending")] },
      productRow(asker, { en: "Going fast", ar: "الأكثر طلبًا" }, "/bestsellers"),
      productRow(asker, { en: "New on the shelf", ar: "جديد على الرف" }, "/new?sort=new"),
      productRow(asker, { en: "Loved by neighbours", ar: "يحبها جيرانك" }, "/all?sort=rating"),
    ]),
  ]);

/** The shops of the customer's own streets. */
export const hastioHome = (asker: Asker): StaticPage =>
  page("/", [
    section([
      {
        type: "bannerSlider",
        outerSpacing: { top: 8, bottom: 8 },
        banners: (["corner-shops", "market-morning", "little-things"] as const).map((name) =>
          campaignBanner(name, "hero", asker, "home-top"),
        ),
      },
      shelves(asker, { en: "What are you after?", ar: "عمّ تبحث؟" }, allShelves),
      productRow(asker, { en: "From your street", ar: "من حيّك" }, "/fresh?sort=rating"),
      {
        type: "bannerModuleCarousel",
        moduleHeader: header(asker, { en: "The shops next door", ar: "متاجر الجوار" }),
        numPerView: 2.3,
        innerSpacing: 10,
        banners: (["fruit-basket", "breakfast-table", "tea-time", "grill-night"] as const).map((name) =>
          campaignBanner(name, "tall", asker, "home-shops"),
        ),
      },
      productRow(asker, { en: "Baked this morning", ar: "خُبزت هذا الصباح" }, "/bakery"),
      productRow(asker, { en: "From the greengrocer", ar: "من الخضرجي" }, "/vegetables"),
      productRow(asker, { en: "For the evening", ar: "للسهرة" }, "/treats"),
      productRow(asker, { en: "For the household", ar: "للبيت" }, "/cleaning"),
    ]),
  ]);
