/*
 * Holds the styles of the product row and its delivery line, with names from the theme for the
 * colours.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The tint lies over the photo as black at 3 percent, which sets a white product picture off from
 * the white row. Hidden overflow keeps photo and tint within the rounded corners, and the express
 * gradient within those of the delivery line. The margin at the start of the details follows the
 * reading direction, so the row also works from right to left. Brand and fee may shrink so that
 * long texts leave room for what stands beside them.
 */
export const styles = StyleSheet.create({
  item: { padding: 12, backgroundColor: "$whiteColor" },
  product: { flexDirection: "row", alignItems: "flex-start" },
  picture: { width: 84, height: 98, borderRadius: 8, overflow: "hidden" },
  photo: { width: "100%", height: "100%" },
  tint: { ...fill, backgroundColor: "$blackColor", opacity: 0.03 },
  details: { flex: 1, marginStart: 12, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 4 },
  brand: { flexShrink: 1, fontSize: 12, color: "$steelColor" },
  title: { fontSize: 14, lineHeight: 19 },
  price: { marginTop: 2 },
  free: { fontSize: 14, fontWeight: "bold", color: "$greenColor" },
  bold: { fontWeight: "bold" },
  note: { fontSize: 12 },
  gift: { flexDirection: "row", alignItems: "center", gap: 3 },
  giftText: { fontSize: 11, color: "$orangeColor", ...ThemeManager.styles.semiboldTextStyle() },
  icon: { width: 14, height: 14 },
  delivery: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: "hidden",
  },
  fee: { flexShrink: 1, fontSize: 12, color: "$steelColor" },
  feeIcon: { width: 20, height: 12 },
  below: { marginTop: 8, fontSize: 12 },
  stock: { color: "$orangeColor" },
});
