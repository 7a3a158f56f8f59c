/*
 * Checks the clock's spoken label and the calls that report its end. The faked time starts at
 * midnight UTC on 1 January 2026, so each expected text follows from the end time alone.
 */
import { act, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type CountDown, CountDownTimer } from "./CountDownTimer";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-01-01T00:00:00Z") });
});
afterEach(() => vi.useRealTimers());

// Days that are left out are not added to the hours: with 1 day and 5 minutes to go, the label
// without days starts at "0 hours".
test.each<[string, CountDown, boolean, string]>([
  ["all units", { endTime: "2026-01-02T00:05:00Z" }, false, "1 days 0 hours 5 minutes 0 seconds"],
  ["no days", { endTime: "2026-01-02T00:05:00Z", disableDays: true }, false, "0 hours 5 minutes 0 seconds"],
  ["a deal with hours", { endTime: "2026-01-02T02:05:00Z" }, true, "2 hours 5 minutes 0 seconds"],
  ["a deal without", { endTime: "2026-01-01T00:05:01Z" }, true, "5 minutes 1 seconds"],
  ["no end time", {}, false, "0 hours 0 minutes 0 seconds"],
])("%s", (_name, countDown, isDeal, spoken) => {
  render(<CountDownTimer countDown={{ enabled: true, ...countDown }} isFlurraDealCountDown={isDeal} />);
  expect(screen.getByRole("timer").getAttribute("aria-label")).toBe(spoken);
});

test("an unseen clock still tells its end, once for each end time", () => {
  const reload = vi.fn();
  // The first clock runs out within the five seconds, the second had ended before it was mounted,
  // and the third repeats the second's end time, so it must stay silent.
  for (const endTime of ["2026-01-01T00:00:02Z", "2025-01-01T00:00:00Z", "2025-01-01T00:00:00Z"]) {
    const { unmount } = render(<CountDownTimer countDown={{ endTime, enabled: false }} onExpire={reload} />);
    act(() => vi.advanceTimersByTime(5000));
    unmount();
  }
  expect(reload).toHaveBeenCalledTimes(2);
});
