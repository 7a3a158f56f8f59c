/*
 * Lets customers pay for food with the points of a bank card. A card is first added and waits in
 * `newCards` until its code is entered, then moves to `cards` under its token. To pay, `askBank`
 * notes the charge, puts the payment into the state "bank" and sends a code, and the payment-otp
 * route takes the points and confirms once that code is right. Both steps share `sendCode` and
 * `checkCode`, which keep one open question per card or payment, and all of it is kept per
 * visitor.
 */
import { randomInt, randomUUID } from "node:crypto";
import type { FoodAdcbCard } from "../../marketplaces/food/FoodCheckoutService";
import type { PaymentIntentStatusData } from "../../src/payment/PaymentService";
import { amountOf, fils } from "../cart/money";
import { customerOf } from "../customer";
import { type Call, json, notFound, Refusal, type Routes, readFields } from "../http";
import { sendToPhone } from "../messages";
import { decrypt } from "../paymentCards";
import { confirm, findPayment, type Payment, paymentStatus, refuse } from "../payments";
import { perVisitor } from "../visits";
import { sessions } from "./basketRoutes";

/** A card of the bank, which keeps points for each purchase. */
interface PointsCard {
  token: string;
  customer: string | number | undefined;
  number: string;
  /**
   * Charges hold this same object and not a copy, so points taken for one payment are gone for the
   * next.
   */
  points: number;
}

interface Question {
  code: string;
  wrongTries: number;
}

/** What a point is worth, in hundredths of the currency. */
const worth = 1;
const mostTries = 5;

/** By the secret or token that the bank was asked with. */
const questions = perVisitor(() => new Map<string, Question>());
const newCards = perVisitor(() => new Map<string, PointsCard>());
const cards = perVisitor(() => new Map<string, PointsCard>());
/** Which points pay, and how much, by the payment's secret. */
const charges = perVisitor(() => new Map<string, { card: PointsCard; points: number }>());

function sendCode(call: Call, about: string): void {
  // The upper bound is exclusive and the padding keeps leading zeros, so 42 becomes 00000042. The
  // code stays a string, as it is compared strictly with what was typed.
  const code = String(randomInt(10 ** 8)).padStart(8, "0");
  // Replaces an earlier question about the same card or payment, so only the newest code counts,
  // with its tries at zero.
  questions(call).set(about, { code, wrongTries: 0 });
  const body = { en: `${code} is your code for TouchPoints.`, ar: `${code} هو رمزك لنقاط تاتش بوينتس.` };
  sendToPhone(call, { title: "ADCB", body: body[call.language], code });
}

function checkCode(call: Call, about: string, code: unknown): void {
  const question = questions(call).get(about);
  // Five wrong codes are each answered as wrong. From the sixth try on even the right one counts
  // as expired, until a new code is sent.
  if (!question || question.wrongTries >= mostTries) {
    throw new Refusal(400, {
      en: "This code has expired. Ask for another.",
      ar: "انتهت صلاحية هذا الرمز. اطلب رمزًا آخر.",
    });
  }
  if (question.code !== code) {
    question.wrongTries += 1;
    throw new Refusal(400, {
      en: "That code isn't right. Check it, or ask for another.",
      ar: "هذا الرمز غير صحيح. تحقق منه أو اطلب رمزًا آخر.",
    });
  }
  // A code works once: entered again, it finds no question and has expired.
  questions(call).delete(about);
}

/** What the last digits of a card's number say of its points; all others have plenty. */
const habits: Readonly<Record<string, number | undefined>> = { "9995": 1200, "0002": undefined };

function addCard(call: Call) {
  const { encryptedCardNumber, encryptedCardExpireDate } = readFields(call);
  const number = decrypt(encryptedCardNumber);
  const digits = number.slice(-4);
  // `in` tells a listed ending without points from one that isn't listed: 0002 gives undefined and
  // is refused below, while 1234 gets 25,000. With `??` both would get them.
  const points = digits in habits ? habits[digits] : 25_000;
  // Expects four digits with the month last: 2708 passes, but 0827 doesn't, since there is no
  // month 27.
  const isExpiry = /^\d\d(0[1-9]|1[0-2])$/.test(decrypt(encryptedCardExpireDate));
  if (!/^\d{13,19}$/.test(number) || !isExpiry || points === undefined) {
    throw new Refusal(400, {
      en: "This card collects no TouchPoints.",
      ar: "هذه البطاقة لا تجمع نقاط تاتش بوينتس.",
    });
  }
  const adcbTokenizationCode = randomUUID();
  newCards(call).set(adcbTokenizationCode, {
    token: randomUUID(),
    customer: customerOf(call).id,
    number,
    points,
  });
  sendCode(call, adcbTokenizationCode);
  return json({ adcbTokenizationCode });
}

function verifyCard(call: Call) {
  const { adcbTokenizationCode, otpCode } = readFields(call);
  // An unknown code for the card is answered as not found before any try is counted.
  const card = newCards(call).get(String(adcbTokenizationCode));
  if (!card) throw notFound();
  checkCode(call, String(adcbTokenizationCode), otpCode);
  cards(call).set(card.token, card);
  return json({
    adcbTokenCode: card.token,
    maskedCardNumber: `**** **** **** ${card.number.slice(-4)}`,
    touchPoints: card.points,
    balance: amountOf(card.points * worth),
  } satisfies FoodAdcbCard);
}

/** Has the bank ask the customer, if the card has enough points for the sum. */
export function askBank(call: Call, payment: Payment, token: unknown, sum = 0): void {
  // Only a new payment may ask the bank, so calling this again neither sends a second code nor
  // changes the charge.
  if (payment.state !== "new") return;
  const card = cards(call).get(String(token));
  // Rounds up, so that the points always cover the sum.
  const points = Math.ceil(fils(sum) / worth);
  // The card must belong to whoever is signed in now, since one visitor may change accounts. A
  // refusal is recorded on the payment and not thrown.
  if (!card || card.customer !== customerOf(call).id || card.points < points) {
    refuse(payment, { en: "There aren't enough points on this card.", ar: "لا توجد نقاط كافية." });
    return;
  }
  charges(call).set(payment.secret, { card, points });
  payment.state = "bank";
  payment.since = Date.now();
  sendCode(call, payment.secret);
}

/** Where the bank waits for its code there is no page to go to. */
export const intentOf = (call: Call, payment: Payment): PaymentIntentStatusData =>
  payment.state === "bank" && charges(call).has(payment.secret)
    ? { status: "auth_required" }
    : paymentStatus(payment);

export const routes: Routes = {
  [`${sessions}/add-adcb-card`]: addCard,
  [`${sessions}/verify-adcb-card`]: verifyCard,
  [`${sessions}/payment-otp`]: (call) => {
    const { clientSecret, otpCode } = readFields(call);
    const payment = findPayment(call, clientSecret);
    const charge = charges(call).get(payment.secret);
    if (!charge) throw notFound();
    // Once the payment has left this state, a repeated request takes no more points and just gets
    // the current status.
    if (payment.state === "bank") {
      // A wrong code throws here, before any points are taken or the payment is confirmed.
      checkCode(call, payment.secret, otpCode);
      charge.card.points -= charge.points;
      confirm(call, payment, true);
    }
    return json(intentOf(call, payment));
  },
  [`${sessions}/payment-otp-resend`]: (call) => {
    const payment = findPayment(call, readFields(call).clientSecret);
    // A code is sent again only while the bank still waits for one.
    if (payment.state !== "bank") throw notFound();
    sendCode(call, payment.secret);
    return json({});
  },
};
