import type { FoodPlacedOrder } from "../../marketplaces/food/FoodCheckoutService";
import { fils } from "../cart/money";
import { type Call, Refusal } from "../http";
import { isOpen, letTimePass, type Payment, refuse, startPayment } from "../payments";
import { perVisitor } from "../visits";
import type { Basket } from "./baskets";
import { type FoodOrder, findFoodOrder, handOver, makeOrder, stepOf } from "./orders";

interface Placement {
  order: FoodOrder;
  payment: Payment;
}

/** Orders that had to be paid before their restaurants heard of them, by number. */
const placementsOf = perVisitor(() => new Map<string, Placement>());

function findPlacement(call: Call, nr: string | undefined): Placement | undefined {
  const placement = placementsOf(call).get(nr ?? "");
  if (placement) letTimePass(call, placement.payment);
  return placement;
}

/** What there is to pay for an order that waits for it. */
export const dueFor = (call: Call, { nr }: Payment): number | undefined =>
  placementsOf(call).get(nr)?.order.session.orderPaymentAmount;

/** How an order stands. One that is not paid yet names the secret that it can be paid with. */
export function placedOrder(call: Call, nr: unknown): FoodPlacedOrder {
  const placement = findPlacement(call, String(nr));
  if (placement && placement.payment.state !== "paid") {
    const { order, payment } = placement;
    return {
      orderNr: order.nr,
      orderStatusCode: isOpen(payment) ? "pending" : "canceled",
      paymentClientSecret: payment.secret,
      orderTotal: order.session.orderTotal,
    };
  }
  const order = findFoodOrder(call, nr);
  return {
    orderNr: order.nr,
    orderStatusCode: stepOf(order).status,
    orderTotal: order.session.orderTotal,
  };
}

/** Makes an order of a basket. */
export function place(call: Call, basket: Basket): void {
  const order = makeOrder(call, basket);
  const {
    paymentRequireCompletion,
    paymentRequireCvv = false,
    prepaidPaymentMethodCode = "",
  } = order.session;
  basket.orderNr = order.nr;
  if (!paymentRequireCompletion) {
    handOver(call, order);
    return;
  }
  const payment = startPayment(call, {
    nr: order.nr,
    method: prepaidPaymentMethodCode,
    amount: fils(order.session.orderPaymentAmount ?? 0),
    isCvvRequired: paymentRequireCvv,
    onPaid: (payer: Call) => handOver(payer, order),
  });
  placementsOf(call).set(order.nr, { order, payment });
}

/** Whether there is an order of a basket for good: one that waits for its customer to pay can be taken back. */
export function isOrdered(call: Call, { orderNr }: Basket): boolean {
  const state = findPlacement(call, orderNr)?.payment.state ?? "paid";
  return orderNr !== undefined && (state === "paid" || state === "pending");
}

/** Makes a basket ready to be ordered once more, unless its order may still be paid or is on its way. */
export function reopen(call: Call, basket: Basket): void {
  if (!basket.orderNr) return;
  const payment = findPlacement(call, basket.orderNr)?.payment;
  if (!payment || isOrdered(call, basket)) {
    throw new Refusal(
      409,
      { en: "This basket has been ordered already.", ar: "تم طلب هذه السلة بالفعل." },
      { type: "E0018", error: { order_nr: basket.orderNr } },
    );
  }
  refuse(payment, { en: "You cancelled this payment.", ar: "ألغيت هذا الدفع." });
  basket.orderNr = undefined;
}
