export { CardNumber } from "./CardNumber";
export { ChosenCard } from "./ChosenCard";
export { CvvHint } from "./CvvHint";
export { SavedCards, type SavedCardsProps } from "./SavedCards";
