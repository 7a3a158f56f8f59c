import { Validation } from "../kit/Validation";

interface CardInputs {
  card?: string;
  /** "MM/YY". */
  expiry?: string;
  cvv?: string;
}

/** What is wrong with a new card, by field. */
export function validate({ card, expiry, cvv }: CardInputs): Partial<Record<keyof CardInputs, string>> {
  const errors = {
    card: Validation.getCardNumberError(card),
    expiry: Validation.getExpiryDateError(expiry),
    cvv: Validation.getCVVError(cvv, card),
  };
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error));
}
