/*
 * Answers the membership's requests, from joining and changing the plan to savings, friends' codes
 * and partners' vouchers. To join, a customer first gets the bank's agreement through a small
 * payment, saves that as a way to pay, and then creates a subscription with it. The subscription
 * starts undecided, and asking for its status is what settles it into a membership. The handlers
 * change the Member object from memberOf in place, and the touchpoint pages read the same object,
 * so a change shows in the next answer.
 */
import { randomInt } from "node:crypto";
import type { CustomerMembership } from "../../src/account/CustomerLoyalty";
import type { VIPPaymentIntentData } from "../../src/membership/VIPPaymentService";
import type { VIPSubscriptionStatusData } from "../../src/membership/VIPService";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { inShop } from "../cart/money";
import { dateText } from "../clock";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { complete, findPayment, type Payment, paymentStatus, startPayment } from "../payments";
import { isInvitation, judge, partners } from "./codes";
import { isMember, keyOf, leave, memberHere, memberOf, settle, subscribe } from "./members";
import { pages } from "./pages";
import { findPlan } from "./plans";
import { savingsOf } from "./savings";

const vip = "/_svc/mp-vip-api-v1";
const payments = "/_svc/mp-payment-api-public/subscription";

/** A card that a bank agrees to and then doesn't pay with. */
const EMPTY_CARD = "9995";

const textOf = (value: unknown) =>
  typeof value === "string" || typeof value === "number" ? String(value) : "";

/**
 * Apple Pay returns without a card even if the fields carry one, so its key ends in a bare slash.
 * A card has to be among the customer's own, and the id returned is the one from that list: sent
 * as the number 9001, it still gives the key cc_zarnpay/9001.
 */
function readMethod(call: Call) {
  const { paymentMethodCode, idPaymentCard } = readFields(call);
  if (paymentMethodCode === PaymentMethods.APPLE_PAY) return { paymentMethodCode };
  const card = cardsOf(call).find(({ id }) => id === textOf(idPaymentCard));
  if (paymentMethodCode !== PaymentMethods.CC || !card) {
    throw badRequest("Choose a card first.", "اختر بطاقة أولًا.");
  }
  return { paymentMethodCode, idPaymentCard: card.id };
}

/**
 * The payment's number goes out as subscription_id only once it is paid; the save request expects
 * it back as paymentSubscriptionId. Spreading a falsy value adds no field, so the optional ones
 * are absent rather than empty.
 */
const intentOf = (payment: Payment, { language }: Call): VIPPaymentIntentData => ({
  ...paymentStatus(payment),
  reference: payment.secret,
  ...(payment.reason && { error_message: payment.reason[language] }),
  ...(payment.state === "paid" && { subscription_id: payment.nr }),
});

function createSubscription(call: Call) {
  const member = memberOf(call);
  const payment = readMethod(call);
  const { planCode, isTrialEnabled, addressKey, referralCode } = readFields(call);
  const plan = findPlan(planCode);
  if (!plan || !addressKey) throw badRequest();
  // The agreement is found by key, so one for card 9001 says nothing about another card. It
  // outlasts leaving: who comes back with the same card needs no new one.
  if (!member.agreed.has(keyOf(payment))) {
    throw badRequest("Your bank hasn't agreed yet.", "لم يوافق البنك بعد.");
  }
  const isInvited = isInvitation(referralCode, call);
  // Only a real true asks for the trial. hasTried is set when settle begins one, so a trial that
  // the bank refused can be asked for again.
  const isTrial = isTrialEnabled === true && !member.hasTried;
  member.referralCode = isInvited ? textOf(referralCode) : "";
  const { nr } = subscribe(member, { planCode: plan.code, payment, isTrial, isInvited });
  return json({ customerPlanNr: nr });
}

function subscriptionStatus(call: Call): VIPSubscriptionStatusData {
  const say = speakTo(call);
  const member = memberOf(call);
  // The rest may hold more than the number: of ZO12345678/cc_zarnpay only the first part counts.
  const [nr] = call.rest.split("/");
  const subscription = member.subscriptions.find((one) => one.nr === nr);
  if (!subscription) throw notFound();
  const card = cardsOf(call).find(({ id }) => id === subscription.payment.idPaymentCard);
  // Settle does nothing in the first 2500 ms or once the outcome is known, so repeated requests
  // don't begin a membership twice. With Apple Pay no card is found, and undefined differs from
  // the empty card's digits, which counts as able to pay.
  settle(member, subscription, card?.ccMasked.slice(-4) !== EMPTY_CARD);
  // Has to follow settle, which may just have decided. Undefined means open and false means
  // refused, so a plain falsy test would mix them up.
  if (subscription.isPaid === undefined) return { status: "processing" };
  // Settle noted isChange before it replaced the plan; the member's planCode can no longer tell. A
  // change leaves renewsAt alone, so the date below is the end of the days already running.
  if (subscription.isChange) {
    const renewal = dateText(member.renewsAt, call);
    return subscription.isPaid
      ? {
          status: "created",
          title: say("You've changed your plan", "تم تغيير باقتك"),
          subTitle: say(`It begins on ${renewal}.`, `تبدأ الباقة الجديدة في ${renewal}.`),
        }
      : {
          status: "failed",
          title: say("Your bank didn't pay", "لم يدفع البنك"),
          subTitle: say("You keep your plan. Another card may work.", "تبقى باقتك كما هي. جرّب بطاقة أخرى."),
        };
  }
  return subscription.isPaid
    ? {
        status: "created",
        title: say("Welcome to Zarn One!", "أهلًا بك في زارن ون!"),
        subTitle: say("Delivery is free from now on.", "توصيلك مجاني من الآن."),
      }
    : {
        status: "failed",
        title: say("Your bank didn't pay", "لم يدفع البنك"),
        subTitle: say("You're no member yet. Another card may work.", "لم تصبح عضوًا بعد. جرّب بطاقة أخرى."),
      };
}

export const routes: Routes = {
  [`GET ${vip}/membership`]: (call) => {
    const { planCode = "", isTrial = false, referralCode = "" } = memberHere(call) ?? {};
    return json({
      isLoyalCustomer: isMember(call),
      planCode,
      onTrialPeriod: isTrial,
      referralCode,
      isCallbackEnabled: true,
    } satisfies CustomerMembership);
  },
  [`POST ${vip}/membership/refresh`]: () => json({}),
  // Unknown page names drop out, and Object.hasOwn keeps inherited ones such as toString from
  // being called. A page that throws fails the whole answer, the other pages included.
  [`GET ${vip}/touchpoints`]: (call) =>
    json(
      Object.fromEntries(
        (call.query.get("pages") ?? "")
          .split(",")
          .flatMap((key) =>
            Object.hasOwn(pages, key) ? [[key, pages[key as keyof typeof pages]?.(call)]] : [],
          ),
      ),
    ),

  [`GET ${vip}/payment/check-subscription-exist/v2/*`]: (call) => {
    const idPaymentCard = call.query.get("id_payment_card") ?? undefined;
    return json(memberOf(call).agreed.has(keyOf({ paymentMethodCode: call.rest, idPaymentCard })));
  },
  [`POST ${payments}/create`]: (call) => {
    const { paymentMethodCode, idCustomerToken, cvv, type } = readFields(call);
    const isWallet = paymentMethodCode === PaymentMethods.APPLE_PAY;
    if (type !== "zarn_one") throw badRequest();
    const member = memberOf(call);
    const payment = startPayment(call, {
      nr: `PS${randomInt(10_000_000, 99_000_000)}`,
      method: isWallet ? PaymentMethods.APPLE_PAY : PaymentMethods.CC,
      amount: inShop(1, call.country),
      isCvvRequired: true,
      // Being paid changes nothing by itself: the way to pay counts as agreed after the save
      // request.
      onPaid: () => undefined,
    });
    member.agreements.push(payment);
    complete(call, payment, idCustomerToken, cvv);
    return json(intentOf(payment, call));
  },
  [`POST ${payments}/status`]: (call) => json(intentOf(findPayment(call, readFields(call).reference), call)),
  [`POST ${vip}/payment/save`]: (call) => {
    const member = memberOf(call);
    const { paymentSubscriptionId } = readFields(call);
    const method = readMethod(call);
    const agreement = member.agreements.find(({ nr }) => nr === paymentSubscriptionId);
    // The payment has to be on this member's list and paid, and a card can be saved only by a
    // payment made with that same card.
    if (agreement?.state !== "paid" || (method.idPaymentCard && agreement.cardId !== method.idPaymentCard)) {
      throw badRequest();
    }
    member.agreed.add(keyOf(method));
    return json({});
  },
  [`POST ${vip}/customer-default/set`]: (call) => {
    const member = memberOf(call);
    const method = readMethod(call);
    if (!member.agreed.has(keyOf(method))) throw badRequest();
    member.payment = method;
    return json({});
  },

  [`POST ${vip}/subscription/create`]: createSubscription,
  [`GET ${vip}/subscription/status/v2/*`]: (call) => json(subscriptionStatus(call)),
  [`GET ${vip}/cancel-reasons`]: (call) => {
    const say = speakTo(call);
    return json({
      cancelReasons: [
        { reasonCode: "price", text: say("It costs too much", "السعر مرتفع") },
        { reasonCode: "rare", text: say("I don't order enough", "لا أطلب بما يكفي") },
        { reasonCode: "benefits", text: say("I miss something in it", "تنقصها مزايا أحتاجها") },
        { reasonCode: "trial", text: say("I only wanted to try it", "أردت تجربتها فقط") },
        { reasonCode: "other", text: say("Something else", "سبب آخر") },
      ],
    });
  },
  [`POST ${vip}/subscription/cancel`]: (call) => {
    const { reasonCode, comment } = readFields(call);
    // An empty comment will do, a missing one won't, hence the check of its type.
    if (!reasonCode || typeof comment !== "string") throw badRequest();
    leave(memberOf(call));
    return json({});
  },

  [`GET ${vip}/savings`]: (call) => {
    // Called for its sign-in check alone; the result isn't needed.
    memberOf(call);
    return json(savingsOf(call, call.query.get("year")));
  },
  [`GET ${vip}/customer-referral/validate/*`]: (call) => json(judge(call.rest, call)),
  [`POST ${vip}/exclusive-voucher/claim`]: (call) => {
    const { vouchers } = memberOf(call);
    const code = textOf(readFields(call).campaignCode);
    if (!Object.hasOwn(partners, code)) throw notFound();
    if (!isMember(call)) {
      throw badRequest("This present is for members. Join first.", "هذه الهدية للأعضاء. انضم أولًا.");
    }
    const { prefix } = partners[code as keyof typeof partners];
    // The first claim draws a number from 1000 to 9998, as the upper bound is excluded. Later
    // claims get the stored code again.
    const exclusiveVoucherCode = vouchers.get(code) ?? `${prefix}-${randomInt(1000, 9999)}`;
    vouchers.set(code, exclusiveVoucherCode);
    return json({ exclusiveVoucherCode });
  },
};
