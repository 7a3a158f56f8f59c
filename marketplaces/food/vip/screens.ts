/*
 * Registers the membership sheet under its name, with its parameters for type checking and a
 * loader that imports the screen when called.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodVIPCartOverlayScreenProps } from "./FoodVIPCartOverlayScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodVIPCartOverlayScreen: ParamsOf<FoodVIPCartOverlayScreenProps>;
  }
}

export const screens: Screens = {
  FoodVIPCartOverlayScreen: { load: () => import("./FoodVIPCartOverlayScreen"), marketplace: "food" },
};
