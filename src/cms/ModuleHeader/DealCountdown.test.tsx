/*
 * Checks the countdown against a fixed clock: which text a given end produces, how it changes
 * second by second, and how the units are written from right to left.
 */
import { act, render } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { CmsModuleHeader } from "../CmsPage";
import { countdownText, DealCountdown } from "./DealCountdown";

const HOUR = 3_600_000;
const now = Date.parse("2026-01-01T12:00:00Z");

beforeEach(() => {
  vi.useFakeTimers({ now });
});
afterEach(() => vi.useRealTimers());

test.each<[hours: number, CmsModuleHeader, string]>([
  [28, {}, "01d : 04h"],
  // It comes back every day: over for 30 hours, it ends again in 18.
  [-30, {}, "18h : 00m"],
  [-30, { enableRecursive: false }, ""],
  [Number.NaN, {}, ""],
  [28, { endTime: String(now - 30 * HOUR) as never }, "18h : 00m"],
])("a deal that ends in %d hours (%j) shows %j", (hours, header, text) => {
  // `header` is spread last, so the last case replaces the computed end with a string. The other
  // ends lie 5 seconds later than their hours say: minus 30 hours plus two days gives 18 hours and
  // 5 seconds, shown as "18h : 00m".
  const { container } = render(<DealCountdown data={{ endTime: now + hours * HOUR + 5000, ...header }} />);
  expect(container.textContent).toBe(text);
});

test("it counts down, then goes away and stops", () => {
  const { container } = render(<DealCountdown data={{ endTime: now + 2000 }} />);
  expect(container.textContent).toBe("00m : 02s");
  act(() => vi.advanceTimersByTime(1000));
  expect(container.textContent).toBe("00m : 01s");
  act(() => vi.advanceTimersByTime(1000));
  expect(container.textContent).toBe("");
  // An empty text alone would not show that the ticking has stopped.
  expect(vi.getTimerCount()).toBe(0);
});

test("units have letters in English only", () => {
  const left = { days: 0, hours: 0, minutes: 9, seconds: 5 };
  expect([countdownText(left, false), countdownText(left, true)]).toEqual(["09m : 05s", "09 : 05"]);
});
