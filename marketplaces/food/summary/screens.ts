/*
 * Registers the sheet for one line of an order under its screen name, with its props typed for
 * navigation, and imports its code only when load is called.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodOrderItemCustomizeScreenProps } from "./FoodOrderItemCustomizeScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodOrderItemCustomizeScreen: ParamsOf<FoodOrderItemCustomizeScreenProps>;
  }
}

export const screens: Screens = {
  FoodOrderItemCustomizeScreen: {
    load: () => import("./FoodOrderItemCustomizeScreen"),
    marketplace: "food",
  },
};
