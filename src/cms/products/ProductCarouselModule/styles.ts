import type { ImageStyle, ViewStyle } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { byMarketplace } from "../../../marketplace/byMarketplace";
import { Marketplace } from "../../../marketplace/Marketplace";
import { ThemeManager } from "../../../theme/ThemeManager";

const gapAfterTile = () =>
  byMarketplace({ default: 0, zarn: 8, instant: 8, grocery: ThemeManager.metrics.productBoxMargin() });

const edge = () => {
  const { metrics } = ThemeManager;
  const grocery = metrics.groceryProductCarouselMargin();
  return byMarketplace({ default: metrics.staticPagePadding(), grocery, daily: 0 });
};

/** What a tile says under its picture, in points. Arabic has the higher lines. */
const textHeight = () =>
  byMarketplace({ default: 76, zarn: 130, food: 45, instant: 110, hastio: 116 }) * (I18n.isRTL() ? 1.3 : 1);

/** Worked out for the marketplace and for what a carousel is made with. */
export function carouselStyles(numPerRow?: number, product: object = {}) {
  const { metrics, colors } = ThemeManager;
  // Restaurants on a page of another marketplace bring their own look.
  if ("outletCode" in product && !Marketplace.isFood()) {
    const width = Math.round(0.6 * metrics.screenWidth());
    const content: ViewStyle = { paddingStart: edge(), paddingEnd: edge() - 12 };
    const tile = { width, marginEnd: 12 };
    return { tile, picture: undefined, content, itemWidth: width + 12, height: width / 2 + 45 };
  }
  const width = metrics.productBoxCarouselWidth(numPerRow);
  const gap = gapAfterTile();
  const frame: ViewStyle = {
    padding: metrics.productBoxCarouselPadding(),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor(),
  };
  const tile: ViewStyle = {
    width,
    marginEnd: gap,
    shadowOpacity: 0,
    elevation: 0,
    ...(Marketplace.isZarn() && frame),
    // Restaurants keep their distance inside the tile.
    ...(Marketplace.isFood() && { paddingEnd: 12 }),
  };
  const pictureHeight = metrics.productBoxCarouselImageHeight(numPerRow);
  const picture: ImageStyle = {
    width: metrics.productBoxCarouselImageWidth(numPerRow),
    maxWidth: "100%",
    height: pictureHeight,
  };
  // The last tile brings its own gap.
  const content: ViewStyle = { paddingStart: edge(), paddingEnd: edge() - gap };
  return { tile, picture, content, itemWidth: width + gap, height: pictureHeight + textHeight() };
}
