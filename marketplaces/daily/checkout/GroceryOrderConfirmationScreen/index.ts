export {
  GroceryOrderConfirmationScreen as default,
  type GroceryOrderConfirmationScreenProps,
} from "./GroceryOrderConfirmationScreen";
