/*
 * Runs daily orders through a real store while the services, the alerts and the clock are faked. A
 * test puts the cart that the customer has seen into the store, sets what the server will answer,
 * dispatches `dailyCartPlaceOrder` and moves the clock on. It then checks how often an order was
 * sent, what the customer was told and what is left in the cart state. The spies and the clock are
 * set up afresh around each test, so an answer set in one doesn't reach the next.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerService } from "../account/CustomerService";
import { configureStore } from "../app/configureStore";
import { CheckoutService } from "../checkout/CheckoutService";
import { I18n } from "../i18n/I18n";
import { unsettledOrders } from "../ordering/unsettledOrders";
import { OrderService } from "../orders/OrderService";
import { appStore } from "../store/appStore";
import { CartActions } from "./CartActions";
import type { CartData } from "./CartData";
import { CartService } from "./CartService";
import { texts } from "./texts";

/** Where the customer is at the cart, or has gone on. */
function storeFor(isCartSeen = true) {
  const store = configureStore();
  // Code that reads `appStore` has to see the same store that the test dispatches to.
  appStore.set(store);
  store.dispatch(CartActions.setCartScreenVisibleState(isCartSeen));
  return store;
}

type Answer = Awaited<ReturnType<typeof CheckoutService.placeOrder>>;
/**
 * Not a status: it makes the fake server throw an error that has a request but no response, as
 * when the connection breaks.
 */
const lost = "lost";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(texts);
  // Fakes the date along with the timers, so slots that expire "in an hour" do so when a test
  // advances the clock.
  vi.useFakeTimers();
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  // By default the list of orders can't be fetched, so a test has to get its outcome from the
  // answers that it sets itself.
  vi.spyOn(OrderService, "getDailyOrders").mockRejectedValue({ request: {} });
  // A known customer is the normal case. The test about guests replaces this answer.
  vi.spyOn(CustomerService, "getCustomer").mockResolvedValue({ data: { id: 1 } } as never);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** What the bank says first, and then to each question; the last word stays. */
async function order(...statuses: string[]) {
  const store = storeFor();
  const answers = [...statuses];
  const next = async () => {
    // Placing and asking draw on the same list, so the first status answers `placeOrder` and the
    // rest answer the questions. The last one is left in the list and repeats for as long as
    // anyone asks.
    const status = answers.length > 1 ? answers.shift() : answers[0];
    if (status === lost) throw { request: {} };
    return {
      data: { orderNr: "N1", status, redirect: "https://bank.example", message: "Not enough money" },
    } as Answer;
  };
  const place = vi.spyOn(CheckoutService, "placeOrder").mockImplementation(next);
  const ask = vi.spyOn(CheckoutService, "getPlaceOrderStatus").mockImplementation(next);
  const onSuccess = vi.fn();
  const onThreeDSecure = vi.fn();
  const press = () =>
    store.dispatch(CartActions.dailyCartPlaceOrder({ paymentId: "7" }, "123", onSuccess, onThreeDSecure));
  press();
  expect(store.getState().cart.dailyOrder).toBe("open");
  // The second press comes while the order is "open" and must not send another, which the check
  // for exactly one call below proves.
  press();
  // More than eight minutes of faked time, enough for a series of questions to run to its end.
  await vi.advanceTimersByTimeAsync(500_000);
  expect(place).toHaveBeenCalledExactlyOnceWith(
    { paymentId: "7" },
    expect.objectContaining({ headers: { "x-cvv": "123" } }),
  );
  // Without an alert there is no first call, and `text` is then undefined.
  const [, text] = vi.mocked(Alert.alert).mock.calls[0] ?? [];
  return { onSuccess, onThreeDSecure, text, questions: ask.mock.calls.length };
}

test("an order is asked about until it stands, whatever gets lost on the way", async () => {
  const { onSuccess, text, questions } = await order("initiated", lost, "payment_pending", "confirmed");
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ orderNr: "N1" }));
  // "initiated" answers the order itself. The three questions get an error, "payment_pending" and
  // "confirmed", and no alert appears on the way.
  expect([text, questions]).toEqual([undefined, 3]);
});

test("an earlier order that has come meanwhile is told apart from the new one, which isn't sent", async () => {
  const earlier = { orderNr: "N0", status: "confirmed" };
  vi.spyOn(CheckoutService, "getPlaceOrderStatus").mockResolvedValue({ data: earlier } as Answer);
  const place = vi.spyOn(CheckoutService, "placeOrder");
  // Must be kept before the order is pressed, as it stands for one whose outcome the customer
  // hasn't heard yet.
  await unsettledOrders.keep(unsettledOrders.owner(), {
    kind: "daily",
    since: Date.now(),
    orderNumber: "N0",
  });
  const onSuccess = vi.fn();
  storeFor().dispatch(CartActions.dailyCartPlaceOrder({ paymentId: "7" }, "123", onSuccess));
  await vi.advanceTimersByTimeAsync(5000);
  // The earlier order's success must not pass for that of the new one, so `onSuccess` stays silent
  // and only the alert tells of it.
  expect([place.mock.calls, onSuccess.mock.calls]).toEqual([[], []]);
  expect(vi.mocked(Alert.alert).mock.calls.map(([title]) => title)).toEqual(["earlier_order_placed_title"]);
});

// Each row has the cart that the server gives when the order is pressed, the number of orders sent
// and the text shown. The customer has seen one product for 30.5. The third row keeps that count
// and price, so the address alone must stop the order.
test.each<[string, CartData | undefined, number, string | undefined]>([
  ["costs as much as was seen", { cartCount: 1, invoice: { total: 30.5 } }, 1, undefined],
  ["was changed on another phone", { cartCount: 2, invoice: { total: 84.5 } }, 0, "daily_cart_changed"],
  [
    "goes elsewhere now",
    { cartCount: 1, invoice: { total: 30.5 }, address: { id: 2 } },
    0,
    "daily_cart_changed",
  ],
  ["was emptied there", { cartCount: 0, items: [] }, 0, "daily_cart_gone"],
  ["can't be read", undefined, 0, I18n.t("common_request_failed")],
])("a cart that %s", async (_, cart, orders, told) => {
  const store = storeFor();
  store.dispatch(CartActions.getCartDataSuccess({ cartCount: 1, invoice: { total: 30.5 } }));
  vi.spyOn(CartService, "getCartData").mockImplementation(async () => {
    if (!cart) throw { request: {} };
    return { data: cart } as never;
  });
  const answer = { data: { orderNr: "N1", status: "confirmed" } } as Answer;
  const place = vi.spyOn(CheckoutService, "placeOrder").mockResolvedValue(answer);
  store.dispatch(CartActions.dailyCartPlaceOrder({}, ""));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(place).toHaveBeenCalledTimes(orders);
  expect(vi.mocked(Alert.alert).mock.calls.map(([, text]) => text)).toEqual(told ? [told] : []);
  // The cart that was read is shown even when the order is stopped: the count becomes 2 or 0, and
  // stays 1 where nothing could be read. `dailyOrder` is cleared in all rows, so the customer can
  // press again.
  expect(store.getState().cart).toMatchObject({ count: cart?.cartCount ?? 1, dailyOrder: undefined });
});

const hour = 3_600_000;
/** Two deliveries, the first of which comes at a time that can be ordered for so many hours. */
const comingAt = (time: string, hours: number, words = "Today"): CartData => {
  // A time with a colon is given as the slot's name and any other as its code, so "19:00 – 22:00"
  // makes a delivery without a code. The expiry counts from the faked present at the moment of the
  // call.
  const first = {
    deliveryDate: "2026-12-25",
    deliveryDateParam: words,
    // Some servers give it a name only.
    ...(time.includes(":") ? { deliveryTimeSlotName: time } : { deliveryTimeSlotCode: time }),
    deliverySlotExpires: new Date(Date.now() + hours * hour).toISOString(),
  };
  const second = { deliveryDate: "2026-12-26", deliveryTimeSlotCode: "8" };
  return { cartCount: 1, invoice: { total: 30.5 }, deliverySlotGroup: { 0: first, 1: second } };
};

// Each row has an action that brings the new cart into the store before the order, the new time,
// the orders expected from the first press and, where it isn't "16", the time seen first. Opening
// the cart or choosing a slot shows the customer the new time, while changing a preference doesn't
// count as that.
test.each([
  ["is the same in other words", undefined, "16", 1],
  ["has passed", undefined, "19", 0],
  ["has passed and had only a name", undefined, "19:00 – 22:00", 0, "16:00 – 19:00"],
  ["had passed before something else was changed", CartActions.setDailyCartPreferenceSuccess, "19", 0],
  ["had passed before the cart was opened again", CartActions.getCartDataSuccess, "19", 1],
  ["had passed before another was chosen", CartActions.setDailyCartDeliverySlotSuccess, "19", 1],
])("groceries whose time %s", async (_, change, time, orders, before = "16") => {
  const store = storeFor();
  store.dispatch(CartActions.getCartDataSuccess(comingAt(before, 1)));
  // The slot seen first lasts one hour, so it has expired by now. The new cart below is made after
  // this step, and its slot has three hours left.
  await vi.advanceTimersByTimeAsync(2 * hour);
  // The day is worded in another language than before. In the first row that is the only change of
  // wording, and it must not stop the order.
  const cart = comingAt(time, 3, "اليوم");
  if (change) store.dispatch(change(cart));
  vi.spyOn(CartService, "getCartData").mockResolvedValue({ data: cart } as never);
  const answer = { data: { orderNr: "N1", status: "confirmed" } } as Answer;
  const place = vi.spyOn(CheckoutService, "placeOrder").mockResolvedValue(answer);
  const press = async () => {
    store.dispatch(CartActions.dailyCartPlaceOrder({}, ""));
    await vi.advanceTimersByTimeAsync(10_000);
  };
  await press();
  expect(place).toHaveBeenCalledTimes(orders);
  expect(vi.mocked(Alert.alert).mock.calls.map(([, text]) => text)).toEqual(
    orders ? [] : ["daily_cart_changed"],
  );
  // The customer has seen the new time by now.
  if (!orders) await press();
  // Holds for all rows: either the first press sent the order, or the second did once the customer
  // had been told of the new time.
  expect(place).toHaveBeenCalledOnce();
});

// Three ways in which the server can fail to confirm who the customer is, each with its own text:
// its own words, a request to sign in, or the general error.
test.each([
  [
    "refuses them",
    () => Promise.reject({ response: { status: 401, data: { error: "Sign in." } } }),
    "Sign in.",
  ],
  ["names nobody", async () => ({ data: null }), "daily_cart_sign_in"],
  ["is silent", () => Promise.reject({ request: {} }), I18n.t("common_request_failed")],
])("a customer isn't told of a guest's cart as theirs where the server %s", async (_, answer, told) => {
  const store = storeFor();
  store.dispatch(CartActions.getCartDataSuccess({ cartCount: 1, invoice: { total: 30.5 } }));
  // This empty cart would otherwise lead to "daily_cart_gone", as in the table above.
  vi.spyOn(CartService, "getCartData").mockResolvedValue({ data: { cartCount: 0, items: [] } } as never);
  vi.mocked(CustomerService.getCustomer).mockImplementation(answer as never);
  const place = vi.spyOn(CheckoutService, "placeOrder");
  store.dispatch(CartActions.dailyCartPlaceOrder({}, ""));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(place).not.toHaveBeenCalled();
  expect(vi.mocked(Alert.alert).mock.calls.map(([, text]) => text)).toEqual([told]);
  // The count is still 1, so the empty cart didn't replace the one that the customer sees.
  expect(store.getState().cart).toMatchObject({ count: 1, dailyOrder: undefined });
});

// The price may be text with a separator, a subtotal only, or absent. The same invoice is seen and
// read again, so none of these may look like a change.
test.each([{ total: "1,250.50" as never }, { subtotal: 30.5 }, {}])(
  "a cart that costs %j can be ordered",
  async (invoice) => {
    const store = storeFor();
    store.dispatch(CartActions.getCartDataSuccess({ cartCount: 1, invoice }));
    vi.spyOn(CartService, "getCartData").mockResolvedValue({ data: { cartCount: 1, invoice } } as never);
    const answer = { data: { orderNr: "N1", status: "confirmed" } } as Answer;
    const place = vi.spyOn(CheckoutService, "placeOrder").mockResolvedValue(answer);
    store.dispatch(CartActions.dailyCartPlaceOrder({}, ""));
    await vi.advanceTimersByTimeAsync(10_000);
    expect([place.mock.calls.length, vi.mocked(Alert.alert).mock.calls]).toEqual([1, []]);
  },
);

test("a bank that wants to see the customer gets its page", async () => {
  const { onThreeDSecure, onSuccess } = await order("auth_required");
  // Called once although the clock runs on for 500 seconds, with the page and the order number
  // from the answer.
  expect(onThreeDSecure).toHaveBeenCalledExactlyOnceWith("https://bank.example", "N1");
  expect(onSuccess).not.toHaveBeenCalled();
});

test("a refused payment says why", async () => {
  expect((await order("payment_pending", "payment_failed")).text).toBe("Not enough money");
});

test.each([
  ["never ends", ["payment_pending"]],
  ["gets no answer at all", [lost]],
])("an order that %s is not called failed", async (_, statuses) => {
  const { text, onSuccess, questions } = await order(...statuses);
  // Which text appears depends on the row: with answers lost throughout, the order number never
  // arrives, while a pending payment does bring "N1".
  expect(["earlier_order_open", "lost_order_open"]).toContain(text);
  expect(onSuccess).not.toHaveBeenCalled();
  // Asking has to slow down or stop: fewer than 200 questions in 500 seconds is more than 2.5
  // seconds for each on average.
  expect(questions).toBeLessThan(200);
});

test("who has left the cart is told once, and can order again", async () => {
  // The cart isn't visible here, so a confirmed order is told by an alert and not through
  // `onSuccess`, which belongs to the screen that was left.
  const store = storeFor(false);
  const onSuccess = vi.fn();
  const answer = { data: { orderNr: "N1", status: "confirmed" } } as Answer;
  vi.spyOn(CheckoutService, "placeOrder").mockResolvedValue(answer);
  store.dispatch(CartActions.dailyCartPlaceOrder({}, "", onSuccess));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(vi.mocked(Alert.alert).mock.calls.map(([title]) => title)).toEqual(["earlier_order_placed_title"]);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(store.getState().cart.dailyOrder).toBeUndefined();
});
