/*
 * Checks the countdown against a fake clock that starts at NOW, so that the seconds left are exact
 * and no test has to wait.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { type TimeLeft, Timer } from "./Timer";

const NOW = Date.UTC(2024, 0, 1);
const SECOND = 1000;
const HOUR = 3600 * SECOND;

beforeEach(() => vi.useFakeTimers({ now: NOW }));

test("counts down each second and says once that the time is over", () => {
  const log: (number | string)[] = [];
  const onSecond = ({ seconds }: TimeLeft) => log.push(seconds);
  const timer = new Timer(NOW + 2.5 * SECOND, onSecond, () => log.push("over"));
  timer.start();
  vi.advanceTimersByTime(10 * SECOND);
  // Parts of a second are cut: 2.5 s left reads 2, then 1.5 reads 1, and 0.5 already reads 0. That
  // is the end, and "over" comes before the last report.
  expect(log).toEqual([2, 1, "over", 0]);
});

test("a stopped one is silent", () => {
  const onSecond = vi.fn();
  const timer = new Timer(NOW + HOUR, onSecond);
  timer.start();
  timer.clear();
  vi.advanceTimersByTime(HOUR);
  // The one call is the report that start makes at once.
  expect(onSecond).toHaveBeenCalledOnce();
});

// 50 hours are 2 days and 2 hours, and 61 seconds are 1 minute and 1 second. A past or unreadable
// end leaves nothing.
test.each([
  [NOW + 50 * HOUR + 61 * SECOND, "2 2 1 1"],
  [new Date(NOW - HOUR), "0 0 0 0"],
  ["2024-01-02T00:00:00Z", "1 0 0 0"],
  ["soon", "0 0 0 0"],
])("until %s there are %s left", (expiry, left) => {
  expect(Object.values(new Timer(expiry).calculateTimeDifference()).join(" ")).toBe(left);
});

test.each([
  [undefined, "00"],
  [0, "00"],
  [7, "07"],
  [10, "10"],
  [120, "120"],
])("%s is padded to %s", (value, text) => expect(Timer.padNumber(value)).toBe(text));
