import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import { FoodDateUtil } from "../FoodDateUtil";
import type { FoodRestaurantData } from "../FoodRestaurantData";

type Time = string | null | undefined;

const toTime = (scheduleAt: Time) => (scheduleAt ? FoodDateUtil.toStringNoZone(scheduleAt) : null);

/** Nothing stands for as soon as possible. */
export const isSameTime = (one: Time, other: Time): boolean => toTime(one) === toTime(other);

/** Whether a restaurant's fees and times are for the way in which a basket is wanted. */
export const isWantedAlike = (
  { deliveryType, scheduleAt }: FoodCheckoutSessionData,
  restaurant: FoodRestaurantData,
): boolean =>
  !deliveryType ||
  (deliveryType === (restaurant.deliveryType ?? "default") && isSameTime(scheduleAt, restaurant.scheduleAt));
