import type { FoodOrderReview } from "./FoodOrderService";

/** What the customer thinks of an order, as the server keeps it, and what may still be said about it. */
export interface FoodOrderRatingData extends Omit<FoodOrderReview, "orderNr"> {
  /** In UTC. */
  placedAt?: string;
  foodItemSuggestionsOptions?: readonly { itemHash: string; itemName?: string }[];
  deliveryRatingMetadata?: { deliveryRatingAllowed?: boolean };
  isRateable?: boolean;
}
