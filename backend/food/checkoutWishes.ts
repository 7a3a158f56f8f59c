import type { Country } from "../words";

/** What the customer has chosen at the checkout of a basket. */
export interface CheckoutWishes {
  /** One of `PaymentMethods`, as long as there is something to pay. */
  method?: string;
  /** The id of a saved card. */
  card?: string;
  useCredits: boolean;
  /** In hundredths, like all sums, for each country in its money. */
  tips: Partial<Record<Country, number>>;
  coupon: string;
  /** Codes of what the rider is asked for. */
  preferences: readonly string[];
  /** To the restaurant, and to the rider. */
  notes: string;
  driverNotes: string;
}

export const noWishes: CheckoutWishes = {
  useCredits: false,
  tips: {},
  coupon: "",
  preferences: [],
  notes: "",
  driverNotes: "",
};
