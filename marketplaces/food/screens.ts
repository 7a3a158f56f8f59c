import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { Screens } from "../../src/navigation/screens";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodSearchScreen: object;
  }
}

export const screens: Screens = {
  FoodSearchScreen: {
    load: () => import("./search/FoodSearchScreen"),
    header: HeaderTypes.NONE,
    marketplace: "food",
  },
};
