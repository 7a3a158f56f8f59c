import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";
import type { GroceryOrderData } from "../checkout/GroceryCheckoutData";

export interface GroceryOrderList {
  /** The newest first. */
  orders?: readonly (GroceryOrderData | null)[] | null;
  hasMore?: boolean;
}

export const GroceryOrderService = {
  /** Pages begin with 1. */
  getOrders: (pageNr: number, options?: AxiosRequestConfig) =>
    ApiClient.post<GroceryOrderList>("/_svc/order/order/list", { pageNr }, options),
};
