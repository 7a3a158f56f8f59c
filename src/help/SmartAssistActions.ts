/*
 * Defines the actions for fetching the help's entry points: a request without data, then a success
 * that carries the entry points or a failure.
 */
import { names } from "../store/names";
import type { HelpEntryPoints } from "./SmartAssistService";

export const SmartAssistActionTypes = names(
  "SMART_ASSIST_GET_ENTRY_POINTS",
  "SMART_ASSIST_GET_ENTRY_POINTS_SUCCESS",
  "SMART_ASSIST_GET_ENTRY_POINTS_FAILURE",
);
const Types = SmartAssistActionTypes;

export const SmartAssistActions = {
  getHelpEntryPoints: () => ({ type: Types.SMART_ASSIST_GET_ENTRY_POINTS }),
  getHelpEntryPointsSuccess: (data: HelpEntryPoints) => ({
    type: Types.SMART_ASSIST_GET_ENTRY_POINTS_SUCCESS,
    data,
  }),
  // Carries no error, so reducers learn only that the request failed.
  getHelpEntryPointsFailure: () => ({ type: Types.SMART_ASSIST_GET_ENTRY_POINTS_FAILURE }),
};
