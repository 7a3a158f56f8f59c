/*
 * Keeps debug log lines in a store slice: a push action carries one line, and the reducer puts it
 * in front of the others.
 */
import type { UnknownAction } from "redux";
import { names } from "../store/names";

export const DebugLogsTypes = names("DEBUG_LOG_PUSH");

export interface DebugLogsState {
  /** Newest first. */
  logs: readonly string[];
}

declare module "../store/AppState" {
  interface AppState {
    debugLogs: DebugLogsState;
  }
}

export const DebugLogsActions = {
  push: (logMessage: string) => ({ type: DebugLogsTypes.DEBUG_LOG_PUSH, logMessage }),
};

/** Survives a store reset, which may be what is being looked into. */
export function debugLogs(state: DebugLogsState = { logs: [] }, action: UnknownAction): DebugLogsState {
  // Other actions get the same state object back, so a reset passes through without emptying the
  // list.
  return action.type === DebugLogsTypes.DEBUG_LOG_PUSH
    ? { logs: [(action as ReturnType<typeof DebugLogsActions.push>).logMessage, ...state.logs] }
    : state;
}
