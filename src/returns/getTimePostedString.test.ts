/*
 * Pins down where the wording switches between minutes, hours and a full date, on a clock that
 * stands still.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { I18n } from "../i18n/I18n";
import { getTimePostedString } from "./getTimePostedString";
import { texts } from "./texts";

const now = Date.parse("2026-05-10T12:00:00Z");
const second = 1000;
const hour = 3600 * second;

beforeEach(() => {
  I18n.configure(texts);
  vi.useFakeTimers({ now });
});
afterEach(() => void vi.useRealTimers());

// The rows sit on both sides of each rounding limit: 40 seconds short of an hour is 59.33 minutes
// and reads 59, while 20 seconds short rounds to 60 and becomes 1 hour.
test.each([
  [0, "Just now"],
  [-29 * second, "Just now"],
  [-31 * second, /^05\/10\/2026/],
  [90 * second, "2 minutes ago"],
  [hour - 40 * second, "59 minutes ago"],
  [hour - 20 * second, "1 hour ago"],
  [23.4 * hour, "23 hours ago"],
  [23.6 * hour, /^05\/09\/2026/],
])("%i ms ago reads %s", (elapsed, expected) => {
  // The server writes UTC, and doesn't always say so.
  const postedAt = new Date(now - elapsed).toISOString().replace("Z", "");
  expect(getTimePostedString(postedAt)).toMatch(expected);
});
