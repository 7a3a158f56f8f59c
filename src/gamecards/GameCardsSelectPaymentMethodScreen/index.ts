export {
  GameCardsSelectPaymentMethodScreen as default,
  type GameCardsSelectPaymentMethodScreenProps,
} from "./GameCardsSelectPaymentMethodScreen";
