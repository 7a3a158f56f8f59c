/*
 * Draws the slider with one gift and follows what it sends to analytics and to the navigator. The
 * same element is drawn again with another `isActiveScreen`, so the component and its memory of
 * what it reported last through the whole test.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { press, show } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { InstantFreebiesList } from ".";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

test("a gift counts as seen once, when its screen is, and a press explains it", async () => {
  const navigator = fakeNavigator();
  const modal = { title: "Sweets" };
  const freebies = [
    { freebieCode: "a", title: "A gift", statusText: "Yours", shortApplicabilityMessage: "Not", modal },
  ];
  const draw = (isActiveScreen: boolean) => (
    <InstantFreebiesList {...{ navigator, freebies, isActiveScreen }} trackingParams={{ lc: "PDP" }} />
  );
  // Mounted on a screen that is not active, where the first gift must not count yet.
  const { rerender } = await show(draw(false));
  expect(track).not.toHaveBeenCalled();
  // Active twice with a break between: the second return must not add an impression to the one
  // expected below.
  for (const isActive of [true, false, true]) rerender(draw(isActive));
  expect(track.mock.calls).toEqual([["freebie_impression", { lc: "PDP", fc: "a" }]]);
  expect(screen.queryByText("Not")).toBeNull();
  await press(/A gift/);
  expect(track.mock.lastCall).toEqual(["freebie_click", { lc: "PDP", fc: "a" }]);
  expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.InstantFreebieDetailsScreen",
    passProps: { freebieDetails: modal, freebieCode: "a" },
  });
});
