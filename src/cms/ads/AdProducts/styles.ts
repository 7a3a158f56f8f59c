/*
 * Holds the styles shared by the sponsored rows: the panel, the brand's header, the product line
 * and the brand's banner. One-sided distances use start and end instead of left and right, so they
 * follow the direction of the layout. Small variants hold just what differs and must be laid over
 * the normal style.
 */
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/**
 * Shared by the header's link text and the brand's arrow, so both change together.
 */
const linkBlue = "#3866DF";

/**
 * Some numbers depend on each other. An icon of 15 with a padding of 6 on both sides makes 27, so
 * the radius of 14 rounds brandArrow to a circle. In logoFrame, shadowOpacity must follow the
 * spread shadow, or an opacity from the spread would win.
 */
export const styles = StyleSheet.create({
  panel: {
    margin: 8,
    marginBottom: 4,
    paddingVertical: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center" },
  fill,
  inline: { position: "static" },

  header: { flexDirection: "row", alignItems: "center", paddingHorizontal: 8, paddingBottom: 12 },
  logoFrame: {
    width: 45,
    height: 45,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
    shadowOpacity: 0.3,
  },
  logo: { width: 40, height: 40 },
  headerTexts: { flex: 1, marginHorizontal: 10 },
  headerTitle: { fontSize: 14, fontWeight: "bold" },
  headerLink: { color: linkBlue },
  headerArrow: { width: 12, height: 12, marginStart: 2 },
  headerLabel: {
    position: "static",
    alignSelf: "flex-start",
    fontSize: 11,
    fontWeight: "600",
    color: "$steelColor",
  },

  product: { flexDirection: "row", paddingHorizontal: 8, paddingVertical: 6 },
  picture: { width: 100, height: 110, borderRadius: 15, overflow: "hidden" },
  smallPicture: { width: 70, height: 70 },
  veil: { backgroundColor: () => ThemeManager.colors.blackColor(0.05), opacity: 0.75 },
  details: { flex: 1, justifyContent: "space-between", marginStart: 12, paddingBottom: 4 },
  smallDetails: { paddingBottom: 0 },
  productTitle: { fontSize: 12 },
  priceLine: { flexDirection: "row", alignItems: "center" },
  price: { flexShrink: 1 },
  flags: { marginStart: "auto" },

  brandTitle: { marginStart: 70, marginEnd: 8, marginBottom: 8, fontSize: 14, fontWeight: "600" },
  brandBanner: { width: "100%", height: 150, marginBottom: 6, borderRadius: 8 },
  brandLogoFrame: { position: "absolute", start: 8, top: -25, width: 55, height: 55 },
  brandLogo: { width: 50, height: 50 },
  brandBadge: {
    position: "absolute",
    top: 10,
    end: 8,
    paddingHorizontal: 4,
    borderRadius: 4,
    // A function puts off the call to the theme until the function is run, whereas shadow2 above
    // is called as the module loads.
    backgroundColor: () => ThemeManager.colors.blackColor(0.5),
    pointerEvents: "none",
  },
  brandArrow: {
    position: "absolute",
    bottom: 16,
    end: 8,
    padding: 6,
    borderRadius: 14,
    backgroundColor: linkBlue,
  },
  brandArrowIcon: { width: 15, height: 15 },
});
