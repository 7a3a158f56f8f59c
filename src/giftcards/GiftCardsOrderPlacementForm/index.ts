export { GiftCardsOrderPlacementForm } from "./GiftCardsOrderPlacementForm";
export type { GiftCardFormValues } from "./validate";
