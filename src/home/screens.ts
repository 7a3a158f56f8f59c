import type { DynamicLoaderScreenProps } from "../cms/DynamicLoaderScreen";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { HomeScreenProps } from "./HomeScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    HomeScreen: ParamsOf<HomeScreenProps>;
    FoodHomeScreen: ParamsOf<HomeScreenProps>;
    GroceryHomeScreen: ParamsOf<HomeScreenProps>;
    InstantHomeScreen: ParamsOf<DynamicLoaderScreenProps>;
    HTLandingScreen: ParamsOf<DynamicLoaderScreenProps>;
  }
}

const load = () => import("./HomeScreen");
const loadPage = () => import("./HomePage");

export const screens: Screens = {
  HomeScreen: { load, tabIndex: TabBarItemIndex.HOME },
  FoodHomeScreen: { load, tabIndex: TabBarItemIndex.HOME, marketplace: "food" },
  GroceryHomeScreen: { load, tabIndex: TabBarItemIndex.HOME, marketplace: "daily" },
  InstantHomeScreen: { load: loadPage, tabIndex: TabBarItemIndex.HOME, marketplace: "zarninstant" },
  HTLandingScreen: { load: loadPage, tabIndex: TabBarItemIndex.HASTIO_HOME, marketplace: "rerududire" },
};
