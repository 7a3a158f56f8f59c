/*
 * Registers the general food screens, such as account, favourites, search and the location
 * prompts, with the navigation. The augmentation gives the type checker their params, and the
 * table gives the app a loader and options for the same names.
 */
import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { FoodAnnouncementScreenProps } from "./FoodAnnouncementScreen";
import type { FoodLocationDisabledScreenProps } from "./location/FoodLocationDisabledScreen";

/**
 * Screens typed as object name no params of their own, while those with ParamsOf derive them from
 * the props of the screen component, so a changed prop reaches the callers' types.
 */
declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodAccountScreen: object;
    FoodAnnouncementScreen: ParamsOf<FoodAnnouncementScreenProps>;
    FoodEnableLocationScreen: object;
    FoodFavoritesScreen: object;
    FoodLocationDisabledScreen: ParamsOf<FoodLocationDisabledScreenProps>;
    FoodProfileScreen: object;
    FoodSearchScreen: object;
  }
}

/**
 * Options are set per screen: account and favourites name no marketplace, and search asks for
 * HeaderTypes.NONE because it draws its own header with the search bar.
 */
export const screens: Screens = {
  FoodAccountScreen: { load: () => import("./account/FoodAccountScreen") },
  FoodAnnouncementScreen: { load: () => import("./FoodAnnouncementScreen"), marketplace: "food" },
  FoodFavoritesScreen: { load: () => import("./favorites/FoodFavoritesScreen") },
  FoodProfileScreen: {
    load: () => import("./account/FoodProfileScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "food",
  },
  FoodEnableLocationScreen: {
    load: () => import("./location/FoodEnableLocationScreen"),
    marketplace: "food",
  },
  FoodLocationDisabledScreen: {
    load: () => import("./location/FoodLocationDisabledScreen"),
    marketplace: "food",
  },
  FoodSearchScreen: {
    load: () => import("./search/FoodSearchScreen"),
    header: HeaderTypes.NONE,
    marketplace: "food",
  },
};
