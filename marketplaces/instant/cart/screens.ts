/*
 * Registers the screens around the cart twice over: once as types, so that navigation knows which
 * params each name takes, and once as a table that tells how each screen is loaded. The two halves
 * meet only in the screen names, so a screen that is added or renamed has to change in both. The
 * props come in through type-only imports, which are gone at run time. A screen's own module is
 * therefore asked for only when its load function is called.
 */
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import { withNext } from "../../../src/ordering/withNext";
import type { InstantDescriptionScreenProps } from "../sheets/InstantDescriptionScreen";
import type { InstantTooltipScreenProps } from "../sheets/InstantTooltipScreen";
import type { InstantAddPaymentCardScreenProps } from "./InstantAddPaymentCardScreen";
import type { InstantBundlesSummaryScreenProps } from "./InstantBundlesSummaryScreen";
import type { InstantCartNoteScreenProps } from "./InstantCartNoteScreen";
import type { InstantCouponSuccessScreenProps } from "./InstantCouponSuccessScreen";
import type { InstantCouponsScreenProps } from "./InstantCouponsScreen";
import type { InstantDriverTipDetailsScreenProps } from "./InstantDriverTipDetailsScreen";
import type { InstantGiftingScreenProps } from "./InstantGiftingScreen";
import type { InstantSelectPaymentMethodScreenProps } from "./InstantSelectPaymentMethodScreen";
import type { InstantVIPCartOverlayScreenProps } from "./InstantVIPCartOverlayScreen";

/**
 * Merges these names into the ScreenParams interface of that module instead of making a new one.
 * The path has to lead to the same module as the import above.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantAddPaymentCardScreen: ParamsOf<InstantAddPaymentCardScreenProps>;
    InstantBundlesSummaryScreen: ParamsOf<InstantBundlesSummaryScreenProps>;
    InstantCouponSuccessScreen: ParamsOf<InstantCouponSuccessScreenProps>;
    InstantCouponsScreen: ParamsOf<InstantCouponsScreenProps>;
    InstantDriverTipDetailsScreen: ParamsOf<InstantDriverTipDetailsScreenProps>;
    InstantGiftingScreen: ParamsOf<InstantGiftingScreenProps>;
    InstantVIPCartOverlayScreen: ParamsOf<InstantVIPCartOverlayScreenProps>;
    /**
     * Both description names take the same props, as one component stands behind them. A change to
     * those props reaches both.
     */
    InstantDescriptionOverlayScreen: ParamsOf<InstantDescriptionScreenProps>;
    InstantDescriptionScreen: ParamsOf<InstantDescriptionScreenProps>;
    /**
     * With plain object the compiler checks no particular params for this name.
     */
    InstantCartEditScreen: object;
    InstantCartNoteScreen: ParamsOf<InstantCartNoteScreenProps>;
    InstantCartScreen: object;
    InstantSelectPaymentMethodScreen: ParamsOf<InstantSelectPaymentMethodScreenProps>;
    InstantTooltipScreen: ParamsOf<InstantTooltipScreenProps>;
  }
}

const marketplace = "zarninstant";
/**
 * Shared by the overlay and the plain screen, whose entries differ only in the header: the plain
 * one has BACK, the overlay names none.
 */
const loadDescription = () => import("../sheets/InstantDescriptionScreen");
/**
 * Used twice: as the tooltip's own loader, and among those given to withNext for the cart.
 */
const loadTooltip = () => import("../sheets/InstantTooltipScreen");

export const screens: Screens = {
  InstantAddPaymentCardScreen: { load: () => import("./InstantAddPaymentCardScreen"), marketplace },
  InstantBundlesSummaryScreen: { load: () => import("./InstantBundlesSummaryScreen"), marketplace },
  InstantCouponSuccessScreen: { load: () => import("./InstantCouponSuccessScreen"), marketplace },
  InstantCouponsScreen: { load: () => import("./InstantCouponsScreen"), marketplace },
  InstantDriverTipDetailsScreen: { load: () => import("./InstantDriverTipDetailsScreen"), marketplace },
  InstantGiftingScreen: {
    load: () => import("./InstantGiftingScreen"),
    header: HeaderTypes.CLOSE,
    marketplace,
  },
  InstantVIPCartOverlayScreen: { load: () => import("./InstantVIPCartOverlayScreen"), marketplace },
  InstantDescriptionOverlayScreen: { load: loadDescription, marketplace },
  InstantDescriptionScreen: { load: loadDescription, header: HeaderTypes.BACK, marketplace },
  InstantCartEditScreen: { load: () => import("./InstantCartEditScreen"), marketplace },
  InstantCartNoteScreen: { load: () => import("./InstantCartNoteScreen"), marketplace },
  InstantCartScreen: {
    load: withNext(
      () => import("./InstantCartScreen"),
      () => import("../tracking/InstantOrderTrackingScreen"),
      loadTooltip,
    ),
  },
  InstantSelectPaymentMethodScreen: {
    load: () => import("./InstantSelectPaymentMethodScreen"),
    marketplace,
  },
  InstantTooltipScreen: { load: loadTooltip, marketplace },
};
