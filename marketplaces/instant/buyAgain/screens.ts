/*
 * Registers the two buy-again screens for the instant marketplace and derives their navigation
 * params from their props. The props are imported as types only, so the screens' code isn't pulled
 * in here; it comes with the dynamic import when load is called.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantBuyAgainReviewScreenProps } from "./InstantBuyAgainReviewScreen";
import type { InstantBuyAgainScreenProps } from "./InstantBuyAgainScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantBuyAgainReviewScreen: ParamsOf<InstantBuyAgainReviewScreenProps>;
    InstantBuyAgainScreen: ParamsOf<InstantBuyAgainScreenProps>;
  }
}

const marketplace = "zarninstant";

export const screens: Screens = {
  InstantBuyAgainReviewScreen: { load: () => import("./InstantBuyAgainReviewScreen"), marketplace },
  InstantBuyAgainScreen: { load: () => import("./InstantBuyAgainScreen"), marketplace },
};
