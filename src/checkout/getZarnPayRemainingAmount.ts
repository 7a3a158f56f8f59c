import type { CartInvoiceData } from "../cart/CartData";
import { toAmount } from "../utils/toAmount";
import type { ZarnPayWallet } from "./CheckoutData";

/** What the wallet doesn't cover of an order. Not a number while the one or the other is unknown. */
export const getZarnPayRemainingAmount = (invoice?: CartInvoiceData, wallet?: ZarnPayWallet): number => {
  const total = toAmount(invoice?.total);
  const balance = wallet?.balance === null ? 0 : toAmount(wallet?.balance);
  return total === undefined || balance === undefined ? Number.NaN : total - balance;
};
