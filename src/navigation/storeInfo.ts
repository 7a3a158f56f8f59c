import type { UnknownAction } from "redux";
import { names } from "../store/names";
import { StoreActionTypes } from "../store/StoreActions";

export const StoreInfoActionTypes = names("STORE_INFO_SET_TAB");

/** The official store of a brand or seller that a page belongs to. */
export interface StoreInfo {
  storeCode?: string;
  storeUrl?: string;
  settings?: {
    name?: string;
    color?: string;
    fontSize?: number;
    /** A key of the picture service. */
    logo?: string;
    /** Of the store's header. */
    subtitle?: string;
    bannerUrl?: string;
    tabs?: readonly StoreTab[];
    /** Short invitations, one after the other. */
    callToActions?: readonly { text: string; linkUrl?: string }[];
    /** The customer follows the store. */
    isFollowed?: boolean;
  };
}

/** One of the store's own pages. */
export interface StoreTab {
  name: string;
  url: string;
  isSelected?: boolean;
}

/** The store of the latest store page of each bottom tab. */
export interface StoreInfoState {
  tabs: Readonly<Record<number, StoreInfo | undefined>>;
}

declare module "../store/AppState" {
  interface AppState {
    storeInfo: StoreInfoState;
  }
}

export const StoreInfoActions = {
  setTabStoreInfo: (tabIndex: number, data?: StoreInfo) => ({
    type: StoreInfoActionTypes.STORE_INFO_SET_TAB,
    tabIndex,
    data,
  }),
};

const initialState: StoreInfoState = { tabs: {} };

export function StoreInfoReducer(state = initialState, action: UnknownAction): StoreInfoState {
  switch (action.type) {
    case StoreInfoActionTypes.STORE_INFO_SET_TAB: {
      const { tabIndex, data } = action as ReturnType<typeof StoreInfoActions.setTabStoreInfo>;
      return { ...state, tabs: { ...state.tabs, [tabIndex]: data } };
    }
    case StoreActionTypes.STORE_RESET_ALL:
      return initialState;
    default:
      return state;
  }
}
