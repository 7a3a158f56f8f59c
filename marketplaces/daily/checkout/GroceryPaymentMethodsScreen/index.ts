export {
  GroceryPaymentMethodsScreen as default,
  type GroceryPaymentMethodsScreenProps,
} from "./GroceryPaymentMethodsScreen";
