/*
 * Loads collection points for the address's coordinates and starts over when these, or the right
 * to the offer, change.
 */
import { useEffect, useState } from "react";
import type { AddressData } from "../../address/AddressData";
import { AddressService, type CollectionPointData } from "../../address/AddressService";
import { FormUtils } from "../../kit/FormUtils";
import { present } from "../../utils/present";

/** Where the customer could collect the order instead. None for who collects it already, and for gifts. */
export function useNearbyPoints(address: AddressData, isTradeIn: boolean): readonly CollectionPointData[] {
  const { lat, lng, collectionType, type } = address;
  // Compared with null rather than tested for truth, so a latitude of 0 still counts.
  const isOffered = !isTradeIn && !collectionType && type !== FormUtils.TYPE_GIFT && lat != null;
  const [points, setPoints] = useState<readonly CollectionPointData[]>([]);
  useEffect(() => {
    // Points of the previous address vanish at once, before the new answer arrives.
    setPoints([]);
    if (!isOffered) return;
    let isLatest = true;
    // A failed request is swallowed and leaves the list empty.
    AddressService.getCollectionPoints(`?lat=${lat}&lng=${lng}`).then(
      ({ data }) => isLatest && setPoints(present(data?.rows)),
      () => undefined,
    );
    return () => {
      // A late answer for an earlier address is ignored after this.
      isLatest = false;
    };
  }, [isOffered, lat, lng]);
  return points;
}
