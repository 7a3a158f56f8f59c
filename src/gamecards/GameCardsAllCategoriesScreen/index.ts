export {
  GameCardsAllCategoriesScreen as default,
  type GameCardsAllCategoriesScreenProps,
} from "./GameCardsAllCategoriesScreen";
