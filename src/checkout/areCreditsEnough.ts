import type { CartInvoiceData } from "../cart/CartData";
import { toNumber } from "../utils/toNumber";

/** Whether credits pay all of an order. They don't as long as nobody says what it comes to. */
export const areCreditsEnough = ({ discountCredit, taxableTotal }: CartInvoiceData = {}): boolean =>
  toNumber(discountCredit ?? 0) >= toNumber(taxableTotal === null ? 0 : taxableTotal);
