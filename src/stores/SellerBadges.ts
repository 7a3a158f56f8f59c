/** How the figures that speak for a seller are shown. */
export const SellerBadgesMetricTypes = Object.freeze({
  PROGRESS_BAR: "progress_bar",
  COLORED_TEXT: "colored_text",
});

/** By the figure's key; a key that isn't here is a plain badge. */
export const PdpReinforcementSellerBadges: Readonly<Record<string, string>> = Object.freeze({
  as_described_rate: SellerBadgesMetricTypes.PROGRESS_BAR,
  partner_since: SellerBadgesMetricTypes.COLORED_TEXT,
});
