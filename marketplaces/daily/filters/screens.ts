/*
 * Registers the grocery filters screen under its name: its params are typed from the screen's own
 * props, and its module is imported when `load` is called.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { GroceryFiltersScreenProps } from "./GroceryFiltersScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryFiltersScreen: ParamsOf<GroceryFiltersScreenProps>;
  }
}

export const screens: Screens = {
  GroceryFiltersScreen: { load: () => import("./GroceryFiltersScreen"), marketplace: "daily" },
};
