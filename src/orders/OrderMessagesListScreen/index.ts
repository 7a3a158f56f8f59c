export {
  OrderMessagesListScreen as default,
  type OrderMessagesListScreenProps,
} from "./OrderMessagesListScreen";
