import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodDiscountDetailsScreenProps } from "../discounts/FoodDiscountDetailsScreen";
import type { FoodRestaurantDetailsScreenProps } from "./FoodRestaurantDetailsScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodDiscountDetailsScreen: ParamsOf<FoodDiscountDetailsScreenProps>;
    FoodRestaurantDetailsScreen: ParamsOf<FoodRestaurantDetailsScreenProps>;
  }
}

export const screens: Screens = {
  FoodDiscountDetailsScreen: {
    load: () => import("../discounts/FoodDiscountDetailsScreen"),
    marketplace: "food",
  },
  FoodRestaurantDetailsScreen: { load: () => import("./FoodRestaurantDetailsScreen"), marketplace: "food" },
};
