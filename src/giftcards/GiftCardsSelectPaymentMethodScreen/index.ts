export {
  GiftCardsSelectPaymentMethodScreen as default,
  type GiftCardsSelectPaymentMethodScreenProps,
} from "./GiftCardsSelectPaymentMethodScreen";
