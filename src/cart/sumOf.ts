import { isAmount } from "../utils/isAmount";
import { toAmount } from "../utils/toAmount";
import type { CartInvoiceData } from "./CartData";

/** What a cart costs. Where the server says no total, what it comes to without credits, or its goods, tell it apart. */
export function sumOf(invoice?: CartInvoiceData | null): number | undefined {
  const { total, taxableTotal, subtotal } = invoice ?? {};
  return toAmount([total, taxableTotal, subtotal].find(isAmount));
}
