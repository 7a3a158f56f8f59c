/*
 * Styles a cropping screen: a black, full-height screen, a centred room for the picture, and a row
 * of buttons in which `primary` sits inside the stretching `main`. The bands, box, lines, handles
 * and strokes are absolute but carry no offsets, so whatever renders them has to add these. Values
 * with a leading "$" are names that the theme's StyleSheet has to resolve, as React Native knows
 * no such colours or lengths.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Side of a handle's square. To centre a handle on a point, shift it by half of this, 30, both
 * ways.
 */
export const HANDLE = 60;

/**
 * Shared by `line` and `stroke`, so that they stay alike.
 */
const white = "rgba(255, 255, 255, 0.8)";

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  back: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  backIcon: { width: 24, height: 24, tintColor: "$whiteColor" },
  room: { flex: 1, alignItems: "center", justifyContent: "center", margin: "$edgeSpacing" },

  band: { position: "absolute", backgroundColor: "rgba(0, 0, 0, 0.5)" },
  box: { position: "absolute" },
  line: { position: "absolute", backgroundColor: white },
  /** Takes the drag without being seen; some phones give no touches to what has no colour at all. */
  middle: { ...fill, backgroundColor: "#000000", opacity: 0.00000001 },
  handle: { position: "absolute", width: HANDLE, height: HANDLE },
  stroke: { position: "absolute", backgroundColor: white },

  buttons: { flexDirection: "row", gap: 8, paddingHorizontal: "$edgeSpacing" },
  secondary: { width: 130, height: 50, borderRadius: 8, backgroundColor: "$lightPurpleColor" },
  secondaryText: { fontSize: 16, fontWeight: "bold", color: "$blackColor" },
  main: { flex: 1 },
  primary: { height: 50, borderRadius: 8, backgroundColor: "$accentColor" },
  primaryText: { fontSize: 16, fontWeight: "bold", color: "$ghostWhiteColor" },
  loader: { ...fill, borderRadius: 8, backgroundColor: "$lightPurpleColor" },
});
