/*
 * Turns a basket into the checkout answer of the app: its lines, fees, total, payment, and the
 * messages that go with them. The dishes are summed first, since the discounted subtotal decides
 * whether delivery is free, and the total that follows is what the payment is split from. Fees are
 * reported in full next to their discounts, while the total counts only what is really paid. Sums
 * are in hundredths until they enter the answer.
 */
import type {
  FoodCheckoutSessionData,
  FoodWarningData,
} from "../../marketplaces/food/FoodCheckoutSessionData";
import { amountOf, priceWords } from "../cart/money";
import { dateText, momentOf } from "../clock";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import type { Basket } from "./baskets";
import { feeWords, membershipWords, missingFor } from "./checkoutWords";
import { cashbackOf, couponInfoOf } from "./couponInfo";
import { preferencesOf } from "./deliveryPreferences";
import { paymentAnswer } from "./paymentAnswer";
import { feesOf, freeDeliveryFrom, isFar, subtotalsOf } from "./prices";
import { rangeOf } from "./slots";

/** How near the next gift of the restaurant is. */
function nudgeOf(basket: Basket, subtotal: number, fee: number, call: Call) {
  const { restaurant } = basket;
  const say = speakTo(call);
  // Measured on the discounted subtotal that the caller passes. With free delivery from 9000 and a
  // subtotal of 7500, 1500 is missing.
  const missing = freeDeliveryFrom(restaurant, call.country) - subtotal;
  // The fee is the one before any discount, so it is 0 when the food is collected or the basket is
  // empty, and there is nothing to win. A far restaurant gets no message either, because its long
  // distance fee stays even when delivery is free.
  if (fee === 0 || isFar(restaurant)) return {};
  if (missing <= 0 || isMember(call))
    return { nudgeSuccessMessage: say("Your delivery is free", "توصيلك مجاني") };
  const { en, ar } = priceWords(missing, call.country);
  return { nudgeMessage: say(`Add ${en} for free delivery`, `أضف ${ar} لتوصيل مجاني`) };
}

function warningOf({ code, restaurant, lines, missedTime }: Basket, call: Call): FoodWarningData | undefined {
  const say = speakTo(call);
  // A missed time comes before the warning about many dishes, as the answer has room for one
  // popup. The time is part of the id, so missing another one gives a different id.
  if (missedTime) {
    const time = rangeOf(missedTime);
    return {
      uniqueId: `missed-${code}-${missedTime}`,
      title: say("Your time has passed", "فات الوقت الذي اخترته"),
      message: say(
        `It is too late to order for ${time}. Choose another time on the restaurant's page, or order now to have your food as soon as possible.`,
        `فات أوان الطلب لموعد ${time}. اختر موعدًا آخر في صفحة المطعم، أو اطلب الآن ليصلك طعامك في أقرب وقت ممكن.`,
      ),
      buttonText: say("OK", "حسنًا"),
      reloadOutletDetails: true,
    };
  }
  // Counts units and not lines: two lines of six reach the limit of 12.
  const units = lines.reduce((sum, { qty }) => sum + qty, 0);
  if (units < 12) return undefined;
  return {
    uniqueId: `feast-${restaurant.code}`,
    title: say("That is a feast!", "يا لها من وليمة!"),
    message: say(
      "The kitchen needs about 20 minutes longer for so many dishes.",
      "يحتاج المطبخ إلى نحو 20 دقيقة إضافية لهذا العدد من الأطباق.",
    ),
    buttonText: say("Fine with me", "لا بأس"),
  };
}

function disclaimerOf(scheduleAt: string, isCollected: boolean, asker: Call): string {
  const day = dateText(momentOf(scheduleAt, asker.country), asker, {
    weekday: "long",
    day: "numeric",
    month: "long",
  });
  // Non-breaking spaces keep a range such as "12:30 - 13:00" on one line.
  const time = `<time>${rangeOf(scheduleAt).replaceAll(" ", "\u00a0")}</time>`;
  const [en, ar] = isCollected
    ? ["You collect your order on", "تستلم طلبك يوم"]
    : ["We bring your order on", "نوصل طلبك يوم"];
  return speakTo(asker)(`<p>${en} ${day}, ${time}.</p>`, `<p>${ar} ${day}، ${time}.</p>`);
}

/** A basket as the app reads it, with all its sums. */
export function sessionAnswer(basket: Basket, call: Call): FoodCheckoutSessionData {
  const { restaurant, lines, deliveryType, scheduleAt, customer, code, orderNr, wishes } = basket;
  const { country } = call;
  const { full, sale } = subtotalsOf(lines, restaurant, country);
  // An empty basket owes no fees. Without this case it would still be charged for service.
  const fees =
    lines.length > 0
      ? feesOf(restaurant, country, deliveryType === "self_pickup")
      : { delivery: 0, longDistance: 0, service: 0 };
  // Must agree with the threshold in nudgeOf, or the message would promise something the total
  // doesn't give.
  const isDeliveryFree = isMember(call) || sale >= freeDeliveryFrom(restaurant, country);
  // Tips are kept by country, and only an order that is brought to a non-empty basket's customer
  // counts one. A tip chosen earlier is ignored while the food is collected.
  const tip = lines.length > 0 && deliveryType === "default" ? (wishes.tips[country] ?? 0) : 0;
  const delivery = isDeliveryFree ? 0 : fees.delivery;
  // Who collects the food is let off it.
  const discountService = deliveryType === "self_pickup" ? fees.service : 0;
  // For example, 4000 for dishes, 500 for delivery, 200 for service and 300 as a tip make 5000.
  // Collected, the same dishes cost 4000: there is no delivery or tip, and the service fee is
  // taken off again.
  const total = sale + delivery + fees.longDistance + fees.service - discountService + tip;
  // Stays undefined for an order as soon as possible. The join in the summary below turns that
  // into an empty string.
  const timeWords = scheduleAt ? disclaimerOf(scheduleAt, deliveryType === "self_pickup", call) : undefined;
  // The same code goes out under one of two names, depending on whether the basket has a customer.
  return {
    ...(customer === undefined ? { guestCheckoutSessionCode: code } : { checkoutSessionCode: code }),
    outletCode: restaurant.code,
    items: lines.map(({ dish: _, ...line }) => line),
    deliveryType,
    scheduleAt,
    ...(orderNr && { orderNr }),
    orderSubtotal: amountOf(full),
    orderSubtotalDiscounted: amountOf(sale),
    orderDeliveryFee: amountOf(fees.delivery),
    orderDiscountDelivery: amountOf(isDeliveryFree ? fees.delivery : 0),
    orderLongDistanceFee: amountOf(fees.longDistance),
    orderServiceFee: amountOf(fees.service),
    orderDiscountService: amountOf(discountService),
    ...feeWords(basket, call),
    orderSummaryInfo: [
      timeWords,
      speakTo(call)("<p>All prices include VAT.</p>", "<p>جميع الأسعار تشمل الضريبة.</p>"),
    ].join(""),
    orderRiderTip: amountOf(tip),
    orderTotal: amountOf(total),
    ...paymentAnswer(basket, total, call),
    orderCashback: amountOf(cashbackOf(basket, sale)),
    couponInfo: couponInfoOf(basket, call),
    ...(deliveryType === "default" && { deliveryPreferences: preferencesOf(basket, call) }),
    notes: wishes.notes,
    driverNotes: wishes.driverNotes,
    generated: {
      ...nudgeOf(basket, sale, fees.delivery, call),
      ...membershipWords(basket, sale, delivery, call),
      tipDisclaimerMessage:
        fees.longDistance > 0
          ? speakTo(call)("Your rider has a long way to you.", "أمام السائق طريق طويل إليك.")
          : undefined,
      discountsNudgeMessages: missingFor(basket, call),
      checkoutWarningPopup: warningOf(basket, call),
      schedulingDisclaimerMessage: timeWords,
    },
  };
}
