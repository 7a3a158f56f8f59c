/*
 * Styles for the order details screen: white boxes on a cream page, with a footer that stands
 * below the scrolling part and not over it, so the page needs no extra room at its end.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * "quantity" is laid over "box" and turns it into a row; it must come second in the style array.
 * The footer adds 12 to the safe area at the bottom.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$gameCardsCreamColor" },
  content: { gap: 12, padding: "$edgeSpacing" },
  picture: { alignSelf: "center", width: 189, height: 189 },
  box: { gap: 6, padding: 16, borderRadius: 12, backgroundColor: "$whiteColor" },
  brand: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  name: { fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  store: { flexDirection: "row", alignItems: "center", gap: 8 },
  flag: { width: 24, height: 17, borderRadius: 2 },
  text: { fontSize: 14, lineHeight: 21 },
  price: { marginTop: 4, fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  small: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
  heading: { fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  quantity: { flexDirection: "row", alignItems: "center" },
  grow: { flex: 1 },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "$whiteColor",
  },
  total: { fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  button: { flex: 1 },
});
