import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** What the customer answers looks alike. */
export const styles = StyleSheet.create({
  answer: { gap: 10, paddingHorizontal: "$edgeSpacing" },
  title: { fontSize: 16, fontWeight: "bold", color: "$foodChineseBlack" },
  text: { fontSize: "$appFontSubhead", color: "$foodChineseBlack" },
  description: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  item: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 48,
  },
  itemTexts: { flexShrink: 1, gap: 2 },
  quantity: { fontSize: 16 },
  input: { height: 110, marginTop: 0 },
});
