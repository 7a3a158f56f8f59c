/*
 * Registers the help screen of a food order: its props join the shared screen parameters by
 * declaration merging, and its code loads on demand, under a header of type BACK.
 */
import { forCustomers } from "../../../src/account/forCustomers";
import { HeaderTypes } from "../../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../../src/navigation/ScreenParams";
import type { Screens } from "../../../src/navigation/screens";
import type { FoodOrderHelpProps } from "./FoodOrderHelp";

declare module "../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    FoodOrderHelp: ParamsOf<FoodOrderHelpProps>;
  }
}

export const screens: Screens = {
  FoodOrderHelp: forCustomers({
    load: () => import("./FoodOrderHelp"),
    header: HeaderTypes.BACK,
    marketplace: "food",
  }),
};
