/*
 * Makes the parts that the food pages are put together from: reward and savings modules,
 * restaurant and dish entries, the upper part of the home and the offers page. When the module
 * loads, the restaurants are sorted by rating and then mixed by kitchen; the carousels, the offers
 * and the listing in foodListing.ts draw on these ready lists. The functions turn them into
 * entries for one visitor and leave the lists as they are.
 */
import { amountOf, worth } from "../cart/money";
import { mixed } from "../catalog/mixed";
import { feeWords, outletOf } from "../catalog/outlets";
import { kitchenList, type Restaurant, restaurants } from "../catalog/restaurants";
import { plain } from "../catalog/text";
import { pictures } from "../pictures/addresses";
import type { Words } from "../words";
import { type Asker, bannerPicture, campaignBanner, header, page, section, tilesOf } from "./pieces";
import type { CmsModuleItem, DishSection, OutletSection, PlainSection, Row, StaticPage } from "./records";

/** Codes that open one after another, with each order; the first is there from the start. */
export const rewardSlider = (asker: Asker): Row<"rewardModuleSlider"> => ({
  type: "rewardModuleSlider",
  moduleHeader: header(asker, { en: "A reward with every order", ar: "مكافأة مع كل طلب" }),
  widgetCode: "food-rewards",
  rewards: (["coffee", "fries", "dessert", "dinner"] as const).map((name, index) => ({
    isLocked: index > 0,
    imageUrl: bannerPicture(`reward-${name}`, "square", asker),
    copyText: `${name.toUpperCase()}25`,
  })),
});

/**
 * The figures go from startValue to endValue: before worth converts them, a gain of 24,750 -
 * 18,200 = 6,550 in 12 seconds, about 546 a second.
 */
export const savingsStrip = (asker: Asker): CmsModuleItem => ({
  type: "animatedSavingsStrip",
  moduleHeader: header(asker, {
    en: "Saved on meals near you today",
    ar: "وفّرها جيرانك على وجباتهم اليوم",
  }),
  bgColor: "#FFF9F1",
  outerSpacing: { top: 16, bottom: 0 },
  widgetCode: "food-savings",
  startValue: amountOf(worth(18_200, asker)),
  endValue: amountOf(worth(24_750, asker)),
  durationSeconds: 12,
  iconUrl: pictures.emoji("1fa99"),
});

/**
 * The spread comes first, so the three fields after it win over fields of the same name from
 * outletOf.
 */
export const outletSections = (list: Restaurant[], asker: Asker, widgetGroup: string): OutletSection[] =>
  list.map((restaurant) => ({
    ...outletOf(restaurant, asker),
    position: "top",
    type: "outlet",
    widgetGroup,
  }));

/**
 * The space put before both sides makes a match begin at the start of a word: "Hou" finds "Burger
 * House", "ouse" does not. The names in all languages are tried, whatever the visitor reads. A
 * text of which plain leaves nothing matches every name, so find tests for an empty search first.
 */
export const isCalled = (name: Words, text: string): boolean =>
  Object.values(name).some((one) => ` ${plain(one)}`.includes(` ${plain(text)}`));

/** The dishes of these restaurants that are called so. */
export function dishSections(houses: Restaurant[], text: string, asker: Asker): DishSection[] {
  const { country, language } = asker;
  // Dishes of one restaurant stay together and carry its code, by which foodListing cuts its
  // answer. A restaurant without a matching dish adds nothing. The sale price is taken where there
  // is one.
  return houses.flatMap((restaurant) =>
    restaurant.menu
      .filter(({ name }) => isCalled(name, text))
      .map((dish) => ({
        position: "top" as const,
        type: "dish" as const,
        widgetGroup: "dishes",
        outletCode: restaurant.code,
        itemCode: dish.code,
        logoImageKey: dish.code,
        dishName: dish.name[language].replace(/&/g, "&amp;"),
        name: restaurant.name[language],
        price: dish.price[country].salePrice ?? dish.price[country].price,
        delivery: { tag: feeWords(restaurant, asker) },
      })),
  );
}

/**
 * Sorts a copy, since sort works in place and restaurants is shared with other modules.
 */
const byRating = [...restaurants].sort((one, other) => other.rating - one.rating);
/** Neighbours in the list cook different things. */
export const varied = mixed(byRating, ({ kitchen }) => kitchen.code);
/**
 * Filtered from varied, so the offers page keeps the mixed order.
 */
const generous = varied.filter(({ discount }) => discount > 0);

/** What stands above the restaurants of the home. The light answer holds no more than the first screen shows. */
export function homeSections(asker: Asker, isLight: boolean): PlainSection[] {
  const outlets = (list: Restaurant[]) => list.map((restaurant) => outletOf(restaurant, asker));
  // Both answers open with this section, so the light one matches the top of the full one. tilesOf
  // gets the kitchen codes as one string, joined by spaces.
  const first = section([
    {
      type: "bannerSlider",
      outerSpacing: { top: 8, bottom: 8 },
      banners: (["lunch-for-less", "rice-feast", "sweet-tooth", "morning-brew"] as const).map((name) =>
        campaignBanner(name, "hero", asker, "home-top"),
      ),
    },
    {
      type: "bannerModuleScroller",
      // There is room around its bar.
      outerSpacing: { top: 12, bottom: 0 },
      numPerRow: 5,
      rowsPerGroup: 1,
      banners: tilesOf(kitchenList.map(({ code }) => code).join(" "), asker),
    },
  ]);
  if (isLight) return [first];
  // One restaurant may stand in several of these modules, as each chooses for itself: a discount
  // of 30 or more and open, the eight best rated, 25 minutes or less, the five best rated.
  return [
    first,
    section([
      {
        type: "bannerModuleStrip",
        outerSpacing: { top: 0, bottom: 12 },
        banners: [campaignBanner("free-rides", "strip", asker, "home")],
      },
      {
        type: "flashDealOutletCarousel",
        moduleHeader: header(asker, { en: "Ends soon", ar: "ينتهي قريبًا" }, { link: "/offers" }),
        widgetCode: "food-flash",
        products: outlets(varied.filter(({ discount, isOpen }) => discount >= 30 && isOpen)),
      },
      savingsStrip(asker),
      rewardSlider(asker),
      {
        type: "outletCarousel",
        moduleHeader: header(asker, { en: "Loved near you", ar: "محبوبة بالقرب منك" }),
        widgetCode: "food-loved",
        products: outlets(byRating.slice(0, 8)),
      },
      {
        type: "outletCarousel",
        moduleHeader: header(asker, { en: "Quickest to you", ar: "الأسرع إليك" }),
        widgetCode: "food-fast",
        products: outlets(varied.filter(({ minutes }) => minutes <= 25)),
      },
      {
        type: "rankedOutletList",
        moduleHeader: header(asker, { en: "Top 5 this week", ar: "أفضل 5 هذا الأسبوع" }),
        widgetCode: "food-top",
        outlets: outlets(byRating.slice(0, 5)),
      },
      {
        type: "textLinks",
        outerSpacing: { top: 12, bottom: 0 },
        moduleHeader: header(asker, { en: "All restaurants", ar: "كل المطاعم" }),
        links: [],
      },
    ]),
  ];
}

/**
 * The restaurants follow the banner's section as entries of their own rather than inside it, as
 * they do in the listing.
 */
export const foodOffers = (asker: Asker): StaticPage =>
  page("/offers", [
    section([
      { type: "bannerModuleStrip", banners: [campaignBanner("lunch-for-less", "hero", asker, "offers")] },
    ]),
    ...outletSections(generous, asker, "offers"),
  ]);
