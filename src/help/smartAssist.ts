import { RequestState } from "../store/states";

export interface SmartAssistState {
  status: RequestState;
  /** By `entry_point_code`. */
  entryPoints: Readonly<Record<string, unknown>>;
}

declare module "../store/AppState" {
  interface AppState {
    smartAssist: SmartAssistState;
  }
}

const initialState: SmartAssistState = { status: RequestState.DEFAULT, entryPoints: {} };

/** Outlives a store reset: help is the same in every marketplace. */
export const smartAssistReducer = (state: SmartAssistState = initialState): SmartAssistState => state;
