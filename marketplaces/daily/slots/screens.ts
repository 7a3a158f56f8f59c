/*
 * Registers the two slot screens, both for the daily marketplace, with the types of their params.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { GroceryDeliverySlotsScreenProps } from "./GroceryDeliverySlotsScreen";
import type { GroceryExperienceSwitchScreenProps } from "./GroceryExperienceSwitchScreen";

/**
 * Merges into the shared ScreenParams interface, so the names here must match the keys of screens
 * below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryDeliverySlotsScreen: ParamsOf<GroceryDeliverySlotsScreenProps>;
    GroceryExperienceSwitchScreen: ParamsOf<GroceryExperienceSwitchScreenProps>;
  }
}

export const screens: Screens = {
  GroceryDeliverySlotsScreen: { load: () => import("./GroceryDeliverySlotsScreen"), marketplace: "daily" },
  GroceryExperienceSwitchScreen: {
    // Loaded on first use; the folder's index offers the component as default.
    load: () => import("./GroceryExperienceSwitchScreen"),
    marketplace: "daily",
  },
};
