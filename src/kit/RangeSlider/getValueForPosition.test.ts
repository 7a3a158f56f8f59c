/*
 * Checks which value lies under a finger, for a slider 225 wide from 0 to 5.
 */
import { expect, test } from "vitest";
import { getValueForPosition } from "./getValueForPosition";

// The rail is 225 - 25 = 200 long, so 110 gives 97.5 / 200 * 5 = 2.44, rounded to 2.
test.each([
  [112.5, 0.1, 2.5],
  [0, 0.1, 0],
  [500, 0.1, 5],
  [24.5, 0.1, 0.3],
  [110, 1, 2],
  [115, 1, 3],
])("a finger at %d in steps of %d chooses %d", (position, step, value) => {
  expect(getValueForPosition(position, 225, 0, 5, step)).toBe(value);
});
