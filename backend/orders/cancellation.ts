import type { CancelReason } from "../../src/orders/OrderData";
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

export function cancel(order: Order, reason: string, isMeant = (_: string) => true): void {
  const gone = order.items.filter(({ nr, cancelled }) => !cancelled && isMeant(nr));
  Object.assign(order, withCancelled(order, gone, reason));
}
