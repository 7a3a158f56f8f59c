import type { CartInvoiceData } from "../cart/CartData";
import { amountOf } from "../utils/amountOf";
import { toAmount } from "../utils/toAmount";

/** Whether credits pay all of an order. They don't as long as nobody says what it comes to. */
export const areCreditsEnough = (invoice?: CartInvoiceData | null): boolean =>
  amountOf(invoice?.discountCredit) >= (toAmount(invoice?.taxableTotal) ?? Number.POSITIVE_INFINITY);
