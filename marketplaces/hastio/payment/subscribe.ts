import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { followPayment, groupOfIntent, type StatusGroup } from "../../../src/payment/followPayment";
import { isPaymentStatus } from "../../../src/payment/isPaymentStatus";
import { HTBasketService } from "../basket/HTBasketService";
import { HTPaymentService } from "../cards/HTPaymentService";
import { HTPaymentErrors } from "./HTPaymentErrors";

/** What this marketplace's servers say besides the statuses that all payments have. */
const HTPaymentIntentStatus = { CONFIRMED: "confirmed", AUTH_REQUIRED: "auth_required" } as const;

/** What is to be charged for orders from now on. */
export interface PaymentMeans {
  /** Of the saved card, or what the phone's wallet gave. */
  paymentToken: string;
  /** What the payment service is told with it. */
  terms: { paymentMethodCode: string; idCustomerToken?: string; cvv?: string; applePayToken?: string };
}

/** `reason` is for the customer; there is none where they have called it off themselves. */
export interface SubscriptionEnd {
  error: HTPaymentErrors;
  reason?: string;
}

function groupOf(status: string | undefined): StatusGroup {
  if (status === HTPaymentIntentStatus.CONFIRMED) return "paid";
  if (status === HTPaymentIntentStatus.AUTH_REQUIRED) return "redirect";
  return groupOfIntent(status);
}

/** Nothing is charged yet, so nobody has to decide whether to wait longer. */
const isAskedAgain = async () => false;
const PATIENCE = 30_000;

/** Has the bank agree that a card, or a phone's wallet, may be charged for orders. Nothing is paid by it. */
export async function subscribe(
  { paymentToken, terms }: PaymentMeans,
  { navigator, orderNumber }: { navigator: ScreenNavigator; orderNumber?: string },
): Promise<SubscriptionEnd> {
  let created: { subscriptionCode?: string; clientSecret?: string } | null;
  try {
    created = (await HTBasketService.createSubscription({ paymentToken })).data.data;
  } catch (failure) {
    return { error: HTPaymentErrors.CREATE_CLIENT_SECRET_FAILED, reason: getDefaultApiError(failure) };
  }
  const { subscriptionCode, clientSecret } = created ?? {};
  if (!subscriptionCode || !clientSecret) {
    return {
      error: HTPaymentErrors.CREATE_CLIENT_SECRET_FAILED,
      reason: I18n.t("common_something_went_wrong"),
    };
  }

  const payment = await followPayment({
    navigator,
    orderNumber,
    isOverModal: true,
    complete: () => HTPaymentService.paymentIntentComplete({ clientSecret, ...terms }),
    getStatus: () => HTPaymentService.paymentIntentStatus(clientSecret),
    groupOf,
    isAskedAgain,
  });
  if (payment.end === "left") return { error: HTPaymentErrors.PAYMENT_INTENT_PAYMENT_FAILED };
  if (payment.end === "refused") {
    const { message: reason } = payment;
    return isPaymentStatus(reason)
      ? { error: HTPaymentErrors.PAYMENT_INTENT_PAYMENT_FAILED, reason: I18n.t("payment_refused") }
      : { error: HTPaymentErrors.COMPLETE_PAYMENT_INTENT_FAILED, reason };
  }
  const unconfirmed = I18n.t("ht_payment_unconfirmed");
  if (payment.end === "unknown") {
    return { error: HTPaymentErrors.PAYMENT_INTENT_UNKNOWN_STATE, reason: unconfirmed };
  }

  // The bank's word may take a moment to reach the marketplace.
  const subscription = await followPayment({
    navigator,
    getStatus: async () => (await HTBasketService.checkSubscriptionStatus({ subscriptionCode })).data,
    groupOf,
    isAskedAgain,
    patience: PATIENCE,
  });
  if (subscription.end === "paid") return { error: HTPaymentErrors.NONE };
  return { error: HTPaymentErrors.PAYMENT_SUBSCTIPTION_STATUS_FAILED, reason: unconfirmed };
}
