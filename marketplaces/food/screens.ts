import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { FoodLocationDisabledScreenProps } from "./location/FoodLocationDisabledScreen";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodEnableLocationScreen: object;
    FoodLocationDisabledScreen: ParamsOf<FoodLocationDisabledScreenProps>;
    FoodSearchScreen: object;
  }
}

export const screens: Screens = {
  FoodEnableLocationScreen: {
    load: () => import("./location/FoodEnableLocationScreen"),
    marketplace: "food",
  },
  FoodLocationDisabledScreen: {
    load: () => import("./location/FoodLocationDisabledScreen"),
    marketplace: "food",
  },
  FoodSearchScreen: {
    load: () => import("./search/FoodSearchScreen"),
    header: HeaderTypes.NONE,
    marketplace: "food",
  },
};
