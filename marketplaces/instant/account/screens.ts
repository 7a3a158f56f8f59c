/*
 * Registers the two account screens by name, with loaders that import a screen's module only when
 * called, and adds the same names to the shared map of screen params.
 */
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { Screens } from "../../../src/navigation/screens";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantAccountScreen: object;
    InstantProfileScreen: object;
  }
}

export const screens: Screens = {
  InstantAccountScreen: { load: () => import("./InstantAccountScreen") },
  InstantProfileScreen: {
    load: () => import("./InstantProfileScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "zarninstant",
  },
};
