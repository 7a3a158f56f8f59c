export {
  FoodPickupOverlayScreen as default,
  type FoodPickupOverlayScreenProps,
} from "./FoodPickupOverlayScreen";
