export {
  GroceryCancelItemsSelectionScreen as default,
  type GroceryCancelItemsSelectionScreenProps,
} from "./GroceryCancelItemsSelectionScreen";
