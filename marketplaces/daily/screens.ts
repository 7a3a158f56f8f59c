/*
 * Registers the daily marketplace's picker screen: its parameters by a merged interface, its code
 * by an import that starts when `load` is called.
 */
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { DailyPickerScreenProps } from "./DailyPickerScreen";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyPickerScreen: ParamsOf<DailyPickerScreenProps>;
  }
}

export const screens: Screens = {
  DailyPickerScreen: { load: () => import("./DailyPickerScreen"), marketplace: "daily" },
};
