/*
 * Holds the two style sets that Button picks from by marketplace; their entries differ only in the
 * corners, which are square in the money set.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { Marketplace } from "../../marketplace/Marketplace";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

const shared = {
  hidden: { opacity: 0 },
  loader: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
  },
} as const;

const container = { minWidth: 60, alignItems: "center", justifyContent: "center" } as const;

/**
 * Instant is asked first and gives 4, daily gives 5, and everything else gets square corners.
 */
export const cornerRadius = () => (Marketplace.isInstant() ? 4 : Marketplace.isDaily() ? 5 : 0);

export const styles = StyleSheet.create({
  ...shared,
  container: { ...container, borderRadius: cornerRadius },
});

export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  container: { ...container, borderRadius: 0 },
});
