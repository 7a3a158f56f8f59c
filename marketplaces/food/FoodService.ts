import { type FoodAnswer, foodOrdering, postFood } from "./FoodApi";
import type { FoodDeliveryType } from "./FoodCheckoutSessionData";
import type { FoodRestaurantData } from "./FoodRestaurantData";

interface OutletRequest {
  outletCode: string;
  deliveryType: FoodDeliveryType;
  /** Null for as soon as possible. */
  scheduleAt?: string | null;
}

const details = `${foodOrdering}/consumer/restaurant/outlet/details`;

export const FoodService = {
  /** For the address that the customer has selected. */
  getRestaurant: (body: OutletRequest & { addressCode?: string; addressKey?: string }) =>
    postFood<FoodAnswer<FoodRestaurantData>>(details, body),
  /** For a place on the map. */
  getRestaurantGuest: (body: OutletRequest & { addressLat?: number; addressLng?: number }) =>
    postFood<FoodAnswer<FoodRestaurantData>>(`${details}/guest`, body),
};
