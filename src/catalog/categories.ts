/*
 * Holds the shape and the starting values of the `categories` part of the store, and adds that
 * part to the type of the app's state.
 */
import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";

export interface CategoriesState {
  items: readonly unknown[];
  recentCategories: readonly unknown[];
  categoriesMap: Readonly<Record<string, unknown>>;
  screenState: ScreenState;
  isRefreshing: boolean;
  message: string;
}

/**
 * Merges into the existing interface, so selectors see `categories` typed; it adds nothing at run
 * time.
 */
declare module "../store/AppState" {
  interface AppState {
    categories: CategoriesState;
  }
}

export const categoriesReducer = resettable<CategoriesState>({
  items: [],
  recentCategories: [],
  categoriesMap: {},
  screenState: ScreenState.DEFAULT,
  isRefreshing: false,
  message: "",
});
