import { ApiClient } from "../../../src/api/ApiClient";
import type { PaymentMethodRequest } from "../cart/InstantCartService";

const tip = <Answer>(operation: string, body: object) =>
  ApiClient.post<Answer>(`/_svc/instant/order/post-order-tip/${operation}`, body);

/** What the rider gets once the order is on its way. */
export const InstantPostOrderTipService = {
  /** Answers with the order. */
  setPaymentMethod: <Order>(
    request: PaymentMethodRequest & { orderNr: string; tipAmount: number; isTracking: boolean },
  ) => tip<Order>("set-payment", request),
  confirmTip: (request: { orderNr: string; tipAmount: number }) => tip<unknown>("confirm-tip", request),
};
