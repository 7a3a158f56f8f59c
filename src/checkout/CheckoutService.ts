import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";

export const CheckoutStatus = Object.freeze({
  INITIATED: "initiated",
  PAYMENT_PENDING: "payment_pending",
  PAYMENT_FAILED: "payment_failed",
  PAYMENT_PROCESSING: "payment_processing",
  AUTH_REQUIRED: "auth_required",
  CONFIRMED: "confirmed",
  ERROR: "error",
});

/** How it stands with an order, and the order itself once it is placed. */
export interface PlaceOrderResponse {
  orderNr?: string;
  status?: string;
  screenType?: string;
  /** The bank's page, where it wants to see the customer. */
  redirect?: string;
  error?: string;
  message?: string;
}

const orders = "/_svc/checkout/v1/checkout";

export const CheckoutService = {
  placeOrder: (order: object, options?: AxiosRequestConfig) =>
    ApiClient.post<PlaceOrderResponse>(orders, order, options),
  getPlaceOrderStatus: (orderNumber: string, options?: AxiosRequestConfig) =>
    ApiClient.get<PlaceOrderResponse>(`${orders}/${orderNumber}`, options),
};
