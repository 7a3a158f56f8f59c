export { GiftCardsFormAmountInput } from "./GiftCardsFormAmountInput";
