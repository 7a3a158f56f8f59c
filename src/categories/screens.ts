/*
 * Registers the categories screen, whose module is imported when `load` is called.
 */
import type { Screens } from "../navigation/screens";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CategoriesScreen: object;
  }
}

export const screens: Screens = {
  CategoriesScreen: { load: () => import("./CategoriesScreen") },
};
