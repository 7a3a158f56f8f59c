import { countries } from "../countries";
import type { Country, Language } from "../words";
import { type Place, places } from "./places";

/** Positions travel as whole numbers: degrees times this factor. */
const locationFactor = 10_000_000;

/** In degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** As it travels. */
export interface ServerPosition {
  lat: number;
  lng: number;
}

export const toDegrees = ({ lat, lng }: ServerPosition): Position => ({
  latitude: lat / locationFactor,
  longitude: lng / locationFactor,
});

export const toServer = ({ latitude, longitude }: Position): ServerPosition => ({
  lat: Math.round(latitude * locationFactor),
  lng: Math.round(longitude * locationFactor),
});

const kilometresPerDegree = 111.2;

export function kilometresBetween(one: Position, other: Position): number {
  const shrink = Math.cos((one.latitude * Math.PI) / 180);
  return (
    Math.hypot(one.latitude - other.latitude, (one.longitude - other.longitude) * shrink) *
    kilometresPerDegree
  );
}

export const placesIn = (country: Country): Place[] => places.filter((place) => place.country === country);

/** The district around a position, with the way to its middle. */
export function nearestPlace(country: Country, position: Position): { place: Place; kilometres: number } {
  const [first, ...others] = placesIn(country).map((place) => ({
    place,
    kilometres: kilometresBetween(position, place),
  }));
  if (!first) throw new Error(`No place in ${country}`);
  return others.reduce((best, one) => (one.kilometres < best.kilometres ? one : best), first);
}

/** How the app is told of a place. */
export const describePlace = ({ country, city, name }: Place, language: Language) => ({
  area: name[language],
  // The settings name the cities by the same ids.
  city: { id: city + 1, name: countries[country].cities[city]?.[language] ?? "" },
});

const between = (part: number) => Math.min(1, Math.max(0, part));

/** Where somebody is who has done a part of a way: first along one street, then round the corner. */
export const onTheWay = (from: Position, to: Position, done: number): Position => ({
  latitude: to.latitude + (from.latitude - to.latitude) * between(2 - 2 * done),
  longitude: to.longitude + (from.longitude - to.longitude) * between(1 - 2 * done),
});
