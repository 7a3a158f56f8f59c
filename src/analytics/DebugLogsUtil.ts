/*
 * Writes each value as JSON, joins them without a separator and dispatches the text as one log
 * entry.
 */
import { appStore } from "../store/appStore";
import { DebugLogsActions } from "./debugLogs";

export const DebugLogsUtil = {
  push(...values: unknown[]): void {
    appStore.dispatch(DebugLogsActions.push(values.map((value) => JSON.stringify(value)).join("")));
  },
};
