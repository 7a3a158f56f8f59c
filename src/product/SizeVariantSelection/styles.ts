/*
 * Holds the looks of the size block and its header. Values that differ by marketplace are
 * functions: the title is 14 where isDaily() holds and 18 elsewhere, the guide button 12 and 16.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  block: { paddingTop: () => (Marketplace.isZarn() ? 16 : 15) },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: 10,
  },
  title: { fontSize: () => (Marketplace.isDaily() ? 14 : 18), fontWeight: "600" },
  guide: { minWidth: 0, marginStart: 5 },
  guideText: {
    fontSize: () => (Marketplace.isDaily() ? 12 : 16),
    fontWeight: "bold",
    color: "$accentColor",
  },
});
