/*
 * Gathers the requests for grocery orders, all of them posts with the order or page number in the
 * body. The methods hold no state and hand back the client's promise, so failures are left to the
 * caller.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";
import type { GroceryOrderData, UnitNumber } from "../checkout/GroceryCheckoutData";
import type { GroceryOrderList } from "./GroceryOrderList";

const order = "/_svc/order/order";

export const GroceryOrderService = {
  /** Pages begin with 1. */
  getOrders: (pageNr: number, options?: AxiosRequestConfig) =>
    ApiClient.post<GroceryOrderList>(`${order}/list`, { pageNr }, options),
  // Answers with the whole order, item sections included.
  getOrderDetails: (orderNr: string) => ApiClient.post<GroceryOrderData>(`${order}/get`, { orderNr }),
  /** Where the invoice lies, as a PDF. */
  getOrderInvoice: (orderNr: string) =>
    ApiClient.post<{ invoiceUrl?: string } | null>(`${order}/invoice`, { orderNr }),
  // Cancels single items, not the order: one reason code applies to all the numbers given.
  cancelOrder: (orderNr: string, itemNrs: readonly UnitNumber[], reasonCode: string) =>
    ApiClient.post(`${order}/cancel-items`, { orderNr, itemNrs, reasonCode }),
};
