import { ApiClient } from "../api/ApiClient";

export const ReviewsService = {
  /** The bought items that the customer has not reviewed. */
  getWaitingReviews: () =>
    ApiClient.post<{ isEnabled?: boolean; items?: readonly object[] }>(
      "/_svc/mp-trust-api/review-reminder/check",
    ),
};
