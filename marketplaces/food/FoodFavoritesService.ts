import { type FoodAnswer, foodCatalog, foodOrdering, getFood, postFood } from "./FoodApi";

/** All favourites of the customer. */
type Favorites = FoodAnswer<{ restaurantCodes?: readonly string[] | null }>;

const edits = `${foodOrdering}/consumer/restaurant/outlet/favorites`;

export const FoodFavoritesService = {
  getFavorites: (page: number, limit: number) =>
    getFood(`${foodCatalog}/favorites?page=${page}&limit=${limit}`),
  getFavoritesCodes: () => getFood<Favorites>(`${foodCatalog}/customer/favorite/restaurants`),
  addFavorite: (outletCode: string) => postFood<Favorites>(`${edits}/add`, { outletCode }),
  removeFavorite: (outletCode: string) => postFood<Favorites>(`${edits}/remove`, { outletCode }),
};
