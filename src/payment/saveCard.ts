import { present } from "../utils/present";
import { encryptPaymentCard } from "./encryptPaymentCard";
import { type CardListResponse, PaymentCardService } from "./PaymentCardService";
import type { CardFormData } from "./SavedPaymentCard";

/** Has the server keep a new card, whose number leaves the phone encrypted. The answer lists all cards. */
export async function saveCard(card: CardFormData): Promise<CardListResponse & { idCreated: string }> {
  const key = await PaymentCardService.getCreatePaymentCardToken();
  const { data } = await PaymentCardService.createPaymentCard(encryptPaymentCard(card, key));
  const lastDigits = card.cardNumber.slice(-4);
  // Some answers only list the new card among the others.
  const idCreated =
    data?.idCreated || present(data?.data).findLast(({ ccMasked }) => ccMasked?.endsWith(lastDigits))?.id;
  if (!idCreated) throw new Error("The answer holds no new card");
  return { ...data, idCreated };
}
