import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";

interface PaymentIntentRequest {
  paymentMethodCode: string;
  /** The saved card's id. */
  idCustomerToken?: string;
  cvv?: string;
  applePayToken?: string;
}

export interface VIPPaymentIntentData {
  status?: string;
  reference?: string;
  error_message?: string;
  /** The bank's page, for "payment_ready_to_redirect". */
  redirect_url?: string;
  /** What the membership is charged by from now on. */
  subscription_id?: string;
}

const post = (path: string, body: object) =>
  ApiClient.post<VIPPaymentIntentData>(`${getServiceBaseUrl("st", "mp-payment-api-public")}${path}`, body);

/** Has a card, or the phone's wallet, agree to pay for the membership. */
export const VIPPaymentService = {
  completePaymentIntent: (request: PaymentIntentRequest) =>
    post("subscription/create", { ...request, type: "zarn_one" }),
  getPaymentIntentStatus: (reference: string | undefined) => post("subscription/status", { reference }),
};
