/*
 * Lists the action types for loading categories and for keeping recent ones.
 */
import { names } from "../store/names";

export const CategoriesActionTypes = names(
  "CATEGORIES_GET",
  "CATEGORIES_REFRESH",
  "CATEGORIES_GET_SUCCESS",
  "CATEGORIES_GET_FAIL",
  "CATEGORIES_SET_RECENT_CATEGORIES",
  "CATEGORIES_CLEAR_RECENT_CATEGORIES",
);
