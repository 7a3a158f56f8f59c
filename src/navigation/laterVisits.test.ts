/*
 * Tests the reload of a screen after an absence, with a fake clock and simulated moves to the
 * background and back.
 */
import { act, renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../shell/react-native/AppState";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { openPayment } from "../marketplace/openPayment";
import { useLaterVisits } from "./laterVisits";

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const leaveFrom = (from: string, minutes: number) => {
  vi.setSystemTime(new Date(`2026-05-04T${from}:00`));
  act(sendToBackground);
  vi.setSystemTime(Date.now() + minutes * 60_000);
  act(bringToForeground);
};

// The last column is the absence needed on the same day. Three minutes from 23:58 end at 00:01, so
// the new day alone causes a load, even with an infinite absence, while 600 minutes from 12:00 end
// at 22:00 and then cause none.
test.each([
  ["12:00", 59, 0, undefined],
  ["12:00", 60, 1, undefined],
  ["23:58", 3, 1, undefined],
  ["12:00", 600, 0, Number.POSITIVE_INFINITY],
  ["23:58", 3, 1, Number.POSITIVE_INFINITY],
])("away from %s for %i minutes, a screen is loaded again %i times", (from, minutes, times, absence) => {
  const load = vi.fn();
  const navigator = fakeNavigator();
  renderHook(() => useLaterVisits(navigator, load, absence));
  leaveFrom(from, minutes);
  expect(load).toHaveBeenCalledTimes(times);
  // The return is used up, so appearing adds no second load.
  navigator.appear();
  expect(load).toHaveBeenCalledTimes(times);
});

test("it waits for a payment, and until the screen is seen", () => {
  const load = vi.fn();
  const navigator = fakeNavigator();
  const { unmount } = renderHook(() => useLaterVisits(navigator, load));
  const close = openPayment.begin();
  leaveFrom("12:00", 600);
  // Hidden before the payment closes, so closing it is not enough to load.
  navigator.disappear();
  close();
  expect(load).not.toHaveBeenCalled();
  navigator.appear();
  expect(load).toHaveBeenCalledOnce();
  unmount();
  leaveFrom("12:00", 600);
  expect(load).toHaveBeenCalledOnce();
});
