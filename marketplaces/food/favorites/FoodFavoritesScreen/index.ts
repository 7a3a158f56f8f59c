export { FoodFavoritesScreen, FoodFavoritesScreen as default } from "./FoodFavoritesScreen";
