import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";
import type { PaymentMethodRequest } from "../cart/InstantCartService";

const tip = <Answer>(operation: string, body: object, options?: AxiosRequestConfig) =>
  ApiClient.post<Answer>(`/_svc/instant/order/post-order-tip/${operation}`, body, options);

/** What the rider gets once the order is on its way. */
export const InstantPostOrderTipService = {
  /** Answers with the order. */
  setPaymentMethod: <Order>(
    request: PaymentMethodRequest & { orderNr: string; tipAmount: number; isTracking: boolean },
    options?: AxiosRequestConfig,
  ) => tip<Order>("set-payment", request, options),
  confirmTip: (request: { orderNr: string; tipAmount: number }) => tip<unknown>("confirm-tip", request),
};
