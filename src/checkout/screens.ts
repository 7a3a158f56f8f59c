import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { LearnMoreScreenProps } from "./LearnMoreScreen";
import type { OrderConfirmationV2ScreenProps } from "./OrderConfirmationV2Screen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CheckoutV2Screen: object;
    LearnMoreScreen: ParamsOf<LearnMoreScreenProps>;
    OrderConfirmationV2Screen: ParamsOf<OrderConfirmationV2ScreenProps>;
  }
}

export const screens: Screens = {
  CheckoutV2Screen: { load: () => import("./CheckoutV2Screen"), header: HeaderTypes.BACK_NO_LOGO },
  LearnMoreScreen: { load: () => import("./LearnMoreScreen") },
  OrderConfirmationV2Screen: {
    load: () => import("./OrderConfirmationV2Screen"),
    header: HeaderTypes.NONE,
  },
};
