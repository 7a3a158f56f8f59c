export {
  GiftCardsOrderHistoryScreen as default,
  type GiftCardsOrderHistoryScreenProps,
} from "./GiftCardsOrderHistoryScreen";
