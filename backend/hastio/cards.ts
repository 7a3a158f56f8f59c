/*
 * Serves a customer's saved cards and the subscriptions by which later orders may be charged. The
 * cards come from the shared card store; the subscriptions are kept here by account. Creating one
 * starts a payment of nothing, whose secret the client takes to the bank. The client then asks for
 * its status, and the list shows it once that payment is paid.
 */
import { randomUUID } from "node:crypto";
import type { HTSavedCard } from "../../marketplaces/hastio/cards/HTSavedCard";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { type Account, accountOf } from "../accounts";
import { type Call, json, notFound, type Routes, readFields } from "../http";
import {
  cardsOf,
  decrypt,
  encryptionKey,
  findCard,
  keepCard,
  type StoredCard,
  setDefault,
} from "../paymentCards";
import { type Payment, paymentStatus, startPayment } from "../payments";

/** What may be charged for orders from now on: a saved card, or a phone's wallet. */
interface Subscription {
  code: string;
  paymentToken: string;
  /** By which the bank agrees; none for a card of old. */
  payment?: Payment;
}

const subscriptions = new WeakMap<Account, Subscription[]>();

function subscriptionsOf(call: Call): Subscription[] {
  const account = accountOf(call);
  const known = subscriptions.get(account);
  if (known) return known;
  // The card that has paid for the orders of old.
  const all = cardsOf(call)
    .filter(({ id }) => id === "9001")
    .map(({ id }) => ({ code: randomUUID(), paymentToken: id }));
  // The stored list itself is handed out, so what `subscription/create` pushes to it lasts. The
  // card is looked for only on the first request; later changes to the saved cards don't alter
  // this list.
  subscriptions.set(account, all);
  return all;
}

/**
 * The id leaves as a number though it is kept as text.
 */
const shown = ({ id, ccMasked, ccType }: StoredCard): Omit<HTSavedCard, "has_subscription"> => ({
  id_token: Number(id),
  cc_masked: ccMasked,
  cc_type: ccType,
});

const cards = "/_svc/mp-payment-api-public/cardtokens";

/** Saved cards, as this marketplace asks the payment service for them. */
export const routes: Routes = {
  [`GET ${cards}`]: (call) => json(cardsOf(call).map(shown)),
  [`GET ${cards}/init`]: (call) => {
    accountOf(call);
    return json({ encryptionKey: encryptionKey() });
  },
  [`POST ${cards}`]: (call) => {
    const fields = readFields(call);
    const card = keepCard(call, decrypt(fields.numberEncrypted), fields);
    // The card has to be kept first, as it is then chosen from among the customer's cards. Only a
    // true boolean makes it the default.
    if (fields.setDefault === true) setDefault(cardsOf(call), card);
    return json(shown(card));
  },
  [`POST ${cards}/*`]: (call) => {
    setDefault(cardsOf(call), findCard(call));
    return json({});
  },
  [`DELETE ${cards}/*`]: (call) => {
    const all = cardsOf(call);
    // Works in place, so it counts on `findCard` giving an object from this very list. An index of
    // -1 would make `splice` take the last card.
    all.splice(all.indexOf(findCard(call)), 1);
    return json({});
  },

  "POST /v1/payment/subscription/list": (call) =>
    json({
      data: subscriptionsOf(call)
        .filter(({ payment }) => !payment || payment.state === "paid")
        .map(({ paymentToken }) => ({ paymentToken })),
    }),

  /** The bank is asked by the payment that the secret stands for. */
  "POST /v1/payment/subscription/create": (call) => {
    // Made text because card ids are text: 9001 sent as a number has to match "9001". A token that
    // matches no saved card is treated as Apple Pay.
    const paymentToken = String(readFields(call).paymentToken ?? "");
    const isCard = cardsOf(call).some(({ id }) => id === paymentToken);
    const code = randomUUID();
    // The amount is 0 because only the bank's consent is wanted. `onPaid` has nothing to do, since
    // the payment's state is read whenever the list or the status is asked for.
    const payment = startPayment(call, {
      nr: code.slice(0, 8).toUpperCase(),
      method: isCard ? PaymentMethods.CC : PaymentMethods.APPLE_PAY,
      amount: 0,
      isCvvRequired: true,
      onPaid: () => undefined,
    });
    // Added before the bank has agreed; until then the list leaves it out.
    subscriptionsOf(call).push({ code, paymentToken, payment });
    return json({ data: { subscriptionCode: code, clientSecret: payment.secret } });
  },

  "POST /v1/payment/subscription/status": (call) => {
    const { subscriptionCode } = readFields(call);
    const subscription = subscriptionsOf(call).find(({ code }) => code === subscriptionCode);
    if (!subscription) throw notFound();
    const { status } = subscription.payment ? paymentStatus(subscription.payment) : { status: "" };
    // A subscription without a payment needs no consent and counts as confirmed at once.
    const isConfirmed = !subscription.payment || subscription.payment.state === "paid";
    return json({ data: { status: isConfirmed ? "subscription_confirmed" : status } });
  },
};
