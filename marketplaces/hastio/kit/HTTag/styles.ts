/*
 * Holds the styles of all the tags, with colours, spacing and font sizes from the marketplace's
 * tokens. Boxes and their texts have separate entries, because in React Native a text doesn't
 * inherit colour or size from the view around it. Several entries are meant to be laid over
 * another in a style array, where the later one wins.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

/**
 * `alignSelf` keeps a tag as wide as its content where a column would stretch it. `as const` keeps
 * "row" and the others literal types, which the style types ask for. It is spread first, so an
 * entry can override it.
 */
const row = { flexDirection: "row", alignItems: "center", alignSelf: "flex-start" } as const;

/**
 * `start` and `end` follow the reading direction: the rhombus is rounded at the top left and
 * bottom right, and mirrored from right to left. A radius of 100 exceeds half a pill's height and
 * so gives round ends. `overflow` clips the gradient to the rounded corners, and `limit` is
 * absolute so that it takes no room in the picture's layout.
 */
export const styles = StyleSheet.create({
  pill: {
    ...row,
    justifyContent: "center",
    paddingHorizontal: HTSpacing.level6,
    paddingVertical: HTSpacing.level3,
    borderRadius: 100,
    backgroundColor: HTColors.searchBackground,
  },
  pillText: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level6 },
  border: {
    borderWidth: 1,
    borderColor: HTColors.backgroundDisabled,
    backgroundColor: HTColors.pageBackground,
  },
  mini: {
    paddingHorizontal: HTSpacing.level3,
    paddingVertical: HTSpacing.level1,
    backgroundColor: HTColors.black,
  },
  miniText: { color: HTColors.white, fontSize: HTFontSizes.level4, fontWeight: "bold" },
  rhombus: {
    ...row,
    zIndex: 1,
    paddingHorizontal: HTSpacing.level4,
    paddingVertical: HTSpacing.level2,
    borderTopStartRadius: HTSpacing.level5,
    borderBottomEndRadius: HTSpacing.level5,
    backgroundColor: HTColors.statusOpen,
  },
  rhombusText: { color: HTColors.white, fontSize: HTFontSizes.level5, fontWeight: "bold" },
  freeDelivery: {
    ...row,
    gap: HTSpacing.level2,
    overflow: "hidden",
    paddingHorizontal: HTSpacing.level3,
    paddingVertical: HTSpacing.level1,
    borderRadius: HTSpacing.level2,
  },
  freeDeliveryText: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level5 },
  status: {
    ...row,
    gap: HTSpacing.level2,
    paddingHorizontal: HTSpacing.level4,
    paddingVertical: HTSpacing.level2,
    borderRadius: HTSpacing.level3,
  },
  statusIcon: { width: 14, height: 14 },
  statusText: { fontSize: HTFontSizes.level5, fontWeight: "bold" },
  limit: {
    position: "absolute",
    top: HTSpacing.level4,
    start: HTSpacing.level4,
    zIndex: 1,
    paddingHorizontal: HTSpacing.level3,
    paddingVertical: HTSpacing.level1,
    borderRadius: HTSpacing.level2,
    backgroundColor: HTColors.black,
  },
  limitText: { color: HTColors.white, fontSize: HTFontSizes.level5, fontWeight: "bold" },
  discount: {
    ...row,
    paddingHorizontal: HTSpacing.level3,
    paddingVertical: HTSpacing.level1,
    borderRadius: HTSpacing.level2,
    backgroundColor: HTColors.fadedGreen,
  },
  discountText: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level5 },
  discountValue: { color: HTColors.primary, fontWeight: "bold" },
});
