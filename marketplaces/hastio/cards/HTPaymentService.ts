/*
 * Sends the requests about cards and payments to the payment service. They all go through
 * ApiClient with the address from HTPaymentBaseUrl, which is read at the time of the call and not
 * once at loading. A new card needs two steps in order: fetch the key, then send the card
 * encrypted with it.
 */
import { ApiClient } from "../../../src/api/ApiClient";
import { toPath } from "../../../src/api/toPath";
import type { PaymentIntentStatusData } from "../../../src/payment/PaymentService";
import { HTPaymentBaseUrl } from "../baseUrls";
import type { EncryptedHTCard } from "./HTPaymentCardUtils";
import type { HTSavedCard } from "./HTSavedCard";

export interface HTPaymentConfig {
  zarn_credits_balance?: number;
}

/** The payment service answers with bare records. */
export const HTPaymentService = {
  getConfig: () => ApiClient.get<HTPaymentConfig>("config", HTPaymentBaseUrl.getUrl()),

  // The key may be absent from the answer, so a caller has to check before encrypting.
  getEncryptionDetails: () =>
    ApiClient.get<{ encryptionKey?: string }>("cardtokens/init", HTPaymentBaseUrl.getUrl()),

  // The type leaves out `has_subscription`: useHTCards works it out from another list.
  getCardTokens: () =>
    ApiClient.get<readonly Omit<HTSavedCard, "has_subscription">[]>("cardtokens", HTPaymentBaseUrl.getUrl()),

  addCardToken: (card: EncryptedHTCard) =>
    ApiClient.post<unknown>("cardtokens", card, HTPaymentBaseUrl.getUrl()),

  removeCardToken: (id: HTSavedCard["id_token"]) =>
    ApiClient.delete<unknown>(toPath`cardtokens/${id}`, undefined, HTPaymentBaseUrl.getUrl()),

  // The same path as for removal; only the verb tells them apart, and the body stays empty.
  setDefaultCardToken: (id: HTSavedCard["id_token"]) =>
    ApiClient.post<unknown>(toPath`cardtokens/${id}`, {}, HTPaymentBaseUrl.getUrl()),

  paymentIntentComplete: (body: object) =>
    ApiClient.post<PaymentIntentStatusData>("paymentintent/complete", body, HTPaymentBaseUrl.getUrl()),

  paymentIntentStatus: (clientSecret: string) =>
    ApiClient.post<PaymentIntentStatusData>(
      "paymentintent/status",
      { clientSecret },
      HTPaymentBaseUrl.getUrl(),
    ),
};
