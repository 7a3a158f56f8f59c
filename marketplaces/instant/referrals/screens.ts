/*
 * Registers the two referral screens of this marketplace: neither declares specific parameters,
 * and each one's code is imported only when load is called.
 */
import type { Screens } from "../../../src/navigation/screens";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantReferralHistoryScreen: object;
    InstantReferralScreen: object;
  }
}

const marketplace = "zarninstant";

export const screens: Screens = {
  InstantReferralHistoryScreen: { load: () => import("./InstantReferralHistoryScreen"), marketplace },
  InstantReferralScreen: { load: () => import("./InstantReferralScreen"), marketplace },
};
