import type { UnknownAction } from "redux";
import { type ZURActions, ZURActionTypes } from "./ZURActions";

/** What the server settles for the whole game. */
export interface ZURConfig {
  /** Its size counts where both lengths are there. */
  logo?: { imageUrl?: string; width?: number; height?: number };
  intro?: readonly { imageUrl?: string; title?: string; description?: string }[];
  /** Parts of the video player that don't show. */
  iosHiddenFeatures?: readonly string[];
  androidHiddenFeatures?: readonly string[];
  /** The streaming token may travel in a video's address. */
  allowQueryParam?: boolean;
  /** Until the token is first asked for again, in milliseconds. */
  tokenRefreshIntervalV2?: number;
  user: { isSubscribed: boolean };
}

declare module "../store/AppState" {
  interface AppState {
    zur: ZURConfig;
  }
}

const initialState: ZURConfig = { user: { isSubscribed: false } };

/** Outlives a store reset. An answer replaces the members that it has. */
export function zurReducer(state: ZURConfig = initialState, action: UnknownAction): ZURConfig {
  if (action.type !== ZURActionTypes.GET_CONFIG_SUCCESS) return state;
  return { ...state, ...(action as ReturnType<typeof ZURActions.getConfigSuccess>).payload.data };
}
