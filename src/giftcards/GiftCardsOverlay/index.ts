export { GiftCardsOverlay } from "./GiftCardsOverlay";
