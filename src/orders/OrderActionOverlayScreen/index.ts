export {
  OrderActionOverlayScreen as default,
  type OrderActionOverlayScreenProps,
} from "./OrderActionOverlayScreen";
