/*
 * Drives the tracking screen against a fake server, phone and navigator, with fake timers standing
 * in for the four seconds between requests. Each test sets the server's answer with follow, mounts
 * the page with open, moves time with settle, and then counts requests, analytics events or
 * overlays. Replies can be swapped in the middle of a test, since the server looks them up anew
 * for each request. Follow has to come before open, because the page may ask as soon as it is
 * mounted.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { bringToForeground, sendToBackground } from "../../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { rootReducer } from "../../../../src/app/configureStore";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import { appStore } from "../../../../src/store/appStore";
import type { FoodOrderTrackingData } from "../FoodOrderTrackingData";
import { FoodOrderTrackingScreen, type FoodOrderTrackingScreenProps } from "./FoodOrderTrackingScreen";

let phone: ReturnType<typeof fakePlatform>;
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

// A new phone for each test also means new storage, so rewards seen and orders counted in one test
// don't reach the next.
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
  phone = fakePlatform();
  providePlatform(phone);
  I18n.configure(...texts);
});
afterEach(() => vi.useRealTimers());

const restaurant = { name: "Wok Avenue", outletCode: "wok" };
const placed: FoodOrderTrackingData = { status: "placed", title: "We have it", restaurant };
/**
 * Advancing by zero still lets pending promises run, and act applies the state changes they cause
 * before the test reads the page.
 */
const settle = (time = 0) => act(() => vi.advanceTimersByTimeAsync(time));
const events = (name: string) => track.mock.calls.filter(([event]) => event === name).length;

async function open(props: Partial<FoodOrderTrackingScreenProps> = {}) {
  const navigator = fakeNavigator();
  // The store is given both to the Provider and to appStore, so hooks and code outside React read
  // the same state.
  const store = legacy_createStore(rootReducer);
  appStore.set(store);
  const view = render(
    <Provider store={store}>
      <FoodOrderTrackingScreen
        componentId="tracking"
        navigator={navigator}
        orderNr="F1"
        backMode="POP"
        {...props}
      />
    </Provider>,
  );
  await settle();
  return { ...view, navigator };
}
/**
 * Only requests for this order's tracking are counted, so those for products don't disturb the
 * numbers.
 */
const follow = (answer: unknown) => {
  const server = fakeServer({ "order/tracking/F1": answer });
  return { server, count: () => server.asked.filter((one) => one.endsWith("tracking/F1")).length };
};

test("an order is followed every four seconds to its end, however often the customer comes and goes", async () => {
  const slow = later();
  const { server, count } = follow({ data: placed });
  const { navigator } = await open();
  act(() => navigator.disappear());
  await settle(8100);
  // One request on opening and one each at 4000 and 8000 ms; the page being covered by another
  // screen doesn't stop them.
  expect(count()).toBe(3);

  server.replies["order/tracking/F1"] = slow.reply;
  for (const move of [sendToBackground, bringToForeground, sendToBackground, bringToForeground]) {
    await act(async () => move());
  }
  // Each of the two returns to the front asks at once, though the slow answers are still
  // outstanding: 3 + 2 = 5.
  expect(count()).toBe(5);
  server.replies["order/tracking/F1"] = { data: placed };
  slow.answer({ data: placed });
  await settle(4100);
  // Both slow requests are answered now, but only the newest may plan the next one. Two surviving
  // chains would make this 7.
  expect(count()).toBe(6);

  server.replies["order/tracking/F1"] = { data: { ...placed, status: "delivered" } };
  await settle(4100);
  await settle(60_000);
  // The seventh request brings the delivered status, after which a whole minute passes without
  // another.
  expect(count()).toBe(7);
  expect(events("pc_screen")).toBe(1);
});

test("nothing is asked in the background, nor once the page is gone", async () => {
  const { count } = follow({ data: placed });
  const { unmount } = await open();
  await act(async () => sendToBackground());
  await settle(60_000);
  expect(count()).toBe(1);
  await act(async () => bringToForeground());
  // Coming back asks immediately instead of waiting out the rest of an interval.
  expect(count()).toBe(2);
  unmount();
  await settle(60_000);
  expect(count()).toBe(2);
});

test.each([
  ["placed", 1],
  ["canceled", 0],
])("what the checkout has read of an order that is %s shows at once", async (status, asked) => {
  const { count } = follow({ data: placed });
  await open({ prefetchedData: { ...placed, status } });
  expect(screen.getByText("We have it")).toBeDefined();
  expect(events("pc_screen")).toBe(1);
  // Prefetched data replaces the first request. An order under way is then asked about after four
  // seconds, a canceled one not at all.
  expect(count()).toBe(0);
  await settle(4100);
  expect(count()).toBe(asked);
});

test.each([null, {}])(
  "an order about which the checkout has read %j is asked about until there is more",
  async (none) => {
    // Data that is null means the server has nothing to tell yet, not a failure, so the requests
    // go on and the view is tracked only with the first real answer.
    const { server, count } = follow({ data: null });
    await open({ prefetchedData: none as never });
    expect(count()).toBe(1);
    await settle(4100);
    expect(count()).toBe(2);
    server.replies["order/tracking/F1"] = { data: placed };
    await settle(4100);
    expect(screen.getByText("We have it")).toBeDefined();
    expect(events("pc_screen")).toBe(1);
  },
);

test("a failure takes the page's place, with a way on and a way back", async () => {
  const { server } = follow({ data: placed });
  const { navigator } = await open();
  server.replies["order/tracking/F1"] = new Refused("Down", 500);
  await settle(4100);
  // The last good data is dropped on a failure rather than left standing beside the error.
  expect(screen.queryByText("We have it")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Go back" }));
  expect(navigator.pop).toHaveBeenCalledOnce();
  server.replies["order/tracking/F1"] = { data: placed };
  // A failure ends the regular requests, yet returning to the front starts them again and the page
  // recovers.
  await act(async () => sendToBackground());
  await act(async () => bringToForeground());
  await settle();
  expect(screen.getByText("We have it")).toBeDefined();
});

test("an order that failed leads back to the restaurant's menu", async () => {
  follow({ data: { ...placed, status: "failed" } });
  const { navigator } = await open();
  expect(events("pg_failure_page_impression")).toBe(1);
  fireEvent.click(screen.getByRole("button", { name: "Back to the menu" }));
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ screen: "zarn.FoodRestaurantDetailsScreen", passProps: { outletCode: "wok" } }),
  );
});

const place = (lat: number) => ({ location: { lat, lng: 55.1 } });
// The second row has a rider without a location, the third a full set of places but a status too
// early for the map.
test.each([
  ["delivering", place(25.2), true],
  ["delivering", {}, false],
  ["preparing", place(25.2), false],
])("an order that is %s with a rider at %o shows the map: %s", async (status, rider, hasMap) => {
  const address = place(25.1);
  follow({ data: { ...placed, status, rider, address, restaurant: { ...restaurant, ...place(25.3) } } });
  await open();
  expect(screen.queryByTestId("MapView") !== null).toBe(hasMap);
});

test("the quick shop's products are asked for once, however often the order is", async () => {
  // A function makes a new row object for every answer, so a product request tied to the object's
  // identity would be repeated three times here.
  const row = () => ({ type: "productCarouselInstant", productUrl: "/snacks", name: "Snacks" });
  const { server, count } = follow(() => ({ data: { ...placed, quickosItemCarousel: row() } }));
  server.replies["catalog/snacks"] = { hits: [{ sku: "1", name: "Crisps" }] };
  await open();
  await settle(8100);
  expect(count()).toBe(3);
  expect(server.asked.filter((one) => one.endsWith("/snacks"))).toHaveLength(1);
});

const overlays = ({ showOverlay }: ReturnType<typeof fakeNavigator>) =>
  showOverlay.mock.calls.map(
    ([request]) => request as { screen: string; passProps: Record<string, () => void> },
  );
const notificationKey = "@ZarnAppStore:food-notification-banner";

test("a reward shows once, and counts as seen only when the customer goes on", async () => {
  follow({ data: { ...placed, rewardPopup: { code: "cake" } } });
  for (const isSeen of [false, true]) {
    const { navigator, unmount } = await open();
    // Twenty seconds bring several more answers with the same reward, and none of them may open a
    // second overlay.
    await settle(20_000);
    const [overlay, ...others] = overlays(navigator);
    expect(overlay?.screen).toBe("zarn.FoodRewardPopupScreen");
    expect(others).toEqual([]);
    // The first round leaves without onNext, so the reward has to appear again in the second; only
    // then is it stored as seen.
    if (isSeen) overlay?.passProps.onNext?.();
    unmount();
  }
  await settle();
  const { navigator } = await open();
  expect(overlays(navigator)).toEqual([]);
});

// The list in each row is what storage holds beforehand. An empty list or one of five leads to the
// offer; one to four entries only count the order, and an order already listed changes nothing.
test.each([
  ["no order", [], "denied", true],
  ["five orders", ["1", "2", "3", "4", "5"], "blocked", true],
  ["two orders", ["1", "2"], "denied", false],
  ["this order", ["F1"], "denied", false],
  ["no order", [], "granted", false],
] as const)(
  "after %s (%o) with notifications %s, they are offered: %s",
  async (_, orders, permission, isOffered) => {
    // Some servers say "no reward" like this.
    follow({ data: { ...placed, rewardPopup: {} } });
    phone.permissions.check.mockResolvedValue(permission);
    await phone.storage.setItem(notificationKey, JSON.stringify(orders));
    const { navigator } = await open();
    const [overlay] = overlays(navigator);
    expect(overlay?.screen).toBe(isOffered ? "zarn.FoodNotificationsOverlayScreen" : undefined);
    // Dismissing restarts the count with this order alone, so five stored orders become just F1.
    overlay?.passProps.onDismiss?.();
    await settle();
    // Orders 1 and 2 become 1, 2 and F1, while a granted permission or a listed F1 leaves the
    // storage untouched.
    const isCounted = !isOffered && permission !== "granted" && !orders.some((one) => one === "F1");
    expect(JSON.parse((await phone.storage.getItem(notificationKey)) ?? "")).toEqual(
      isOffered ? ["F1"] : isCounted ? [...orders, "F1"] : orders,
    );
  },
);
