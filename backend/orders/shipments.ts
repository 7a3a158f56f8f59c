/*
 * Answers where a shipment is. A return parcel is tried first; otherwise the number leads to an
 * order or one of its parcels. The track is not stored but worked out on each request, from the
 * time at which the order began its stages.
 */
import type { ShipmentData, ShipmentEvent } from "../../src/orders/ShipmentData";
import { ShipmentStatuses } from "../../src/store/statuses";
import { nearestPlace, toDegrees } from "../geography";
import { type Call, json, notFound, type Routes } from "../http";
import { findReturnParcel } from "../returns/findReturnParcel";
import { shipmentOf } from "./answers";
import { findOrder, isCancelled, type Order, parcelsOf, reachedAt, type Stage } from "./record";
import { shownAddress } from "./shownAddress";

/** A parcel has its order's number, and one of its own where there are several. */
export function findShipment(call: Call, number: string): Order {
  // The first character is replaced by the N of order numbers and the part after a hyphen is
  // dropped, so a number ending in "12345678-2" leads to N12345678. Once delivered, an order is no
  // longer divided, and a parcel's number then falls back to the whole order.
  const order = findOrder(call, `N${number.slice(1).split("-")[0]}`);
  return parcelsOf(order).find((parcel) => shipmentOf(parcel) === number) ?? order;
}

/** What the carrier writes down at each stage of the way. */
const events: readonly [Stage, string, "warehouse" | "area" | undefined][] = [
  ["packed", ShipmentStatuses.READY, "warehouse"],
  ["dispatched", ShipmentStatuses.IN_TRANSIT, "warehouse"],
  ["out_for_delivery", ShipmentStatuses.ARRIVED_AT_FDC, "area"],
  ["out_for_delivery", ShipmentStatuses.OFD, "area"],
  ["delivered", ShipmentStatuses.DELIVERED, undefined],
];

/**
 * Only stages already reached are listed, in the order of the table. Ten minutes after begun these
 * are "packed" (5) and "dispatched" (9).
 */
function trackOf(order: Order, call: Call): ShipmentEvent[] {
  const { lat = 0, lng = 0 } = order.address;
  const { place } = nearestPlace(call.country, toDegrees({ lat, lng }));
  const places = {
    warehouse: { en: "Our warehouse", ar: "مستودعنا" }[call.language],
    area: place.name[call.language],
  };
  return events
    .filter(([stage]) => reachedAt(order, stage) <= Date.now())
    .map(([stage, status, where]) => ({
      status,
      location: where && places[where],
      timestamp: new Date(reachedAt(order, stage)).toISOString(),
    }));
}

export const routes: Routes = {
  "GET /_svc/customer-v1/customer/shipments/*": (call) => {
    const parcel = findReturnParcel(call);
    if (parcel) return json(parcel);
    const order = findShipment(call, call.rest);
    const track = trackOf(order, call);
    const [shipped] = track;
    // Before the fifth minute the track is empty and there is no shipment to show. Cancellation
    // needs its own check, because the track follows time alone.
    if (!shipped || isCancelled(order)) throw notFound();
    const answer: ShipmentData = {
      orderNr: order.nr,
      shipmentNr: shipmentOf(order),
      shippedAt: shipped.timestamp,
      address: shownAddress(order, call),
      track,
    };
    return json(answer);
  },
};
