import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** Of the steps in which the customer says something about the items of an order. */
export const stepStyles = StyleSheet.create({
  /** Of tabs whose lists begin right beneath them. */
  slide: { paddingVertical: 0 },
  screen: { backgroundColor: "$lightGrayColor" },
  content: { gap: 10, padding: "$edgeSpacing", paddingBottom: 24 },
  card: { gap: 12, padding: 14, borderRadius: 12, backgroundColor: "$whiteColor" },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  title: { fontSize: 17, fontWeight: "bold" },
  text: { fontSize: 13, lineHeight: 19, color: "$steelColor" },
  bold: { fontSize: 14, fontWeight: "bold" },
});
