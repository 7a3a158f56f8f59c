import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { DailyNotifyScreenProps } from "./DailyNotifyScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyNotifyScreen: ParamsOf<DailyNotifyScreenProps>;
  }
}

/** The alert that leads there may come in any marketplace. */
export const screens: Screens = {
  DailyNotifyScreen: { load: () => import("./DailyNotifyScreen") },
};
