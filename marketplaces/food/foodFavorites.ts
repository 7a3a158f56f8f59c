import { names } from "../../src/store/names";
import { resettable } from "../../src/store/resettable";

export interface FoodFavoritesState {
  restaurantCodes: Readonly<Record<string, boolean>>;
  isLoading: boolean;
}

declare module "../../src/store/AppState" {
  interface AppState {
    foodFavorites: FoodFavoritesState;
  }
}

export const FoodFavoritesActionTypes = names("FOOD_FAVORITES_GET_CODES");

export const FoodFavoritesActions = {
  getFavoritesCodes: () => ({ type: FoodFavoritesActionTypes.FOOD_FAVORITES_GET_CODES }),
};

export const foodFavorites = resettable<FoodFavoritesState>({ restaurantCodes: {}, isLoading: true });
