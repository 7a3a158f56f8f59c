/*
 * Builds the store actions for topping up the wallet: loading the amounts, selecting one, creating
 * the top-up and asking for its status. The functions only return plain objects; requests and
 * state changes are left to whoever handles the types. The two actions that create and follow a
 * top-up also carry callbacks, through which the handler can answer the screen.
 */
import type { BankPageEnd } from "../payment/openBankPage";
import { names } from "../store/names";
import type { ScreenState } from "../store/states";
import type { TopUpAmount, WalletTopUpRequest, WalletTopUpStatusData } from "./WalletTopUpData";

/**
 * A type has to be listed here before a creator below can use it.
 */
export const WalletTopUpActionTypes = names(
  "WALLET_TOP_UP_GET_DATA",
  "WALLET_TOP_UP_GET_DATA_SUCCESS",
  "WALLET_TOP_UP_GET_DATA_FAILURE",
  "WALLET_TOP_UP_SET_AMOUNT",
  "WALLET_TOP_UP_CREATE",
  "WALLET_TOP_UP_CREATE_SUCCESS",
  "WALLET_TOP_UP_CREATE_FAILURE",
  "WALLET_TOP_UP_GET_CREATE_STATUS",
  "WALLET_TOP_UP_SET_SCREEN_STATE",
  "WALLET_TOP_UP_CLEAR",
);
const types = WalletTopUpActionTypes;

type OnSuccess = (answer: WalletTopUpStatusData) => void;
/** Shows the bank's page, and tells how the customer came back from it. */
export type OnThreeDSecure = (uri: string, topUpNumber: string) => Promise<BankPageEnd>;

/** `isHere` says no once the customer has left the screen: they are told by an alert. */
export const WalletTopUpActions = {
  getWalletTopUpData: () => ({ type: types.WALLET_TOP_UP_GET_DATA }),
  // Either limit may be absent on its own, and is then passed on as undefined.
  getWalletTopUpDataSuccess: (amounts: readonly TopUpAmount[], minAmount?: number, maxAmount?: number) => ({
    type: types.WALLET_TOP_UP_GET_DATA_SUCCESS,
    amounts,
    minAmount,
    maxAmount,
  }),
  getWalletTopUpDataFailure: (message: string) => ({ type: types.WALLET_TOP_UP_GET_DATA_FAILURE, message }),
  // Called without an amount, it carries undefined in place of a selection.
  setSelectedAmount: (amount?: TopUpAmount) => ({ type: types.WALLET_TOP_UP_SET_AMOUNT, amount }),
  // The callbacks are optional, so a handler must manage without them. As functions they can't be
  // serialized, which rules out storing or replaying this action.
  createTopUp: (
    data: WalletTopUpRequest,
    onSuccess?: OnSuccess,
    onThreeDSecure?: OnThreeDSecure,
    isHere?: () => boolean,
  ) => ({ type: types.WALLET_TOP_UP_CREATE, data, onSuccess, onThreeDSecure, isHere }),
  createTopUpSuccess: () => ({ type: types.WALLET_TOP_UP_CREATE_SUCCESS }),
  createTopUpFailure: (message: string) => ({ type: types.WALLET_TOP_UP_CREATE_FAILURE, message }),
  // Takes the same callbacks in the same order as `createTopUp`, so they can be handed on
  // unchanged from one action to the other.
  getCreateTopUpStatus: (
    topUpNumber: string,
    onSuccess?: OnSuccess,
    onThreeDSecure?: OnThreeDSecure,
    isHere?: () => boolean,
  ) => ({ type: types.WALLET_TOP_UP_GET_CREATE_STATUS, topUpNumber, onSuccess, onThreeDSecure, isHere }),
  setTopUpScreenState: (screenState: ScreenState) => ({
    type: types.WALLET_TOP_UP_SET_SCREEN_STATE,
    screenState,
  }),
  clear: () => ({ type: types.WALLET_TOP_UP_CLEAR }),
};
