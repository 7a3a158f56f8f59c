import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { accountOf } from "../accounts";
import { listOf } from "../addresses/book";
import { bookByCountry } from "../bookByCountry";
import { chance, pick } from "../catalog/chance";
import { type Product, products } from "../catalog/products";
import { type Call, notFound } from "../http";
import { addressLine } from "../orders/shownAddress";
import { cardsOf, type StoredCard } from "../paymentCards";
import type { Payment } from "../payments";
import type { GroceryBasket, Line } from "./basket";
import { lastWeek } from "./lastWeek";
import type { Slot } from "./slots";

const minute = 60_000;
const day = 24 * 60 * minute;

export interface GroceryComplaint {
  nr: string;
  units: readonly string[];
  /** It was paid back at once. */
  isRefunded: boolean;
}

export interface GroceryOrder {
  nr: string;
  placedAt: number;
  /** As it was ordered. */
  basket: GroceryBasket;
  slot?: Slot;
  address: { address: string; phone?: string };
  /** Absent where there was nothing to charge. */
  payment?: Payment;
  /** The numbers of what the customer took off it. */
  cancelled: readonly string[];
  complaints: readonly GroceryComplaint[];
  /** What has gone back to the customer's credits, in hundredths. */
  refunded: number | "long ago";
}

/** What an order goes through, and after how many minutes. Here a day passes quickly. */
const stages = [
  ["received", 0],
  ["packing", 3],
  ["onTheWay", 6],
  ["delivered", 9],
] as const;
export type Stage = (typeof stages)[number][0];

export const stageOf = ({ placedAt }: GroceryOrder): Stage =>
  stages.findLast(([, minutes]) => Date.now() - placedAt >= minutes * minute)?.[0] ?? "received";
export const stageNumber = (order: GroceryOrder): number =>
  stages.findIndex(([name]) => name === stageOf(order)) + 1;
export const stageCount = stages.length;

export const arrivedAt = ({ placedAt }: GroceryOrder): number => placedAt + 9 * minute;

/** A number for each unit of a line, which is known by its place. */
export const unitsOf = ({ nr, basket }: GroceryOrder, line: number): string[] =>
  Array.from({ length: basket.lines[line]?.qty ?? 0 }, (_, unit) => `${nr}-${line + 1}-${unit + 1}`);

export const lineOf = (unit: string): number => Number(unit.split("-")[1]) - 1;

/** Of a large order something is always found to be missing once it is packed: the last unit of its last line. */
export function missingUnits(order: GroceryOrder): string[] {
  const { lines } = order.basket;
  if (lines.length < 3 || stageOf(order) === "received") return [];
  return unitsOf(order, lines.length - 1)
    .slice(-1)
    .filter((unit) => !order.cancelled.includes(unit));
}

const isPacked = (order: GroceryOrder, line: number) =>
  stageOf(order) === "packing" ? line % 2 === 0 : stageOf(order) !== "received";

/** The customer may still do without it. */
export const canBeCancelled = (order: GroceryOrder, unit: string): boolean =>
  order.payment?.state !== "refused" &&
  !isPacked(order, lineOf(unit)) &&
  !order.cancelled.includes(unit) &&
  !missingUnits(order).includes(unit);

const shelf = products.filter((product) => product.shelf === "groceries") as [Product, ...Product[]];

/** One of a customer's weeks: a few things, some of them twice, now and then ordered by the shop itself. */
function pastOrder(week: number, address: GroceryOrder["address"], card?: StoredCard): GroceryOrder {
  const isAuto = week % 3 === 1;
  const count = 3 + Math.floor(chance(`week ${week}`) * 5);
  const chosen = Array.from({ length: count }, (_, index) => pick(shelf, `week ${week} ${index}`));
  const lines = [...(week === 0 ? lastWeek : []), ...chosen].map(
    (product, index): Line => ({ product, isSoon: false, qty: 1 + (index % 3), since: 0 }),
  );
  const isNew = (line: Line, index: number) =>
    lines.findIndex(({ product }) => product === line.product) === index;
  return {
    nr: `D${48_201_377 - week * 13_907}`,
    placedAt: Date.now() - (week * 7 + 1) * day,
    basket: {
      lines: lines.filter(isNew),
      coupon: "",
      slotCode: "",
      isMembers: false,
      isAuto,
      payment:
        isAuto && card
          ? { paymentMethodCode: PaymentMethods.CC, creditCardMask: card.ccMasked, paymentToken: card.id }
          : { paymentMethodCode: PaymentMethods.COD },
      news: [],
    },
    address,
    cancelled: [],
    complaints: [],
    refunded: "long ago",
  };
}

/** Layla has been a customer for half a year. */
function history(call: Call): GroceryOrder[] {
  const [address] = listOf(call).data ?? [];
  if (accountOf(call).customer.email !== "layla@mail.example" || !address) return [];
  const [card] = cardsOf(call);
  const shown = { address: addressLine(address, call), phone: address.phone };
  return Array.from({ length: 26 }, (_, week) => pastOrder(week, shown, card));
}

/** The newest first. */
export const ordersOf = bookByCountry(history);

export function findGroceryOrder(call: Call, orderNr: unknown): GroceryOrder {
  const order = ordersOf(call).find(({ nr }) => nr === orderNr);
  if (!order) throw notFound();
  return order;
}
