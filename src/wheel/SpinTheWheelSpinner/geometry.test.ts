/*
 * Checks `turnTo` by feeding each result back in as the next start, so the stops are tried from
 * many resting positions.
 */
import { expect, test } from "vitest";
import { turnTo } from "./geometry";

/** Which segment is at the top after so many turns clockwise. */
const atTop = (turns: number, count: number) => Math.floor((1 - (turns % 1)) * count) % count;

test("the wheel stops at the segment that it is told, wherever it stood and wherever in it", () => {
  for (const count of [1, 2, 7, 10]) {
    let turns = 0;
    for (let index = 0; index < count; index++) {
      for (const chance of [0, 0.5, 0.999]) {
        const next = turnTo(index, count, turns, chance);
        expect(atTop(next, count)).toBe(index);
        // Dropping the start's fraction costs less than one of the six turns.
        expect(next - turns).toBeGreaterThan(5);
        turns = next;
      }
    }
  }
});
