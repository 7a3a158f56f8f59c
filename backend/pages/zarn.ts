/*
 * Composes the shop's own pages: home, deals, the account's banners and the membership. Each
 * builder takes the asker, sets out its modules in order, groups them with section and passes them
 * to page under the path of that page. The shared helpers turn pairs of English and Arabic words,
 * campaign names and codes into modules for that asker. Some modules carry their content, while
 * others hold just a path and a body that say which deals they stand for. Nothing is kept between
 * calls.
 */
import { outletOf } from "../catalog/outlets";
import { restaurants } from "../catalog/restaurants";
import { roundEnd } from "../catalog/times";
import { showAddress } from "../live";
import { cdn } from "../pictures/addresses";
import { cashbackCampaign } from "./cashback";
import {
  type Asker,
  bannerPicture,
  brandTile,
  campaignBanner,
  gapt,
  header,
  page,
  productRow,
  searchPlaceholders,
  section,
  slotOf,
  speakTo,
  tilesOf,
} from "./pieces";
import type { CmsModuleItem, CmsSection, StaticPage } from "./records";
import { brandAd, pixelsOf } from "./sponsored";

/**
 * Used by both home and deals, so a change here shows on both. It holds no products, only a path
 * and a body, and the body says "home" on the deals tab too.
 */
export const flashModule = (asker: Asker): CmsModuleItem => ({
  type: "flurraDealModule",
  name: "flash-deals",
  moduleHeader: header(asker, { en: "Flash deals", ar: "عروض خاطفة" }, { link: "/deals" }),
  path: "deals/flash",
  body: { code: "home" },
});

/**
 * Puts the home page together from top to bottom as one list of sections; a second argument to
 * section gives that group a background colour of its own. Most modules come from the shared
 * helpers, and the sponsored one spreads brandAd between its own type and banner. The food module
 * takes the first eight restaurants in their stored order and turns each into an outlet for this
 * asker.
 */
export function home(asker: Asker): StaticPage {
  // The name of this page in what the banners and gapt values are given. Groups of campaign
  // banners add an ending, such as "home-top" or "home-mood", so that a campaign shown twice, like
  // "run-club" in the slider and the mood row, has a different place each time.
  const place = "home";
  // For texts that must already be one plain string, as in the links at the end. The headers and
  // product rows take both languages as an object instead.
  const say = speakTo(asker);
  // Order matters inside several of these literals. Where a product row becomes a "productList",
  // the row is spread first so that the new type replaces its own; the live show's link follows
  // its banner for the same reason. The tile codes form one string parted by spaces, so the space
  // after "baby" has to stay, or it would run into "gaming". The "as const" on the campaign lists
  // keeps the names as literal types, which would otherwise widen to string before they reach
  // campaignBanner.
  const data: CmsSection[] = [
    section([
      {
        type: "bannerSlider",
        outerSpacing: { top: 8, bottom: 4 },
        banners: (
          [
            "big-weekend",
            "new-phones",
            "lucky-wheel",
            "gift-cards",
            "calm-home",
            "oud-season",
            "run-club",
          ] as const
        ).map((name) => campaignBanner(name, "hero", asker, `${place}-top`)),
      },
      {
        type: "bannerModuleScroller",
        outerSpacing: { top: 12, bottom: 8 },
        numPerRow: 5,
        rowsPerGroup: 2,
        banners: tilesOf(
          "mobiles fragrance laptops dresses men-shoes toys kitchen makeup audio bags furniture fitness baby " +
            "gaming jewellery reading outdoor pet-home",
          asker,
        ),
      },
      {
        type: "bannerModuleStrip",
        outerSpacing: { top: 4, bottom: 4 },
        banners: [campaignBanner("free-delivery", "strip", asker, place)],
      },
    ]),
    section([flashModule(asker)], "#FFF8EE"),
    section([
      productRow(asker, { en: "Today's best prices", ar: "أفضل أسعار اليوم" }, "/deals", {
        endTime: roundEnd(12, asker.country),
      }),
      { type: "adBannerSlider", banners: ["home-1", "home-2"].map(slotOf("hero")) },
      {
        type: "bannerModule",
        moduleHeader: header(asker, { en: "Picked for the season", ar: "مختارات الموسم" }),
        numPerRow: 2,
        innerSpacing: 10,
        banners: (["back-to-school", "game-night", "under-open-sky", "little-ones"] as const).map((name) =>
          campaignBanner(name, "card", asker, `${place}-season`),
        ),
      },
      {
        type: "recentlyViewed",
        moduleHeader: header(asker, { en: "Pick up where you left off", ar: "أكمل من حيث توقفت" }),
      },
    ]),
    section(
      [
        {
          type: "hpMegaDealModule",
          name: "mega-deals",
          moduleHeader: header(
            asker,
            { en: "Mega deals", ar: "عروض ضخمة" },
            { link: "/deals", endTime: roundEnd(24, asker.country) },
          ),
          path: "deals/mega",
          body: { code: "home" },
        },
      ],
      "#F3F6FE",
    ),
    section([
      productRow(asker, { en: "Bestsellers", ar: "الأكثر مبيعًا" }, "/bestsellers"),
      {
        type: "adProductsListBanner",
        ...brandAd("velqor", asker, place),
        banner: { image: bannerPicture("new-phones", "cover", asker), ...pixelsOf("velqor-banner") },
      },
      {
        type: "bannerModuleCarousel",
        moduleHeader: header(asker, { en: "What's your mood?", ar: "على ذوقك" }),
        numPerView: 2.3,
        innerSpacing: 10,
        banners: [
          {
            ...campaignBanner("live-show", "tall", asker, `${place}-mood`),
            linkUrl: `webview:${showAddress(asker)}`,
          },
          ...(["run-club", "oud-season", "tea-time", "match-night", "calm-home", "game-cards"] as const).map(
            (name) => campaignBanner(name, "tall", asker, `${place}-mood`),
          ),
        ],
      },
      productRow(asker, { en: "New in", ar: "وصل حديثًا" }, "/new?sort=new"),
      {
        type: "bannerModuleStrip",
        banners: [
          {
            videoUrl: `${cdn}/video/showreel.mp4`,
            imageUrl: bannerPicture("big-weekend", "wide", asker),
            ratio: 56.25,
            linkUrl: "/new?sort=new",
            gapt: gapt("showreel", place),
          },
        ],
      },
      {
        type: "bannerModule",
        moduleHeader: header(asker, { en: "Official stores", ar: "المتاجر الرسمية" }),
        numPerRow: 3,
        innerSpacing: 10,
        banners: "velqor amberiq noorvie stridezo casblume bambilu"
          .split(" ")
          .map((code) => brandTile(code, asker)),
      },
    ]),
    section(
      [
        {
          type: "heroOfferList",
          name: "hero-offers",
          moduleHeader: header(asker, { en: "At least 40% off", ar: "خصم 40% وأكثر" }, { link: "/deals" }),
          path: "deals/hero",
          body: { code: "home" },
        },
      ],
      "#FDF3F3",
    ),
    section([
      {
        type: "bannerModule",
        moduleHeader: header(asker, { en: "More from Zarn", ar: "المزيد من زارن" }),
        numPerRow: 1,
        innerSpacing: 10,
        banners: (["fresh-within-the-hour", "hungry-now", "in-fifteen"] as const).map((name) =>
          campaignBanner(name, "bar", asker, `${place}-shops`),
        ),
      },
      {
        type: "foodInZarn",
        moduleHeader: header(asker, { en: "Dinner near you", ar: "عشاء بالقرب منك" }),
        widgetCode: "home-food",
        products: restaurants.slice(0, 8).map((restaurant) => outletOf(restaurant, asker)),
      },
      productRow(asker, { en: "For a calmer home", ar: "لبيت أكثر راحة" }, "/home"),
      productRow(asker, { en: "Scents people love", ar: "عطور يحبها الناس" }, "/fragrance?sort=rating"),
      {
        type: "imageSearchBannerModule",
        imageUrl: bannerPicture("find-by-photo", "bar", asker),
        ratio: 25,
        innerSpacing: 16,
        gapt: gapt("find-by-photo", place),
      },
      {
        ...productRow(asker, { en: "You might like", ar: "قد يعجبك" }, "/for-you"),
        type: "productList",
        limit: 24,
        initialNum: 10,
        showAllURL: "/for-you",
      },
      {
        type: "textLinks",
        titleText: say("Still looking?", "ما زلت تبحث؟"),
        titleFontSize: 18,
        links: [
          { linkText: say("All deals", "كل العروض"), linkUrl: "/deals" },
          { linkText: say("Little prices", "أسعار بسيطة"), linkUrl: "/little-prices" },
          { linkText: say("New in", "وصل حديثًا"), linkUrl: "/new" },
          { linkText: say("Top rated", "الأعلى تقييمًا"), linkUrl: "/all?sort=rating" },
        ],
      },
    ]),
  ];
  // The third argument carries what belongs to the page beside its sections. In each pair the
  // English words come first and the Arabic second.
  return page("/", data, {
    searchPlaceholderConfig: searchPlaceholders(asker, [
      ["headphones", "سماعات"],
      ["new dress", "فستان جديد"],
      ["oud", "عود"],
      ["toys", "ألعاب"],
    ]),
  });
}

/** The deals tab. */
export function deals(asker: Asker): StaticPage {
  // The page's own path is "/daily-deals", while its rows lead to listings under "/deals",
  // narrowed by a category in the query. The electronics row gets its end from the same 12-hour
  // call as the best prices on the home page. The full list stands last and is a product row whose
  // type is replaced after the spread, here with 12 products at first against 10 on the home page.
  return page("/daily-deals", [
    section([
      {
        type: "bannerSlider",
        outerSpacing: { top: 8, bottom: 8 },
        banners: (["flash-hour", "big-weekend", "members-save"] as const).map((name) =>
          campaignBanner(name, "hero", asker, "deals-top"),
        ),
      },
      cashbackCampaign(asker),
      flashModule(asker),
      productRow(
        asker,
        { en: "Electronics on sale", ar: "عروض الإلكترونيات" },
        "/deals?category=electronics",
        {
          endTime: roundEnd(12, asker.country),
        },
      ),
      productRow(asker, { en: "Fashion on sale", ar: "عروض الأزياء" }, "/deals?category=women,men"),
      productRow(asker, { en: "Home on sale", ar: "عروض المنزل" }, "/deals?category=home"),
      productRow(asker, { en: "Little prices", ar: "أسعار بسيطة" }, "/little-prices"),
      {
        ...productRow(asker, { en: "Every deal", ar: "كل العروض" }, "/deals"),
        type: "productList",
        limit: 24,
        initialNum: 12,
        showAllURL: "/deals",
      },
    ]),
  ]);
}

/** What the account's tab shows beside the customer's own affairs. */
export const accountBanners = (asker: Asker): StaticPage =>
  page("/account-loyalty", [
    section([
      { type: "bannerModuleStrip", banners: [campaignBanner("gift-cards", "strip", asker, "account")] },
    ]),
  ]);

/** What the membership is. Joining is a matter of its own screens. */
export function members(asker: Asker): StaticPage {
  // The titles and bodies of the expandable text are plain strings, so they are put into the
  // asker's language here.
  const say = speakTo(asker);
  // Only the first row of the text starts open. In the food marketplace the row of freely
  // delivered products is left out: spreading an empty array adds no entry at all, where a bare
  // condition would leave a false among the modules.
  return page("/zarnone", [
    section([
      {
        type: "bannerModuleStrip",
        outerSpacing: { top: 0 },
        banners: [campaignBanner("members-save", "hero", asker, "members")],
      },
      {
        type: "expandableTextModule",
        title: say("One membership, every shop", "عضوية واحدة لكل المتاجر"),
        canonicalUrl: "/zarnone",
        rows: [
          {
            header: say("Free delivery", "توصيل مجاني"),
            body: say(
              "On every express order, and on groceries and food too.",
              "على كل طلب سريع، وعلى البقالة والطعام أيضًا.",
            ),
            isCollapsed: false,
          },
          {
            header: say("Member prices", "أسعار الأعضاء"),
            body: say("Thousands of things cost you less.", "آلاف المنتجات بسعر أقل لك."),
            isCollapsed: true,
          },
          {
            header: say("Leave whenever you like", "ألغِ متى شئت"),
            body: say("The first 30 days are free.", "أول 30 يومًا مجانًا."),
            isCollapsed: true,
          },
        ],
      },
      ...(asker.marketplace === "food"
        ? []
        : [productRow(asker, { en: "Delivered free", ar: "بتوصيل مجاني" }, "/free-delivery")]),
    ]),
  ]);
}
