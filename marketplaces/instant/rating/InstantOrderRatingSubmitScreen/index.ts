export {
  InstantOrderRatingSubmitScreen as default,
  type InstantOrderRatingSubmitScreenProps,
} from "./InstantOrderRatingSubmitScreen";
