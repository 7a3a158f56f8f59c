import { randomUUID } from "node:crypto";
import type { CheckoutV2OrderStatusData, SessionShipment } from "../../src/checkout/CheckoutSessionData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import type { PaymentIntentStatusData } from "../../src/payment/PaymentService";
import { type Account, accountOf } from "../accounts";
import { basketOf } from "../cart/basket";
import { inShop } from "../cart/money";
import { type Call, readFields } from "../http";
import { newOrderNumber, type OrderRequest, placeOrder } from "../orders";
import { cardsOf } from "../paymentCards";
import { perVisitor } from "../visits";
import type { Words } from "../words";
import { choiceOf } from "./choices";

const minute = 60_000;

/**
 * "new": nobody has paid yet. "bank": the bank wants to see the customer. "pending": the bank thinks about it.
 * The last two are for good.
 */
type State = "new" | "bank" | "pending" | "paid" | "refused";

export interface Placement {
  nr: string;
  secret: string;
  account: Account;
  state: State;
  since: number;
  order: OrderRequest;
  shipments: readonly SessionShipment[];
  isCvvRequired: boolean;
  reason?: Words;
  /** What the customer's credits pay of it, in hundredths. */
  credits: number;
}

const placementsOf = perVisitor((): Placement[] => []);

const creditsUsed = new WeakMap<Account, number>();
const usedCredits = (call: Call): number => creditsUsed.get(accountOf(call)) ?? 0;
/** A present from the shop, once. In hundredths. */
export const creditsLeft = (call: Call): number => Math.max(0, inShop(20, call.country) - usedCredits(call));

/** Only now is there an order, and only now are its goods no longer in the cart. */
function pay(call: Call, placement: Placement): void {
  placement.state = "paid";
  placeOrder(call, { ...placement.order, nr: placement.nr });
  const basket = basketOf(call);
  const bought = placement.order.lines.map(({ offer }) => offer);
  basket.lines = basket.lines.filter(({ offer }) => !bought.includes(offer));
  basket.coupon = "";
  Object.assign(choiceOf(call), { donation: 0, emiPlan: undefined });
  creditsUsed.set(placement.account, usedCredits(call) + placement.credits);
}

export function refuse(placement: Placement, reason: Words): void {
  placement.state = "refused";
  placement.reason = reason;
}

const late: Words = {
  en: "The payment took too long. Nothing was paid.",
  ar: "استغرق الدفع وقتًا طويلًا ولم يُدفع شيء.",
};

/** Time settles what nobody else does: a bank makes up its mind, and a payment that nobody makes lapses. */
function letTimePass(call: Call, placement: Placement): Placement {
  const age = Date.now() - placement.since;
  if (placement.state === "pending" && age > 3 * minute) pay(call, placement);
  if (placement.state === "new" && age > minute) refuse(placement, late);
  if (placement.state === "bank" && age > 10 * minute) refuse(placement, late);
  return placement;
}

/** The customer's own, the newest first. */
export const placements = (call: Call): Placement[] => {
  const account = accountOf(call);
  return placementsOf(call)
    .filter((placement) => placement.account === account)
    .map((placement) => letTimePass(call, placement));
};

export const isOpen = ({ state }: Placement) => state !== "paid" && state !== "refused";

export function place(
  call: Call,
  request: Pick<Placement, "order" | "shipments" | "isCvvRequired" | "credits">,
  isDue: boolean,
): Placement {
  const placement: Placement = {
    ...request,
    nr: newOrderNumber(),
    secret: randomUUID(),
    account: accountOf(call),
    state: "new",
    since: Date.now(),
  };
  placementsOf(call).unshift(placement);
  if (!isDue) pay(call, placement);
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

const statuses = {
  new: "payment_pending",
  bank: "payment_ready_to_redirect",
  pending: "payment_pending",
  paid: "payment_confirmed",
  refused: "payment_failed",
} as const;

export const paymentStatus = ({ state, secret }: Placement): PaymentIntentStatusData => ({
  status: statuses[state],
  ...(state === "bank" && { redirect_url: `https://bank.zarn.example/confirm-payment?payment=${secret}` }),
});

/** What the last digits of a card's number make of a payment; all others pass. */
const habits: Readonly<Record<string, State>> = {
  "0002": "refused",
  "3155": "bank",
  "3220": "bank",
  "0119": "pending",
};

/** Charges once, however often it is asked. */
export function complete(call: Call, placement: Placement, cardId: unknown, cvv: unknown): void {
  if (placement.state !== "new") return;
  const { paymentMethodCode } = placement.order;
  placement.since = Date.now();
  if (paymentMethodCode === PaymentMethods.APPLE_PAY) {
    if (readFields(call).applePayToken) pay(call, placement);
    else refuse(placement, { en: "Apple Pay hasn't confirmed this.", ar: "لم تؤكد آبل باي هذا الدفع." });
    return;
  }
  if (paymentMethodCode !== PaymentMethods.CC && paymentMethodCode !== PaymentMethods.ZARN_PAY_WALLET) {
    placement.state = "bank";
    return;
  }
  const card = cardsOf(call).find(({ id }) => id === cardId);
  const state = habits[card?.ccMasked.slice(-4) ?? ""] ?? "paid";
  if (!card) refuse(placement, { en: "Your bank doesn't know this card.", ar: "لا يعرف البنك هذه البطاقة." });
  else if (placement.isCvvRequired && cvv !== card.cvv) {
    refuse(placement, { en: "The security code isn't right.", ar: "رمز الأمان غير صحيح." });
  } else if (state === "refused") {
    refuse(placement, { en: "Your bank refused this card.", ar: "رفض البنك هذه البطاقة." });
  } else if (state === "paid") pay(call, placement);
  else placement.state = state;
}

/** The customer's answer on the bank's page. */
export function confirm(call: Call, placement: Placement, isAccepted: boolean): void {
  if (placement.state !== "bank") return;
  if (isAccepted) pay(call, placement);
  else refuse(placement, { en: "You refused the payment at your bank.", ar: "رفضت الدفع لدى البنك." });
}
