/*
 * Lays out an address picker: padded content, a notice with icon and text, a row for adding and a
 * foot with a line above it. Strings with `$` name theme values, and `foot` even adds to one, so
 * they need the app's own StyleSheet rather than React Native's.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { padding: "$edgeSpacing" },
  title: { fontSize: 20, fontWeight: "bold", marginBottom: 12 },
  notice: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$groceryZirconColor",
  },
  noticeText: { flex: 1, fontSize: 13, lineHeight: 18 },
  icon: { width: 20, height: 20 },
  add: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 48 },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  foot: {
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "12 + $safeAreaBottomSpacing",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
  },
});
