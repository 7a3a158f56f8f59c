/*
 * Puts together a sample page of CMS modules, usually headed by the name of their type. Small
 * helpers bound to the asker first prepare banners, ad slots, products and outlets; the long list
 * of modules then draws on them. That list becomes one section, followed by two kinds of tabs,
 * some outlets and a dish, and page wraps the result. Nothing is kept between calls, but stock and
 * end times are read anew, so two answers can differ.
 */
import type { Outlet } from "../../marketplaces/food/modules/OutletRow";
import type { AdSlot } from "../../src/cms/ads/AdBanners/AdsManager";
import type { CmsBanner } from "../../src/cms/banners/CmsBanner";
import type { TimedBanner } from "../../src/cms/banners/SwitchTimerBannerModule";
import { outletOf } from "../catalog/outlets";
import { products } from "../catalog/products";
import { restaurants } from "../catalog/restaurants";
import { isoTime, roundEnd } from "../catalog/times";
import { countries } from "../countries";
import { instantHitOf } from "../instant/hits";
import { cdn, pictures } from "../pictures/addresses";
import type { CampaignName } from "../pictures/campaigns";
import { ratioOf, type Shape } from "../pictures/posters";
import type { Words } from "../words";
import { cashbackCampaign } from "./cashback";
import { heroProducts } from "./deals";
import { outletSections, rewardSlider, savingsStrip } from "./food";
import {
  type Asker,
  bannerPicture,
  campaignBanner,
  gapt,
  header,
  page,
  productRow,
  section,
  slotOf,
  speakTo,
  sponsoredLabel,
  tilesOf,
} from "./pieces";
import { bestsellers, bundleBanners, cartBanners, occasions } from "./quick";
import type { CmsModuleItem, CmsSection, DishSection, StaticPage } from "./records";
import { brandAd, pixelsOf } from "./sponsored";
import { flashModule } from "./zarn";

/**
 * Goes along with the banners as the place they are shown in, serves as the code in the bodies of
 * the two deal modules, and forms the page's path at the end. The canonicalUrl of the expandable
 * text spells the same path out, so both have to change together.
 */
const place = "all-modules";

/** One of each kind of module, under its own name: for whoever builds or checks them. */
export function allModules(asker: Asker): StaticPage {
  // The country decides prices, currency and the ends of the rounds; the language decides the
  // texts, the folder of the animation and the corner in which the strip's timer sits.
  const { country, language } = asker;
  // Takes the English text first and the Arabic second. Both are plain strings, so the compiler
  // doesn't notice when they are swapped.
  const say = speakTo(asker);
  // The name is already in the asker's language. The savings text puts it before the amount in
  // English and after it in Arabic, which is why it is not joined to the number here.
  const currency = countries[country].currencyName[language];
  // Gives a module its heading and widgetCode but not its type, so the argument may be a free
  // label such as "bannerModule + more (food, instant)" that tells two variants apart. Where it is
  // spread after a ready-made module, it replaces that module's heading and code. Where a
  // moduleHeader follows it, as in the scroller with the arrow, that one wins and only the code
  // remains.
  const named = (type: string) => ({ moduleHeader: { titleText: type }, widgetCode: type });
  // Gives one banner for each name, in the order of the names, with the same shape throughout.
  // Names are checked against CampaignName, so an unknown campaign fails to compile.
  const banners = (shape: Shape, ...names: CampaignName[]): CmsBanner[] =>
    names.map((name) => campaignBanner(name, shape, asker, place));
  // Turns campaign banners into sponsored ones by writing over their ids and adding the label and
  // pixels. The id, slotId and pixels must carry the same name, so they use one index: two names
  // give own-0 and own-1. Counting starts again with each call, so an id is unique only within its
  // own module.
  const sponsored = (shape: Shape, ...names: CampaignName[]) =>
    banners(shape, ...names).map((banner, index) => ({
      ...banner,
      id: `own-${index}`,
      slotId: `own-${index}`,
      label: sponsoredLabel(asker),
      ...pixelsOf(`own-${index}`),
    }));
  // Ad slots by id, with a campaign banner of the same shape always put last. The call with
  // "card-1", "card-2" and "card-empty" therefore gives four entries, and a list without ids would
  // still hold one.
  const slots = (shape: Shape, ...ids: string[]): AdSlot[] => [
    ...ids.map(slotOf(shape)),
    ...banners(shape, "big-weekend"),
  ];
  // Sold-out products are filtered out before the cut, so six remain whenever that many are in
  // stock. With none, the list is empty and productHighlight gets an undefined sku, which is why
  // it is read with a question mark.
  const goods = products.filter(({ shelf, stock }) => shelf === "goods" && stock > 0).slice(0, 6);
  // Nine are enough for the three quick rows of three, which start at 0, 3 and 6. Another such row
  // needs a larger cut here, or it would come out empty.
  const quick = products.filter(({ shelf, stock }) => shelf === "groceries" && stock > 0).slice(0, 9);
  // Takes the first restaurants of the catalog, so the outlet modules overlap: the list of three
  // is the start of the list of six. Asking for more than there are gives a shorter list.
  const outlets = (many: number): Outlet[] => restaurants.slice(0, many).map((one) => outletOf(one, asker));
  // Made once and spread into several modules below. Each spread is a new outer object, so cutting
  // the products to three for adMultiProductsBanner leaves the other modules their full list. The
  // googleAdBannerModule borrows only its label.
  const velqor = brandAd("velqor", asker, place);
  // The title chooses between two looks. Without one, the campaign's own bar picture is used at
  // ratio 25; with one, a plain ground at 16.67 takes its place, with the text and an icon on top,
  // and the name no longer has an effect. An empty title counts as none. The strip with the timer
  // replaces picture and ratio again, as it needs the hero shape.
  const timed = (name: CampaignName, title?: string): TimedBanner => ({
    imageUrl: title ? `${cdn}/ground/sun.png` : bannerPicture(name, "bar", asker),
    ratio: title ? 16.67 : 25,
    linkUrl: "/deals",
    ...(title ? { title, fontColor: "#1D1E24", fontSize: 13, iconUrl: pictures.emoji("23f0") } : {}),
  });
  // Cuts three products out of quick, beginning at from. For instantReorder that is 3, so it shows
  // the products at 3, 4 and 5, while the index handed to instantHitOf still runs from 0 to 2
  // within the row. When fewer groceries are in stock, the later rows get shorter or empty.
  const quickRow = (
    type: "instantProductBox" | "instantReorder" | "instantRec",
    from: number,
  ): CmsModuleItem => ({
    type,
    ...named(type),
    products: quick.slice(from, from + 3).map((product, index) => instantHitOf(product, asker, index)),
    numPerRow: 3,
  });
  // Each pair is the question and then its answer. The rows made from them below open only the
  // first, so a pair added at the end starts collapsed, while one put in front becomes the open
  // one.
  const questions: [Words, Words][] = [
    [
      { en: "When will my order come?", ar: "متى يصل طلبي؟" },
      { en: "Most orders arrive the next day.", ar: "تصل معظم الطلبات في اليوم التالي." },
    ],
    [
      { en: "Can I send something back?", ar: "هل يمكنني إرجاع منتج؟" },
      { en: "Yes, free of charge within 15 days.", ar: "نعم، مجانًا خلال 15 يومًا." },
    ],
  ];

  // The order of keys matters in the entries that begin with a spread: type has to follow
  // productRow, or the row would keep its own type, and outerSpacing has to follow savingsStrip to
  // clear it. The switch timer ends 60,000 milliseconds after the request, so the change to
  // postExpiryBanners can be watched within a minute. Its {expiry} is left in the text as it is;
  // the Arabic one wraps it in direction marks so that the time keeps its left-to-right order.
  const modules: CmsModuleItem[] = [
    {
      type: "bannerModule",
      ...named("bannerModule"),
      numPerRow: 2,
      banners: banners("card", "game-night", "little-ones"),
    },
    {
      type: "bannerModule",
      ...named("bannerModule + more (food, instant)"),
      numPerRow: 4,
      showViewMore: true,
      viewMoreRow: 1,
      banners: tilesOf("snacks drinks sweets fruit dairy bakery cleaning mobiles", asker),
    },
    {
      type: "bannerModuleOverlay",
      ...named("bannerModuleOverlay"),
      numPerRow: 2,
      banners: [say("New this week", "جديد هذا الأسبوع"), say("Back again", "عادت إليكم")].map(
        (titleText) => ({
          imageUrl: `${cdn}/ground/night.png`,
          ratio: 60,
          linkUrl: "/new",
          titleText,
          gapt: gapt("overlay", place),
        }),
      ),
    },
    {
      type: "bannerModuleStrip",
      ...named("bannerModuleStrip"),
      banners: banners("hero", "flash-hour").map((banner) => ({
        ...banner,
        countdown: {
          enabled: true,
          endTime: isoTime(roundEnd(12, country)),
          position: "bottom-center",
          flipFontSize: 14,
          fontColor: "#FFFFFF",
        },
      })),
    },
    {
      type: "bannerModuleCarousel",
      ...named("bannerModuleCarousel"),
      numPerView: 1.2,
      isHighlighted: true,
      banners: banners("wide", "big-weekend", "calm-home", "oud-season"),
    },
    {
      type: "bannerModuleScroller",
      ...named("bannerModuleScroller"),
      banners: tilesOf(
        "mobiles audio dresses bags toys baby kitchen makeup fitness gaming car reading",
        asker,
      ),
    },
    {
      type: "bannerModuleScroller",
      ...named("bannerModuleScroller + arrow (instant)"),
      moduleHeader: header(
        asker,
        { en: "bannerModuleScroller + arrow", ar: "bannerModuleScroller + arrow" },
        { link: "/treats" },
      ),
      showScrollerArrow: true,
      showScrollerArrowText: true,
      numPerRow: 4,
      rowsPerGroup: 1,
      banners: tilesOf("snacks drinks sweets fruit dairy bakery cleaning", asker),
    },
    {
      type: "bannerSlider",
      ...named("bannerSlider"),
      banners: banners("hero", "big-weekend", "new-phones", "run-club"),
    },
    {
      type: "easyBannerScroller",
      ...named("easyBannerScroller"),
      subtitle: say("A short walk through the shop", "جولة قصيرة في المتجر"),
      bannerWidth: 150,
      banners: banners("tall", "run-club", "tea-time", "little-ones", "oud-season"),
    },
    { type: "adBannerModule", ...named("adBannerModule"), banners: slots("wide", "card-1") },
    {
      type: "adBannerModuleCarousel",
      ...named("adBannerModuleCarousel"),
      numPerView: 1.2,
      banners: slots("wide", "card-1", "card-2", "card-empty"),
    },
    { type: "adBannerModuleStrip", ...named("adBannerModuleStrip"), banners: slots("strip", "strip-1") },
    { type: "adBannerSlider", ...named("adBannerSlider"), banners: slots("hero", "home-2", "home-1") },
    {
      type: "contextualAdBannerModule",
      ...named("contextualAdBannerModule"),
      banners: sponsored("wide", "stridezo-road"),
    },
    {
      type: "contextualAdBannerModuleCarousel",
      ...named("contextualAdBannerModuleCarousel"),
      numPerView: 1.2,
      banners: sponsored("wide", "stridezo-road", "tavrix-sound"),
    },
    {
      type: "contextualAdBannerModuleStrip",
      ...named("contextualAdBannerModuleStrip"),
      banners: sponsored("hero", "stridezo-road"),
    },
    {
      type: "contextualAdBannerSlider",
      ...named("contextualAdBannerSlider"),
      banners: sponsored("hero", "tavrix-sound", "stridezo-road"),
    },
    {
      type: "adMultiProductsBanner",
      ...named("adMultiProductsBanner"),
      ...velqor,
      products: velqor.products.slice(0, 3),
    },
    {
      type: "adProductsListBanner",
      ...named("adProductsListBanner"),
      ...velqor,
    },
    {
      type: "adProductsListBanner",
      ...named("adProductsListBanner + banner"),
      ...velqor,
      banner: { image: bannerPicture("new-phones", "cover", asker) },
    },
    {
      type: "googleAdBannerModule",
      ...named("googleAdBannerModule"),
      banners: [{ accountId: "1000", adUnitName: "home-middle", adSizes: [[320, 50]] }],
      label: velqor.label,
    },
    {
      type: "textLinks",
      ...named("textLinks"),
      titleText: say("Shortcuts", "روابط سريعة"),
      links: [
        { linkText: say("Deals", "العروض"), linkUrl: "/deals" },
        { linkText: say("New in", "وصل حديثًا"), linkUrl: "/new" },
      ],
    },
    {
      type: "bannerModuleStripTimer",
      ...named("bannerModuleStripTimer"),
      timer: {
        expiry: isoTime(roundEnd(12, country)),
        bgColor: "#1D1E24CC",
        position: language === "ar" ? "bottom-left" : "bottom-right",
      },
      banners: [
        {
          ...timed("big-weekend"),
          imageUrl: bannerPicture("big-weekend", "hero", asker),
          ratio: ratioOf("hero"),
        },
      ],
    },
    {
      type: "bannerModuleStripSwitchTimer",
      ...named("bannerModuleStripSwitchTimer"),
      timer: { expiry: isoTime(Date.now() + 60_000), fontColor: "#1D1E24", showLabels: false },
      banners: [timed("members-save", say("Ends at {expiry}", "ينتهي \u2066{expiry}\u2069"))],
      postExpiryBanners: [timed("free-delivery")],
    },
    {
      type: "staticNavigation",
      ...named("staticNavigation"),
      sections: [
        {
          title: say("Help", "المساعدة"),
          sectionLinks: [
            { linkText: say("Returns", "الإرجاع"), linkUrl: "webview:https://www.zarn.example/returns" },
            { linkText: say("Delivery", "التوصيل"), url: "webview:https://www.zarn.example/delivery" },
          ],
        },
        {
          title: say("Shop", "تسوّق"),
          sectionLinks: [{ linkText: say("Deals", "العروض"), linkUrl: "/deals" }],
        },
      ],
    },
    {
      type: "groceryMiniCarousel",
      ...named("groceryMiniCarousel"),
      title: say("Basics", "أساسيات"),
      productUrl: "/fruit",
      limit: 12,
    },
    productRow(asker, { en: "productCarousel", ar: "productCarousel" }, "/bestsellers"),
    { type: "heroProductList", ...named("heroProductList"), items: heroProducts(asker) },
    {
      ...productRow(asker, { en: "productList", ar: "productList" }, "/deals"),
      type: "productList",
      initialNum: 4,
      limit: 12,
    },
    { type: "productHighlight", ...named("productHighlight"), sku: goods[0]?.sku },
    { type: "itemCarousel", ...named("itemCarousel"), skus: goods.map(({ sku }) => sku) },
    {
      type: "videoModule",
      ...named("videoModule"),
      videoUrl: `${cdn}/video/showreel.mp4`,
      ratio: 56.25,
      placeHolderUrl: bannerPicture("big-weekend", "wide", asker),
    },
    {
      type: "bannerModuleStrip",
      ...named("bannerModuleStrip + video, animation"),
      banners: [
        { videoUrl: `${cdn}/video/showreel.mp4`, ratio: 56.25, linkUrl: "/new" },
        { ...banners("hero", "big-weekend")[0], lottieUrl: `${cdn}/animation/${language}/gifts.json` },
      ],
    },
    { type: "recommendedProducts", ...named("recommendedProducts"), productUrl: "/bestsellers" },
    {
      type: "externalVideoModule",
      ...named("externalVideoModule"),
      videoUrl: "https://www.zarn.example/video",
      ratio: 56.25,
    },
    {
      ...productRow(asker, { en: "productCarouselDaily", ar: "productCarouselDaily" }, "/fruit"),
      type: "productCarouselDaily",
    },
    {
      ...productRow(asker, { en: "productCarouselInstant", ar: "productCarouselInstant" }, "/snacks"),
      type: "productCarouselInstant",
    },
    {
      ...productRow(asker, { en: "zarnInInstantModule", ar: "zarnInInstantModule" }, "/deals"),
      type: "zarnInInstantModule",
    },
    { type: "recentlyViewed", ...named("recentlyViewed") },
    { type: "foodReorder", ...named("foodReorder"), outlets: outlets(3) },
    { type: "outletCarousel", ...named("outletCarousel"), products: outlets(6) },
    { type: "foodInZarn", ...named("foodInZarn"), products: outlets(6) },
    {
      type: "flashDealOutletCarousel",
      ...named("flashDealOutletCarousel"),
      products: outlets(4).map((outlet) => ({
        ...outlet,
        misc: { flashDeals: { endAt: isoTime(roundEnd(4, country)) } },
      })),
    },
    { type: "rankedOutletList", ...named("rankedOutletList"), outlets: outlets(5) },
    { ...savingsStrip(asker), ...named("animatedSavingsStrip"), outerSpacing: undefined },
    {
      ...rewardSlider(asker),
      ...named("rewardModuleSlider"),
      headerImgUrl: bannerPicture("free-rides", "strip", asker),
    },
    quickRow("instantProductBox", 0),
    quickRow("instantReorder", 3),
    quickRow("instantRec", 6),
    { ...occasions(asker), ...named("instantRecV2") },
    { ...cashbackCampaign(asker), ...named("campaignSpendingModule") },
    { type: "vipSavingsModule", ...named("vipSavingsModule") },
    {
      type: "oneSavingsBannerModule",
      ...named("oneSavingsBannerModule"),
      text: say(
        `<p>Members saved <b>${currency} 240</b> on average last month</p>`,
        `<p>وفّر الأعضاء <b>240 ${currency}</b> في المتوسط الشهر الماضي</p>`,
      ),
      startImageUrl: pictures.emoji("1f451"),
      linkUrl: "/zarnone",
    },
    ...(["bannerPLPCarousel", "bannerPlpCarousel"] as const).map(
      (type): CmsModuleItem => ({
        type,
        ...named(type),
        bgImageUrl: `${cdn}/ground/sand.png`,
        banners: tilesOf("fragrance makeup skincare", asker).map(({ imageUrl, titleText, linkUrl }) => ({
          imageUrl: imageUrl ?? "",
          titleText: titleText ?? "",
          summaryText: say("Shop now", "تسوّق الآن"),
          linkUrl: linkUrl ?? "/",
        })),
      }),
    ),
    {
      type: "expandableImageModule",
      ...named("expandableImageModule"),
      imageUrl: bannerPicture("little-ones", "tall", asker),
      ratio: 133.33,
      collapsedPct: 0.4,
      isCollapsed: true,
    },
    {
      type: "expandableTextModule",
      ...named("expandableTextModule"),
      title: say("Good to know", "من الجيد أن تعرف"),
      rows: questions.map(([ask, reply], index) => ({
        header: ask[language],
        body: reply[language],
        isCollapsed: index > 0,
      })),
      canonicalUrl: "/all-modules",
    },
    {
      type: "hpMegaDealModule",
      ...named("hpMegaDealModule"),
      name: "mega",
      path: "deals/mega",
      body: { code: place },
    },
    {
      type: "heroOfferList",
      ...named("heroOfferList"),
      name: "hero",
      path: "deals/hero",
      body: { code: place },
    },
    flashModule(asker),
    { ...cartBanners(asker), ...named("bannerCarouselATC") },
    { ...bundleBanners(asker), ...named("bannerBundleCarousel") },
    {
      type: "instantBannerAutoScroller",
      ...named("instantBannerAutoScroller"),
      banners: banners("bar", "cool-down", "movie-night", "fruit-basket"),
    },
    {
      type: "imageSearchBannerModule",
      ...named("imageSearchBannerModule"),
      imageUrl: bannerPicture("find-by-photo", "bar", asker),
      ratio: 25,
      innerSpacing: 16,
    },
    {
      type: "videoStreamingModule",
      ...named("videoStreamingModule"),
      url: `${cdn}/video/showreel.mp4`,
      posterUrl: bannerPicture("big-weekend", "wide", asker),
      title: say("A minute in the shop", "دقيقة في المتجر"),
      videoId: "showreel",
      isProtected: false,
      share: {
        title: say("A minute in the shop", "دقيقة في المتجر"),
        message: "https://www.zarn.example/video",
      },
    },
    {
      type: "videoStreamingModule",
      ...named("videoStreamingModule + for customers, found by a document"),
      url: `${cdn}/broadcast/tonight.json`,
      posterUrl: bannerPicture("match-night", "wide", asker),
      title: say("Tonight, for our customers", "الليلة لعملائنا"),
      videoId: "tonight",
      isProtected: true,
      allowQueryParam: true,
      isExternal: true,
      jsonPath: "streams[0].url",
    },
    {
      type: "trendingWordsModule",
      ...named("trendingWordsModule"),
      pills: [
        { text: say("Ice cream", "آيس كريم"), link: "/search?q=ice+cream" },
        { text: say("Batteries", "بطاريات"), link: "/search?q=batteries" },
      ],
    },
    {
      type: "personalizeShoppingModuleV2",
      ...named("personalizeShoppingModuleV2"),
      title: say("Tell us what you like", "أخبرنا بما يعجبك"),
      subTitle: say("It takes a minute", "يستغرق دقيقة"),
    },
    { type: "staticMapWidget", ...named("staticMapWidget"), showPins: ["locker", "pickup_points"] },
    { ...bestsellers(asker), ...named("bestSellerModule") },
  ];

  // Shows the first dish of the first restaurant. Both cuts use slice and the outer step flatMap,
  // so a catalog without restaurants or a menu without dishes gives an empty list, and the page
  // simply has no such section. The price is the one for the asker's country.
  const dish: DishSection[] = restaurants.slice(0, 1).flatMap(({ code, name, menu }) =>
    menu.slice(0, 1).map((one) => ({
      position: "top",
      type: "dish",
      outletCode: code,
      itemCode: one.code,
      logoImageKey: one.code,
      dishName: one.name[language],
      name: name[language],
      price: one.price[country].price,
      delivery: { tag: say("Free delivery", "توصيل مجاني") },
    })),
  );
  // The title belongs on the tab, so the row's own heading is cleared, which works only because
  // moduleHeader comes after the spread. productRow is still given both texts, as it takes a title
  // in any case.
  const tabRow = (en: string, ar: string, url: string): CmsModuleItem => ({
    ...productRow(asker, { en, ar }, url),
    moduleHeader: undefined,
    tabTitle: say(en, ar),
  });
  // The two tab sections are built differently. With "tabs", each module is a tab and brings its
  // tabTitle; with "customTabs", each tab has its own title, icons and list of modules, so one tab
  // could hold several. There the title comes from the category's tile and falls back to the bare
  // code, such as "fruit", when no tile or title is found.
  const data: CmsSection[] = [
    section(modules),
    {
      position: "top",
      sectionLayout: "tabs",
      modules: [
        tabRow("For her", "لها", "/women"),
        tabRow("For him", "له", "/men"),
        tabRow("For kids", "للأطفال", "/kids"),
      ],
    },
    {
      position: "top",
      sectionLayout: "customTabs",
      tabs: (["fruit", "bakery"] as const).map((code) => ({
        title: tilesOf(code, asker)[0]?.titleText ?? code,
        iconUrl: `${cdn}/category/${code}.png`,
        activeIconUrl: `${cdn}/category/${code}.png`,
        modules: [
          {
            ...productRow(asker, { en: code, ar: code }, `/${code}`),
            moduleHeader: header(asker, { en: "In this tab", ar: "في هذا التبويب" }),
          },
        ],
      })),
    },
    ...outletSections(restaurants.slice(0, 2), asker, "all"),
    ...dish,
  ];
  // The path is made from the same constant that the banners carry, so page and banners name the
  // same place.
  return page(`/${place}`, data);
}
