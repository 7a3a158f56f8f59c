/*
 * Lays out four collection points around each area of the caller's country by a fixed pattern, so
 * the same codes and places come back each time.
 */
import { countries, locationFactor } from "./countries";
import { json, type Routes } from "./http";

const kinds = ["locker", "pickup_point"] as const;

/** Lockers and shops that keep parcels, some around each area of the country. */
export const routes: Routes = {
  "GET /_svc/geo-v1/collection-point": ({ country, language, query }) => {
    const { areas, city } = countries[country];
    // Without the parameter this is one empty string, which leaves nothing out.
    const leftOut = (query.get("collection_type_filter_out") ?? "").split(",");
    const allCollectionPoints = areas.flatMap(({ name, latitude, longitude }, area) =>
      [0, 1, 2, 3].flatMap((corner) => {
        const kind = kinds[corner % 2] ?? "locker";
        if (leftOut.includes(kind)) return [];
        // In radians. Corners 0 to 3 reach 5.1, short of a full turn of about 6.28, so no two
        // share a place; the area's index turns the whole pattern.
        const angle = area + corner * 1.7;
        return {
          collectionPointCode: `${country}-${area}-${corner}`,
          collectionType: kind,
          lat: Math.round((latitude + 0.012 * Math.sin(angle)) * locationFactor),
          lng: Math.round((longitude + 0.012 * Math.cos(angle)) * locationFactor),
          area: name[language],
          city: { name: city[language] },
          hours: { en: "Open day and night", ar: "مفتوح ليلًا ونهارًا" }[language],
        };
      }),
    );
    return json({ allCollectionPoints, thresholdCpCount: 10 });
  },
};
