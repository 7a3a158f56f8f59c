/*
 * Checks when the membership sheet may appear and that its flag is released again. A fake clock,
 * platform and navigator stand in for the real ones, so hours can pass at once and calls to
 * showOverlay can be counted.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { platform, providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { FoodVIPCartOverlayUtil as util } from "./FoodVIPCartOverlayUtil";

let navigator: ReturnType<typeof fakeNavigator>;
beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-03-04T12:00:00Z") });
  providePlatform(fakePlatform());
  navigator = fakeNavigator();
  // The flag lives in the module and outlasts a test. The case in which the sheet comes never
  // dismisses it, so without this reset later calls would return at once.
  util.isPresented = false;
});
afterEach(() => vi.useRealTimers());

/**
 * Moves the clock without running timers.
 */
const later = (hours: number) => vi.setSystemTime(Date.now() + hours * 3_600_000);

test.each([
  [24, 24.009, false],
  [24, 24.011, true],
  [undefined, 10_000, false],
])("with a pause of %s hours the sheet comes again after %s: %s", async (cooldownHours, hours, comes) => {
  await util.setLastShowed();
  later(hours);
  await util.present(navigator, { title: "Save", cooldownHours }, 50);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(comes ? 1 : 0);
});

test("there is one sheet at a time, and who opened it hears when it has gone", async () => {
  const onVisibilityChange = vi.fn();
  const present = () => util.present(navigator, { title: "Save", cooldownHours: 0 }, 50, onVisibilityChange);
  // Both calls pass the first check before either has read the storage, so this exercises the
  // second check.
  await Promise.all([present(), present()]);
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  const [{ passProps }] = navigator.showOverlay.mock.lastCall as unknown as [
    { passProps: { onDismiss: () => void } },
  ];
  passProps.onDismiss();
  expect(onVisibilityChange.mock.calls).toEqual([[true], [false]]);
  expect(util.isPresented).toBe(false);
});

test("a sheet that doesn't come holds up no later one", async () => {
  const onVisibilityChange = vi.fn();
  navigator.showOverlay.mockRejectedValueOnce(new Error("offline"));
  await util.present(navigator, { title: "Save", cooldownHours: 0 }, 50, onVisibilityChange);
  // present doesn't wait for showOverlay, so the rejection needs a moment to reach its handler.
  await vi.advanceTimersByTimeAsync(1);
  expect(onVisibilityChange.mock.calls).toEqual([[true], [false]]);
  expect(util.isPresented).toBe(false);
});

test("nothing to say, or a phone that can't remember, shows nothing", async () => {
  // Empty details end the call before the storage is read; the failing read below counts as having
  // to wait.
  await util.present(navigator, {}, 50);
  vi.mocked(platform.storage.getItem).mockRejectedValue(new Error());
  await util.present(navigator, { title: "Save" }, 50);
  expect(navigator.showOverlay).not.toHaveBeenCalled();
});
