/** What the customer has chosen at the checkout of a basket. */
export interface CheckoutWishes {
  /** One of `PaymentMethods`, as long as there is something to pay. */
  method?: string;
  /** The id of a saved card. */
  card?: string;
  useCredits: boolean;
  /** In hundredths, like all sums. */
  tip: number;
  coupon: string;
  /** Codes of what the rider is asked for. */
  preferences: readonly string[];
  /** To the restaurant, and to the rider. */
  notes: string;
  driverNotes: string;
}

export const noWishes: CheckoutWishes = {
  useCredits: false,
  tip: 0,
  coupon: "",
  preferences: [],
  notes: "",
  driverNotes: "",
};
