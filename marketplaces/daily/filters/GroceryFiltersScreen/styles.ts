/*
 * Styles of the filter sheet, which takes nine tenths of the screen's height and has a ruled
 * header above the list and a padded footer below it for the apply button.
 */
import { SafeArea } from "../../../../src/device/SafeArea";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export const styles = StyleSheet.create({
  sheet: { height: "0.9 * $screenHeight", borderTopStartRadius: 14, borderTopEndRadius: 14 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  clearAll: { textDecorationLine: "underline" },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold", textAlign: "center" },
  footer: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
    // Where a safe area is required, its bottom spacing less 14; elsewhere a flat 12.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing - 14" : 12),
  },
  apply: { minHeight: 45 },
});
