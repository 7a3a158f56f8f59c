/*
 * Holds two style sheets with the same keys, between which ListItem chooses by marketplace. They
 * share the row's layout and differ in font size and end text.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

const shared = {
  row: { flexDirection: "row", alignItems: "center", height: "$listItemHeight" },
  disabledRow: { opacity: 0.3 },
  selectedText: { fontWeight: "bold" },
  disabledText: { color: "$steelColor" },
  mark: { width: 22, height: 22 },
} as const;
/**
 * Stands apart from shared because each sheet adds its own fontSize to it.
 */
const text = { flex: 1, marginEnd: 10, lineHeight: 20 } as const;

export const styles = StyleSheet.create({
  ...shared,
  text: { ...text, fontSize: () => (Marketplace.isFood() ? ThemeManager.metrics.appFontSubhead() : 14) },
  endText: { color: "$grayColor" },
});

export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  text: { ...text, fontSize: 14 },
  endText: { color: "black", fontWeight: "600" },
});
