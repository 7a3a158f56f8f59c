/*
 * Checks the countdown on screen, when it tells its end, and how the time left is split into
 * units. The clock is faked and starts at a fixed moment, so advancing the timers moves both the
 * ticks and the current time. Most of the cases guard against an end that is told too often or not
 * at all.
 */
import { act, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { CurrentScreen } from "../../navigation/useVisibleEffect";
import { TimerDefault } from "./TimerDefault";
import { type UnitOptions, unitsOf } from "./units";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-01-01T00:00:00Z") });
});
afterEach(() => vi.useRealTimers());

// The end is 62 seconds away, and three seconds later 59 are left. The last step goes far past the
// end, where further ticks must not tell it again.
test("counts down each second and tells its end once", () => {
  const onExpire = vi.fn();
  render(
    <TimerDefault expiry="2026-01-01T00:01:02Z" digitsOnly disableDays disableHours onExpire={onExpire} />,
  );
  expect(screen.getByRole("timer").textContent).toBe("01:02");
  act(() => vi.advanceTimersByTime(3000));
  expect(screen.getByRole("timer").textContent).toBe("00:59");
  act(() => vi.advanceTimersByTime(120_000));
  expect(onExpire).toHaveBeenCalledOnce();
});

// Each round mounts a new countdown, as a reloading screen would. Since unmounting drops the
// component's state, the fact that the end was told has to outlast it.
test.each([
  ["has come", "2026-01-01T00:00:10Z"],
  ["had passed before", "2025-12-31T00:00:00Z"],
])("a screen that loads again when the end %s does not go on for ever", (_when, expiry) => {
  const reload = vi.fn();
  for (let load = 0; load < 3; load++) {
    const { unmount } = render(<TimerDefault expiry={expiry} onExpire={reload} />);
    act(() => vi.advanceTimersByTime(10_000));
    unmount();
  }
  expect(reload).toHaveBeenCalledOnce();
});

// Both countdowns share one end, so telling the first must not silence the second. The end falls
// at 20 seconds, within the 30 that the screen is covered.
test("an end that comes while the screen is covered is told on the way back, to each countdown once", () => {
  const navigator = fakeNavigator();
  const [one, other] = [vi.fn(), vi.fn()];
  const countdown = (onExpire: () => void) => (
    <TimerDefault expiry="2026-01-01T00:00:20Z" onExpire={onExpire} />
  );
  render(
    <CurrentScreen value={navigator}>
      {countdown(one)}
      {countdown(other)}
    </CurrentScreen>,
  );
  act(navigator.disappear);
  act(() => vi.advanceTimersByTime(30_000));
  expect(one).not.toHaveBeenCalled();
  // The second visit proves that coming back again doesn't repeat it.
  for (let visit = 0; visit < 2; visit++) {
    act(navigator.appear);
    act(() => vi.advanceTimersByTime(5000));
    act(navigator.disappear);
  }
  expect([one, other].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

// A day that isn't shown is not lost: 24 + 6 gives 30 hours, whether days are converted or
// disabled. With two units, the largest ones stay.
test.each<[UnitOptions, number[]]>([
  [{}, [1, 6, 5, 4]],
  [{ convertDaysToHours: true }, [30, 5, 4]],
  [{ disableDays: true, disableSeconds: true }, [30, 5]],
  [{ only2Units: true }, [1, 6]],
])("with %j the units are %j", (options, counts) => {
  const left = { days: 1, hours: 6, minutes: 5, seconds: 4 };
  expect(unitsOf(left, options).map(({ count }) => count)).toEqual(counts);
});
