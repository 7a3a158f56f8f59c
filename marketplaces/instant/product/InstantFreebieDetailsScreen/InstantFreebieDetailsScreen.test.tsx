/*
 * Follows the gift sheet along both of its ways, loading by code and showing details it was
 * handed, and checks what the button does after each. Links are caught by a spy, so none is really
 * opened.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import InstantFreebieDetailsScreen from ".";

const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
beforeEach(() => {
  vi.useFakeTimers();
  // The spy is shared by the tests, and the last one expects no calls, so earlier ones must be
  // forgotten.
  follow.mockClear();
});
// Fake timers would otherwise carry on past the test.
afterEach(() => vi.useRealTimers());

const gift = { title: "A lollipop", ctaText: "See offers", ctaUrl: "/deals" };

test("a label's gift is loaded, and its button leads on past the product's page", async () => {
  const onPress = vi.fn();
  const { server, navigator } = await showScreen(
    InstantFreebieDetailsScreen,
    { freebieCode: "L", label: { type: "freebie" }, onPress },
    { marketplace: "zarninstant", answers: { "freebie/details": new Refused("Busy", 500) } },
  );
  expect(screen.getByText("Busy")).toBeTruthy();
  // The first request was refused; from here the same request succeeds.
  server.replies["freebie/details"] = gift;
  // The retry button is taken as the last one on the screen.
  const [retry] = screen.getAllByRole("button").slice(-1);
  await press(retry?.textContent ?? "");
  // The retry asks for the same code again.
  expect(server.bodies).toEqual([{ freebieCode: "L" }, { freebieCode: "L" }]);
  await press("See offers");
  await settle(1000);
  expect([onPress, navigator.dismissOverlay].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(follow).toHaveBeenCalledWith(expect.objectContaining({ link: "/deals" }));
});

test("a card's gift is there at once, and a button that leads nowhere leaves the product's page open", async () => {
  const onPress = vi.fn();
  const { server, navigator } = await showScreen(
    InstantFreebieDetailsScreen,
    { freebieCode: "L", freebieDetails: { title: "A lollipop" }, onPress },
    { marketplace: "zarninstant" },
  );
  expect(screen.getByText("A lollipop")).toBeTruthy();
  // The gift has no ctaText, so the button falls back to OK.
  await press("OK");
  await settle(1000);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  // No request, no onPress and no link.
  expect([server.asked.length, onPress.mock.calls.length, follow.mock.calls.length]).toEqual([0, 0, 0]);
});
