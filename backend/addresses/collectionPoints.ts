import type { CollectionPointData } from "../../src/address/AddressService";
import { chance } from "../catalog/chance";
import { describePlace, kilometresBetween, type Position, placesIn, toServer } from "../geography";
import { cornerNear } from "../geography/town";
import { isAtSea, positionOf, worldOf } from "../geography/world";
import { pictures } from "../pictures/addresses";
import type { Country, Language, Words } from "../words";

const kinds = ["locker", "pickup_point"] as const;
const perDistrict = 5;

const hours: Record<(typeof kinds)[number], Words> = {
  locker: { en: "Open day and night", ar: "مفتوح ليلًا ونهارًا" },
  pickup_point: { en: "Every day from 9 am to 10 pm", ar: "يوميًا من 9 صباحًا إلى 10 مساءً" },
};

/** Lockers and shops that keep parcels, some around the middle of each district. */
export function collectionPointsIn(
  country: Country,
  language: Language,
  from?: Position,
): CollectionPointData[] {
  return placesIn(country)
    .flatMap((place) =>
      Array.from({ length: perDistrict }, (_, index) => {
        const code = `${country}-${place.name.en.replaceAll(" ", "")}-${place.city}${index}`;
        const angle = (index + chance(code) * 0.6) * ((2 * Math.PI) / perDistrict);
        const away = 0.002 + 0.006 * chance(`${code} away`);
        const at = (distance: number) =>
          cornerNear(
            worldOf({
              latitude: place.latitude + distance * Math.sin(angle),
              longitude: place.longitude + distance * Math.cos(angle),
            }),
          );
        const position = positionOf(isAtSea(at(away)) ? at(-away / 2) : at(away));
        const kind = kinds[index % 2] ?? "locker";
        return {
          collectionPointCode: code,
          collectionType: kind,
          ...toServer(position),
          ...describePlace(place, language),
          hours: hours[kind][language],
          thumbnail: pictures.map(position),
          distance_in_km: from ? kilometresBetween(from, position) : undefined,
        };
      }),
    )
    .toSorted((one, other) => (one.distance_in_km ?? 0) - (other.distance_in_km ?? 0));
}

export const findCollectionPoint = (country: Country, language: Language, code: unknown) =>
  collectionPointsIn(country, language).find((point) => point.collectionPointCode === code);
