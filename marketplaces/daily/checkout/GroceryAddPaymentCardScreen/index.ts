export {
  GroceryAddPaymentCardScreen as default,
  type GroceryAddPaymentCardScreenProps,
} from "./GroceryAddPaymentCardScreen";
