/*
 * Styles shared by the ticker and by lookOf, which picks the ones that depend on the place.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * Order matters where they are combined: outlined and banner come after box and bring its corners
 * from 16 down to 8, and disc comes after busy to make the loader's place a circle 22 wide.
 */
export const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderRadius: 16,
    backgroundColor: "$whiteColor",
  },
  outlined: { borderWidth: 1, borderRadius: 8, borderColor: "$instantCTAColor" },
  banner: { borderRadius: 8 },
  shadow: { elevation: 3, boxShadow: "0 1px 5px rgba(32, 26, 64, 0.22)" },
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 4 },
  alone: { flexGrow: 1 },
  faded: { opacity: 0.4 },
  text: { fontSize: 13, fontWeight: "bold" },
  quantity: { minWidth: 18, fontSize: 13, fontWeight: "bold", textAlign: "center" },
  large: { minWidth: 28, fontSize: 16 },
  busy: { minWidth: 18, alignItems: "center" },
  disc: {
    width: 22,
    height: 22,
    justifyContent: "center",
    borderRadius: 11,
    backgroundColor: "$instantCTAColor",
  },
});
