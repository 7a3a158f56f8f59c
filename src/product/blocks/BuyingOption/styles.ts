/*
 * Holds the looks of the buying options: two style sheets for the estimate's p elements, and one
 * for the list and its rows.
 */
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/**
 * Shared by both estimate styles, so a change here reaches both; as const keeps values such as
 * "bold" literal for the style types.
 */
const estimate = {
  fontSize: 14,
  fontWeight: "bold",
  textAlign: "center",
  color: "$charcoalGreyColor",
} as const;

export const expressText = StyleSheet.create({ p: estimate });
export const dartexText = StyleSheet.create({
  p: { ...estimate, fontStyle: "italic", textTransform: "uppercase" },
});

/**
 * The logo, 26 high, is centred in a pill of 22 that clips 2 at top and bottom.
 */
export const styles = StyleSheet.create({
  list: { paddingVertical: 12 },
  rule: { height: 1, marginHorizontal: 16, backgroundColor: () => ThemeManager.colors.darkGrayColor(0.15) },
  option: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  content: { flex: 1, gap: 6 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  pill: { height: 22, justifyContent: "center", overflow: "hidden", borderRadius: 11 },
  logo: { width: 72, height: 26 },
  price: { fontSize: 14 },
  discount: { ...ThemeManager.styles.semiboldTextStyle(), color: "$greenColor" },
  chevron: { width: 12, height: 12, tintColor: "$darkGrayColor" },
});
