import { randomUUID } from "node:crypto";
import { PaymentMethods } from "../src/payment/PaymentMethods";
import type { PaymentIntentStatusData } from "../src/payment/PaymentService";
import { type Account, accountOf } from "./accounts";
import { type Call, notFound, readFields } from "./http";
import { cardsOf } from "./paymentCards";
import { perVisitor } from "./visits";
import type { Words } from "./words";

const minute = 60_000;

/**
 * "new": nobody has paid yet. "bank": the bank wants to see the customer. "pending": the bank thinks about it.
 * The last two are for good.
 */
type State = "new" | "bank" | "pending" | "paid" | "refused";

/** The money for one order. */
export interface Payment {
  /** The order's number. */
  nr: string;
  secret: string;
  account: Account;
  /** Where the order was placed. The bank's page names no country. */
  country: Call["country"];
  state: State;
  since: number;
  method: string;
  /** In hundredths. */
  amount: number;
  isCvvRequired: boolean;
  reason?: Words;
  /** The saved card that was charged. */
  cardId?: unknown;
  /** Hands the order on, once. */
  onPaid: (call: Call) => void;
}

const paymentsOf = perVisitor((): Payment[] => []);

type PaymentRequest = Pick<Payment, "nr" | "method" | "amount" | "isCvvRequired" | "onPaid">;

export function startPayment<Request extends PaymentRequest>(
  call: Call,
  request: Request,
): Request & Payment {
  const payment = {
    ...request,
    secret: randomUUID(),
    account: accountOf(call),
    country: call.country,
    state: "new" as const,
    since: Date.now(),
  };
  paymentsOf(call).unshift(payment);
  return payment;
}

export const isOpen = ({ state }: Payment) => state !== "paid" && state !== "refused";

export function pay(call: Call, payment: Payment): void {
  payment.state = "paid";
  payment.onPaid({ ...call, country: payment.country });
}

export function refuse(payment: Payment, reason: Words): void {
  payment.state = "refused";
  payment.reason = reason;
}

const late: Words = {
  en: "The payment took too long. Nothing was paid.",
  ar: "استغرق الدفع وقتًا طويلًا ولم يُدفع شيء.",
};

/** Time settles what nobody else does: a bank makes up its mind, and a payment that nobody makes lapses. */
export function letTimePass(call: Call, payment: Payment): void {
  const age = Date.now() - payment.since;
  if (payment.state === "pending" && age > 3 * minute) pay(call, payment);
  if (payment.state === "new" && age > minute) refuse(payment, late);
  if (payment.state === "bank" && age > 10 * minute) refuse(payment, late);
}

/** The customer's own payment with this secret. */
export function findPayment(call: Call, secret: unknown): Payment {
  const account = accountOf(call);
  const payment = paymentsOf(call).find((one) => one.account === account && one.secret === secret);
  if (!payment) throw notFound();
  letTimePass(call, payment);
  return payment;
}

const statuses = {
  new: "payment_pending",
  bank: "payment_ready_to_redirect",
  pending: "payment_pending",
  paid: "payment_confirmed",
  refused: "payment_failed",
} as const;

export const paymentStatus = ({ state, secret }: Payment): PaymentIntentStatusData => ({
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
export function complete(call: Call, payment: Payment, cardId: unknown, cvv: unknown): void {
  if (payment.state !== "new") return;
  const { method } = payment;
  payment.since = Date.now();
  payment.cardId = cardId;
  if (method === PaymentMethods.APPLE_PAY) {
    if (readFields(call).applePayToken) pay(call, payment);
    else refuse(payment, { en: "Apple Pay hasn't confirmed this.", ar: "لم تؤكد آبل باي هذا الدفع." });
    return;
  }
  if (method !== PaymentMethods.CC && method !== PaymentMethods.ZARN_PAY_WALLET) {
    payment.state = "bank";
    return;
  }
  const card = cardsOf(call).find(({ id }) => id === cardId);
  const state = habits[card?.ccMasked.slice(-4) ?? ""] ?? "paid";
  if (!card) refuse(payment, { en: "Your bank doesn't know this card.", ar: "لا يعرف البنك هذه البطاقة." });
  else if (payment.isCvvRequired && cvv !== card.cvv) {
    refuse(payment, { en: "The security code isn't right.", ar: "رمز الأمان غير صحيح." });
  } else if (state === "refused") {
    refuse(payment, { en: "Your bank refused this card.", ar: "رفض البنك هذه البطاقة." });
  } else if (state === "paid") pay(call, payment);
  else payment.state = state;
}

/** The customer's answer on the bank's page. */
export function confirm(call: Call, payment: Payment, isAccepted: boolean): void {
  if (payment.state !== "bank") return;
  if (isAccepted) pay(call, payment);
  else refuse(payment, { en: "You refused the payment at your bank.", ar: "رفضت الدفع لدى البنك." });
}
