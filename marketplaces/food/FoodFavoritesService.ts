import { RequestQueue } from "../../src/api/RequestQueue";
import type { FoodOutlet } from "../../src/kit/FoodRestaurantBox";
import { type FoodAnswer, foodCatalog, foodOrdering, getFood, postFood } from "./FoodApi";

/** All favourites of the customer. */
type Favorites = FoodAnswer<{ restaurantCodes?: readonly string[] | null }>;

/** Each answer holds the whole list: the last one has to be that to the last tap. */
const inTurn = new RequestQueue();

const edits = `${foodOrdering}/consumer/restaurant/outlet/favorites`;

export const FoodFavoritesService = {
  getFavorites: (page: number, limit: number) =>
    getFood<FoodAnswer<{ results?: readonly FoodOutlet[] | null; nbPages?: number }>>(
      `${foodCatalog}/favorites?page=${page}&limit=${limit}`,
    ),
  getFavoritesCodes: () => getFood<Favorites>(`${foodCatalog}/customer/favorite/restaurants`, inTurn.next()),
  addFavorite: (outletCode: string) => postFood<Favorites>(`${edits}/add`, { outletCode }, inTurn.next()),
  removeFavorite: (outletCode: string) =>
    postFood<Favorites>(`${edits}/remove`, { outletCode }, inTurn.next()),
};
