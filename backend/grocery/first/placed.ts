import type { DailyOrderAnswer } from "../../../marketplaces/daily/first/DailyCartData";
import { accountOf } from "../../accounts";
import type { Call } from "../../http";
import { letTimePass, type Payment } from "../../payments";
import { perVisitor } from "../../visits";

export interface FirstOrder extends Payment {
  placedAt: number;
  /** As the customer confirmed it. */
  answer: DailyOrderAnswer;
}

const ordersOfVisitor = perVisitor((): FirstOrder[] => []);

/** The customer's own, the newest first; also those that were never paid. */
export function firstOrdersOf(call: Call): FirstOrder[] {
  const account = accountOf(call);
  const own = ordersOfVisitor(call).filter((order) => order.account === account);
  for (const order of own) letTimePass(call, order);
  return own;
}

export const keepFirstOrder = (call: Call, order: FirstOrder) => void ordersOfVisitor(call).unshift(order);
