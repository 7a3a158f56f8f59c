/*
 * Styles the coupon strip in its two looks, the green panel of the product page and the ticket
 * used elsewhere, which share one row layout.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * In `pdpMessage` the colour stands after the spread text style, so it wins over a colour from
 * there. The loader's white is 70 percent opaque, which leaves the strip visible underneath.
 */
export const styles = StyleSheet.create({
  touchable: { marginHorizontal: "$edgeSpacing", marginTop: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44, paddingVertical: 8 },
  panel: { paddingHorizontal: 12, borderRadius: 8, backgroundColor: "$lightGreenColor" },
  ticket: { paddingHorizontal: 16 },
  icon: { width: 16, height: 16 },
  badge: {
    width: 53,
    height: 16,
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: "$greenColor",
  },
  badgeText: { fontSize: 8, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  grow: { flex: 1 },
  pdpMessage: { fontSize: 14, ...ThemeManager.styles.semiboldTextStyle(), color: "$greenColor" },
  message: { fontSize: 14, color: "$charcoalGreyColor" },
  error: { color: "$redColor" },
  action: { fontWeight: "bold", color: "$greenColor" },
  loader: { ...fill, backgroundColor: "rgba(255, 255, 255, 0.7)" },
});
