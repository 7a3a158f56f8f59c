import { platform } from "../../../platform";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { isRecord } from "../../../src/utils/isRecord";
import { Log } from "../../../src/utils/Log";

export interface LastUsedPayment {
  paymentMethod?: string;
  paymentCardID?: string;
}

export const LAST_USED_PAYMENT_DETAILS_KEY = "@ZarnAppStore:food-last-used-payment";

const textOf = (value: unknown) => (typeof value === "string" ? value : undefined);

/** What the last order was paid with, nothing where that can't be read. */
export async function loadLastUsedPayment(): Promise<LastUsedPayment> {
  try {
    const details: unknown = JSON.parse(
      (await platform.storage.getItem(LAST_USED_PAYMENT_DETAILS_KEY)) ?? "{}",
    );
    if (!isRecord(details)) return {};
    return {
      paymentMethod: textOf(details.paymentMethod),
      paymentCardID: textOf(details.paymentCardID),
    };
  } catch (error) {
    Log.debug("loadLastUsedPayment", error);
    return {};
  }
}

/** An order that credits have paid for says nothing about the next one. */
export async function storeLastUsedPayment(details: LastUsedPayment): Promise<void> {
  if (details.paymentMethod === PaymentMethods.NO_PAYMENT) return;
  try {
    await platform.storage.setItem(LAST_USED_PAYMENT_DETAILS_KEY, JSON.stringify(details));
  } catch (error) {
    Log.debug("storeLastUsedPayment", error);
  }
}
