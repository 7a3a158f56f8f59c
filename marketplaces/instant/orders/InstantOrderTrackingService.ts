import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";

export const InstantOrderTrackingService = {
  /** The address comes only where it is asked for. */
  trackOrder: <Answer>(
    asked: { orderNr: string; withCustomerAddress: boolean },
    options?: AxiosRequestConfig,
  ) => ApiClient.post<Answer>("/_svc/instant/order/track", asked, options),
};
