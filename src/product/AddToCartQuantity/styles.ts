/*
 * Styles a buying bar, where a quantity button stands beside a wide add button, and a panel in
 * which one of several boxes is chosen. Fixed values and "$" names stand as they are. Values that
 * depend on the marketplace are functions instead, so the marketplace is asked when they are
 * called and not while the module loads.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

const isDaily = () => Marketplace.isDaily();

export const styles = StyleSheet.create({
  bar: { backgroundColor: "$whiteColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 5,
  },

  quantityButton: {
    width: 64,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$zarnGrey3",
  },
  disabledQuantity: { opacity: 0.4 },
  quantityCaption: { fontSize: 10, color: "$steelColor" },
  quantityRow: { flexDirection: "row", alignItems: "center", gap: 4 },
  quantity: { fontSize: 16, fontWeight: "bold" },
  chevron: { width: 12, height: 12 },

  addButton: {
    flex: 1,
    // On Daily the 40 here and the margin of 5 above and below add up to 50, the same room as the
    // 50 taken elsewhere and the height of quantityButton. Change height and margin together, or
    // the row's height differs between marketplaces.
    height: () => (isDaily() ? 40 : 50),
    marginVertical: () => (isDaily() ? 5 : 0),
    paddingHorizontal: 16,
    // 20 is half of the Daily height of 40, which makes the ends half circles. A new height needs
    // a new radius.
    borderRadius: () => (isDaily() ? 20 : 0),
    backgroundColor: "$accentColor",
  },
  disabledButton: { backgroundColor: "$lightGrayColor" },
  title: { fontSize: 16, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  disabledTitle: { color: "$steelColor" },
  caption: {
    fontSize: 10,
    textAlign: "center",
    color: () => (Marketplace.isZarn() ? "$whiteColor" : "$grayColor"),
  },

  panel: { paddingTop: 12, paddingBottom: 7 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: 10,
  },
  headerTitle: { fontSize: 16, fontWeight: "600" },
  chosen: { fontWeight: "bold", color: "$orangeColor" },
  stockCaption: { fontSize: 12, color: "$steelColor" },
  close: { marginStart: "auto", padding: 6 },
  closeIcon: { width: 16, height: 16 },
  choices: { paddingStart: "$edgeSpacing" },
  box: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    marginEnd: 8,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
  },
  chosenBox: { borderColor: "$accentColor" },
  lastBox: { marginEnd: "$edgeSpacing" },
  boxText: { fontSize: 16 },
  chosenBoxText: { fontWeight: "bold", color: "$accentColor" },
});
