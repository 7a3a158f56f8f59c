/*
 * Checks which language's reviews are picked, and when a summary or a rating is withheld.
 */
import { expect, test } from "vitest";
import { getCustomerReviews, getOverallRating } from "./reviewsOfProduct";

/**
 * The uid tells which group an entry came from, so the first review in the result shows what was
 * picked.
 */
const entry = (count: number, id: string) => ({ count, reviews: [{ uid: id }] });
const summary = { averageRating: 4, ratingCount: 9, commentCount: 3 };

// A count of 0 under "ar" gives way to "xx", yet "xx" itself is returned even with a count of 0;
// only a missing entry gives undefined.
test.each([
  ["ar", { ar: entry(2, "ar"), xx: entry(5, "all") }, "ar"],
  ["ar", { ar: entry(0, "ar"), xx: entry(5, "all") }, "all"],
  ["en", { ar: entry(2, "ar"), xx: entry(5, "all") }, "all"],
  ["xx", { xx: entry(0, "all") }, "all"],
  ["en", {}, undefined],
])("in %s of %j", (language, comments, expected) => {
  expect(getCustomerReviews({ summary, comments }, language)?.list?.[0]?.uid).toBe(expected);
});

test("there is no summary without an average, and no rating without ratings", () => {
  const comments = { xx: entry(1, "all") };
  expect(getCustomerReviews({ summary: { averageRating: 0 }, comments }, "xx")).toBeUndefined();
  expect(getOverallRating({ summary })).toEqual({ count: 9, score: 4, maxScore: 5 });
  expect(getOverallRating({ summary: { ...summary, ratingCount: 0 } })).toEqual({});
});
