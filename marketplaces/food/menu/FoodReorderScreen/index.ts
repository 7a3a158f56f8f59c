export { FoodReorderScreen as default, type FoodReorderScreenProps } from "./FoodReorderScreen";
