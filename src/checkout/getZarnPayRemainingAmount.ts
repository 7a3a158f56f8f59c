import type { CartInvoiceData } from "../cart/CartData";
import { toNumber } from "../utils/toNumber";
import type { ZarnPayWallet } from "./CheckoutData";

/** What the wallet doesn't cover of an order. Not a number while the one or the other is unknown. */
export const getZarnPayRemainingAmount = (invoice?: CartInvoiceData, wallet?: ZarnPayWallet): number =>
  toNumber(invoice?.total) - toNumber(wallet?.balance === null ? 0 : wallet?.balance);
