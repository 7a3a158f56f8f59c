/*
 * Registers the rating screens of the food marketplace and types what each of them takes. The
 * imports of props are type-only and vanish when compiled, so a screen's own module comes in
 * through its loader.
 */
import { forCustomers } from "../../../src/account/forCustomers";
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodExperienceRatingScreenProps } from "./FoodExperienceRatingScreen";
import type { FoodRatingFeedbackScreenProps } from "./FoodRatingFeedbackScreen";
import type { FoodRatingScreenProps } from "./FoodRatingScreen";

/**
 * Declaration merging adds these names to the shared interface, so a name must not be declared
 * elsewhere with another type.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodExperienceRatingScreen: ParamsOf<FoodExperienceRatingScreenProps>;
    FoodRatingFeedbackScreen: ParamsOf<FoodRatingFeedbackScreenProps>;
    FoodRatingScreen: ParamsOf<FoodRatingScreenProps>;
    FoodRatingThankyouScreen: object;
  }
}

/**
 * Keys match those in ScreenParams above.
 */
export const screens: Screens = {
  FoodExperienceRatingScreen: { load: () => import("./FoodExperienceRatingScreen"), marketplace: "food" },
  FoodRatingFeedbackScreen: { load: () => import("./FoodRatingFeedbackScreen"), marketplace: "food" },
  FoodRatingScreen: forCustomers({
    // The import sits inside a function, so nothing is fetched until load is called.
    load: () => import("./FoodRatingScreen"),
    header: HeaderTypes.CLOSE_NO_LOGO,
    marketplace: "food",
  }),
  FoodRatingThankyouScreen: { load: () => import("./FoodRatingThankyouScreen"), marketplace: "food" },
};
