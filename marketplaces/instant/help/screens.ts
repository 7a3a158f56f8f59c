/*
 * Registers the two help screens for one marketplace and adds their parameters to the app's
 * ScreenParams type. Each is imported only when its load function is called, and the refund sheet
 * is wrapped by sheetForCustomers as well.
 */
import { sheetForCustomers } from "../../../src/account/forCustomers";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { InstantOrderHelpScreenProps } from "./InstantOrderHelpScreen";
import type { InstantRefundInfoScreenProps } from "./InstantRefundInfoScreen";

/**
 * This merges with the existing interface instead of replacing it.
 */
declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantOrderHelpScreen: ParamsOf<InstantOrderHelpScreenProps>;
    InstantRefundInfoScreen: ParamsOf<InstantRefundInfoScreenProps>;
  }
}

const marketplace = "zarninstant";

export const screens: Screens = {
  InstantOrderHelpScreen: { load: () => import("./InstantOrderHelpScreen"), marketplace },
  InstantRefundInfoScreen: sheetForCustomers({
    load: () => import("./InstantRefundInfoScreen"),
    marketplace,
  }),
};
