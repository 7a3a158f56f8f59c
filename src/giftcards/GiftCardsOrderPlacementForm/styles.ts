/*
 * Holds the styles of the order form and its receiver section. The form fills the height it gets
 * and the footer stands below the scrolling content, not over it, so the content needs no padding
 * for the footer's height.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The footer is the lowest part, so it carries the safe area in its padding, and its shadow has a
 * negative offset to fall upwards onto the content.
 */
export const styles = StyleSheet.create({
  form: { flex: 1 },
  content: { gap: 24, paddingBottom: 24 },
  explanation: { gap: 4, paddingHorizontal: 16 },
  explanationTitle: { fontSize: 15, lineHeight: 21, fontWeight: "600" },
  grey: { fontSize: 13, lineHeight: 19, color: "$steelColor" },

  receiver: { paddingHorizontal: 16 },
  checkbox: { fontWeight: "600" },
  fixedText: { color: "#CBCFD7" },

  note: { flexDirection: "row", gap: 8, paddingHorizontal: 16 },
  noteIcon: { width: 12.5, height: 12.5, marginTop: 3, tintColor: "$steelColor" },
  noteText: { flex: 1, fontSize: 12, lineHeight: 18, color: "$steelColor" },

  footer: {
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: "$safeAreaBottomSpacing + 15",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
    boxShadow: "0 -2px 12px rgba(0, 0, 0, 0.12)",
  },
  summary: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  count: { fontSize: 19, lineHeight: 27, fontWeight: "bold", color: "$steelColor" },
  total: { fontSize: 19, lineHeight: 27, fontWeight: "bold", color: "$blackColor" },
});
