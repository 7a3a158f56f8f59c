/*
 * Sends the checkout's requests through ApiClient and returns its promises as they are, so a
 * failure is the caller's to catch. A payment that needs the bank starts with
 * createPaymentSubscription, is followed with getPaymentSubscriptionStatus while it is undecided,
 * and ends with completePaymentSubscription for the same reference. setPaymentMethod and
 * placeOrder also hand over what groceryBasket.next() returns as request options.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";
import type { GroceryCartData } from "../GroceryCartData";
import { groceryBasket } from "../GroceryCartService";
import type {
  GroceryOrderData,
  GroceryOrderPlaced,
  GroceryOrderRequest,
  GroceryPaymentMethodRequest,
  GroceryPaymentSubscriptionData,
  GroceryPaymentSubscriptionRequest,
} from "./GroceryCheckoutData";

const subscription = "/_svc/mp-payment-public/subscription";

/** Orders take their time. */
const patient = { timeout: 30_000 };

export const GroceryCheckoutService = {
  createPaymentSubscription: (request: GroceryPaymentSubscriptionRequest) =>
    ApiClient.post<GroceryPaymentSubscriptionData>(`${subscription}/create`, request),
  getPaymentSubscriptionStatus: (reference: string) =>
    ApiClient.post<GroceryPaymentSubscriptionData>(`${subscription}/status`, { reference }),
  /** Has the shop use what the bank has confirmed. */
  completePaymentSubscription: (subscriptionReference: string) =>
    ApiClient.post("/_svc/order/customer/create-subscription", { subscriptionReference }),
  setPaymentMethod: (request: GroceryPaymentMethodRequest) =>
    ApiClient.post<GroceryCartData>("/_svc/order/cart/payment-method/set", request, groceryBasket.next()),
  // The balance is optional, so a caller must allow for an answer without it.
  getGlobalPaymentConfig: () =>
    ApiClient.get<{ zarnCreditsBalance?: number }>("/_svc/payments-public/config"),
  /** After every change of the cart that is still under way. */
  placeOrder: (request: GroceryOrderRequest) =>
    ApiClient.post<GroceryOrderPlaced>("/_svc/order/order/place", request, {
      ...groceryBasket.next(),
      ...patient,
    }),
  // The 30,000 ms are spread last and replace a timeout given in options; other options, such as
  // an abort signal, pass through.
  getOrderStatus: (orderNr: string, options?: AxiosRequestConfig) =>
    ApiClient.post<GroceryOrderData>("/_svc/order/order/get", { orderNr }, { ...options, ...patient }),
};
