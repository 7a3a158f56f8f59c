/*
 * Styles the dimmed layer, the card of delivery options and the options in their plain and
 * selected looks.
 */
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * The top of the place comes from the screen, which knows the button's offset. Options have a
 * transparent border of the same width as the selected one, so selecting moves nothing.
 */
export const styles = StyleSheet.create({
  layer: { flex: 1 },
  dim: { ...fill, backgroundColor: "rgba(37, 40, 52, 0.5)" },
  place: { position: "absolute", start: "$edgeSpacing", end: "$edgeSpacing" },
  card: {
    gap: 10,
    marginTop: 4,
    padding: 15,
    borderRadius: 8,
    borderTopStartRadius: 0,
    backgroundColor: "$whiteColor",
  },
  clear: { alignSelf: "flex-end", minWidth: 0 },
  clearText: { fontSize: 13, fontWeight: "bold", color: "$grayColor" },
  clearTextOn: { color: "$blueColor" },
  option: {
    padding: 12,
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: 8,
    backgroundColor: "$lightGrayColor",
  },
  selectedOption: { borderColor: "$blueColor", backgroundColor: "$whiteColor" },
  name: { fontWeight: "bold" },
  description: { marginTop: 2, fontSize: 13, color: "$steelColor" },
});
