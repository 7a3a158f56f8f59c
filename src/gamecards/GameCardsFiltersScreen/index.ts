export {
  GameCardsFiltersScreen as default,
  type GameCardsFiltersScreenProps,
} from "./GameCardsFiltersScreen";
