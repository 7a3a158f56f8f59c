/*
 * Gives each request about the customer's orders its path under one base and the type of its
 * answer. Most are posts with the order number in the body; the home status and the priority are
 * gets, the latter with the number in its path. No method keeps state or catches a failure, so
 * that is left to callers, as `useOrderStatus` does.
 */
import { toPath } from "../../src/api/toPath";
import { withoutNulls } from "../../src/utils/withoutNulls";
import { type FoodAnswer, foodOrdering, getFood, postFood } from "./FoodApi";
import type { FoodOrderRatingData } from "./FoodOrderRatingData";
import type { FoodMyOrderData } from "./orders/FoodMyOrderData";
import type { FoodOrderDetailsData } from "./orders/FoodOrderDetailsData";
import type { FoodHomeOrderStatusData } from "./tracking/FoodHomeOrderStatusData";

/** The customer's opinion of an order. What is absent is left out. */
export interface FoodOrderReview {
  orderNr: string;
  foodRating?: number;
  deliveryRating?: number;
  pills?: readonly string[];
  deliveryPills?: readonly string[];
  selectedItemHashes?: readonly string[];
  review?: string;
  deliveryReview?: string;
}

interface CustomerPriority {
  customerPriority?: string | number;
  isLoyalCustomer?: boolean;
}

const orders = `${foodOrdering}/order`;

export const FoodOrderService = {
  // By its type the list may hold null entries, which callers have to skip.
  getOrders: (year: number | undefined, page: number, limit: number, customerCode?: string | number) =>
    postFood<FoodAnswer<readonly (FoodMyOrderData | null)[]>>(`${orders}/orders`, {
      year,
      page,
      limit,
      customerCode,
    }),
  getOrderDetails: (orderNr: string) =>
    postFood<FoodAnswer<FoodOrderDetailsData | null>>(`${orders}/details`, { orderNr }),
  /** The body is the token itself. */
  getInvoiceToken: (orderNr: string) => postFood<string>(`${orders}/customer-invoice-token`, { orderNr }),
  getOrderVATInvoiceDetails: (orderNr: string) => postFood(`${orders}/vat-invoice`, { orderNr }),
  // The rating may come directly in the answer or wrapped once more, as the type says, so readers
  // must handle both forms.
  submitOrderReview: (review: FoodOrderReview) =>
    postFood<FoodAnswer<FoodOrderRatingData | FoodAnswer<FoodOrderRatingData>>>(
      `${orders}/set-order-rating`,
      withoutNulls(review),
    ),
  getHomeScreenOrderStatus: () => getFood<FoodAnswer<FoodHomeOrderStatusData>>(`${orders}/homepage`),
  // Answers with the active orders, which saves the caller a second request for them.
  dismissOrderRating: (orderNr: string) =>
    postFood<FoodAnswer<Pick<FoodHomeOrderStatusData, "active" | "todoRating">>>(`${orders}/dismiss-rating`, {
      orderNr,
    }),
  getCustomerPriority: (orderNr: string) =>
    getFood<FoodAnswer<CustomerPriority>>(`${orders}/get-customer-priority-info${toPath`/${orderNr}`}`),
};
