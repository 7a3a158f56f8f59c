export { GiftCardsFormCheckbox } from "./GiftCardsFormCheckbox";
