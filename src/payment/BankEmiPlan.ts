export interface BankEmiPlan {
  plan?: string;
  /** Months. */
  tenure?: string | number;
  interestPercentage?: number;
  /** The bank asks a share of the price, or else an amount. */
  bankProcessingFeePercentage?: number;
  bankProcessingFeeFlat?: number;
  termsAndConditionsURL?: string;
}

/** A bank that divides what its cards pay. */
export interface BankEmiPlanGroup {
  bankName: string;
  bankLogo?: string;
  /** In the shop's currency. */
  minimumOrder?: number;
  bankEmiPlans?: readonly (BankEmiPlan | null)[] | null;
}
