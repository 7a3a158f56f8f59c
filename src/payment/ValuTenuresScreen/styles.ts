/*
 * Holds the styles of the tenure screen and its rows, with theme values named by "$" inside the
 * texts.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The separator's negative margin undoes the content's padding, so it reaches both edges. A
 * tenure's border is 2 wide whether chosen or not: a choice changes its colour and moves nothing.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { gap: 12, padding: "$edgeSpacing" },
  total: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  heading: { fontSize: 16, fontWeight: "bold" },
  separator: { height: 8, marginHorizontal: "-1 * $edgeSpacing", backgroundColor: "$zarnGrey4" },
  tenure: { gap: 6, padding: 14, borderWidth: 2, borderRadius: 10, borderColor: "$zarnGrey3" },
  chosen: { borderColor: "$accentColor" },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  months: { fontSize: 15, fontWeight: "bold" },
  note: { fontSize: 13, color: "$steelColor" },
  bottom: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
    paddingBottom: "$safeAreaBottomSpacing + 10",
  },
});
