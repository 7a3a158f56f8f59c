import type { ShownAddress } from "../address/ShippingAddress";
import type { OrderItemData } from "./OrderItemData";

/** What the carrier did with a parcel. */
export interface ShipmentEvent {
  /** One of `ShipmentStatuses`, or the carrier's own word. */
  status?: string;
  location?: string;
  timestamp?: string;
}

export interface ShipmentData {
  orderNr?: string;
  shipmentNr?: string;
  shippedAt?: string;
  address?: ShownAddress;
  /** The oldest first. */
  track?: readonly ShipmentEvent[];
  /** Of a parcel that goes back to the customer. */
  currentShipment?: readonly OrderItemData[];
  addressChange?: ShownAddress;
  isAllowAddressChange?: boolean;
  rtcRequestNr?: string;
}
