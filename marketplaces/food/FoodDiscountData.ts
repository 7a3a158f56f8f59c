import type { BuyXGetY } from "./FoodMenuData";

/** An offer of a restaurant. The texts have mark-up. */
export interface FoodDiscountData {
  discountCode?: string;
  /** One of `FoodDiscountType`. */
  discountType?: string;
  /** Some answers name the kind here. */
  type?: string;
  /** Holds without a code. */
  isAutoapplied?: boolean;
  isFlashDeal?: boolean;
  /** What its ticket says. */
  generated?: { couponMessage1?: string; couponMessage2?: string; couponMessage3?: string };
  displayMessage?: string;
  displayMessageDetails?: readonly string[];
  /** What it is called in a word or two, and in a sentence. */
  shortDisplayMessage?: string;
  displayMessageDetailed?: string;
  /** The bank whose cards it is for. */
  bankInfo?: { logoImage?: string };
  couponCode?: string;
  /** `xSet` has the dishes that count, by menu. */
  configs?: BuyXGetY & { xSet?: Readonly<Record<string, readonly string[]>> };
}
