/*
 * Answers whether a chosen payment method can be charged again later, going by the flag on the
 * offered methods.
 */
import { PaymentMethods } from "../../../src/payment/PaymentMethods";

type ValidMethods = readonly { code?: string; isSubscribable?: boolean }[];

/** What the first generation may charge for later orders too. */
export class DailyPaymentsUtil {
  /**
   * No code, a code that isn't offered and a missing flag all give false; only an explicit `true`
   * counts.
   */
  static isPaymentMethodSubscribable = (code: string | undefined, methods: ValidMethods): boolean =>
    Boolean(code) && methods.find((method) => method.code === code)?.isSubscribable === true;

  static isCurrentlySubscribedToApplePay = (selected: string | undefined, methods: ValidMethods): boolean =>
    selected === PaymentMethods.APPLE_PAY &&
    DailyPaymentsUtil.isPaymentMethodSubscribable(PaymentMethods.APPLE_PAY, methods);
}
