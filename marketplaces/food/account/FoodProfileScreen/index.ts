export { FoodProfileScreen, FoodProfileScreen as default } from "./FoodProfileScreen";
