import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { PaymentCardFormScreenProps } from "./PaymentCardFormScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    PaymentCardsScreen: object;
    PaymentCardFormScreen: ParamsOf<PaymentCardFormScreenProps>;
  }
}

export const screens: Screens = {
  PaymentCardsScreen: { load: () => import("./PaymentCardsScreen"), header: HeaderTypes.BACK_NO_LOGO },
  PaymentCardFormScreen: { load: () => import("./PaymentCardFormScreen"), header: HeaderTypes.CLOSE },
};
