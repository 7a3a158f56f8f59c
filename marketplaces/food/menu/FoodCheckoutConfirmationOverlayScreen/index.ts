export {
  FoodCheckoutConfirmationOverlayScreen as default,
  type FoodCheckoutConfirmationOverlayScreenProps,
} from "./FoodCheckoutConfirmationOverlayScreen";
