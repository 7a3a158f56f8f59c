/*
 * Registers the trade-in screens by name and declares the parameters that each takes. The modules
 * behind them are imported when load is called, not with this table; their props come in as types,
 * which leave no import behind at run time.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { TradeInAssistantProps } from "./TradeInAssistant";
import type { TradeInConfirmationScreenProps } from "./TradeInConfirmationScreen";
import type { TradeInOrderDetailsScreenProps } from "./TradeInOrderDetailsScreen";
import type { TradeInScreenProps } from "./TradeInScreen";

/**
 * Merges these members into the interface of that module, so the shared type knows them without
 * naming this feature itself.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    TradeInAssistant: ParamsOf<TradeInAssistantProps>;
    TradeInConfirmationScreen: ParamsOf<TradeInConfirmationScreenProps>;
    TradeInOrderDetailsScreen: ParamsOf<TradeInOrderDetailsScreenProps>;
    TradeInScreen: ParamsOf<TradeInScreenProps>;
  }
}

const { BACK_NO_LOGO } = HeaderTypes;

/**
 * The assistant is the one entry that is not wrapped in forCustomers and sets no header here.
 */
export const screens: Screens = {
  TradeInAssistant: { load: () => import("./TradeInAssistant") },
  TradeInConfirmationScreen: forCustomers({
    load: () => import("./TradeInConfirmationScreen"),
    header: BACK_NO_LOGO,
  }),
  TradeInOrderDetailsScreen: forCustomers({
    load: () => import("./TradeInOrderDetailsScreen"),
    header: BACK_NO_LOGO,
  }),
  TradeInScreen: forCustomers({ load: () => import("./TradeInScreen"), header: BACK_NO_LOGO }),
};
