/*
 * Builds the plain action objects for recent searches and for the content shown before a search.
 * That content comes in pairs, a request without data and a success that carries the modules, with
 * separate types for food.
 */
import type { CmsModuleItem } from "../cms/CmsPage";
import { names } from "../store/names";
import type { RecentSearch } from "./RecentSearches";

export const SearchActionTypes = names(
  "SEARCH_SET_RECENT_SEARCHES",
  "SEARCH_CLEAR_RECENT_SEARCHES",
  "SEARCH_GET_PRESEARCH_CMS",
  "SEARCH_GET_PRESEARCH_CMS_FOOD",
  "SEARCH_GET_PRESEARCH_CMS_SUCCESS",
  "SEARCH_GET_PRESEARCH_CMS_FOOD_SUCCESS",
);

export const SearchActions = {
  // Carries the complete list, not one new entry. The list may mix entries with plain strings, so
  // readers go through queryOf.
  setRecentSearches: (recentSearches: readonly RecentSearch[]) => ({
    type: SearchActionTypes.SEARCH_SET_RECENT_SEARCHES,
    recentSearches,
  }),
  clearRecentSearches: () => ({ type: SearchActionTypes.SEARCH_CLEAR_RECENT_SEARCHES }),
  getPresearchCMS: () => ({ type: SearchActionTypes.SEARCH_GET_PRESEARCH_CMS }),
  getPresearchCMSFood: () => ({ type: SearchActionTypes.SEARCH_GET_PRESEARCH_CMS_FOOD }),
  getPresearchCMSSuccess: (presearchCMS: readonly CmsModuleItem[]) => ({
    type: SearchActionTypes.SEARCH_GET_PRESEARCH_CMS_SUCCESS,
    presearchCMS,
  }),
  getPresearchCMSFoodSuccess: (presearchCMSFood: readonly CmsModuleItem[]) => ({
    type: SearchActionTypes.SEARCH_GET_PRESEARCH_CMS_FOOD_SUCCESS,
    presearchCMSFood,
  }),
};
