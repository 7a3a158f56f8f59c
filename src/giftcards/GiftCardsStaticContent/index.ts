export { GiftCardsStaticContent } from "./GiftCardsStaticContent";
