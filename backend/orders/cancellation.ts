/*
 * Cancels items of an order and gives back what is due for them. A caller first checks that the
 * order may still be changed and reads the reason, since cancel checks neither. What goes back is
 * the difference between the invoices before and after, not a sum of item prices.
 */
import type { CancelReason } from "../../src/orders/OrderData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { fils } from "../cart/money";
import { giveBack } from "../credits";
import { badRequest, type Call, Refusal } from "../http";
import { preferencesOf } from "../preferences";
import { isChangeable, type Order } from "./record";
import { withCancelled } from "./withCancelled";
import { reasons, words } from "./words";

export function checkChangeable(order: Order): void {
  if (!isChangeable(order)) throw new Refusal(409, words.onItsWay);
}

export const reasonsFor = ({ language }: Call): CancelReason[] =>
  Object.entries(reasons).map(([code, name]) => ({ code, name: name[language] }));

/**
 * Only the table's own keys count, so an inherited name such as "toString" is refused as well.
 */
export function readReason(value: unknown): string {
  if (typeof value !== "string" || !Object.hasOwn(reasons, value)) throw badRequest();
  return value;
}

/** Paid ahead, at least in part. */
export const isPaidFor = ({ paymentMethodCode }: Order) => paymentMethodCode !== PaymentMethods.COD;

/** What the rest no longer needs goes back to the credits, or to the card that has paid it where the customer prefers. */
export function cancel(call: Call, order: Order, reason: string, isMeant = (_: string) => true): void {
  // Items cancelled earlier are left out, so they keep their first reason. Without isMeant all the
  // remaining ones go.
  const gone = order.items.filter(({ nr, cancelled }) => !cancelled && isMeant(nr));
  // Kept because the next line writes the new values over those of the order.
  const before = order.invoice;
  Object.assign(order, withCancelled(order, gone, reason));
  const less = (part: "discountCredit" | "total") => fils(before[part] ?? 0) - fils(order.invoice[part] ?? 0);
  // Credits that were used return in any case, the total only if it was paid ahead and the
  // customer prefers credits. If used credits fall from 30 to 10 and the total from 100 to 60, she
  // gets 20, or 60 with that preference.
  const areCredits = isPaidFor(order) && preferencesOf(call).refund?.includes("credits");
  giveBack(call, less("discountCredit") + (areCredits ? less("total") : 0), {
    en: `For what you cancelled of ${order.nr}`,
    ar: `مقابل ما ألغيته من ${order.nr}`,
  });
}
