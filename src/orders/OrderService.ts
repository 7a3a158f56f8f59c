/*
 * Maps each question or change about orders to one HTTP request and hands back what ApiClient
 * returns. Nothing is cached, retried or caught here, so callers deal with failures themselves.
 * Several services and path versions are in use side by side, and the type given to each call
 * describes the expected answer without checking it at run time. Values that go into a path pass
 * through the toPath tag; years, pages and other filters go as query parameters.
 */
import type { AxiosRequestConfig } from "axios";
import type { DailySpendings } from "../../marketplaces/daily/first/DailySpendings";
import type {
  DailyOrderDetailsData,
  DailyOrderHelpItemsData,
} from "../../marketplaces/daily/first/orders/DailyOrderData";
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import { Marketplace } from "../marketplace/Marketplace";
import type { LiveLocationData } from "./LiveLocationData";
import type {
  CancellableItems,
  CancelledItems,
  CancelReason,
  OrderDetailsData,
  OrderListData,
  OrderPages,
  OrderTrackingData,
  OrderUpdateDetailsData,
} from "./OrderData";
import type { OrderSummaryData } from "./OrderSummaryData";

/**
 * This prefix and the next are joined in front of a toPath result, not inserted into its template.
 * Inside the template they would be treated as values like the order number, though they hold
 * slashes that must remain separators.
 */
const orders = "/_svc/order/api/order";
const track = "/_svc/order/api/v2/track";

/**
 * Both keys are required here but may be undefined. The daily request takes a Partial of it, so a
 * caller can leave out either one or the whole object. An empty experience is turned into
 * undefined there, which axios leaves out of the query, while an empty year is passed on.
 */
type Filters = Readonly<Record<"year" | "experience", string | undefined>>;

/** Of groceries' first generation. */
const getDailyOrders = (
  { year, experience }: Partial<Filters> = {},
  page?: number,
  options?: AxiosRequestConfig,
) =>
  ApiClient.get<OrderPages>("/_svc/order-api/order", {
    ...options,
    params: { year, page, experience: experience || undefined },
  });

/** The customer's orders. Every number stays one segment of its path. */
export const OrderService = {
  getDailyOrders,
  // The marketplace is asked on each call, so a switch takes effect with the next request. Outside
  // daily the experience is dropped, as that request sends only the year and the page.
  getOrders: (year?: string, experience?: string, page?: number) =>
    Marketplace.isDaily()
      ? getDailyOrders({ year, experience }, page)
      : ApiClient.get<OrderPages>("/_svc/order/api/orders", { params: { year, page } }),
  // The options are spread first, so params inside them are replaced by the year and not merged
  // with it.
  getOrdersV2: (year?: string, options?: AxiosRequestConfig) =>
    ApiClient.get<OrderListData>("/_svc/order/api/v2/orders", { ...options, params: { year } }),

  // The three tracking calls share one answer type and differ in the kind of number: an order's, a
  // shipment's or an item's. They aren't interchangeable, though all are plain strings to the
  // compiler.
  getOrderTrackingDetails: (orderNumber: string) =>
    ApiClient.get<OrderTrackingData>(`${track}/order${toPath`/${orderNumber}`}`),
  getShipmentTrackingDetails: (shipmentNumber: string) =>
    ApiClient.get<OrderTrackingData>(`${track}/shipment${toPath`/${shipmentNumber}`}`),
  getItemTrackingDetails: (itemNumber: string) =>
    ApiClient.get<OrderTrackingData>(`${track}/item${toPath`/${itemNumber}`}`),
  getZ45LiveLocation: (shipmentNumber: string) =>
    ApiClient.get<LiveLocationData>(toPath`/_svc/order/api/v2/live-track/shipment/${shipmentNumber}`),

  getOrderDetails: (orderNumber: string, config?: AxiosRequestConfig) =>
    ApiClient.get<OrderDetailsData>(`${orders}${toPath`/${orderNumber}`}`, config),
  getOrderDetailsV2: (orderNumber: string) =>
    ApiClient.get<OrderSummaryData>(toPath`/_svc/order/api/v2/order/${orderNumber}`),
  getOrderInvoiceToken: (orderNumber: string) =>
    ApiClient.get<{ invoice_token: string }>(`${orders}${toPath`/${orderNumber}/invoice-token`}`),
  getPostOrderInfo: (orderNumber: string) =>
    ApiClient.get(toPath`/_svc/order-v2/order/${orderNumber}/post_order_info`),

  // The caller may name another answer type. That changes only what the compiler believes; the
  // request stays the same.
  getCancellableItems: <Answer = CancellableItems>(orderNumber: string) =>
    ApiClient.get<Answer>(toPath`/_svc/order/order_items/cancellable/${orderNumber}`),
  // No order number is sent: each entry names its item and carries its own reason, so one request
  // can cancel items for different reasons.
  cancelItems: (items: readonly { itemNr: string; reasonCode: string }[]) =>
    ApiClient.post<CancelledItems>("/_svc/order/order_items/cancel", { items }),
  getZ45CancelReasons: (shipmentNumber: string) =>
    ApiClient.get<{ reasons?: readonly CancelReason[] }>(
      toPath`/_svc/order/api/v2/shipment/${shipmentNumber}/cancellable`,
    ),
  // Here one reason covers the request, and the shipment is named in the path. In cancelShipment
  // the path names the order and the shipment goes in the body.
  z45CancelItems: (shipmentNumber: string, reasonCode: string, customerReason: string) =>
    ApiClient.post(toPath`/_svc/order/api/v2/shipment/${shipmentNumber}/cancel`, {
      reasonCode,
      customerReason,
    }),
  cancelShipment: (orderNumber: string, body: { shipmentNr?: string }) =>
    ApiClient.post<OrderDetailsData>(`${orders}${toPath`/${orderNumber}/cancel_shipment`}`, body),

  updateOrderAddress: (orderNumber: string, idAddress: string | number) =>
    ApiClient.put(toPath`/_svc/customer-v1/customer/orders/${orderNumber}`, { idAddress }),
  // Only reads what a change to this address would mean; updateOrderAddress is the call that makes
  // a change. The two take the address in different forms, a key here and an id there.
  getAddressUpdateDetails: (orderNumber: string, addressKey: string) =>
    ApiClient.get<OrderUpdateDetailsData>(
      toPath`/_svc/order/api/v2/order/${orderNumber}/update_address/${addressKey}`,
    ),
  // The wanted state is sent, not a toggle, so the caller passes the new value of isSelected.
  updateShippingPreference: (orderNumber: string, code: string, isSelected: boolean) =>
    ApiClient.post<OrderDetailsData>(`${orders}${toPath`/${orderNumber}/shipping_preferences`}`, {
      isSelected,
      code,
    }),
  getOrderAvailableDates: (orderNumber: string) =>
    ApiClient.get<{ dates?: readonly { date: string; text: string }[] }>(
      `${orders}${toPath`/${orderNumber}/reschedule_dates`}`,
    ),
  // The date is part of the path and the request is a GET; rescheduleDelivery is the one that
  // posts the date.
  getDeliveryDateUpdateDetails: (orderNumber: string, date: string) =>
    ApiClient.get<OrderUpdateDetailsData>(
      toPath`/_svc/order/api/v2/order/${orderNumber}/reschedule_order/${date}`,
    ),
  rescheduleDelivery: (orderNumber: string, scheduledDate: string) =>
    ApiClient.post(`${orders}${toPath`/${orderNumber}/reschedule_order`}`, { scheduledDate }),

  getDailyOrderDetails: (orderNumber: string) =>
    ApiClient.get<DailyOrderDetailsData>(toPath`/_svc/order-api/order/${orderNumber}`),
  getDailyOrderReturnComplain: (orderNumber: string) =>
    ApiClient.get<DailyOrderHelpItemsData>(toPath`/_svc/order-help-api/items/${orderNumber}`),
  getDailyMonthlySpendings: () => ApiClient.get<DailySpendings>("/_svc/order-api/spendings"),
};
