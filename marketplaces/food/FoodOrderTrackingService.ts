import { toPath } from "../../src/api/toPath";
import { foodOrdering, getFood } from "./FoodApi";

export const FoodOrderTrackingService = {
  getOrderTracking: (orderNr: string) => getFood(`${foodOrdering}/order/tracking${toPath`/${orderNr}`}`),
};
