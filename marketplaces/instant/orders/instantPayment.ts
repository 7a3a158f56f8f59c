import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { OrderKind, Pay } from "../../../src/ordering/OrderKind";
import { followPayment } from "../../../src/payment/followPayment";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { ThreeDSecure } from "../../../src/payment/ThreeDSecure";
import { PaymentStatus } from "../../../src/store/statuses";
import {
  InstantCheckoutService,
  type InstantOrderStatus,
  type InstantPaymentIntentRequest,
} from "./InstantCheckoutService";
import { instantOrders } from "./instantOrders";

/** What pays: the cart's method, with what the customer has typed or approved for it. */
export type InstantMeans = Omit<InstantPaymentIntentRequest, "clientSecret" | "installments" | "paymentType">;

export interface InstantAttempt {
  kind: OrderKind<InstantOrderStatus>;
  pay: Pay;
  /** The customer has given up at their bank. */
  hasLeft: () => boolean;
}

/** One order and its payment. The order's own status says how it is to be paid. */
export function attemptWith(navigator: ScreenNavigator, means: InstantMeans): InstantAttempt {
  let order: InstantOrderStatus = {};
  let [isSubscribed, hasLeft] = [false, false];
  const kind: OrderKind<InstantOrderStatus> = {
    ...instantOrders,
    getStatus: async (orderNumber, place) => {
      const answer = await instantOrders.getStatus(orderNumber, place);
      order = answer.data ?? order;
      return answer;
    },
    standingOf: (answer) => {
      const standing = instantOrders.standingOf(answer);
      // A subscription pays by itself, and may take its time.
      return isSubscribed && standing !== "failed" ? "placed" : standing;
    },
  };
  const pay: Pay = ({ clientSecret, orderNumber }) =>
    followPayment({
      navigator,
      orderNumber,
      isTabby: means.paymentMethodCode === PaymentMethods.TABBY,
      getStatus: () => InstantCheckoutService.getPaymentIntentStatus({ clientSecret }),
      complete: async () => {
        const { installmentCount: installments, paymentType, isPaymentSubscriptionUsed } = order;
        const request = { ...means, clientSecret, installments, paymentType };
        const answer = await InstantCheckoutService.completePaymentIntent(request);
        if (!isPaymentSubscriptionUsed) return answer;
        isSubscribed = true;
        return { data: { status: PaymentStatus.PaymentConfirmed } };
      },
      onPageClosed: (leave, retry) =>
        ThreeDSecure.cancellationAlert(() => {
          hasLeft = true;
          leave();
        }, retry),
      // The cart asks, with the order's number.
      isAskedAgain: async () => false,
    });
  return { kind, pay, hasLeft: () => hasLeft };
}
