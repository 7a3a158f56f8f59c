import { type CardListResponse, PaymentCardService } from "../payment/PaymentCardService";
import type { SavedPaymentCard } from "../payment/SavedPaymentCard";
import { withoutNulls } from "../utils/withoutNulls";

/** The membership's pages name a card by a text, whatever the list holds. */
export const cardsIn = (answer: CardListResponse | null | undefined): readonly SavedPaymentCard[] =>
  withoutNulls<readonly (SavedPaymentCard | null)[]>(answer?.data ?? [])
    .filter((card) => card !== null)
    .map((card) => ({ ...card, id: String(card.id) }));

export const loadCards = async (): Promise<readonly SavedPaymentCard[]> =>
  cardsIn((await PaymentCardService.getPaymentCards()).data);
