export { CardNumber } from "./CardNumber";
export { ChosenCard } from "./ChosenCard";
export { SavedCards, type SavedCardsProps } from "./SavedCards";
