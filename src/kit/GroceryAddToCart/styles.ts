/*
 * Holds the stepper's looks as base styles and small overrides that the component lays over them.
 * Names with a dollar sign are theme values, left to the theme's own `StyleSheet`.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Shared, so that the folded, open and add forms have the same corners when they replace one
 * another.
 */
const corners = { borderRadius: 3 };

/**
 * Sizes of the squares are missing here because they follow from the width each tile gets. `white`
 * and `black` must come after `open` and `count` to win.
 */
export const styles = StyleSheet.create({
  button: { ...corners, alignItems: "center", justifyContent: "center" },
  box: {
    ...corners,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  open: { ...corners, flexDirection: "row", alignSelf: "flex-start", backgroundColor: "$accentColor" },
  white: { backgroundColor: "$whiteColor" },
  middle: { alignItems: "center", justifyContent: "center" },
  filled: { backgroundColor: "$accentColor" },
  add: { backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow(0.16) },
  // In a row of its own there is no picture that it has to stand out from.
  wideAdd: { minWidth: 0, borderWidth: 1, borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  addText: { fontWeight: "bold", color: "$accentColor" },
  count: { fontSize: 17, fontWeight: "bold", color: "$whiteColor" },
  black: { color: "$blackColor" },
  icon: { width: 16, height: 16 },
  whiteIcon: { tintColor: "$whiteColor" },
  blackIcon: { tintColor: "$blackColor" },
  accentIcon: { tintColor: "$accentColor" },
  dimmed: { opacity: 0.4 },
});
