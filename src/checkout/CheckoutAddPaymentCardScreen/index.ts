export {
  CheckoutAddPaymentCardScreen as default,
  type CheckoutAddPaymentCardScreenProps,
} from "./CheckoutAddPaymentCardScreen";
