/*
 * Finds the order that a customer refers to, among her own orders only. The kind of number decides
 * where to look. A kind it doesn't know, or a number that isn't text, is a bad request, while a
 * number without a match is not found.
 */
import { badRequest, type Call, notFound } from "./http";
import { type Order, type OrderedItem, ordersOf } from "./orders/record";

export interface Referred {
  order: Order;
  shipment?: string;
  item?: OrderedItem;
}

/** One of the customer's orders, by its number or by that of its shipment or of an item. */
export function findReferred(call: Call, type: unknown, number: unknown): Referred {
  if (typeof number !== "string") throw badRequest();
  const orders = ordersOf(call);
  if (type === "order") {
    const order = orders.find(({ nr }) => nr === number);
    if (order) return { order };
  } else if (type === "shipment") {
    // The shipment has the order's number with S for the first character: X1234 becomes S1234.
    const order = orders.find(({ nr }) => `S${nr.slice(1)}` === number);
    if (order) return { order, shipment: number };
  } else if (type === "item") {
    for (const order of orders) {
      const item = order.items.find(({ nr }) => nr === number);
      if (item) return { order, shipment: `S${order.nr.slice(1)}`, item };
    }
  } else throw badRequest();
  throw notFound();
}
