import { randomInt } from "node:crypto";
import type { AddressData } from "../../src/address/AddressData";
import { listOf } from "../addresses/book";
import { listByCountry } from "../bookByCountry";
import { paidFor } from "../cart/invoice";
import { fils } from "../cart/money";
import { termsOf } from "../catalog/detail";
import { bookInTime, giveBack } from "../credits";
import { type Call, notFound, Refusal } from "../http";
import { activeItems, day, deliveredTo, dueOf, type Order, type OrderedItem } from "../orders/record";
import { preferencesOf } from "../preferences";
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
  /** One piece of what was ordered. */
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
  /** What has gone back to the card, in hundredths, once the money is back. */
  toCard?: number;
}

export type ReturnRequest = Pick<
  Return,
  "order" | "item" | "reason" | "subReason" | "note" | "photos" | "answers" | "address"
>;

const newReturnNumber = () => `R${randomInt(10_000_000, 100_000_000)}`;

/** The seller greets whoever has something to return. */
const greetings = (at: number): Message[] => [
  { sender: "customer", type: "text", content: chatWords.opened, isSystem: true, at },
  { sender: "seller", type: "text", content: chatWords.welcome, at: at + minute / 3 },
];

const makeReturn = (request: ReturnRequest, nr: string, requestNr = nr, createdAt = Date.now()): Return => ({
  ...request,
  nr,
  requestNr,
  createdAt,
  messages: greetings(createdAt),
  readAt: 0,
});

/** Each piece of a line goes back by itself. The first keeps the line's number. */
const piecesOf = (item: OrderedItem): OrderedItem[] =>
  Array.from({ length: item.line.quantity }, (_, index) => ({
    ...item,
    nr: index === 0 ? item.nr : `${item.nr}-${index + 1}`,
    line: { ...item.line, quantity: 1 },
  }));

/** A customer of old has sent something back already. */
function history(call: Call): Return[] {
  const order = deliveredTo(call).find(({ placedAt }) => Date.now() - placedAt > 10 * day);
  const item = order && activeItems(order).flatMap(piecesOf).at(-1);
  if (!item) return [];
  const { address } = order;
  const request = { order, item, reason: "broken", subReason: "dead", note: "", photos: [], address };
  const answers = [
    { code: "box", isPositive: true },
    { code: "parts", isPositive: true },
  ];
  const made = makeReturn({ ...request, answers }, newReturnNumber(), undefined, Date.now() - 2 * day);
  // The wallet's history has nothing of it.
  return [{ ...made, toCard: refundOf(made) }];
}

/** The signed-in customer's returns in this country, the newest first. */
export const returnsOf = listByCountry(history);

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

/** What the customer gets back, without the share that a coupon has paid. */
export const refundOf = ({ item, order }: Return): number => paidFor(item.price, order.invoice);

/** A card gets no more than it has paid for the order, however many returns there are. */
function cardShareOf(one: Return, call: Call): number {
  const { nr, cardMask, invoice } = one.order;
  if (!cardMask || preferencesOf(call).refund?.includes("credits")) return 0;
  const others = returnsOf(call).filter(({ order }) => order.nr === nr);
  const left = others.reduce((sum, { toCard = 0 }) => sum - toCard, fils(invoice.total ?? 0));
  return Math.min(refundOf(one), left);
}

bookInTime(returnsOf, (one, call) => {
  if (one.toCard !== undefined || !hasReached(one, "refunded")) return;
  one.toCard = cardShareOf(one, call);
  giveBack(call, refundOf(one) - one.toCard, {
    en: `For your return ${one.nr}`,
    ar: `مقابل المرتجع ${one.nr}`,
  });
});

/** The driver hasn't been yet. */
export const isAtHome = (one: Return): boolean =>
  !["cancelled", "declined"].includes(stateOf(one)) && !hasReached(one, "picked_up");

export interface Returnable {
  order: Order;
  item: OrderedItem;
  eligibility: "returnable" | "not_eligible" | "expired";
  until: number;
}

/** The return that something is in. */
const returnWith = (piece: OrderedItem, call: Call): Return | undefined =>
  returnsOf(call).find(({ item, isCancelled }) => item.nr === piece.nr && !isCancelled);

/** What the customer has received and not sent back. */
export function returnablesOf(call: Call): Returnable[] {
  return deliveredTo(call).flatMap((order) => {
    const until = Math.min(dueOf(order), Date.now()) + returnDays * day;
    return (
      activeItems(order)
        .flatMap(piecesOf)
        // A present is the customer's to keep.
        .filter((item) => item.price > 0 && !returnWith(item, call))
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

/** Takes what goes back together, and answers its number. A single item needs no other of its own. */
export function fileReturns(call: Call, requests: readonly ReturnRequest[]): string {
  const number = newReturnNumber();
  for (const request of requests) {
    returnsOf(call).unshift(makeReturn(request, requests.length > 1 ? newReturnNumber() : number, number));
  }
  return number;
}

/** Where a driver can pick something up. */
export const pickupAddresses = (call: Call): AddressData[] =>
  (listOf(call).data ?? []).filter(({ collectionPointCode }) => !collectionPointCode);

/** The address as it is now; as it was, once it has left the book. */
export const addressNow = ({ address }: Return, call: Call): AddressData =>
  pickupAddresses(call).find(({ id }) => id === address.id) ?? address;

/** How the return of an ordered item stands, if there is one: "Approved", or "Approved (1 of 2)". */
export function returnStatusOf(item: OrderedItem, call: Call): string | undefined {
  const { language } = call;
  const pieces = piecesOf(item);
  const states = pieces.flatMap((piece) => {
    const one = returnWith(piece, call);
    return one ? stateOf(one) : [];
  });
  const texts = [...new Set(states)].map((state) => {
    const name = statusWords[state].name[language];
    const count = states.filter((other) => other === state).length;
    const share = { en: `${count} of ${pieces.length}`, ar: `${count} من ${pieces.length}` }[language];
    return count < pieces.length ? `${name} (${share})` : name;
  });
  return texts.join({ en: ", ", ar: "، " }[language]) || undefined;
}
