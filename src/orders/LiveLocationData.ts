import type { LatLng } from "../address/MapUtil";

/** Where an express parcel is and where it goes, in the server's scale. */
export interface LiveLocationData {
  rider?: LatLng;
  customer?: LatLng;
}
