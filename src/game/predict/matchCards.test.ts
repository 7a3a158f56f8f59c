/*
 * Checks which kind of card cardKindOf picks for a status, a match time and a pair of scores.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type CardKind, cardKindOf } from "./matchCards";

// The clock stands at 18:00 UTC, between the two match times below. Without it the "Predicted"
// rows would depend on the day of the run.
beforeEach(() => void vi.useFakeTimers({ now: new Date("2026-05-15T18:00:00Z") }));
afterEach(() => void vi.useRealTimers());

const [before, after] = ["2026-05-15T19:00:00Z", "2026-05-15T17:00:00Z"];

test.each<[string, string, number[], CardKind]>([
  ["Locked", before, [], "locked"],
  ["Predict now", after, [], "prediction"],
  ["Predicted", before, [], "prediction"],
  ["Predicted", after, [], "closed"],
  ["Not predicted", after, [0, 0], "result"],
  ["Not predicted", after, [1], "closed"],
  ["Not predicted", after, [-1, -1], "closed"],
  ["Won", after, [2, 1], "result"],
  ["Postponed", before, [], "result"],
])("%s at %s with the score %j is a card of the kind %s", (status, matchTime, scores, kind) => {
  // An empty list leaves both scores undefined, and [1] leaves the second one so.
  const [scoreTeam1, scoreTeam2] = scores;
  expect(cardKindOf({ matchId: 1, status, matchTime, scoreTeam1, scoreTeam2 })).toBe(kind);
});
