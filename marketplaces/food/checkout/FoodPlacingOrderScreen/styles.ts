/*
 * Styles of the sheet for a last look at an order: header, countdown bar, rows of details and the
 * cover shown while it is placed.
 */
import { SafeArea } from "../../../../src/device/SafeArea";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * The track's margin of -10 brings the gap of 24 above it down to 14. The hidden style changes
 * opacity alone, so the cancel button keeps its room and the title doesn't move. The coupon style
 * has to be listed after value, whose colour it replaces.
 */
export const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 14, borderTopEndRadius: 14, overflow: "hidden" },
  content: {
    gap: 24,
    paddingTop: 16,
    // The fixed 19 applies where no safe area is required; otherwise the theme's spacing takes its
    // place.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 19),
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
  },
  title: { flexShrink: 1, fontSize: "$appFontTitleSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  cancel: {
    minHeight: 40,
    justifyContent: "center",
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$accentColor",
  },
  hidden: { opacity: 0 },
  cancelText: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
  track: { height: 6, marginTop: -10, backgroundColor: "$foodLightGray" },
  bar: { height: "100%", backgroundColor: "$accentColor" },
  row: { gap: 4, paddingHorizontal: "$edgeSpacing" },
  rowTitle: { fontSize: 13, fontWeight: "600", color: "$foodSlateGray" },
  value: { fontSize: 16, fontWeight: "bold", color: "$foodChineseBlack" },
  details: { fontSize: 14, lineHeight: 20, color: "$foodSlateGray" },
  payment: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  icon: { width: 32, height: 20 },
  coupon: { textTransform: "uppercase", color: "$foodGreen" },
  cover: {
    position: "absolute",
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
  },
  loader: { width: "50%", height: 70 },
});
