import type { CheckoutV2OrderStatusData, SessionShipment } from "../../src/checkout/CheckoutSessionData";
import { accountOf } from "../accounts";
import { basketOf } from "../cart/basket";
import { spendCredits } from "../credits";
import type { Call } from "../http";
import { newOrderNumber, type OrderRequest, placeOrder } from "../orders";
import { letTimePass, type Payment, pay, startPayment } from "../payments";
import { perVisitor } from "../visits";
import { choiceOf } from "./choices";

/** An order that the customer has placed, and its payment. */
export interface Placement extends Payment {
  order: OrderRequest;
  shipments: readonly SessionShipment[];
  /** What the customer's credits pay of it, in hundredths. */
  credits: number;
}

const placementsOf = perVisitor((): Placement[] => []);

/** Only now is there an order, and only now are its goods no longer in the cart. */
function take(call: Call, { order, nr, credits }: Pick<Placement, "order" | "nr" | "credits">): void {
  placeOrder(call, { ...order, nr });
  spendCredits(call, credits);
  // What is traded in for an old device wasn't in the cart.
  if (order.tradeInRef) return;
  const basket = basketOf(call);
  const bought = order.lines.map(({ offer }) => offer);
  basket.lines = basket.lines.filter(({ offer }) => !bought.includes(offer));
  basket.coupon = "";
  Object.assign(choiceOf(call), { donation: 0, emiPlan: undefined });
}

/** The customer's own in this country, the newest first. */
export const placements = (call: Call): Placement[] => {
  const account = accountOf(call);
  const own = placementsOf(call).filter(
    (placement) => placement.account === account && placement.country === call.country,
  );
  for (const placement of own) letTimePass(call, placement);
  return own;
};

export function place(
  call: Call,
  request: Pick<Placement, "order" | "shipments" | "isCvvRequired" | "credits">,
  /** What is to be paid now, in hundredths. */
  amount: number,
): Placement {
  const given = { ...request, nr: newOrderNumber() };
  const placement = startPayment(call, {
    ...given,
    method: request.order.paymentMethodCode,
    amount,
    onPaid: (payer: Call) => take(payer, given),
  });
  placementsOf(call).unshift(placement);
  if (amount === 0) pay(call, placement);
  return placement;
}

export const orderStatus = (
  { state, secret, reason, shipments }: Placement,
  { language }: Call,
): CheckoutV2OrderStatusData => {
  if (state === "paid") return { status: "confirmed", shipments };
  if (state === "refused") return { status: "failed", paymentErrorMsg: reason?.[language] };
  return { status: "pending", clientSecret: secret };
};
