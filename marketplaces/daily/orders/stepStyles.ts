import { StyleSheet } from "../../../src/theme/StyleSheet";

/** Of the steps in which an order is cut or complained about. */
export const stepStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  /** The last row can be scrolled clear of the button. */
  content: { paddingBottom: "$safeAreaBottomSpacing + $edgeSpacing + 80" },
  description: {
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 14,
    fontSize: 14,
    lineHeight: 20,
    color: "$groceryShuttleGray",
  },
  title: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 20,
    paddingBottom: 6,
    fontSize: 16,
    fontWeight: "bold",
  },
  padded: { paddingHorizontal: "$edgeSpacing" },
});
