export type MarketplaceKey = "zarn" | "daily" | "food" | "zarninstant" | "money" | "rerududire";

/** The marketplace that a screen belongs to, which need not be the selected one. */
export interface MarketplaceContext {
  isZarn(): boolean;
  isInstant(): boolean;
  isFood(): boolean;
  isMoney(): boolean;
  isGrocery(): boolean;
  isHastio(): boolean;
  currentMarketplace: MarketplaceKey | "";
}
