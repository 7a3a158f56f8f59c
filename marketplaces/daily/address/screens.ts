import type { Screens } from "../../../src/navigation/screens";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyAddressSelectScreen: object;
  }
}

export const screens: Screens = {
  DailyAddressSelectScreen: { load: () => import("./DailyAddressSelectScreen"), marketplace: "daily" },
};
