/** A card that the payment service keeps for the customer. */
export interface HTSavedCard {
  id_token: number | string;
  cc_masked?: string;
  /** "MASTERCARD" or another brand. */
  cc_type?: string;
  /** It may be charged without its security code. */
  has_subscription: boolean;
}
