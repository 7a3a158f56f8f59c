export { FoodEnableLocationScreen, FoodEnableLocationScreen as default } from "./FoodEnableLocationScreen";
