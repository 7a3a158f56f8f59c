import { randomInt } from "node:crypto";
import type { AddressData } from "../../src/address/AddressData";
import { accountOf } from "../accounts";
import { bookByCountry } from "../bookByCountry";
import { bookInTime, creditsLeft, giveBack, spendCredits } from "../credits";
import type { ServerPosition } from "../geography";
import { type Call, notFound, Refusal } from "../http";
import { isMember } from "../membership/members";
import { type Road, whereOn } from "../road";
import { addressOf, closeBasket, type Line, type StoreBasket, sumsOf } from "./baskets";
import { pastOrders } from "./pastOrders";
import { type Change, changesFor } from "./proposals";

export interface OrderLine extends Line {
  statusCode?: "canceled" | "returned" | "replaced";
  replacedWith?: Line;
}

/** How an order has ended. */
type End = "delivered" | "canceled" | "rejected" | "returned" | "failed";

export interface StoreOrder
  extends Pick<StoreBasket, "store" | "country" | "coupon" | "tip" | "payment" | "isMembers"> {
  nr: string;
  lines: readonly OrderLine[];
  address: AddressData & ServerPosition;
  createdAt: number;
  /** Since when it has been on its way; waiting for the customer doesn't count. */
  startedAt: number;
  end?: End;
  /** What the store proposes once it comes to packing. */
  changes: readonly Change[];
  /** The customer has so long to answer. */
  answerUntil?: number;
  /** After a change the payment is to be made again. */
  isUnpaid?: boolean;
  /** Of the credits that paid for it so many have gone back, in hundredths. */
  returned?: number;
}

const second = 1000;
const minute = 60 * second;

type Step = keyof typeof customerStatuses;

const customerStatuses = {
  pending_acceptance: "placed",
  approved: "preparing",
  ready_for_pickup: "preparing",
  picked_up: "delivering",
  delivered: "delivered",
} as const;

const road: Road<Step> = [
  ["pending_acceptance", 0],
  ["approved", 12],
  ["ready_for_pickup", 45],
  ["picked_up", 60],
  ["delivered", 180],
];
const PACKING = 12 * second;

/** The signed-in customer's in this country, the newest first. */
export const ordersOf = bookByCountry((call): StoreOrder[] =>
  accountOf(call).customer.email === "layla@mail.example" ? pastOrders(call) : [],
);

export function findOrder(call: Call, nr: unknown): StoreOrder {
  const order = ordersOf(call).find((one) => one.nr === nr);
  if (!order) throw notFound();
  return order;
}

/** Where an order stands, for the store and for the customer. */
export function stageOf(order: StoreOrder): { orderStatusCode: string; customerStatusCode: string } {
  const { end, isUnpaid, changes, startedAt } = order;
  if (end) return { orderStatusCode: end, customerStatusCode: end === "failed" ? "rejected" : end };
  if (changes.length > 0 && Date.now() - startedAt >= PACKING) {
    order.answerUntil ??= Date.now() + 10 * minute;
    if (order.answerUntil > Date.now()) {
      return { orderStatusCode: "pending_cx_approval", customerStatusCode: "preparing" };
    }
    // Without an answer the rest comes.
    settle(
      order,
      order.lines.map((line) => (isChanged(order, line) ? cancelled(line) : line)),
    );
  }
  if (isUnpaid) return { orderStatusCode: "pending_payment_update", customerStatusCode: "preparing" };
  const { status } = whereOn(road, order.startedAt);
  return { orderStatusCode: status, customerStatusCode: customerStatuses[status] };
}

/** How much of the way the rider has behind them, from 0 to 1. */
export function rideOf({ startedAt }: StoreOrder): number {
  const { since, until = since } = whereOn(road, startedAt);
  return until > since ? (Date.now() - since) / (until - since) : 1;
}

export const isUnderWay = (order: StoreOrder): boolean =>
  !["delivered", "canceled", "rejected", "returned"].includes(stageOf(order).customerStatusCode);

const isChanged = ({ changes }: StoreOrder, { product }: Line) =>
  changes.some((change) => change.product === product);

export const cancelled = (line: OrderLine): OrderLine => ({ ...line, statusCode: "canceled" });

/** The store goes on packing. */
export function goOn(order: StoreOrder): void {
  order.startedAt = Date.now() - PACKING;
}

/** What the store proposed is decided. */
export function settle(order: StoreOrder, lines: readonly OrderLine[]): void {
  order.lines = lines;
  order.changes = [];
  order.answerUntil = undefined;
  goOn(order);
  if (lines.every(({ statusCode }) => statusCode === "canceled")) order.end = "canceled";
}

/** What is brought in the end. */
export const linesToPay = ({ lines }: StoreOrder): Line[] =>
  lines.filter(({ statusCode }) => statusCode !== "canceled").map((line) => line.replacedWith ?? line);

/** Credits that an order no longer needs go back, once. */
function giveCreditsBack(order: StoreOrder, call: Call): void {
  const { nr, payment, returned = 0 } = order;
  if (payment.wallet === returned) return;
  const isOff = ["canceled", "rejected"].includes(stageOf(order).customerStatusCode);
  const needed = isOff ? 0 : sumsOf({ ...order, lines: linesToPay(order) }, call).wallet;
  const due = payment.wallet - needed;
  if (due <= returned) return;
  order.returned = due;
  giveBack(call, due - returned, {
    en: `For what doesn't come with ${nr}`,
    ar: `مقابل ما لن يصل من ${nr}`,
  });
}
bookInTime(ordersOf, giveCreditsBack);

export function place(call: Call, basket: StoreBasket): StoreOrder {
  const address = addressOf(basket, call);
  if (!address) throw new Refusal(409, { en: "Where shall we bring it?", ar: "إلى أين نوصل طلبك؟" });
  const { sum, wallet } = sumsOf(basket, call);
  if (wallet > creditsLeft(call)) {
    throw new Refusal(409, { en: "You have fewer credits than that.", ar: "رصيدك لا يكفي." });
  }
  if (wallet < sum && !basket.payment.paymentToken) {
    throw new Refusal(409, { en: "How would you like to pay?", ar: "كيف تود أن تدفع؟" });
  }
  const { store, country, lines, coupon, tip, payment } = basket;
  const book = ordersOf(call);
  const order: StoreOrder = {
    nr: `HT${randomInt(10_000_000, 100_000_000)}`,
    store,
    country,
    lines,
    coupon,
    tip,
    payment: { ...payment, wallet },
    isMembers: isMember(call),
    address,
    createdAt: Date.now(),
    startedAt: Date.now(),
    // Every other time something has just run out.
    changes: book.length % 2 === 1 ? changesFor(store, lines) : [],
  };
  book.unshift(order);
  closeBasket(call, basket);
  spendCredits(call, wallet);
  return order;
}
