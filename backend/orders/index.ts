/*
 * Answers the requests about orders: listing, tracking, details, previews of a change, and the
 * changes themselves. Most routes take the order number from the path, look it up with findOrder
 * among the caller's own orders, and hand the order to a function that builds the answer. Two
 * tables, one for reads and one for changes, choose that function by the second part of the path.
 * Changes are written into the order that was found, and only after checkChangeable has let them
 * through.
 */
import type { CancellableItems, CancelledItems, OrderUpdateDetailsData } from "../../src/orders/OrderData";
import { listOf } from "../addresses/book";
import { dayOf } from "../catalog/times";
import { localDay } from "../clock";
import { cancelDailyItems, cancellableDailyItems } from "../grocery/first/cancel";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import {
  badRequest,
  type Call,
  type Handler,
  isRecord,
  json,
  notFound,
  type Routes,
  readFields,
} from "../http";
import { refundPreference } from "../preferences";
import { itemOf, shipmentOf } from "./answers";
import { cancel, checkChangeable, isPaidFor, readReason, reasonsFor } from "./cancellation";
import { detailsAnswer } from "./details";
import { invoiceToken } from "./invoice";
import { listAnswer } from "./list";
import {
  activeItems,
  day,
  dueOf,
  findOrder,
  isCancelled,
  isChangeable,
  type Order,
  ordersOf,
  parcelsOf,
  stageOf,
} from "./record";
import { findShipment } from "./shipments";
import { shownAddress } from "./shownAddress";
import { summaryAnswer } from "./summary";
import { trackingAnswer } from "./tracking";

export { newOrderNumber, type Order, type OrderRequest, placeOrder } from "./record";

/** The days that an order can be moved to. */
const datesFor = (call: Call) =>
  [1, 2, 3, 4, 5, 6].map((days) => {
    // Counting starts at 1, so the current day is never offered. Both the date and its text come
    // from the same moment, and localDay takes the country: at 22:00 UTC on December 23 it can be
    // the 24th there, and the first date is then the 25th.
    const time = Date.now() + days * day;
    return { date: localDay(call.country, time), text: dayOf(time, call) };
  });

/**
 * The value has to equal one of the dates offered right now, which also rules out other types and
 * malformed text before Date.parse sees them. "2026-12-25" becomes 08:00 UTC on that day. A date
 * offered before midnight may be refused after it, since the list is worked out again.
 */
function readDate(value: unknown, call: Call): number {
  if (!datesFor(call).some(({ date }) => date === value)) throw badRequest();
  return Date.parse(`${value}T08:00:00Z`);
}

/**
 * The caller says how to recognise the address, because the preview knows it by addressKey and the
 * change itself by id. Only the customer's own book is searched, and a missing book counts as a
 * missing address.
 */
function readAddress(call: Call, isIt: (address: { id?: string | number; addressKey?: string }) => boolean) {
  const address = listOf(call).data?.find(isIt);
  if (!address) throw notFound();
  return address;
}

/** What a change would do, for the customer to confirm. */
const preview = (order: Order, call: Call, due: number, address?: Order["address"]) => {
  // The new address goes into a copy of the order, so that a preview leaves the stored one as it
  // was.
  const answer: OrderUpdateDetailsData = {
    shippingAddress: address && shownAddress({ ...order, address }, call),
    itemGroups: [
      {
        text: { en: `Arriving ${dayOf(due, call)}`, ar: `يصل ${dayOf(due, call)}` }[call.language],
        items: activeItems(order).map((item) => itemOf(item, order, call)),
      },
    ],
  };
  return json(answer);
};

/** Tells the app to look at something else. Without a Location header it is the app that decides. */
const redirect = (type: string, order: Order) =>
  json(
    { data: { redirect_type: type, order_nr: order.nr, shipment_nr: shipmentOf(order), item_nr: null } },
    302,
  );

const bySubject: Record<string, (order: Order, call: Call) => ReturnType<typeof json>> = {
  "": (order, call) => json(detailsAnswer(order, call)),
  "invoice-token": (order) => json({ invoice_token: invoiceToken(order) }),
  // Checked here too, so that no dates are offered for an order that reschedule_order would
  // refuse.
  reschedule_dates: (order, call) => {
    checkChangeable(order);
    return json({ dates: datesFor(call) });
  },
};

/**
 * These return plain data, which the POST route wraps, whereas the functions in bySubject return
 * finished answers. Input is read and checked before the order is touched, so a refused request
 * leaves no half-made change.
 */
const onOrder: Record<string, (order: Order, call: Call) => unknown> = {
  shipping_preferences: (order, call) => {
    const { code, isSelected } = readFields(call);
    if (code !== "CONTACTLESS_DELIVERY" || typeof isSelected !== "boolean") throw badRequest();
    checkChangeable(order);
    order.leaveAtDoor = isSelected;
    return detailsAnswer(order, call);
  },
  // Both due and begun move to 08:00 UTC of the chosen day. Until then the time since begun is
  // negative, stageOf falls back to "processing", and the order can be changed or moved again. One
  // shared due also makes parcelsOf see a single parcel. Delivery follows 20 minutes after begun,
  // at 08:20.
  reschedule_order: (order, call) => {
    const due = readDate(readFields(call).scheduledDate, call);
    checkChangeable(order);
    // All of it comes together then.
    order.items = order.items.map((item) => ({ ...item, due }));
    // It is packed anew on the morning of that day.
    order.begun = due;
    return {};
  },
  cancel_shipment: (order, call) => {
    const { shipmentNr } = readFields(call);
    // The order itself comes first, so its own shipment number selects all of its items; the
    // number of a parcel selects only those in it.
    const parcel = [order, ...parcelsOf(order)].find((one) => shipmentOf(one) === shipmentNr);
    if (!parcel) throw badRequest();
    checkChangeable(order);
    // A parcel from parcelsOf is a separate object with its own item list. The cancellation
    // therefore goes to the whole order, and the parcel only tells which item numbers are meant.
    cancel(call, order, "mind", (nr) => parcel.items.some((item) => item.nr === nr));
    return detailsAnswer(order, call);
  },
};

/** "N123/reschedule_dates": the order, what is asked about it, and more. */
const withOrder =
  (answer: (order: Order, call: Call, subject: string, value: string) => ReturnType<Handler>): Handler =>
  (call) => {
    // "N123/reschedule_order/2026-12-25" gives the number, the subject and the value; parts that
    // are absent become empty text.
    const [nr = "", subject = "", value = ""] = call.rest.split("/");
    return answer(findOrder(call, nr), call, subject, value);
  };

export const routes: Routes = {
  "GET /_svc/order/api/v2/orders": (call) => json(listAnswer(ordersOf(call), call.query.get("year"), call)),

  "GET /_svc/order/api/v2/track/order/*": (call) => {
    const order = findOrder(call, call.rest);
    // stageOf goes by time alone, so a cancelled order reaches "delivered" as well. Without the
    // second condition it would be redirected as if it had arrived.
    if (stageOf(order) === "delivered" && !isCancelled(order)) return redirect("shipment_redirect", order);
    return json(trackingAnswer(order, call));
  },
  "GET /_svc/order/api/v2/track/shipment/*": (call) =>
    json(trackingAnswer(findShipment(call, call.rest), call, { isShipment: true })),
  "GET /_svc/order/api/v2/track/item/*": (call) => {
    // Item numbers are the order's number, a hyphen and a position: "N123-2" leads to order
    // "N123", where the full number is then looked up.
    const order = findOrder(call, call.rest.split("-")[0] ?? "");
    const item = order.items.find(({ nr }) => nr === call.rest);
    if (!item) throw notFound();
    return json(trackingAnswer(order, call, { item }));
  },

  "GET /_svc/order/api/order/*": withOrder((order, call, subject) => {
    // The subject comes from the path. Object.hasOwn keeps inherited names such as "constructor"
    // from being taken for an entry.
    const answer = Object.hasOwn(bySubject, subject) ? bySubject[subject] : undefined;
    if (!answer) throw notFound();
    return answer(order, call);
  }),
  "POST /_svc/order/api/order/*": withOrder((order, call, subject) => {
    const answer = Object.hasOwn(onOrder, subject) ? onOrder[subject] : undefined;
    if (!answer) throw notFound();
    return json(answer(order, call));
  }),

  "GET /_svc/order/api/v2/order/*": withOrder((order, call, subject, value) => {
    if (!subject) return json(summaryAnswer(order, call));
    if (subject === "reschedule_order") {
      checkChangeable(order);
      // Nothing is stored here; the date is only checked and shown. The POST with the same subject
      // makes the change.
      return preview(order, call, readDate(value, call));
    }
    if (subject === "update_address") {
      checkChangeable(order);
      const address = readAddress(call, ({ addressKey }) => addressKey === value);
      // A new address leaves the promised day alone, so the latest due among the items is shown.
      return preview(order, call, dueOf(order), address);
    }
    throw notFound();
  }),
  "PUT /_svc/customer-v1/customer/orders/*": withOrder((order, call) => {
    const { idAddress } = readFields(call);
    const address = readAddress(call, ({ id }) => String(id) === String(idAddress));
    checkChangeable(order);
    // shownAddress looks this id up in the book again, and uses the object kept here only when the
    // entry is gone.
    order.address = address;
    return json({});
  }),

  "GET /_svc/order/order_items/cancellable/*": (call) => {
    if (isFirstGeneration(call)) return json(cancellableDailyItems(call));
    const order = findOrder(call, call.rest);
    // Presents come for as long as anything else does.
    const items = isChangeable(order) ? activeItems(order).filter(({ price }) => price > 0) : [];
    // An order that can no longer be changed gets an empty list instead of an error.
    const answer: CancellableItems = {
      items: items.map((item) => itemOf(item, order, call)),
      reasons: reasonsFor(call),
      refundPref: isPaidFor(order) ? refundPreference(call) : undefined,
    };
    return json(answer);
  },
  /** Some may have left the warehouse since the customer chose them. */
  "POST /_svc/order/order_items/cancel": (call) => {
    if (isFirstGeneration(call)) return json(cancelDailyItems(call));
    const { items } = readFields(call);
    if (!Array.isArray(items) || items.length === 0 || !items.every(isRecord)) throw badRequest();
    // All orders, items and reasons are looked up before the first cancellation, so one unknown
    // item number refuses the request with nothing cancelled.
    const wanted = items.map(({ itemNr, reasonCode }) => {
      const order = findOrder(call, String(itemNr).split("-")[0] ?? "");
      const item = order.items.find(({ nr }) => nr === itemNr);
      if (!item) throw notFound();
      return { order, item, reason: readReason(reasonCode) };
    });
    const answer: Required<CancelledItems> = { itemsCancelled: [], itemsNotCancelled: [] };
    // An item that is already cancelled counts as a success, so a repeated request gets the same
    // answer even after the order has left.
    const cancelled = wanted.filter(({ order, item }) => isChangeable(order) || item.cancelled);
    // One call per item, because the items may belong to different orders and carry different
    // reasons.
    for (const { order, item, reason } of cancelled) cancel(call, order, reason, (nr) => nr === item.nr);
    const records = (list: typeof wanted) => list.map(({ order, item }) => itemOf(item, order, call));
    answer.itemsCancelled = records(cancelled);
    // The comparison is by object: both lists hold the same entries of wanted, so each requested
    // item lands in exactly one of them.
    answer.itemsNotCancelled = records(wanted.filter((one) => !cancelled.includes(one)));
    return json(answer);
  },
};
