/*
 * Lays out the return card as white blocks, with a gap below each card through which the screen's
 * background shows.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * heading serves both the top block and the reason row: its flex of 1 takes the free width and so
 * pushes the mail button or the arrow to the far edge.
 */
export const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  header: { flexDirection: "row", padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  heading: { flex: 1, gap: 4 },
  number: { fontSize: 15, fontWeight: "700" },
  date: { fontSize: 13, color: "$steelColor" },
  mail: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  product: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: "$borderColor" },
  reasonRow: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  /** Beneath the row's own button, so that neither stands within the other. */
  wholeRow: fill,
  reasonTitle: { fontSize: 13, color: "$steelColor" },
  reason: { fontSize: 15, lineHeight: 21 },
  status: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 6, marginTop: 4 },
  info: { width: 20, height: 20 },
  arrow: { width: 16, height: 16 },
});
