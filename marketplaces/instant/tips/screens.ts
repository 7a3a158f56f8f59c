/*
 * Registers the tip sheet under its screen name and ties that name to the props it takes, so that
 * both must change together. Its module is loaded through a dynamic import, when the loader runs.
 */
import { sheetForCustomers } from "../../../src/account/forCustomers";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import { withNext } from "../../../src/ordering/withNext";
import type { InstantPostOrderTipScreenProps } from "./InstantPostOrderTipScreen";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    InstantPostOrderTipScreen: ParamsOf<InstantPostOrderTipScreenProps>;
  }
}

export const screens: Screens = {
  InstantPostOrderTipScreen: sheetForCustomers({
    load: withNext(() => import("./InstantPostOrderTipScreen")),
    marketplace: "zarninstant",
  }),
};
