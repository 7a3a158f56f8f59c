export {
  GameCardsOrderPlacementScreen as default,
  type GameCardsOrderPlacementScreenProps,
} from "./GameCardsOrderPlacementScreen";
