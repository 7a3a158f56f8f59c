/*
 * Turns a shipment's status code into translated text, by way of a table from codes to text keys.
 */
import { I18n } from "../i18n/I18n";
import { ShipmentStatuses } from "../store/statuses";

const names: Readonly<Record<string, string>> = {
  [ShipmentStatuses.DELIVERED]: "package_delivered",
  [ShipmentStatuses.ARRIVED_AT_FACILITY]: "package_arrived_at_facility",
  [ShipmentStatuses.ARRIVED_AT_FDC]: "package_arrived_at_final_delivery_centre",
  [ShipmentStatuses.RECEIVED_AT_FACILITY]: "package_received_at_facility",
  [ShipmentStatuses.RECEIVED_AT_FDC]: "package_received_at_final_delivery_centre",
  [ShipmentStatuses.IN_TRANSIT]: "in_transit",
  [ShipmentStatuses.READY]: "package_ready",
  [ShipmentStatuses.OFD]: "out_for_delivery",
};

/** What a carrier's code means; a code that we don't know as it is. */
export function getShipmentStatusText(status = ""): string {
  // The table is asked for its own keys only: a status such as "toString" would otherwise find a
  // function of the prototype, and that would go to I18n as a key.
  const name = Object.hasOwn(names, status) && names[status];
  return name ? I18n.t(name) : status;
}
