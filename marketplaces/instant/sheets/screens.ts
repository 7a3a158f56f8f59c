/*
 * Registers the screens of this folder, and the onboarding screen from home, with the navigation:
 * their parameters for the type checker and their loaders for run time. The props are imported as
 * types only, so reading this list doesn't load any of the screens.
 */
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantFeatureOnboardingScreenProps } from "../home/InstantFeatureOnboardingScreen";
import type { InstantBundleInfoScreenProps } from "./InstantBundleInfoScreen";
import type { InstantCrossMPScreenProps } from "./InstantCrossMPScreen";
import type { InstantOfferInfoScreenProps } from "./InstantOfferInfoScreen";

/**
 * Merges into the existing interface, so each name here should match a key in screens below.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantBundleInfoScreen: ParamsOf<InstantBundleInfoScreenProps>;
    InstantCrossMPScreen: ParamsOf<InstantCrossMPScreenProps>;
    InstantFeatureOnboardingScreen: ParamsOf<InstantFeatureOnboardingScreenProps>;
    InstantOfferInfoScreen: ParamsOf<InstantOfferInfoScreenProps>;
  }
}

const marketplace = "zarninstant";

/**
 * Each import runs when load is called, not before, and resolves to the folder's index, which has
 * the screen as its default export.
 */
export const screens: Screens = {
  InstantBundleInfoScreen: { load: () => import("./InstantBundleInfoScreen"), marketplace },
  InstantCrossMPScreen: { load: () => import("./InstantCrossMPScreen"), marketplace },
  InstantFeatureOnboardingScreen: {
    load: () => import("../home/InstantFeatureOnboardingScreen"),
    marketplace,
  },
  InstantOfferInfoScreen: { load: () => import("./InstantOfferInfoScreen"), marketplace },
};
