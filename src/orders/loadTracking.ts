import { isRecord } from "../utils/isRecord";
import type { OrderTrackingData } from "./OrderData";
import { OrderService } from "./OrderService";

/** What is tracked: the item if there is one, else the shipment, else the order. */
export interface Tracked {
  orderNumber?: string;
  shipmentNumber?: string;
  itemNumber?: string;
}

export type Tracking = { order: OrderTrackingData } | { leaveFor: string };

const mostRedirects = 5;

const ask = ({ orderNumber = "", shipmentNumber, itemNumber }: Tracked) => {
  if (itemNumber) return OrderService.getItemTrackingDetails(itemNumber);
  if (shipmentNumber) return OrderService.getShipmentTrackingDetails(shipmentNumber);
  return OrderService.getOrderTrackingDetails(orderNumber);
};

/** The record of a redirect, under `data` or by itself. Without one the answer is a mere failure. */
function redirectIn(failure: unknown): Record<string, unknown> | undefined {
  const { response } = failure as { response?: { status?: number; data?: unknown } };
  if (response?.status !== 302 || !isRecord(response.data)) return undefined;
  const { data = response.data } = response.data;
  return isRecord(data) && data.redirect_type ? data : undefined;
}

const numberIn = (value: unknown) => (value ? String(value) : undefined);

/** Asks where an order stands, and follows the server to the shipment or item that it is about by now. */
export async function loadTracking(tracked: Tracked, redirects = 0): Promise<Tracking> {
  try {
    const { data: order } = await ask(tracked);
    // What is said of a shipment or an item may leave out the order that it belongs to.
    const isNumbered = !isRecord(order) || order.orderNr || !tracked.orderNumber;
    return { order: isNumbered ? order : { ...order, orderNr: tracked.orderNumber } };
  } catch (failure) {
    const redirect = redirectIn(failure);
    if (!redirect || redirects >= mostRedirects) throw failure;
    if (redirect.redirect_type !== "shipment_redirect") return { leaveFor: String(redirect.redirect_type) };
    const { order_nr, shipment_nr, item_nr } = redirect;
    const next = {
      orderNumber: numberIn(order_nr) ?? tracked.orderNumber,
      shipmentNumber: numberIn(shipment_nr),
      itemNumber: numberIn(item_nr),
    };
    return loadTracking(next, redirects + 1);
  }
}
