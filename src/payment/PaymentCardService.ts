import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";
import { RequestQueue } from "../api/RequestQueue";
import { toPath } from "../api/toPath";
import { Marketplace } from "../marketplace/Marketplace";
import type { BankEmiPlanGroup } from "./BankEmiPlan";
import type { CardTokenInitData, EncryptedCardData } from "./encryptPaymentCard";
import type { SavedPaymentCard } from "./SavedPaymentCard";

/** Most answers hold the whole list, as it is after the change. */
export interface CardListResponse {
  data?: readonly (SavedPaymentCard | null)[] | null;
  /** Of a card that was just created. */
  idCreated?: string;
  /** In the grocery marketplace. */
  hasApplePaySubscription?: boolean | null;
}

export interface EmiPlansResponse {
  data?: readonly (BankEmiPlanGroup | null)[] | null;
}

const cards = "/_svc/customer-v1/customer/paymentcards";
const tokens = "/_svc/paymentcards-v1/customer/tokens";

/** One after another, so that the last answer is the newest list. */
const inTurn = new RequestQueue();

export const PaymentCardService = {
  getPaymentCards: (options?: AxiosRequestConfig) =>
    Marketplace.isGrocery()
      ? ApiClient.get<CardListResponse>("/_svc/order/customer/get-card-tokens", inTurn.next())
      : ApiClient.get<CardListResponse>(cards, { ...options, ...inTurn.next() }),
  /** The key that the next new card is encrypted with; good for one. */
  getCreatePaymentCardToken: () => ApiClient.get<CardTokenInitData>(`${tokens}/init`),
  createPaymentCard: (card: EncryptedCardData) =>
    ApiClient.post<CardListResponse>(tokens, card, inTurn.next()),
  deletePaymentCard: (id: string) =>
    ApiClient.delete<CardListResponse>(`${cards}${toPath`/${id}`}/?fetch=full`, undefined, inTurn.next()),
  setPaymentCardAsDefault: (id: string) =>
    ApiClient.post<CardListResponse>(`${cards}${toPath`/${id}`}/default/`, { default: true }, inTurn.next()),
  /** The banks' instalment plans; a list of keys, even an empty one, filters them. */
  getEmiPlans: (filterKeys?: readonly string[] | "" | null) => {
    const path = "/_svc/payments-public/emiplans";
    return filterKeys
      ? ApiClient.post<EmiPlansResponse>(path, { filterKeys })
      : ApiClient.get<EmiPlansResponse>(path);
  },
  deleteGroceryApplePaySubscription: () =>
    ApiClient.post<CardListResponse>("/_svc/order/customer/delete-apple-pay-subscription", {}, inTurn.next()),
};
