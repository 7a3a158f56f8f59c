/*
 * Holds the styles of the profile edit form, its rows and its sheets. Values such as
 * `$edgeSpacing` are theme names that React Native can't read, so the sheet has to go through the
 * theme's own `StyleSheet`.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `fixedBox` gives border and fill one colour: laid over `box`, the outline disappears but its
 * width still counts, so both kinds of box keep the same size.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { padding: "$edgeSpacing", gap: 8 },
  bottom: { paddingHorizontal: "$edgeSpacing", paddingVertical: 8 },
  row: { marginBottom: 16 },
  title: { marginBottom: 8, fontSize: 14, fontWeight: "bold" },
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "$zarnGrey2",
  },
  fixedBox: { borderColor: "$zarnGrey4", backgroundColor: "$zarnGrey4" },
  value: { flex: 1, fontSize: 15 },
  placeholder: { color: "$steelColor" },
  icon: { width: 20, height: 20 },
  radio: { minHeight: 44 },
  pickerTitle: { gap: 4, padding: "$edgeSpacing" },
  sheetTitle: { fontSize: 18, fontWeight: "bold" },
  sheetText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: "$steelColor" },
  note: { flexDirection: "row", gap: 8, padding: "$edgeSpacing" },
  noteWord: { fontWeight: "bold" },
});
