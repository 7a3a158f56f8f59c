/*
 * Keeps the categories part of the store: the list of categories, a map derived from it, the
 * recently visited addresses and the progress of loading. A first load is tracked by `screenState`
 * and a refresh by `isRefreshing`, and one success or failure action ends both. The map is rebuilt
 * from the items in the same step that stores them, so the two stay in line. The recent addresses
 * change independently of loading.
 */
import type { UnknownAction } from "redux";
import { StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { present } from "../utils/present";
import { type CategoriesActions, CategoriesActionTypes } from "./CategoriesActions";
import { type CategoriesMap, CategoriesUtil } from "./CategoriesUtil";
import type { MainCategory } from "./CategoryMenuData";

export interface CategoriesState {
  items: readonly MainCategory[];
  /** Addresses of categories, the last visited first. */
  recentCategories: readonly string[];
  categoriesMap: CategoriesMap;
  screenState: ScreenState;
  isRefreshing: boolean;
  message: string;
}

/**
 * Adds this slice to the shared state type by declaration merging. It has no effect at run time.
 */
declare module "../store/AppState" {
  interface AppState {
    categories: CategoriesState;
  }
}

/**
 * The union of what the action creators return, so each case below sees the fields of its own
 * action.
 */
type Action = ReturnType<(typeof CategoriesActions)[keyof typeof CategoriesActions]>;

const initialState: CategoriesState = {
  items: [],
  recentCategories: [],
  categoriesMap: {},
  screenState: ScreenState.DEFAULT,
  isRefreshing: false,
  message: "",
};

export function categoriesReducer(state = initialState, unknownAction: UnknownAction): CategoriesState {
  // The very same initial object is returned, so recent categories are dropped too.
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  // The cast is only for the type checker: actions of other slices arrive here as well and end in
  // `default`, which must return the same state object.
  const action = unknownAction as Action;
  switch (action.type) {
    case CategoriesActionTypes.CATEGORIES_GET:
      return { ...state, message: "", screenState: ScreenState.LOADING };
    case CategoriesActionTypes.CATEGORIES_REFRESH:
      // `screenState` is left alone, so a refresh doesn't turn the screen back to loading.
      return { ...state, message: "", isRefreshing: true };
    case CategoriesActionTypes.CATEGORIES_GET_SUCCESS: {
      const items = present(action.categories?.items);
      return {
        ...state,
        message: "",
        items,
        categoriesMap: CategoriesUtil.getCategoriesMap(items),
        screenState: ScreenState.SUCCESS,
        isRefreshing: false,
      };
    }
    case CategoriesActionTypes.CATEGORIES_GET_FAIL:
      // The items and the map of the last success are kept, although the screen state becomes an
      // error.
      return { ...state, message: action.message, screenState: ScreenState.ERROR, isRefreshing: false };
    case CategoriesActionTypes.CATEGORIES_SET_RECENT_CATEGORIES:
      return { ...state, recentCategories: action.recentCategories };
    case CategoriesActionTypes.CATEGORIES_CLEAR_RECENT_CATEGORIES:
      return { ...state, recentCategories: [] };
    default:
      return state;
  }
}
