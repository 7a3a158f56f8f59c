/*
 * Styles shared by the tracking screen and its event rows. In the rail, the upper piece of line
 * has a fixed height, which sets where the icon sits, and the lower one fills the rest of the row,
 * however tall its texts are. `noLine` only makes a piece transparent, so the icon stays in place
 * at both ends.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { backgroundColor: "$zarnGrey4" },
  content: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
  summary: { gap: 12 },
  title: { textAlign: "center", fontSize: 16, fontWeight: "bold" },
  label: { fontSize: 12, fontWeight: "normal", color: "$grayColor" },
  shipped: { marginTop: -8, textAlign: "center", color: "$grayColor" },
  heading: { gap: 4, marginTop: 24, marginBottom: 8 },
  shipment: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 16, height: 16 },
  bold: { fontWeight: "bold" },
  note: { fontSize: 13, color: "$grayColor" },
  event: { flexDirection: "row", gap: 12, paddingHorizontal: 10, borderRadius: 8 },
  current: { backgroundColor: "$lightGreenColor" },
  rail: { alignItems: "center" },
  line: { width: 2, backgroundColor: "$zarnGrey3" },
  above: { height: 12 },
  below: { flex: 1 },
  noLine: { backgroundColor: "transparent" },
  texts: { flex: 1, gap: 2, paddingVertical: 10 },
  time: { fontSize: 12, fontWeight: "bold" },
});
