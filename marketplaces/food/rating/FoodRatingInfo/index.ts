export { FoodRatingInfo } from "./FoodRatingInfo";
