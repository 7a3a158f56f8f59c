/*
 * Completes a payment intent, if a payment is handed over, and lets followPayment take it to its
 * end. Answers pass through read, which makes null of one without a status. Points are confirmed
 * by a code, whose request lies in the checkout's state, while other methods get the navigator. A
 * refused end leaves with an error and a type.
 */
import { isRefusal } from "../../../src/api/isRefusal";
import { I18n } from "../../../src/i18n/I18n";
import { followPayment, type PaymentEnd } from "../../../src/payment/followPayment";
import type { BankPageEnd } from "../../../src/payment/openBankPage";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import type { PaymentIntentStatusData } from "../../../src/payment/PaymentService";
import { ThreeDSecure } from "../../../src/payment/ThreeDSecure";
import { FoodPaymentStatus } from "../../../src/store/statuses";
import { FoodCheckoutService } from "../FoodServices";
import type { FoodCheckout } from "./FoodCheckout";
import { type RequestErrorType, requestErrorType } from "./FoodCheckoutState";
import { groupOfPayment } from "./paymentStatus";

/** What was chosen when the order was placed. */
export type FoodPayment = Omit<
  Parameters<typeof FoodCheckoutService.completePaymentIntent>[0],
  "clientSecret"
>;

export type IntentEnd =
  Exclude<PaymentEnd, { end: "refused" }> | { end: "refused"; error: unknown; type: RequestErrorType };

/** Where a bank asks for a code instead of showing a page of its own. */
const CODE_FORM = "code";

/** Sends a payment off, if it wasn't before, and follows it to its end. */
export async function payIntent(
  checkout: FoodCheckout,
  clientSecret: string,
  payment?: FoodPayment,
): Promise<IntentEnd> {
  // Without a payment handed over, the method selected now decides whether a code is asked for.
  const method = payment?.paymentMethodCode ?? checkout.state.selectedPaymentMethod;
  const isByPoints = method === PaymentMethods.ADCB_TOUCHPOINTS;
  let refusal: unknown;
  /** What has no status says nothing about the payment. */
  const read = ({ data }: { data: PaymentIntentStatusData | null }) => ({
    data: data?.status ? { ...data, ...(isByPoints && { redirect_url: CODE_FORM }) } : null,
  });
  const steps = {
    onPageClosed: (leave: () => void, retry: () => void) =>
      checkout.mounted ? ThreeDSecure.cancellationAlert(leave, retry) : leave(),
    complete:
      payment &&
      (() =>
        FoodCheckoutService.completePaymentIntent({ ...payment, clientSecret }).then(read, (error) => {
          // It is thrown on for followPayment, and kept so that a refused end can carry the
          // server's own words.
          if (isRefusal(error)) refusal = error;
          throw error;
        })),
    getStatus: () => FoodCheckoutService.getPaymentIntent(clientSecret).then(read),
    groupOf: groupOfPayment,
  };
  const askForCode = () =>
    new Promise<BankPageEnd>((resolve) => {
      const codeRequest = {
        clientSecret,
        finish: (end: BankPageEnd) => {
          // An answer may still come after the customer has closed the form and opened it again.
          if (checkout.state.codeRequest !== codeRequest) return;
          // Once the request is cleared, a second finish of the same form stops at the check
          // above.
          checkout.set({ codeRequest: undefined });
          resolve(end);
        },
      };
      checkout.set({ codeRequest });
    });
  const result = await followPayment(
    isByPoints ? { ...steps, openPage: askForCode } : { ...steps, navigator: checkout.navigator },
  );
  if (result.end !== "refused") return result;
  // The server's refusal goes first: only without one does the message of the end decide.
  if (refusal) {
    return { end: "refused", error: refusal, type: requestErrorType.COMPLETE_PAYMENT_INTENT_FAILED };
  }
  // This one status is reported as a failed payment. Any other refused end, such as
  // payment_expired, which has no group, is called unclear.
  const isFailed = result.message === FoodPaymentStatus.PAYMENT_FAILED;
  const message = I18n.t(isFailed ? "food_payment_failed" : "food_payment_unclear");
  return {
    end: "refused",
    error: { response: { data: { error: message } } },
    type: isFailed
      ? requestErrorType.PAYMENT_INTENT_PAYMENT_FAILED
      : requestErrorType.PAYMENT_INTENT_UNKNOWN_STATE,
  };
}
