/*
 * Makes up the 26 orders that the book starts with, newest first. Store, products, quantities and
 * number are drawn from seeds built from country and position, while dates count back from now.
 * Without a selected address there are none.
 */
import { selectedAddress } from "../addresses/book";
import { worth } from "../cart/money";
import { chance } from "../catalog/chance";
import type { Call } from "../http";
import { shelfOf } from "./goods";
import type { OrderLine, StoreOrder } from "./orders";
import { changesFor } from "./proposals";
import { stores } from "./stores";

const minute = 60_000;
const day = 24 * 60 * minute;
const ends = [
  "delivered",
  "delivered",
  "delivered",
  "canceled",
  "delivered",
  "returned",
  "rejected",
] as const;

/** What a good customer has ordered so far: three that are under way, each in its own state, and many of old. */
export function pastOrders(call: Call): StoreOrder[] {
  const address = selectedAddress(call, "rerududire");
  if (!address) return [];
  return Array.from({ length: 26 }, (_, index): StoreOrder => {
    const seed = `hastio-${call.country}-${index}`;
    const store = stores[Math.floor(chance(seed) * stores.length)] ?? stores[0];
    if (!store) throw new Error("There are no stores");
    const shelf = shelfOf(store);
    // Leaves room for the longest order, six lines: a shelf of 30 starts below 22, one of 8 or
    // fewer at 0.
    const first = Math.floor(chance(`${seed}:first`) * Math.max(1, shelf.length - 8));
    const end = index < 3 ? undefined : ends[index % ends.length];
    const lines = shelf.slice(first, first + 2 + (index % 5)).map((product, place): OrderLine => {
      const qty = 1 + Math.floor(chance(`${seed}:${place}`) * 3);
      // In every fourth order, if delivered, the second line is marked canceled, as at index 4.
      const isMissing = end === "delivered" && index % 4 === 0 && place === 1;
      return { product, qty, ...(isMissing && { statusCode: "canceled" }) };
    });
    // The first three are 1, 2 and 3 minutes old. Index 3 is 8 to 9 days old and index 4 is 12 to
    // 13, so the random part never upsets the order.
    const age = index < 3 ? (index + 1) * minute : (index - 1) * 4 * day + chance(`${seed}:time`) * day;
    return {
      nr: `HT${Math.floor(10_000_000 + chance(seed) * 89_999_999)}`,
      store,
      country: call.country,
      lines: end === "returned" ? lines.map((line) => ({ ...line, statusCode: "returned" })) : lines,
      coupon: "",
      tip: index % 3 === 0 ? worth(5, call) : 0,
      payment: { paymentToken: "9001", creditCardMask: "**** **** **** 4242", wallet: 0 },
      isMembers: false,
      address,
      createdAt: Date.now() - age,
      // The newest has just been taken.
      startedAt: index === 0 ? Date.now() : Date.now() - age,
      end,
      changes: index === 1 ? changesFor(store, lines) : [],
      isUnpaid: index === 2,
    };
  });
}
