/*
 * Styles a price block whose discount changes its look with the marketplace: a filled, rounded
 * badge where isDaily holds, plain coloured text elsewhere.
 */
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";

const isDaily = () => Marketplace.isDaily();

export const styles = StyleSheet.create({
  block: { paddingTop: 12, paddingHorizontal: "$edgeSpacing", gap: 8 },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  prices: { flex: 1 },
  salePrice: { fontSize: 18, fontWeight: "bold" },
  saleCurrency: { fontSize: 16, fontWeight: "bold" },
  price: { fontSize: 16, color: "$grayColor" },
  discount: {
    // Handed over as functions, like the four below, so the marketplace isn't read while this
    // object is being built.
    fontSize: () => (isDaily() ? 12 : 16),
    fontWeight: () => (isDaily() ? "bold" : "600"),
    color: () => (isDaily() ? "$whiteColor" : "$zarnSystemGreen"),
    backgroundColor: () => (isDaily() ? "$redColor" : "transparent"),
    borderRadius: () => (isDaily() ? 10 : 0),
  },
});
