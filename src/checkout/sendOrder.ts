import { isRefusal } from "../api/isRefusal";
import { listOrderNumbers } from "./listOrderNumbers";
import { type UnsettledOrder, unsettledOrder } from "./unsettledOrder";

interface Sending<Answer> {
  owner: string;
  /** A refusal that comes as an ordinary answer has to be thrown as one. */
  send: () => Promise<{ data: Answer }>;
  numberOf: (answer: Answer) => string | undefined;
  /** The checkout itself says which order has come of it: nobody needs the older ones to tell it from them. */
  isNamedByCheckout?: boolean;
}

/** Without an answer the order is "lost": it may be there all the same, and `findOrder` finds out. */
export type SendingEnd<Answer> =
  { end: "placed"; orderNumber: string; answer: Answer } | { end: "lost"; order: UnsettledOrder };

/** How long a customer who has pressed the button waits for the list of older orders. */
const LIST_PATIENCE = 3000;

/** Sends an order off, once, and remembers it until the server has spoken. Throws where the server refuses it. */
export async function sendOrder<Answer>(sending: Sending<Answer>): Promise<SendingEnd<Answer>> {
  const { owner, send, numberOf, isNamedByCheckout = false } = sending;
  const earlier = isNamedByCheckout
    ? undefined
    : await Promise.race([
        listOrderNumbers(),
        new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), LIST_PATIENCE)),
      ]);
  const order: UnsettledOrder = { since: Date.now(), earlier };
  await unsettledOrder.keep(owner, order);
  try {
    const { data: answer } = await send();
    const orderNumber = numberOf(answer);
    if (!orderNumber) return { end: "lost", order };
    await unsettledOrder.keep(owner, { ...order, orderNumber });
    return { end: "placed", orderNumber, answer };
  } catch (error) {
    if (!isRefusal(error)) return { end: "lost", order };
    await unsettledOrder.forget(owner);
    throw error;
  }
}
