/*
 * Lays out the month's spendings as one padded column: a centred header with the large figure,
 * then sections with their headings. The tiers sit in a row that wraps.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * `spending` aligns on the baseline so that the currency at size 16 stands level with the figure
 * at size 34.
 */
export const styles = StyleSheet.create({
  content: { gap: 18, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 32" },
  header: { alignItems: "center", gap: 6 },
  headerIcon: { width: 56, height: 56 },
  title: { fontSize: 16, lineHeight: 23, textAlign: "center" },
  spending: { flexDirection: "row", alignItems: "baseline", gap: 2 },
  currency: { fontSize: 16, fontWeight: "bold" },
  figure: { fontSize: 34, lineHeight: 44, fontWeight: "bold" },
  message: { fontSize: 14, lineHeight: 20, textAlign: "center" },
  link: { color: "$accentColor", textDecorationLine: "underline" },
  line: { height: 1, backgroundColor: "$borderColor" },
  section: { gap: 12 },
  heading: { fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  tiers: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
