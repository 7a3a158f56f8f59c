/*
 * Gives the look of the purchase overview, and in couponStyles that of the mark-up inside the
 * coupon.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The picture's frame and the image in it share one size, 72 by 88, so they have to be changed
 * together. The column's flex of 1 gives it the rest of the row, in which the title can wrap.
 */
export const styles = StyleSheet.create({
  frame: { paddingHorizontal: "$edgeSpacing", paddingVertical: 12 },
  heading: { marginBottom: 8, fontSize: 14, fontWeight: "bold", color: "$steelColor" },
  row: { flexDirection: "row", gap: 12 },
  picture: { width: 72, height: 88, borderRadius: 8, backgroundColor: "$ghostWhiteColor" },
  image: { width: 72, height: 88 },
  column: { flex: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 18 },
  flags: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  coupon: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginTop: 12,
    padding: 10,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 8,
    borderColor: "$greenColor",
  },
  couponIcon: { width: 20, height: 20 },
  couponText: { flex: 1 },
});

/** By the tags of the coupon's text. */
export const couponStyles = StyleSheet.create({
  p: { fontSize: 13, lineHeight: 18 },
  b: { fontSize: 13, fontWeight: "bold", color: "$greenColor" },
});
