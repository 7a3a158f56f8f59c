export {
  OrderConfirmChangesScreen as default,
  type OrderConfirmChangesScreenProps,
} from "./OrderConfirmChangesScreen";
