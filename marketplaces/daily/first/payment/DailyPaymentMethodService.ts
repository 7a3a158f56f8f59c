import { ApiClient } from "../../../../src/api/ApiClient";
import { toPath } from "../../../../src/api/toPath";

export interface DailyPaymentMethodRequest {
  payment_method: string;
  /** The id of a saved card, with the code that was typed for it. */
  id_customer_token?: string;
  cvv?: string;
  /** What the phone's wallet has given. */
  network_token?: string;
}

/** How it stands with a way to pay that the shop is to use from now on. */
export interface DailyPaymentMethodData {
  /** One of `CheckoutStatus`. */
  status?: string;
  reference?: string;
  /** The bank's page. */
  redirect?: string;
  error?: string;
  message?: string;
}

export const DailyPaymentMethodService = {
  setPaymentMethod: ({ id_customer_token: cardId, ...request }: DailyPaymentMethodRequest) =>
    ApiClient.post<DailyPaymentMethodData | null>("/_svc/customer-v1/customer/payment-method/default", {
      ...request,
      // Cards may be listed with numbers for ids.
      ...(cardId !== undefined && { id_customer_token: String(cardId) }),
    }),
  getPaymentMethodStatus: (referenceNumber: string) =>
    ApiClient.get<DailyPaymentMethodData | null>(
      toPath`/_svc/customer-v1/customer/paymentcards/subscription/${referenceNumber}`,
    ),
};
