/*
 * Registers the screens for restaurants, their directions and food offers, once for the type
 * checker and once for the running app. The module augmentation merges their params into the
 * shared ScreenParams, and the exported table maps the same names to loaders.
 */
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodDiscountDetailsScreenProps } from "../discounts/FoodDiscountDetailsScreen";
import type { FoodOutletDirectionsScreenProps } from "./FoodOutletDirectionsScreen";
import type { FoodRestaurantDetailsScreenProps } from "./FoodRestaurantDetailsScreen";

/**
 * Merged by module path and interface name, so both must match the original declaration. A name
 * here needs its entry in the table below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodDiscountDetailsScreen: ParamsOf<FoodDiscountDetailsScreenProps>;
    FoodOutletDirectionsScreen: ParamsOf<FoodOutletDirectionsScreenProps>;
    FoodOutletDirectionsTitle: object;
    FoodRestaurantDetailsScreen: ParamsOf<FoodRestaurantDetailsScreenProps>;
  }
}

/**
 * Each load wraps a dynamic import in a function, so a screen's code is requested when load is
 * called, not when this table is read.
 */
export const screens: Screens = {
  FoodDiscountDetailsScreen: {
    load: () => import("../discounts/FoodDiscountDetailsScreen"),
    marketplace: "food",
  },
  FoodOutletDirectionsScreen: {
    load: () => import("./FoodOutletDirectionsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "food",
  },
  FoodOutletDirectionsTitle: { load: () => import("./FoodOutletDirectionsScreen/FoodOutletDirectionsTitle") },
  FoodRestaurantDetailsScreen: { load: () => import("./FoodRestaurantDetailsScreen"), marketplace: "food" },
};
