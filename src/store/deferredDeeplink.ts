/*
 * Keeps a single link in the store. Setting one replaces the link before it; removing it and
 * resetting the whole store both lead back to null.
 */
import type { UnknownAction } from "redux";
import { names } from "./names";
import { StoreActionTypes } from "./StoreActions";

/** The link that brought a new customer to the app, until the home screen opens it. */
export interface DeferredDeeplinkState {
  deeplink: string | null;
}

/**
 * This adds to the type only: the reducer has to be mounted under the same key,
 * `deferredDeeplink`, for the state to be there.
 */
declare module "./AppState" {
  interface AppState {
    deferredDeeplink: DeferredDeeplinkState;
  }
}

export const DeferredDeeplinkActionTypes = names("SET_DEEPLINK", "REMOVE_DEEPLINK");

export const DeferredDeeplinkActions = {
  setDeeplink: (deeplink: string) => ({ type: DeferredDeeplinkActionTypes.SET_DEEPLINK, deeplink }),
  removeDeeplink: () => ({ type: DeferredDeeplinkActionTypes.REMOVE_DEEPLINK }),
};

const initialState: DeferredDeeplinkState = { deeplink: null };

export function deferredDeeplinkReducer(state = initialState, action: UnknownAction): DeferredDeeplinkState {
  switch (action.type) {
    case DeferredDeeplinkActionTypes.SET_DEEPLINK:
      // The cast is needed because `UnknownAction` leaves extra members `unknown`; it holds for
      // actions made by `setDeeplink`.
      return { deeplink: (action as ReturnType<typeof DeferredDeeplinkActions.setDeeplink>).deeplink };
    case DeferredDeeplinkActionTypes.REMOVE_DEEPLINK:
    case StoreActionTypes.STORE_RESET_ALL:
      return initialState;
    default:
      return state;
  }
}
