/*
 * Gives the list screen and its sheet their looks in a default and a money set with the same keys,
 * differing in sheet colour and top padding.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

const screen = { flex: 1 } as const;

export const styles = StyleSheet.create({
  screen,
  sheet: { paddingTop: () => (Marketplace.isInstant() ? 0 : 20), backgroundColor: "$whiteColor" },
});

export const moneyStyles = MoneyStyleSheet.create({
  screen,
  sheet: { paddingTop: 20, backgroundColor: "#E6E6E6" },
});
