/*
 * Sends an instant order, asks how it stands and carries its payment through. An order's number
 * from `placeOrder` leads to `getOrderStatus`, whose `paymentIntentToken` then serves as the
 * `clientSecret` of both payment calls. Orders go through the API client's usual address, payments
 * through a service of their own.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient, getServiceBaseUrl } from "../../../src/api/ApiClient";
import type { PaymentMethod } from "../../../src/payment/PaymentMethods";
import { instantBasket } from "../cart/InstantCartService";

export interface InstantPlacedOrder {
  success?: boolean;
  /**
   * Spelt differently from the `orderNr` that `getOrderStatus` takes, so it has to be passed on by
   * hand.
   */
  order_nr?: string;
  /** Why there is no order. */
  error_modal?: {
    iconUrl?: string;
    message?: string;
    ctaCode?: string;
    ctaText?: string;
    closeText?: string;
  };
}

export interface InstantOrderStatus {
  /** See `InstantPlaceOrderStatus`. */
  statusCode?: string;
  /** In words. */
  status?: string;
  paymentIntentToken?: string;
  isPaymentSubscriptionUsed?: boolean;
  paymentErrorMsg?: string;
  installmentCount?: number;
  paymentType?: string;
}

export interface InstantPaymentIntentRequest {
  /** The order's `paymentIntentToken`. */
  clientSecret: string;
  paymentMethodCode?: PaymentMethod;
  /** The saved card's. */
  idCustomerToken?: string;
  cvv?: string;
  applePayToken?: unknown;
  installments?: number;
  paymentType?: string;
}

export interface InstantPaymentIntent {
  /** See `InstantPaymentIntentStatus`. */
  status?: string;
  /** The bank's page. */
  redirect_url?: string;
}

/**
 * Both payment calls share this, so they go to the same service and differ only in the last part
 * of the path.
 */
const intent = (operation: string, body: object) =>
  ApiClient.post<InstantPaymentIntent>(`/paymentintent/${operation}`, body, {
    baseURL: getServiceBaseUrl("st", "mp-payment-api-public"),
  });

export const InstantCheckoutService = {
  /** `total` is the cart's, which the customer has seen. Changes that were made before get there first. */
  placeOrder: (order: { total?: number }) =>
    ApiClient.post<InstantPlacedOrder>("/_svc/instant/order/place", order, instantBasket.next()),
  // `options` go to the request as they are, for instance to give a caller a way to abort it.
  getOrderStatus: (order: { orderNr: string }, options?: AxiosRequestConfig) =>
    ApiClient.post<InstantOrderStatus>("/_svc/instant/order/get", order, options),
  completePaymentIntent: (payment: InstantPaymentIntentRequest) => intent("complete", payment),
  getPaymentIntentStatus: (payment: { clientSecret: string }) => intent("status", payment),
};
