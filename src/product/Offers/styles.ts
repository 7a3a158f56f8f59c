/*
 * Styles for the row about other offers. What differs between marketplaces is given as a function,
 * the rest as plain values.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * A function too, so that every style asks anew; a constant would keep the answer from the time of
 * import.
 */
const isDaily = () => Marketplace.isDaily();

export const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: "$edgeSpacing",
    borderStartWidth: () => (Marketplace.isZarn() ? 0 : 1),
    borderColor: "$borderColor",
  },
  badge: {
    // In daily, 6 on each side of an icon of 28 makes 40, so the radius of 20 gives a full circle.
    // Elsewhere the badge is transparent and its shape isn't seen.
    padding: () => (isDaily() ? 6 : 0),
    borderRadius: 20,
    backgroundColor: () => (isDaily() ? "$lightGrayColor" : "transparent"),
  },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: 2 },
  text: {
    fontSize: () => (isDaily() ? 13 : 14),
    color: () => (isDaily() ? "$grayColor" : "$charcoalGreyColor"),
  },
  price: { fontSize: () => (isDaily() ? 11 : "$increasedBaseFont"), fontWeight: "bold" },
  button: {
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: () => (isDaily() ? 30 : 0),
  },
  buttonText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
