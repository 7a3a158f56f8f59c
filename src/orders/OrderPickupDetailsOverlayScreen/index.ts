export {
  OrderPickupDetailsOverlayScreen as default,
  type OrderPickupDetailsOverlayScreenProps,
} from "./OrderPickupDetailsOverlayScreen";
