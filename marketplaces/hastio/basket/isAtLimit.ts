import { amountOf } from "../../../src/utils/amountOf";

/** Whether no more of a product can be ordered. A basket may hold more than that: the limit can sink. */
export const isAtLimit = (qty: number, maxQty?: number): boolean =>
  amountOf(maxQty) > 0 && amountOf(qty) >= amountOf(maxQty);
