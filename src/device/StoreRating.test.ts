/*
 * Checks with a fake clock and a fake phone when the review is asked for on iOS and when that
 * moment is stored. Time is moved by hand past the delay of six seconds. After each test the app
 * is brought back to the foreground, so that the next one starts from there.
 */
import dayjs from "dayjs";
import { Platform } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { bringToForeground, sendToBackground } from "../../shell/react-native/AppState";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { StoreRating } from "./StoreRating";

const key = "@ZarnAppStore:lastStoreRateShowTime";
const now = "2026-03-01T12:00:00";
let phone: FakePlatform;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(now) });
  phone = fakePlatform();
  providePlatform(phone);
});
afterEach(() => {
  Object.assign(Platform, { OS: "ios" });
  bringToForeground();
  vi.useRealTimers();
});

test.each([
  ["never", undefined, 1],
  ["10 days and 23 hours ago", dayjs(now).subtract(10 * 24 + 23, "hour"), 0],
  ["11 days ago", dayjs(now).subtract(11, "day"), 1],
])("after an order, asked %s before", async (_when, last, count) => {
  if (last) phone.storage.items.set(key, last.format());
  // Called twice to show that the second call replaces the timer of the first: one request, not
  // two.
  await StoreRating.show();
  await StoreRating.show();
  await vi.advanceTimersByTimeAsync(6000);
  expect(phone.application.requestStoreReview).toHaveBeenCalledTimes(count);
  // The fake clock stands still after the advance, so `dayjs()` gives the second that was stored.
  expect(phone.storage.items.get(key)).toBe((count ? dayjs() : last)?.format());
});

test("whoever leaves the app is not asked, and is next time", async () => {
  await StoreRating.show();
  await vi.advanceTimersByTimeAsync(5000);
  // One second before the request is due.
  sendToBackground();
  await vi.advanceTimersByTimeAsync(6000);
  expect(phone.application.requestStoreReview).not.toHaveBeenCalled();
  expect(phone.storage.items.has(key)).toBe(false);
});
