import { randomInt } from "node:crypto";
import type { FoodCheckoutSessionData } from "../../marketplaces/food/FoodCheckoutSessionData";
import type { FoodCheckoutOrderStatus } from "../../marketplaces/food/FoodConstants";
import type { AddressData } from "../../src/address/AddressData";
import { selectedAddress } from "../addresses/book";
import { bookByCountry } from "../bookByCountry";
import { fils } from "../cart/money";
import { chance } from "../catalog/chance";
import type { Restaurant } from "../catalog/restaurants";
import { momentOf } from "../clock";
import { bookInTime, giveBack, spendCredits } from "../credits";
import { type Call, notFound } from "../http";
import { type Road, whereOn } from "../road";
import type { Country } from "../words";
import type { Basket } from "./baskets";
import { pastBaskets } from "./pastBaskets";
import { sessionAnswer } from "./sessionAnswer";

const second = 1000;
const minute = 60 * second;

/** A basket that a restaurant was asked to cook. */
export interface FoodOrder {
  nr: string;
  country: Country;
  /** As it was ordered. */
  basket: Readonly<Basket>;
  /** What it came to. */
  session: FoodCheckoutSessionData;
  /** Where it goes, unless the customer collects it. */
  address?: AddressData;
  placedAt: number;
  /** Credits have come for it, or never will. */
  isSettled?: boolean;
}

export type FoodOrderStep = keyof typeof FoodCheckoutOrderStatus;

/** What becomes of an order, and after how many seconds. Here an evening passes quickly. */
const road: Road<FoodOrderStep> = [
  ["pending_acceptance", 0],
  ["accepted", 12],
  ["processing", 25],
  ["picked_up", 80],
  ["delivered", 200],
];
const collected = road.map(
  ([step, after]) => [step === "picked_up" ? "ready_for_pickup" : step, after] as const,
);
const refused = [road[0], ["rejected", 12]] as typeof road;

/** One restaurant in ten has too much to do. */
export const isOverworked = ({ code }: Restaurant): boolean => chance(`${code}:overworked`) < 0.1;

/** When the kitchen is asked to cook: at once, or in time for the chosen slot. */
const beginOf = ({ basket: { scheduleAt, restaurant }, country, placedAt }: FoodOrder): number =>
  scheduleAt ? Math.max(placedAt, momentOf(scheduleAt, country) - restaurant.minutes * minute) : placedAt;

const roadOf = ({ restaurant, deliveryType }: Readonly<Basket>) =>
  isOverworked(restaurant) ? refused : deliveryType === "self_pickup" ? collected : road;

/** When the food is at the customer's door, or waits at the restaurant for who collects it. */
export function readyAt(order: FoodOrder): number {
  const last = order.basket.deliveryType === "self_pickup" ? "ready_for_pickup" : "delivered";
  const [, after = 0] = roadOf(order.basket).find(([step]) => step === last) ?? [];
  return beginOf(order) + after * second;
}

/** Where an order stands: since when, and until when. A step without an end is the last one. */
export function stepOf(order: FoodOrder): {
  status: FoodOrderStep;
  since: number;
  until?: number;
} {
  const begin = beginOf(order);
  if (Date.now() < begin) return { status: "scheduled", since: order.placedAt, until: begin };
  return whereOn(roadOf(order.basket), begin);
}

const newNumber = () => `F${randomInt(10_000_000, 100_000_000)}`;

export const makeOrder = (
  call: Call,
  basket: Basket,
  nr = newNumber(),
  placedAt = Date.now(),
): FoodOrder => ({
  nr,
  country: call.country,
  basket: { ...basket },
  session: sessionAnswer(basket, call),
  ...(basket.deliveryType === "default" && { address: selectedAddress(call, "food") }),
  placedAt,
});

/** The signed-in customer's orders in this country, the newest first. */
export const foodOrdersOf = bookByCountry((call): FoodOrder[] =>
  pastBaskets(call).map(({ basket, placedAt }) => ({
    ...makeOrder(call, basket, undefined, placedAt),
    isSettled: true,
  })),
);

/** Cashback comes with the food; credits that have paid for it come back where the restaurant can't cook it. */
function settle(order: FoodOrder, call: Call): void {
  const { nr, session, isSettled } = order;
  const { status } = stepOf(order);
  if (isSettled || !["delivered", "rejected"].includes(status)) return;
  order.isSettled = true;
  if (status === "rejected") {
    giveBack(call, fils(session.walletAmount ?? 0), { en: `For your order ${nr}`, ar: `مقابل طلبك ${nr}` });
  } else {
    giveBack(
      call,
      fils(session.orderCashback ?? 0),
      { en: `For your order ${nr}`, ar: `عن طلبك ${nr}` },
      "cashback",
    );
  }
}
bookInTime(foodOrdersOf, settle);

export function findFoodOrder(call: Call, nr: unknown): FoodOrder {
  const order = foodOrdersOf(call).find((one) => one.nr === nr);
  if (!order) throw notFound();
  return order;
}

/** Hands an order to its restaurant. */
export function handOver(call: Call, order: FoodOrder): void {
  order.placedAt = Date.now();
  foodOrdersOf(call).unshift(order);
  spendCredits(call, fils(order.session.walletAmount ?? 0));
}
