/*
 * Declares the props of the home screens for typed navigation and maps each screen name to a
 * loader that imports its code on demand.
 */
import type { DynamicLoaderScreenProps } from "../cms/DynamicLoaderScreen";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { HomeScreenProps } from "./HomeScreen";

/**
 * Merging adds types only; a name also needs its entry in screens to be loadable.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    HomeScreen: ParamsOf<HomeScreenProps>;
    FoodHomeScreen: ParamsOf<HomeScreenProps>;
    GroceryHomeScreen: ParamsOf<HomeScreenProps>;
    InstantHomeScreen: ParamsOf<DynamicLoaderScreenProps>;
    HTLandingScreen: object;
  }
}

/**
 * Three names share one module.
 */
const load = () => import("./HomeScreen");

export const screens: Screens = {
  HomeScreen: { load },
  FoodHomeScreen: { load },
  GroceryHomeScreen: { load },
  InstantHomeScreen: { load: () => import("../../marketplaces/instant/home/InstantHomeScreen") },
  HTLandingScreen: { load: () => import("../../marketplaces/hastio/home/HTLandingScreen") },
};
