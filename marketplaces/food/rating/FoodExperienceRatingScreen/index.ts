export {
  FoodExperienceRatingScreen as default,
  type FoodExperienceRatingScreenProps,
} from "./FoodExperienceRatingScreen";
