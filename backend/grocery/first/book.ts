/*
 * Keeps the orders of the grocer's first generation and tells how each one stands. Orders are
 * those placed here plus, for the sample customer, a history that is rebuilt at every call. No
 * progress is stored: `stageOf` reads it from the clock, `stateOf` puts cancellations above it,
 * and the status and the invoice of an order follow from its units. Only the desk lasts between
 * calls, with its starting time and the cancelled units.
 */
import type { DailyOrderAnswer } from "../../../marketplaces/daily/first/DailyCartData";
import type { CartInvoiceData, CartItemData } from "../../../src/cart/CartData";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { DailyExperiences } from "../../../src/store/DailyExperiences";
import { OrderStatusValues } from "../../../src/store/statuses";
import { present } from "../../../src/utils/present";
import { accountOf } from "../../accounts";
import { listOf } from "../../addresses/book";
import { bookByCountry } from "../../bookByCountry";
import { invoiceWithout } from "../../cart/invoice";
import { recordsOf } from "../../cart/lines";
import { amountOf, fils, worth } from "../../cart/money";
import { priceNow } from "../../catalog/find";
import { type Product, products } from "../../catalog/products";
import { dateText, localDay, momentOf } from "../../clock";
import { type Call, notFound } from "../../http";
import { addressLine } from "../../orders/shownAddress";
import type { Words } from "../../words";
import { lastWeek } from "../lastWeek";
import { slotsIn } from "../slots";
import { firstOrdersOf } from "./placed";

const minute = 60_000;
export const day = 24 * 60 * minute;

/** An order of the grocer's first generation. */
export interface DailyOrder {
  nr: string;
  placedAt: number;
  /** When somebody began to pack it. */
  begun: number;
  /** Who ordered: the customer, or the shop itself. */
  experience: string;
  /**
   * Cancels the order as a whole; single units are noted on the desk instead.
   */
  isCancelled?: boolean;
  /** As it was confirmed. */
  answer: DailyOrderAnswer;
}

/** One piece of an order. */
export interface Unit {
  nr: string;
  item: CartItemData;
}

/**
 * One entry per piece: the second item of D60000000 with a quantity of 2 gives D60000000-2-1 and
 * D60000000-2-2. The numbers come from the position, so the items must keep their order, or a
 * cancellation would hit another product.
 */
export const unitsOf = ({ nr, answer }: Pick<DailyOrder, "nr" | "answer">): Unit[] =>
  present(answer.items).flatMap((item, line) =>
    Array.from({ length: item.quantity ?? 1 }, (_, piece) => ({
      nr: `${nr}-${line + 1}-${piece + 1}`,
      item,
    })),
  );

const worthOf = (units: readonly Unit[]): number =>
  units.reduce((sum, { item }) => sum + fils(item.unitPrice ?? 0), 0);

interface Sample {
  /**
   * May be a fraction, for orders of today.
   */
  daysAgo: number;
  /** On its way only now, for so long. */
  minutes?: number;
  /**
   * How many products are drawn. Duplicates fall away and last week's goods are added, so the
   * order can have fewer or more lines.
   */
  count: number;
  hasLastWeek?: true;
  isCancelled?: boolean;
}

/** Two that are under way, and the weeks before. */
const samples: readonly Sample[] = [
  { daysAgo: 0.02, minutes: 0.5, count: 6 },
  { daysAgo: 0.9, minutes: 17, count: 5 },
  { daysAgo: 4, count: 5, hasLastWeek: true },
  ...Array.from({ length: 8 }, (_, week) => ({
    daysAgo: (week + 1) * 7 + 3,
    count: 3 + (week % 3) * 2,
    isCancelled: week === 2,
  })),
];

/**
 * Later samples are older and get lower numbers: 0 gives D60000000, 2 gives D59984162. As the
 * number hangs on the position, a sample put in between renumbers those after it.
 */
const numberOf = (sample: number) => `D${60_000_000 - sample * 7_919}`;

/** Two bags: what is fresh comes first. */
const groupOf = ({ category }: Product): number => (category.parent?.code === "fresh" ? 0 : 1);

/**
 * Picked once when the module loads, so the samples don't shift when something sells out later.
 */
const groceries = products.filter(({ shelf, stock }) => shelf === "groceries" && stock > 0);
const shelves = [0, 1].map((group) => groceries.filter((product) => groupOf(product) === group));

/**
 * Nothing here is random: the position decides on goods, payment and credit. The order is built
 * anew for each request and has to come out with the same lines, or the cancelled unit numbers
 * would no longer fit.
 */
function sampleOrder(sample: Sample, index: number, since: number, call: Call): DailyOrder {
  const { country } = call;
  const { daysAgo, minutes, count, hasLastWeek } = sample;
  const chosen = Array.from({ length: count }, (_, one) => {
    // Takes turns between the two bags, so an order has something from each.
    const shelf = shelves[one % shelves.length] ?? [];
    // Spreads the picks over the shelf: order 1, pick 2 gives 31 + 34 = 65, which on a shelf of 40
    // is place 25. An empty shelf gives undefined, which is dropped below.
    return shelf[(index * 31 + one * 17) % shelf.length];
  });
  const goods = new Set([...(hasLastWeek ? lastWeek : []), ...chosen.flatMap((product) => product ?? [])]);
  const items = [...goods].flatMap((product, line): CartItemData[] => {
    const seen = { country, price: priceNow(product, country) };
    // The second line has two pieces, so there is a quantity above 1 in the history.
    const quantity = line === 1 ? 2 : 1;
    return recordsOf({ offer: product.offer, product, quantity, seen, since: 0 }, call)
      .slice(0, 1)
      .map((item) => ({
        ...item,
        estimatedDelivery: undefined,
        discountTags: undefined,
        isReturnable: groupOf(product) > 0,
        deliverySlotGroupIx: groupOf(product),
      }));
  });
  const placedAt = since - daysAgo * day;
  const [address] = listOf(call).data ?? [];
  const subtotal = items.reduce(
    (sum, { unitPrice = 0, quantity = 1 }) => sum + fils(unitPrice) * quantity,
    0,
  );
  // The same limit and fee as in the cart: free from 100 on, else 10.
  const shipping = subtotal < worth(100, call) ? worth(10, call) : 0;
  // Orders 2, 6 and 10 used some credit.
  const credit = index % 4 === 2 ? worth(5, call) : 0;
  // Orders 1, 4, 7 and 10 were paid in cash. Automatic checkout falls on 2, 5 and 8, so the two
  // never meet.
  const isCash = index % 3 === 1;
  const slot = (hours: string, time: number) => ({
    deliveryDate: localDay(country, time),
    deliveryDateParam: dateText(time, call, { weekday: "short" }),
    deliveryTimeSlotName: hours,
  });
  // What is on its way comes at a time that hasn't gone by.
  const [now, next] = slotsIn(country, since - 5 * 60 * minute)
    .filter(({ isAutoCheckout }) => !isAutoCheckout)
    .map(({ name, deliveryDate }) => slot(name, momentOf(`${deliveryDate}T12:00`, country)));
  // Both bags need a slot. Older orders, or a day with fewer than two slots left, get fixed hours
  // after the time of ordering.
  const deliverySlotGroup =
    minutes !== undefined && now && next
      ? { 0: now, 1: next }
      : { 0: slot("08:00 – 11:00", placedAt + 0.5 * day), 1: slot("16:00 – 19:00", placedAt + day) };
  const answer = {
    items,
    invoice: {
      subtotal: amountOf(subtotal),
      feeShipping: amountOf(shipping),
      discountCredit: amountOf(credit),
      total: amountOf(subtotal + shipping - credit),
    },
    shippingAddress: address && { ...address, address: addressLine(address, call) },
    paymentMethodCode: isCash ? PaymentMethods.COD : PaymentMethods.CC,
    ...(!isCash && { cardType: "VISA", cardMask: "4242" }),
    deliverySlotGroup,
  };
  // Older orders began when they were placed and so arrived long ago. One begun 17 minutes before
  // starts with its first bag delivered and its second, five minutes behind, still on the way.
  return {
    nr: numberOf(index),
    isCancelled: sample.isCancelled,
    placedAt,
    begun: minutes === undefined ? placedAt : since - minutes * minute,
    experience: index % 3 === 2 ? DailyExperiences.AUTO_CHECKOUT : DailyExperiences.MANUAL_CHECKOUT,
    answer,
  };
}

/** What a customer has told the shop about orders since. */
interface Desk {
  /**
   * Fixed when the desk is made. The sample times count back from it; taken from the present
   * moment instead, an order on its way would never arrive.
   */
  since: number;
  /**
   * Numbers of units, as `unitsOf` makes them.
   */
  cancelled: Set<string>;
}

/**
 * Begins with one cancellation: the first piece of the fifth line in the sample at position 2.
 */
const desks = bookByCountry((): Desk[] => [
  { since: Date.now(), cancelled: new Set([`${numberOf(2)}-5-1`]) },
]);

function deskOf(call: Call): Desk {
  const [desk] = desks(call);
  if (!desk) throw notFound();
  return desk;
}

/** Layla has bought her groceries here for months. */
function history(call: Call): DailyOrder[] {
  // Anyone else sees only what they ordered themselves.
  if (accountOf(call).customer.email !== "layla@mail.example") return [];
  const { since } = deskOf(call);
  return samples.map((sample, index) => sampleOrder(sample, index, since, call));
}

/** The customer's own, the newest first. */
export const dailyOrdersOf = (call: Call): DailyOrder[] => [
  ...firstOrdersOf(call)
    .filter(({ state }) => state === "paid" || state === "pending")
    .map(({ nr, placedAt, answer }) => ({
      nr,
      placedAt,
      begun: placedAt,
      experience: DailyExperiences.MANUAL_CHECKOUT,
      answer,
    })),
  ...history(call),
];

/**
 * Searches the caller's own orders alone, and compares strictly, so a number that isn't a text
 * finds nothing.
 */
export function findDailyOrder(call: Call, wanted: unknown): DailyOrder {
  const order = dailyOrdersOf(call).find(({ nr }) => nr === wanted);
  if (!order) throw notFound();
  return order;
}

const { PROCESSING, SHIPPED, DELIVERED, CANCELLED, PARTIALLY_DELIVERED } = OrderStatusValues;
const PARTIALLY_SHIPPED = "partially_shipped";

/** What a bag goes through, and after how many minutes. Here a day passes quickly. */
const stages = [
  [PROCESSING, 0],
  [SHIPPED, 10],
  [DELIVERED, 16],
] as const;

/**
 * Has words for each status that `orderStatus` can return; a new one needs its entry here.
 */
export const statusWords: Readonly<Record<string, Words>> = {
  [PROCESSING]: { en: "Being packed", ar: "قيد التجهيز" },
  [SHIPPED]: { en: "On the way", ar: "في الطريق" },
  [DELIVERED]: { en: "Delivered", ar: "تم التوصيل" },
  [CANCELLED]: { en: "Cancelled", ar: "ملغى" },
  [PARTIALLY_DELIVERED]: { en: "Partly delivered", ar: "وصل جزء منه" },
  [PARTIALLY_SHIPPED]: { en: "Partly on the way", ar: "جزء منه في الطريق" },
};

/** How it stands with the bag of this number, which the second driver brings five minutes later. */
export function stageOf({ begun }: DailyOrder, group = 0): string {
  // Twelve minutes after the start the first bag is on the way, while the second counts only 7 and
  // is still being packed.
  const minutes = (Date.now() - begun) / minute - (group === 1 ? 5 : 0);
  // Takes the last stage that has been reached, so `stages` must stay in rising order. The second
  // bag's count is negative at first, reaches no stage and falls back to being packed.
  return stages.findLast(([, from]) => minutes >= from)?.[0] ?? PROCESSING;
}

/**
 * A cancellation wins over the clock, even when the time for delivery has passed.
 */
export const stateOf = (order: DailyOrder, { nr, item }: Unit, call: Call): string =>
  order.isCancelled || deskOf(call).cancelled.has(nr) ? CANCELLED : stageOf(order, item.deliverySlotGroupIx);

export function orderStatus(order: DailyOrder, call: Call): string {
  const states = new Set(unitsOf(order).map((unit) => stateOf(order, unit, call)));
  // Cancelled units don't count, so the order shows how the rest stands. If nothing is left, the
  // default in the next line makes it cancelled.
  states.delete(CANCELLED);
  const [only = CANCELLED] = states;
  if (states.size < 2) return only;
  // Only mixed orders get here. Delivered beside shipped is partly delivered; shipped beside
  // packed is partly on the way.
  return states.has(DELIVERED) ? PARTIALLY_DELIVERED : PARTIALLY_SHIPPED;
}

/** What the order costs without what was cancelled. */
export function invoiceOf(order: DailyOrder, call: Call): CartInvoiceData {
  const units = unitsOf(order);
  const gone = units.filter((unit) => stateOf(order, unit, call) === CANCELLED);
  // With every unit gone the total is plainly 0, and no shipping fee stays behind.
  return gone.length < units.length
    ? invoiceWithout(worthOf(gone), order.answer.invoice ?? {})
    : { total: 0 };
}

/** For the carts of customers who wait for an order already. */
export function processingOrder(call: Call): { itemCount?: number } {
  // Finds the newest order that is still being packed as a whole; one with a bag on the way no
  // longer counts.
  const order = dailyOrdersOf(call).find((one) => orderStatus(one, call) === PROCESSING);
  if (!order) return {};
  // Counts pieces, not lines, and leaves out the cancelled ones.
  return { itemCount: unitsOf(order).filter((unit) => stateOf(order, unit, call) === PROCESSING).length };
}

/**
 * Expects a number from `unitsOf`. Status and invoice are worked out from this set at each call,
 * so nothing else needs updating, and cancelling twice changes nothing.
 */
export const cancelUnit = (nr: string, call: Call) => void deskOf(call).cancelled.add(nr);
