/*
 * Holds the looks of the header, its countdown and its links, with some sizes and spacing that
 * vary by marketplace. `HeaderLink` reads `color` straight from the link text styles to tint its
 * arrow, so each of those has to name one.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `as const` keeps the literal types, which the style types ask for; a plain `string` would not
 * fit `flexDirection` where this is spread.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;

export const styles = StyleSheet.create({
  header: {
    ...row,
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: () => (Marketplace.isFood() ? 0 : 8),
    // Top and bottom add up to 16 in both cases, 0 and 16 for food, 8 and 8 elsewhere, so only the
    // place of the content shifts.
    paddingBottom: () => (Marketplace.isFood() ? 16 : 8),
  },
  texts: { flex: 1, gap: 2 },
  titleRow: { ...row, flexWrap: "wrap", gap: 8 },
  title: {
    fontSize: () => (Marketplace.isInstant() ? 16 : 18),
    fontWeight: "bold",
    color: "$blackColor",
    flexShrink: 1,
  },
  subtitle: { fontSize: 13, color: "$steelColor" },
  scrollArrow: { width: 18, height: 18 },

  countdown: {
    ...row,
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: "$instantDisabledButtonColor",
  },
  clock: { width: 14, height: 14 },
  // Figures of a time run from left to right in every language.
  timeLeft: { fontSize: 12, fontWeight: "bold", fontVariant: ["tabular-nums"], writingDirection: "ltr" },

  linkBox: {
    paddingHorizontal: 8,
    paddingVertical: 5,
    backgroundColor: "$whiteColor",
    borderRadius: () => (Marketplace.isDaily() ? 5 : 0),
  },
  link: { fontSize: 11, fontWeight: "bold", color: "$accentColor" },
  dealsLinkBox: {
    ...row,
    gap: 2,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 4,
    backgroundColor: "$accentColor",
  },
  dealsLink: { fontSize: 11, fontWeight: "bold", color: "$whiteColor" },
  plainLink: { ...row, gap: 2 },
  foodLink: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
  instantLink: {
    fontSize: 13,
    color: "$instantCTAColor",
    textDecorationLine: "underline",
    textDecorationColor: "$instantDarkRedColor",
  },
  linkArrow: { width: 12, height: 12 },
});
