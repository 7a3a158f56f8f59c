/*
 * Remembers by visitor and account which payment methods groceries may charge later, and offers
 * routes to list and change them. Adding one takes several calls: create starts a small payment
 * and tries to complete it, status tells how that payment stands, and create-subscription keeps
 * the method once it is paid.
 */
import type { GroceryPaymentSubscriptionData } from "../../marketplaces/daily/checkout/GroceryCheckoutData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { type Account, accountOf } from "../accounts";
import { badRequest, type Call, json, type Routes, readFields } from "../http";
import { cardList } from "../paymentCards";
import { complete, findPayment, type Payment, paymentStatus, startPayment } from "../payments";
import { perVisitor } from "../visits";

/** What groceries may charge without asking again: cards by their ids, and Apple Pay. */
const keptBy = perVisitor(() => new Map<Account, Set<unknown>>());

/**
 * Hands out the stored set itself, not a copy, because the routes add to it and delete from it
 * directly. A new set is put into the map before it is returned, or those changes would be lost.
 */
export function keptPayments(call: Call): Set<unknown> {
  const all = keptBy(call);
  const account = accountOf(call);
  const kept = all.get(account) ?? new Set();
  all.set(account, kept);
  return kept;
}

/**
 * A card is listed as needing no CVV when its id is in the set, so the ids here must be the ones
 * that create-subscription adds.
 */
function listOfCards(call: Call) {
  const kept = keptPayments(call);
  const list = cardList(call);
  return json({
    ...list,
    data: list.data?.map((card) => card && { ...card, isCvvRequired: !kept.has(card.id) }),
    hasApplePaySubscription: kept.has(PaymentMethods.APPLE_PAY),
  });
}

const answer = (payment: Payment) =>
  json({ ...paymentStatus(payment), reference: payment.secret } satisfies GroceryPaymentSubscriptionData);

const subscription = "POST /_svc/mp-payment-public/subscription";

export const routes: Routes = {
  "GET /_svc/order/customer/get-card-tokens": listOfCards,
  "POST /_svc/order/customer/delete-apple-pay-subscription": (call) => {
    keptPayments(call).delete(PaymentMethods.APPLE_PAY);
    return listOfCards(call);
  },

  /** The bank is asked for one coin, which goes back at once. */
  [`${subscription}/create`]: (call) => {
    const { paymentMethodCode, idCustomerToken, cvv } = readFields(call);
    if (paymentMethodCode !== PaymentMethods.CC && paymentMethodCode !== PaymentMethods.APPLE_PAY)
      throw badRequest();
    const payment = startPayment(call, {
      nr: "Zarn Daily",
      method: paymentMethodCode,
      amount: 100,
      isCvvRequired: true,
      // Being paid keeps nothing by itself; that is left to create-subscription.
      onPaid: () => undefined,
    });
    complete(call, payment, idCustomerToken, cvv);
    return answer(payment);
  },
  [`${subscription}/status`]: (call) => answer(findPayment(call, readFields(call).reference)),

  "POST /_svc/order/customer/create-subscription": (call) => {
    const payment = findPayment(call, readFields(call).subscriptionReference);
    if (payment.state !== "paid") throw badRequest();
    // A payment with a card id is kept under that id, one without under its method, which is what
    // the Apple Pay check in the list looks for.
    keptPayments(call).add(payment.cardId ?? payment.method);
    return json({});
  },
};
