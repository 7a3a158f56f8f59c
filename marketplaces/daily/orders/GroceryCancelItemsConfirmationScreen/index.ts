export {
  GroceryCancelItemsConfirmationScreen as default,
  type GroceryCancelItemsConfirmationScreenProps,
} from "./GroceryCancelItemsConfirmationScreen";
