import type { FoodCreateSessionRequest } from "./FoodCheckoutService";
import type { FoodDeliveryType } from "./FoodCheckoutSessionData";
import type { FoodRestaurantData } from "./FoodRestaurantData";
import { FoodCheckoutService } from "./FoodServices";
import { getPlace } from "./restaurant/sessionCode";

/** Where a new basket is, and how and when its food is wanted. */
export interface BasketOrigin {
  restaurant: FoodRestaurantData;
  outletCode?: string;
  deliveryType?: FoodDeliveryType;
  scheduleAt?: string | null;
}

/** A basket starts with the first dishes, or with what a guest had. */
export const createBasket = (
  { restaurant, outletCode = restaurant.outletCode, deliveryType, scheduleAt }: BasketOrigin,
  content: Pick<FoodCreateSessionRequest, "items" | "guestCheckoutSessionCode">,
) =>
  FoodCheckoutService.createCheckoutSession({
    menuCode: restaurant.menu?.menuCode,
    menuVersion: restaurant.menu?.version,
    outletCode,
    ...content,
    ...getPlace(),
    deliveryType,
    scheduleAt,
  });
