/*
 * Registers the order screens twice under the same names: the module augmentation types the props
 * each one takes, and the exported table says how each is loaded. The components come through
 * dynamic imports, so a screen's module isn't needed until its loader is called.
 */
import { forCustomers } from "../../../src/account/forCustomers";
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantCancelledItemsScreenProps } from "./InstantCancelledItemsScreen";
import type { InstantOrderDetailsScreenProps } from "./InstantOrderDetailsScreen";
import type { InstantOrderSummaryScreenProps } from "./InstantOrderSummaryScreen";
import type { InstantReturnItemDetailsScreenProps } from "./InstantReturnItemDetailsScreen";

declare module "../../../src/navigation/ScreenParams" {
  // TypeScript merges this with the interface in the navigation module. A new screen needs an
  // entry here as well as in the table below.
  interface ScreenParams {
    InstantCancelledItemsScreen: ParamsOf<InstantCancelledItemsScreenProps>;
    InstantOrderDetailsScreen: ParamsOf<InstantOrderDetailsScreenProps>;
    InstantOrderSummaryScreen: ParamsOf<InstantOrderSummaryScreenProps>;
    /**
     * Takes no props that need checking.
     */
    InstantOrdersScreen: object;
    InstantReturnItemDetailsScreen: ParamsOf<InstantReturnItemDetailsScreenProps>;
  }
}

const marketplace = "zarninstant";

/**
 * The keys must stay the same as those in ScreenParams above.
 */
export const screens: Screens = {
  InstantCancelledItemsScreen: { load: () => import("./InstantCancelledItemsScreen"), marketplace },
  InstantOrderDetailsScreen: forCustomers({
    load: () => import("./InstantOrderDetailsScreen"),
    header: HeaderTypes.BACK,
    marketplace,
  }),
  InstantOrderSummaryScreen: { load: () => import("./InstantOrderSummaryScreen"), marketplace },
  InstantOrdersScreen: {
    load: () => import("./InstantOrdersScreen"),
    header: HeaderTypes.BACK,
    marketplace,
  },
  InstantReturnItemDetailsScreen: { load: () => import("./InstantReturnItemDetailsScreen"), marketplace },
};
