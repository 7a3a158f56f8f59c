import { formatExpiry } from "../../../src/payment/formatExpiry";
import { encryptRsa } from "../../../src/payment/rsa";

export interface HTCardInput {
  /** Blanks may group its digits. */
  cardNumber: string;
  /** "MM/YY". */
  expiryDate: string;
  cvv: string;
  /** The customer keeps the card for later. */
  saveCard?: boolean;
}

/** A new card as it leaves the phone. */
export interface EncryptedHTCard {
  cvv: string;
  /** The number alone, unlike in the main shop. */
  numberEncrypted: string;
  expiryMonth: string;
  expiryYear: string | undefined;
  rememberCard: boolean;
  setDefault: boolean;
}

const digitsIn = (text: string) => text.replace(/\D/g, "");

export const HTPaymentCardUtils = {
  tokenizeCC: (key: string, text: string): string => encryptRsa(text, key),

  encryptPaymentCard(
    { cardNumber, expiryDate, cvv, saveCard = false }: HTCardInput,
    key: string,
  ): EncryptedHTCard & { pennyDrop: false } {
    const [month = "", expiryYear] = expiryDate.split("/");
    return {
      cvv,
      numberEncrypted: HTPaymentCardUtils.tokenizeCC(key, cardNumber.replace(/\s/g, "")),
      expiryMonth: month.padStart(2, "0"),
      expiryYear,
      pennyDrop: false,
      rememberCard: saveCard,
      setDefault: false,
    };
  },

  formateExpiryDate: formatExpiry,

  /** The number while it is typed, in groups of four. */
  formateCardnumber: (text: string): string => digitsIn(text).replace(/\d{4}(?=\d)/g, "$& "),
};
