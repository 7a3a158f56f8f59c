import type { CollectionPointsResponse } from "../../src/address/AddressService";
import { chance } from "../catalog/chance";
import {
  describePlace,
  kilometresBetween,
  nearestPlace,
  placesIn,
  type ServerPosition,
  toDegrees,
  toServer,
} from "../geography";
import { badRequest, type Call, type Fields, json, Refusal, type Routes, readFields } from "../http";
import { perVisitor } from "../visits";
import type { Marketplace } from "../words";
import { collectionPointsIn } from "./collectionPoints";

/** How many kilometres from the middle of a district each marketplace still delivers. */
const reach: Record<Marketplace, number> = {
  zarn: 25,
  money: 25,
  daily: 12,
  food: 10,
  zarninstant: 8,
  rerududire: 8,
};

function positionIn({ lat, lng }: Fields | ServerPosition): ServerPosition {
  if (typeof lat !== "number" || typeof lng !== "number" || !Number.isFinite(lat) || !Number.isFinite(lng)) {
    throw badRequest("That position can't be read.", "تعذّرت قراءة هذا الموقع.");
  }
  return { lat: Math.round(lat), lng: Math.round(lng) };
}

export const isReached = ({ country }: Call, marketplace: Marketplace, position: ServerPosition): boolean =>
  nearestPlace(country, toDegrees(position)).kilometres <= reach[marketplace];

/** The position, if the marketplace delivers there. */
export function deliverable(call: Call, given: Fields | ServerPosition): ServerPosition {
  const position = positionIn(given);
  if (!isReached(call, call.marketplace, position)) {
    throw new Refusal(400, {
      en: "We don't deliver there yet. Please choose a place nearer to a city.",
      ar: "لا نوصّل إلى هناك بعد. يرجى اختيار مكان أقرب إلى المدينة.",
    });
  }
  return position;
}

function areaAt(call: Call, position: ServerPosition) {
  const { place } = nearestPlace(call.country, toDegrees(position));
  return { ...position, ...describePlace(place, call.language) };
}

const answerArea = (call: Call) => json(areaAt(call, deliverable(call, readFields(call))));

const pins = perVisitor(() => new Map<string, ServerPosition>());
const pinKey = ({ country }: Call, marketplace: Marketplace) => `${country} ${marketplace}`;

/** Whether the visitor has set a pin for the marketplace. */
export const hasPin = (call: Call, marketplace: Marketplace): boolean =>
  pins(call).has(pinKey(call, marketplace));

/** Where the visitor shops without an address: at the pin they have set, or in the country's first district. */
export function pinOf(call: Call, marketplace: Marketplace, position?: ServerPosition) {
  const [first] = placesIn(call.country);
  const pin = position ?? pins(call).get(pinKey(call, marketplace)) ?? (first && toServer(first));
  return pin && areaAt(call, pin);
}

/** First letters of Saudi short addresses, with the cities that they stand for. */
const regions: Record<string, number> = { R: 0, J: 1, D: 2, M: 3, N: 4, K: 5, T: 6 };

function shortAddress(code: string): ServerPosition | undefined {
  const city = regions[code[0] ?? ""];
  const districts = placesIn("SA").filter((place) => place.city === city);
  const district = districts[Math.floor(chance(code.slice(0, 4)) * districts.length)];
  if (!district) return undefined;
  const off = (axis: string) => (chance(`${code} ${axis}`) - 0.5) * 0.012;
  return toServer({
    latitude: district.latitude + off("north"),
    longitude: district.longitude + off("east"),
  });
}

export const routes: Routes = {
  "POST /_svc/customer-v1/customer/public-area-serviceable": answerArea,
  "POST /_svc/order/serviceability/get": answerArea,

  "POST /_svc/customer-v1/customer/location": (call) => {
    const position = deliverable(call, readFields(call));
    pins(call).set(pinKey(call, call.marketplace), position);
    return json(areaAt(call, position));
  },

  "GET /_svc/geo-v1/collection-point": ({ country, language, query }) => {
    const [lat, lng] = [Number(query.get("lat") ?? Number.NaN), Number(query.get("lng") ?? Number.NaN)];
    const from = Number.isNaN(lat + lng) ? undefined : toDegrees({ lat, lng });
    const leftOut = (query.get("collection_type_filter_out") ?? "").split(",");
    const near = collectionPointsIn(country, language, from).filter(
      ({ collectionType, distance_in_km = 0 }) => !leftOut.includes(collectionType) && distance_in_km < 20,
    );
    // On a map of the whole city those around the pin would lie on top of each other.
    const apart = (toDegrees({ lat: Number(query.get("lat_delta")), lng: 0 }).latitude * 111) / 12;
    const shown: typeof near = [];
    for (const point of near) {
      const isClear = shown.every((one) => kilometresBetween(toDegrees(one), toDegrees(point)) >= apart);
      if (isClear) shown.push(point);
    }
    return json({
      allCollectionPoints: shown.slice(0, 60),
      thresholdUserToCpDistance: 10,
      thresholdCpCount: 12,
      rows: from ? near.slice(0, 6) : [],
    } satisfies CollectionPointsResponse);
  },

  "POST /_svc/geo-v1/ksa-na/geo_code_by_short_address": (call) => {
    const { shortAddress: code } = readFields(call);
    if (typeof code !== "string" || !/^[a-z]{4}\d{4}$/i.test(code)) throw badRequest();
    const position = shortAddress(code.toUpperCase());
    if (!position) {
      throw new Refusal(404, {
        en: "No place has this short address. Please check its letters.",
        ar: "لا يوجد مكان بهذا العنوان المختصر. يرجى التحقق من حروفه.",
      });
    }
    return json(position);
  },
};
