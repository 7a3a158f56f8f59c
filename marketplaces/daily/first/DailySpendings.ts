/** From so much spending on there is a reward. */
export interface SpendingTier {
  credits?: number | string;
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

/** A month's groceries, order by order. */
export interface MonthStatement {
  month?: string;
  year?: number | string;
  spending?: number | string;
  numOrders?: number;
  /** `displayDate` is shown as it comes. */
  orders?: readonly ({ orderNr?: string; displayDate?: string; spending?: number | string } | null)[] | null;
}

export interface DailySpendings {
  currentMonth?: MonthSpending | null;
  /** The newest first. */
  monthlySpendings?: readonly MonthStatement[] | null;
}
