/*
 * Keeps the server's help entry points in a map by code, next to the state of their request. A
 * request changes only the status, a success replaces the whole map, and a failure empties it.
 * Other actions get the same state object back, so selectors see no change.
 */
import type { UnknownAction } from "redux";
import { RequestState } from "../store/states";
import { present } from "../utils/present";
import { type SmartAssistActions, SmartAssistActionTypes as Types } from "./SmartAssistActions";
import type { HelpEntryPoint } from "./SmartAssistService";

export interface SmartAssistState {
  status: RequestState;
  /** By `entry_point_code`. */
  entryPoints: Readonly<Record<string, HelpEntryPoint>>;
}

declare module "../store/AppState" {
  interface AppState {
    smartAssist: SmartAssistState;
  }
}

type Action = ReturnType<(typeof SmartAssistActions)[keyof typeof SmartAssistActions]>;

const initialState: SmartAssistState = { status: RequestState.DEFAULT, entryPoints: {} };

/** Outlives a store reset: help is the same in every marketplace. */
export function smartAssistReducer(
  state: SmartAssistState = initialState,
  unknown: UnknownAction,
): SmartAssistState {
  const action = unknown as Action;
  switch (action.type) {
    case Types.SMART_ASSIST_GET_ENTRY_POINTS:
      return { ...state, status: RequestState.LOADING };
    case Types.SMART_ASSIST_GET_ENTRY_POINTS_SUCCESS: {
      const entries = present(
        (action as ReturnType<typeof SmartAssistActions.getHelpEntryPointsSuccess>).data.entry_points,
      );
      // An entry with an empty or absent code yields no pair. For a repeated code the last pair
      // wins, because `Object.fromEntries` overwrites: a/Old, a/New and b become two keys, with
      // New under a.
      const coded = entries.flatMap((entry) =>
        entry.entry_point_code ? [[entry.entry_point_code, entry] as const] : [],
      );
      return { status: RequestState.SUCCESS, entryPoints: Object.fromEntries(coded) };
    }
    case Types.SMART_ASSIST_GET_ENTRY_POINTS_FAILURE:
      return { status: RequestState.ERROR, entryPoints: {} };
    default:
      return state;
  }
}
