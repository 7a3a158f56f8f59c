import { present } from "../utils/present";
import { withoutNulls } from "../utils/withoutNulls";
import type { CardListResponse } from "./PaymentCardService";
import type { SavedPaymentCard } from "./SavedPaymentCard";

/** The cards of an answer. Whoever pays names one by a text, whatever the list holds. */
export const cardsIn = (answer: CardListResponse | null | undefined): readonly SavedPaymentCard[] =>
  withoutNulls(present(answer?.data)).map((card) => ({ ...card, id: String(card.id) }));
