import { ApiClient } from "../api/ApiClient";
import type { SellerProfileData } from "./SellerProfileData";

export const ReviewsService = {
  getSellerInfos: (query: { idPartner?: string }) =>
    ApiClient.post<SellerProfileData>("/_svc/mp-trust-api/seller-profile/seller-performance/", query),
  /** The bought items that the customer has not reviewed. */
  getWaitingReviews: () =>
    ApiClient.post<{ isEnabled?: boolean; items?: readonly object[] }>(
      "/_svc/mp-trust-api/review-reminder/check",
    ),
};
