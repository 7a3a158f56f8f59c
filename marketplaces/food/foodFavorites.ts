/*
 * Keeps the codes of the favourite restaurants and the latest taps in the store. A request sets
 * isLoading and a success replaces the whole list, so codes aren't added or removed here one by
 * one.
 */
import type { UnknownAction } from "redux";
import { ownerChanges } from "../../src/api/takeUntil";
import {
  type ChangedOutlets,
  type FavoriteCodes,
  type FoodFavoritesActions,
  FoodFavoritesActionTypes as Types,
} from "./FoodFavoritesActions";

export interface FoodFavoritesState {
  restaurantCodes: FavoriteCodes;
  /** Says more than a restaurant's record, which may be older. Only for records without a restaurant code. */
  changedOutlets?: ChangedOutlets;
  /** Stays on after a failure. */
  isLoading: boolean;
}

declare module "../../src/store/AppState" {
  interface AppState {
    foodFavorites: FoodFavoritesState;
  }
}

type Action = ReturnType<(typeof FoodFavoritesActions)[keyof typeof FoodFavoritesActions]>;

const initialState: FoodFavoritesState = { restaurantCodes: {}, isLoading: true };

export function foodFavorites(state = initialState, given: UnknownAction): FoodFavoritesState {
  // List and taps go back to empty and isLoading to true, so nothing of the former owner stays.
  if (ownerChanges.includes(given.type)) return initialState;
  // The cast checks nothing; other actions leave by the default case with the same state object.
  const action = given as Action;
  switch (action.type) {
    case Types.FOOD_FAVORITES_CODES_GET:
    case Types.FOOD_FAVORITES_ADD:
    case Types.FOOD_FAVORITES_REMOVE:
      return { ...state, isLoading: true };
    case Types.FOOD_FAVORITES_CODES_GET_SUCCESS:
    case Types.FOOD_FAVORITES_ADD_SUCCESS:
    case Types.FOOD_FAVORITES_REMOVE_SUCCESS: {
      // Later taps win: { a: true } merged with { a: false, b: true } gives { a: false, b: true }.
      const changedOutlets = { ...state.changedOutlets, ...action.changedOutlets };
      return { restaurantCodes: action.restaurantCodes, changedOutlets, isLoading: false };
    }
    default:
      return state;
  }
}
