import type { FoodSessionItemRequest } from "./FoodCheckoutSessionData";

export interface FoodPastOrderItem extends FoodSessionItemRequest {
  /** Of one. */
  price?: number;
  isOos?: boolean;
  /** Its options are no longer on the menu. */
  isIncompatible?: boolean;
}

/** An order that the customer can have again. */
export interface FoodPastOrderData {
  title?: string;
  items?: readonly FoodPastOrderItem[];
  orderTotal?: number;
  placedAt?: string;
  /** Some of its dishes are no longer sold. */
  hasMissingItems?: boolean;
  itemPricesChanged?: boolean;
}
