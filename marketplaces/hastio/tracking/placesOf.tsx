/*
 * Turns the tracking of an order into markers for the map: the destination first, then the rider.
 * The order's status plays no part; a marker depends on its location alone, and missing tracking
 * gives an empty list.
 */
import { MapUtil } from "../../../src/address/MapUtil";
import type { MapPlace } from "../../../src/delivery/DeliveryMap";
import { I18n } from "../../../src/i18n/I18n";
import type { HTTrackOrderData } from "../orders/HTOrderData";
import { Icons } from "../theme/Icons";

/** Where an order goes and, once it is on the road, where it is. */
export function placesOf({ address, rider }: HTTrackOrderData = {}): MapPlace[] {
  // Gives a list of one marker or none, so the caller can spread it without checking for gaps.
  const place = (id: string, location: Parameters<typeof MapUtil.formatLocation>[0], title: string) => {
    const at = MapUtil.formatLocation(location);
    return at ? [{ id, at, title, icon: id === "rider" ? Icons.driver() : Icons.destinationMarker() }] : [];
  };
  return [
    ...place("destination", address?.location, I18n.t("ht_basket_deliver_to")),
    ...place("rider", rider?.location, rider?.name ?? ""),
  ];
}
