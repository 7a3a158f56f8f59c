/*
 * Holds the look of the preferences screen: a grey page with white option rows, where the gap of
 * 24 separates one preference from the next.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { backgroundColor: "$zarnGrey4" },
  content: { paddingVertical: "$edgeSpacing", gap: 24 },
  preference: { gap: 0 },
  name: { paddingHorizontal: "$edgeSpacing", fontSize: 14, fontWeight: "bold", color: "$steelColor" },
  message: { marginTop: 3, paddingHorizontal: "$edgeSpacing", fontSize: 12, color: "$steelColor" },
  option: { minHeight: 56, marginTop: 8, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  optionIcon: { width: 30, height: 20 },
});
