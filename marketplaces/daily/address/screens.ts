/*
 * Registers the address picker with the navigation: its props join the shared `ScreenParams` type,
 * and its entry names header and marketplace. The dynamic import puts off loading the screen's
 * code until `load` is called.
 */
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { DailyAddressSelectScreenProps } from "./DailyAddressSelectScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyAddressSelectScreen: ParamsOf<DailyAddressSelectScreenProps>;
  }
}

export const screens: Screens = {
  DailyAddressSelectScreen: {
    load: () => import("./DailyAddressSelectScreen"),
    header: HeaderTypes.CLOSE,
    marketplace: "daily",
  },
};
