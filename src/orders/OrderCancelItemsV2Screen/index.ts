export {
  OrderCancelItemsV2Screen as default,
  type OrderCancelItemsV2ScreenProps,
} from "./OrderCancelItemsV2Screen";
