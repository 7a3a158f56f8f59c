/*
 * Holds one style sheet for each place an estimate can stand in, with entries for p, b and
 * highlight, built from a few shared pieces. DeliveryText picks one of them by place, riders and
 * membership.
 */
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/**
 * Read once, when the module loads. It is spread first in the entries below, so that what follows
 * it wins.
 */
const semibold = ThemeManager.styles.semiboldTextStyle();
/**
 * Sets no colour, so that each sheet can add its own.
 */
const onPage = { fontSize: 14, lineHeight: 20 } as const;
const strong = { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" } as const;
const spacing = { lineHeight: 4 } as const;

/** How the mark-up of an estimate looks in each of its places. */
export const deliveryEstimateTextStyle = StyleSheet.create({
  p: { fontSize: 14 },
  b: { fontSize: 14 },
  highlight: { fontSize: 14 },
});

/**
 * The same object, not a copy: a change to the general sheet changes the cart as well.
 */
export const cartDeliveryEstimateTextStyle = deliveryEstimateTextStyle;

export const pdpStandardDeliveryEstimateTextStyle = StyleSheet.create({
  p: onPage,
  b: strong,
  highlight: { ...semibold, fontSize: 14, color: "$charcoalGreyColor" },
});

/** What members get. */
export const pdpVipDeliveryEstimateTextStyle = StyleSheet.create({
  p: { ...semibold, ...onPage, color: "$charcoalGreyColor" },
  b: strong,
  highlight: { ...semibold, fontSize: 14, color: "$charcoalGreyColor" },
  spacing,
});

/** What others get, above what they would get as members. */
export const pdpMutedDeliveryEstimateTextStyle = StyleSheet.create({
  p: { ...semibold, ...onPage, color: "$zarnGrey1" },
  b: { ...semibold, fontSize: 14, color: "$zarnGrey1" },
  highlight: { ...semibold, fontSize: 14, color: "$zarnGrey1" },
});

/**
 * Set larger than the other sheets, at 18 against 14, for both p and highlight.
 */
export const pdpDartexDeliveryEstimateTextStyle = StyleSheet.create({
  p: { fontSize: 18, lineHeight: 20, fontWeight: "bold", fontStyle: "italic", color: "$charcoalGreyColor" },
  b: { ...semibold, color: "$charcoalGreyColor" },
  highlight: { fontSize: 18, fontWeight: "bold", fontStyle: "italic", color: "$charcoalGreyColor" },
  spacing,
});
