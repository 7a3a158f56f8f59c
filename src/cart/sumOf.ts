import { isAmount } from "../utils/isAmount";
import { toNumber } from "../utils/toNumber";
import type { CartInvoiceData } from "./CartData";

/** What a cart costs. Where the server says no total, what it comes to without credits, or its goods, tell it apart. */
export function sumOf(invoice?: CartInvoiceData | null): number {
  const { total, taxableTotal, subtotal } = invoice ?? {};
  return toNumber([total, taxableTotal, subtotal].find(isAmount));
}
