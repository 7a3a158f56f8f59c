/*
 * Keeps the search part of the app's state: the recent searches and two lists of CMS modules. The
 * reducer replaces a list as a whole and never changes one in place, so a list that is still the
 * same object hasn't changed.
 */
import type { UnknownAction } from "redux";
import type { CmsModuleItem } from "../cms/CmsPage";
import { StoreActionTypes } from "../store/StoreActions";
import type { RecentSearch } from "./RecentSearches";
import { type SearchActions, SearchActionTypes } from "./SearchActions";

export interface SearchState {
  /** Those of the selected marketplace, the newest first. */
  recentSearches: readonly RecentSearch[];
  /** What the search screens of instant and food show before anything is typed. */
  presearchCMS: readonly CmsModuleItem[];
  presearchCMSFood: readonly CmsModuleItem[];
}

declare module "../store/AppState" {
  interface AppState {
    search: SearchState;
  }
}

/**
 * Derived from the action creators, so a new creator joins the union by itself and `action.type`
 * narrows to its fields.
 */
type Action = ReturnType<(typeof SearchActions)[keyof typeof SearchActions]>;

const initialState: SearchState = { recentSearches: [], presearchCMS: [], presearchCMSFood: [] };

export function searchReducer(state = initialState, unknownAction: UnknownAction): SearchState {
  // Handled before the cast because this action isn't one of `SearchActions`. It empties the
  // recent searches but keeps both CMS lists.
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return { ...state, recentSearches: [] };
  const action = unknownAction as Action;
  switch (action.type) {
    case SearchActionTypes.SEARCH_SET_RECENT_SEARCHES:
      return { ...state, recentSearches: action.recentSearches };
    case SearchActionTypes.SEARCH_CLEAR_RECENT_SEARCHES:
      return { ...state, recentSearches: [] };
    case SearchActionTypes.SEARCH_GET_PRESEARCH_CMS_SUCCESS:
      return { ...state, presearchCMS: action.presearchCMS };
    case SearchActionTypes.SEARCH_GET_PRESEARCH_CMS_FOOD_SUCCESS:
      return { ...state, presearchCMSFood: action.presearchCMSFood };
    default:
      // Returning the same object tells subscribers that nothing here has changed.
      return state;
  }
}
