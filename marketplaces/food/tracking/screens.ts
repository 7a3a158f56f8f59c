/*
 * Registers the order tracking, notifications and reward popup screens of the food marketplace by
 * name. The declaration merges each screen's parameters into the app-wide table, and the exported
 * map holds a loader for each.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodNotificationsOverlayScreenProps } from "./FoodNotificationsOverlayScreen";
import type { FoodOrderTrackingScreenProps } from "./FoodOrderTrackingScreen";
import type { FoodRewardPopupScreenProps } from "./FoodRewardPopupScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodNotificationsOverlayScreen: ParamsOf<FoodNotificationsOverlayScreenProps>;
    FoodOrderTrackingScreen: ParamsOf<FoodOrderTrackingScreenProps>;
    FoodRewardPopupScreen: ParamsOf<FoodRewardPopupScreenProps>;
  }
}

/**
 * A screen's module is imported when its loader runs, so these keys must match those declared
 * above.
 */
export const screens: Screens = {
  FoodNotificationsOverlayScreen: {
    load: () => import("./FoodNotificationsOverlayScreen"),
    marketplace: "food",
  },
  FoodOrderTrackingScreen: { load: () => import("./FoodOrderTrackingScreen"), marketplace: "food" },
  FoodRewardPopupScreen: { load: () => import("./FoodRewardPopupScreen"), marketplace: "food" },
};
