/*
 * Runs the tracking screen against a fake server with a fake clock, and checks when it asks, what
 * it shows and where it leads. `open` mounts the screen with a first answer for `order/track`; a
 * test then swaps that answer in `server.replies` and moves the clock with `settle` to let the
 * next request pick it up. The number of requests is the main measure for polling, so advancing
 * time by the right amount matters.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../../shell/react-native/AppState";
import { Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { InstantOrderTrackingData } from "../InstantOrderTrackingData";
import { InstantOrderTrackingScreen } from "./InstantOrderTrackingScreen";

// The fake clock must be in place before the screen mounts, or its first timer would run on real
// time.
beforeEach(() => void vi.useFakeTimers());
// The selected marketplace is static state, so it is put back lest one test's choice reach the
// next.
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * No `pollFreqMs` here, so tests that use it run at the screen's own pace, which a step of 4100 ms
 * is enough to pass.
 */
const coming: InstantOrderTrackingData = { status: "preparing", title: "Packing", shouldStillTrack: true };

/**
 * `props` come last and can add to or replace the order number.
 */
async function open(reply: unknown, props = {}) {
  const shown = await showScreen(
    InstantOrderTrackingScreen,
    { orderNr: "Q1", ...props },
    { marketplace: "zarninstant", answers: { "order/track": reply } },
  );
  // Bodies and addresses share an index, so the address at the same place tells which bodies
  // belong to tracking. Other calls, such as the one that hides the rating, aren't counted.
  const asked = () => shown.server.bodies.filter((_, index) => shown.server.asked[index]?.endsWith("track"));
  return { ...shown, asked };
}

// At 9000 ms the pace of 10,000 still holds; 1100 more pass it and bring the second request. That
// answer names no pace, so the third comes within 4100. The fourth learns of the delivery, and the
// rest of the minute stays quiet. The first answer is wrapped in `data` and the later ones aren't:
// both are understood.
test("an order is asked about at the server's pace, until it has arrived", async () => {
  const { asked, server } = await open({ data: { ...coming, pollFreqMs: 10_000 } });
  await settle(9000);
  expect(asked()).toHaveLength(1);
  server.replies["order/track"] = coming;
  await settle(1100);
  expect(asked()).toHaveLength(2);
  await settle(4100);
  expect(asked()).toHaveLength(3);
  server.replies["order/track"] = { ...coming, status: "delivered", shouldStillTrack: false };
  await settle(60_000);
  expect(asked()).toHaveLength(4);
});

// A page that is covered and an app in the background are separate reasons to pause, so each gets
// a minute of silence and then one request on return.
test("nobody asks while the page can't be seen, and at once when it can", async () => {
  const { asked, navigator } = await open(coming);
  act(() => navigator.disappear());
  await settle(60_000);
  expect(asked()).toHaveLength(1);
  act(() => navigator.appear());
  await settle();
  expect(asked()).toHaveLength(2);
  await act(async () => sendToBackground());
  await settle(60_000);
  expect(asked()).toHaveLength(2);
  await act(async () => bringToForeground());
  expect(asked()).toHaveLength(3);
});

// An empty address doesn't count as an answer, so the second request asks again. Once "Marina,
// Dubai" has come the third asks no more, and "Elsewhere" doesn't replace it although the server
// sends it.
test("the address is asked for until it comes, and stays", async () => {
  const { asked, server } = await open({ ...coming, customerAddress: {} });
  server.replies["order/track"] = { ...coming, customerAddress: { area: "Marina", cityName: "Dubai" } };
  await settle(4100);
  server.replies["order/track"] = { ...coming, customerAddress: { area: "Elsewhere" } };
  await settle(4100);
  expect(asked().map((body) => (body as { withCustomerAddress: boolean }).withCustomerAddress)).toEqual([
    true,
    true,
    false,
  ]);
  expect(screen.getByText("Marina, Dubai")).toBeDefined();
});

// A refusal shows the server's own words. An empty object and null count as failures too, with the
// general message.
test.each([
  [new Refused("Down", 500), "Down"],
  [{}, "Something went wrong. Please try again."],
  [null, "Something went wrong. Please try again."],
])("after %o the customer is told why, and there is a way on", async (reply, why) => {
  const { server } = await open(reply);
  expect(screen.getByText(why)).toBeDefined();
  server.replies["order/track"] = coming;
  await press("Try again");
  expect(screen.getByText("Packing")).toBeDefined();
});

// The page is popped without an animation, as the home page follows right behind it.
test("who has just ordered goes home from here", async () => {
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
  const { navigator } = await open(coming, { backMode: "goToHome" });
  await press("Close");
  expect(navigator.pop).toHaveBeenCalledWith({ animations: { pop: { enabled: false } } });
  expect(follow).toHaveBeenCalledWith(expect.objectContaining({ link: "/" }));
});

// Three requests in all: the first, the poll that finds the order delivered, and the one after the
// rating. Closing the rating without a result sends the request that hides the callout instead.
test("an order that has come can be rated from here, or never asked about again", async () => {
  const { server, navigator, asked } = await open(coming);
  expect(screen.queryByRole("button", { name: "Rate your order" })).toBeNull();
  server.replies["order/track"] = { status: "delivered", title: "Here", orderRating: { canBeRated: true } };
  await settle(4100);
  await press("Rate your order");
  const [{ passProps }] = navigator.showModal.mock.calls[0] as never as [
    { passProps: Record<"onModalClose" | "onRatingSubmitSuccess", (thanks?: object) => void> },
  ];
  expect(passProps).toMatchObject({ orderNumber: "Q1", location: "track_screen" });
  passProps.onModalClose();
  await settle();
  expect(server.asked.at(-1)).toContain("hide-rating-callout");
  await act(async () => passProps.onRatingSubmitSuccess({}));
  expect(asked()).toHaveLength(3);
});

// Without `orderRating` the button rests on the status. The answer after rating is the same as
// before, so only the screen's own memory can take the button away.
test("an order that has come can be rated once, also where the server doesn't speak of it here", async () => {
  const { navigator } = await open({ status: "delivered", title: "Here" });
  await press("Rate your order");
  const [{ passProps }] = navigator.showModal.mock.calls[0] as never as [
    { passProps: { onRatingSubmitSuccess(thanks: object): void } },
  ];
  await act(async () => passProps.onRatingSubmitSuccess({}));
  expect(screen.getByText("Here")).toBeDefined();
  expect(screen.queryByRole("button", { name: "Rate your order" })).toBeNull();
});

// The status "picked_up" would allow a map, which leaves the location as the reason for there
// being none. That status has no animation either, so the image from the answer shows.
test.each([{}, { lat: 0, lng: 0 }])("a door at %j is on no map: there is a picture", async (location) => {
  const customerAddress = { area: "Marina", location };
  const { container } = await open({
    ...coming,
    status: "picked_up",
    statusImageUrl: "https://cdn.example/a.png",
    customerAddress,
  });
  expect(container.innerHTML).toContain("cdn.example/a.png");
});

// The section is needed, since the row isn't drawn without one.
test("products that are counted without a word are counted all the same", async () => {
  const itemSections = [{ items: [{ sku: "t" }] }];
  await open({ ...coming, itemCountDesc: 3, itemSections });
  expect(screen.getByText("3")).toBeDefined();
});

// The help gets a callback and not a navigator, so the details are pushed from the tracking page
// that opened it.
test("the help leads to the order's details, on top of this page", async () => {
  const { navigator } = await open(coming);
  await press("Need help?");
  const [{ passProps }] = navigator.showModal.mock.calls[0] as never as [
    { passProps: { openDetails: () => void } },
  ];
  expect(passProps).toMatchObject({ orderNr: "Q1", dismissOnBack: true });
  passProps.openDetails();
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.InstantOrderDetailsScreen",
    passProps: { orderNr: "Q1" },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
});
