export { GameCardsStoreScreen as default, type GameCardsStoreScreenProps } from "./GameCardsStoreScreen";
