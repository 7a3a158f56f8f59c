/*
 * Runs the food home's order strip against a fake server and a real store, and checks when it asks
 * for news, what it shows and which overlays it opens. `open` sets up the server, store and strip
 * and waits for the first answer. The tests then move fake time with `settle`, hide or show the
 * screen with `show`, leave and return with `comeBack`, and read the outcome from the request
 * count and the navigator's calls.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../../src/app/configureStore";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { appStore } from "../../../src/store/appStore";
import { FoodHomeOverlaysQueue } from "../FoodHomeOverlaysQueue";
import { FoodHomeScreenOrderStatus } from "./FoodHomeScreenOrderStatus";

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  // The queue is one object for the whole module, so it outlives a test. Overlays still waiting
  // are dropped and the running flag is reset, or a question left open in one test would hold up
  // the next.
  FoodHomeOverlaysQueue.flush();
  FoodHomeOverlaysQueue.isRunning = false;
});
afterEach(() => vi.useRealTimers());

const comeBack = () => {
  act(sendToBackground);
  act(bringToForeground);
};
/**
 * The discount is a negative amount: 100 and -10 leave 90 to pay.
 */
const cart = { outletCode: "wok", outletName: "Wok Avenue", orderSubtotal: 100, orderDiscountItem: -10 };
const active = [{ orderNr: "F1", status: "preparing", title: "Cooking", description: "Wok Avenue" }];
/**
 * Even with a time of 0 the async advance lets pending promises run, which is how an answer gets
 * from the fake server to the screen. `act` applies the renders that follow.
 */
const settle = (time = 0) => act(() => vi.advanceTimersByTimeAsync(time));

async function open(answer: object, navigator = fakeNavigator()) {
  const server = fakeServer({ "order/homepage": { data: answer } });
  const store = legacy_createStore(rootReducer);
  // Set before the render, so that code reading `appStore` and components under the `Provider`
  // share one store from the start.
  appStore.set(store);
  const strip = (isActiveScreen: boolean) => (
    <Provider store={store}>
      <FoodHomeScreenOrderStatus navigator={navigator} isActiveScreen={isActiveScreen} />
    </Provider>
  );
  const { rerender } = render(strip(true));
  await settle();
  // Renders the same tree again with another flag, so the component keeps its state as it does
  // when a tab is switched.
  const show = async (isShown: boolean) => {
    rerender(strip(isShown));
    await settle();
  };
  const count = () => server.asked.filter((one) => one.endsWith("homepage")).length;
  return { server, navigator, show, count };
}
/**
 * Lists the overlays that were asked for, in order. Requests that failed are among them, as the
 * mock records each call.
 */
const overlays = ({ showOverlay }: ReturnType<typeof fakeNavigator>) =>
  showOverlay.mock.calls.map(
    ([request]) =>
      request as { screen: string; passProps: { onDismiss: () => void; announcement?: { code: string } } },
  );

// Also checks that an active order comes before the guest's basket: with both in the answer,
// "Finish your order" isn't shown.
test("a meal on its way is asked for while somebody looks, in one chain", async () => {
  const { navigator, show, count } = await open({ active, guestCart: cart });
  expect(screen.queryByText("Finish your order")).toBeNull();
  fireEvent.click(screen.getByText("Cooking"));
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({
      screen: "zarn.FoodOrderTrackingScreen",
      passProps: { orderNr: "F1", backMode: "POP", allowPopGesture: true },
    }),
  );
  // Twenty seconds out of sight bring no new request, so the count stays at the 1 from the start.
  await show(false);
  await settle(20_000);
  expect(count()).toBe(1);
  // Being shown again and coming to the foreground follow directly on each other. Four more
  // requests in 8.1 seconds make 5; if each of the two had left its own chain running, there would
  // be more.
  await show(true);
  comeBack();
  await settle(8100);
  expect(count()).toBe(5);
});

// A placed order is asked about again: the first request and two repeats make 3. A canceled,
// delivered or unknown status ends it after the first, though the order stays on the strip.
test.each([
  ["placed", 3],
  ["canceled", 1],
  ["delivered", 1],
  [undefined, 1],
])("of an order that is %s the home asks %i times in eight seconds", async (status, times) => {
  const { count } = await open({ active: [{ orderNr: "F1", status, title: "Yours" }] });
  await settle(8100);
  expect(screen.getByText("Yours")).toBeDefined();
  expect(count()).toBe(times);
});

// Amounts may come as numbers or as text, and both have to give 90. The empty `cart` in the answer
// must not hide the guest's basket.
test.each([cart, { ...cart, orderSubtotal: "100.00", orderDiscountItem: "-10.00" }])(
  "without an address the guest's basket waits, and nothing more is asked: %j",
  async (guestCart) => {
    const { navigator, count } = await open({ active: [], cart: {}, guestCart });
    await settle(20_000);
    expect(count()).toBe(1);
    expect(screen.getByText(/90/)).toBeDefined();
    fireEvent.click(screen.getByText("Finish your order"));
    expect(navigator.push).toHaveBeenCalledWith(
      expect.objectContaining({
        screen: "zarn.FoodRestaurantDetailsScreen",
        passProps: { outletCode: "wok" },
      }),
    );
  },
);

test("each announcement shows once, the next after the first is closed", async () => {
  const { navigator } = await open({ active, announcements: [{ code: "a" }, { code: "b" }] });
  const codes = () => overlays(navigator).map(({ passProps }) => passProps.announcement?.code);
  await settle(300);
  expect(codes()).toEqual(["a"]);
  // The strip goes on asking in these twenty seconds and each answer names both announcements
  // again, yet "a" isn't repeated and "b" waits for its turn.
  await settle(20_000);
  expect(codes()).toEqual(["a"]);
  // Closing the first lets the queue go on to the second.
  overlays(navigator)[0]?.passProps.onDismiss();
  await settle(20_000);
  expect(codes()).toEqual(["a", "b"]);
  overlays(navigator)[1]?.passProps.onDismiss();
  await settle(20_000);
  expect(codes()).toEqual(["a", "b"]);
});

test("an announcement that doesn't come is shown another time", async () => {
  const navigator = fakeNavigator();
  // Only the first overlay fails. The list then holds "a" twice: the failed try and the one that
  // worked.
  navigator.showOverlay.mockRejectedValueOnce(new Error("offline"));
  await open({ active, announcements: [{ code: "a" }] }, navigator);
  await settle(20_000);
  const codes = overlays(navigator).map(({ passProps }) => passProps.announcement?.code);
  expect(codes).toEqual(["a", "a"]);
});

// Unlike an announcement, the question is tried again after a return to the app, so two calls are
// expected.
test("a question about a meal that doesn't come is asked on the next return", async () => {
  const navigator = fakeNavigator();
  navigator.showOverlay.mockRejectedValueOnce(new Error("offline"));
  await open({ active, todoRating: [{ orderNr: "F0", name: "Wok Avenue" }] }, navigator);
  await settle(3000);
  comeBack();
  await settle(3000);
  expect(overlays(navigator)).toHaveLength(2);
});

test("a meal is asked about at the start and on each return, and let go of when the question is closed", async () => {
  const todoRating = [{ orderNr: "F0", name: "Wok Avenue" }];
  const { server, navigator } = await open({ active, todoRating });
  await settle(8100);
  // The first question is still open at this return, so no second one is stacked on it.
  comeBack();
  await settle();
  expect(overlays(navigator)).toHaveLength(1);
  // This answer comes wrapped once more.
  server.replies["dismiss-rating"] = { data: { data: { active: [], todoRating: [] } } };
  // Closing the question sends the order number, and the answer replaces what the strip shows: its
  // empty `active` takes "Cooking" away.
  overlays(navigator)[0]?.passProps.onDismiss();
  await settle();
  expect(server.bodies).toContainEqual({ orderNr: "F0" });
  expect(screen.queryByText("Cooking")).toBeNull();
  // The homepage answer still lists F0 as unrated, so this return asks a second time.
  comeBack();
  await settle();
  expect(overlays(navigator)).toHaveLength(2);
});
