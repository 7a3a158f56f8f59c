import { encryptPaymentCard } from "./encryptPaymentCard";
import { type CardListResponse, PaymentCardService } from "./PaymentCardService";
import type { CardFormData } from "./SavedPaymentCard";

/** Has the server keep a new card, whose number leaves the phone encrypted. The answer lists all cards. */
export async function saveCard(card: CardFormData): Promise<CardListResponse & { idCreated: string }> {
  const key = await PaymentCardService.getCreatePaymentCardToken();
  const { data } = await PaymentCardService.createPaymentCard(encryptPaymentCard(card, key));
  if (!data?.idCreated) throw new Error("The answer names no new card");
  return { ...data, idCreated: data.idCreated };
}
