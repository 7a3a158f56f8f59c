import type { UnknownAction } from "redux";
import type { AddressData } from "../marketplace/WhoamiData";
import { StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { type AddressActions, AddressActionTypes } from "./AddressActions";

export interface AddressState {
  addresses: readonly AddressData[];
  isLoading: boolean;
  giftEnabled: boolean;
  /** Of the last load of the list. */
  screenState: ScreenState;
  message: string;
}

declare module "../store/AppState" {
  interface AppState {
    address: AddressState;
  }
}

type Action = ReturnType<(typeof AddressActions)[keyof typeof AddressActions]>;

const initialState: AddressState = {
  addresses: [],
  isLoading: false,
  giftEnabled: false,
  screenState: ScreenState.DEFAULT,
  message: "",
};

export function addressReducer(state = initialState, unknownAction: UnknownAction): AddressState {
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case AddressActionTypes.ADDRESSES_GET:
      return { ...state, screenState: ScreenState.LOADING, message: "" };
    case AddressActionTypes.ADDRESSES_GET_SUCCESS: {
      const { addresses, giftEnabled } = action;
      return { ...state, addresses, giftEnabled, screenState: ScreenState.SUCCESS, message: "" };
    }
    case AddressActionTypes.ADDRESSES_GET_FAILURE:
      return { ...state, screenState: ScreenState.ERROR, message: action.message };
    default:
      return state;
  }
}
