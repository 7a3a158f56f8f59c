export {
  DeliverySelectRatingReasonsScreen as default,
  type DeliverySelectRatingReasonsScreenProps,
} from "./DeliverySelectRatingReasonsScreen";
