import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import type { PaymentMethodRequest } from "./InstantCartService";

const { NO_PAYMENT } = PaymentMethods;

/** What goes towards `due` beside a method: nothing where the credits could pay all of it by themselves. */
export const creditsBeside = (
  { paymentMethodCode, walletAmount }: PaymentMethodRequest,
  due: number,
  balance: number | undefined,
): number | undefined =>
  paymentMethodCode === NO_PAYMENT || balance === undefined || balance < due ? walletAmount : 0;

/** How `due` is paid after a press on the credits' switch. */
export function switchCredits(
  payment: Partial<PaymentMethodRequest>,
  due: number,
  balance: number | undefined,
): PaymentMethodRequest | undefined {
  const { paymentMethodCode = "", paymentToken, creditCardMask, walletAmount } = payment;
  if (walletAmount === undefined || balance === undefined) return undefined;
  const same = { paymentMethodCode, paymentToken, creditCardMask };
  if (walletAmount > 0) {
    return paymentMethodCode === NO_PAYMENT
      ? { paymentMethodCode: "", walletAmount: 0 }
      : { ...same, walletAmount: 0 };
  }
  return balance >= due
    ? { paymentMethodCode: NO_PAYMENT, walletAmount: balance }
    : { ...same, walletAmount: balance };
}
