export { FoodRatingThankyouScreen as default } from "./FoodRatingThankyouScreen";
