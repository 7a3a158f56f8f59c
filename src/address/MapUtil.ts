import { Linking, Platform } from "react-native";
import { names } from "../store/names";

/** From degrees to the scale in which the server gives and takes positions. */
const LOCATION_FACTOR = 10_000_000;
const FAR_METRES = 500;
const EARTH_RADIUS_METRES = 6_371_000;

/** In degrees, or in the server's scale where a function says so. */
export interface LatLng {
  lat: number;
  lng: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

const span = (degrees: number) => ({ latitudeDelta: degrees, longitudeDelta: degrees });

const country = (latitude: number, longitude: number, degrees: number) => ({
  location: { latitude, longitude },
  locationDelta: span(degrees),
});

/** The least and the greatest of the positions, by axis. */
function edgesOf(positions: readonly LatLng[]) {
  const [lats, lngs] = [positions.map(({ lat }) => lat), positions.map(({ lng }) => lng)];
  return {
    south: Math.min(...lats),
    north: Math.max(...lats),
    west: Math.min(...lngs),
    east: Math.max(...lngs),
  };
}

export const MapUtil = {
  LOCATION_FACTOR,
  LOCATION_STATES: names("DEFAULT", "LOADING", "SUCCESS", "ERROR", "PERMISSION_DENIED"),
  /** What a map shows of each country while no position is known: the streets of its largest city. */
  LOCATION_DATA: Object.freeze({
    AE: country(25.1972, 55.2744, 0.3),
    SA: country(24.7136, 46.6753, 0.3),
    EG: country(30.0444, 31.2357, 0.3),
  }) as Readonly<Record<string, ReturnType<typeof country> | undefined>>,
  ZOOMED_IN_DELTA: Object.freeze(span(0.005)),
  ZOOMED_OUT_DELTA: Object.freeze(span(0.12)),

  /** From the server's scale to degrees; nothing without a position. */
  getFormattedLocation({
    latitude,
    longitude,
  }: {
    latitude?: number | null;
    longitude?: number | null;
  } = {}) {
    if (!latitude || !longitude) return undefined;
    return { latitude: latitude / LOCATION_FACTOR, longitude: longitude / LOCATION_FACTOR };
  },

  /** The same for the positions of an order that is on its way. Those of a meal come in degrees already. */
  formatLocation(location?: Partial<LatLng> | null): LatLng | undefined {
    if (!location?.lat || !location.lng) return undefined;
    const { lat, lng } = location;
    const scale = Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? 1 : LOCATION_FACTOR;
    return { lat: lat / scale, lng: lng / scale };
  },

  centerOfGeographicCoordinates(positions: readonly LatLng[]): LatLng {
    const { south, north, west, east } = edgesOf(positions);
    return { lat: (south + north) / 2, lng: (west + east) / 2 };
  },

  /** The spans of a region around that centre which shows all positions, with room around them. */
  distanceDelta(positions: readonly LatLng[]): LatLng {
    const { south, north, west, east } = edgesOf(positions);
    const least = MapUtil.ZOOMED_IN_DELTA.latitudeDelta;
    return { lat: Math.max((north - south) * 1.5, least), lng: Math.max((east - west) * 1.5, least) };
  },

  /** The address is in the server's scale, the device's position in degrees. */
  isFarFromSelectedAddress(address: { lat?: number; lng?: number }, device: LatLng): boolean {
    const place = MapUtil.formatLocation(address);
    if (!place) return false;
    const halfChord =
      Math.sin(radians(device.lat - place.lat) / 2) ** 2 +
      Math.cos(radians(place.lat)) *
        Math.cos(radians(device.lat)) *
        Math.sin(radians(device.lng - place.lng) / 2) ** 2;
    return 2 * EARTH_RADIUS_METRES * Math.asin(Math.sqrt(halfChord)) > FAR_METRES;
  },

  /** Opens the device's own map there. */
  openMap({ lat, lng }: LatLng, name: string): Promise<unknown> {
    const label = encodeURIComponent(name);
    return Linking.openURL(
      Platform.OS === "android"
        ? `geo:${lat},${lng}?q=${lat},${lng}(${label})`
        : `https://maps.apple.com/?ll=${lat},${lng}&q=${label}`,
    );
  },
};
