/*
 * Registers `ConfigScreen`, whose code is imported only when `load` is called.
 */
import type { Screens } from "../navigation/screens";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ConfigScreen: object;
  }
}

export const screens: Screens = {
  ConfigScreen: { load: () => import("./ConfigScreen") },
};
