import { act, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { TimerDefault } from "./TimerDefault";
import { type UnitOptions, unitsOf } from "./units";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-01-01T00:00:00Z") });
});
afterEach(() => vi.useRealTimers());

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

test("a screen that loads again at the end does not go on for ever", () => {
  const reload = vi.fn();
  const over = <TimerDefault expiry="2025-12-31T00:00:00Z" onExpire={reload} />;
  for (let load = 0; load < 3; load++) {
    const { unmount } = render(over);
    act(() => vi.advanceTimersByTime(100));
    unmount();
  }
  expect(reload).toHaveBeenCalledOnce();
});

test.each<[UnitOptions, number[]]>([
  [{}, [1, 6, 5, 4]],
  [{ convertDaysToHours: true }, [30, 5, 4]],
  [{ disableDays: true, disableSeconds: true }, [30, 5]],
  [{ only2Units: true }, [1, 6]],
])("with %j the units are %j", (options, counts) => {
  const left = { days: 1, hours: 6, minutes: 5, seconds: 4 };
  expect(unitsOf(left, options).map(({ count }) => count)).toEqual(counts);
});
