/*
 * Checks the pure functions that ask for, order and place collection points, without a map or a
 * server. The fixtures use the server's scale for positions and kilometres for distances. The
 * listing cases run saved addresses through the same two calls as the hook does, so they cover the
 * lookup by code and the ordering together.
 */
import { expect, test } from "vitest";
import type { AddressData } from "../AddressData";
import type { CollectionPointsResponse } from "../AddressService";
import {
  getCustomerCollectionPointsMap,
  getOrderedCollectionPoints,
  getPointsQuery,
  isCollectionPointInView,
} from "./nearbyPoints";

/**
 * At ten million to a degree this is 25.2 north and 55.2 east, the corner on which the test of the
 * edges relies.
 */
const point = (collectionPointCode: string, distance_in_km?: number) => ({
  collectionPointCode,
  collectionType: "locker",
  lat: 252000000,
  lng: 552000000,
  distance_in_km,
});
const some = (count: number) => Array.from({ length: count }, (_, index) => point(`p${index}`, index));
const near: AddressData = { id: 1, type: "collection", collectionPointCode: "near" };
const far: AddressData = { id: 2, type: "collection", collectionPointCode: "far" };
/**
 * With a limit of 3 km and a count of 5, "near" at 1.5 km goes first and "far" at 4 km drops out.
 * The four places left go to a, b, p0 and p1.
 */
const all = [point("a", 1), point("near", 1.5), point("b", 2), point("far", 4), ...some(5)];

// In the case with texts, 9.5 is within 10 as a number, though "9.5" sorts after "10" as a text. A
// count of 2 then leaves room for "a" alone.
test.each<[string, CollectionPointsResponse, AddressData[], string]>([
  ["ten without a count", { allCollectionPoints: some(12) }, [], "p0 p1 p2 p3 p4 p5 p6 p7 p8 p9"],
  ["as many as the server says", { allCollectionPoints: some(12), thresholdCpCount: 3 }, [], "p0 p1 p2"],
  [
    "none whose place isn't known",
    {
      allCollectionPoints: [{ ...point("a"), lat: null }, { ...point("b"), lng: undefined }, point("c")],
    } as never,
    [],
    "c",
  ],
  [
    "saved ones that are near first, and none that is far",
    { allCollectionPoints: all, thresholdUserToCpDistance: 3, thresholdCpCount: 5 },
    [near, far, { type: "latlng" }],
    "near a b p0 p1",
  ],
  [
    "them in the same way where all numbers are texts",
    {
      allCollectionPoints: Object.entries({ a: "1", near: "9.5", far: "20", b: "11" }).map(
        ([code, distance_in_km]) => ({ ...point(code), distance_in_km }),
      ),
      thresholdUserToCpDistance: "10",
      thresholdCpCount: "2",
    } as never,
    [near, far],
    "near a",
  ],
  [
    "only those without a count",
    { allCollectionPoints: all, thresholdUserToCpDistance: 3 },
    [near, far],
    "near",
  ],
])("lists %s", (_, answer, addresses, codes) => {
  const listed = getOrderedCollectionPoints(answer, getCustomerCollectionPointsMap(addresses));
  expect(listed.map(({ collectionPointCode }) => collectionPointCode).join(" ")).toBe(codes);
  expect(listed.find(({ collectionPointCode }) => collectionPointCode === "near")?.savedAddress).toBe(
    codes.includes("near") ? near : undefined,
  );
});

// 25.12345678 degrees become 251234567.8 and are rounded to 251234568. The comma of the filter has
// to arrive encoded, as %2C.
test("asks with whole numbers, and leaves out what it doesn't know", () => {
  const place = { latitude: 25.12345678, longitude: 55.1 };
  const span = { latitudeDelta: 0.01, longitudeDelta: 0.02 };
  expect(
    getPointsQuery({ ...place, span }, { isCollectionPointSelection: true, collectionPointFilter: "a,b" }),
  ).toBe(
    "?lat=251234568&lng=551000000&lat_delta=100000&lng_delta=200000&is_cp_selection=true&collection_type_filter_out=a%2Cb",
  );
  expect(getPointsQuery(place, {})).toBe("?lat=251234568&lng=551000000");
  expect(getPointsQuery(undefined, {})).toBe("");
});

test.each([
  [25.2, true],
  [25.2001, false],
])("a point on the edge is in view (south at %d): %s", (latitude, isInView) => {
  const southWest = { latitude, longitude: 55.2 };
  expect(isCollectionPointInView(point("a"), { southWest, northEast: { latitude: 26, longitude: 56 } })).toBe(
    isInView,
  );
});
