export {
  GiftCardsCheckoutScreen as default,
  type GiftCardsCheckoutScreenProps,
} from "./GiftCardsCheckoutScreen";
