/*
 * Holds the looks shared by the parts of the cart summary, which are also exported from the folder
 * as summaryStyles, so a change here can reach beyond it.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * React Native gives no meaning to values such as "$whiteColor", so the sheet has to be made by
 * the theme's StyleSheet. The link has the font size of the text because it is nested in the same
 * line. lowBadge moves the badge down by 4 without moving its neighbours.
 */
export const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    padding: 14,
    gap: 12,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.08),
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  /** May wrap, and leaves the amount its room. */
  label: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },
  text: { fontSize: "$increasedBaseFont" },
  count: { fontSize: "$increasedBaseFont", color: "$steelColor" },
  link: { fontSize: "$increasedBaseFont", color: "$blueColor" },
  lowBadge: { top: 4 },
  amount: { flexDirection: "row", alignItems: "center", gap: 6 },
  free: { fontSize: "$increasedBaseFont", fontWeight: "bold", color: "$greenColor" },
  saving: { fontSize: "$increasedBaseFont", fontWeight: "bold", color: "$greenColor" },
  info: { width: 24, minWidth: 24, height: 24 },
  infoIcon: { width: 16, height: 16, tintColor: "$steelColor" },
  totalRow: { alignItems: "flex-start", paddingTop: 12, borderTopWidth: 1, borderColor: "$borderColor" },
  total: { flexDirection: "row", alignItems: "baseline", gap: 6 },
  totalText: { fontSize: 16, fontWeight: "bold" },
  note: { flexDirection: "row", alignItems: "center", gap: 8 },
  noteIcon: { width: 20, height: 20 },
  noteText: { fontSize: 14 },
  grow: { flex: 1 },
  payments: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10 },
  payment: { width: 44, height: 30 },
});
