import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import type { Screens } from "../navigation/screens";

const load = () => import("./HomeScreen");
const loadPage = () => import("./HomePage");

export const screens: Screens = {
  HomeScreen: { load, tabIndex: TabBarItemIndex.HOME },
  FoodHomeScreen: { load, tabIndex: TabBarItemIndex.HOME, marketplace: "food" },
  GroceryHomeScreen: { load, tabIndex: TabBarItemIndex.HOME, marketplace: "daily" },
  InstantHomeScreen: { load: loadPage, tabIndex: TabBarItemIndex.HOME, marketplace: "zarninstant" },
  HTLandingScreen: { load: loadPage, tabIndex: TabBarItemIndex.HASTIO_HOME, marketplace: "rerududire" },
};
