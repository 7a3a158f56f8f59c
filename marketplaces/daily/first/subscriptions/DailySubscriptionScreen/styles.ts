/*
 * Holds the looks of the subscription form's sheet, its loading and failure heights, and the
 * discount badge.
 */
import { SafeArea } from "../../../../../src/device/SafeArea";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/**
 * The sheet's overflow has to stay visible, because the badge sits at top: -20 and would be cut
 * off otherwise.
 */
export const styles = StyleSheet.create({
  sheet: {
    overflow: "visible",
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 6,
    // A function, so that safe area and theme are asked when it is called and not while the module
    // loads; without a required safe area it gives 15.
    paddingBottom: () => (SafeArea.isRequired() ? ThemeManager.metrics.safeAreaBottomSpacing() : 15),
  },
  loading: { minHeight: 400 },
  failure: { height: 500 },
  /** Lies over the sheet's upper edge. */
  top: {
    position: "absolute",
    top: -20,
    alignSelf: "center",
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: "$dailyFlameOrangeColor",
  },
  quietTop: { backgroundColor: "$grayColor" },
  topText: { fontSize: 13, lineHeight: 28, fontWeight: "bold", color: "$whiteColor" },
  content: { paddingBottom: 4 },
});
