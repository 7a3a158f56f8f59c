export { InstantOrderRating, isRatingShown } from "./InstantOrderRating";
