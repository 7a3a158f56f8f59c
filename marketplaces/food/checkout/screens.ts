/*
 * Registers the screens of the food checkout under the names by which they are opened, and
 * declares for each name which props it takes. Each screen is loaded through an import function,
 * so its code is fetched when the loader runs and not when this table is read. The checkout itself
 * is also wrapped for signed-in use and given the loaders of the screens that follow it.
 */
import { forCustomers } from "../../../src/account/forCustomers";
import type { CheckoutAddPaymentCardScreenProps } from "../../../src/checkout/CheckoutAddPaymentCardScreen";
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import { withNext } from "../../../src/ordering/withNext";
import type { FoodCheckoutNoteScreenProps } from "./FoodCheckoutNoteScreen";
import type { FoodCheckoutScreenProps } from "./FoodCheckoutScreen";
import type { FoodPlacingOrderScreenProps } from "./FoodPlacingOrderScreen";

/**
 * Merges into the shared interface at compile time only; a name added to the table below needs its
 * entry here too.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodCheckoutNoteScreen: ParamsOf<FoodCheckoutNoteScreenProps>;
    FoodCheckoutScreen: ParamsOf<FoodCheckoutScreenProps>;
    FoodPaymentCardsScreen: ParamsOf<CheckoutAddPaymentCardScreenProps>;
    FoodPlacingOrderScreen: ParamsOf<FoodPlacingOrderScreenProps>;
  }
}

export const screens: Screens = {
  FoodCheckoutNoteScreen: { load: () => import("./FoodCheckoutNoteScreen"), marketplace: "food" },
  FoodCheckoutScreen: forCustomers({
    load: withNext(
      () => import("./FoodCheckoutScreen"),
      () => import("./FoodPlacingOrderScreen"),
      () => import("../tracking/FoodOrderTrackingScreen"),
    ),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "food",
  }),
  FoodPaymentCardsScreen: {
    // The card screen is shared code; this entry gives it a food name and marketplace.
    load: () => import("../../../src/checkout/CheckoutAddPaymentCardScreen"),
    marketplace: "food",
  },
  FoodPlacingOrderScreen: { load: () => import("./FoodPlacingOrderScreen"), marketplace: "food" },
};
