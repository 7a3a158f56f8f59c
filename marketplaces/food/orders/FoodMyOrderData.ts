import type { FoodDeliveryType } from "../FoodCheckoutSessionData";
/** An order as the customer's list shows it. */
export interface FoodMyOrderData {
  orderNr: string;
  createdAt?: string;
  /** Of which only the number counts. */
  items?: readonly object[];
  orderTotal?: number;
  /** One of `FoodMyOrderListStatuses`. */
  orderStatusCode?: string;
  deliveryType?: FoodDeliveryType;
  outletInfo?: FoodOutletInfo;
}

export interface FoodOutletInfo {
  outletCode?: string;
  name?: string;
  /** A key of the picture service. */
  logoImage?: string;
}
