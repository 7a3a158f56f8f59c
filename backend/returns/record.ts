import { randomInt } from "node:crypto";
import type { AddressData } from "../../src/address/AddressData";
import { listOf } from "../addresses/book";
import { bookByCountry } from "../bookByCountry";
import { termsOf } from "../catalog/detail";
import { type Call, notFound, Refusal } from "../http";
import { activeItems, day, deliveredTo, dueOf, type Order, type OrderedItem } from "../orders/record";
import type { Words } from "../words";
import { chatWords, statusWords } from "./words";

const minute = 60_000;
const returnDays = 15;

export interface Message {
  sender: "seller" | "customer";
  type: "text" | "image";
  /** What the shop itself says is there in both languages. */
  content: string | Words;
  isSystem?: boolean;
  /** The seller's answers come a little later. */
  at: number;
}

export interface Return {
  nr: string;
  /** Those that were asked for together share it. */
  requestNr: string;
  order: Order;
  item: OrderedItem;
  createdAt: number;
  reason: string;
  subReason?: string;
  note: string;
  photos: readonly string[];
  answers: readonly { code: string; isPositive: boolean }[];
  address: AddressData;
  isCancelled?: boolean;
  messages: Message[];
  readAt: number;
  isReported?: boolean;
}

export type ReturnRequest = Pick<
  Return,
  "order" | "item" | "reason" | "subReason" | "note" | "photos" | "answers" | "address"
>;

export const newReturnNumber = () => `R${randomInt(10_000_000, 100_000_000)}`;

/** The seller greets whoever has something to return. */
const greetings = (at: number): Message[] => [
  { sender: "customer", type: "text", content: chatWords.opened, isSystem: true, at },
  { sender: "seller", type: "text", content: chatWords.welcome, at: at + minute / 3 },
];

const makeReturn = (request: ReturnRequest, requestNr: string, createdAt = Date.now()): Return => ({
  ...request,
  nr: newReturnNumber(),
  requestNr,
  createdAt,
  messages: greetings(createdAt),
  readAt: 0,
});

/** A customer of old has sent something back already. */
function history(call: Call): Return[] {
  const order = deliveredTo(call).find(({ placedAt }) => Date.now() - placedAt > 10 * day);
  const item = order && activeItems(order).at(-1);
  if (!item) return [];
  const { address } = order;
  const request = { order, item, reason: "broken", subReason: "dead", note: "", photos: [], address };
  const answers = [
    { code: "box", isPositive: true },
    { code: "parts", isPositive: true },
  ];
  return [makeReturn({ ...request, answers }, newReturnNumber(), Date.now() - 2 * day)];
}

/** The signed-in customer's returns in this country, the newest first. */
export const returnsOf = bookByCountry(history);

export function findReturn(call: Call, number: unknown): Return {
  const found = returnsOf(call).find(({ nr }) => nr === number);
  if (!found) throw notFound();
  return found;
}

export type ReturnState = "submitted" | "approved" | "declined" | "cancelled";

/** What a return goes through, and after how many minutes. Here a day passes quickly. */
const stages = { submitted: 0, arranged: 1, picked_up: 6, refunded: 12 };
export type ReturnStage = keyof typeof stages;

export const timeOf = ({ createdAt }: Return, stage: ReturnStage): number =>
  createdAt + stages[stage] * minute;

export function stateOf(one: Return): ReturnState {
  if (one.isCancelled) return "cancelled";
  if (Date.now() < timeOf(one, "arranged")) return "submitted";
  return one.answers.some(({ code, isPositive }) => code === "used" && isPositive) ? "declined" : "approved";
}

export const hasReached = (one: Return, stage: ReturnStage): boolean =>
  stateOf(one) === "approved" && Date.now() >= timeOf(one, stage);

/** The driver hasn't been yet. */
export const isAtHome = (one: Return): boolean =>
  !["cancelled", "declined"].includes(stateOf(one)) && !hasReached(one, "picked_up");

export interface Returnable {
  order: Order;
  item: OrderedItem;
  eligibility: "returnable" | "not_eligible" | "expired";
  until: number;
}

/** What the customer has received and not sent back. */
export function returnablesOf(call: Call): Returnable[] {
  const isGone = (item: OrderedItem) =>
    returnsOf(call).some((one) => one.item.nr === item.nr && !one.isCancelled);
  return deliveredTo(call).flatMap((order) => {
    const until = Math.min(dueOf(order), Date.now()) + returnDays * day;
    return (
      activeItems(order)
        // A present is the customer's to keep.
        .filter((item) => item.price > 0 && !isGone(item))
        .map((item): Returnable => {
          const isEligible = termsOf(item.line.product, call).is_returnable;
          const inTime = until > Date.now() ? "returnable" : "expired";
          return { order, item, until, eligibility: isEligible ? inTime : "not_eligible" };
        })
    );
  });
}

export function findReturnable(call: Call, itemNumber: unknown): Returnable {
  const found = returnablesOf(call).find(({ item }) => item.nr === itemNumber);
  if (found?.eligibility === "returnable") return found;
  throw new Refusal(409, {
    en: "This item can't be returned, or is on its way back already.",
    ar: "لا يمكن إرجاع هذا المنتج، أو أنه قيد الإرجاع بالفعل.",
  });
}

export function fileReturn(call: Call, request: ReturnRequest, requestNr = newReturnNumber()): Return {
  const made = makeReturn(request, requestNr);
  returnsOf(call).unshift(made);
  return made;
}

/** Where a driver can pick something up. */
export const pickupAddresses = (call: Call): AddressData[] =>
  (listOf(call).data ?? []).filter(({ collectionPointCode }) => !collectionPointCode);

/** The address as it is now; as it was, once it has left the book. */
export const addressNow = ({ address }: Return, call: Call): AddressData =>
  pickupAddresses(call).find(({ id }) => id === address.id) ?? address;

/** How the return of an ordered item stands, if there is one. */
export function returnStatusOf(item: OrderedItem, call: Call): string | undefined {
  const one = returnsOf(call).find((known) => known.item.nr === item.nr && !known.isCancelled);
  return one && statusWords[stateOf(one)].name[call.language];
}
