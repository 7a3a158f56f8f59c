import { ApiClient } from "../../../src/api/ApiClient";

export const InstantOrderTrackingService = {
  /** The address comes only where it is asked for. */
  trackOrder: <Answer>(asked: { orderNr: string; withCustomerAddress: boolean }) =>
    ApiClient.post<Answer>("/_svc/instant/order/track", asked),
};
