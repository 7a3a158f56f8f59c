/*
 * Looks up the area and city names for a position and keeps them for drawing, along with whether a
 * lookup is running. Lookups may overlap as the pin moves, so an answer counts only while its
 * lookup is the newest.
 */
import { useState } from "react";
import type { MapPoint } from "../../../platform";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getSelectedAddressCode } from "../../marketplace/requestContext";
import { useNewest } from "../../utils/useNewest";
import { AddressService } from "../AddressService";
import { MapUtil } from "../MapUtil";

const unknown = { title: "", subtitle: "" };

/** From degrees to what the server reads. */
export const toServer = ({ latitude, longitude }: MapPoint) => ({
  lat: latitude * MapUtil.LOCATION_FACTOR,
  lng: longitude * MapUtil.LOCATION_FACTOR,
});

/** The names of the area and the city under the pin. */
export function useArea() {
  const [area, setArea] = useState(unknown);
  const [isLoading, setLoading] = useState(false);
  const begin = useNewest();

  const lookUp = async (place: MapPoint) => {
    Analytics.trackAddress("address_pin_drop");
    const isNewest = begin();
    setLoading(true);
    // A failure becomes undefined, which clears the names below instead of leaving those of the
    // previous place.
    const answer = await AddressService.getAreaFromLocation(toServer(place)).catch(() => undefined);
    // An overtaken lookup leaves before setLoading(false), so loading lasts until the newest one
    // ends.
    if (!isNewest()) return;
    const { area: title = "", city } = answer?.data ?? {};
    setArea(answer ? { title: title ?? "", subtitle: city?.name ?? "" } : unknown);
    setLoading(false);
    if (answer) AnalyticsZAT.track("address_pin_drop", { ar: title, ac: getSelectedAddressCode() });
  };

  return { area, isLoading, lookUp };
}
