import { MapUtil } from "../../../src/address/MapUtil";

/** From the server's scale to degrees; 0 where there is no number. */
export const adjustCoordinate = (value?: number | null): number =>
  Number(value) / MapUtil.LOCATION_FACTOR || 0;
