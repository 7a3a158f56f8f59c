/*
 * Gets the tracking data of one order, whose number ends the path; nothing is cached or caught
 * here.
 */
import { toPath } from "../../src/api/toPath";
import { type FoodAnswer, foodOrdering, getFood } from "./FoodApi";
import type { FoodOrderTrackingData } from "./tracking/FoodOrderTrackingData";

export const FoodOrderTrackingService = {
  getOrderTracking: (orderNr: string) =>
    getFood<FoodAnswer<FoodOrderTrackingData>>(`${foodOrdering}/order/tracking${toPath`/${orderNr}`}`),
};
