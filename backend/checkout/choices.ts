import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { bookByCountry } from "../bookByCountry";

/** What the customer has chosen; the rest of a session follows from the cart. */
export interface Choice {
  method: string;
  card?: string;
  emiPlan?: string;
  useCredits: boolean;
  /** By shipment. */
  days: Record<string, string>;
  /** The codes of what was asked of the courier. */
  delivery: readonly string[];
  donation: number;
  /** What the order takes from credits as the customer has last seen it, in hundredths. */
  seenCredits?: number;
  /** When its parcels come, seen likewise. */
  seenDays?: string;
}

/** The signed-in customer's in this country, where a donation is in its money. */
export const choiceOf = bookByCountry(
  (): Choice => ({ method: PaymentMethods.CC, useCredits: false, days: {}, delivery: [], donation: 0 }),
);
