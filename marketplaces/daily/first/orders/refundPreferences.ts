import { I18n } from "../../../../src/i18n/I18n";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";

/** Where the money of a return can go. */
export interface RefundPreference {
  /** A way to pay, or "card". */
  value: string;
  name: string;
  /** As the server calls it. */
  backendValue: string;
}

const { CC, COD, APPLE_PAY, NO_PAYMENT } = PaymentMethods;
const CARD = "card";

const names: Readonly<Record<string, string>> = {
  [CARD]: "daily_refund_card",
  [COD]: "daily_refund_cash",
  [APPLE_PAY]: "apple_pay",
};

/** The option for how an order was paid. */
export const refundValueOf = (paymentMethodCode?: string): string =>
  paymentMethodCode === CC ? CARD : paymentMethodCode || NO_PAYMENT;

/** Back to where it came from, or to the customer's credits. */
export function getRefundPreferenceList(paymentMethodCode?: string): RefundPreference[] {
  const credits = { value: NO_PAYMENT, name: I18n.t("zarn_credits"), backendValue: "credits" };
  const own = refundValueOf(paymentMethodCode);
  if (own === NO_PAYMENT) return [credits];
  return [{ value: own, name: I18n.t(names[own] ?? "daily_refund_origin"), backendValue: own }, credits];
}
