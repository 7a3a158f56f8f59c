/*
 * Keeps the state of the top-up form. Whatever sets `screenState` also sets the message: failures
 * fill it, the others empty it. A failed load ends in ERROR, but a failed top-up ends in SUCCESS
 * with a message, so SUCCESS means that the form is ready, not that a payment went through.
 */
import type { UnknownAction } from "redux";
import { StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { WalletTopUpActionTypes as Types, type WalletTopUpActions } from "./WalletTopUpActions";
import type { TopUpAmount } from "./WalletTopUpData";

export interface WalletTopUpState {
  screenState: ScreenState;
  /** Why the last load or top-up failed. */
  message: string;
  amounts: readonly TopUpAmount[];
  /** What a top-up will ask for. */
  selectedAmount?: TopUpAmount;
  minAmount?: number;
  maxAmount?: number;
}

/**
 * Adds this slice to the shared type only; the reducer still has to be registered under the same
 * name.
 */
declare module "../store/AppState" {
  interface AppState {
    walletTopUp: WalletTopUpState;
  }
}

type Action = ReturnType<(typeof WalletTopUpActions)[keyof typeof WalletTopUpActions]>;

/**
 * Until a load brings limits, no amount is too high.
 */
const initialState: WalletTopUpState = {
  screenState: ScreenState.DEFAULT,
  message: "",
  amounts: [],
  minAmount: 0,
  maxAmount: Number.POSITIVE_INFINITY,
};

export function WalletTopUpReducer(state = initialState, unknownAction: UnknownAction): WalletTopUpState {
  // Tested before the cast, as `Action` covers just this form's own actions.
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case Types.WALLET_TOP_UP_GET_DATA:
      return { ...state, screenState: ScreenState.LOADING, message: "" };
    case Types.WALLET_TOP_UP_GET_DATA_SUCCESS: {
      const { amounts, minAmount, maxAmount } = action;
      return { ...state, screenState: ScreenState.SUCCESS, message: "", amounts, minAmount, maxAmount };
    }
    case Types.WALLET_TOP_UP_GET_DATA_FAILURE:
      return { ...state, screenState: ScreenState.ERROR, message: action.message };
    case Types.WALLET_TOP_UP_SET_AMOUNT:
      return { ...state, selectedAmount: action.amount };
    case Types.WALLET_TOP_UP_CREATE:
      return { ...state, screenState: ScreenState.RELOADING, message: "" };
    case Types.WALLET_TOP_UP_CREATE_SUCCESS:
      return { ...state, screenState: ScreenState.SUCCESS, message: "" };
    case Types.WALLET_TOP_UP_CREATE_FAILURE:
      return { ...state, screenState: ScreenState.SUCCESS, message: action.message };
    case Types.WALLET_TOP_UP_SET_SCREEN_STATE:
      // Empties the message too, so a state set after a failure takes its text away.
      return { ...state, screenState: action.screenState, message: "" };
    case Types.WALLET_TOP_UP_CLEAR:
      return initialState;
    default:
      return state;
  }
}
