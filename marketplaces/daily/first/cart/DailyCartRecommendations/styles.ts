/*
 * Holds the measures and styles that the carousel and its tiles share. `sizes` works out the tile
 * from the screen's width, and the carousel's height follows from the tile, so both components
 * must take their numbers from here to fit together.
 */
import { I18nManager } from "react-native";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/** The title stands upright beside the tiles. */
export const bandWidth = 36;
/**
 * Has to hold the prices at 35 and two lines of the name at 16 each, 67 in all.
 */
const wordsHeight = 80;

export function sizes() {
  const { screenWidth, edgeSpacing, productBoxImageAspectRatio, dailyRecommendationsPerView } =
    ThemeManager.metrics;
  // This `tile` includes the gap after it; the one returned does not. A width of 376, spacing of
  // 16 and 3 per view give (376 - 36 - 16) / 3 = 108, so a tile is 92 wide. At a ratio of 1.25 the
  // picture is 115 high and the carousel 115 + 80 + 5 = 200.
  const tile = (screenWidth() - bandWidth - edgeSpacing()) / dailyRecommendationsPerView();
  const width = tile - edgeSpacing();
  const height = width * productBoxImageAspectRatio();
  return { tile: width, picture: { width, height }, carousel: height + wordsHeight + 5 };
}

export const styles = StyleSheet.create({
  carousel: { marginTop: 16, overflow: "hidden", backgroundColor: "$whiteColor" },
  list: { flex: 1, marginStart: bandWidth },
  content: { gap: "$edgeSpacing", paddingHorizontal: "$edgeSpacing" },
  bandPlace: { position: "absolute", top: 0, bottom: 0, start: 0, width: bandWidth },
  band: {
    height: bandWidth,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 8,
    backgroundColor: "$blueColor",
    // A function, so that the direction is read when the style is worked out and not when the
    // module loads.
    transform: () => [{ rotate: I18nManager.isRTL ? "90deg" : "-90deg" }],
  },
  title: { flexShrink: 1, fontSize: 15, fontWeight: "bold", color: "$whiteColor" },
  diamond: { width: 10, height: 10, tintColor: "$whiteColor" },
  discount: { position: "absolute", top: 4, start: 0 },
  instant: { position: "absolute", bottom: 4, start: 0, width: 18, height: 18 },
  add: {
    position: "absolute",
    bottom: 4,
    end: 0,
    width: 26,
    height: 26,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 13,
    backgroundColor: "$accentColor",
  },
  plus: { fontSize: 18, lineHeight: 22, fontWeight: "bold", color: "$whiteColor" },
  words: { height: wordsHeight },
  prices: { height: 35, justifyContent: "center" },
  price: { fontSize: 15, lineHeight: 20, fontWeight: "bold" },
  oldPrice: { fontSize: 9, lineHeight: 13, color: "$steelColor", textDecorationLine: "line-through" },
  name: { fontSize: 12, lineHeight: 16 },
});
