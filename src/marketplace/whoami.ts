import type { UnknownAction } from "redux";
import { type CustomerActions, CustomerActionTypes } from "../account/CustomerActions";
import type { AddressData, SelectedPin } from "../address/AddressData";
import { names } from "../store/names";
import { RequestState } from "../store/states";
import { isRecord } from "../utils/isRecord";
import type { CustomerData, Experience, WhoamiData } from "./WhoamiData";

export interface WhoamiState {
  status: RequestState;
  data: WhoamiData | null;
  selectedPin: SelectedPin | null;
  /** Why the last load failed. */
  message: string;
}

declare module "../store/AppState" {
  interface AppState {
    whoami: WhoamiState;
  }
}

export const WhoamiActionTypes = names(
  "WHOAMI_GET",
  "WHOAMI_GET_SUCCESS",
  "WHOAMI_GET_FAILURE",
  "WHOAMI_SET_PIN",
  "SYNC_WHOAMI_WITH_CUSTOMER_REDUCER",
  "WHOAMI_SET_SELECTED_ADDRESS",
);

export const WhoamiActions = {
  /**
   * `isAppStarting` asks for the device's position first; `isInitialFlow` leaves the root alone when the offered
   * marketplaces changed.
   */
  getWhoami: (
    success?: (whoami: WhoamiData) => void,
    error?: () => void,
    isAppStarting?: boolean,
    isInitialFlow?: boolean,
  ) => ({ type: WhoamiActionTypes.WHOAMI_GET, success, error, isAppStarting, isInitialFlow }),
  getWhoamiSuccess: (data: WhoamiData) => ({ type: WhoamiActionTypes.WHOAMI_GET_SUCCESS, data }),
  getWhoamiFailure: (message = "") => ({ type: WhoamiActionTypes.WHOAMI_GET_FAILURE, message }),
  setWhoamiPin: (data?: SelectedPin | null) => ({ type: WhoamiActionTypes.WHOAMI_SET_PIN, data }),
  syncWhoamiWithCustomerReducer: (data: CustomerData) => ({
    type: WhoamiActionTypes.SYNC_WHOAMI_WITH_CUSTOMER_REDUCER,
    data,
  }),
  /** What the server has just said of a marketplace's address; the next whoami answer says it again. */
  setSelectedAddress: (marketplace: string, address?: AddressData) => ({
    type: WhoamiActionTypes.WHOAMI_SET_SELECTED_ADDRESS,
    marketplace,
    address,
  }),
};

type Action =
  | ReturnType<(typeof WhoamiActions)[keyof typeof WhoamiActions]>
  | ReturnType<typeof CustomerActions.signOutSuccess | typeof CustomerActions.deleteAccountSuccess>;

type Fields = Record<string, unknown>;

/** The store's own: the answer also goes to whoever asked for it. Phones' engines lack `structuredClone`. */
function copy<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value));
}

/** A record that comes as nothing, or as an empty list, changes nothing. */
function merge(base: Fields, changes: Fields): Fields {
  const merged = { ...base };
  for (const [key, change] of Object.entries(changes)) {
    const old = merged[key];
    if (isRecord(old)) merged[key] = isRecord(change) ? merge(old, change) : old;
    else if (change != null) merged[key] = change;
  }
  return merged;
}

function withAddresses(
  state: WhoamiState,
  addressOf: (experience: Experience) => AddressData | undefined,
): WhoamiState {
  const experiences = state.data?.experiences ?? [];
  const changed = experiences.map((experience) => {
    const selectedAddress = addressOf(experience);
    return selectedAddress === experience.selectedAddress ? experience : { ...experience, selectedAddress };
  });
  const isSame = changed.every((experience, index) => experience === experiences[index]);
  return isSame ? state : { ...state, data: { ...state.data, experiences: changed } };
}

/** A change of marketplace takes who is signed in from here. */
function withoutCustomer(state: WhoamiState): WhoamiState {
  if (!state.data?.customer) return state;
  const { customer: _, ...data } = state.data;
  return { ...state, data };
}

const initialState: WhoamiState = {
  status: RequestState.DEFAULT,
  data: null,
  selectedPin: null,
  message: "",
};

/** Survives a store reset, so that the next marketplace can be drawn from the answer already held. */
export function whoamiReducer(state: WhoamiState = initialState, unknownAction: UnknownAction): WhoamiState {
  const action = unknownAction as Action;
  switch (action.type) {
    case WhoamiActionTypes.WHOAMI_GET:
      return { ...state, status: RequestState.LOADING };
    case WhoamiActionTypes.WHOAMI_GET_SUCCESS:
      return { ...state, status: RequestState.SUCCESS, data: copy(action.data) };
    case WhoamiActionTypes.WHOAMI_GET_FAILURE:
      return { ...state, status: RequestState.ERROR, message: action.message };
    case WhoamiActionTypes.WHOAMI_SET_PIN: {
      const { lat, lng, area, city } = action.data ?? {};
      return { ...state, selectedPin: { lat, lng, area, city } };
    }
    case WhoamiActionTypes.SYNC_WHOAMI_WITH_CUSTOMER_REDUCER:
      if (!state.data) return state;
      return {
        ...state,
        data: { ...state.data, customer: copy(merge({ ...state.data.customer }, { ...action.data })) },
      };
    case WhoamiActionTypes.WHOAMI_SET_SELECTED_ADDRESS:
      return withAddresses(state, (experience) =>
        experience.name === action.marketplace ? action.address : experience.selectedAddress,
      );
    case CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS:
    case CustomerActionTypes.CUSTOMER_DELETE_ACCOUNT_SUCCESS:
      return withAddresses(withoutCustomer(state), () => undefined);
    default:
      return state;
  }
}
