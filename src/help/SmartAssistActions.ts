import { names } from "../store/names";

export const SmartAssistActionTypes = names("SMART_ASSIST_GET_ENTRY_POINTS");

export const SmartAssistActions = {
  getHelpEntryPoints: () => ({ type: SmartAssistActionTypes.SMART_ASSIST_GET_ENTRY_POINTS }),
};
