export { GiftCardsFormThemeSelector } from "./GiftCardsFormThemeSelector";
