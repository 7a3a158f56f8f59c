/*
 * Registers the slots screen and the switch screen for the daily marketplace. The props are
 * imported as types only, so the code of a screen is loaded when its load function runs.
 */
import type { ParamsOf } from "../../../../src/navigation/ScreenParams";
import type { Screens } from "../../../../src/navigation/screens";
import type { DailyDeliverySlotsScreenProps } from "./DailyDeliverySlotsScreen";
import type { DailyExperienceSwitchScreenProps } from "./DailyExperienceSwitchScreen";

/**
 * Merging into the shared interface gives callers the right parameters for each screen name.
 */
declare module "../../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyDeliverySlotsScreen: ParamsOf<DailyDeliverySlotsScreenProps>;
    DailyExperienceSwitchScreen: ParamsOf<DailyExperienceSwitchScreenProps>;
  }
}

export const screens: Screens = {
  DailyDeliverySlotsScreen: { load: () => import("./DailyDeliverySlotsScreen"), marketplace: "daily" },
  DailyExperienceSwitchScreen: { load: () => import("./DailyExperienceSwitchScreen"), marketplace: "daily" },
};
