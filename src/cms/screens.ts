import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { Screens } from "../navigation/screens";

const { DYNAMIC, FOOD_DYNAMIC, INSTANT_DYNAMIC, INSTANT_SECONDARY_DYNAMIC } = TabBarItemIndex;

const page = { load: () => import("./DynamicLoaderScreen"), header: HeaderTypes.BACK };
const tab = { load: () => import("./DynamicTabScreen"), header: HeaderTypes.EMPTY };

export const screens: Screens = {
  DynamicLoaderScreen: page,
  DynamicLoaderBackScreen: page,
  DynamicTabScreen: { ...tab, tabIndex: DYNAMIC },
  // Until food and instant bring tabs of their own.
  FoodDynamicTabScreen: { ...tab, tabIndex: FOOD_DYNAMIC, marketplace: "food" },
  InstantDynamicTabScreen: { ...tab, tabIndex: INSTANT_DYNAMIC, marketplace: "zarninstant" },
  InstantSecondaryDynamicTabScreen: {
    ...tab,
    tabIndex: INSTANT_SECONDARY_DYNAMIC,
    marketplace: "zarninstant",
  },
};
