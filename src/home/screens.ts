import type { Screens } from "../navigation/screens";
import { TabBarItemIndex } from "../navigation/TabBarItemIndex";

const load = () => import("./HomeScreen");

export const screens: Screens = {
  HomeScreen: { load, tabIndex: TabBarItemIndex.HOME },
  FoodHomeScreen: { load, tabIndex: TabBarItemIndex.HOME, marketplace: "food" },
  GroceryHomeScreen: { load, tabIndex: TabBarItemIndex.HOME, marketplace: "daily" },
  InstantHomeScreen: {
    load: () => import("./InstantHomeScreen"),
    tabIndex: TabBarItemIndex.HOME,
    marketplace: "zarninstant",
  },
};
