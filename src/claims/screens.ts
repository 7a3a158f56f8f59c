/*
 * Registers the claim screens: a type entry with the parameters of each, and a runtime entry that
 * says how to load it and which header it has. The two lists have to name the same screens.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { ClaimsFileScreenProps } from "./ClaimsFileScreen";
import type { ClaimsReasonInfoScreenProps } from "./ClaimsReasonInfoScreen";
import type { ClaimsSelectAddressScreenProps } from "./ClaimsSelectAddressScreen";
import type { ClaimsSubmitScreenProps } from "./ClaimsSubmitScreen";
import type { ClaimsSuccessScreenProps } from "./ClaimsSuccessScreen";

/**
 * Merges into the shared ScreenParams interface, so navigation code can check the parameters of
 * these screens. ClaimsScreen names none of its own.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ClaimsFileScreen: ParamsOf<ClaimsFileScreenProps>;
    ClaimsReasonInfoScreen: ParamsOf<ClaimsReasonInfoScreenProps>;
    ClaimsScreen: object;
    ClaimsSelectAddressScreen: ParamsOf<ClaimsSelectAddressScreenProps>;
    ClaimsSubmitScreen: ParamsOf<ClaimsSubmitScreenProps>;
    ClaimsSuccessScreen: ParamsOf<ClaimsSuccessScreenProps>;
  }
}

const { BACK_NO_LOGO, CLOSE_NO_LOGO } = HeaderTypes;

/**
 * The claim form pushes its next screen as "zarn." followed by the key used here, so renaming a
 * key means changing such callers too.
 */
export const screens: Screens = {
  ClaimsFileScreen: forCustomers({ load: () => import("./ClaimsFileScreen"), header: CLOSE_NO_LOGO }),
  ClaimsReasonInfoScreen: { load: () => import("./ClaimsReasonInfoScreen") },
  ClaimsScreen: forCustomers({ load: () => import("./ClaimsScreen"), header: BACK_NO_LOGO }),
  ClaimsSelectAddressScreen: forCustomers({
    // A dynamic import inside a function: the screen's module is loaded when load is called, not
    // with this table.
    load: () => import("./ClaimsSelectAddressScreen"),
    header: BACK_NO_LOGO,
  }),
  ClaimsSubmitScreen: { load: () => import("./ClaimsSubmitScreen"), header: BACK_NO_LOGO },
  ClaimsSuccessScreen: { load: () => import("./ClaimsSuccessScreen") },
};
