export { FoodFavorite, type FoodFavoriteProps } from "./FoodFavorite";
