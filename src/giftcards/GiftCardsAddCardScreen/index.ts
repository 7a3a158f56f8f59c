export {
  GiftCardsAddCardScreen as default,
  type GiftCardsAddCardScreenProps,
} from "./GiftCardsAddCardScreen";
