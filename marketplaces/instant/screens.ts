/*
 * Tells the navigation which screens this marketplace has, once for the compiler and once at run
 * time. The type part merges parameter types into the shared ScreenParams; the table part gives a
 * loader and the marketplace for the same names. Screen files are imported here for their types
 * only, which vanish on compiling, so a screen's code is fetched first when its load runs.
 */
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { Bestsellers } from "./catalog/InstantBestsellersScreen";
import type { InstantCustomizationScreenProps } from "./customization/InstantCustomizationScreen";
import type { InstantCustomizationsSummaryScreenProps } from "./customization/InstantCustomizationsSummaryScreen";
import type { InstantSpecialPricePopupScreenProps } from "./customization/InstantSpecialPricePopupScreen";
import type { InstantFloatingButtonOverlayScreenProps } from "./listing/InstantFloatingButtonOverlayScreen";
import type { InstantFreebieDetailsScreenProps } from "./product/InstantFreebieDetailsScreen";
import type { InstantProductDetailsScreenProps } from "./product/InstantProductDetailsScreen";

/**
 * Interface merging adds these entries to the ones declared elsewhere, so a name must not be
 * declared again with another type.
 */
declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * This type is used as the parameters directly, while the entries with ParamsOf derive them
     * from the screen's props.
     */
    InstantBestsellersScreen: Bestsellers;
    InstantCustomizationScreen: ParamsOf<InstantCustomizationScreenProps>;
    InstantCustomizationsSummaryScreen: ParamsOf<InstantCustomizationsSummaryScreenProps>;
    InstantFloatingButtonOverlayScreen: ParamsOf<InstantFloatingButtonOverlayScreenProps>;
    InstantProductDetailsScreen: ParamsOf<InstantProductDetailsScreenProps>;
    InstantFreebieDetailsScreen: ParamsOf<InstantFreebieDetailsScreenProps>;
    /**
     * Asks for no particular parameters; an empty object will do.
     */
    InstantSearchScreen: object;
    InstantSpecialPricePopupScreen: ParamsOf<InstantSpecialPricePopupScreenProps>;
  }
}

const marketplace = "zarninstant";

export const screens: Screens = {
  InstantCustomizationScreen: {
    // The path has to stay a literal inside import(), so that the bundler can find the module.
    load: () => import("./customization/InstantCustomizationScreen"),
    marketplace,
  },
  InstantCustomizationsSummaryScreen: {
    load: () => import("./customization/InstantCustomizationsSummaryScreen"),
    marketplace,
  },
  InstantFreebieDetailsScreen: {
    load: () => import("./product/InstantFreebieDetailsScreen"),
    marketplace,
  },
  InstantSearchScreen: { load: () => import("./search/InstantSearchScreen"), marketplace },
  InstantSpecialPricePopupScreen: {
    load: () => import("./customization/InstantSpecialPricePopupScreen"),
    marketplace,
  },
  InstantFloatingButtonOverlayScreen: {
    load: () => import("./listing/InstantFloatingButtonOverlayScreen"),
    marketplace,
  },
  InstantProductDetailsScreen: {
    load: () => import("./product/InstantProductDetailsScreen"),
    marketplace,
  },
  InstantBestsellersScreen: {
    load: () => import("./catalog/InstantBestsellersScreen"),
    marketplace,
  },
};
