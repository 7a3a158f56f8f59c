/** A card that the server keeps for the customer. Its number never comes back to the phone. */
export interface SavedPaymentCard {
  /** Stands for the card when paying. */
  id: string;
  ccMasked?: string;
  /** The brand, in capitals. */
  ccType?: string;
  ccExpiry?: string;
  isDefault?: boolean;
  /** Groceries can't charge it before its code has been checked. */
  isCvvRequired?: boolean;
}

/** What a form for a new card hands over. */
export interface CardFormData {
  /** Without blanks. */
  cardNumber: string;
  /** "MM/YY". */
  expiryDate: string;
  cvv: string;
  /** The customer keeps the card for later. */
  rememberCard: boolean;
}
