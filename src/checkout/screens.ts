/*
 * Ties the checkout's screen names to their modules and to the types of their props. Each loader
 * calls import() itself, so a screen's module is requested when its loader runs and not when this
 * table is read. The two checkout screens go through forCustomers and hand withNext a second
 * loader, that of the confirmation which belongs to them. The confirmations are entries of their
 * own as well, so they can be opened by name.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import { withNext } from "../ordering/withNext";
import type { CheckoutAddPaymentCardScreenProps } from "./CheckoutAddPaymentCardScreen";
import type { CheckoutCardsSelectScreenProps } from "./CheckoutCardsSelectScreen";
import type { CheckoutDeliveryWarningScreenProps } from "./CheckoutDeliveryWarningScreen";
import type { CheckoutScreenProps } from "./CheckoutScreen";
import type { LearnMoreScreenProps } from "./LearnMoreScreen";
import type { OrderConfirmationScreenProps } from "./OrderConfirmationScreen";
import type { OrderConfirmationTrackStepsScreenProps } from "./OrderConfirmationTrackStepsScreen";
import type { OrderConfirmationV2ScreenProps } from "./OrderConfirmationV2Screen";

/**
 * Merged into the interface of the navigation module, which is how props become typed by screen
 * name. CheckoutV2Screen takes any object, so its props aren't checked here.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CheckoutAddPaymentCardScreen: ParamsOf<CheckoutAddPaymentCardScreenProps>;
    CheckoutCardsSelectScreen: ParamsOf<CheckoutCardsSelectScreenProps>;
    CheckoutDeliveryWarningScreen: ParamsOf<CheckoutDeliveryWarningScreenProps>;
    CheckoutScreen: ParamsOf<CheckoutScreenProps>;
    CheckoutV2Screen: object;
    OrderConfirmationScreen: ParamsOf<OrderConfirmationScreenProps>;
    OrderConfirmationTrackStepsScreen: ParamsOf<OrderConfirmationTrackStepsScreenProps>;
    LearnMoreScreen: ParamsOf<LearnMoreScreenProps>;
    OrderConfirmationV2Screen: ParamsOf<OrderConfirmationV2ScreenProps>;
  }
}

/**
 * The keys are the names under which ScreenParams lists the props: a renamed screen has to change
 * in both places.
 */
export const screens: Screens = {
  CheckoutAddPaymentCardScreen: { load: () => import("./CheckoutAddPaymentCardScreen") },
  CheckoutCardsSelectScreen: { load: () => import("./CheckoutCardsSelectScreen") },
  CheckoutDeliveryWarningScreen: { load: () => import("./CheckoutDeliveryWarningScreen") },
  CheckoutScreen: forCustomers({
    load: withNext(
      () => import("./CheckoutScreen"),
      () => import("./OrderConfirmationScreen"),
    ),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  CheckoutV2Screen: forCustomers({
    load: withNext(
      () => import("./CheckoutV2Screen"),
      () => import("./OrderConfirmationV2Screen"),
    ),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  LearnMoreScreen: { load: () => import("./LearnMoreScreen") },
  OrderConfirmationScreen: { load: () => import("./OrderConfirmationScreen"), header: HeaderTypes.NONE },
  OrderConfirmationTrackStepsScreen: { load: () => import("./OrderConfirmationTrackStepsScreen") },
  OrderConfirmationV2Screen: {
    // The same module that CheckoutV2Screen names as its second: modules are evaluated once, so
    // both loaders end at one instance.
    load: () => import("./OrderConfirmationV2Screen"),
    header: HeaderTypes.NONE,
  },
};
