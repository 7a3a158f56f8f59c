export {
  CheckoutDeliveryWarningScreen as default,
  type CheckoutDeliveryWarningScreenProps,
} from "./CheckoutDeliveryWarningScreen";
