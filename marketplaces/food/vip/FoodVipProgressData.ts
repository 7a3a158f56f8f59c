/** How near the membership's next benefit is. */
export interface FoodVipProgressData {
  /** With mark-up. */
  message?: string;
  /** From 0 to 1. */
  progress?: number;
}
