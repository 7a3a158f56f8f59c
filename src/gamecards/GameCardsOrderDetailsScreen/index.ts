export {
  GameCardsOrderDetailsScreen as default,
  type GameCardsOrderDetailsScreenProps,
} from "./GameCardsOrderDetailsScreen";
