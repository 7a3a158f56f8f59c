/*
 * Lays out the filter card. Its padding is the screen's edge spacing; `strip` takes that back with
 * a negative margin and `rows` adds it again, so options scroll to the screen's edges but start in
 * line with the title.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  card: {
    marginBottom: 20,
    paddingVertical: 16,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$ghostWhiteColor",
  },
  titleRow: { flexDirection: "row", alignItems: "center", marginBottom: 12 },
  icon: { width: 20, height: 20, marginEnd: 8 },
  title: { flex: 1, fontSize: 14, fontWeight: "600" },
  viewAll: { minWidth: 0, marginStart: 12 },
  viewAllText: { fontSize: 14, color: "#3866DF" },
  /** Reaches the edges of the screen. */
  strip: { marginHorizontal: "-1 * $edgeSpacing" },
  rows: { gap: 10, paddingHorizontal: "$edgeSpacing" },
  row: { flexDirection: "row", gap: 8 },
  apply: { minHeight: 40, marginTop: 16, borderRadius: 20 },
});
