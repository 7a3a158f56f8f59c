/*
 * Makes the offers sheet known to navigation: its parameters as types, and its code through an
 * `import()` that runs when `load` is called.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodAvailableOffersScreenProps } from "./FoodAvailableOffersScreen";

/**
 * Merges into the shared interface, under the same name as the entry below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodAvailableOffersScreen: ParamsOf<FoodAvailableOffersScreenProps>;
  }
}

export const screens: Screens = {
  FoodAvailableOffersScreen: { load: () => import("./FoodAvailableOffersScreen"), marketplace: "food" },
};
