/*
 * Posts one SKU to subscribe to, or fetches those already subscribed.
 */
import { ApiClient } from "../api/ApiClient";

export const BackInStockSubscriptionService = {
  subscribe: (sku: string) => ApiClient.post("/_svc/mp-back-in-stock/subscribe", { sku }),
  // By its type the answer itself may be null, and so may its skus; callers have to handle both.
  getAllSubscribedSkus: () =>
    ApiClient.get<{ skus?: readonly string[] | null } | null>("/_svc/mp-back-in-stock/subscriptions"),
};
