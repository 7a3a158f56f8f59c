// @vitest-environment node
import { expect, test } from "vitest";
import { dateText, localTime, momentOf } from "./clock";

// Each row is checked in both directions. Cairo is two hours ahead of UTC in winter and three in
// summer; across the April change, 23:30 and 01:30 on its clocks are only one hour apart.
test.each([
  ["AE", "2026-12-24T17:05:00", "2026-12-24T13:05:00Z"],
  ["SA", "2026-12-25T00:05:00", "2026-12-24T21:05:00Z"],
  ["EG", "2026-12-24T17:05:00", "2026-12-24T15:05:00Z"],
  // In summer, and in the hours around the change to it and back.
  ["EG", "2026-07-01T17:05:00", "2026-07-01T14:05:00Z"],
  ["EG", "2026-04-23T23:30:00", "2026-04-23T21:30:00Z"],
  ["EG", "2026-04-24T01:30:00", "2026-04-23T22:30:00Z"],
  ["EG", "2026-10-30T01:30:00", "2026-10-29T23:30:00Z"],
] as const)("in %s it is %s at %s", (country, local, moment) => {
  expect(localTime(country, Date.parse(moment))).toBe(local);
  expect(momentOf(local, country)).toBe(Date.parse(moment));
});

// At 20:30 UTC it is 00:30 the next day in Dubai, but 22:30 the same day in Cairo.
test("a date is that of the customer's country", () => {
  const late = Date.parse("2026-12-24T20:30:00Z");
  expect(dateText(late, { country: "AE", language: "en" })).toBe("Dec 25, 2026");
  expect(dateText(late, { country: "EG", language: "en" })).toBe("Dec 24, 2026");
  expect(dateText(late, { country: "EG", language: "ar" })).toBe("24 ديسمبر 2026");
});
