import { platform } from "../../platform";

const keyOf = (customerId: unknown) => `unsettledOrder:${customerId ?? ""}`;

/**
 * The number of the order whose payment is not over yet. It outlives the app, so that nobody is offered to pay again
 * before the server has told how it went.
 */
export const unsettledOrder = {
  read: (customerId: unknown): Promise<string | null> =>
    platform.storage.getItem(keyOf(customerId)).catch(() => null),
  keep: (customerId: unknown, orderNumber: string): Promise<void> =>
    platform.storage.setItem(keyOf(customerId), orderNumber).catch(() => undefined),
  forget: (customerId: unknown): Promise<void> =>
    platform.storage.removeItem(keyOf(customerId)).catch(() => undefined),
};
