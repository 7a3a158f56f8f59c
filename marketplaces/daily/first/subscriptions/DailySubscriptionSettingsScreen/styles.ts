/*
 * Holds the styles that the sections of the settings screen share, so a change to one of them can
 * show in several sections.
 */
import { fill } from "../../../../../src/theme/fill";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/**
 * Some names work together. `grow` gives the two date fields in `dates` equal widths, and in the
 * credit row it pushes the top-up button to the far end. `turned` is added to `arrow` while the
 * pause form is open and flips it by half a turn. `veil` computes its colour in a function, so the
 * theme is not asked while this module loads.
 */
export const styles = StyleSheet.create({
  content: {
    padding: "$edgeSpacing",
    paddingBottom: "$edgeSpacing + $safeAreaBottomSpacing",
  },
  title: { marginBottom: 6, fontSize: 20, lineHeight: 28, fontWeight: "bold" },
  section: { gap: 8, paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  heading: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 28 },
  sectionTitle: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: "bold" },
  change: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  text: { fontSize: 14, lineHeight: 20, color: "$steelColor" },
  veil: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.6) },
  row: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 40 },
  icon: { width: 26, height: 26 },
  grow: { flex: 1 },
  label: { fontSize: 14, lineHeight: 20 },
  note: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
  error: { fontSize: 12, lineHeight: 17, color: "$redColor" },
  form: { gap: 10, paddingTop: 4 },
  field: {
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  dates: { flexDirection: "row", gap: 10 },
  arrow: { width: 14, height: 14 },
  turned: { transform: [{ rotate: "180deg" }] },
  closing: { marginTop: 16, fontSize: 12, lineHeight: 18, textAlign: "center", color: "$steelColor" },
});
