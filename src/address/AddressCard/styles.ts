/*
 * Holds the styles that the card and its summary share, with colours given as `$` names to the
 * theme's `StyleSheet`.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `selectedCard` changes nothing but the border colour, so it must follow `card` in a style list
 * to win. The border is 1 wide in both states, which keeps the card's size the same when the
 * choice moves.
 */
export const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  selectedCard: { borderColor: "$accentColor" },
  choice: { gap: 0, paddingEnd: 14 },
  unselectable: { opacity: 0.5 },

  summary: { flex: 1, flexDirection: "row", padding: 14, gap: 12 },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 4 },
  titleRow: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  title: { fontSize: 15, fontWeight: "bold" },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    fontSize: 11,
    color: "$greenColor",
    backgroundColor: "$lightGreenColor",
  },
  place: { color: "$steelColor" },
  unavailable: { color: "$redColor" },

  actions: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 8,
    paddingHorizontal: 32,
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
  },
  button: { minHeight: 44, justifyContent: "center" },
  action: { fontSize: 13, fontWeight: "600", color: "$accentColor" },
});
