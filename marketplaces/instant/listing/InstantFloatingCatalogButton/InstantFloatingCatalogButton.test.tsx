/*
 * Tests the floating button and the overlay it opens, as two halves of one agreement. The button's
 * tests use a fake navigator, so no overlay is mounted and they call the onClose passed to it
 * themselves. The last test mounts the overlay alone and checks that it does call onClose. Between
 * them they cover opening and closing, an overlay that fails to open, and a page that has no rows
 * or can't be fetched.
 */
import { screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { Refused } from "../../../../shell/testing/fakeServer";
import { followUncaught } from "../../../../shell/testing/followUncaught";
import { press, settle, show, showScreen } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { InstantFloatingButtonOverlayScreen } from "../InstantFloatingButtonOverlayScreen/InstantFloatingButtonOverlayScreen";
import { InstantFloatingCatalogButton } from ".";

/**
 * Spied on once for the whole module, so its calls have to be cleared before each test or they
 * would add up.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => {
  track.mockClear();
});

const pills = { type: "trendingWordsModule", pills: [{ text: "Ice" }] };
const look = { url: "/picks", title: "Picks", code: "c", collapsed: false };

test("the button leaves while its page is open, and comes back without asking again", async () => {
  const navigator = fakeNavigator();
  const { server, store } = await show(<InstantFloatingCatalogButton {...look} navigator={navigator} />, {
    answers: { "catalog/picks": { results: [{ modules: [pills] }] } },
    marketplace: "zarninstant",
  });
  const isOpen = () => store.getState().instantCatalog.isFloatingOverlayVisible;
  await press("Picks");
  expect(screen.queryByRole("button")).toBeNull();
  expect(isOpen()).toBe(true);
  // Flattening the calls puts the first argument of the first call in front, which is the overlay
  // request.
  const [request] = navigator.showOverlay.mock.calls.flat() as { passProps: { onClose: () => void } }[];
  expect(request?.passProps).toMatchObject({ modules: [pills], canonicalUrl: "/picks" });
  // Does what the overlay's cleanup does when it unmounts.
  request?.passProps.onClose();
  await settle();
  expect(screen.getByRole("button", { name: "Picks" })).toBeTruthy();
  expect(isOpen()).toBe(false);
  // The button renders nothing while its page is open but stays mounted, so its rows survive and
  // needn't be fetched again.
  expect(server.asked).toHaveLength(1);
  // One impression as well, although the button was shown twice.
  expect(track.mock.calls).toEqual([
    ["floating_impression", { wc: "c" }],
    ["floating_click", { wc: "c" }],
  ]);
});

test("a page that fails to open leaves the button where it was", async () => {
  const uncaught = followUncaught();
  const navigator = fakeNavigator();
  navigator.showOverlay.mockRejectedValue(new Error("offline"));
  const { store } = await show(<InstantFloatingCatalogButton {...look} navigator={navigator} />, {
    answers: { "catalog/picks": { results: [{ modules: [pills] }] } },
    marketplace: "zarninstant",
  });
  await press("Picks");
  expect(screen.getByRole("button", { name: "Picks" })).toBeTruthy();
  expect(store.getState().instantCatalog.isFloatingOverlayVisible).toBe(false);
  // The failure has to get past the button after it has put itself back.
  expect(uncaught).toHaveBeenCalledOnce();
});

// An empty answer and a refused request both end in no rows, so neither a button nor an impression
// may follow.
test.each([{ results: [] }, new Refused("down", 500)])(
  "without a page there is no button",
  async (answer) => {
    await show(<InstantFloatingCatalogButton {...look} navigator={fakeNavigator()} />, {
      answers: { "catalog/picks": answer },
    });
    expect(screen.queryByRole("button")).toBeNull();
    expect(track).not.toHaveBeenCalled();
  },
);

test("the page tells the button when it has gone, in whatever way", async () => {
  const onClose = vi.fn();
  const passProps = { modules: [pills], canonicalUrl: "/picks", parentNavigator: fakeNavigator(), onClose };
  const { navigator, unmount } = await showScreen(InstantFloatingButtonOverlayScreen, passProps);
  await press("Close");
  // Outlasts the closing motion of 400 ms, after which the overlay asks to be dismissed.
  await settle(500);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  // onClose comes from the unmount and not from the press, so the screen has to be taken away
  // here.
  unmount();
  expect(onClose).toHaveBeenCalledOnce();
});
