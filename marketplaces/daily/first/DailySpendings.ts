/** From so much spending on there is a reward. */
export interface SpendingTier {
  credits?: number;
  targetSpending?: number | string;
}

/** What the customer has spent in a month, and what that earns. `message` has mark-up. */
export interface MonthSpending {
  month?: string;
  spending?: number | string;
  message?: string;
  /** From the lowest on. */
  tiers?: readonly (SpendingTier | null)[] | null;
  nextTier?: (SpendingTier & { isUpgradable?: boolean }) | null;
}
