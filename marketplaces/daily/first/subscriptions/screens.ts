/*
 * Registers the subscription screens with the navigation, once for the types and once for run
 * time. `ScreenParams` says what may be passed to a name, and `screens` says how its code is
 * loaded and under which header it stands, so a new screen needs an entry in both under the same
 * name. The props are imported as types only, which leaves nothing of them at run time: a screen's
 * module comes in through its `load`.
 */
import { forCustomers, sheetForCustomers } from "../../../../src/account/forCustomers";
import { HeaderTypes } from "../../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../../src/navigation/ScreenParams";
import type { Screens } from "../../../../src/navigation/screens";
import type { DailySubscriptionListScreenProps } from "./DailySubscriptionListScreen";
import type { DailySubscriptionSavingsScreenProps } from "./DailySubscriptionSavingsScreen";
import type { DailySubscriptionScreenProps } from "./DailySubscriptionScreen";
import type { DailySubscriptionSettingsScreenProps } from "./DailySubscriptionSettingsScreen";
import type { DailySubscriptionSlotsScreenProps } from "./DailySubscriptionSlotsScreen";
import type { DailySubscriptionSuccessScreenProps } from "./DailySubscriptionSuccessScreen";

/**
 * Merges into the interface of the navigation module, so the names are known wherever params are
 * checked. The two entries with `object` name no particular props.
 */
declare module "../../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailySubscriptionCalendarScreen: object;
    DailySubscriptionCartScreen: object;
    DailySubscriptionListScreen: ParamsOf<DailySubscriptionListScreenProps>;
    DailySubscriptionSavingsScreen: ParamsOf<DailySubscriptionSavingsScreenProps>;
    DailySubscriptionScreen: ParamsOf<DailySubscriptionScreenProps>;
    DailySubscriptionSettingsScreen: ParamsOf<DailySubscriptionSettingsScreenProps>;
    DailySubscriptionSlotsScreen: ParamsOf<DailySubscriptionSlotsScreenProps>;
    DailySubscriptionSuccessScreen: ParamsOf<DailySubscriptionSuccessScreenProps>;
  }
}

const marketplace = "daily";
const { BACK_NO_LOGO, CLOSE, CLOSE_NO_LOGO } = HeaderTypes;

export const screens: Screens = {
  DailySubscriptionCalendarScreen: forCustomers({
    // The import sits inside a function, so the module is fetched when `load` is called and not
    // when this record is built.
    load: () => import("./DailySubscriptionCalendarScreen"),
    header: CLOSE_NO_LOGO,
    marketplace,
  }),
  DailySubscriptionCartScreen: {
    load: () => import("./DailySubscriptionCartScreen"),
    header: BACK_NO_LOGO,
    marketplace,
  },
  DailySubscriptionListScreen: {
    // Unlike the calendar and the settings, the list and the cart are registered without
    // `forCustomers`.
    load: () => import("./DailySubscriptionListScreen"),
    header: BACK_NO_LOGO,
    marketplace,
  },
  DailySubscriptionSavingsScreen: { load: () => import("./DailySubscriptionSavingsScreen"), marketplace },
  DailySubscriptionScreen: sheetForCustomers({
    // Opened as a sheet over another screen, so it names no header.
    load: () => import("./DailySubscriptionScreen"),
    marketplace,
  }),
  DailySubscriptionSettingsScreen: forCustomers({
    load: () => import("./DailySubscriptionSettingsScreen"),
    header: CLOSE,
    marketplace,
  }),
  DailySubscriptionSlotsScreen: sheetForCustomers({
    load: () => import("./DailySubscriptionSlotsScreen"),
    marketplace,
  }),
  DailySubscriptionSuccessScreen: { load: () => import("./DailySubscriptionSuccessScreen"), marketplace },
};
