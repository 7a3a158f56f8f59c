/*
 * Registers the three rating screens with the app. On the type side it merges each screen's
 * parameters into the shared ScreenParams interface; on the value side it pairs the same names
 * with a loader and a marketplace. The component modules are imported as types here, so their code
 * is fetched when load is called.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantOrderRatingCalloutScreenProps } from "./InstantOrderRatingCalloutScreen";
import type { InstantOrderRatingSubmitScreenProps } from "./InstantOrderRatingSubmitScreen";
import type { InstantOrderRatingSuccessScreenProps } from "./InstantOrderRatingSuccessScreen";

/**
 * The keys merged in here have to match those of the screens object below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantOrderRatingCalloutScreen: ParamsOf<InstantOrderRatingCalloutScreenProps>;
    InstantOrderRatingSubmitScreen: ParamsOf<InstantOrderRatingSubmitScreenProps>;
    InstantOrderRatingSuccessScreen: ParamsOf<InstantOrderRatingSuccessScreenProps>;
  }
}

const marketplace = "zarninstant";

export const screens: Screens = {
  InstantOrderRatingCalloutScreen: { load: () => import("./InstantOrderRatingCalloutScreen"), marketplace },
  InstantOrderRatingSubmitScreen: { load: () => import("./InstantOrderRatingSubmitScreen"), marketplace },
  InstantOrderRatingSuccessScreen: { load: () => import("./InstantOrderRatingSuccessScreen"), marketplace },
};
