/*
 * Registers the badges screen, which takes no parameters and whose code is imported only when load
 * is called.
 */
import type { Screens } from "../../../../src/navigation/screens";

declare module "../../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyProductBadgesScreen: object;
  }
}

export const screens: Screens = {
  DailyProductBadgesScreen: { load: () => import("./DailyProductBadgesScreen"), marketplace: "daily" },
};
