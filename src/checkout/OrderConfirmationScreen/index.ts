export {
  OrderConfirmationScreen as default,
  type OrderConfirmationScreenProps,
} from "./OrderConfirmationScreen";
