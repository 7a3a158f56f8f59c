import type { FoodOrderReview } from "./FoodOrderService";

/** Something that can be said with a press. */
export interface FoodRatingPill {
  code: string;
  name?: string;
}

/** What the customer thinks of an order, as the server keeps it, and what may still be said about it. */
export interface FoodOrderRatingData extends Omit<FoodOrderReview, "orderNr"> {
  /** In UTC. */
  placedAt?: string;
  foodItemSuggestionsOptions?: readonly { itemHash: string; itemName?: string }[];
  foodPillsOptions?: readonly FoodRatingPill[];
  deliveryPillsOptions?: readonly FoodRatingPill[];
  deliveryRatingMetadata?: { deliveryRatingAllowed?: boolean; riderName?: string };
  isRateable?: boolean;
}
