/*
 * Answers the requests for subscriptions to groceries and for single deliveries of them, all under
 * one root path. A handler reads the product from the path and the fields from the body, throws a
 * refusal where they don't fit, and works on the plan that `planOf` keeps for the customer in the
 * call's country. The answer is built after the change, so it shows the plan as it now is. Changes
 * for one day go into maps keyed by day, while subscriptions are swapped only through `replace`,
 * which keeps the ended ones for the calendar of the past.
 */
import type {
  DailyNextScheduleData,
  DailySubscriptionDays,
} from "../../../../marketplaces/daily/first/subscriptions/DailySubscriptionData";
import { listOf } from "../../../addresses/book";
import { findProduct, type Product } from "../../../catalog/products";
import { localDay } from "../../../clock";
import {
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "../../../http";
import { speakTo } from "../../../pages/pieces";
import { timeText, windows } from "../../slots";
import { doneAnswer, mostOfProduct, skuAnswer, viewAnswer } from "./answers";
import { daysAfter, daysBetween, dayText, isDay } from "./days";
import { isSubscribable } from "./offer";
import { canChange, deliveryOn, isPaused, keyOf, planOf, replace, type Subscription } from "./plan";

/**
 * An unknown product and one from another shelf end alike in a 404, since the shelf of `undefined`
 * isn't "groceries" either.
 */
function productOf({ rest }: Call): Product {
  const product = findProduct(rest);
  if (product?.shelf !== "groceries") throw notFound();
  return product;
}

/**
 * A text such as "2" is refused, because `Number.isInteger` converts nothing. Zero is refused too:
 * leaving a product out goes through the DELETE route, which doesn't call this.
 */
function readQuantity({ quantity }: Fields, product: Product): number {
  const isPossible = Number.isInteger(quantity) && Number(quantity) > 0;
  if (!isPossible || Number(quantity) > mostOfProduct(product)) throw badRequest();
  return Number(quantity);
}

const weekdays = [0, 1, 2, 3, 4, 5, 6];
const monthDays = [1, 15];

/**
 * Weekly plans are read from `dy` (0 is Monday), monthly ones from `dt`, and the list of the other
 * kind is dropped. A monthly `{ dt: [15], nt: 1 }` passes, `{ dt: [2], nt: 1 }` doesn't. A day
 * named twice does no harm, as `isDue` only asks whether the list includes it.
 */
function readDays(subData: unknown, isMonthly: boolean): DailySubscriptionDays {
  const { dy, dt, nt } = isRecord(subData) ? subData : {};
  const [days, known] = isMonthly ? [dt, monthDays] : [dy, weekdays];
  const isPossible = Array.isArray(days) && days.length > 0 && days.every((day) => known.includes(day));
  if (!isPossible || (nt !== 1 && nt !== 2)) throw badRequest();
  return isMonthly ? { dt: days, nt } : { dy: days, nt };
}

/** A day that can still be changed. */
function readOpenDay({ deliveryDate }: Fields, { country }: Call): string {
  if (!isDay(deliveryDate)) throw badRequest();
  // The day closes at 20:00 of the evening before, in the country's time: 2026-12-28 is open until
  // 2026-12-27T20:00.
  if (!canChange(deliveryDate, country)) {
    throw new Refusal(409, {
      en: "We are packing this delivery already.",
      ar: "بدأنا بتجهيز هذه التوصيلة.",
    });
  }
  return deliveryDate;
}

/** The riders of the late morning are always booked out. */
const isFull = (hour: number) => hour === 11;

function setTime(call: Call) {
  const plan = planOf(call);
  const fields = readFields(call);
  const hour = Number(fields.deliveryTimeSlotCode);
  // A code that isn't a number becomes NaN, which equals no window's hour, so it is refused here
  // as well.
  if (!windows.some(([from]) => from === hour)) throw badRequest();
  if (isFull(hour)) {
    throw new Refusal(409, {
      en: "This time has just been taken. Please choose another.",
      ar: "حُجز هذا الموعد للتو. يرجى اختيار موعد آخر.",
    });
  }
  if (fields.isPreference === true) {
    plan.hour = hour;
    return json({ data: viewAnswer("product", call) });
  }
  // `readOpenDay` throws before `set` runs, so a closed day keeps its hour. The usual hour above
  // needs no day and leaves the entries of this map alone.
  plan.hours.set(readOpenDay(fields, call), hour);
  return json({ data: viewAnswer("week", call) });
}

function setPreferences(call: Call) {
  const plan = planOf(call);
  const { notifications, addressCode, view } = readFields(call);
  if (isRecord(notifications)) {
    for (const channel of ["email", "sms", "pn"] as const) {
      if (typeof notifications[channel] === "boolean") plan.notifications[channel] = notifications[channel];
    }
  }
  if (addressCode !== undefined) {
    const address = listOf(call).data?.find((one) => one?.addressCode === addressCode);
    if (!address) throw notFound();
    plan.addressCode = address.addressCode;
  }
  return json({ data: viewAnswer(view, call) });
}

function setPause(call: Call) {
  const { startDate, endDate, reasonCode } = readFields(call);
  if (!isDay(startDate) || !isDay(endDate) || typeof reasonCode !== "string") throw badRequest();
  // Days are texts with the year first, so comparing them as texts compares them in time. A pause
  // may have begun already and may last a single day, but it can't lie wholly in the past.
  if (endDate < startDate || endDate < localDay(call.country)) {
    throw new Refusal(400, {
      en: "A pause ends after it has begun.",
      ar: "ينتهي الإيقاف المؤقت بعد بدايته.",
    });
  }
  planOf(call).pause = { startDate, endDate, reasonCode };
  return json({ data: viewAnswer("product", call) });
}

/** How many come on one day. */
function changeDay(call: Call, quantityOf: (fields: Fields, product: Product) => number) {
  const fields = readFields(call);
  const product = productOf(call);
  const day = readOpenDay(fields, call);
  // The change takes the place of the regular quantity in `deliveryOn` and isn't added to it. With
  // a quantity of 0 the product is left out: its key hides the subscription for that day, and the
  // change itself is filtered away.
  planOf(call).changes.set(keyOf(day, product), { product, quantity: quantityOf(fields, product) });
  return json({ data: viewAnswer(fields.view, call, Number(day.slice(5, 7))) });
}

/** On one or more of the coming days: all of them, or none. */
function schedule(call: Call) {
  const product = productOf(call);
  const { days } = readFields(call);
  if (!Array.isArray(days) || !days.every(isRecord)) throw badRequest();
  // Every entry is read before the first is written, so one closed day or bad quantity throws
  // while the plan is still untouched. If a day is named twice, the later entry wins, as both have
  // the same key.
  const changes = days.map((day) => [readOpenDay(day, call), readQuantity(day, product)] as const);
  for (const [day, quantity] of changes) planOf(call).changes.set(keyOf(day, product), { product, quantity });
  return json({ data: doneAnswer(product, true, call) });
}

const root = "/_svc/sub-v1";

export const routes: Routes = {
  [`GET ${root}/subscription`]: (call) => {
    const month = call.query.get("month");
    return json({ data: viewAnswer(call.query.get("view"), call, month ? Number(month) : undefined) });
  },
  [`GET ${root}/subscription/*`]: (call) => json({ data: skuAnswer(productOf(call), call) }),
  [`POST ${root}/subscription/*`]: (call) => {
    const product = productOf(call);
    const fields = readFields(call);
    const { subType } = fields;
    if (!isSubscribable(product) || (subType !== "weekly" && subType !== "monthly")) throw badRequest();
    const subscription: Subscription = {
      product,
      quantity: readQuantity(fields, product),
      subType,
      subData: readDays(fields.subData, subType === "monthly"),
      since: daysAfter(localDay(call.country), 1),
    };
    // The running subscription ends today and the new one starts tomorrow, so no day is due under
    // both.
    replace(call, product, [subscription]);
    return json({ data: doneAnswer(product, false, call) });
  },
  [`DELETE ${root}/subscription/*`]: (call) => {
    const product = productOf(call);
    replace(call, product, []);
    return json({ data: viewAnswer("product", call) });
  },

  [`GET ${root}/subscription/delivery-time-slots`]: () =>
    json({
      data: {
        deliverySlots: windows.map((window) => ({
          code: String(window[0]),
          name: timeText(window),
          isAvailable: !isFull(window[0]),
        })),
      },
    }),
  [`POST ${root}/subscription/delivery-time-slot`]: setTime,
  [`POST ${root}/subscription/customer-preference`]: setPreferences,
  [`POST ${root}/subscription/pause`]: setPause,
  [`DELETE ${root}/subscription/pause`]: (call) => {
    planOf(call).pause = undefined;
    return json({ data: viewAnswer("product", call) });
  },

  [`GET ${root}/next-schedule/*`]: (call) => {
    const product = productOf(call);
    const plan = planOf(call);
    // Looks at seven days, tomorrow included: on 2026-12-26 these are 2026-12-27 to 2027-01-02.
    // Only a day with a change of its own for this product counts, not a plain regular delivery,
    // and `deliveryOn` then rules out a change to 0.
    const next = daysBetween(daysAfter(localDay(call.country), 1), daysAfter(localDay(call.country), 7)).find(
      (day) =>
        !isPaused(plan, day) &&
        plan.changes.has(keyOf(day, product)) &&
        deliveryOn(plan, day).some((item) => item.product === product),
    );
    const say = speakTo(call);
    return json({
      is_next_delivery: next !== undefined,
      data: next
        ? {
            msgTitle: say("On its way to you", "في الطريق إليك"),
            msgContent: say(`It comes on ${dayText(next, call)}.`, `يصل يوم ${dayText(next, call)}.`),
          }
        : {},
    } satisfies DailyNextScheduleData);
  },
  [`POST ${root}/schedule/*`]: schedule,
  [`PUT ${root}/schedule/*`]: (call) => changeDay(call, readQuantity),
  [`DELETE ${root}/schedule/*`]: (call) => changeDay(call, () => 0),
};
