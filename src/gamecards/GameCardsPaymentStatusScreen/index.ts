export {
  GameCardsPaymentStatusScreen as default,
  type GameCardsPaymentStatusScreenProps,
} from "./GameCardsPaymentStatusScreen";
