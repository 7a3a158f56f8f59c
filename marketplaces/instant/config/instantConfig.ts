/*
 * Holds the account part of the instant configuration for the store. It starts with blank entries,
 * is replaced when an answer succeeds, and returns to the blanks on a store reset.
 */
import type { UnknownAction } from "redux";
import { StoreActionTypes } from "../../../src/store/StoreActions";
import { type InstantConfigActions, InstantConfigActionTypes } from "./InstantConfigActions";
import type { InstantConfigData, InstantPromotedEntry } from "./InstantConfigService";

declare module "../../../src/store/AppState" {
  interface AppState {
    instantConfig: Pick<InstantConfigData, "account">;
  }
}

/**
 * Complete but blank, so that the fields of an entry can be read before the configuration has
 * come.
 */
const noEntry: InstantPromotedEntry = {
  menuItem: { icon: "", title: "" },
  bannerImage: "",
  bannerCode: "",
  url: "",
};

const initialState = {
  account: { referrals: noEntry, vip: noEntry, additionalMenuItems: [], cms: [] },
};

type State = Pick<InstantConfigData, "account">;

export function instantConfigReducer(state: State = initialState, action: UnknownAction): State {
  if (action.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  if (action.type !== InstantConfigActionTypes.GET_INSTANT_CONFIG_SUCCESS) return state;
  const { instantConfig } = action as ReturnType<typeof InstantConfigActions.getInstantConfigSuccess>;
  // Replaces the account whole, without merging: an answer that has none leaves it undefined, not
  // blank. The onboarding of the same answer isn't kept here.
  return { account: instantConfig.account };
}
