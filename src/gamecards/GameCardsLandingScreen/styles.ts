/*
 * Styles for the landing screen, from the header with its link to past orders down to the footer.
 * Names that begin with "$" stand for values of the theme, so colours and spacings aren't fixed
 * here.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The header may wrap: a long title shrinks first, and minHeight rather than height lets a second
 * line fit. The radius of 22 is half the minHeight of 44, which gives "small" round ends.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$gameCardsCreamColor" },
  content: { paddingBottom: "$edgeSpacing" },
  aboveBar: { paddingBottom: "$safeAreaBottomSpacing" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    alignContent: "center",
    justifyContent: "space-between",
    flexWrap: "wrap",
    columnGap: 12,
    minHeight: 56,
    paddingHorizontal: "$edgeSpacing",
  },
  title: { flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  pastOrders: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44 },
  link: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: "$accentColor" },
  arrow: { width: 14, height: 14 },
  brands: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: "$edgeSpacing" },
  footer: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12, paddingVertical: 20 },
  small: {
    minHeight: 44,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: "$whiteColor",
  },
});
