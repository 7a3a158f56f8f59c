/*
 * Turns a place on the map into the query for collection points, and the server's answer into the
 * list to show. Saved addresses are first indexed by code, then matched against the answer, so
 * that a customer's own points can lead the list. Positions cross between degrees and the server's
 * scale here: the query multiplies, and the check against the visible bounds divides. Nothing here
 * keeps state.
 */
import type { MapPoint, MapRegion } from "../../../platform";
import { AddressTypes } from "../../marketplace/AddressTypes";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import type { AddressData } from "../AddressData";
import type { CollectionPointData, CollectionPointsResponse } from "../AddressService";
import { MapUtil } from "../MapUtil";

export interface NearbyPoint extends CollectionPointData {
  /** The customer's own entry for this point. */
  savedAddress?: AddressData;
}

/**
 * Keyed by collection point code. If two addresses have the same code, the later one wins.
 */
export type SavedPoints = ReadonlyMap<string, AddressData>;

const USUAL_COUNT = 10;

export interface SearchedPlace extends MapPoint {
  /** What the map shows around it, once that is known. */
  span?: Pick<MapRegion, "latitudeDelta" | "longitudeDelta">;
}

interface SearchOptions {
  isCollectionPointSelection?: boolean;
  collectionPointFilter?: string;
}

/** Positions are sent as whole numbers; what is not known is left out. */
export function getPointsQuery(place: SearchedPlace | undefined, options: SearchOptions): string {
  if (!place) return "";
  // Undefined stays undefined, so that the filter below can drop it instead of sending "NaN".
  const scaled = (degrees?: number) =>
    degrees === undefined ? undefined : Math.round(degrees * MapUtil.LOCATION_FACTOR);
  const parameters = {
    lat: scaled(place.latitude),
    lng: scaled(place.longitude),
    lat_delta: scaled(place.span?.latitudeDelta),
    lng_delta: scaled(place.span?.longitudeDelta),
    is_cp_selection: options.isCollectionPointSelection,
    collection_type_filter_out: options.collectionPointFilter,
  };
  // A false or an empty text is still sent; just undefined is left out.
  const given = Object.entries(parameters).filter(([, value]) => value !== undefined);
  return `?${given.map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`).join("&")}`;
}

/** By their codes. */
export const getCustomerCollectionPointsMap = (addresses: readonly AddressData[]): SavedPoints =>
  new Map(
    addresses.flatMap((address) =>
      address.type === AddressTypes.COLLECTION && address.collectionPointCode
        ? [[address.collectionPointCode, address]]
        : [],
    ),
  );

/** Saved points that are near come first; those that are far don't come at all. */
export function getOrderedCollectionPoints(
  answer: CollectionPointsResponse,
  saved: SavedPoints,
): NearbyPoint[] {
  // Without its place a point can't be drawn.
  const all = present(answer.allCollectionPoints).filter(({ lat, lng }) => lat && lng);
  const near = toAmount(answer.thresholdUserToCpDistance);
  const count = amountOf(answer.thresholdCpCount);
  // Without saved points or a distance limit (zero counts as none) the server's order stands, and
  // no entry gets a savedAddress. A count of zero means the usual ten here.
  if (saved.size === 0 || !near) return all.slice(0, count || USUAL_COUNT);
  // A saved point whose distance isn't known counts as infinitely far and is dropped.
  const own = all.flatMap((point) => {
    const savedAddress = saved.get(point.collectionPointCode);
    return savedAddress && (toAmount(point.distance_in_km) ?? Infinity) <= near
      ? [{ ...point, savedAddress }]
      : [];
  });
  const others = all.filter(({ collectionPointCode }) => !saved.has(collectionPointCode));
  // The count doesn't cut the customer's own points: with 3 of them and a count of 1, all 3 stay.
  // Math.max is needed because slice(0, -2) would let in all but the last two of the others.
  return [...own, ...others.slice(0, Math.max(0, count - own.length))];
}

export interface Boundaries {
  northEast: MapPoint;
  southWest: MapPoint;
}

export function isCollectionPointInView(
  { lat, lng }: Pick<CollectionPointData, "lat" | "lng">,
  { northEast, southWest }: Boundaries,
): boolean {
  const place = MapUtil.getFormattedLocation({ latitude: lat, longitude: lng });
  return (
    !!place &&
    place.latitude >= southWest.latitude &&
    place.latitude <= northEast.latitude &&
    place.longitude >= southWest.longitude &&
    place.longitude <= northEast.longitude
  );
}
