import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { isRecord } from "../../../src/utils/isRecord";
import { storedValue } from "../../../src/utils/storedValue";

export interface LastUsedPayment {
  paymentMethod?: string;
  paymentCardID?: string;
}

/** Some servers number their cards. */
const textOf = (value: unknown) =>
  typeof value === "string" || typeof value === "number" ? String(value) : undefined;

const stored = storedValue<LastUsedPayment>("@ZarnAppStore:food-last-used-payment", (details) =>
  isRecord(details)
    ? { paymentMethod: textOf(details.paymentMethod), paymentCardID: textOf(details.paymentCardID) }
    : {},
);

/** What the last order was paid with, nothing where that can't be read. */
export const loadLastUsedPayment = (): Promise<LastUsedPayment> => stored.read().catch(() => ({}));

/** An order that credits have paid for says nothing about the next one. */
export async function storeLastUsedPayment(details: LastUsedPayment): Promise<void> {
  if (details.paymentMethod !== PaymentMethods.NO_PAYMENT) await stored.write(details);
}
