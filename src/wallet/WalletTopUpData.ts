import type { PaymentMethod } from "../payment/PaymentMethods";

/** As the server offers it, which may be a text. */
export type TopUpAmount = number | string;

export interface WalletTopUpAmountsData {
  amounts?: readonly TopUpAmount[];
  minAmount?: number;
  maxAmount?: number;
}

export interface WalletTopUpRequest {
  requestedAmount: TopUpAmount;
  /** The saved card's id, or Apple Pay's token. */
  paymentId: string;
  paymentMethodCode: PaymentMethod;
  currencyCode: string;
  /** Empty with Apple Pay. */
  cvv: string;
}

export interface WalletTopUpStatusData {
  /** One of `CheckoutStatus`. */
  status?: string;
  topupNr?: string;
  /** The bank's page, for "auth_required". */
  redirect_url?: string;
  error?: string;
  message?: string;
}
