/*
 * Ties each checkout request to its path, its body and the type of its answer. There are two
 * families: calls that send a whole order each time, with twins for trade-ins, and calls that
 * change a session kept by the server. The session's setters are built by one helper and answer
 * with the full session, so a caller can replace what it holds. Nothing is stored or caught here;
 * the promise of ApiClient goes back as it is.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import type { PaymentEligibility } from "../payment/PaymentService";
import type { OrderPreviewData, PlaceOrderResponse, ZarnPayWallet } from "./CheckoutData";
import type { CheckoutSessionData, CheckoutV2OrderStatusData } from "./CheckoutSessionData";

export const CheckoutStatus = Object.freeze({
  INITIATED: "initiated",
  PAYMENT_PENDING: "payment_pending",
  PAYMENT_FAILED: "payment_failed",
  PAYMENT_PROCESSING: "payment_processing",
  AUTH_REQUIRED: "auth_required",
  CONFIRMED: "confirmed",
  ERROR: "error",
});

/**
 * Prefixes without a slash at the end: what is appended has to bring its own.
 */
const orders = "/_svc/checkout/v1/checkout";
const tradeIn = "/_svc/checkout/tradein";
const session = "/_svc/checkout-v2/session";

/**
 * True turns "/_svc/checkout/v1/preview" into "/_svc/checkout/v1/preview?dismiss=1"; false and
 * undefined leave it alone. The path must not have a query yet, as a second question mark would
 * not start another one.
 */
const previewPath = (path: string, isDismissed?: boolean) => (isDismissed ? `${path}?dismiss=1` : path);
/**
 * Makes a copy, so the caller's order keeps its preferences. The field is sent as an explicit null
 * and not left out.
 */
const withoutPreferences = (order: object) => ({ ...order, shippingPreferences: null });

/** A change of the session, answered with the whole of it. */
const change =
  <Body extends object>(name: string) =>
  (body: Body) =>
    ApiClient.post<CheckoutSessionData>(`${session}/${name}`, body);

export const CheckoutService = {
  orderPreview: (order: object, isDismissed?: boolean, options?: AxiosRequestConfig) =>
    ApiClient.post<OrderPreviewData>(previewPath("/_svc/checkout/v1/preview", isDismissed), order, options),
  // Takes the same arguments as orderPreview, so a caller can pick either by the kind of order;
  // the path and the blanked preferences are what differs.
  tradeInOrderPreview: (order: object, isDismissed?: boolean, options?: AxiosRequestConfig) =>
    ApiClient.post<OrderPreviewData>(
      previewPath(`${tradeIn}/preview`, isDismissed),
      withoutPreferences(order),
      options,
    ),
  placeOrder: (order: object, options?: AxiosRequestConfig) =>
    ApiClient.post<PlaceOrderResponse>(orders, order, options),
  tradeInPlaceOrder: (order: object, options?: AxiosRequestConfig) =>
    ApiClient.post<PlaceOrderResponse>(`${tradeIn}/checkout`, withoutPreferences(order), options),
  // The tag covers just the last segment, with the order number as its one value. The prefix is
  // joined outside it, so its slashes are never treated as part of a value.
  getPlaceOrderStatus: (orderNumber: string, options?: AxiosRequestConfig) =>
    ApiClient.get<PlaceOrderResponse>(`${orders}${toPath`/${orderNumber}`}`, options),
  getTradeInPlaceOrderStatus: (orderNumber: string, options?: AxiosRequestConfig) =>
    ApiClient.get<PlaceOrderResponse>(`${tradeIn}/status${toPath`/${orderNumber}`}`, options),
  // Unlike the two status calls above it takes no request options, so a caller can't hand in a
  // timeout or an abort signal.
  getProcessingOrderStatus: (orderNumber: string) =>
    ApiClient.get<PlaceOrderResponse>(toPath`/_svc/checkout/v2/checkout/${orderNumber}`),
  getZarnPayBalance: (options?: AxiosRequestConfig) =>
    ApiClient.get<ZarnPayWallet>("/_svc/checkout/v1/wallet/balance", options),
  // The method is a segment of the path, while the order it is checked against travels in the
  // body.
  getPaymentMethodEligibilityData: (method: string, order: object, options?: AxiosRequestConfig) =>
    ApiClient.post<PaymentEligibility>(
      toPath`/_svc/checkout/v1/available_payment_types/${method}`,
      order,
      options,
    ),

  // Reading the session is a POST as well, with {} when no body is given. To pass options alone,
  // hand undefined as the first argument and the default still applies.
  getSession: (body: object = {}, options?: AxiosRequestConfig) =>
    ApiClient.post<CheckoutSessionData>(`${session}/session`, body, options),
  setAddress: change<{ addressKey: string }>("set-address"),
  /** With a card, its id and its masked number. */
  setPaymentMethod: change<{ paymentMethodCode: string; cardToken?: string; cardMask?: string }>(
    "set-payment-method",
  ),
  setUseCredits: change<{ useCredits: boolean }>("set-credits"),
  setDeliveryOption: change<{ code: string; active: boolean }>("set-delivery-option"),
  setShipmentOption: change<{ shipmentId: string; selectedDate: string }>("set-shipment-option"),
  /** Null drops the plan. */
  setEMIPlan: change<{ idEmiPlan: string | number | null }>("set-emi-plan"),
  setDonation: change<{ amount: number }>("set-donation"),
  resolve: change<{ params: unknown }>("resolve"),
  /** Answers the order's number, and nothing else. */
  placeOrderV2: (body: { total?: number }) =>
    ApiClient.post<string>("/_svc/checkout-v2/order/place-order", body),
  // The number stands in a query here and not in the path, so it is encoded: a raw "&" or "#" in
  // it would cut the parameter short.
  getOrderStatus: (orderNumber: string, options?: AxiosRequestConfig) =>
    ApiClient.get<CheckoutV2OrderStatusData>(
      `/_svc/checkout-v2/order/order-status?order_nr=${encodeURIComponent(orderNumber)}`,
      options,
    ),
};
