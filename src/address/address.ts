/*
 * Keeps the address book in the store together with the state of its requests. Loading the list is
 * tracked in screenState, while creating, updating and choosing a default use isLoading; they
 * share one message. Successful answers replace the whole book, and a clear or a store reset
 * brings back the initial state.
 */
import type { UnknownAction } from "redux";
import { type StoreActions, StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { type AddressActions, AddressActionTypes } from "./AddressActions";
import type { AddressData } from "./AddressData";

export interface AddressState {
  addresses: readonly AddressData[];
  /**
   * Neither loading the list nor deleting sets this.
   */
  isLoading: boolean;
  giftEnabled: boolean;
  /** Of the last load of the list. */
  screenState: ScreenState;
  message: string;
}

/**
 * Merges the slice into AppState for the type checker only; nothing is registered at run time.
 */
declare module "../store/AppState" {
  interface AppState {
    address: AddressState;
  }
}

/**
 * The union of what the action creators return, which lets the switch narrow each case to its own
 * fields.
 */
type Action = ReturnType<(typeof AddressActions)[keyof typeof AddressActions]>;

const initialState: AddressState = {
  addresses: [],
  isLoading: false,
  giftEnabled: false,
  screenState: ScreenState.DEFAULT,
  message: "",
};

/**
 * Picks the two fields of the book, so that an action's type doesn't get spread into the state.
 */
const bookOf = ({ addresses, giftEnabled }: Pick<AddressState, "addresses" | "giftEnabled">) => ({
  addresses,
  giftEnabled,
});

export function addressReducer(state = initialState, unknownAction: UnknownAction): AddressState {
  const action = unknownAction as Action | ReturnType<typeof StoreActions.reset>;
  switch (action.type) {
    case AddressActionTypes.ADDRESSES_GET:
      return { ...state, screenState: ScreenState.LOADING, message: "" };
    case AddressActionTypes.ADDRESSES_GET_SUCCESS:
      return { ...state, ...bookOf(action), screenState: ScreenState.SUCCESS, message: "" };
    case AddressActionTypes.ADDRESSES_GET_FAILURE:
      // The addresses stay, so a failed reload doesn't empty the list.
      return { ...state, screenState: ScreenState.ERROR, message: action.message };
    case AddressActionTypes.ADDRESS_CREATE:
    case AddressActionTypes.ADDRESS_UPDATE:
    case AddressActionTypes.ADDRESS_SET_DEFAULT_ADDRESS:
    // Has no closing cases of its own: isLoading stays true until one of the cases below ends it.
    case AddressActionTypes.ADDRESS_SET_GROCERY_DEFAULT_ADDRESS:
      return { ...state, isLoading: true, message: "" };
    case AddressActionTypes.ADDRESS_CREATE_SUCCESS:
    case AddressActionTypes.ADDRESS_UPDATE_SUCCESS:
    case AddressActionTypes.ADDRESS_SET_DEFAULT_ADDRESS_SUCCESS:
      return { ...state, ...bookOf(action), isLoading: false, message: "" };
    case AddressActionTypes.ADDRESS_CREATE_FAILURE:
    case AddressActionTypes.ADDRESS_UPDATE_FAILURE:
    case AddressActionTypes.ADDRESS_SET_DEFAULT_ADDRESS_FAILURE:
      return { ...state, isLoading: false, message: action.message };
    case AddressActionTypes.ADDRESS_DELETE_SUCCESS:
      return { ...state, ...bookOf(action) };
    case AddressActionTypes.ADDRESS_CLEAR_MESSAGE:
      return { ...state, message: "" };
    case AddressActionTypes.ADDRESS_CLEAR:
    case StoreActionTypes.STORE_RESET_ALL:
      return initialState;
    default:
      // Returns the same object, so actions of other slices cause no change here.
      return state;
  }
}
