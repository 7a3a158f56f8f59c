/*
 * Builds the answers for grocery subscriptions: one product's offer and schedule, and the week,
 * calendar and product views of the whole plan. The exported functions fetch the visitor's plan
 * and pass it down, and nothing here changes it. What arrives on a day comes from deliveryOn, so
 * the views agree on one-off items, changes and pauses. Days are "YYYY-MM-DD" strings in the
 * country's local time, which is why they can be compared and used as keys directly. Titles and
 * pictures travel separately, keyed by SKU.
 */
import type {
  DailyOneDayItem,
  DailyScheduleDay,
  DailySkuEnricher,
  DailySubscriptionDay,
  DailySubscriptionInfo,
  DailySubscriptionPreferences,
  DailySubscriptionSkuData,
  DailySubscriptionsData,
} from "../../../../marketplaces/daily/first/subscriptions/DailySubscriptionData";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { listOf } from "../../../addresses/book";
import { amountOf, fils } from "../../../cart/money";
import type { Product } from "../../../catalog/products";
import { localDay } from "../../../clock";
import { creditsLeft } from "../../../credits";
import type { Call } from "../../../http";
import { speakTo } from "../../../pages/pieces";
import { cardsOf } from "../../../paymentCards";
import { productKeys } from "../../../pictures/products";
import { mostOf, pricesOf } from "../../goods";
import { timeText, windows } from "../../slots";
import { choicesOf } from "../choices";
import { dayName, daysAfter, daysBetween, dayText, monthAfter, shortName } from "./days";
import { discountOf, isSubscribable, stagesOf } from "./offer";
import {
  canChange,
  currentOf,
  deliveryOn,
  isDue,
  isPaused,
  keyOf,
  lastChangeOf,
  type Plan,
  planOf,
  type Subscription,
} from "./plan";

export const mostOfProduct = (product: Product) => mostOf({ product, isSoon: false });

/**
 * Keyed by SKU, so a product that is passed several times, as for a week of daily deliveries, ends
 * up as one entry.
 */
const enricherOf = (list: readonly Product[], { language }: Call): DailySkuEnricher =>
  Object.fromEntries(
    list.map((product) => [
      product.sku,
      { imageKey: productKeys(product.sku)[0], title: product.name[language] },
    ]),
  );

const timeName = (hour: number) => {
  // The hour has to be the start of a delivery window; for another hour the name is empty.
  const window = windows.find(([from]) => from === hour);
  return window ? timeText(window) : "";
};

/** "tomorrow" where it is, else the day's name. */
function labelOf(day: string, call: Call): string {
  return day === daysAfter(localDay(call.country), 1) ? speakTo(call)("Tomorrow", "غدًا") : dayName(day, call);
}

/** The next days on which something may still be changed. */
const coming = (count: number, { country }: Call) => {
  // Counting starts tomorrow, since today is past changing. With a count of 7 on the 10th, the
  // days run from the 11th to the 17th.
  const first = daysAfter(localDay(country), 1);
  return daysBetween(first, daysAfter(first, count - 1));
};

/**
 * Looks 62 days ahead and gives undefined if the product does not come in that time, as during a
 * long pause. Products are compared by identity, so both sides must hold the same catalog object.
 */
const nextOf = (plan: Plan, { product }: Subscription, call: Call) =>
  coming(62, call).find((day) => deliveryOn(plan, day).some((item) => item.product === product));

function infoOf(plan: Plan, product: Product, call: Call): DailySubscriptionInfo {
  const say = speakTo(call);
  const subscription = currentOf(plan).find((one) => one.product === product);
  const about = {
    sku: product.sku,
    quantityMin: 1,
    quantityMax: mostOfProduct(product),
    subDiscount: discountOf(product, call),
  };
  // Without a running subscription, only the limits and the discount on offer are sent, with empty
  // subData.
  if (!subscription) return { ...about, subData: {} };
  const { quantity, subType, subData } = subscription;
  // When no day is found, the message speaks of the pause and the delivery slot is left out
  // altogether.
  const next = nextOf(plan, subscription, call);
  return {
    ...about,
    quantity,
    subType,
    subData,
    deliveryMessage: next
      ? say(`Next delivery <b>${dayText(next, call)}</b>`, `التوصيلة القادمة <b>${dayText(next, call)}</b>`)
      : say("Nothing comes while you pause", "لا توصيل خلال الإيقاف المؤقت"),
    ...(next && {
      deliverySlot: {
        deliveryDate: next,
        deliveryDateParam: labelOf(next, call),
        deliveryTimeSlotName: timeName(plan.hours.get(next) ?? plan.hour),
      },
    }),
  };
}

/** Subscriptions are charged to a card, which has to be chosen. */
function paymentOf(call: Call) {
  const { method, cardId } = choicesOf(call).payment;
  // A chosen card that is no longer among the customer's cards is not found, and the method is
  // then sent as empty, just as if none had been chosen.
  const card = method === PaymentMethods.CC ? cardsOf(call).find(({ id }) => id === cardId) : undefined;
  return {
    card: card && { ccMasked: card.ccMasked, ccType: card.ccType },
    selectedPaymentMethod: card ? PaymentMethods.CC : "",
    validPaymentMethods: [{ code: PaymentMethods.CC, isSubscribable: true }],
  };
}

/** What can be brought on the coming days, and how much of it comes already. */
const scheduleOf = (plan: Plan, product: Product, call: Call): DailyScheduleDay[] =>
  coming(7, call)
    .filter((day) => canChange(day, call.country) && !isPaused(plan, day))
    .map((day) => ({
      deliveryDate: day,
      deliveryDateParam: shortName(day, call),
      quantity: deliveryOn(plan, day).find((item) => item.product === product)?.quantity ?? 0,
      quantityMax: mostOfProduct(product),
    }));

/**
 * A product that cannot be subscribed to gets an empty subProduct but still its schedule, so it
 * can be ordered for a single day.
 */
export function skuAnswer(product: Product, call: Call): DailySubscriptionSkuData {
  const plan = planOf(call);
  return {
    subProduct: isSubscribable(product) ? infoOf(plan, product, call) : {},
    subWeek: scheduleOf(plan, product, call),
  };
}

/** After a subscription, or with an empty product after something that comes once. */
export function doneAnswer(product: Product, isOnce: boolean, call: Call): DailySubscriptionSkuData {
  const { selectedPaymentMethod, validPaymentMethods } = paymentOf(call);
  return {
    subProduct: isOnce ? {} : infoOf(planOf(call), product, call),
    skuEnricher: enricherOf([product], call),
    paymentMethod: {
      selectedPaymentMethod,
      validPaymentMethods,
      message: speakTo(call)("Add a card, so that we can deliver.", "أضف بطاقة حتى نتمكن من التوصيل."),
    },
  };
}

const addressOf = (plan: Plan, call: Call) => {
  const { data, selected } = listOf(call);
  const list = data ?? [];
  // The plan's own address comes first, then the one selected in the address book. If neither is
  // found the result is undefined, and productAnswer reports subscriptions as not enabled.
  return (
    list.find(({ addressCode }) => addressCode === plan.addressCode) ??
    list.find(({ id }) => id === selected?.id)
  );
};

function preferencesOf(plan: Plan, call: Call): DailySubscriptionPreferences {
  const address = addressOf(plan, call);
  return {
    ...(address && {
      address: {
        addressCode: address.addressCode,
        streetAddress: address.streetAddress,
        area: address.area,
        isChangeAllowed: true,
      },
    }),
    deliveryTimeSlot: { code: String(plan.hour), name: timeName(plan.hour), isChangeAllowed: true },
    notifications: plan.notifications,
    ...paymentOf(call),
    availableCredit: amountOf(creditsLeft(call)),
  };
}

/**
 * Describes one product on one day, with the price it has on that day. The discount depends on how
 * many deliveries came before, so the same product can cost different amounts within a week.
 */
function itemOf(
  plan: Plan,
  day: string,
  item: { product: Product; quantity: number },
  call: Call,
): DailyOneDayItem {
  const { product, quantity } = item;
  const say = speakTo(call);
  const { price, now } = pricesOf({ product, isSoon: false }, call.country);
  // Every entry of the plan for this product counts towards the earlier deliveries, not just the
  // one due on this day.
  const own = plan.subscriptions.filter((one) => one.product === product);
  const subscription = own.find((one) => isDue(one, day));
  // Counts the due days from the start up to the day before. For a subscription due daily since
  // the 1st, the 3rd has two earlier ones.
  const earlier = own.flatMap((one) =>
    daysBetween(one.since, daysAfter(day, -1)).filter((before) => isDue(one, before)),
  ).length;
  // With a single stage, the later percentage equals the first.
  const [first, later = first] = stagesOf(product);
  // The first two deliveries get the first percentage and the third gets the later one. An item
  // that comes once gets 0 and keeps its current price. At 15 percent, 2000 fils become 2000 * 85
  // / 100 = 1700.
  const percent = subscription ? (earlier < 2 ? first : later) : 0;
  // Today already counts as over. The message below takes the first case that fits: delivered,
  // once only, changed for the day, as always.
  const isOver = day <= localDay(call.country);
  return {
    sku: product.sku,
    quantity,
    quantityMax: mostOfProduct(product),
    price,
    salePrice: amountOf(Math.round((fils(now) * (100 - percent)) / 100)),
    ...(subscription && { subDiscount: discountOf(product, call) }),
    message: isOver
      ? say("<b>Delivered</b>", "<b>تم التوصيل</b>")
      : !subscription
        ? say("Comes this once", "يصل هذه المرة فقط")
        : plan.changes.has(keyOf(day, product))
          ? say("Changed for this day", "معدّل لهذا اليوم")
          : say("As always", "كالمعتاد"),
    isChangeAllowed: canChange(day, call.country),
  };
}

function dayOf(plan: Plan, day: string, call: Call): DailySubscriptionDay {
  const subs = deliveryOn(plan, day).map((item) => itemOf(plan, day, item, call));
  return { deliveryDate: day, deliveryDateParam: shortName(day, call), count: subs.length, subs };
}

function weekAnswer(plan: Plan, call: Call): DailySubscriptionsData {
  // Only the address is used from here, because each day sets its own delivery time and says for
  // itself whether changes are allowed.
  const { address } = preferencesOf(plan, call);
  const days = coming(7, call);
  return {
    subsWeek: days.map((day) => {
      // One decision for the whole day: it opens or locks both time and address, and the editing
      // deadline is sent only while the day is open.
      const isChangeAllowed = canChange(day, call.country);
      // An hour set for this day alone wins over the plan's usual hour.
      const hour = plan.hours.get(day) ?? plan.hour;
      return {
        ...dayOf(plan, day, call),
        preferences: {
          deliveryTimeSlot: { code: String(hour), name: timeName(hour), isChangeAllowed },
          ...(address && { address: { ...address, isChangeAllowed } }),
        },
        ...(isChangeAllowed && { editingExpires: new Date(lastChangeOf(day, call.country)).toISOString() }),
      };
    }),
    skuEnricher: enricherOf(
      days.flatMap((day) => deliveryOn(plan, day).map(({ product }) => product)),
      call,
    ),
  };
}

/** Two months back and three ahead; the month of today where none is asked for. */
function calendarAnswer(plan: Plan, month: number | undefined, call: Call): DailySubscriptionsData {
  // Each entry is a pair of first and last day. Six months in a row never share a month number, so
  // the number alone identifies one, even across a new year: in January, 11 means last November.
  const months = [0, -2, -1, 1, 2, 3].map((count) => monthAfter(localDay(call.country), count));
  // A month that is missing or outside this range falls back to the current one.
  const [first, last] =
    months.find(([start]) => Number(start.slice(5, 7)) === month) ?? monthAfter(localDay(call.country), 0);
  // Days without a delivery are dropped, so subsDates holds only days that have something to show.
  const days = daysBetween(first, last).filter((day) => deliveryOn(plan, day).length > 0);
  return {
    subsCalendar: {
      month: Number(first.slice(5, 7)),
      year: Number(first.slice(0, 4)),
      dateMin: monthAfter(localDay(call.country), -2)[0],
      dateMax: monthAfter(localDay(call.country), 3)[1],
      subsDates: Object.fromEntries(days.map((day) => [day, dayOf(plan, day, call)])),
    },
    skuEnricher: enricherOf(
      days.flatMap((day) => deliveryOn(plan, day).map(({ product }) => product)),
      call,
    ),
  };
}

function productAnswer(plan: Plan, call: Call): DailySubscriptionsData {
  const say = speakTo(call);
  const products = currentOf(plan).map(({ product }) => product);
  // A missing address or one labelled "WORK" switches isSubEnabled off. A pause is sent whenever
  // the plan has one, and isActive tells whether it covers today, so a pause that starts later is
  // already visible.
  const address = addressOf(plan, call);
  return {
    subsProduct: products.map((product) => infoOf(plan, product, call)),
    skuEnricher: enricherOf(products, call),
    subCount: products.length,
    // Nobody is at an office early enough.
    isSubEnabled: address !== undefined && address.label !== "WORK",
    preferences: preferencesOf(plan, call),
    ...(plan.pause && {
      subPause: { ...plan.pause, isActive: isPaused(plan, localDay(call.country)) },
    }),
    subPauseModalData: {
      reasons: [
        { code: "holiday", name: say("We are on holiday", "نحن في إجازة") },
        { code: "enough", name: say("We have enough at home", "لدينا ما يكفي في المنزل") },
        { code: "moving", name: say("We are moving", "ننتقل إلى منزل آخر") },
        { code: "other", name: say("Another reason", "سبب آخر") },
      ],
    },
  };
}

/**
 * Any view other than "week" or "calendar", including none, gets the product view. The month
 * matters only to the calendar.
 */
export function viewAnswer(view: unknown, call: Call, month?: number): DailySubscriptionsData {
  const plan = planOf(call);
  if (view === "week") return weekAnswer(plan, call);
  if (view === "calendar") return calendarAnswer(plan, month, call);
  return productAnswer(plan, call);
}
