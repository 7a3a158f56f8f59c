import type { SavedPaymentCard } from "../payment/SavedPaymentCard";
import type { SessionCard } from "./CheckoutSessionData";

/** A card of the checkout's session, which names it otherwise, as all saved cards are. */
export const savedCardOf = (card: SessionCard): SessionCard & SavedPaymentCard => ({
  ...card,
  ccType: card.type,
  ccMasked: card.mask || card.ccMasked,
});
