/*
 * Styles shared by the layouts of a banner row. They go through the theme's own StyleSheet, which
 * is why names with a leading $ can stand where a number or a colour is expected.
 */
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * The track hides what sticks out, and its height matches the thumb's; both widths are set in
 * ScrollBar. Round shapes have a radius of half their size, 2.5 for 5 and 17.5 for 35, so change
 * the two together.
 */
export const styles = StyleSheet.create({
  wrap: { flexDirection: "row", flexWrap: "wrap" },
  inset: { paddingHorizontal: "$staticPagePadding" },
  clock: fill,

  dots: { paddingVertical: 5 },
  dot: { width: 5, height: 5, borderRadius: 2.5 },

  fold: { flexDirection: "row", alignSelf: "center", alignItems: "center", minHeight: 44, marginTop: 8 },
  foldText: { fontWeight: "bold" },
  instantFoldText: { textAlign: "center", textDecorationLine: "underline" },
  turned: { transform: [{ rotate: "180deg" }] },

  track: {
    height: 4,
    borderRadius: 2,
    alignSelf: "center",
    overflow: "hidden",
    backgroundColor: "$borderColor",
  },
  thumb: { height: 4, borderRadius: 2, backgroundColor: "$accentColor" },

  scrollerHeader: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    paddingHorizontal: "$staticPagePadding",
    paddingBottom: 8,
  },
  scrollerTitle: { flex: 1, fontSize: "$increasedLargeFont", fontWeight: "bold" },
  swipe: { flexDirection: "row", alignItems: "center", columnGap: 8 },
  swipeText: { fontSize: 13 },
  /** The arrow is white. */
  scrollerArrow: { width: 35, height: 35, borderRadius: 17.5, backgroundColor: "$accentColor" },
});
