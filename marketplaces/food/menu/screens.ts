import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodDeliveryInfoScreenProps } from "./FoodDeliveryInfoScreen";
import type { FoodMenuCategoriesTabsScreenProps } from "./FoodMenuCategoriesTabsScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodDeliveryInfoScreen: ParamsOf<FoodDeliveryInfoScreenProps>;
    FoodMenuCategoriesTabsScreen: ParamsOf<FoodMenuCategoriesTabsScreenProps>;
  }
}

export const screens: Screens = {
  FoodDeliveryInfoScreen: { load: () => import("./FoodDeliveryInfoScreen"), marketplace: "food" },
  FoodMenuCategoriesTabsScreen: { load: () => import("./FoodMenuCategoriesTabsScreen"), marketplace: "food" },
};
