/*
 * Holds the looks of one subscription row: a fixed column for the picture and discount, and a
 * flexible one for the facts.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * Column and picture share the width 84 and should change together. The flex of name takes the
 * free space beside the title and the message, which keeps both action buttons at the end of their
 * lines.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingVertical: 14 },
  start: { width: 84, gap: 8, alignItems: "center" },
  picture: { width: 84, height: 84, borderRadius: 8 },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold" },
  action: { width: 32, height: 32, alignItems: "center", justifyContent: "center" },
  icon: { width: 20, height: 20 },
  smallIcon: { width: 16, height: 16 },
  quantity: { fontSize: 13, color: "$steelColor" },
  frequency: { flexDirection: "row", alignItems: "center", gap: 6 },
  frequencyText: { fontSize: 13 },
  message: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
});
