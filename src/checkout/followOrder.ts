import { ApiClient } from "../api/ApiClient";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { isRefusal } from "../api/isRefusal";
import { I18n } from "../i18n/I18n";
import { openPayment } from "../marketplace/openPayment";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { followPayment, isAskedAgain } from "../payment/followPayment";
import { PaymentMethods } from "../payment/PaymentMethods";
import { type PaymentIntentRequest, PaymentService } from "../payment/PaymentService";
import { PaymentStatus } from "../store/statuses";
import { CheckoutService } from "./CheckoutService";
import type { CheckoutV2OrderStatusData } from "./CheckoutSessionData";

export type OrderState = "placed" | "failed" | "pending" | "unknown";

const pending = ["pending", "payment_pending", "initiated"];
const failed = ["failed", "payment_failed", "error"];

/** A status that the app doesn't know is one of an order that is on its way; without any nothing is known. */
export function stateOf(order: CheckoutV2OrderStatusData | null | undefined): OrderState {
  const status = typeof order?.status === "string" ? order.status.toLowerCase() : "";
  if (!status) return "unknown";
  if (pending.includes(status)) return "pending";
  return failed.includes(status) ? "failed" : "placed";
}

export const reasonOf = ({ paymentErrorMsg, statusMessage }: CheckoutV2OrderStatusData): string =>
  paymentErrorMsg || statusMessage || I18n.t("common_something_went_wrong");

/**
 * After "refused" the order waits for another try to pay it; after "unclear" it waits although the payment is over.
 * After "open" the payment may still go through: the server is to be asked before anybody orders again.
 */
export type OrderEnd =
  | { end: "placed"; order: CheckoutV2OrderStatusData }
  | { end: "failed" | "refused" | "unclear"; message: string }
  | { end: "open" };

export interface FollowedOrder {
  navigator: ScreenNavigator;
  orderNumber: string;
  /** What pays the order. Left out when it was sent off before. */
  payment?: Omit<PaymentIntentRequest, "clientSecret">;
}

/** Milliseconds between two questions, and how long they go on until the customer is asked. */
const PACE = 500;
const PATIENCE = 120_000;

/** Follows an order, and its payment where it needs one, until the server says what became of it. */
export async function followOrder(followed: FollowedOrder): Promise<OrderEnd> {
  const close = openPayment.begin();
  try {
    return await follow(followed);
  } finally {
    close();
  }
}

async function follow({ navigator, orderNumber, payment }: FollowedOrder): Promise<OrderEnd> {
  // Whoever goes on to another marketplace meanwhile has the order here all the same.
  const { baseURL } = ApiClient.defaults;
  let isSentOff = !payment;
  let refusal: unknown;
  let isUnclear = false;
  let waited = 0;
  while (true) {
    const order = await CheckoutService.getOrderStatus(orderNumber, { baseURL }).then(
      ({ data }) => data,
      () => undefined,
    );
    const state = stateOf(order);
    if (order && state === "placed") return { end: "placed", order };
    if (order && state === "failed") return { end: "failed", message: reasonOf(order) };
    if (refusal) return { end: "refused", message: getDefaultApiError(refusal) };
    if (isUnclear) return { end: "unclear", message: I18n.t("common_something_went_wrong") };
    if (state === "unknown" || waited >= PATIENCE) {
      if (!(await isAskedAgain())) return { end: "open" };
      waited = 0;
      continue;
    }
    const clientSecret = order?.clientSecret;
    if (clientSecret) {
      const paymentEnd = await followPayment({
        navigator,
        orderNumber,
        isTabby: payment?.paymentMethodCode === PaymentMethods.TABBY,
        getStatus: () => PaymentService.getStatus(clientSecret),
        complete:
          payment && !isSentOff
            ? () =>
                PaymentService.completePaymentIntent({ clientSecret, ...payment }).catch((error) => {
                  if (isRefusal(error)) refusal = error;
                  throw error;
                })
            : undefined,
      });
      isSentOff = true;
      if (paymentEnd.end === "left" || paymentEnd.end === "unknown") return { end: "open" };
      // A payment that failed is one that the order will say something about.
      isUnclear = paymentEnd.end === "refused" && paymentEnd.message !== PaymentStatus.PaymentFailed;
    }
    // Whatever the payment came to: the order decides.
    if (isUnclear || waited > 0 || !clientSecret)
      await new Promise<void>((resolve) => setTimeout(resolve, PACE));
    waited += PACE;
  }
}
