import type { ImageStyle, ViewStyle } from "react-native";
import { Marketplace } from "../../../marketplace/Marketplace";
import { ThemeManager } from "../../../theme/ThemeManager";

const gapAfterTile = () => {
  if (Marketplace.isZarn() || Marketplace.isInstant()) return 8;
  return Marketplace.isGrocery() ? ThemeManager.metrics.productBoxMargin() : 0;
};

const edge = () => {
  const { metrics } = ThemeManager;
  if (Marketplace.isDaily()) return 0;
  return Marketplace.isGrocery() ? metrics.groceryProductCarouselMargin() : metrics.staticPagePadding();
};

/** Worked out for the marketplace and the number of tiles that a carousel is made with. */
export function carouselStyles(numPerRow?: number) {
  const { metrics, colors } = ThemeManager;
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
  const picture: ImageStyle = {
    width: metrics.productBoxCarouselImageWidth(numPerRow),
    maxWidth: "100%",
    height: metrics.productBoxCarouselImageHeight(numPerRow),
  };
  // The last tile brings its own gap.
  const content: ViewStyle = { paddingStart: edge(), paddingEnd: edge() - gap };
  return { tile, picture, content, itemWidth: width + gap };
}
