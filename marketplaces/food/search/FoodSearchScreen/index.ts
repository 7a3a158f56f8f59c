export { FoodSearchScreen, FoodSearchScreen as default } from "./FoodSearchScreen";
