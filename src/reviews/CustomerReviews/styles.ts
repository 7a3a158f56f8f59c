/*
 * Holds the looks for a short list of reviews: its heading with the score, an outlined button, and
 * the parts of a single review. Colours that begin with $ mean nothing to React Native itself, so
 * these styles have to go through the theme's StyleSheet.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Pictures wrap: at 42 wide with gaps of 8, seven of them need 342 (294 and 48), and in a narrower
 * row the seventh moves down.
 */
export const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 12, paddingBottom: 12 },
  score: { fontSize: 34, lineHeight: 40, fontWeight: "bold" },
  count: { fontSize: 12, color: "$steelColor" },
  more: {
    minHeight: 44,
    justifyContent: "center",
    marginTop: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$accentColor",
    backgroundColor: "$whiteColor",
  },
  moreText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },

  review: { gap: 6, paddingVertical: 14, borderTopWidth: 1, borderColor: "$borderColor" },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1, fontSize: 13, fontWeight: "600", color: "$charcoalGreyColor" },
  small: { fontSize: 12, color: "$steelColor" },
  title: { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" },
  comment: { fontSize: 14, lineHeight: 20, color: "$charcoalGreyColor" },
  pictures: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  picture: { width: 42, height: 42, borderRadius: 6 },
  mark: { width: 14, height: 14 },
});
