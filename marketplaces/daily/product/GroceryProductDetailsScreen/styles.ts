/*
 * Holds the styles shared by the parts of the product's sheet, from gallery to footer. Strings
 * with a `$` name and sums such as "0.9 * $screenHeight" are not plain React Native values; they
 * rely on the project's own `StyleSheet` to be worked out. Values that depend on the device or the
 * language are given as functions.
 */
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * On a screen 800 high the sheet waits at 480 and may grow to 720. `body` may shrink, so in a full
 * sheet the scrolling part gives way and the footer keeps its place. Some sizes belong together
 * and have to change together: the tag's picture overhangs its 56 box by 4 on each side, which
 * makes 64, and a radius of half the height gives the share button, the pills and the cart count
 * their round ends.
 */
export const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 14, borderTopEndRadius: 14, maxHeight: "0.9 * $screenHeight" },
  /** Until it is known what there is to show. */
  waiting: { height: "0.6 * $screenHeight" },
  body: { flexShrink: 1, backgroundColor: "$whiteColor" },
  block: { marginHorizontal: "$edgeSpacing", paddingVertical: 16 },
  divided: { borderTopWidth: 1, borderColor: "$borderColor" },
  header: { marginBottom: 6, fontSize: 15, fontWeight: "bold" },

  // Without pictures there is still room for what lies over them.
  gallery: { minHeight: 64, paddingTop: 16 },
  share: {
    position: "absolute",
    top: 16,
    start: "$edgeSpacing",
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: "$groceryZirconColor",
  },
  shareIcon: { width: 18, height: 18 },
  saleTag: {
    position: "absolute",
    top: 180,
    start: "$edgeSpacing",
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    // The lines stand beside the tag's hole, which is where they begin.
    paddingStart: 7,
  },
  saleTagPicture: {
    position: "absolute",
    top: -4,
    start: -4,
    width: 64,
    height: 64,
    // `start` moves the tag to the other side in a right-to-left layout but does not turn the
    // picture, so it is mirrored here.
    transform: () => [{ scaleX: I18n.isRTL() ? -1 : 1 }],
  },
  saleText: { fontSize: 11, lineHeight: 15, fontWeight: "bold", color: "$whiteColor" },

  brand: { fontSize: 13, color: "$groceryShuttleGray" },
  name: { marginTop: 2, fontSize: 19, lineHeight: 25, fontWeight: "bold" },
  price: { marginTop: 8 },
  membership: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", marginTop: 6 },
  memberPrice: { fontWeight: "bold", color: "$groceryZarnOneColor" },
  info: { width: 16, height: 16, marginStart: 6 },

  variant: { paddingVertical: 6 },
  variantPrice: { flexDirection: "row", alignItems: "center", gap: 8 },
  variantAmount: { fontSize: 14 },
  dealTag: {
    overflow: "hidden",
    paddingHorizontal: 6,
    borderRadius: 4,
    fontSize: 11,
    lineHeight: 18,
    fontWeight: "bold",
    color: "$whiteColor",
    backgroundColor: "$groceryRed",
  },
  held: {
    minWidth: 24,
    overflow: "hidden",
    borderRadius: 12,
    lineHeight: 24,
    textAlign: "center",
    fontWeight: "bold",
    color: "$accentColor",
    backgroundColor: "$groceryLightAccent",
  },

  more: { flexDirection: "row", alignSelf: "flex-start", minHeight: 32 },
  moreText: { fontWeight: "bold", color: "$accentColor" },
  arrow: { width: 14, height: 14, marginStart: 4, tintColor: "$accentColor" },
  pills: { marginTop: 8 },
  pill: {
    overflow: "hidden",
    marginEnd: 8,
    paddingHorizontal: 10,
    borderRadius: 14,
    fontSize: 12,
    lineHeight: 28,
    fontWeight: "bold",
    backgroundColor: "$groceryLightAccent",
  },
  specification: { flexDirection: "row", justifyContent: "space-between", gap: 16, paddingVertical: 5 },
  specificationName: { flexShrink: 1, color: "$groceryShuttleGray" },
  specificationValue: { flexShrink: 1, fontWeight: "bold" },

  footer: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
    // The safe area's spacing takes the place of the 12, it is not added to it.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 12),
    borderTopWidth: 1,
    borderColor: "$borderColor",
  },
  add: { flex: 1 },
});
