import { platform } from "../../platform";
import { isRecord } from "../utils/isRecord";

/** An order that was sent off, and of which nobody knows yet what became. */
export interface UnsettledOrder {
  /** When it was sent off. */
  since: number;
  /** Absent as long as the server hasn't said it. */
  orderNumber?: string;
  /** The orders that there were before it; absent where the server couldn't tell. */
  earlier?: readonly string[];
}

const keyOf = (owner: string) => `unsettledOrder:${owner}`;

function read(text: string | null): UnsettledOrder | undefined {
  const order: unknown = text && JSON.parse(text);
  return isRecord(order) && typeof order.since === "number" ? { ...order, since: order.since } : undefined;
}

/**
 * Outlives the app, so that nobody is offered to order or to pay again before the server has told how it went.
 * The owner is a customer in a country: others have orders of their own.
 */
export const unsettledOrder = {
  read: (owner: string): Promise<UnsettledOrder | undefined> =>
    platform.storage
      .getItem(keyOf(owner))
      .then(read)
      .catch(() => undefined),
  keep: (owner: string, order: UnsettledOrder): Promise<void> =>
    platform.storage.setItem(keyOf(owner), JSON.stringify(order)).catch(() => undefined),
  /** Given its number, only if it is still the one: the customer may have ordered again since. */
  forget: async (owner: string, orderNumber?: string): Promise<void> => {
    if (orderNumber && (await unsettledOrder.read(owner))?.orderNumber !== orderNumber) return;
    await platform.storage.removeItem(keyOf(owner)).catch(() => undefined);
  },
};
