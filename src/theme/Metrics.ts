/*
 * Answers how large things are on the current screen, from spacings and font sizes to the widths
 * of product tiles. Constants and functions are merged into one class, where a constant is read by
 * a call as well. The functions build on one another: a tile's width comes from the window, the
 * marketplace and the tiles per row, and its picture's size comes from that width. Nothing
 * measured is stored here, so an answer holds only for the window and marketplace at the time of
 * the call.
 */
import { Dimensions, Platform } from "react-native";
import { SafeArea } from "../device/SafeArea";
import { Marketplace } from "../marketplace/Marketplace";
import { NavigationConstants } from "./NavigationConstants";
import { themePart } from "./themePart";

const window = () => Dimensions.get("window");
/**
 * The shorter side decides, so turning the device does not change the answer. A phone of 390 by
 * 844 stays a phone on its side.
 */
const isPad = () => Math.min(window().width, window().height) >= 600;
const isSmall = () => window().width <= 320;
/**
 * Both values are worked out before one is picked, so neither may depend on the device being of
 * its kind.
 */
const onPad = <Value>(pad: Value, phone: Value) => (isPad() ? pad : phone);

const fixed = {
  edgeSpacing: 16,
  baseSpacing: 16,
  halfSpacing: 8,
  staticPagePadding: 16,

  appFontTitleBig: 28,
  appFontTitleMedium: 22,
  appFontTitleSmall: 18,
  appFontTitleExtraSmall: 16,
  appFontBody: 16,
  appFontSubhead: 15,
  appFontCallout: 14,
  appFontFootnote: 12,
  increasedBaseFont: 14,
  increasedMediumFont: 12,
  increasedLargeFont: 16,
  instantHeading: 18,
  groceryButtonTextSize: 14,

  productBoxVerticalMargin: 12,
  productBoxPadding: 8,
  productListModuleSpacing: 12,
  productBoxImageInnerPadding: 10,
  productBoxHorizontalImageWidth: 120,
  productBoxHorizontalImageHeight: 136,
  productBoxCarouselPadding: 6,
  simpleProductBoxWidth: 120,
  productImageRatio: 1,
  groceryProductCarouselMargin: 16,
  foodMenuItemImageWidth: 108,
  foodMenuItemImageHeight: 108,
  instantCategorySidebarWidth: 84,

  categorySpacing: 12,
  mainCategoryWidth: 96,
  attachmentOptionItemWidth: 120,
  cartFreebiesItemSpacing: 12,
  emiPlanWidth: 148,
  navPillsBorderRadius: 18,
  quantityButtonLineHeight: 20,
};

/** The marketplace and the window are asked at each call: both may change while the app runs. */
const measured = {
  screenWidth: (): number => window().width,
  screenHeight: (): number => window().height,
  safeAreaBottomSpacing: (): number => SafeArea.getBottom(),
  // Screens reach up behind the status bar on every platform.
  statusBarHeight: (): number => NavigationConstants.statusBarHeight,
  statusBarHeightValue: (): number => measured.statusBarHeight(),
  // The bar's height is 0 until the app has started. The fallback to 56 therefore has to catch
  // zero, not just a missing value.
  contentTopOffset: (): number =>
    measured.statusBarHeight() + (Platform.OS === "ios" ? 44 : NavigationConstants.androidTopBarHeight || 56),
  drawBehindHeaderHeight: (): number => measured.contentTopOffset(),
  fullScreenStatusBarOffset: (): number => measured.statusBarHeight(),
  /** How much larger than usual the customer reads texts. */
  textScale: (): number => Math.max(1, window().fontScale),
  /** Two lines of text, in whatever size the customer reads them. */
  listItemHeight: (): number => Math.round(48 * measured.textScale()),
  homeSwitcherTopOffset: (_isHome?: boolean): number => measured.statusBarHeight() + fixed.halfSpacing,

  /** Of the pictures on a product's page: low enough that the price is in sight. */
  productImageWidth: (): number =>
    Math.round(Math.min(window().width - 4 * fixed.edgeSpacing, window().height * 0.42)),
  productImageHeight: (): number => Math.round(measured.productImageWidth() * fixed.productImageRatio),

  productBoxNumPerRow: (): number => {
    if (Marketplace.isFood()) return onPad(2, 1);
    return Marketplace.isGrocery() || Marketplace.isInstant() ? onPad(5, 3) : onPad(4, 2);
  },
  productListModuleNumPerRow: (): number => measured.productBoxNumPerRow(),
  // Without a count the margin is 8. Only the instant branch of productBoxWidth passes one, so
  // only there do rows of more than three move closer together.
  productBoxMargin: (perRow?: number): number => (perRow && perRow > 3 ? 6 : 8),
  /** Of a picture across the screen. On a phone turned sideways it leaves room for what comes beneath. */
  widePictureHeight: (ratio: number): number =>
    Math.floor(Math.min(window().width * ratio, window().height / 2)),

  // Height over width: a picture 100 wide is 50 high for food, 100 in the square marketplaces and
  // 115 elsewhere.
  productBoxImageAspectRatio: (): number => {
    if (Marketplace.isFood()) return 0.5;
    return Marketplace.isDaily() || Marketplace.isGrocery() || Marketplace.isInstant() ? 1 : 1.15;
  },
  productBoxImageWidth: (): number => measured.productBoxVerticalWidth(),
  productBoxImageHeight: (): number =>
    Math.round(measured.productBoxImageWidth() * measured.productBoxImageAspectRatio()),
  foodProductBoxCarouselWidth: (): number => Math.round(window().width * onPad(0.32, 0.64)),

  /** A sliver of a further tile says that there are more. */
  dailyRecommendationsPerView: (): number => onPad(6, 3.1),

  productBoxWidth: (perRow?: number, withSideBar?: boolean, sidePadding?: number): number => {
    // A count of 0 is treated like a missing one, which also keeps the divisions below from
    // dividing by zero.
    const count = perRow || measured.productBoxNumPerRow();
    const margin = measured.productBoxMargin;
    const width = window().width;
    if (Marketplace.isInstant()) {
      const sideBar = withSideBar ? fixed.instantCategorySidebarWidth : 0;
      // Rounded down, so that a full row never exceeds the screen. Three tiles at 375: 375 - 12 -
      // 2 * 8 = 347, which gives 115. A side padding of 0 counts as not given and becomes 6.
      return Math.floor((width - sideBar - 2 * (sidePadding || 6) - margin(count) * (count - 1)) / count);
    }
    // Grocery takes off four gaps whatever the count: two tiles at 375 get (375 - 32) / 2, so 171.
    // Elsewhere only the gaps between tiles count, and a fractional count such as 2.2 takes off
    // 1.2 of them.
    const gaps = Marketplace.isGrocery() ? 4 : count - 1;
    return Math.floor((width - margin() * gaps) / count);
  },
  productBoxVerticalWidth: (perRow?: number, withSideBar?: boolean): number => {
    if (!Marketplace.isZarn()) return measured.productBoxWidth(perRow, withSideBar);
    const count = perRow || measured.productBoxNumPerRow();
    // Each tile gives up a whole margin of 12, the outer ones too: (375 - 24) / 2 gives 175. The
    // sidebar plays no part here.
    return Math.floor((window().width - fixed.productBoxVerticalMargin * count) / count);
  },

  instantProductBoxCarouselWidth: (): number => {
    const perView = onPad(4.6, 3.2);
    // The spacing is reckoned for the usual number in view, even on a small screen where the
    // division then uses 2.4. At 375 the room is 375 - 16 - 12.8 - 25.6 = 320.6, and the result is
    // left unrounded.
    const room = window().width - fixed.staticPagePadding - 4 * perView - perView * fixed.productBoxPadding;
    return room / (isSmall() ? 2.4 : perView);
  },
  productBoxCarouselWidth: (perView?: number): number => {
    if (Marketplace.isFood()) return measured.foodProductBoxCarouselWidth();
    if (Marketplace.isInstant()) return measured.instantProductBoxCarouselWidth();
    let shown = onPad(4.6, Marketplace.isDaily() ? 2.15 : 2.6);
    let room = window().width;
    if (Marketplace.isGrocery()) {
      // Only grocery heeds the number the caller asks for; the other marketplaces have their own.
      shown = perView || onPad(4.6, 3.8);
      // A gap follows each whole tile in view: 3.8 tiles have three, so 375 - 16 - 24 leaves 335
      // and a tile of 88.
      room -= fixed.groceryProductCarouselMargin + Math.floor(shown) * measured.productBoxMargin();
    }
    // On a small screen 2.4 replaces even a number the caller asked for, though that number has
    // already set the gaps above. Zarn tiles are thus wider at 320 (133) than at 321 (123).
    return Math.round(room / (isSmall() ? 2.4 : shown));
  },
  productBoxCarouselImageWidth: (perView?: number): number => {
    const width = measured.productBoxCarouselWidth(perView);
    if (Marketplace.isFood() || Marketplace.isGrocery()) return width;
    // The tile's padding on both sides and 2 more come off, so a tile of 144 holds a picture of
    // 130.
    return Marketplace.isInstant() ? width - 8 : width - 2 * fixed.productBoxCarouselPadding - 2;
  },
  productBoxCarouselImageHeight: (perView?: number): number =>
    Math.round(measured.productBoxCarouselImageWidth(perView) * measured.productBoxImageAspectRatio()),

  productBoxListModuleWidth: (perRow?: number): number => {
    const count = perRow || measured.productListModuleNumPerRow();
    const sides = Marketplace.isZarn() ? 2 * fixed.staticPagePadding : Marketplace.isInstant() ? 12 : 0;
    return Math.floor((window().width - sides - fixed.productListModuleSpacing * (count - 1)) / count);
  },
  // Three per row at 375 make tiles of 106 for zarn, with pictures just as wide; for daily they
  // make tiles of 117 with pictures of 101.
  productBoxListModuleImageWidth: (perRow?: number): number =>
    // Elsewhere the grid reaches the edges of the screen, and its tiles keep their distance themselves.
    measured.productBoxListModuleWidth(perRow) - (Marketplace.isZarn() ? 0 : 2 * fixed.productBoxPadding),
  productBoxListModuleImageHeight: (perRow?: number): number =>
    Math.round(measured.productBoxListModuleImageWidth(perRow) * measured.productBoxImageAspectRatio()),

  cartFreebiesItemWidth: (count?: number): number => {
    const edges = 2 * fixed.edgeSpacing;
    if (count === 1) return window().width - edges;
    const gaps = fixed.cartFreebiesItemSpacing * ((count ?? 2) - 1);
    // The divisor does not grow with the count, only the gaps do: two gifts at 375 get 331 / 1.4,
    // three get 319 / 1.4.
    return (window().width - (edges + gaps)) / (isSmall() ? 1.2 : onPad(2.6, 1.4));
  },
};

export class Metrics extends themePart({ ...fixed, ...measured }) {
  static isPad = isPad;
}
