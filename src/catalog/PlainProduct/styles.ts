/*
 * Styles of the plain product page, with sizes written as sums over theme values that start with
 * `$`.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * On a screen 400 wide with an edge spacing of 16, `picture` is 336 wide and 368 high.
 */
export const styles = StyleSheet.create({
  page: { width: "$screenWidth", alignItems: "center", paddingVertical: 16 },
  picture: {
    width: "$screenWidth - 4 * $edgeSpacing",
    height: "$screenWidth - 2 * $edgeSpacing",
    borderRadius: 16,
  },
  card: { padding: "$edgeSpacing", gap: 6 },
  brand: { fontSize: 14, fontWeight: "600", color: "$steelColor" },
  title: { fontSize: 20, lineHeight: 26, fontWeight: "bold", color: "$blackColor" },
  soldOut: { fontSize: 16, fontWeight: "bold", color: "$redColor" },
  delivery: { fontSize: 14, color: "$greenColor" },
  bullet: { fontSize: 14, lineHeight: 21, color: "$charcoalGreyColor" },
  description: { marginTop: 8 },
});
