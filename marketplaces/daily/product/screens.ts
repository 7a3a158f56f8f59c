/*
 * Makes the three product screens known to navigation: the merged interface types the parameters
 * of each name, and the map says how to load it. A name must be spelled alike in both. The screens
 * are imported as types, so nothing of them is loaded here.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { GroceryProductDetailsProps } from "./GroceryProductDetailsScreen";
import type { GrocerySizeVariantScreenProps } from "./GrocerySizeVariantScreen";
import type { GroceryZarnOneItemPromotionScreenProps } from "./GroceryZarnOneItemPromotionScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryProductDetailsScreen: ParamsOf<GroceryProductDetailsProps>;
    GrocerySizeVariantScreen: ParamsOf<GrocerySizeVariantScreenProps>;
    GroceryZarnOneItemPromotionScreen: ParamsOf<GroceryZarnOneItemPromotionScreenProps>;
  }
}

/**
 * Each `load` is a function, so its import starts when it is called.
 */
export const screens: Screens = {
  GroceryProductDetailsScreen: { load: () => import("./GroceryProductDetailsScreen"), marketplace: "daily" },
  GrocerySizeVariantScreen: { load: () => import("./GrocerySizeVariantScreen"), marketplace: "daily" },
  GroceryZarnOneItemPromotionScreen: {
    load: () => import("./GroceryZarnOneItemPromotionScreen"),
    marketplace: "daily",
  },
};
