import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { Screens } from "../navigation/screens";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CategoriesScreen: object;
  }
}

export const screens: Screens = {
  CategoriesScreen: {
    load: () => import("./CategoriesScreen"),
    header: HeaderTypes.EMPTY,
    tabIndex: TabBarItemIndex.CATEGORIES,
  },
};
