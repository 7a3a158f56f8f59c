/*
 * Registers two payment screens with their lazy loaders, and adds their props to the app-wide
 * ScreenParams type by declaration merging. The methods screen is wrapped in forCustomers and
 * closes with a cross; the success screen is registered plainly.
 */
import { forCustomers } from "../../../../src/account/forCustomers";
import { HeaderTypes } from "../../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../../src/navigation/ScreenParams";
import type { Screens } from "../../../../src/navigation/screens";
import { withNext } from "../../../../src/ordering/withNext";
import type { DailyPaymentMethodsScreenProps } from "./DailyPaymentMethodsScreen";

declare module "../../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyPaymentMethodsScreen: ParamsOf<DailyPaymentMethodsScreenProps>;
    DailyPaymentMethodSuccessScreen: object;
  }
}

const marketplace = "daily";
/**
 * Shared, so that the loader withNext gets as the follow-up and the one the success screen is
 * registered with stay the same.
 */
const loadSuccess = () => import("./DailyPaymentMethodSuccessScreen");

export const screens: Screens = {
  DailyPaymentMethodsScreen: forCustomers({
    load: withNext(() => import("./DailyPaymentMethodsScreen"), loadSuccess),
    header: HeaderTypes.CLOSE,
    marketplace,
  }),
  DailyPaymentMethodSuccessScreen: { load: loadSuccess, marketplace },
};
