/*
 * Registers the payment screens with the navigation, in two halves that share their names: the
 * merged interface types the parameters, and `screens` says how to load each one and which header
 * it gets. The imports sit inside functions, so a screen's module is loaded only when its `load`
 * is called. A new screen needs an entry in both.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { EMILearnMoreScreenProps } from "./EMILearnMoreScreen";
import type { PaymentCardFormScreenProps } from "./PaymentCardFormScreen";
import type { ValuTenuresScreenProps } from "./ValuTenuresScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    EMILearnMoreScreen: ParamsOf<EMILearnMoreScreenProps>;
    /**
     * Names no parameters of its own, unlike the others, which derive theirs from the screen's
     * props.
     */
    PaymentCardsScreen: object;
    PaymentCardFormScreen: ParamsOf<PaymentCardFormScreenProps>;
    ValuTenuresScreen: ParamsOf<ValuTenuresScreenProps>;
  }
}

export const screens: Screens = {
  EMILearnMoreScreen: { load: () => import("./EMILearnMoreScreen"), header: HeaderTypes.CLOSE_NO_LOGO },
  PaymentCardsScreen: forCustomers({
    load: () => import("./PaymentCardsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  PaymentCardFormScreen: forCustomers({
    load: () => import("./PaymentCardFormScreen"),
    header: HeaderTypes.CLOSE,
  }),
  ValuTenuresScreen: { load: () => import("./ValuTenuresScreen"), header: HeaderTypes.CLOSE_NO_LOGO },
};
