/*
 * Checks how a location request ends: which permission answers let it through, how the phone's
 * error codes are translated, and that a silent phone runs into the timeout. Each test gets a
 * fresh fake platform, whose mocks play the phone.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type PermissionState, providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { LocationProviderV2 } from "./LocationProviderV2";

let phone: FakePlatform;

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});
// Restoring the clock here works even if the test that fakes it fails.
afterEach(() => vi.useRealTimers());

// In the third row the permission is denied and asking isn't allowed, so the prepared `granted` is
// never requested and the outcome stays `denied`.
test.each<[found: PermissionState, answered: PermissionState, isForced: boolean, outcome: string]>([
  ["granted", "granted", false, "position"],
  ["denied", "granted", true, "position"],
  ["denied", "granted", false, "denied"],
  ["denied", "denied", true, "denied"],
  ["denied", "blocked", true, "never_ask_again"],
  ["blocked", "granted", true, "never_ask_again"],
])("a permission that is %s, then %s (asked: %s) ends in %s", async (found, answered, isForced, outcome) => {
  phone.permissions.check.mockResolvedValue(found);
  phone.permissions.request.mockResolvedValue(answered);
  const request = LocationProviderV2.getCurrentPosition({ forceLocationRequest: isForced });
  expect(
    await request.then(
      () => "position",
      (error) => error,
    ),
  ).toBe(outcome);
  expect(LocationProviderV2.lastErrorState).toBe(outcome === "position" ? undefined : outcome);
  expect(phone.permissions.request).toHaveBeenCalledTimes(isForced && found === "denied" ? 1 : 0);
});

test.each([
  [1, "denied"],
  [2, "unavailable"],
  [3, "timeout"],
  [5, "disabled"],
  [-1, "unavailable"],
])("the phone's error %d is told as %s", async (code, status) => {
  phone.location.getCurrentPosition.mockRejectedValue({ code });
  await expect(LocationProviderV2.getCurrentPosition()).rejects.toBe(status);
});

test("a phone that never answers is given up in time", async () => {
  vi.useFakeTimers();
  phone.location.getCurrentPosition.mockReturnValue(new Promise(() => {}));
  // The expectation is attached before the clock moves, so the rejection has a handler when it
  // comes.
  const request = expect(LocationProviderV2.getCurrentPosition({ timeout: 1000 })).rejects.toBe("timeout");
  // The async form lets the permission check settle first; the timer is set only after it.
  await vi.advanceTimersByTimeAsync(1000);
  await request;
});
