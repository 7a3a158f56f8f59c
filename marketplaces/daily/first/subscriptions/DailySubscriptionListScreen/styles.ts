/*
 * Holds the looks of the subscription list screen: the list itself, the line between entries, and
 * two coloured strips with icon and text.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * The flex: 1 of warningText makes long text wrap beside the 20-wide icon instead of pushing past
 * the edge.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  list: { paddingHorizontal: "$edgeSpacing", paddingBottom: 16 },
  divided: { borderTopWidth: 1, borderTopColor: "$borderColor" },
  warning: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$lightOrangeColor",
  },
  payment: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
    backgroundColor: "$lightPinkColor",
  },
  icon: { width: 20, height: 20 },
  warningText: { flex: 1, fontSize: 13, lineHeight: 19 },
});
