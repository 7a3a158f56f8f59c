/*
 * Styles the search row. The end margin of `other` equals the width of `set`, 52, so that the
 * category rows end where the touch area of the text does; change both together.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  item: { paddingStart: "$edgeSpacing", borderBottomWidth: 1, borderColor: "$borderColor" },
  line: { flexDirection: "row", alignItems: "stretch" },
  search: { flex: 1, justifyContent: "center", minHeight: 48, paddingVertical: 8 },
  text: { fontSize: 16, lineHeight: 22, color: "$charcoalGreyColor" },
  set: { width: 52, alignItems: "center", justifyContent: "center" },
  arrow: { width: 18, height: 18 },
  other: { justifyContent: "center", minHeight: 40, marginEnd: 52 },
  place: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  category: { fontSize: 13, color: "$accentColor" },
});
