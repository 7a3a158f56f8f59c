export {
  FoodRatingFeedbackScreen as default,
  type FoodRatingFeedbackScreenProps,
} from "./FoodRatingFeedbackScreen";
