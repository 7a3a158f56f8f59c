export {
  GameCardsAddCardScreen as default,
  type GameCardsAddCardScreenProps,
} from "./GameCardsAddCardScreen";
