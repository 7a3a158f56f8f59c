/*
 * Names the actions of the category menu and builds them: asking for the menu, settling that with
 * data or a message, and keeping the addresses of recent categories.
 */
import { names } from "../store/names";
import type { CategoryMenuData } from "./CategoryMenuData";

export const CategoriesActionTypes = names(
  "CATEGORIES_GET",
  "CATEGORIES_REFRESH",
  "CATEGORIES_GET_SUCCESS",
  "CATEGORIES_GET_FAIL",
  "CATEGORIES_SET_RECENT_CATEGORIES",
  "CATEGORIES_CLEAR_RECENT_CATEGORIES",
);

/**
 * These build plain objects and load nothing themselves. Loading and refreshing have types of
 * their own, so that whoever handles them can tell one from the other.
 */
export const CategoriesActions = {
  getCategoriesList: () => ({ type: CategoriesActionTypes.CATEGORIES_GET }),
  refreshCategoriesList: () => ({ type: CategoriesActionTypes.CATEGORIES_REFRESH }),
  getCategoriesListSuccess: (categories: CategoryMenuData) => ({
    type: CategoriesActionTypes.CATEGORIES_GET_SUCCESS,
    categories,
  }),
  // Carries a text and not the error object, which keeps the action plain data.
  getCategoriesListFail: (message: string) => ({ type: CategoriesActionTypes.CATEGORIES_GET_FAIL, message }),
  /** Addresses, the newest first. */
  setRecentCategories: (recentCategories: readonly string[]) => ({
    type: CategoriesActionTypes.CATEGORIES_SET_RECENT_CATEGORIES,
    recentCategories,
  }),
  clearRecentCategories: () => ({ type: CategoriesActionTypes.CATEGORIES_CLEAR_RECENT_CATEGORIES }),
};
