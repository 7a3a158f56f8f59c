/*
 * Registers the order help screens of the daily marketplace: what each is given, how its code is
 * loaded, which header it has and whether it is wrapped in `forCustomers`. The names stand twice,
 * once as types in `ScreenParams` and once as keys of `screens`, so a new or renamed screen has to
 * be changed in both. The props are imported as types alone, which vanish when compiled, so the
 * screens' code is reached only through `load`.
 */
import { forCustomers } from "../../../../src/account/forCustomers";
import { HeaderTypes } from "../../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../../src/navigation/ScreenParams";
import type { Screens } from "../../../../src/navigation/screens";
import type { DailyComplainItemsLimitationScreenProps } from "./DailyComplainItemsLimitationScreen";
import type { DailyOrderCancelItemsConfirmScreenProps } from "./DailyOrderCancelItemsConfirmScreen";
import type { DailyOrderCancelItemsScreenProps } from "./DailyOrderCancelItemsScreen";
import type { DailyOrderComplainDetailsScreenProps } from "./DailyOrderComplainDetailsScreen";
import type { DailyOrderDetailsScreenProps } from "./DailyOrderDetailsScreen";
import type { DailyOrderReturnComplainScreenProps } from "./DailyOrderReturnComplainScreen";
import type { DailyOrderReturnDetailsScreenProps } from "./DailyOrderReturnDetailsScreen";
import type { DailyOrderShipmentsScreenProps } from "./DailyOrderShipmentsScreen";
import type { DailyReturnComplainResponseScreenProps } from "./DailyReturnComplainResponseScreen";

/**
 * Merges with the interface that the navigation declares, so the path has to lead to that very
 * module.
 */
declare module "../../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyComplainItemsLimitationScreen: ParamsOf<DailyComplainItemsLimitationScreenProps>;
    DailyOrderCancelItemsConfirmScreen: ParamsOf<DailyOrderCancelItemsConfirmScreenProps>;
    DailyOrderCancelItemsScreen: ParamsOf<DailyOrderCancelItemsScreenProps>;
    DailyOrderComplainDetailsScreen: ParamsOf<DailyOrderComplainDetailsScreenProps>;
    DailyOrderDetailsScreen: ParamsOf<DailyOrderDetailsScreenProps>;
    DailyOrderReturnComplainScreen: ParamsOf<DailyOrderReturnComplainScreenProps>;
    DailyOrderReturnDetailsScreen: ParamsOf<DailyOrderReturnDetailsScreenProps>;
    DailyOrderShipmentsScreen: ParamsOf<DailyOrderShipmentsScreenProps>;
    DailyReturnComplainResponseScreen: ParamsOf<DailyReturnComplainResponseScreenProps>;
    /**
     * Names no params of its own: whatever object is passed satisfies the type.
     */
    DailyReturnComplainScreen: object;
  }
}

/**
 * Navigation adds a prefix to these keys: `useHelpRequest` pushes
 * "zarn.DailyReturnComplainResponseScreen".
 */
export const screens: Screens = {
  DailyComplainItemsLimitationScreen: {
    // The import runs when `load` is called, not when this table is read. Its path is a literal,
    // since the bundler must find it while building.
    load: () => import("./DailyComplainItemsLimitationScreen"),
    marketplace: "daily",
  },
  DailyOrderCancelItemsConfirmScreen: {
    // Asks for the empty header by name, where the entry above leaves `header` out.
    load: () => import("./DailyOrderCancelItemsConfirmScreen"),
    header: HeaderTypes.EMPTY,
    marketplace: "daily",
  },
  DailyOrderCancelItemsScreen: forCustomers({
    load: () => import("./DailyOrderCancelItemsScreen"),
    header: HeaderTypes.CLOSE_NO_LOGO,
    marketplace: "daily",
  }),
  DailyOrderComplainDetailsScreen: forCustomers({
    load: () => import("./DailyOrderComplainDetailsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "daily",
  }),
  DailyOrderDetailsScreen: forCustomers({
    load: () => import("./DailyOrderDetailsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "daily",
  }),
  DailyOrderReturnComplainScreen: forCustomers({
    load: () => import("./DailyOrderReturnComplainScreen"),
    header: HeaderTypes.CLOSE_NO_LOGO,
    marketplace: "daily",
  }),
  DailyOrderReturnDetailsScreen: forCustomers({
    load: () => import("./DailyOrderReturnDetailsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "daily",
  }),
  DailyOrderShipmentsScreen: {
    load: () => import("./DailyOrderShipmentsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "daily",
  },
  DailyReturnComplainResponseScreen: {
    // Has no `header` either. `useHelpRequest` hides the bottom tabs when it pushes this one.
    load: () => import("./DailyReturnComplainResponseScreen"),
    marketplace: "daily",
  },
  DailyReturnComplainScreen: forCustomers({
    load: () => import("./DailyReturnComplainScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace: "daily",
  }),
};
