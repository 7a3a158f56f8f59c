/*
 * Checks which collection point types are filtered out for given pins, including no list and an
 * empty one.
 */
import { expect, test } from "vitest";
import { collectionPointFilter } from "./StaticMapModule";

test.each<[string[] | undefined, string]>([
  [["locker"], "pickup_point"],
  [["pickup_points"], "locker"],
  [["locker", "pickup_points"], ""],
  [undefined, ""],
  [[], "locker,pickup_point"],
])("a map that shows %j leaves out %j", (showPins, filter) => {
  expect(collectionPointFilter(showPins)).toBe(filter);
});
