import type { AxiosRequestConfig } from "axios";
import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import type { CreditFilter, ExpiringCreditData, WalletData } from "./WalletData";

const customer = "/_svc/customer-v1";

export const WalletService = {
  /** The first page of the history, or the one that a query such as "?nextToken=20" names. */
  getWallet: (page = "", options?: AxiosRequestConfig) =>
    ApiClient.get<{ data?: WalletData }>(`${customer}/credit${page}`, options),
  getExpiringWallet: (filter?: CreditFilter) =>
    ApiClient.post<ExpiringCreditData>(`${customer}/expiring-credit`, filter),
  /** Adds a gift card's value to the credits. */
  voucher: (code: string) => ApiClient.post<{ data?: { value?: number } }>(`${customer}/gift-card`, { code }),
  redeemGiftCard: (giftcardCode: string, giftcardPin: string) =>
    ApiClient.post(
      "/giftcard/redeem",
      { giftcardCode, giftcardPin },
      { baseURL: getServiceBaseUrl("st", "mp-payment-api-public") },
    ),
};
