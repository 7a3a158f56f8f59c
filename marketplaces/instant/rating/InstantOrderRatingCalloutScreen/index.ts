export {
  InstantOrderRatingCalloutScreen as default,
  type InstantOrderRatingCalloutScreenProps,
} from "./InstantOrderRatingCalloutScreen";
