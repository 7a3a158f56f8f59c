import { StyleSheet } from "../../../src/theme/StyleSheet";

/** The buttons beneath all filters: a narrow one, and the one that most customers want. */
export const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: 12, paddingTop: 8, paddingHorizontal: "$edgeSpacing" },
  narrow: { width: 130, minHeight: 48, borderRadius: 10 },
  wide: { flex: 1, minHeight: 48, borderRadius: 10 },
});
