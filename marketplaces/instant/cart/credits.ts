import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import type { InstantCartData } from "./InstantCartData";
import type { PaymentMethodRequest } from "./InstantCartService";

const { NO_PAYMENT } = PaymentMethods;

/** What goes towards `due` beside a method: nothing where the credits could pay all of it by themselves. */
export const creditsBeside = (
  { paymentMethodCode, walletAmount }: PaymentMethodRequest,
  due: number,
  balance: number | undefined,
): number | undefined =>
  paymentMethodCode === NO_PAYMENT || balance === undefined || balance < due ? walletAmount : 0;

/** How much of a cart its credits pay. */
export const paidByCredits = ({ orderTotal = 0, walletAmount = 0 }: Partial<InstantCartData>): number =>
  Math.max(0, Math.min(walletAmount, orderTotal));

/** What is left to pay once the credits have gone towards it. */
export const dueOf = (cart: Partial<InstantCartData>): number =>
  Math.round(((cart.orderTotal ?? 0) - paidByCredits(cart)) * 100) / 100;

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
