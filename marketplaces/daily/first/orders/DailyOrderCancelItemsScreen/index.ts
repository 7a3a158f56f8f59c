export {
  DailyOrderCancelItemsScreen as default,
  type DailyOrderCancelItemsScreenProps,
} from "./DailyOrderCancelItemsScreen";
