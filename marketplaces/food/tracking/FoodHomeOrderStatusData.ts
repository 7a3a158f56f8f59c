import type { FoodOrderRatingData } from "../FoodOrderRatingData";

/** An order that the customer waits for. */
export interface FoodActiveOrderData {
  orderNr: string;
  /** One of `FoodOrderStatus`. */
  status?: string;
  title?: string;
  description?: string;
}

/** An order that the customer is asked about. */
export interface FoodTodoRatingData {
  orderNr: string;
  /** The restaurant's. */
  name?: string;
  /** A key of the picture service. */
  logoImage?: string;
  /** In UTC. */
  placedAt?: string;
  rating?: FoodOrderRatingData;
}

export interface FoodCartSummaryData {
  outletCode?: string;
  outletName?: string;
  orderSubtotal?: number;
  /** With a minus. */
  orderDiscountItem?: number;
  itemCount?: number;
}

export interface FoodAnnouncementData {
  code: string;
  imageUrl?: string;
  buttonText?: string;
  buttonUrl?: string;
}

/** What the food home says about the customer's orders. */
export interface FoodHomeOrderStatusData {
  active?: readonly FoodActiveOrderData[];
  todoRating?: readonly FoodTodoRatingData[];
  /** The unfinished basket of who has selected an address. */
  cart?: FoodCartSummaryData;
  guestCart?: FoodCartSummaryData;
  announcements?: readonly FoodAnnouncementData[];
}
