import type { CancelReason } from "../../src/orders/OrderData";
import { badRequest, type Call, Refusal } from "../http";
import { isChangeable, type Order } from "./record";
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

export const cancel = (order: Order, reason: string, isMeant = (_: string) => true) => {
  order.items = order.items.map((item) =>
    !item.cancelled && isMeant(item.nr) ? { ...item, cancelled: reason } : item,
  );
};
