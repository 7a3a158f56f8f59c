/*
 * Holds the looks of the product cards, their placeholder and the large details. Variants are laid
 * over a base by the order of the style arrays in the components: slim, wide and selected come
 * after card, so their values win. Positions use start and end, which mirror in right-to-left
 * languages.
 */
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DeviceWidth, HTColors, HTFontSizes, HTProductCardWidth, HTSpacing } from "../theme/tokens";

/**
 * The radius is half of the 32 by 32 size, and without the padding set to zero the icon would have
 * less room inside.
 */
const circle = {
  alignItems: "center",
  justifyContent: "center",
  width: 32,
  height: 32,
  paddingHorizontal: 0,
  paddingVertical: 0,
  borderRadius: 16,
} as const;
/** Two of them fit on the narrowest phones. */
const width = Math.min(HTProductCardWidth.regular, (DeviceWidth - 3 * HTSpacing.level4) / 2);
/**
 * Shared by the regular card and the small placeholder. The selected style replaces its border's
 * width and colour.
 */
const frame = {
  borderWidth: 1,
  borderColor: HTColors.indicatorBackground,
  backgroundColor: HTColors.white,
};

/**
 * The wide variant's numbers hang together. Its image is taken out of the flow at 8 from the start
 * and is 96 wide, so it ends at 104 and the text begins at 116. The least height of 112 is 8 + 96
 * + 8. Prices keep 96 free at their end for the stepper, whose top has to be "auto" to undo the 92
 * of the regular one, so that bottom places it. The quantity tag's lineHeight equals its height of
 * 26, which centres the text.
 */
export const styles = StyleSheet.create({
  card: { ...frame, width, minHeight: 240, borderRadius: 10 },
  slim: { width: HTProductCardWidth.slim },
  wide: { width: DeviceWidth - 2 * HTSpacing.level6, minHeight: 0 },
  wideBody: { minHeight: 112, paddingStart: 116, paddingEnd: HTSpacing.level6 },
  wideImage: { position: "absolute", top: 8, start: 8, width: 96, height: 96, marginBottom: 0 },
  /** The stepper stands beside them. */
  widePrices: { flexWrap: "wrap", marginEnd: 96 },
  wideStepper: { top: "auto", bottom: 8 },
  selected: { borderWidth: 2, borderColor: HTColors.primary },
  body: { flex: 1, padding: HTSpacing.level4 },
  image: { alignSelf: "center", width: 126, height: 105, marginBottom: HTSpacing.level6 },
  name: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level6, fontWeight: "bold" },
  weight: { marginTop: HTSpacing.level1, color: HTColors.fontSecondary, fontSize: HTFontSizes.level6 },
  prices: { flexDirection: "row", alignItems: "baseline", gap: HTSpacing.level2, marginTop: "auto" },
  price: { color: HTColors.primary, fontSize: HTFontSizes.level8, fontWeight: "bold" },
  currency: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level5, fontWeight: "normal" },
  oldPrice: {
    color: HTColors.fontSecondary,
    fontSize: HTFontSizes.level6,
    fontWeight: "normal",
    textDecorationLine: "line-through",
  },
  info: { color: HTColors.statusClosed, fontSize: HTFontSizes.level5, fontWeight: "bold" },
  newTag: { position: "absolute", top: 4, start: 4 },
  quantity: {
    position: "absolute",
    top: HTSpacing.level4,
    start: HTSpacing.level4,
    height: 26,
    paddingHorizontal: HTSpacing.level4,
    overflow: "hidden",
    borderRadius: 13,
    backgroundColor: HTColors.black,
    color: HTColors.white,
    fontSize: HTFontSizes.level6,
    fontWeight: "bold",
    lineHeight: 26,
  },
  choice: { position: "absolute", top: 8, end: 8, width: 16, height: 16 },
  stepper: { position: "absolute", top: 92, end: 10 },
  add: circle,

  small: {
    ...frame,
    alignItems: "center",
    justifyContent: "space-between",
    width: 93,
    height: 98,
    padding: HTSpacing.level2,
    borderRadius: 20,
  },
  smallImage: { width: 49, height: 49 },
  smallButton: { alignSelf: "stretch" },

  details: { padding: HTSpacing.level8, paddingBottom: "$safeAreaBottomSpacing + 16" },
  discount: { position: "absolute", top: 0, start: 0 },
  largeImage: { alignSelf: "center", width: 269, height: 269, marginTop: 16, marginBottom: HTSpacing.level8 },
  largeName: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level10, fontWeight: "bold" },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 48,
    marginTop: HTSpacing.level6,
  },
  largePrice: { color: HTColors.primary, fontSize: HTFontSizes.level11, fontWeight: "bold" },
  held: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level9, fontWeight: "bold" },
  largeStep: { width: 40, height: 40 },
});
