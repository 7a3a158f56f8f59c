/*
 * Keeps a customer's warranty claims and decides which items may get a new one. Delivered items
 * under warranty are the starting point: history builds two sample claims on the last of them, and
 * claimablesOf leaves out those that have a claim. fileClaim accepts only what claimablesOf finds,
 * then adds to the list from claimsOf in place.
 */
import { randomInt } from "node:crypto";
import type { AddressData } from "../../src/address/AddressData";
import { listByCountry } from "../bookByCountry";
import { termsOf } from "../catalog/detail";
import { type Call, Refusal } from "../http";
import { activeItems, day, deliveredTo, type Order, type OrderedItem } from "../orders/record";
import { pickupAddresses } from "../returns/record";

export interface Claim {
  nr: string;
  /**
   * In milliseconds. The year filter and the status shown are both worked out from it.
   */
  createdAt: number;
  order: Order;
  item: OrderedItem;
  /**
   * A key of claimTypes, as reason is one of reasons; the words are looked up when the claim is
   * shown.
   */
  type: string;
  reason: string;
  note: string;
  address: AddressData;
}

/**
 * The upper bound is exclusive, so the number has eight digits.
 */
const newClaim = (request: Omit<Claim, "nr">): Claim => ({
  nr: `W${randomInt(10_000_000, 100_000_000)}`,
  ...request,
});

/** What came under warranty. */
const insured = (call: Call) =>
  deliveredTo(call).flatMap((order) =>
    activeItems(order)
      .filter((item) => termsOf(item.line.product, call).warranty)
      .map((item) => ({ order, item })),
  );

/** A customer of old had something mended last year, and something this year. */
function history(call: Call): Claim[] {
  const bought = insured(call).at(-1);
  const [address] = pickupAddresses(call);
  if (!bought || !address) return [];
  const claim = { ...bought, address, type: "repair", reason: "power", note: "" };
  const thisYear = Date.now() - 20 * day;
  // The two claims lie 380 days apart, more than any year, so they fall in different calendar
  // years and the year filter has two to offer.
  const lastYear = Date.now() - 400 * day;
  return [
    newClaim({ ...claim, createdAt: thisYear, note: "It got warm, and then it stopped." }),
    newClaim({ ...claim, createdAt: lastYear, type: "replacement" }),
  ];
}

/** The signed-in customer's claims in this country, the newest first. */
export const claimsOf = listByCountry(history);

/** What no claim is under way for. */
export const claimablesOf = (call: Call) =>
  insured(call).filter(({ item }) => !claimsOf(call).some((claim) => claim.item.nr === item.nr));

export function fileClaim(
  call: Call,
  itemId: unknown,
  request: Omit<Claim, "nr" | "createdAt" | "order" | "item">,
) {
  // Strict comparison: an id of another type finds nothing and ends in the 409 below.
  const found = claimablesOf(call).find(({ item }) => item.nr === itemId);
  if (!found) {
    throw new Refusal(409, {
      en: "There is a claim for this item already, or no warranty.",
      ar: "توجد مطالبة لهذا المنتج بالفعل، أو لا ضمان عليه.",
    });
  }
  const claim = newClaim({ ...request, ...found, createdAt: Date.now() });
  // Put in front to keep the newest first, which the default year of the claims list relies on.
  claimsOf(call).unshift(claim);
  return claim;
}
