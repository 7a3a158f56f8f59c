import type { AxiosRequestConfig } from "axios";
import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";

/** What completes a payment; what there is no value for is left out. */
export interface PaymentIntentRequest {
  clientSecret: string;
  paymentMethodCode: string;
  /** The saved card's id. */
  idCustomerToken?: string;
  applePayToken?: unknown;
  /** Empty where none is asked for. */
  cvv: string;
  idEmiPlan?: string | number | null;
  tenorMonth?: number;
  /** The provider's first offer, after its eligibility check. */
  paymentType?: string;
  installments?: unknown;
  adcbTokenCode?: string;
  orderNumber?: string;
}

export interface PaymentIntentStatusData {
  status?: string;
  /** The page of the bank or provider, for "payment_ready_to_redirect". */
  redirect_url?: string;
}

export interface PaymentEligibility {
  is_eligible_customer?: boolean;
  message?: string;
  available_payment_types?: readonly string[] | null;
  installments?: readonly unknown[] | null;
}

/** Paying with valU over so many months. */
export interface ValuTenure {
  tenorMonth: number;
  /** Each month. */
  installment: number;
  fee?: number;
  total?: number;
}

const post = <Answer>(path: string, body: unknown, options?: AxiosRequestConfig) =>
  ApiClient.post<Answer>(path, body, {
    ...options,
    baseURL: getServiceBaseUrl("st", "mp-payment-api-public"),
    // Some paths come from the server: none may send a phone number to another host.
    allowAbsoluteUrls: false,
  });

export const PaymentService = {
  completePaymentIntent: (body: PaymentIntentRequest, options?: AxiosRequestConfig) =>
    post<PaymentIntentStatusData>("/paymentintent/complete", body, options),
  getStatus: (clientSecret: string, options?: AxiosRequestConfig) =>
    post<PaymentIntentStatusData>("/paymentintent/status", { clientSecret }, options),
  valuTenures: (mobileNumber: string, amount: number) =>
    post<{ tenures?: readonly (ValuTenure | null)[] | null }>("/valu/tenures", { mobileNumber, amount }),
  checkBNPLEligibility: (path: string, body: object) => post<PaymentEligibility>(path, body),
};
