/*
 * Lays out the address line and what stands beside it.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Both texts are 26 high in a box of 26. Once they wrap they need 52, and flex-end with the hidden
 * overflow cuts off the first line. name can shrink inside place, which is at most as wide as the
 * box, so a long name is shortened and the arrow keeps its room.
 */
export const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  rowOnHome: { paddingHorizontal: 0, backgroundColor: "transparent" },
  addressButton: { flex: 1, flexDirection: "row", alignItems: "center", minHeight: 44 },
  pin: { width: 18, height: 18, marginEnd: 6 },
  // One line high: where there is no room for both, only the second line is seen, which names the place.
  address: {
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "flex-end",
    height: 26,
    columnGap: 4,
    overflow: "hidden",
  },
  deliverTo: { fontSize: 14, lineHeight: 26 },
  place: { flexDirection: "row", alignItems: "center", maxWidth: "100%" },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 26, fontWeight: "bold" },
  arrow: { width: 14, height: 14, marginStart: 4 },
  getItInStyle: { marginStart: 0, textAlign: "right" },
  estimate: { fontSize: 16, fontStyle: "italic", color: "#C9302E" },
  instantEta: { paddingHorizontal: 8, borderRadius: 8, backgroundColor: "$whiteColor" },
});
