/*
 * Styles the mini carousel's card, tiles and stepper. `GAP` is exported because the tile width is
 * calculated from the same number that spaces the list.
 */
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** Between two tiles. */
export const GAP = 10;

/**
 * The tint covers its parent, so it must let presses through. The card's `overflow` clips it at
 * the rounded corners.
 */
export const styles = StyleSheet.create({
  card: {
    marginHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderRadius: 5,
    overflow: "hidden",
    backgroundColor: "$whiteColor",
  },
  awaited: { height: 150, alignItems: "center", justifyContent: "center" },
  tint: { ...fill, opacity: 0.03, pointerEvents: "none" },
  header: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 12, marginBottom: 8 },
  title: { flex: 1, minWidth: "120 * $textScale", fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  link: { fontSize: 14, textDecorationLine: "underline" },
  list: { gap: GAP, paddingHorizontal: "$edgeSpacing" },
  name: { fontSize: 12, lineHeight: 16 },
  price: { fontWeight: "bold" },
  stepper: { position: "absolute", start: 0, end: 0, alignItems: "flex-start" },
});
