export {
  GiftCardsOrderDetailsScreen as default,
  type GiftCardsOrderDetailsScreenProps,
} from "./GiftCardsOrderDetailsScreen";
