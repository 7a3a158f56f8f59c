export {
  InstantOrderRatingSuccessScreen as default,
  type InstantOrderRatingSuccessScreenProps,
} from "./InstantOrderRatingSuccessScreen";
