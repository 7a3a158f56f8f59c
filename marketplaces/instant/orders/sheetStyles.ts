import { StyleSheet } from "../../../src/theme/StyleSheet";

/** Of the sheets around an order. */
export const sheetStyles = StyleSheet.create({
  content: {
    gap: 14,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  heading: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 15, lineHeight: 21, color: "$instantGrayColor" },
  button: { minHeight: 48, borderRadius: 10 },
});
