import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodCheckoutScreenProps } from "./FoodCheckoutScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodCheckoutScreen: ParamsOf<FoodCheckoutScreenProps>;
  }
}

export const screens: Screens = {
  FoodCheckoutScreen: { load: () => import("./FoodCheckoutScreen"), marketplace: "food" },
};
