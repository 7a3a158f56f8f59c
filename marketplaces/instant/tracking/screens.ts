/*
 * Registers the tracking screens of the instant marketplace with the app's navigation, once for
 * the type checker and once for run time. The props are imported as types only, so this list
 * doesn't pull in the screens' code, which is loaded through the dynamic imports.
 */
import { sheetForCustomers } from "../../../src/account/forCustomers";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantCallDriverScreenProps } from "./InstantCallDriverScreen";
import type { InstantCancelOrderScreenProps } from "./InstantCancelOrderScreen";
import type { InstantDriverCareScreenProps } from "./InstantDriverCareScreen";
import type { InstantFreeDeliveryTermsScreenProps } from "./InstantFreeDeliveryTermsScreen";
import type { InstantOrderItemSummaryScreenProps } from "./InstantOrderItemSummaryScreen";
import type { InstantOrderTrackingScreenProps } from "./InstantOrderTrackingScreen";

/**
 * Merges these entries into the shared ScreenParams interface, so each screen's parameters follow
 * from its own props. The names must match the keys of screens below; a renamed screen has to
 * change in both places.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantCallDriverScreen: ParamsOf<InstantCallDriverScreenProps>;
    InstantDriverCareScreen: ParamsOf<InstantDriverCareScreenProps>;
    InstantCancelOrderScreen: ParamsOf<InstantCancelOrderScreenProps>;
    InstantFreeDeliveryTermsScreen: ParamsOf<InstantFreeDeliveryTermsScreenProps>;
    InstantOrderItemSummaryScreen: ParamsOf<InstantOrderItemSummaryScreenProps>;
    InstantOrderTrackingScreen: ParamsOf<InstantOrderTrackingScreenProps>;
  }
}

/**
 * Each load is a function, so a screen's module is imported when load is called and not when this
 * list is read. The cancel screen is also wrapped by sheetForCustomers, unlike the others.
 */
export const screens: Screens = {
  InstantCallDriverScreen: { load: () => import("./InstantCallDriverScreen"), marketplace: "zarninstant" },
  InstantDriverCareScreen: { load: () => import("./InstantDriverCareScreen"), marketplace: "zarninstant" },
  InstantCancelOrderScreen: sheetForCustomers({
    load: () => import("./InstantCancelOrderScreen"),
    marketplace: "zarninstant",
  }),
  InstantFreeDeliveryTermsScreen: {
    load: () => import("./InstantFreeDeliveryTermsScreen"),
    marketplace: "zarninstant",
  },
  InstantOrderItemSummaryScreen: {
    load: () => import("./InstantOrderItemSummaryScreen"),
    marketplace: "zarninstant",
  },
  InstantOrderTrackingScreen: {
    load: () => import("./InstantOrderTrackingScreen"),
    marketplace: "zarninstant",
  },
};
