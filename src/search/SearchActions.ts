import { names } from "../store/names";

export const SearchActionTypes = names(
  "SEARCH_SET_RECENT_SEARCHES",
  "SEARCH_CLEAR_RECENT_SEARCHES",
  "SEARCH_GET_PRESEARCH_CMS",
  "SEARCH_GET_PRESEARCH_CMS_FOOD",
  "SEARCH_GET_PRESEARCH_CMS_SUCCESS",
  "SEARCH_GET_PRESEARCH_CMS_FOOD_SUCCESS",
);

export const SearchActions = {
  getPresearchCMS: () => ({ type: SearchActionTypes.SEARCH_GET_PRESEARCH_CMS }),
  getPresearchCMSFood: () => ({ type: SearchActionTypes.SEARCH_GET_PRESEARCH_CMS_FOOD }),
};
