import { randomInt } from "node:crypto";
import type { AddressData } from "../../src/address/AddressData";
import type { CartInvoiceData } from "../../src/cart/CartData";
import type { EMIData } from "../../src/payment/EMIData";
import { listOf } from "../addresses/book";
import { listByCountry } from "../bookByCountry";
import type { Line } from "../cart/basket";
import { priceOf } from "../cart/lines";
import { amountOf, fils } from "../cart/money";
import { priceNow } from "../catalog/find";
import { products } from "../catalog/products";
import { bookInTime, giveBack } from "../credits";
import { type Call, notFound } from "../http";
import type { Country } from "../words";
import { withCancelled } from "./withCancelled";

const minute = 60_000;
export const day = 24 * 60 * minute;

/** What a parcel goes through, and after how many minutes. Here a day passes quickly. */
const stages = [
  ["processing", 0],
  ["confirmed", 1],
  ["packed", 5],
  ["dispatched", 9],
  ["out_for_delivery", 13],
  ["delivered", 20],
] as const;
export type Stage = (typeof stages)[number][0];
export const stageNames: readonly Stage[] = stages.map(([name]) => name);

export interface OrderedItem {
  nr: string;
  line: Line;
  /** Of one, in hundredths. */
  price: number;
  /** The promised day, as a time. */
  due: number;
  /** The reason's code, once it is cancelled. */
  cancelled?: string;
}

export interface Order {
  nr: string;
  country: Country;
  placedAt: number;
  /** When it set out through the stages; another delivery day sets it back. */
  begun: number;
  items: OrderedItem[];
  /** Which of its parcels this is, from 1, where one is looked at by itself. */
  parcel?: number;
  address: AddressData;
  paymentMethodCode: string;
  cardType?: string;
  cardMask?: string;
  emi?: EMIData;
  invoice: CartInvoiceData;
  leaveAtDoor: boolean;
  /** The number of the trade-in that it came with. */
  tradeInRef?: string;
  /** The credits that its coupon has promised have come. */
  isRewarded?: boolean;
}

export interface OrderRequest
  extends Pick<
    Order,
    "address" | "paymentMethodCode" | "cardType" | "cardMask" | "emi" | "invoice" | "tradeInRef"
  > {
  /** For a payment that needed the number before there was an order. */
  nr?: string;
  lines: readonly (Line & Partial<Pick<OrderedItem, "due">>)[];
  leaveAtDoor?: boolean;
}

export const newOrderNumber = () => `N${randomInt(10_000_000, 100_000_000)}`;

const makeOrder = (country: Country, request: OrderRequest, placedAt = Date.now()): Order => {
  const { lines, nr = newOrderNumber(), leaveAtDoor = false, ...rest } = request;
  const items = lines.map(({ due = placedAt + 2 * day, ...line }, index) => ({
    nr: `${nr}-${index + 1}`,
    line,
    price: priceOf(line),
    due,
  }));
  return { ...rest, nr, country, placedAt, begun: placedAt, leaveAtDoor, items };
};

/** What a customer of old has ordered before. */
function history(call: Call): Order[] {
  const { country } = call;
  const [address] = listOf(call).data ?? [];
  if (!address) return [];
  const goods = products.filter(({ shelf, stock }) => shelf === "goods" && stock > 3);
  const express = goods.filter(({ flags }) => flags.includes("dartex"));
  const order = (
    first: number,
    count: number,
    daysAgo: number,
    minutesOnTheWay: number,
    from = goods,
  ): Order => {
    const lines = from.slice(first, first + count).map((product, index): Line => {
      const seen = { country, price: priceNow(product, country) };
      return { offer: product.offer, product, quantity: index === 1 ? 2 : 1, seen, since: Date.now() };
    });
    const total = amountOf(lines.reduce((sum, { seen, quantity }) => sum + fils(seen.price) * quantity, 0));
    const placedAt = Date.now() - daysAgo * day;
    const request = { lines, address, paymentMethodCode: "cc_zarnpay", cardType: "visa", cardMask: "4242" };
    const made = makeOrder(country, { ...request, invoice: { subtotal: total, total } }, placedAt);
    return { ...made, begun: Date.now() - minutesOnTheWay * minute };
  };
  const cancel = (made: Order, most = made.items.length): Order =>
    withCancelled(made, made.items.slice(0, most), "mind");
  return [
    order(5, 3, 0.05, 13.2, express),
    order(3, 3, 0.1, 1.5),
    order(11, 2, 1, 13),
    order(349, 2, 4, 999),
    cancel(order(20, 3, 12, 999), 1),
    order(31, 1, 40, 999),
    cancel(order(44, 1, 75, 999)),
  ];
}

/** The signed-in customer's orders in this country, the newest first. There are none before there is an address. */
export const ordersOf = listByCountry(history);

/** Takes an order that is paid, or paid for at the door. The same number is never taken twice. */
export function placeOrder(call: Call, request: OrderRequest): Order {
  const orders = ordersOf(call);
  const known = orders.find(({ nr }) => nr === request.nr);
  if (known) return known;
  const order = makeOrder(call.country, request);
  orders.unshift(order);
  return order;
}

export function findOrder(call: Call, number: string): Order {
  const order = ordersOf(call).find(({ nr }) => nr === number);
  if (!order) throw notFound();
  return order;
}

export const activeItems = ({ items }: Order) => items.filter(({ cancelled }) => !cancelled);

export const isCancelled = (order: Order) => activeItems(order).length === 0;

export function stageOf({ begun }: Order, now = Date.now()): Stage {
  return stages.findLast(([, from]) => now - begun >= from * minute)?.[0] ?? "processing";
}

const isDelivered = (order: Order) => !isCancelled(order) && stageOf(order) === "delivered";

/** What has come, the newest first. */
export const deliveredTo = (call: Call): Order[] => ordersOf(call).filter(isDelivered);

bookInTime(ordersOf, (order, call) => {
  if (order.isRewarded || !isDelivered(order)) return;
  order.isRewarded = true;
  const { nr, invoice } = order;
  giveBack(
    call,
    fils(invoice.cashbackCoupon ?? 0),
    { en: `For your order ${nr}`, ar: `عن طلبك ${nr}` },
    "cashback",
  );
});

/** The day by which all of it is promised. */
export const dueOf = ({ items }: Order): number => Math.max(...items.map(({ due }) => due));

/** What is promised for one day travels together. Once everything has come nobody asks how. */
export function parcelsOf(order: Order): Order[] {
  const days = [...new Set(order.items.map(({ due }) => due))].sort();
  if (days.length < 2 || stageOf(order) === "delivered") return [order];
  return days
    .map((day, index) => ({
      ...order,
      parcel: index + 1,
      items: order.items.filter(({ due }) => due === day),
    }))
    .filter((parcel) => !isCancelled(parcel));
}

/** When the order reached a stage, or will. */
export const reachedAt = ({ begun }: Order, stage: Stage): number =>
  begun + (stages.find(([name]) => name === stage)?.[1] ?? 0) * minute;

/** Goods that a driver brings straight from the warehouse. */
export const isExpress = ({ items }: Order): boolean =>
  items.every(({ line, price }) => price === 0 || line.product.flags.includes("dartex"));

/** The driver is on the way with it and can be followed on a map. */
export const isLive = (order: Order): boolean => isExpress(order) && stageOf(order) === "out_for_delivery";

/** Until it leaves the warehouse. */
export const isChangeable = (order: Order): boolean =>
  !isCancelled(order) && stageNames.indexOf(stageOf(order)) < stageNames.indexOf("dispatched");
