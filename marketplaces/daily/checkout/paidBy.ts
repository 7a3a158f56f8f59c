import { getPaymentMethodData, type PaymentMethodData } from "../../../src/payment/getPaymentMethodData";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import type { GroceryPaymentDetails } from "../GroceryCartData";

type Payment = Pick<GroceryPaymentDetails, "paymentMethodCode" | "ccType" | "creditCardMask">;

/** Whether something is chosen that pays what credits leave over. */
export const hasMethod = ({ paymentMethodCode }: Payment = {}): boolean =>
  Boolean(paymentMethodCode) && paymentMethodCode !== PaymentMethods.NO_PAYMENT;

/** What a way to pay looks like; a card is known by its brand and last digits. */
export const paidBy = ({ paymentMethodCode, ccType, creditCardMask }: Payment = {}): PaymentMethodData =>
  paymentMethodCode === PaymentMethods.CC
    ? getPaymentMethodData(ccType?.toUpperCase(), creditCardMask)
    : getPaymentMethodData(paymentMethodCode);
