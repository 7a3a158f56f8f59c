import type { BuyAgainItem } from "../product/InstantBuyAgainProduct";

/** In litres and kilograms. */
export interface Volumetrics {
  volume: number;
  weight: number;
}

export interface PreviousOrderItem extends BuyAgainItem, Partial<Volumetrics> {}

/** What an earlier order had, with how much of it the cart holds, and what one rider can carry. */
export interface BuyAgainPage {
  /** Each with the size of one. */
  previousOrderItems?: readonly PreviousOrderItem[];
  /** All that is in the cart, also what the order didn't have. */
  cartVolumetrics?: Volumetrics;
  /** The most that a rider takes. */
  maxCartLimits?: Volumetrics;
  /** From here on the customer has a look first. */
  bulkyCartLimits?: Volumetrics;
  /** A title, and what is said of a cart that is light, heavy, or too much. */
  reviewText?: { title?: string; success?: string; information?: string; alert?: string };
  ctaText?: { belowThreshold?: string; overThreshold?: string; overThresholdMessage?: string };
}
