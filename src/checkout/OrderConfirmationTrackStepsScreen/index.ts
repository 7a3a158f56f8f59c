export {
  OrderConfirmationTrackStepsScreen as default,
  type OrderConfirmationTrackStepsScreenProps,
} from "./OrderConfirmationTrackStepsScreen";
