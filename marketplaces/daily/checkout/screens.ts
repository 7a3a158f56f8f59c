/*
 * Registers the checkout's screens for navigation, with the type of their parameters and a loader
 * for each. The loaders are dynamic imports, so a screen's module is fetched when its loader runs
 * and not when this list is read.
 */
import { forCustomers } from "../../../src/account/forCustomers";
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import { withNext } from "../../../src/ordering/withNext";
import type { GroceryAddPaymentCardScreenProps } from "./GroceryAddPaymentCardScreen";
import type { GroceryOrderConfirmationScreenProps } from "./GroceryOrderConfirmationScreen";
import type { GroceryPaymentMethodsScreenProps } from "./GroceryPaymentMethodsScreen";

/**
 * Merges into the shared ScreenParams interface. The names here must match the keys of `screens`
 * below, or a screen and its parameters drift apart.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    GroceryAddPaymentCardScreen: ParamsOf<GroceryAddPaymentCardScreenProps>;
    GroceryCheckoutScreen: object;
    GroceryOrderConfirmationScreen: ParamsOf<GroceryOrderConfirmationScreenProps>;
    GroceryPaymentMethodsScreen: ParamsOf<GroceryPaymentMethodsScreenProps>;
  }
}

/**
 * Named because two entries need it: the confirmation's own, and the checkout's, which passes it
 * to withNext beside its own loader.
 */
const loadConfirmation = () => import("./GroceryOrderConfirmationScreen");

export const screens: Screens = {
  GroceryAddPaymentCardScreen: {
    load: () => import("./GroceryAddPaymentCardScreen"),
    marketplace: "daily",
  },
  GroceryCheckoutScreen: forCustomers({
    load: withNext(
      () => import("./GroceryCheckoutScreen"),
      loadConfirmation,
      () => import("../cart/GroceryCartResolutionScreen"),
    ),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "daily",
  }),
  GroceryOrderConfirmationScreen: { load: loadConfirmation, marketplace: "daily" },
  GroceryPaymentMethodsScreen: {
    load: withNext(() => import("./GroceryPaymentMethodsScreen")),
    marketplace: "daily",
  },
};
