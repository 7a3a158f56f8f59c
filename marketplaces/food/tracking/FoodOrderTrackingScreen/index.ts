export {
  FoodOrderTrackingScreen as default,
  type FoodOrderTrackingScreenProps,
} from "./FoodOrderTrackingScreen";
