import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { CheckoutAddPaymentCardScreenProps } from "./CheckoutAddPaymentCardScreen";
import type { CheckoutCardsSelectScreenProps } from "./CheckoutCardsSelectScreen";
import type { LearnMoreScreenProps } from "./LearnMoreScreen";
import type { OrderConfirmationV2ScreenProps } from "./OrderConfirmationV2Screen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CheckoutAddPaymentCardScreen: ParamsOf<CheckoutAddPaymentCardScreenProps>;
    CheckoutCardsSelectScreen: ParamsOf<CheckoutCardsSelectScreenProps>;
    CheckoutV2Screen: object;
    LearnMoreScreen: ParamsOf<LearnMoreScreenProps>;
    OrderConfirmationV2Screen: ParamsOf<OrderConfirmationV2ScreenProps>;
  }
}

export const screens: Screens = {
  CheckoutAddPaymentCardScreen: { load: () => import("./CheckoutAddPaymentCardScreen") },
  CheckoutCardsSelectScreen: { load: () => import("./CheckoutCardsSelectScreen") },
  CheckoutV2Screen: { load: () => import("./CheckoutV2Screen"), header: HeaderTypes.BACK_NO_LOGO },
  LearnMoreScreen: { load: () => import("./LearnMoreScreen") },
  OrderConfirmationV2Screen: {
    load: () => import("./OrderConfirmationV2Screen"),
    header: HeaderTypes.NONE,
  },
};
