export {
  OrderReviewButtonsListScreen as default,
  type OrderReviewButtonsListScreenProps,
} from "./OrderReviewButtonsListScreen";
