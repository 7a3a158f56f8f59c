/*
 * Styles shared by the history screen, its tabs, its rows and the states of its lists. Rows and
 * separators keep the same edge spacing as the tabs, so everything lines up.
 */
import { fill } from "../../../src/theme/fill";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * A tab's frame is visible only as the padding of 1 around its filling, and the inner radius is
 * smaller by that 1: 12 - 1 = 11. The icon's place is a circle because its radius of 20 is half
 * its size of 40. In a row, `texts` needs at least 90 times the text scale, so 90 at a scale of 1
 * and 180 at 2. When that, the gap of 10 and the figures no longer fit side by side, the figures
 * wrap, and their automatic start margin keeps them at the far edge.
 */
export const styles = MoneyStyleSheet.create({
  screen: { flex: 1, backgroundColor: "$moneyBackground" },
  ground: fill,
  guest: { padding: "$edgeSpacing" },
  panel: {
    flex: 1,
    gap: 8,
    marginTop: 8,
    paddingTop: "$edgeSpacing",
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: "$whiteColor",
  },
  filters: { flexDirection: "row", gap: 10, paddingHorizontal: "$edgeSpacing" },
  filter: { flex: 1 },
  frame: { height: 44, padding: 1, borderRadius: 12 },
  fill: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 11,
    backgroundColor: "$whiteColor",
  },
  filterText: { fontSize: 14, fontWeight: "600", color: "$charcoalGreyColor" },
  activeText: { color: "$moneyTextBlue" },

  row: { flexDirection: "row", alignItems: "center", gap: 10, padding: "$edgeSpacing" },
  iconPlace: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: "$moneyBackground",
  },
  icon: { width: 20, height: 20 },
  // Large letters put the amount beneath the names.
  facts: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 10 },
  texts: { flex: 1, minWidth: "90 * $textScale", gap: 2 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: "$charcoalGreyColor" },
  subtitle: { fontSize: 13, lineHeight: 18, color: "$charcoalGreyColor" },
  date: { fontSize: 12, lineHeight: 16, color: "$moneyPlaceholder" },
  figures: { marginStart: "auto", alignItems: "flex-end", gap: 2 },
  amount: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: "$charcoalGreyColor" },
  status: { fontSize: 12, lineHeight: 16, fontWeight: "600" },
  chevron: { width: 16, height: 16 },
  separator: { height: 1, marginHorizontal: "$edgeSpacing", backgroundColor: "$borderColor" },

  placeholders: { alignItems: "center", gap: 12, paddingVertical: 12 },
  placeholder: { borderRadius: 10 },
  failure: { paddingTop: 60 },
  empty: { alignItems: "center", gap: 16, paddingTop: 80 },
  emptyImage: { width: 130, height: 130 },
  emptyTitle: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
});
