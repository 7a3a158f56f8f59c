import { toPath } from "../../src/api/toPath";
import { withoutNulls } from "../../src/utils/withoutNulls";
import { type FoodAnswer, foodOrdering, getFood, postFood } from "./FoodApi";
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
  getOrders: (year: number | undefined, page: number, limit: number, customerCode?: string) =>
    postFood(`${orders}/orders`, { year, page, limit, customerCode }),
  getOrderDetails: (orderNr: string) => postFood(`${orders}/details`, { orderNr }),
  /** The body is the token itself. */
  getInvoiceToken: (orderNr: string) => postFood<string>(`${orders}/customer-invoice-token`, { orderNr }),
  getOrderVATInvoiceDetails: (orderNr: string) => postFood(`${orders}/vat-invoice`, { orderNr }),
  submitOrderReview: (review: FoodOrderReview) =>
    postFood<FoodAnswer<FoodOrderReview>>(`${orders}/set-order-rating`, withoutNulls(review)),
  getHomeScreenOrderStatus: () => getFood<FoodAnswer<FoodHomeOrderStatusData>>(`${orders}/homepage`),
  dismissOrderRating: (orderNr: string) =>
    postFood<FoodAnswer<Pick<FoodHomeOrderStatusData, "active" | "todoRating">>>(`${orders}/dismiss-rating`, {
      orderNr,
    }),
  getCustomerPriority: (orderNr: string) =>
    getFood<FoodAnswer<CustomerPriority>>(`${orders}/get-customer-priority-info${toPath`/${orderNr}`}`),
};
