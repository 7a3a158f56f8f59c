export {
  FoodScheduleDeliveryOverlayScreen as default,
  type FoodScheduleDeliveryOverlayScreenProps,
} from "./FoodScheduleDeliveryOverlayScreen";
