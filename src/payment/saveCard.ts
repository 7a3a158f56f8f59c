import { present } from "../utils/present";
import { encryptPaymentCard } from "./encryptPaymentCard";
import { formatExpiry } from "./formatExpiry";
import { type CardListResponse, PaymentCardService } from "./PaymentCardService";
import type { CardFormData, SavedPaymentCard } from "./SavedPaymentCard";

/** Some answers only list the new card among the others. A renewed one has the number of the one before it. */
function findAdded({ cardNumber, expiryDate }: CardFormData, cards: readonly SavedPaymentCard[]) {
  const lastDigits = cardNumber.slice(-4);
  const expiry = formatExpiry(expiryDate);
  // Some servers write the digits as a number, without the zeros before it. "----" matches no card's.
  const digitsOf = ({ ccMasked }: SavedPaymentCard) => String(ccMasked ?? "----").padStart(4, "0");
  const alike = cards.filter((card) => digitsOf(card).endsWith(lastDigits));
  return alike.findLast(({ ccExpiry }) => ccExpiry && formatExpiry(ccExpiry) === expiry) ?? alike.at(-1);
}

/** Has the server keep a new card, whose number leaves the phone encrypted. The answer lists all cards. */
export async function saveCard(card: CardFormData): Promise<CardListResponse & { idCreated: string }> {
  const key = await PaymentCardService.getCreatePaymentCardToken();
  const { data } = await PaymentCardService.createPaymentCard(encryptPaymentCard(card, key));
  const idCreated = data?.idCreated || findAdded(card, present(data?.data))?.id;
  if (!idCreated) throw new Error("The answer holds no new card");
  return { ...data, idCreated };
}
