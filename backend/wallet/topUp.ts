/*
 * Adds money to the wallet through a payment. The create route checks the amount, starts a payment
 * and tries to complete it; the client then asks for its status until it settles. Credits come
 * only from the payment's onPaid callback, so one that waits for the bank adds nothing yet.
 */
import { randomInt } from "node:crypto";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import type {
  WalletTopUpAmountsData,
  WalletTopUpRequest,
  WalletTopUpStatusData,
} from "../../src/wallet/WalletTopUpData";
import { type Account, accountOf } from "../accounts";
import { amountOf, fils, inShop } from "../cart/money";
import { addCredits } from "../credits";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "../http";
import { complete, letTimePass, type Payment, pay, startPayment } from "../payments";
import { perVisitor } from "../visits";

/**
 * Apart from the withdrawal limits: the smallest amount is the same, but the largest is 5000 and
 * not 500.
 */
const bounds = ({ country }: Call) => ({ min: inShop(10, country), max: inShop(5000, country) });

const topUpsOf = perVisitor((): Payment[] => []);

const statuses = {
  new: "initiated",
  bank: "auth_required",
  pending: "payment_pending",
  paid: "confirmed",
  refused: "payment_failed",
} as const;

/**
 * The bank's address is sent only while the payment waits for the bank, and an error only when
 * there is a reason. Spreading false or undefined adds no field.
 */
const statusOf = ({ nr, state, secret, reason }: Payment, { language }: Call): WalletTopUpStatusData => ({
  status: statuses[state],
  topupNr: nr,
  ...(state === "bank" && { redirect_url: `https://bank.zarn.example/confirm-payment?payment=${secret}` }),
  ...(reason && { error: reason[language] }),
});

function create(call: Call) {
  const request: Partial<WalletTopUpRequest> = readFields(call);
  const { requestedAmount, paymentId, paymentMethodCode, cvv } = request;
  const sum = fils(Number(requestedAmount));
  const { min, max } = bounds(call);
  // The negated range turns away NaN too, as from a missing amount.
  if (!(sum >= min && sum <= max)) throw badRequest("We can't add that amount.", "لا يمكن إضافة هذا المبلغ.");
  const isApplePay = paymentMethodCode === PaymentMethods.APPLE_PAY;
  const payment = startPayment(call, {
    nr: `TU${randomInt(10_000_000, 99_000_000)}`,
    method: isApplePay ? PaymentMethods.APPLE_PAY : PaymentMethods.CC,
    amount: sum,
    isCvvRequired: true,
    onPaid: (payer) => addCredits(payer, { sum, type: { en: "Top-up", ar: "شحن الرصيد" } }),
  });
  // Listed before it is paid, so find can reach it whichever way the next step goes.
  topUpsOf(call).push(payment);
  // Apple Pay without a paymentId takes the same way as a card.
  if (isApplePay && paymentId) pay(call, payment);
  else complete(call, payment, paymentId, cvv);
  return json(statusOf(payment, call));
}

function find(call: Call, account: Account): Payment {
  // The list belongs to the visitor, who may change accounts, so the account must match as well as
  // the number.
  const payment = topUpsOf(call).find((one) => one.nr === call.rest && one.account === account);
  if (!payment) throw notFound();
  // Must run before statusOf reads the state: asking for the status is what moves a waiting
  // payment on.
  letTimePass(call, payment);
  return payment;
}

export const routes: Routes = {
  "GET /_svc/topup/get-topup-amounts": (call) => {
    const { min, max } = bounds(call);
    return json({
      amounts: [50, 100, 200, 500].map((dirhams) => amountOf(inShop(dirhams, call.country))),
      minAmount: amountOf(min),
      maxAmount: amountOf(max),
    } satisfies WalletTopUpAmountsData);
  },
  "POST /_svc/topup/create": create,
  "GET /_svc/topup/update-status/*": (call) => json(statusOf(find(call, accountOf(call)), call)),
};
