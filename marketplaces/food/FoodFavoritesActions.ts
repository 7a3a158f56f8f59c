import { names } from "../../src/store/names";

export const FoodFavoritesActionTypes = names(
  "FOOD_FAVORITES_CODES_GET",
  "FOOD_FAVORITES_CODES_GET_SUCCESS",
  "FOOD_FAVORITES_ADD",
  "FOOD_FAVORITES_ADD_SUCCESS",
  "FOOD_FAVORITES_REMOVE",
  "FOOD_FAVORITES_REMOVE_SUCCESS",
);

const Types = FoodFavoritesActionTypes;

/** All favourites by restaurant code, as the server has them. */
export type FavoriteCodes = Readonly<Record<string, boolean>>;
/** What taps have changed, by outlet: true for a new favourite, false for one that is none any more. */
export type ChangedOutlets = Readonly<Record<string, boolean>>;
type OnFailure = (error: unknown) => void;

/** Favourites are changed by outlet and kept by restaurant. */
export const FoodFavoritesActions = {
  getFavoritesCodes: () => ({ type: Types.FOOD_FAVORITES_CODES_GET }),
  getFavoritesCodesSuccess: (restaurantCodes: FavoriteCodes, changedOutlets?: ChangedOutlets) => ({
    type: Types.FOOD_FAVORITES_CODES_GET_SUCCESS,
    restaurantCodes,
    changedOutlets,
  }),
  addFavorite: (outletCode: string, onFailure?: OnFailure) => ({
    type: Types.FOOD_FAVORITES_ADD,
    outletCode,
    onFailure,
  }),
  addFavoriteSuccess: (restaurantCodes: FavoriteCodes, changedOutlets?: ChangedOutlets) => ({
    type: Types.FOOD_FAVORITES_ADD_SUCCESS,
    restaurantCodes,
    changedOutlets,
  }),
  removeFavorite: (outletCode: string, onFailure?: OnFailure) => ({
    type: Types.FOOD_FAVORITES_REMOVE,
    outletCode,
    onFailure,
  }),
  removeFavoriteSuccess: (restaurantCodes: FavoriteCodes, changedOutlets?: ChangedOutlets) => ({
    type: Types.FOOD_FAVORITES_REMOVE_SUCCESS,
    restaurantCodes,
    changedOutlets,
  }),
};
