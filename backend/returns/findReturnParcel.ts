/*
 * Turns the return whose parcel number equals the rest of the call's path into shipment data. No
 * progress is stored for the parcel: its track and whether its address may change follow from the
 * return's state and the time since it was filed.
 */
import type { ShipmentData } from "../../src/orders/ShipmentData";
import { ShipmentStatuses } from "../../src/store/statuses";
import type { Call } from "../http";
import { itemOf } from "../orders/answers";
import { addressLine } from "../orders/shownAddress";
import { parcelOf } from "./answers";
import { addressNow, hasReached, isAtHome, type ReturnStage, returnsOf, timeOf } from "./record";
import { places } from "./words";

/**
 * The track keeps this order. hasReached wants an approved return, so a cancelled or declined one
 * has an empty track; seven minutes after filing, an approved one shows the first two events.
 */
const events: readonly [ReturnStage, string, keyof typeof places][] = [
  ["arranged", ShipmentStatuses.READY, "home"],
  ["picked_up", ShipmentStatuses.IN_TRANSIT, "home"],
  ["refunded", ShipmentStatuses.RECEIVED_AT_FACILITY, "centre"],
];

/** The parcel that brings a return back, if the call asks for one. */
export function findReturnParcel(call: Call): ShipmentData | undefined {
  const one = returnsOf(call).find((known) => parcelOf(known) === call.rest);
  if (!one) return undefined;
  const address = addressNow(one, call);
  return {
    shipmentNr: parcelOf(one),
    orderNr: one.order.nr,
    address: { ...address, address: addressLine(address, call) },
    isAllowAddressChange: isAtHome(one),
    rtcRequestNr: one.requestNr,
    currentShipment: [itemOf(one.item, one.order, call)],
    track: events
      .filter(([stage]) => hasReached(one, stage))
      .map(([stage, status, place]) => ({
        status,
        location: places[place][call.language],
        timestamp: new Date(timeOf(one, stage)).toISOString(),
      })),
  };
}
