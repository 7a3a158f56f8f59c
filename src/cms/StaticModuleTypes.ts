/**
 * Every module type of a page by its wire name (which is case-sensitive), and how its row is treated:
 * `framed`, drawn inside the module frame with its header; `selfTracked`, its component reports its own
 * impressions; `products`, its products are fetched when the row mounts.
 */
const rows = {
  GOOGLE_AD_BANNER_MODULE: ["googleAdBannerModule", "selfTracked"],
  AD_BANNER_MODULE: ["adBannerModule", "selfTracked"],
  AD_BANNER_MODULE_CAROUSEL: ["adBannerModuleCarousel", "selfTracked"],
  AD_BANNER_MODULE_STRIP: ["adBannerModuleStrip", "selfTracked"],
  AD_BANNER_SLIDER: ["adBannerSlider", "selfTracked"],
  AD_MULTI_PRODUCTS_BANNER: ["adMultiProductsBanner", "framed", "selfTracked"],
  AD_PRODUCTS_LIST_BANNER: ["adProductsListBanner", "framed", "selfTracked"],
  CONTEXTUAL_AD_BANNER_MODULE: ["contextualAdBannerModule", "framed"],
  CONTEXTUAL_AD_BANNER_MODULE_CAROUSEL: ["contextualAdBannerModuleCarousel", "framed", "selfTracked"],
  CONTEXTUAL_AD_BANNER_MODULE_STRIP: ["contextualAdBannerModuleStrip", "framed"],
  CONTEXTUAL_AD_BANNER_SLIDER: ["contextualAdBannerSlider", "framed", "selfTracked"],
  BANNER_MODULE: ["bannerModule", "framed"],
  BANNER_MODULE_CAROUSEL: ["bannerModuleCarousel", "framed", "selfTracked"],
  BANNER_MODULE_OVERLAY: ["bannerModuleOverlay", "framed"],
  BANNER_MODULE_SCROLLER: ["bannerModuleScroller", "framed", "selfTracked"],
  BANNER_MODULE_STRIP: ["bannerModuleStrip", "framed"],
  BANNER_SLIDER: ["bannerSlider", "framed", "selfTracked"],
  EASY_BANNER_SCROLLER: ["easyBannerScroller", "selfTracked"],
  TEXT_LINKS: ["textLinks", "framed"],
  BANNER_MODULE_STRIP_TIMER: ["bannerModuleStripTimer", "framed"],
  BANNER_MODULE_STRIP_SWITCH_TIMER: ["bannerModuleStripSwitchTimer", "framed"],
  STATIC_NAVIGATION: ["staticNavigation", "framed"],
  GROCERY_MINI_CAROUSEL: ["groceryMiniCarousel", "framed", "productsByUrl"],
  PRODUCT_CAROUSEL: ["productCarousel", "framed", "products"],
  HERO_PRODUCT_LIST: ["heroProductList", "framed"],
  PRODUCT_LIST: ["productList", "framed", "products"],
  PRODUCT_HIGHLIGHT: ["productHighlight", "framed", "products"],
  VIDEO_MODULE: ["videoModule", "framed"],
  RECOMMENDED_PRODUCTS: ["recommendedProducts"],
  ITEM_CAROUSEL: ["itemCarousel", "framed", "products"],
  EXTERNAL_VIDEO_MODULE: ["externalVideoModule", "framed"],
  TABS: ["tabs", "framed", "selfTracked"],
  CUSTOM_TABS: ["customTabs", "framed", "selfTracked"],
  PRODUCT_CAROUSEL_DAILY: ["productCarouselDaily", "products"],
  FOOD_REORDER: ["foodReorder"],
  FOOD_OUTLET: ["outlet", "framed"],
  FOOD_OUTLET_CAROUSEL: ["outletCarousel", "framed"],
  FOOD_DISH: ["dish", "framed"],
  FOOD_REWARDS_SLIDER: ["rewardModuleSlider", "framed"],
  RECENTLY_VIEWED_PRODUCTS_CAROUSEL: ["recentlyViewed"],
  FOOD_IN_ZARN: ["foodInZarn"],
  INSTANT_PRODUCT_BOX: ["instantProductBox"],
  FOOD_FLASH_DEAL_OUTLET_CAROUSEL: ["flashDealOutletCarousel"],
  FOOD_RANKED_OUTLET_LIST: ["rankedOutletList"],
  FOOD_SAVINGS_STRIP: ["animatedSavingsStrip"],
  INSTANT_REORDER_MODULE: ["instantReorder", "selfTracked"],
  PRODUCT_CAROUSEL_INSTANT: ["productCarouselInstant", "products"],
  CASHBACK_CAMPAIGN: ["campaignSpendingModule", "framed"],
  BANNER_PLP_CAROUSEL: ["bannerPLPCarousel"],
  EXPANDABLE_IMAGE_MODULE: ["expandableImageModule", "framed"],
  VIP_SAVINGS_MODULE: ["vipSavingsModule", "framed"],
  VIP_SAVINGS_BANNER_MODULE: ["oneSavingsBannerModule", "framed"],
  EXPANDABLE_TEXT_MODULE: ["expandableTextModule", "framed"],
  BANNER_PLP_CAROUSEL_RENAMED: ["bannerPlpCarousel"],
  HP_MEGA_DEAL_MODULE: ["hpMegaDealModule", "selfTracked"],
  HERO_OFFER_LIST: ["heroOfferList", "selfTracked"],
  INSTANT_BANNER_CAROUSEL_ATC: ["bannerCarouselATC", "framed", "selfTracked"],
  INSTANT_RECOMMENDATIONS_MODULE: ["instantRec"],
  IMAGE_SEARCH_BANNER_MODULE: ["imageSearchBannerModule", "selfTracked"],
  INSTANT_BUNDLE_BANNER_CAROUSEL: ["bannerBundleCarousel", "framed", "selfTracked"],
  VIDEO_STREAMING_MODULE: ["videoStreamingModule", "framed"],
  INSTANT_BANNER_AUTO_SCROLLER: ["instantBannerAutoScroller", "selfTracked"],
  FLURRA_DEALS_MODULE: ["flurraDealModule", "selfTracked"],
  INSTANT_WORD_PILL_MODULE: ["trendingWordsModule", "framed", "selfTracked"],
  PERSONALIZE_SHOPPING_MODULE: ["personalizeShoppingModuleV2", "framed"],
  INSTANT_CART_REC_MODULE: ["instantRecV2", "selfTracked"],
  STATIC_MAP_WIDGET: ["staticMapWidget", "framed"],
  ZARN_IN_INSTANT_MODULE: ["zarnInInstantModule", "products"],
  INSTANT_BESTSELLERS_MODULE: ["bestSellerModule"],
} as const satisfies Record<string, readonly [wireName: string, ...treatment: Treatment[]]>;

/**
 * The words allowed after a wire name in the table; `satisfies` makes a misspelt one a type error.
 * "products" holds whatever the row contains, while "productsByUrl" counts only for a row that has
 * a `productUrl`.
 */
type Treatment = "framed" | "selfTracked" | "products" | "productsByUrl";
/**
 * Because the table is `as const`, this type keeps the exact strings, and the types below follow
 * the table without being edited themselves.
 */
type Rows = typeof rows;

/**
 * The union of the first entries, such as "adBannerModule" or "outlet". The table's keys, such as
 * `FOOD_OUTLET`, are not part of it.
 */
export type ModuleType = Rows[keyof Rows][0];

/**
 * Leads from a key to its wire name: `StaticModuleTypes.FOOD_OUTLET` is "outlet".
 * `Object.fromEntries` forgets which key has which string, so the cast restores that for the
 * compiler. The freeze is shallow, which is enough as the values are plain strings.
 */
export const StaticModuleTypes = Object.freeze(
  Object.fromEntries(Object.entries(rows).map(([key, [wireName]]) => [key, wireName])),
) as { readonly [Key in keyof Rows]: Rows[Key][0] };

/**
 * The same table by wire name, built once when the module loads, and the source for all the
 * lookups below. Wire names have to be unique, since a second row with the same name would replace
 * the treatment of the first. "bannerPLPCarousel" and "bannerPlpCarousel" differ in case and are
 * therefore two entries. Being a `Map`, it does not find inherited names such as "constructor", as
 * a plain object would.
 */
const treatments = new Map<string, readonly string[]>(
  Object.values(rows).map(([wireName, ...treatment]) => [wireName, treatment]),
);

/** The types whose component reports its own promotion impressions. */
export const SelfTrackedStaticModuleTypes: readonly string[] = Object.freeze(
  [...treatments].filter(([, treatment]) => treatment.includes("selfTracked")).map(([wireName]) => wireName),
);

/**
 * Answers questions about a row's type from `treatments`. The types come from a page's data and
 * may be unknown here; each of these functions then answers false and none of them throws.
 */
export const ModuleUtil = {
  // Also narrows the type: after a true answer the compiler takes the string for a `ModuleType`. A
  // missing type gives false.
  doesModuleTypeExist: (type?: string): type is ModuleType => type !== undefined && treatments.has(type),
  // False has two meanings here: the type is unknown, or it is known and has no frame, like
  // "recommendedProducts", whose treatment is an empty list. Use `doesModuleTypeExist` to tell
  // them apart.
  isFramed: (type: string) => treatments.get(type)?.includes("framed") ?? false,
  // Agrees with `SelfTrackedStaticModuleTypes`, as both read the same map.
  isSelfTracked: (type: string) => treatments.get(type)?.includes("selfTracked") ?? false,
  /** Whether the row's products are fetched when it mounts. */
  fetchesProducts: ({ type, productUrl }: { type: string; productUrl?: string }): boolean => {
    const treatment = treatments.get(type);
    // `includes` compares whole entries, so "productsByUrl" does not pass for "products". A
    // "productCarousel" gives true with or without an address; a "groceryMiniCarousel" gives true
    // with the `productUrl` "/milk" and false without one; a "heroProductList" gives false.
    // `Boolean` turns the address or undefined into a plain answer.
    return Boolean(treatment?.includes("products") || (treatment?.includes("productsByUrl") && productUrl));
  },
};
