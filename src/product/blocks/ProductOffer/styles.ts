/*
 * Holds the looks of the offer card, most of them as layers that the card combines by state.
 */
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/**
 * Later layers win, so the order in the card's style lists matters: disabled has to follow
 * cartButton to replace its background, and disabledText has to follow cartText. The layer locked
 * changes only the opacity, so it can be combined with either background.
 */
export const styles = StyleSheet.create({
  card: { ...ThemeManager.styles.shadow2(), marginBottom: 10, backgroundColor: "$whiteColor" },
  upper: { padding: "$edgeSpacing", gap: 8 },
  selected: {
    // A function, so the marketplace is asked when the style is worked out and not while this
    // module loads.
    backgroundColor: () => (Marketplace.isDaily() ? "$lightGreenColor" : "$lightOrangeColor"),
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  prices: { flex: 1 },
  selection: { width: 24, height: 24 },
  discount: { fontWeight: "bold" },
  delivery: { marginEnd: 50 },
  link: { alignSelf: "flex-start", minWidth: 0 },
  linkText: { color: "$accentColor" },
  details: { padding: "$edgeSpacing", paddingTop: 4, backgroundColor: "$lightGrayColor" },
  buttons: { flexDirection: "row" },
  button: {
    flex: 1,
    flexDirection: "row",
    gap: 6,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  },
  viewButton: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: "$borderColor" },
  viewText: { fontSize: 12, fontWeight: "bold", color: "$steelColor" },
  cartButton: { backgroundColor: "$accentColor" },
  cartText: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },
  tick: { width: 14, height: 14, tintColor: "$whiteColor" },
  locked: { opacity: 0.7 },
  disabled: { backgroundColor: "#F0F1F4" },
  disabledText: { color: "#CBCFD7" },
});
