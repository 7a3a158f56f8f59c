import { names } from "../store/names";

/** From degrees to the scale in which the server gives and takes positions. */
const LOCATION_FACTOR = 10_000_000;
const FAR_METRES = 500;
const EARTH_RADIUS_METRES = 6_371_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const MapUtil = {
  LOCATION_FACTOR,
  LOCATION_STATES: names("PERMISSION_DENIED", "ERROR"),

  /** The address is in the server's scale, the device's position in degrees. */
  isFarFromSelectedAddress(
    address: { lat?: number; lng?: number },
    device: { lat: number; lng: number },
  ): boolean {
    if (!address.lat || !address.lng) return false;
    const lat = address.lat / LOCATION_FACTOR;
    const lng = address.lng / LOCATION_FACTOR;
    const halfChord =
      Math.sin(radians(device.lat - lat) / 2) ** 2 +
      Math.cos(radians(lat)) * Math.cos(radians(device.lat)) * Math.sin(radians(device.lng - lng) / 2) ** 2;
    return 2 * EARTH_RADIUS_METRES * Math.asin(Math.sqrt(halfChord)) > FAR_METRES;
  },
};
