/*
 * Styles for a centred column of store cards, each a row with a logo, a name and an arrow over a
 * banner that fills it. Header and card have the same width, so their edges line up: on a screen
 * 360 wide both are 330.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  list: { gap: 10, paddingBottom: 10, alignItems: "center" },
  header: {
    width: "$screenWidth - 30",
    paddingVertical: 10,
    fontSize: 13,
    fontWeight: "bold",
    color: "$steelColor",
  },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    width: "$screenWidth - 30",
    minHeight: 120,
    marginBottom: 10,
    paddingHorizontal: 16,
    overflow: "hidden",
    borderRadius: 4,
    backgroundColor: "$lightBlueColor",
  },
  banner: fill,
  logo: { width: 48, height: 48, borderRadius: 24, backgroundColor: "$whiteColor" },
  name: { flex: 1, fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  arrow: { width: 18, height: 18 },
  loader: { position: "absolute", bottom: 16, start: 0, end: 0, alignItems: "center" },
});
