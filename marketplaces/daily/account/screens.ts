/*
 * Registers the three account screens of the daily marketplace. Their names are added to the
 * shared ScreenParams type, and each is imported when its load function is called.
 */
import type { Screens } from "../../../src/navigation/screens";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryAccountScreen: object;
    GroceryPaymentCardsScreen: object;
    GroceryProfileScreen: object;
  }
}

const marketplace = "daily";

export const screens: Screens = {
  GroceryAccountScreen: { load: () => import("./GroceryAccountScreen"), marketplace },
  GroceryPaymentCardsScreen: { load: () => import("./GroceryPaymentCardsScreen"), marketplace },
  GroceryProfileScreen: { load: () => import("./GroceryProfileScreen"), marketplace },
};
