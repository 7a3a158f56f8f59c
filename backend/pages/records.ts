/*
 * Declares, in types alone, what a page sent to the app must hold, so nothing here runs. The app's
 * own records are taken over and tightened: `With` turns chosen members from optional to required,
 * and `Rows` ties each tightened record to its `type`. From that table come the union of modules,
 * then the sections that hold modules, then the page. A builder that forgets a required member
 * thus fails the type check instead of sending a gap.
 */
import type { MiniCarousel } from "../../marketplaces/daily/carousels/GroceryMiniCarousel";
import type { Dish } from "../../marketplaces/food/FoodDishItem";
import type { RewardSlider } from "../../marketplaces/food/modules/FoodRewardsSliderModule";
import type { SavingsStrip } from "../../marketplaces/food/modules/FoodSavingsStripModule";
import type { Outlet, OutletProducts, OutletRow } from "../../marketplaces/food/modules/OutletRow";
import type { CartBannerRow } from "../../marketplaces/instant/modules/InstantATCBannerSliderModule";
import type { Bestsellers } from "../../marketplaces/instant/modules/InstantBestsellersModule";
import type { Recommendations } from "../../marketplaces/instant/modules/InstantCartRecommendationsModule";
import type { InstantProducts } from "../../marketplaces/instant/modules/InstantProductBoxModule";
import type { WordPills } from "../../marketplaces/instant/modules/InstantWordPillModule";
import type { StaticPageData } from "../../src/catalog/CatalogPageData";
import type { AdRow } from "../../src/cms/ads/AdBanners/AdsManager";
import type { AdProductsRow } from "../../src/cms/ads/AdProducts";
import type { ExternalVideoRow } from "../../src/cms/ads/ExternalVideoModule";
import type { AdManagerRow } from "../../src/cms/ads/GoogleAdBannerModule";
import type { CustomTabsRow } from "../../src/cms/ads/TabsModules";
import type { BannerRow } from "../../src/cms/banners/CmsBanner";
import type { StaticNavigation } from "../../src/cms/banners/CollapsibleSection";
import type { SwitchTimerRow } from "../../src/cms/banners/SwitchTimerBannerModule";
import type { TextLinks } from "../../src/cms/banners/TextLinkModule";
import type { TimerRow } from "../../src/cms/banners/TimerBannerModule";
import type { VideoRow } from "../../src/cms/banners/VideoBannerModule";
import type { CmsSection as AnySection, Frame, PageAnalytics } from "../../src/cms/CmsPage";
import type { DealsItem } from "../../src/cms/deals/deals";
import type { ImageSearchBanner } from "../../src/cms/deals/ImageSearchBannerModule";
import type { BannerBand } from "../../src/cms/products/BannerCarouselModule";
import type { HeroProductList } from "../../src/cms/products/CustomProductListModule";
import type { EasyBannerScroller } from "../../src/cms/products/EasyBannerScrollerModule";
import type { ExpandableImage } from "../../src/cms/products/ExpandableImageModule";
import type { ExpandableText } from "../../src/cms/products/ExpandableTextModule";
import type { OtherShopRow } from "../../src/cms/products/OtherShopCarousel";
import type { PersonalizeShopping } from "../../src/cms/products/PersonalizeShoppingModule";
import type { ProductRow } from "../../src/cms/products/ProductCarouselModule";
import type { ProductList } from "../../src/cms/products/ProductListModule";
import type { RecentlyViewed } from "../../src/cms/products/RecentlyViewedCarouselModule";
import type { StaticMap } from "../../src/cms/products/StaticMapModule";
import type { SavingsBanner } from "../../src/cms/products/VIPSavingsBannerModule";
import type { ModuleType } from "../../src/cms/StaticModuleTypes";
import type { StaticPageUtil } from "../../src/cms/StaticPageUtil";
import type { VideoStreamRow } from "../../src/engagement/VideoStreamingModule/VideoStream";
import type { CashbackCampaign } from "../../src/giftcards/CashbackCampaignModule";

/**
 * What the pages of the shop are made of. Each record is declared beside the component of the app that reads it.
 * The app draws what it gets and puts up with gaps; here stands what a page is never sent without.
 */

type Whole<Value, Part extends PropertyKey> = Value extends readonly (infer One)[]
  ? readonly Whole<One, Part>[]
  : Value & Required<Pick<Value, Part & keyof Value>>;

/** A row that always has these members, and they or their entries always have these parts. */
type With<Row, Member extends keyof Row, Part extends PropertyKey = never> = Omit<Row, Member> & {
  /**
   * `-?` and `NonNullable` make the member itself required, and `Whole` does the same for the
   * named parts inside it, going through lists to their entries. So `With<TextLinks, "links",
   * "linkText">` asks for `links` and for a `linkText` in each link. With `Part` left at `never`,
   * only the member is required.
   */
  [Name in Member]-?: Whole<NonNullable<Row[Name]>, Part>;
};

/**
 * Shared by the rows that differ only in how they lay out their banners. An empty list still
 * satisfies it.
 */
type Banners = With<BannerRow, "banners">;
type AdBanners = With<AdRow, "banners">;
/**
 * The three parts are asked of all three members, but `Part & keyof Value` keeps only those that a
 * member knows. A misspelt part is therefore ignored without an error, whereas a misspelt member
 * is refused.
 */
type AdProducts = With<AdProductsRow, "header" | "label" | "products", "title" | "image" | "link">;
type Deals = With<DealsItem, "name" | "path" | "body">;
type Outlets = With<OutletRow, "outlets">;
type OutletCarousel = With<OutletProducts, "products">;
type CartBanners = With<CartBannerRow, "banners">;

/** Which record goes with which `type`. */
interface Rows {
  /**
   * The keys must match the app's `ModuleType` names to the letter, since `CmsModuleItem` looks
   * them up here.
   */
  bannerModule: Banners;
  bannerModuleOverlay: Banners;
  bannerModuleStrip: Banners;
  bannerModuleCarousel: Banners;
  bannerModuleScroller: Banners;
  bannerSlider: Banners;
  easyBannerScroller: With<EasyBannerScroller, "banners" | "bannerWidth">;
  /**
   * Two `With`s are joined because their parts differ. A single one over both members would also
   * ask the banners for an `expiry`, should they know such a part.
   */
  bannerModuleStripTimer: With<TimerRow, "banners"> & With<TimerRow, "timer", "expiry">;
  bannerModuleStripSwitchTimer: With<SwitchTimerRow, "banners"> & With<SwitchTimerRow, "timer", "expiry">;
  /**
   * This key and the next differ only in the case of two letters. They are separate types to the
   * checker, so a change to one record must be made to both.
   */
  bannerPLPCarousel: With<BannerBand, "bgImageUrl" | "banners">;
  bannerPlpCarousel: With<BannerBand, "bgImageUrl" | "banners">;
  imageSearchBannerModule: With<ImageSearchBanner, "imageUrl" | "ratio">;
  textLinks: With<TextLinks, "links", "linkText">;
  staticNavigation: With<StaticNavigation, "sections", "title" | "sectionLinks">;
  expandableImageModule: With<ExpandableImage, "imageUrl" | "ratio" | "collapsedPct">;
  expandableTextModule: With<ExpandableText, "rows">;

  videoModule: With<VideoRow, "videoUrl" | "ratio">;
  externalVideoModule: With<ExternalVideoRow, "videoUrl" | "ratio">;
  videoStreamingModule: With<VideoStreamRow, "url" | "posterUrl" | "title" | "videoId">;

  adBannerModule: AdBanners;
  adBannerModuleStrip: AdBanners;
  adBannerModuleCarousel: AdBanners;
  adBannerSlider: AdBanners;
  contextualAdBannerModule: AdBanners;
  contextualAdBannerModuleStrip: AdBanners;
  contextualAdBannerModuleCarousel: AdBanners;
  contextualAdBannerSlider: AdBanners;
  adMultiProductsBanner: AdProducts;
  adProductsListBanner: AdProducts;
  googleAdBannerModule: With<AdManagerRow, "banners" | "label", "accountId" | "adUnitName" | "adSizes">;

  /**
   * Taken over as the app declares it, with nothing more required; `recommendedProducts` below has
   * the same record but insists on `productUrl`.
   */
  productCarousel: ProductRow;
  productCarouselDaily: OtherShopRow;
  productCarouselInstant: OtherShopRow;
  /**
   * Has the same record as `productCarousel`, which is why `instantHome` can build this row with
   * `productRow` and swap the `type`.
   */
  zarnInInstantModule: ProductRow;
  productList: ProductList;
  productHighlight: ProductRow;
  itemCarousel: ProductRow;
  /**
   * Items and `productUrl` both stay as loose as in the app's record, since a row may bring either
   * the products or an address; `everyWeek` does one or the other.
   */
  groceryMiniCarousel: With<MiniCarousel, "title">;
  recommendedProducts: With<ProductRow, "productUrl">;
  recentlyViewed: RecentlyViewed;
  heroProductList: With<HeroProductList, "items">;
  hpMegaDealModule: Deals;
  heroOfferList: Deals;
  flurraDealModule: Deals;

  rankedOutletList: Outlets;
  foodReorder: Outlets;
  outletCarousel: OutletCarousel;
  flashDealOutletCarousel: OutletCarousel;
  foodInZarn: OutletCarousel;
  animatedSavingsStrip: With<SavingsStrip, "startValue" | "endValue" | "durationSeconds" | "iconUrl">;
  rewardModuleSlider: With<RewardSlider, "rewards", "isLocked" | "imageUrl" | "copyText">;

  instantProductBox: InstantProducts;
  instantReorder: InstantProducts;
  instantRec: Recommendations;
  instantRecV2: Recommendations;
  /**
   * Only the list is required here. The `sku` of a banner stays as the app declares it, and
   * `cartBanners` may leave it undefined when a shelf has no best product.
   */
  bannerCarouselATC: CartBanners;
  bannerBundleCarousel: CartBanners;
  instantBannerAutoScroller: Banners;
  trendingWordsModule: With<WordPills, "pills", "text">;
  bestSellerModule: With<Bestsellers, "widgetCode">;

  oneSavingsBannerModule: With<SavingsBanner, "text" | "linkUrl">;
  vipSavingsModule: Frame;
  /**
   * The texts and `spent` are needed on the row itself, while the second half reaches into the
   * tiers and terms for the parts that each of them knows.
   */
  campaignSpendingModule: With<CashbackCampaign, "headerText" | "footerText" | "learnMoreText" | "spent"> &
    With<CashbackCampaign, "tiers" | "terms", "cashback" | "spendText">;
  personalizeShoppingModuleV2: With<PersonalizeShopping, "title" | "subTitle">;
  staticMapWidget: StaticMap;
}

/**
 * Adds the literal `type` to the record, so that `Row<"productCarousel">` accepts that one name
 * and no other.
 */
export type Row<Type extends keyof Rows> = Rows[Type] & { type: Type };

/** All that the app knows, but for those that come as sections of their own. */
type RowType = Exclude<ModuleType, "tabs" | "customTabs" | "outlet" | "dish">;

/**
 * Builds one row for each type and then joins them, so checking `type` narrows to the right
 * record. Plain `Row<RowType>` would let a row pair one type's name with another's record. It also
 * keeps the table complete: a new name in `ModuleType` fails the type check here until `Rows` has
 * it or `RowType` excludes it.
 */
export type CmsModuleItem = { [Type in RowType]: Row<Type> }[RowType];

type Positions = typeof StaticPageUtil.cmsPosition;
/**
 * The values of the app's table of positions, not its keys. "top", "midLow" and "bottom", as the
 * page builders use them, must be among those values.
 */
export type Position = Positions[keyof Positions];

export interface PlainSection extends Pick<AnySection, "bgColor"> {
  position: Position;
  modules: CmsModuleItem[];
}

interface TabsSection extends PlainSection {
  sectionLayout: "tabs";
}

type CustomTab = NonNullable<CustomTabsRow["tabs"]>[number];

/**
 * The modules move from the section into its tabs: `modules` is omitted above and each tab brings
 * its own list. Whatever else a tab has in the app's record is required.
 */
interface CustomTabsSection extends Omit<PlainSection, "modules"> {
  sectionLayout: "customTabs";
  tabs: (Required<Omit<CustomTab, "modules">> & { modules: CmsModuleItem[] })[];
}

/**
 * What an outlet or a dish needs to stand directly among the sections. Such a section holds its
 * own record and has no `modules`.
 */
interface Found<Type> {
  position: Position;
  type: Type;
  widgetGroup?: string;
}

export type OutletSection = Outlet & Found<"outlet">;
/**
 * Every member of a dish is required but two: `ad` is gone from the type, and `tag` is put back
 * just as the app declares it.
 */
export type DishSection = Required<Omit<Dish, "ad" | "tag">> & Pick<Dish, "tag"> & Found<"dish">;

/**
 * Code that walks a page must tell these apart before it reads `modules`: outlets and dishes by
 * `type`, the tabbed kinds by `sectionLayout`, which a plain section lacks.
 */
export type CmsSection = PlainSection | TabsSection | CustomTabsSection | OutletSection | DishSection;

/**
 * Narrows the app's page to one that surely has its address, analytics and sections; `page` in
 * pieces fills all three.
 */
export interface StaticPage extends StaticPageData {
  canonical_url: string;
  analytics: PageAnalytics;
  data: CmsSection[];
}
