export {
  FoodWarningOverlayScreen as default,
  type FoodWarningOverlayScreenProps,
} from "./FoodWarningOverlayScreen";
