import { openPayment } from "../marketplace/openPayment";
import { listOrderNumbers } from "./listOrderNumbers";
import { type UnsettledOrder, unsettledOrder } from "./unsettledOrder";

export interface SoughtOrder {
  owner: string;
  order: UnsettledOrder;
  /** Opens the checkout: whether there is still something to order in it, and which order stands in its way. */
  askCheckout: () => Promise<{ canOrder: boolean; orderNumber?: string }>;
  /** Says no once the customer has left, or is somebody else. */
  isWanted: () => boolean;
}

/** Only after "none" may the customer order again. After "open" nobody knows yet, or has stopped asking. */
export type SearchEnd = { end: "found"; orderNumber: string } | { end: "none" | "open" };

/** Milliseconds between two questions, and how long they go on. */
const PACE = 2000;
const PATIENCE = 120_000;
/** Until then an order may still be on its way to the server, or at work there. */
const LATEST_ARRIVAL = 60_000;

/** Asks the server what became of an order whose answer was lost. */
export async function findOrder(sought: SoughtOrder): Promise<SearchEnd> {
  const close = openPayment.begin();
  try {
    return await find(sought);
  } finally {
    close();
  }
}

async function find({ owner, order, askCheckout, isWanted }: SoughtOrder): Promise<SearchEnd> {
  // A clock that was set back since must not make the customer wait for it.
  const since = Math.min(order.since, Date.now());
  const isNew = (orderNumber: string) => !order.earlier?.includes(orderNumber);
  let waited = 0;
  while (true) {
    const isLate = Date.now() - since >= LATEST_ARRIVAL;
    const [orders, checkout] = await Promise.all([
      order.earlier && listOrderNumbers(),
      askCheckout().catch(() => undefined),
    ]);
    if (!isWanted()) return { end: "open" };
    const orderNumber = [checkout?.orderNumber ?? [], orders ?? []].flat().find(isNew);
    if (orderNumber) {
      await unsettledOrder.keep(owner, { ...order, orderNumber });
      return { end: "found", orderNumber };
    }
    if (isLate && checkout?.canOrder && (orders || !order.earlier)) {
      await unsettledOrder.forget(owner);
      return { end: "none" };
    }
    if (waited >= PATIENCE) return { end: "open" };
    await new Promise<void>((resolve) => setTimeout(resolve, PACE));
    waited += PACE;
    if (!isWanted()) return { end: "open" };
  }
}
