/*
 * Holds the looks shared by the parts of the delivery review, so that editable and frozen reviews
 * keep the same spacing. Values beginning with `$` are names for the theme's `StyleSheet`, not
 * plain React Native values.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `disabled` is laid over `reasonsButton` and must come after it in a style list, or its border
 * colour would lose. `preview` and `frozen` differ in nothing but their background.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$lightGrayColor" },
  subtitle: { padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  list: { gap: 12, paddingVertical: 12 },
  card: { gap: 14, marginTop: 12, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  header: { flexDirection: "row", alignItems: "center", gap: 12 },
  grows: { flex: 1 },
  bold: { fontWeight: "bold" },
  date: { fontWeight: "bold" },
  question: { fontSize: 16, fontWeight: "bold" },
  changed: { padding: 10, borderRadius: 8, overflow: "hidden", backgroundColor: "$lightOrangeColor" },
  rating: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10 },
  reasonsButton: {
    minHeight: 36,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 18,
  },
  disabled: { opacity: 0.5, borderColor: "$steelColor" },
  reasonsText: { fontSize: 12, color: "$accentColor" },
  preview: { gap: 10, padding: 12, borderRadius: 8, backgroundColor: "$lightBlueColor" },
  edit: { minWidth: 0 },
  link: { textDecorationLine: "underline", color: "$accentColor" },
  frozen: { gap: 10, padding: 12, borderRadius: 8, backgroundColor: "$lightGrayColor" },
});
