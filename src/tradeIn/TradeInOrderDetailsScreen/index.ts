export {
  TradeInOrderDetailsScreen as default,
  type TradeInOrderDetailsScreenProps,
} from "./TradeInOrderDetailsScreen";
