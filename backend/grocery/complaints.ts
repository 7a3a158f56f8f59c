/*
 * Lets customers complain about delivered groceries and refunds small sums to their credits. The
 * lists show which units are still open; `create` checks the reported units against the same rule
 * and stores a complaint on the order; `tryRefund` later finds that complaint by its number.
 * Complaints live on the order itself, so each new one closes its units for the next.
 */
import { randomInt } from "node:crypto";
import type { GroceryReason } from "../../marketplaces/daily/checkout/GroceryCheckoutData";
import type {
  GroceryComplainableOrder,
  GroceryOrderComplaintData,
  GroceryRefundAttempt,
} from "../../marketplaces/daily/complaints/GroceryComplaintData";
import { priceWords, worth } from "../cart/money";
import { dateText } from "../clock";
import { giveBack } from "../credits";
import { readForm } from "../forms";
import { badRequest, type Call, isRecord, json, notFound, Refusal, type Routes, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import { arrivedAt, findGroceryOrder, type GroceryOrder, missingUnits, ordersOf, stageOf } from "./orderBook";
import { itemsWith, worthOf } from "./orderRecord";

/** For so long something may be said about an order. */
const patience = 15 * 24 * 60 * 60_000;

/**
 * These codes are also the ones that `readUnits` accepts, so a new reason has to be added just
 * here.
 */
const reasonsOf = (call: Call): GroceryReason[] => {
  const say = speakTo(call);
  return [
    { code: "missing", name: say("It didn't come", "لم يصل") },
    { code: "damaged", name: say("It is damaged", "تالف") },
    { code: "not_fresh", name: say("It isn't fresh", "غير طازج") },
    { code: "wrong", name: say("It is something else", "منتج مختلف") },
  ];
};

/** What has come, and nobody has complained about. */
function complainableItems(order: GroceryOrder, call: Call) {
  // An order without payment data counts as open; only a refused payment closes it.
  const isOpen = order.payment?.state !== "refused" && stageOf(order) === "delivered";
  // The time runs from the arrival, not from the ordering.
  if (!isOpen || Date.now() - arrivedAt(order) > patience) return [];
  // Units that were cancelled, never came or are in an earlier complaint. What remains is both
  // shown to the customer and accepted by `create`.
  const closed = [
    ...order.cancelled,
    ...missingUnits(order),
    ...order.complaints.flatMap(({ units }) => units),
  ];
  return itemsWith(order, (unit) => !closed.includes(unit), call);
}

const complainable = (order: GroceryOrder, call: Call): GroceryComplainableOrder => ({
  orderNr: order.nr,
  orderItems: complainableItems(order, call),
  deliveryDate: dateText(arrivedAt(order), call),
  complaints: order.complaints.map(({ nr, units }) => ({ complaintNr: nr, itemNrs: units })),
});

/**
 * Orders with nothing left to complain about drop out here, whereas the route for a single order
 * shows them with an empty list.
 */
function listOfOrders(call: Call): GroceryOrderComplaintData {
  const orders = ordersOf(call).map((order) => complainable(order, call));
  return {
    complainableOrders: orders.filter(({ orderItems }) => orderItems?.length),
    complaintReasons: reasonsOf(call),
  };
}

/**
 * Flattens the groups into unit numbers: two units under "damaged" and one under "wrong" give
 * three. The reason is checked but not returned. One bad entry refuses the whole request.
 */
function readUnits(text: string, call: Call): string[] {
  let items: unknown;
  try {
    items = JSON.parse(text);
  } catch {
    throw badRequest();
  }
  // A group with an empty `itemNrs` still passes, which is why `create` checks the length again.
  if (!Array.isArray(items) || items.length === 0) throw badRequest();
  const codes = reasonsOf(call).map(({ code }) => code);
  return items.flatMap((item) => {
    if (!isRecord(item) || !Array.isArray(item.itemNrs) || !codes.includes(String(item.reasonCode)))
      throw badRequest();
    return item.itemNrs.map(String);
  });
}

function create(call: Call): string {
  const parts = readForm(call);
  const textOf = (wanted: string) => parts.find(({ name }) => name === wanted)?.content.toString() ?? "";
  const order = findGroceryOrder(call, textOf("orderNr"));
  const units = readUnits(textOf("items"), call);
  const open = complainableItems(order, call).flatMap(({ itemNrs = [] }) => itemNrs);
  // All or nothing: a single unit that isn't open refuses the complaint, and none of it is stored.
  if (units.length === 0 || !units.every((unit) => open.includes(unit))) {
    throw new Refusal(409, { en: "You have told us about this already.", ar: "لقد أبلغتنا بهذا من قبل." });
  }
  // The upper bound is exclusive, so the number has six digits, from K100000 to K999999.
  const nr = `K${randomInt(100_000, 1_000_000)}`;
  // A new list instead of a push, as `tryRefund` does too, so a list read earlier doesn't change
  // under its reader.
  order.complaints = [...order.complaints, { nr, units, isRefunded: false }];
  return nr;
}

/** Small sums go back at once, and only once. */
function tryRefund(call: Call): GroceryRefundAttempt {
  const { complaintNr } = readFields(call);
  // Searches just the orders that belong to this call; a number from elsewhere is simply not
  // found.
  const order = ordersOf(call).find(({ complaints }) => complaints.some(({ nr }) => nr === complaintNr));
  const complaint = order?.complaints.find(({ nr }) => nr === complaintNr);
  if (!order || !complaint) throw notFound();
  const sum = worthOf(order, complaint.units, call);
  // Exactly 40 still goes back. Above that nothing is marked, so asking again gives the same
  // answer.
  if (sum > worth(40, call)) return { isEligibleForAutoRefund: false };
  // A repeated request skips the payment but still gets the friendly answer with the same sum.
  if (!complaint.isRefunded) {
    // Marked before the credits are given. The entry is replaced by a copy, and `complaint` goes
    // on pointing to the old one, of which only the number is needed now.
    order.complaints = order.complaints.map((one) =>
      one === complaint ? { ...one, isRefunded: true } : one,
    );
    giveBack(call, sum, { en: `For your report ${complaint.nr}`, ar: `عن بلاغك ${complaint.nr}` });
  }
  const say = speakTo(call);
  const price = priceWords(sum, call.country)[call.language];
  return {
    isEligibleForAutoRefund: true,
    title: say("You have your money back", "أعدنا لك المبلغ"),
    description: say(
      `We are sorry. ${price} are in your credits now.`,
      `نعتذر عن ذلك. أضفنا ${price} إلى رصيدك.`,
    ),
  };
}

const complaint = "/_svc/order/complaint";

export const routes: Routes = {
  [`GET ${complaint}/order/list`]: (call) => json(listOfOrders(call)),
  // `call.rest` is what stands in place of the star, here the order number.
  [`GET ${complaint}/order/*`]: (call) =>
    json({
      complainableOrders: [complainable(findGroceryOrder(call, call.rest), call)],
      complaintReasons: reasonsOf(call),
    } satisfies GroceryOrderComplaintData),
  [`POST ${complaint}/create`]: (call) => json({ complaintNr: create(call) }),
  [`POST ${complaint}/try-auto-refund`]: (call) => json(tryRefund(call)),
};
