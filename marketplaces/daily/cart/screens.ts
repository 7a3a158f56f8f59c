/*
 * Registers the cart's screens by name, with the parameters that each takes and how its code is
 * loaded.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { GroceryCartResolutionScreenProps } from "./GroceryCartResolutionScreen";
import type { GroceryCouponDetailsScreenProps } from "./GroceryCouponDetailsScreen";

/**
 * Merges into the shared interface, so the names here must match the keys of `screens` below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryCartResolutionScreen: ParamsOf<GroceryCartResolutionScreenProps>;
    /**
     * Asks for no parameters of its own.
     */
    GroceryCartScreen: object;
    GroceryCouponDetailsScreen: ParamsOf<GroceryCouponDetailsScreenProps>;
  }
}

/**
 * Two entries are tied to a marketplace; the cart's names none.
 */
export const screens: Screens = {
  GroceryCartResolutionScreen: {
    // The import stands inside a function, so the module isn't fetched until the screen is asked
    // for.
    load: () => import("./GroceryCartResolutionScreen"),
    marketplace: "daily",
  },
  GroceryCartScreen: { load: () => import("./GroceryCartScreen") },
  GroceryCouponDetailsScreen: {
    load: () => import("./GroceryCouponDetailsScreen"),
    marketplace: "daily",
  },
};
