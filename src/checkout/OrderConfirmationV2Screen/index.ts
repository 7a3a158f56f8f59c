export {
  OrderConfirmationV2Screen as default,
  type OrderConfirmationV2ScreenProps,
} from "./OrderConfirmationV2Screen";
