/*
 * Renders the announcement sheet against a fake platform and navigator, and checks when it reports
 * that it has gone. Dismissing the overlay unmounts the rendered tree, and that unmount sets off
 * `onDismiss`. Fake timers stand in for the closing time and the wait after a link, so a test has
 * to move the clock before it expects the callback.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Image } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { FoodAnnouncementScreen } from ".";

/**
 * The spies live as long as the module, so their calls are cleared before each test; otherwise the
 * counts would add up.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
const getSize = vi.spyOn(Image, "getSize");

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  // Measuring answers at once with 1000 by 500. It is set before each test because a test may put
  // a failing answer in its place.
  getSize.mockImplementation((_uri, done) => void done?.(1000, 500));
});
afterEach(() => vi.useRealTimers());

function open(buttonUrl?: string) {
  const navigator = fakeNavigator();
  // What the host does with an overlay that leaves.
  navigator.dismissOverlay.mockImplementation(async () => cleanup());
  const onDismiss = vi.fn();
  const announcement = { code: "a", imageUrl: "https://a.example/a.png", buttonText: "See it", buttonUrl };
  render(
    <FoodAnnouncementScreen
      componentId="news"
      navigator={navigator}
      announcement={announcement}
      onDismiss={onDismiss}
    />,
  );
  return onDismiss;
}
/**
 * Advancing inside `act` lets React finish the updates and the unmount that the timers cause.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
const press = () => fireEvent.click(screen.getByRole("button", { name: "See it" }));

test("news without a link only closes, and what waits behind it is next", async () => {
  const onDismiss = open();
  press();
  await pass(400);
  expect(onDismiss).toHaveBeenCalledOnce();
  expect(follow).not.toHaveBeenCalled();
  expect(track.mock.calls).toEqual([["announcement_impression", { id: "a" }]]);
});

test("a link opens before the next sheet comes, which it would close", async () => {
  const onDismiss = open("/offers");
  press();
  expect(follow).toHaveBeenCalledExactlyOnceWith({ link: "/offers", payload: "inAppDeepLink" });
  // The first test shows that the sheet is gone within 400 ms. Its wait of 1000 ms therefore ends
  // between 1000 and 1400: not yet at 600, but surely by 1600.
  await pass(600);
  expect(onDismiss).not.toHaveBeenCalled();
  await pass(1000);
  expect(onDismiss).toHaveBeenCalledOnce();
});

test("news whose picture can't be measured shows all the same", () => {
  getSize.mockImplementation((_uri, _done, fail) => void fail?.(new Error("Gone")));
  open();
  expect(screen.queryByRole("progressbar")).toBeNull();
  expect(screen.getByRole("button", { name: "See it" })).toBeTruthy();
});
