/*
 * Ties the names of the help area's screens to their loaders and to the types of their params.
 * Each loader wraps a dynamic `import()`, so a screen's module is evaluated only when something
 * first calls for it. The declaration merges into the shared `ScreenParams` interface, under the
 * same five names as the registry.
 */
import { forCustomers, sheetForCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import { withNext } from "../ordering/withNext";
import type { HelpScreenProps } from "./HelpScreen";
import type { SupportTicketDetailsScreenProps } from "./SupportTicketDetailsScreen";
import type { SupportTicketFileScreenProps } from "./SupportTicketFileScreen";
import type { SupportTicketSuccessScreenProps } from "./SupportTicketSuccessScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    HelpScreen: ParamsOf<HelpScreenProps>;
    LoyaltyCallMeBackScreen: object;
    SupportTicketDetailsScreen: ParamsOf<SupportTicketDetailsScreenProps>;
    SupportTicketFileScreen: ParamsOf<SupportTicketFileScreenProps>;
    SupportTicketSuccessScreen: ParamsOf<SupportTicketSuccessScreenProps>;
  }
}

/**
 * The success screen is imported by its own entry and again by the file screen's `withNext`;
 * repeated imports of one module give the same instance.
 */
export const screens: Screens = {
  HelpScreen: { load: () => import("./HelpScreen") },
  LoyaltyCallMeBackScreen: sheetForCustomers({ load: () => import("./LoyaltyCallMeBackScreen") }),
  SupportTicketDetailsScreen: forCustomers({
    load: () => import("./SupportTicketDetailsScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
  }),
  SupportTicketFileScreen: forCustomers({
    load: withNext(
      () => import("./SupportTicketFileScreen"),
      () => import("./SupportTicketSuccessScreen"),
    ),
    header: HeaderTypes.CLOSE,
  }),
  SupportTicketSuccessScreen: { load: () => import("./SupportTicketSuccessScreen") },
};
