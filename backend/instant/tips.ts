/*
 * Lets a customer tip the rider after the order was placed. A tip is kept per order and goes
 * through two steps: choosing stores the amount and the way to pay, confirming checks the amount
 * again and takes the money. Credits are used first, and a payment is started for the rest. The
 * status isn't stored but worked out from the payment and the done mark, and it decides both what
 * the page shows and whether a step may still be taken.
 */
import { InstantPostOrderTipStatus } from "../../marketplaces/instant/instantConstants";
import type { InstantPostOrderTip } from "../../marketplaces/instant/tips/InstantPostOrderTip";
import type { InstantRiderData } from "../../marketplaces/instant/tracking/InstantOrderTrackingData";
import { type PaymentMethod, PaymentMethods } from "../../src/payment/PaymentMethods";
import { amountOf, fils, priceWords, worth } from "../cart/money";
import { creditsLeft, spendCredits } from "../credits";
import { type Call, type Fields, Refusal } from "../http";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { letTimePass, type Payment, startPayment } from "../payments";
import { pictures } from "../pictures/addresses";
import { tipIn } from "./basket";
import type { InstantOrder } from "./orders";

const { NEW, PENDING, DONE, FAILED } = InstantPostOrderTipStatus;

/** What a rider gets once the order is placed. */
interface Tip {
  /** In hundredths. */
  amount: number;
  /**
   * Empty until something is chosen, like the card and its mask.
   */
  method: string;
  cardId: string;
  mask: string;
  /**
   * In hundredths as well. This is what the customer wants to use, and it is spent once the tip is
   * paid.
   */
  credits: number;
  /**
   * Kept apart from the payment because credits alone can settle a tip, and then there is no
   * payment.
   */
  isDone: boolean;
  /**
   * The latest try. After a refusal, confirming again puts a new one in its place.
   */
  payment?: Payment;
}

/**
 * Goes by the order object itself, not by its number: a copy of an order would start with a fresh
 * tip. An entry goes when its order is no longer held anywhere.
 */
const tips = new WeakMap<InstantOrder, Tip>();
const tipOf = (order: InstantOrder): Tip => {
  const tip = tips.get(order) ?? { amount: 0, method: "", cardId: "", mask: "", credits: 0, isDone: false };
  tips.set(order, tip);
  return tip;
};

function statusOf({ isDone, payment }: Tip, call: Call) {
  if (payment) letTimePass(call, payment);
  // Asked before the missing payment, or a tip settled by credits would look new and could be
  // given twice.
  if (isDone) return DONE;
  if (!payment) return NEW;
  return payment.state === "refused" ? FAILED : PENDING;
}

/** What the order says of its tip. Whoever tipped with the order has done so. */
export function tippingOf(order: InstantOrder, call: Call): Partial<InstantRiderData> {
  const say = speakTo(call);
  const tip = tipOf(order);
  const status = statusOf(tip, call);
  const write = (amount: number) => priceWords(amount, call.country)[call.language];
  // Whoever tipped with the order gets no tip fields at all, so the page has nothing to offer.
  if (tipIn(order.basket, call).amount > 0) return {};
  const card = cardsOf(call).find(({ id }) => id === tip.cardId);
  // Amounts are held in hundredths and pass through amountOf on their way out. The secret of the
  // payment is handed over while it is pending and at no other time.
  const details: InstantPostOrderTip = {
    title: say("Thank your rider", "اشكر المندوب"),
    subtitle: say("All of it goes to them.", "يصل المبلغ كاملًا إليه."),
    tipOptions: [3, 5, 10, 20].map((dirhams) => ({
      text: write(worth(dirhams, call)),
      amount: amountOf(worth(dirhams, call)),
      icon: dirhams === 5 ? pictures.emoji("1f9e1") : "",
      isMostPopular: dirhams === 5,
    })),
    tipAmount: amountOf(tip.amount),
    minTip: 1,
    maxTip: amountOf(worth(100, call)),
    paymentMethodCode: tip.method as PaymentMethod | "",
    paymentToken: tip.cardId,
    creditCardMask: tip.mask,
    creditCardType: card?.ccType,
    walletAmount: amountOf(tip.credits),
    isCvvRequired: tip.method === PaymentMethods.CC,
    paymentIntentToken: status === PENDING ? tip.payment?.secret : "",
    isPaymentSubscriptionUsed: false,
  };
  // All four texts are built before the status picks one, so they have to work without a payment
  // too.
  const said = {
    [NEW]: {},
    [PENDING]: {
      tipStatusMsg: say("Your tip is being paid", "يتم دفع إكراميتك"),
      tipStatusColor: "#8A5A00",
    },
    [DONE]: {
      tipStatusMsg: say(
        `You gave ${write(tip.amount)}. Thank you!`,
        `أعطيت المندوب ${write(tip.amount)}، شكرًا لك!`,
      ),
      tipStatusColor: "#17753A",
    },
    [FAILED]: {
      tipStatusMsg: tip.payment?.reason?.[call.language] ?? say("Your tip wasn't paid.", "لم تُدفع إكراميتك."),
      tipStatusColor: "#A52222",
    },
  }[status];
  return {
    ...said,
    tipStatus: status,
    isPostOrderTipAllowed: status === NEW || status === FAILED,
    postOrderTipDetails: details,
  };
}

/** How a tip can be paid. There is no door any more at which to pay. */
export function tipMethods(call: Call) {
  const say = speakTo(call);
  return [
    {
      desc: say("Pay now", "ادفع الآن"),
      iconUrl: pictures.emoji("1f4b3"),
      paymentOptions: [
        { code: PaymentMethods.CC, desc: say("Credit or debit card", "بطاقة ائتمان أو خصم"), isActive: true },
        { code: PaymentMethods.APPLE_PAY, desc: "Apple Pay", isActive: true },
      ],
    },
  ];
}

const text = (value: unknown) => (typeof value === "string" ? value : "");

/**
 * Can be repeated until the tip is confirmed, and again after a refused payment. It takes no
 * money.
 */
export function chooseTip(order: InstantOrder, fields: Fields, call: Call): void {
  const tip = tipOf(order);
  const status = statusOf(tip, call);
  if (status === PENDING || status === DONE) {
    throw new Refusal(409, { en: "This rider has been tipped.", ar: "حصل هذا المندوب على إكرامية." });
  }
  // An amount that can't be read or is below zero becomes 0, which confirmTip refuses later.
  tip.amount = Math.max(0, fils(Number(fields.tipAmount) || 0));
  tip.method = text(fields.paymentMethodCode);
  tip.cardId = text(fields.paymentToken);
  tip.mask = text(fields.creditCardMask);
  // Limited to the credits the customer has left, but not yet to the tip; confirmTip does that.
  tip.credits = Math.min(creditsLeft(call), fils(Math.max(0, Number(fields.walletAmount) || 0)));
}

/** Has the tip paid, once, however often it is confirmed. */
export function confirmTip(order: InstantOrder, fields: Fields, call: Call): void {
  const tip = tipOf(order);
  const status = statusOf(tip, call);
  if (status === PENDING || status === DONE) return;
  // The amount has to be sent again and match the stored one, so nobody pays a sum other than the
  // one last chosen.
  if (tip.amount === 0 || fils(Number(fields.tipAmount)) !== tip.amount) {
    throw new Refusal(409, {
      en: "The amount has changed. Please look again.",
      ar: "تغيّر المبلغ. راجعه من فضلك.",
    });
  }
  // Of a tip of 1000 with 400 in credits, 600 is due. With 1500 in credits, 1000 of them are used
  // and nothing is due.
  const credits = Math.min(tip.credits, tip.amount);
  const due = tip.amount - credits;
  // Runs at once when credits cover everything, otherwise when the payment has gone through. A
  // refused payment therefore costs no credits.
  const finish = (payer: Call) => {
    tip.isDone = true;
    spendCredits(payer, credits);
  };
  if (due === 0) {
    finish(call);
    return;
  }
  // Asked after the credits, as a tip they cover needs no method.
  if (!tip.method || tip.method === PaymentMethods.NO_PAYMENT) {
    throw new Refusal(409, { en: "How would you like to pay?", ar: "كيف تود أن تدفع؟" });
  }
  tip.payment = startPayment(call, {
    nr: order.nr,
    method: tip.method,
    amount: due,
    isCvvRequired: true,
    onPaid: finish,
  });
}
