/*
 * Gathers the requests to the gift card server under one base path. The methods keep no state and
 * catch no errors, so a refusal reaches the caller. Only the catalog is unwrapped here; the others
 * hand on the answer as ApiClient gives it.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import { unwrap, type Wrapped } from "../api/unwrap";
import type {
  GiftCardBuyRequest,
  GiftCardCatalog,
  GiftCardOrder,
  GiftCardOrderFilters,
  GiftCardOrderPage,
  GiftCardPurchase,
} from "./GiftCardData";

const service = "/_svc/giftcards/v1";

export const GiftCardsService = {
  // An empty code is treated like none and asks for the whole catalog.
  getCatalog: (categoryCode?: string) =>
    ApiClient.get<Wrapped<GiftCardCatalog>>(
      `${service}/catalog${categoryCode ? `?category_code=${encodeURIComponent(categoryCode)}` : ""}`,
    ).then(unwrap),
  buy: (request: GiftCardBuyRequest) =>
    ApiClient.post<{ data?: GiftCardPurchase }>(`${service}/buy`, request),
  // The options go on to ApiClient, which lets giftCardOrders pass its own settings while it
  // follows an order.
  fetchOrderDetails: (orderId: string, options?: AxiosRequestConfig) =>
    ApiClient.get<{ data?: GiftCardOrder | null }>(`${service}/order${toPath`/${orderId}`}/details`, options),
  fetchOrderHistoryFilters: () => ApiClient.get<{ data?: GiftCardOrderFilters }>(`${service}/order/filters`),
  // Pages count from 1. The filter key is sent even when it is empty, and the request may take 20
  // seconds.
  fetchOrderHistory: (page = 1, size = 10, filterKey = "") =>
    ApiClient.get<{ data?: GiftCardOrderPage }>(
      `${service}/order/list?page_nr=${page}&page_size=${size}&filter_key=${encodeURIComponent(filterKey)}`,
      { timeout: 20_000 },
    ),
  resendNotification: (reference: string) =>
    ApiClient.post<{ status?: string }>(`${service}/resend`, { reference_nr: reference }),
  redeemGiftCard: (code: string, pin: string) =>
    ApiClient.post(`${service}/redeem`, { giftcard_code: code, pin }),
};
