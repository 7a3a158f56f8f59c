import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { OrderKind, Pay } from "../../../src/ordering/OrderKind";
import { followPayment } from "../../../src/payment/followPayment";
import { openBankPage } from "../../../src/payment/openBankPage";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { ThreeDSecure } from "../../../src/payment/ThreeDSecure";
import { PaymentStatus } from "../../../src/store/statuses";
import {
  InstantCheckoutService,
  type InstantOrderStatus,
  type InstantPaymentIntentRequest,
} from "./InstantCheckoutService";

/** What pays: the cart's method, with what the customer has typed or approved for it. */
export type InstantMeans = Omit<InstantPaymentIntentRequest, "clientSecret" | "installments" | "paymentType">;

/** What the server says of how something is to be paid. */
export type InstantTerms = Pick<
  InstantOrderStatus,
  "installmentCount" | "paymentType" | "isPaymentSubscriptionUsed"
>;

export interface InstantAttempt<Order> {
  kind: OrderKind<Order>;
  pay: Pay;
  /** The customer has given up at their bank. */
  hasLeft: () => boolean;
  /** Whether there is something to pay with, should it come to nothing. */
  hasMeans: boolean;
}

interface Occasion<Order> {
  navigator: ScreenNavigator;
  /** Without them the payment was sent off before, and is only followed. */
  means?: InstantMeans;
  /** What is paid: an order, or the tip for whoever brings it. */
  kind: OrderKind<Order>;
  termsOf: (order: Order) => InstantTerms | undefined;
  /** The bank wants to show its page. */
  onBankPage?: () => void;
  /** The customer has closed it. */
  onPageClosed?: (leave: () => void, retry: () => void) => void;
}

/** One order and its payment. The order's own status says how it is to be paid. */
export function attemptWith<Order>(occasion: Occasion<Order>): InstantAttempt<Order> {
  const { navigator, means, kind: orders, termsOf, onBankPage } = occasion;
  const { onPageClosed = ThreeDSecure.cancellationAlert } = occasion;
  let terms: InstantTerms = {};
  let [isSubscribed, hasLeft] = [false, false];
  const kind: OrderKind<Order> = {
    ...orders,
    getStatus: async (orderNumber, place) => {
      const answer = await orders.getStatus(orderNumber, place);
      if (answer.data) terms = termsOf(answer.data) ?? terms;
      return answer;
    },
    standingOf: (answer, since) => {
      const standing = orders.standingOf(answer, since);
      // A subscription pays by itself, and may take its time.
      return isSubscribed && standing !== "failed" ? "placed" : standing;
    },
  };
  const pay: Pay = ({ clientSecret, orderNumber }) => {
    const complete = async () => {
      const { installmentCount: installments, paymentType, isPaymentSubscriptionUsed } = terms;
      const request = { ...means, clientSecret, installments, paymentType };
      const answer = await InstantCheckoutService.completePaymentIntent(request);
      if (!isPaymentSubscriptionUsed) return answer;
      isSubscribed = true;
      return { data: { status: PaymentStatus.PaymentConfirmed } };
    };
    return followPayment({
      openPage: (uri) => {
        onBankPage?.();
        const isTabby = means?.paymentMethodCode === PaymentMethods.TABBY;
        return openBankPage({ navigator, uri, orderNumber, isTabby });
      },
      getStatus: () => InstantCheckoutService.getPaymentIntentStatus({ clientSecret }),
      complete: means && complete,
      onPageClosed: (leave, retry) =>
        onPageClosed(() => {
          hasLeft = true;
          leave();
        }, retry),
      // Whoever pays asks, with the order's number.
      isAskedAgain: async () => false,
    });
  };
  return { kind, pay, hasLeft: () => hasLeft, hasMeans: means !== undefined };
}
