export {
  DailyOrderCancelItemsConfirmScreen as default,
  type DailyOrderCancelItemsConfirmScreenProps,
} from "./DailyOrderCancelItemsConfirmScreen";
