export {
  OrderReviewableItemsScreen as default,
  type OrderReviewableItemsScreenProps,
} from "./OrderReviewableItemsScreen";
