export { FoodRatingScreen as default, type FoodRatingScreenProps } from "./FoodRatingScreen";
