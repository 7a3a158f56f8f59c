/*
 * Registers the two category screens with the navigation. The types are merged into the shared
 * parameter list, while the dynamic imports put off loading a screen's code until its `load` is
 * called.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { GroceryCategoriesOverlayScreenProps } from "./GroceryCategoriesOverlayScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyCategoriesScreen: object;
    GroceryCategoriesOverlayScreen: ParamsOf<GroceryCategoriesOverlayScreenProps>;
  }
}

const marketplace = "daily";

export const screens: Screens = {
  DailyCategoriesScreen: { load: () => import("./DailyCategoriesScreen"), marketplace },
  GroceryCategoriesOverlayScreen: { load: () => import("./GroceryCategoriesOverlayScreen"), marketplace },
};
