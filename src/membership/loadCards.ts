/*
 * Fetches the saved payment cards and lets cardsIn read the list from the response.
 */
import { cardsIn } from "../payment/cardsIn";
import { PaymentCardService } from "../payment/PaymentCardService";
import type { SavedPaymentCard } from "../payment/SavedPaymentCard";

export const loadCards = async (): Promise<readonly SavedPaymentCard[]> =>
  cardsIn((await PaymentCardService.getPaymentCards()).data);
