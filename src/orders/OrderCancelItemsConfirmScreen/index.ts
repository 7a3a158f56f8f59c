export {
  OrderCancelItemsConfirmScreen as default,
  type OrderCancelItemsConfirmScreenProps,
} from "./OrderCancelItemsConfirmScreen";
