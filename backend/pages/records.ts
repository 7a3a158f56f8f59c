/**
 * What pages are made of, as sent. The modules of the app read exactly these records, so this file is the
 * contract between the two. `CmsModuleItem` is the union of all module types; each has its own record.
 */

/** A promotion's place in the shop: its code, and where it stands. */
export interface Gapt {
  name: string;
  position: string;
}

export interface ModuleHeader {
  titleText?: string;
  titleColor?: string;
  titleImageUrl?: string;
  /** Of the title picture: height in per cent of the width. */
  ratio?: number;
  linkText?: string;
  linkUrl?: string;
  /** Milliseconds since the epoch. */
  endTime?: number;
  enableRecursive?: boolean;
  timerFontColor?: string;
  timerBgColor?: string;
}

/** What every module may carry beside its own members. */
export interface Frame {
  moduleHeader?: ModuleHeader;
  outerSpacing?: { top?: number; bottom?: number };
  margin?: { top?: number; bottom?: number };
  bgColor?: string;
  widgetBgColor?: string;
  bgImage?: string;
  textColor?: string;
  widgetCode?: string;
  couponEdge?: { bottom?: { secondaryColor?: string } };
  isCurved?: boolean;
  tabTitle?: string;
  gapt?: Gapt;
}

export interface SupportLink {
  linkText: string;
  linkUrl?: string;
  emphasis?: boolean;
}

/** The flip clock over a banner. */
export interface CountDown {
  enabled: boolean;
  /** A date text. */
  endTime: string;
  position?: string;
  disableDays?: boolean;
  displayUnitsBottom?: boolean;
  flipFontSize?: number;
  fontSize?: number;
  fontColor?: string;
  bgColor?: string;
  flipTopColor?: string;
  flipTopBgColor?: string;
  flipBottomColor?: string;
  flipBottomBgColor?: string;
}

/** The look of the word that marks an advertisement. */
export interface AdLabel {
  text?: string;
  visibility?: "hidden";
  bgColor?: string;
  textColor?: string;
  fontSize?: number;
  fontWeight?: "normal" | "semibold" | "bold";
  paddingHorizontal?: number;
  paddingVertical?: number;
  position?: { top?: number; right?: number; bottom?: number; left?: number };
}

export interface Banner {
  imageUrl?: string | null;
  /** A key of the picture service, in place of an address. */
  imagePath?: string;
  /** Height in per cent of the width. */
  ratio?: number;
  videoUrl?: string;
  lottieUrl?: string;
  isCurved?: boolean;
  linkUrl?: string;
  /** What the picture says, for who can't see it. */
  altText?: string;
  titleText?: string;
  summaryText?: string;
  ctaText?: string;
  ctaBgColor?: string;
  ctaColor?: string;
  titleTextFontSize?: number;
  titleTextFontWeight?: "normal" | "bold";
  titleTextLetterSpacing?: number;
  summaryTextFontSize?: number;
  summaryTextFontWeight?: "normal" | "bold";
  textAlign?: "left" | "center" | "right";
  supportLinks?: SupportLink[];
  countdown?: CountDown;
  /** An advertising slot, which the ad server fills; the picture is shown when it has nothing. */
  slotId?: string;
  /** Of an advertisement that the page brings itself. Its `slotId` is the same. */
  id?: string;
  label?: AdLabel;
  impressionUrls?: string[];
  impUrls?: string[];
  viewUrls?: string[];
  clickUrls?: string[];
  gapt?: Gapt;
}

/** Rows of banners; the type and the members that it reads choose the layout. */
export interface BannerModule extends Frame {
  type:
    | "bannerModule"
    | "bannerModuleOverlay"
    | "bannerModuleStrip"
    | "bannerModuleCarousel"
    | "bannerModuleScroller"
    | "adBannerModule"
    | "adBannerModuleStrip"
    | "adBannerModuleCarousel"
    | "contextualAdBannerModule"
    | "contextualAdBannerModuleStrip"
    | "contextualAdBannerModuleCarousel";
  banners: Banner[];
  /** Grid, strip and scroller. */
  numPerRow?: number;
  /** Carousel: banners to a row's width, fractions allowed. */
  numPerView?: number;
  innerSpacing?: number;
  isHighlighted?: boolean;
  autoScroll?: boolean;
  showViewMore?: boolean;
  viewMoreRow?: number;
  rowsPerGroup?: number;
  showScrollerArrow?: boolean;
  showScrollerArrowText?: boolean;
}

/** One banner at a time across the page, turning by itself, with marks for the pages. */
export interface BannerSlider extends Frame {
  type: "bannerSlider" | "adBannerSlider" | "contextualAdBannerSlider";
  banners: Banner[];
  /** Whether it turns by itself; it does unless this is false. */
  autoScroll?: boolean;
}

/** A row of banner tiles that scrolls sideways, with a line of text above. */
export interface EasyBannerScroller extends Frame {
  type: "easyBannerScroller";
  subtitle?: string;
  /** Width of a tile in points; the height follows from each banner's ratio. */
  bannerWidth: number;
  banners: Banner[];
}

export interface TextLinks extends Frame {
  type: "textLinks";
  titleText?: string;
  summaryText?: string;
  links: { linkText: string; linkUrl?: string }[];
  titleColor?: string;
  titleTextAlign?: "left" | "center" | "right";
  titleFontSize?: number;
  titleFontWeight?: "normal" | "semibold" | "bold";
  summaryColor?: string;
  summaryFontSize?: number;
  linkBorderColor?: string;
  linkBorderWidth?: number;
  linkBackgroundColor?: string;
  linkPaddingHorizontal?: number;
  linkPaddingVertical?: number;
  linkTextColor?: string;
  linkTextFontSize?: number;
}

export interface Timer {
  /** ISO 8601, such as "2031-05-04T18:00:00.000Z". */
  expiry: string;
  imageUrl?: string;
  bgColor?: string;
  fontColor?: string;
  fontSize?: number | string;
  position?:
    | "top-left"
    | "top-right"
    | "bottom-right"
    | "bottom-left"
    | "top-center"
    | "bottom-center"
    | "center"
    | "center-left"
    | "center-right";
  disableDays?: boolean;
  displayUnitsBottom?: boolean;
  showLabels?: boolean;
  appendText?: string;
}

export interface TimerBanner {
  imageUrl: string;
  ratio?: number;
  linkUrl: string;
  /** "{expiry}" stands for the time of day at which the timer ends. */
  title?: string;
  fontColor?: string;
  fontSize?: number;
  iconUrl?: string;
  gapt?: Gapt;
}

export interface TimerModule extends Frame {
  type: "bannerModuleStripTimer" | "bannerModuleStripSwitchTimer";
  timer: Timer;
  banners: TimerBanner[];
  /** The switching kind shows the first of them when the time is up. */
  postExpiryBanners?: TimerBanner[];
}

/** One collapsible group of links for each section. */
export interface StaticNavigation extends Frame {
  type: "staticNavigation";
  sections: { title: string; sectionLinks: { linkText: string; linkUrl?: string; url?: string }[] }[];
}

/** Modules whose products the app fetches: by `skus` or `sku`, else from the listing at `productUrl`. */
export interface ProductModule extends Frame {
  type:
    | "productCarousel"
    | "productList"
    | "productHighlight"
    | "itemCarousel"
    | "productCarouselDaily"
    | "productCarouselInstant"
    | "zarnInInstantModule";
  name?: string;
  productUrl?: string;
  skus?: string[];
  sku?: string;
  limit?: number;
  numPerRow?: number;
  /** Product list: tiles shown before "show more", and the listing behind "show all". */
  initialNum?: number;
  showAllURL?: string;
  disclaimerText?: string;
  disclaimerTextColor?: string;
}

/** Cards of the hero product list, which bring their own facts. */
export interface HeroProduct {
  sku: string;
  title: string;
  imageUrl: string;
  linkUrl: string;
  /** Before the offer; absent when there is none. */
  originalPrice?: number;
  unitPrice: number;
  tag?: { text: string; bgColor: string; textColor: string };
  gapt?: Gapt;
}

export interface HeroProductList extends Frame {
  type: "heroProductList";
  items: HeroProduct[];
}

/** A banner that is a video with its controls. */
export interface VideoModule extends Frame {
  type: "videoModule";
  videoUrl: string;
  ratio: number;
  placeHolderUrl?: string;
  autoPlay?: boolean;
  muted?: boolean;
  repeat?: boolean;
}

/** A page that holds a video, shown in the page. */
export interface ExternalVideoModule extends Frame {
  type: "externalVideoModule";
  videoUrl: string;
  ratio: number | string;
}

export interface VideoStreamingModule extends Frame {
  type: "videoStreamingModule";
  url: string;
  posterUrl: string;
  title: string;
  videoId: string;
  isProtected: boolean;
  share?: { title: string; message: string };
}

/** Products that suit the page. They come with the row, as the hits of a listing do. */
export interface RecommendedProducts extends Frame {
  type: "recommendedProducts";
  /** The listing that the products are taken from. */
  productUrl: string;
}

/** The products that the customer looked at last; the app asks for them. */
export interface RecentlyViewed extends Frame {
  type: "recentlyViewed";
  name?: string;
  productUrl?: string;
}

export interface AdHeader {
  image: string;
  title: string;
  subtitle: string;
  link: string;
  viewUrls?: string[];
  clickUrls?: string[];
}

export interface AdProduct {
  image: string;
  title: string;
  price?: number;
  salePrice?: number;
  flags: string[];
  link: string;
  gapt?: Gapt;
  impressionUrls?: string[];
  impUrls?: string[];
  viewUrls?: string[];
  clickUrls?: string[];
}

export interface AdProducts extends Frame {
  type: "adMultiProductsBanner" | "adProductsListBanner";
  header: AdHeader;
  label: AdLabel;
  products: AdProduct[];
  /** Of the list alone: with a picture it becomes a brand's advertisement. */
  banner?: { image: string; viewUrls?: string[]; clickUrls?: string[] };
}

export interface AdManagerModule extends Frame {
  type: "googleAdBannerModule";
  banners: {
    accountId: string;
    adUnitName: string;
    adSizes: ([number, number] | string)[];
    ratio?: number;
    gapt?: Gapt;
  }[];
  innerSpacing?: number;
  label: AdLabel;
}

/** A band with a picture of its own behind small cards, which begin at the middle of the screen. */
export interface BannerPlpCarousel extends Frame {
  type: "bannerPLPCarousel" | "bannerPlpCarousel";
  bgImageUrl: string;
  banners: { imageUrl: string; titleText: string; summaryText?: string; linkUrl: string; gapt?: Gapt }[];
}

export interface ExpandableImage extends Frame {
  type: "expandableImageModule";
  imageUrl: string;
  ratio: number;
  /** The share of the height that shows while collapsed, between 0 and 1. */
  collapsedPct: number;
  isCollapsed: boolean;
}

export interface ExpandableText extends Frame {
  type: "expandableTextModule";
  title: string;
  rows: { header: string; body: string; isCollapsed: boolean }[];
  canonicalUrl?: string;
}

/** What members saved. The text is HTML of paragraphs and bold words; pictures stand at both ends. */
export interface SavingsBanner extends Frame {
  type: "oneSavingsBannerModule";
  text: string;
  startImageUrl?: string;
  endImageUrl?: string;
  bgImageUrl?: string;
  linkUrl: string;
}

/**
 * Deal modules. The app posts `body` to the catalog's `path` (below "/_svc/catalog/api/") when the module comes
 * near, and gets `DealColumns`, or `FlashDeals` for "flurraDealModule".
 */
export interface DealModule extends Frame {
  type: "hpMegaDealModule" | "heroOfferList" | "flurraDealModule";
  name: string;
  path: string;
  body: { code: string };
}

/** A slot of the mega deals and of the hero offers. */
export interface DealSlot {
  code: string;
  title: string;
  imageUrl: string;
  linkUrl: string;
  label?: string;
  callOutType: "sku" | "text";
  originalPrice?: number;
  unitPrice?: number;
  priceColor?: string;
  subText?: string;
  subTextColor?: string;
  /** With an offer, the slot may show the stepper. */
  offerCode?: string;
  skuConfig?: string;
  flags?: string[];
  gapt?: Gapt;
}

/** Slots stand in columns, side by side. The hero offers have one to a column. */
export interface DealColumns {
  columns: DealSlot[][];
}

interface Styled {
  text: string;
  fontColor?: string;
  fontWeight?: string;
  bgColor?: string;
}

export interface FlashDeal {
  linkUrl?: string;
  label: Styled;
  title: Styled;
  /** `url` is a key of the picture service. */
  productImage: { url: string; bgColor?: string };
  subText: { originalPrice?: number; discountPrice?: number; fontColor?: string; fontWeight?: string };
  stock?: string;
  isQuickAtc: boolean;
  flags: string[];
  offerCode: string;
  skuConfig: string;
  trackingOriginalPrice: number;
  trackingUnitPrice: number;
  overlay: {
    statusCode: "live" | "locked" | "sold-out" | "not-live";
    /** ISO 8601: when a locked deal opens. */
    countdownTimer?: { endTime: string };
    overlayMessage?: Styled;
    overlayLink?: Styled;
    overriddenOverlayIcons?: { statusCode: string; imageUrl: string }[];
  };
  gapt?: Gapt;
}

export interface FlashDeals {
  columns: FlashDeal[][];
}

export interface ImageSearchBanner extends Frame {
  type: "imageSearchBannerModule";
  imageUrl: string;
  ratio: number;
  innerSpacing?: number;
}

export interface PersonalizeShopping extends Frame {
  type: "personalizeShoppingModuleV2";
  title: string;
  subTitle: string;
}

export interface StaticMap extends Frame {
  type: "staticMapWidget";
  showPins?: ("locker" | "pickup_points")[];
}

/** Cashback that grows with what the customer spends. `description` texts are HTML. */
export interface CashbackCampaign extends Frame {
  type: "campaignSpendingModule";
  bgImageUrl?: string;
  logoUrl?: string;
  headerText: string;
  footerText: string;
  learnMoreText: string;
  spent: number;
  tiers: { cashback: string; spend: number; spendText: string }[];
  terms: { title?: string; description: string }[];
}

export interface VipSavings extends Frame {
  type: "vipSavingsModule";
}

/** A restaurant, as its tile, a list and a carousel show it. */
export interface Outlet {
  outletCode: string;
  restaurantCode: string;
  name: string;
  /** Keys of the picture service. */
  logoImageKey: string;
  bannerImageKey: string;
  cuisines: string[];
  tag?: string;
  ratingScore: number;
  ratingCount: number;
  /** One sign of money for each level. */
  priceRange: string;
  isOperating: boolean;
  closeMsg?: string;
  isFavorite: boolean;
  /** `time` in minutes, such as "25-35". */
  delivery: { time: string; fee: number; tag: string; iconUrl?: string };
  ad?: { id: string };
  /** Flash deals: ISO 8601. */
  flashDealEndsAt?: string;
}

export interface OutletModule extends Frame {
  type: "outletCarousel" | "flashDealOutletCarousel" | "foodInZarn";
  products: Outlet[];
}

/** A ranking, or the restaurants that the customer has ordered from. */
export interface OutletList extends Frame {
  type: "rankedOutletList" | "foodReorder";
  outlets: Outlet[];
}

export interface SavingsStrip extends Frame {
  type: "animatedSavingsStrip";
  startValue: number;
  endValue: number;
  durationSeconds: number;
  iconUrl: string;
}

export interface RewardSlider extends Frame {
  type: "rewardModuleSlider";
  headerImgUrl?: string;
  rewards: { isLocked: boolean; imageUrl: string; copyText: string }[];
}

/** Tiles of the grocery cart's own goods. */
export interface GroceryMiniCarousel extends Frame {
  type: "groceryMiniCarousel";
  title: string;
  linkUrl?: string;
  linkText?: string;
  productUrl?: string;
  limit?: number;
  numPerView?: number;
  innerSpacing?: number;
  buttonColor?: string;
}

/** Products that come with the row, as hits of the instant catalog. Recommendations may have them on tabs. */
export interface InstantProducts extends Frame {
  type: "instantProductBox" | "instantReorder" | "instantRec" | "instantRecV2";
  products?: object[];
  tabs?: { code: string; title: string; products: object[] }[];
  numPerRow?: number;
  instantProductsModuleIndex?: number;
}

/** The first sell a product each, by its `sku`, the second a bundle. */
export interface InstantBanners extends Frame {
  type: "bannerCarouselATC" | "bannerBundleCarousel" | "instantBannerAutoScroller";
  ctaBgColor?: string;
  ctaColor?: string;
  ctaText?: string;
  banners: (Banner & { sku?: string; bundle_code?: string; code?: string; maxQty?: number })[];
}

export interface WordPills extends Frame {
  type: "trendingWordsModule";
  innerSpacing?: number;
  pills: { text: string; link?: string; bgColor?: string; borderColor?: string; textColor?: string }[];
}

export interface Bestsellers extends Frame {
  type: "bestSellerModule";
  widgetCode: string;
  colors?: string[];
  linkText?: string;
}

export type CmsModuleItem =
  | BannerModule
  | BannerSlider
  | EasyBannerScroller
  | TextLinks
  | TimerModule
  | StaticNavigation
  | ProductModule
  | HeroProductList
  | VideoModule
  | ExternalVideoModule
  | VideoStreamingModule
  | RecommendedProducts
  | RecentlyViewed
  | AdProducts
  | AdManagerModule
  | BannerPlpCarousel
  | ExpandableImage
  | ExpandableText
  | SavingsBanner
  | DealModule
  | ImageSearchBanner
  | PersonalizeShopping
  | StaticMap
  | CashbackCampaign
  | VipSavings
  | OutletModule
  | OutletList
  | SavingsStrip
  | RewardSlider
  | GroceryMiniCarousel
  | InstantProducts
  | InstantBanners
  | WordPills
  | Bestsellers;

export type Position = "top" | "midHigh" | "midLow" | "bottom" | "pageHome";

export interface PlainSection {
  position: Position;
  bgColor?: string;
  modules: CmsModuleItem[];
}

/** One module for each tab, which its `tabTitle` names. */
export interface TabsSection {
  position: Position;
  sectionLayout: "tabs";
  bgColor?: string;
  modules: CmsModuleItem[];
}

/** The strip's buttons show `title`, `iconUrl` and, on the open tab, `activeIconUrl`. */
export interface CustomTabsSection {
  position: Position;
  sectionLayout: "customTabs";
  bgColor?: string;
  tabs: { title: string; iconUrl: string; activeIconUrl: string; modules: CmsModuleItem[] }[];
}

export interface OutletSection extends Outlet {
  position: Position;
  type: "outlet";
  widgetGroup?: string;
}

export interface DishSection {
  position: Position;
  type: "dish";
  widgetGroup?: string;
  outletCode: string;
  itemCode: string;
  logoImageKey: string;
  /** HTML. */
  dishName: string;
  /** The restaurant's. */
  name: string;
  price: number;
  delivery: { tag: string };
  tag?: string;
}

export type CmsSection = PlainSection | TabsSection | CustomTabsSection | OutletSection | DishSection;

/** The store that a page belongs to, for its top bar, its header and its search. */
export interface StoreInfo {
  storeCode: string;
  storeUrl: string;
  settings: {
    name: string;
    color: string;
    fontSize?: number;
    logo: string;
    subtitle: string;
    bannerUrl: string;
    logoUrl: string;
    /** Of the pages of the store; `isSelected` marks the one that is shown. */
    tabs: { name: string; url: string; isSelected: boolean }[];
    /** Texts that take turns, each with where it leads. */
    callToActions: { text: string; linkUrl: string }[];
    shareUrl: string;
  };
}

export interface StaticPage {
  type: "static";
  canonical_url: string;
  analytics: { ed: Record<string, string>; td: string };
  data: CmsSection[];
  storeInfo?: StoreInfo;
  /** Of home pages: texts that roll by in the search bar. Times in milliseconds. */
  searchPlaceholderConfig?: { options: string[]; scrollDelay: number; scrollSpeed: number; bounce: number };
  /** Of the food home page: false on the light answer. */
  isCompleteResponse?: boolean;
}
