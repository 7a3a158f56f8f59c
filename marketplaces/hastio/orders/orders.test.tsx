/*
 * Tests the order screens and hooks against a fake server and a fake navigator. Most cases render
 * a screen with prepared answers, press or wait, and then look at the text on screen, the requests
 * sent and the screens opened. Answers can be swapped in `server.replies` midway, so that the next
 * request meets a different server. Two small components, `History` and `Details`, make the hooks
 * reachable without a whole screen.
 */
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import HTOrderDetails from "../details/HTOrderDetails";
import HTPaymentReview from "../payment/HTPaymentReview";
import HTReplacementScreen from "../replacement/HTReplacementScreen";
import HTTrackOrderScreen from "../tracking/HTTrackOrderScreen";
import type { HTOrderData } from "./HTOrderData";
import HTOrdersScreen from "./HTOrdersScreen";
import { HTReviewChangesWidgetWithTimer } from "./HTReviewChangesWidgetWithTimer";
import { useHTOrderDetails } from "./useHTOrderDetails";
import { useHTOrderHistory } from "./useHTOrderHistory";

afterEach(() => {
  // One test freezes the clock. Restoring it here also covers the case that the test fails
  // halfway.
  vi.useRealTimers();
  cleanup();
});

/**
 * A signed-in customer, shared by the tests through spreading. `answers` is added where a test
 * needs the server to say something particular.
 */
const surroundings = {
  marketplace: "rerududire",
  actions: [CustomerActions.signInSuccess({ id: 1 })],
} as const;

/**
 * A finished order by default. Tests that need one under way override `orderStatusCode`.
 */
const order: HTOrderData = {
  orderNr: "HT1",
  orderRef: "1",
  orderStatusCode: "delivered",
  customerStatusCode: "delivered",
  currencyCode: "AED",
  orderTotal: 20,
  storeInfo: { storeCode: "noor", name: "Noor" },
  products: [{ productCode: "milk", name: "Milk", price: 5, qty: 2, statusCode: "returned" }],
};
/**
 * Lists pushes before modals, whatever the order in which they were opened.
 */
const opened = (navigator: ReturnType<typeof fakeNavigator>) =>
  [...navigator.push.mock.calls, ...navigator.showModal.mock.calls].map(([request]) => request);

test("an order that is over fills a basket once more, any other is followed", async () => {
  // "picked_up" isn't among the endings in `isOver`, so this order is offered for tracking and not
  // for ordering again.
  const underWay = { ...order, orderNr: "HT2", orderStatusCode: "picked_up" };
  const { navigator, server } = await showScreen(
    HTOrdersScreen,
    {},
    {
      ...surroundings,
      answers: {
        "order/history": { data: { orders: [order, underWay] } },
        "session/reorder": {
          data: { checkoutSessionCode: "s", storeInfo: { storeCode: "noor", name: "Noor" } },
        },
      },
    },
  );
  await press(/^Track order: /);
  await press(/^Order again: /);
  // The last request is the one to order again, and it names the finished order.
  expect(server.bodies.at(-1)).toEqual({ orderNr: "HT1" });
  // Tracking was pressed first but stands second, because it opens as a modal and `opened` lists
  // the pushes before those.
  expect(opened(navigator)).toMatchObject([
    { screen: "zarn.HTBasketScreen", passProps: { storeCode: "noor", storeName: "Noor" } },
    { screen: "zarn.HTTrackOrderScreen", passProps: { orderNr: "HT2" } },
  ]);
});

test("a first page that fails can be asked for again, and says what an empty one doesn't", async () => {
  const { server, navigator } = await showScreen(
    HTOrdersScreen,
    {},
    {
      ...surroundings,
      answers: { "order/history": new Refused("Not now", 500) },
    },
  );
  // A failure must not look like a customer without orders.
  expect(screen.queryByText("No orders yet")).toBeNull();
  server.replies["order/history"] = { data: { orders: [] } };
  await press("Try again");
  expect(screen.getByText("No orders yet")).toBeTruthy();
  server.replies["order/history"] = { data: { orders: [order] } };
  // Coming back to the screen loads without a press, and from the first page, as the request below
  // shows.
  act(() => navigator.appear());
  await settle();
  expect(server.bodies.at(-1)).toEqual({ page: 1, limit: 10 });
  expect(screen.getByText("Noor")).toBeTruthy();
});

test.each([
  ["a review of changes", HTReplacementScreen],
  ["a payment review", HTPaymentReview],
  ["the details", HTOrderDetails],
])("a link without a number to %s leads home", async (_, Screen) => {
  // The empty props stand for a link that names no order.
  const { phone } = await showScreen(Screen, {}, surroundings);
  // `getByText` throws where the text is missing, so this line is a check by itself.
  screen.getByText("We can't show this order right now");
  // The hint belongs to an order that is being asked for, and here there is none to ask for.
  expect(screen.queryByText(/We keep trying/)).toBeNull();
  await press("Back to home");
  expect(phone.navigation.popToRoot).toHaveBeenCalledOnce();
});

test.each([
  ["the details", HTOrderDetails],
  ["a payment review", HTPaymentReview],
])("an empty record in place of a product replaces nothing in %s", async (_, Screen) => {
  // An empty object is truthy, so a plain check for `replacedWith` would take it for a replacement
  // and might show a quantity of zero.
  const milk = { productCode: "milk", name: "Milk", price: 5, qty: 2, replacedWith: {} };
  const answers = { "order/details": { data: { ...order, orderStatusCode: "approved", products: [milk] } } };
  await showScreen(Screen, { orderNr: "HT1" }, { ...surroundings, answers });
  expect(screen.getByText("Milk")).toBeTruthy();
  expect(screen.queryByText("Replacements")).toBeNull();
  expect(screen.queryByText(/x0/)).toBeNull();
});

test("whom the server has forgotten finds the way to sign in, and no sheet over it", async () => {
  const answers = { "": new Refused("Please sign in to continue.", 401) };
  const { navigator } = await showScreen(
    HTTrackOrderScreen,
    { orderNr: "HT1" },
    { ...surroundings, answers },
  );
  await settle(50);
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
  // The screen itself shows the way to sign in, so a sheet would just cover it.
  expect(navigator.showOverlay).not.toHaveBeenCalled();
});

// The status differs from screen to screen, so that each has the order in a state it deals with.
test.each([
  ["the details", HTOrderDetails, "approved"],
  ["a payment review", HTPaymentReview, "pending_payment_update"],
  ["a review of changes", HTReplacementScreen, "pending_cx_approval"],
  ["the tracking", HTTrackOrderScreen, "approved"],
])("whoever signs in after somebody else sees nothing of their order in %s", async (_, Screen, status) => {
  const answers = { "order/details": { data: { ...order, orderStatusCode: status } } };
  const { server, store } = await showScreen(Screen, { orderNr: "HT1" }, { ...surroundings, answers });
  // Makes sure that the order was there at first. Without this the last check would pass on an
  // empty screen too.
  expect(screen.getAllByText(/Milk|Noor/)).not.toEqual([]);
  // From here on the server gives nothing away, so an order still on screen could only be left
  // over from the first customer.
  server.replies["order/details"] = new Refused("Not yours", 404);
  await act(async () => void store.dispatch(CustomerActions.signOutSuccess()));
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 2 })));
  await settle();
  expect(screen.queryAllByText(/Milk|Noor/)).toEqual([]);
});

/**
 * Hooks run only within a component, so this one puts `loadNextPage` behind a button.
 */
function History({ navigator }: { navigator: ReturnType<typeof fakeNavigator> }) {
  const { loadNextPage } = useHTOrderHistory(navigator);
  return <button type="button" onClick={() => void loadNextPage()} aria-label="next" />;
}

test("why a further page is missing stands in the shop's own sheet", async () => {
  const navigator = fakeNavigator();
  const { server } = await show(<History navigator={navigator} />, {
    ...surroundings,
    answers: { "order/history": { data: { orders: [order] } } },
  });
  // Set after the first page has loaded, so that the failure meets a further page.
  server.replies["order/history"] = new Refused("Not now");
  await press("next");
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
});

// Seconds left, number of changes, text, and the time before and after one second. 125 * 60 + 40
// seconds read "125:40", as hours are counted in minutes. An expiry five seconds ago stays at
// "00:00" and doesn't go below it.
test.each([
  [90, 2, "2 changes to review", ["01:30", "01:29"]],
  [125 * 60 + 40, 1, "1 change to review", ["125:40", "125:39"]],
  [-5, 1, "1 change to review", ["00:00", "00:00"]],
])("%s seconds are left to answer", async (seconds, count, text, times) => {
  // With a fixed clock no time passes while rendering, so the first reading is exact.
  vi.useFakeTimers({ now: new Date("2026-12-24T08:00:00Z") });
  // In UTC, though it doesn't say so.
  const expiredAt = new Date(Date.now() + seconds * 1000).toISOString().slice(0, 19);
  const change = { productCode: "milk", adjustmentCode: "a", adjustmentType: "cancel", expiredAt };
  await show(
    <HTReviewChangesWidgetWithTimer
      changesNr={count}
      adjustments={Array(count).fill(change)}
      navigator={fakeNavigator()}
      orderNumber="HT1"
    />,
    surroundings,
  );
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByText(times[0] ?? "")).toBeTruthy();
  await settle(1000);
  expect(screen.getByText(times[1] ?? "")).toBeTruthy();
});

const details = { data: order };

/**
 * Writes the hook's state as text, such as "delivered false" for the status code and `isLoading`,
 * and puts two of its changes behind buttons.
 */
function Details({ navigator }: { navigator: ReturnType<typeof fakeNavigator> }) {
  const { orderDetails, isLoading, ...changes } = useHTOrderDetails("HT1", navigator);
  const status = `${orderDetails?.orderStatusCode} ${isLoading}`;
  const payment = { orderNr: "HT1", paymentMethodCode: "prepaid" } as const;
  return (
    <>
      <output>{status}</output>
      <button type="button" onClick={() => void changes.cancelOrder()} aria-label="cancel" />
      <button type="button" onClick={() => void changes.changeOrderPayment(payment)} aria-label="pay" />
    </>
  );
}

test("an order loads with its screen, and again after it was cancelled", async () => {
  const navigator = fakeNavigator();
  const { server } = await show(<Details navigator={navigator} />, {
    ...surroundings,
    answers: { "order/details": details, "order/cancel": new Refused("Too late") },
  });
  const status = () => screen.getByRole("status").textContent;
  expect(status()).toBe("delivered false");
  fireEvent.click(screen.getByLabelText("cancel"));
  await settle();
  // One request for the order and one to cancel it. A refusal settles the matter, so the order
  // isn't read a second time.
  expect(server.asked).toHaveLength(2);
  expect(status()).toBe("delivered false");
  expect(navigator.showOverlay).toHaveBeenCalledTimes(1);
  server.replies["order/cancel"] = {};
  // The cancellation now succeeds, and the new status can reach the screen only if the hook reads
  // the order again.
  server.replies["order/details"] = { data: { ...order, orderStatusCode: "canceled" } };
  fireEvent.click(screen.getByLabelText("cancel"));
  await settle();
  expect(status()).toBe("canceled false");
  fireEvent.click(screen.getByLabelText("pay"));
  await settle();
  // A successful change of payment leaves the hook busy, so `isLoading` stays true.
  expect(status()).toBe("canceled true");
});
