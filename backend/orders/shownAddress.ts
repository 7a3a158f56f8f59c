/*
 * Prepares an order's address for display, joining the name and the address line and adding the
 * details of a collection point where the address has one.
 */
import type { AddressData } from "../../src/address/AddressData";
import type { ShownAddress } from "../../src/address/ShippingAddress";
import type { PickupDetails } from "../../src/orders/OrderData";
import { listOf } from "../addresses/book";
import { findCollectionPoint } from "../addresses/collectionPoints";
import { countries } from "../countries";
import type { Call } from "../http";
import type { Order } from "./record";

/**
 * Repeated and empty parts are dropped: street "Marina", area "Marina" and city "Dubai" give
 * "Marina, Dubai".
 */
export const addressLine = ({ streetAddress, area, city }: AddressData, { language }: Call): string =>
  [...new Set([streetAddress, area, city?.name])].filter(Boolean).join(language === "ar" ? "، " : ", ");

/** Where an order goes, as its pages show it: as it is in the customer's book by now, or was before it left it. */
export function shownAddress(order: Order, call: Call): ShownAddress & { collectionPoint?: PickupDetails } {
  // Matching by id lets later edits in the book show up on existing orders.
  const address = listOf(call).data?.find(({ id }) => id === order.address.id) ?? order.address;
  const { firstName, lastName, collectionPointCode } = address;
  // Without a code this stays falsy, and the spread below adds no collectionPoint.
  const point = collectionPointCode && findCollectionPoint(call.country, call.language, collectionPointCode);
  return {
    ...address,
    name: [firstName, lastName].filter(Boolean).join(" "),
    address: addressLine(address, call),
    ...(point && {
      collectionPoint: { hours: point.hours, phoneNumber: countries[call.country].storeNumber },
    }),
  };
}
