/*
 * Lists four screens of the home with how each is loaded, and adds their parameters to the
 * app-wide ScreenParams. A name must be spelled the same in both places, and the screens carry the
 * same marketplace value. One entry also goes through forCustomers.
 */
import { forCustomers } from "../../../../src/account/forCustomers";
import { HeaderTypes } from "../../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../../src/navigation/ScreenParams";
import type { Screens } from "../../../../src/navigation/screens";
import type { DailyVideoBannerScreenProps } from "./DailyVideoBannerScreen";

declare module "../../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyMonthlySpendingsScreen: object;
    DailyMonthlySpendingsTermsScreen: object;
    DailyMyItemsScreen: object;
    DailyVideoBannerScreen: ParamsOf<DailyVideoBannerScreenProps>;
  }
}

const marketplace = "daily";

export const screens: Screens = {
  DailyMonthlySpendingsScreen: forCustomers({
    // The import runs when load is called, so listing a screen here doesn't yet load its module.
    load: () => import("./DailyMonthlySpendingsScreen"),
    header: HeaderTypes.BACK,
    marketplace,
  }),
  DailyMonthlySpendingsTermsScreen: { load: () => import("./DailyMonthlySpendingsTermsScreen"), marketplace },
  DailyMyItemsScreen: { load: () => import("./DailyMyItemsScreen"), marketplace },
  DailyVideoBannerScreen: { load: () => import("./DailyVideoBannerScreen"), marketplace },
};
