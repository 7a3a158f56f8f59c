import type { FoodDeliveryType, FoodSessionItemRequest } from "../FoodCheckoutSessionData";
import type { FoodRestaurantData } from "../FoodRestaurantData";
import { FoodCheckoutService } from "../FoodServices";
import { getPlace } from "../restaurant/sessionCode";

/** Where a new basket is, and how and when its food is wanted. */
export interface BasketOrigin {
  restaurant: FoodRestaurantData;
  outletCode?: string;
  deliveryType?: FoodDeliveryType;
  scheduleAt?: string | null;
}

/** The first dishes make a new basket. */
export const createBasket = (
  { restaurant, outletCode = restaurant.outletCode, deliveryType, scheduleAt }: BasketOrigin,
  items: readonly FoodSessionItemRequest[],
) =>
  FoodCheckoutService.createCheckoutSession({
    menuCode: restaurant.menu?.menuCode,
    menuVersion: restaurant.menu?.version,
    outletCode,
    items,
    ...getPlace(),
    deliveryType,
    scheduleAt,
  });
