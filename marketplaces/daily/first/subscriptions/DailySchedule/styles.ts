/*
 * Lays out the scheduling form as a column, with its days side by side in equal widths.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * The automatic top margin of `button` takes up the spare height of `form`, which pushes it to the
 * bottom once the form is given a minimum height.
 */
export const styles = StyleSheet.create({
  form: { gap: 14, paddingTop: 14 },
  title: { fontSize: 15, fontWeight: "bold" },
  days: { flexDirection: "row", gap: 6 },
  day: { flex: 1, gap: 10 },
  quantity: { alignItems: "center", borderWidth: 1, borderColor: "$borderColor", borderRadius: 8 },
  step: { alignSelf: "stretch", height: 40, alignItems: "center", justifyContent: "center" },
  stepIcon: { width: 14, height: 14, tintColor: "$accentColor" },
  atEnd: { opacity: 0.3 },
  count: { fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  text: { fontSize: 13, lineHeight: 19, color: "$steelColor" },
  button: { marginTop: "auto" },
});
