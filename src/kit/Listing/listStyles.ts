/*
 * Holds the looks of both lists to choose from, in a default set and a money set built on the same
 * shared part. Values that depend on the marketplace or the safe area are mostly written as
 * functions, so they are worked out when called and not when the module loads.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { SafeArea } from "../../device/SafeArea";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Returns a function, so the marketplace is asked when the style is resolved: onFood(14, 0) later
 * yields 14 on food and 0 elsewhere.
 */
const onFood = (food: number, others: number) => () => (Marketplace.isFood() ? food : others);

const shared = {
  sheet: { flex: -1, backgroundColor: "transparent" },
  upper: { flex: 1, padding: "$edgeSpacing", paddingBottom: 0 },
  shrinking: { flex: -1 },
  /** The last row comes to stand above the home indicator. */
  rowsToEdge: { paddingBottom: "$safeAreaBottomSpacing" },
  lower: { padding: "$edgeSpacing" },
  pushedDown: { marginTop: "auto" },
  heading: { fontWeight: "bold", marginVertical: 20 },
  title: { fontSize: "$instantHeading", fontWeight: "bold" },
  empty: { fontSize: 13, color: "$grayColor" },
  bar: { backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow(0.3), shadowRadius: 3 },
  buttons: { flexDirection: "row" },
  clearText: { fontSize: "$appFontBody", color: "$accentColor" },
  fill: { flex: 1 },
} as const;

const cell = {
  flexGrow: 1,
  flexShrink: 1,
  overflow: "hidden",
  // The surrounding lower area already pads by the edge spacing, so that part is taken off the
  // safe area: an inset of 34 with a spacing of 16 leaves a margin of 18.
  marginBottom: () => (SafeArea.isRequired() ? SafeArea.getBottom() - ThemeManager.metrics.edgeSpacing() : 0),
} as const;

export const styles = StyleSheet.create({
  ...shared,
  search: { marginBottom: 15 },
  headingSize: { fontSize: () => (Marketplace.isInstant() ? "$instantHeading" : "$appFontCallout") },
  cell: { ...cell, borderRadius: onFood(14, 0) },
  clearCell: { flexGrow: 0, flexBasis: "0.35 * $screenWidth" },
  applyCell: { flexBasis: () => (Marketplace.isFood() ? "0.56 * $screenWidth" : "auto") },
});

/**
 * Repeats each key of the default set, with empty clearCell and applyCell, because Listing reads
 * the same names from whichever set it gets.
 */
export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  search: { marginBottom: 15, borderColor: "#B7BDC5" },
  headingSize: { fontSize: 14 },
  cell: { ...cell, borderRadius: 0 },
  clearCell: {},
  applyCell: {},
});

export type ListStyles = typeof styles;
