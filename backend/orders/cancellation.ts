import type { CancelReason } from "../../src/orders/OrderData";
import { fils } from "../cart/money";
import { giveBack } from "../credits";
import { badRequest, type Call, Refusal } from "../http";
import { isChangeable, type Order } from "./record";
import { withCancelled } from "./withCancelled";
import { reasons, words } from "./words";

export function checkChangeable(order: Order): void {
  if (!isChangeable(order)) throw new Refusal(409, words.onItsWay);
}

export const reasonsFor = ({ language }: Call): CancelReason[] =>
  Object.entries(reasons).map(([code, name]) => ({ code, name: name[language] }));

export function readReason(value: unknown): string {
  if (typeof value !== "string" || !Object.hasOwn(reasons, value)) throw badRequest();
  return value;
}

/** Whoever has paid with credits, too, gets those back that the rest no longer needs. */
export function cancel(call: Call, order: Order, reason: string, isMeant = (_: string) => true): void {
  const gone = order.items.filter(({ nr, cancelled }) => !cancelled && isMeant(nr));
  const { discountCredit = 0 } = order.invoice;
  Object.assign(order, withCancelled(order, gone, reason));
  giveBack(call, fils(discountCredit) - fils(order.invoice.discountCredit ?? 0), {
    en: `For what you cancelled of ${order.nr}`,
    ar: `مقابل ما ألغيته من ${order.nr}`,
  });
}
