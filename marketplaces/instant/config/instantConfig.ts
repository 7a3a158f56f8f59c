import type { UnknownAction } from "redux";
import { StoreActionTypes } from "../../../src/store/StoreActions";
import { type InstantConfigActions, InstantConfigActionTypes } from "./InstantConfigActions";
import type { InstantConfigData, InstantPromotedEntry } from "./InstantConfigService";

declare module "../../../src/store/AppState" {
  interface AppState {
    instantConfig: InstantConfigData;
  }
}

const noEntry: InstantPromotedEntry = {
  menuItem: { icon: "", title: "" },
  bannerImage: "",
  bannerCode: "",
  url: "",
};

const initialState: InstantConfigData = {
  account: { referrals: noEntry, vip: noEntry, additionalMenuItems: [], cms: [] },
};

export function instantConfigReducer(state = initialState, action: UnknownAction): InstantConfigData {
  if (action.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  if (action.type !== InstantConfigActionTypes.GET_INSTANT_CONFIG_SUCCESS) return state;
  const { instantConfig } = action as ReturnType<typeof InstantConfigActions.getInstantConfigSuccess>;
  return { account: instantConfig.account };
}
