import { encryptRsa } from "./rsa";
import type { CardFormData } from "./SavedPaymentCard";

/** What one new card is encrypted with. */
export interface CardTokenInitData {
  /** An RSA public key. */
  encryptionKey?: string;
  requestId?: string;
  sessionId?: string;
}

/** A new card as it leaves the phone. */
export interface EncryptedCardData {
  requestId: string;
  numberEncrypted: string;
  sessionId: string;
  expiryMonth: string;
  expiryYear: string | undefined;
  cvv: string;
  rememberCard: boolean;
}

export interface AdcbEncryptedCard {
  encryptedCardNumber: string;
  encryptedCardExpireDate: string;
}

const withoutBlanks = (text: string) => text.replace(/\s/g, "");

export function encryptPaymentCard(
  card: CardFormData,
  { data }: { data: CardTokenInitData | null | undefined },
): EncryptedCardData {
  const { encryptionKey, requestId, sessionId } = data ?? {};
  if (!encryptionKey || !requestId || !sessionId) throw new Error();
  const [month = "", expiryYear] = card.expiryDate.split("/");
  return {
    requestId,
    numberEncrypted: encryptRsa(`${sessionId}:${withoutBlanks(card.cardNumber)}`, encryptionKey),
    sessionId,
    expiryMonth: month.padStart(2, "0"),
    expiryYear,
    cvv: card.cvv,
    rememberCard: card.rememberCard,
  };
}

/** For a bank's loyalty points, which are paid with by number and expiry. */
export const encryptAdcbCard = (
  publicKey: string,
  cardNumber: string,
  expiry: string,
): AdcbEncryptedCard => ({
  encryptedCardNumber: encryptRsa(withoutBlanks(cardNumber), publicKey),
  encryptedCardExpireDate: encryptRsa(expiry, publicKey),
});
