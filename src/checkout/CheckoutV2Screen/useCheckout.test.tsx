/*
 * Drives the useCheckout hook against a fake server, navigator and clock, and checks above all
 * that an order is neither sent twice nor lost, and goes to the address on the screen. A test sets
 * the server's replies, opens the checkout, presses, lets time pass, and then reads what was
 * asked, pushed and alerted. Unmounting and opening again stands in for leaving or restarting,
 * while the store and the kept orders stay. The helpers share the variables below, which are built
 * anew before each test.
 */
import { act, renderHook } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { Alert, type AlertButton } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../account/CustomerActions";
import { AddressActions } from "../../address/AddressActions";
import { configureStore } from "../../app/configureStore";
import { unsettledOrders } from "../../ordering/unsettledOrders";
import { appStore } from "../../store/appStore";
import { ScreenState } from "../../store/states";
import { CheckoutService } from "../CheckoutService";
import { useCheckout } from "./useCheckout";

let store: ReturnType<typeof configureStore>;
let server: ReturnType<typeof fakeServer>;
let navigator: ReturnType<typeof fakeNavigator>;
/** What the shop knows: its orders, and whether the cart still holds something. */
let shop: { orders: string[]; isCartFull: boolean };
/**
 * Alerts are recorded instead of shown, so a test can press one of their buttons by calling its
 * onPress.
 */
let alerts: { title: string; text?: string; buttons?: AlertButton[] }[];

/**
 * The Kettle matters: tests about an earlier order give that one a Lamp, so that its contents
 * differ from this cart.
 */
const session = {
  total: 50,
  paymentMethods: [{ code: "cod", status: "active" }],
  shipments: [{ id: "S1", items: [{ title: "Kettle" }] }],
};
/**
 * Plays the shop taking an order: the newest number comes first and the cart is emptied. From N1,
 * order("N2") leaves N2, N1, and from then on the session is refused with a 409.
 */
const order = (nr: string) => {
  shop = { orders: [nr, ...shop.orders], isCartFull: false };
};

// The fake clock starts before the store and the hook exist, so that their timers run on it. The
// store goes to appStore as well as to the Provider, so code outside React reads the same state as
// the hook.
beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  store = configureStore();
  appStore.set(store);
  store.dispatch(CustomerActions.signInSuccess({ id: "C1" }));
  navigator = fakeNavigator();
  shop = { orders: ["N1"], isCartFull: true };
  alerts = [];
  vi.spyOn(Alert, "alert").mockImplementation(
    (title, text, buttons) => void alerts.push({ title, text, buttons }),
  );
  // The first two replies are functions that read shop when they are asked, so a change to it
  // during a test shows in the next answer.
  server = fakeServer({
    "api/v2/orders": () => ({ dataGroups: [{ data: shop.orders.map((orderNr) => ({ orderNr })) }] }),
    "session/session": () => (shop.isCartFull ? session : new Refused("Your cart is empty", 409)),
    "order/order-status": { status: "confirmed" },
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
/**
 * Moves the fake clock and lets promises settle on the way. With 0 the clock stands still, but
 * answers that are ready still arrive.
 */
const wait = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

/**
 * The wait of zero seconds lets the first load finish where its answers are ready. A reply that is
 * held back leaves the hook loading.
 */
async function openCheckout() {
  const view = renderHook(() => useCheckout(navigator), { wrapper });
  await wait(0);
  return view;
}
/**
 * The order's promise is dropped on purpose: awaiting it would hang the tests whose server doesn't
 * answer.
 */
const press = (view: Awaited<ReturnType<typeof openCheckout>>) =>
  act(async () => void view.result.current.placeOrder());
/**
 * Compares the end of the path, so "complete" also counts paymentintent/complete.
 */
const timesAsked = (end: string) => server.asked.filter((path) => path.endsWith(end)).length;
/**
 * Takes the props of each pushed screen whatever its name, so an unexpected push would make these
 * expectations fail too.
 */
const confirmed = () =>
  navigator.push.mock.calls.map(([request]) => (request as { passProps: object }).passProps);

// First, because some orders below leave their payments open.
test.each([
  ["opens the checkout", false, 2],
  ["comes back after an hour", true, 2],
  ["opens the checkout, and that then fails", false, 1],
])(
  "an order waits until it is known where it goes, with an address book that is slow when the customer %s",
  async (_, isLater, shown) => {
    const data = [
      { id: 1, addressKey: "A1" },
      { id: 2, addressKey: "A2" },
    ];
    store.dispatch(AddressActions.getAddressesSuccess(data));
    // This answer is held until book.answer below, which opens the gap in which a press must not
    // send anything.
    const book = later();
    server.replies["addresses/v2"] = isLater ? { data } : book.reply;
    server.replies["set-address"] = session;
    server.replies["place-order"] = "N2";
    const view = await openCheckout();
    // For the return after an hour the first load gets a quick book, and only the load after the
    // background gets the slow one.
    if (isLater) {
      server.replies["addresses/v2"] = book.reply;
      navigator.appear();
      act(sendToBackground);
      await wait(3600);
      act(bringToForeground);
      await wait(0);
    }
    const sent = () => [timesAsked("set-address"), timesAsked("place-order")];
    await press(view);
    // The press in the gap told no address and sent no order. The session was read once on
    // opening, and a second time after the return.
    expect([timesAsked("session/session"), ...sent()]).toEqual([isLater ? 2 : 1, 0, 0]);
    // A book that arrives moves the checkout to address 2. One that fails leaves it at address 1,
    // and the checkout becomes usable all the same.
    book.answer(shown === 2 ? { data, selected: { id: 2 } } : silence);
    await wait(0);
    expect(view.result.current).toMatchObject({ state: ScreenState.SUCCESS, address: { id: shown } });
    await press(view);
    await wait(1);
    expect(sent()).toEqual([0, 1]);
  },
);

test.each([
  ["at once, also where the book still names the one before", 1, [1, 1]],
  ["only once the session has it again, where another phone has chosen one meanwhile", 3, [2, 0]],
])("who has chosen an address and comes back after an hour orders there %s", async (_, named, sent) => {
  const data = [1, 2, 3].map((id) => ({ id, addressKey: `A${id}` }));
  store.dispatch(AddressActions.getAddressesSuccess(data));
  server.replies["addresses/v2"] = { data, selected: { id: 1 } };
  server.replies["set-address"] = session;
  server.replies["place-order"] = "N2";
  const view = await openCheckout();
  await act(async () => view.result.current.changeAddress(2, data));
  await wait(0);
  // This is what the book says after the hour. Naming 1, the address before the change, it doesn't
  // undo the choice of 2, and the press orders at once. Naming 3 it shows a newer choice
  // elsewhere, so the press first tells the session 2 again: two calls of set-address and no order
  // yet.
  server.replies["addresses/v2"] = { data, selected: { id: named } };
  navigator.appear();
  act(sendToBackground);
  await wait(3600);
  act(bringToForeground);
  await wait(0);
  await press(view);
  await wait(1);
  expect(view.result.current.address.id).toBe(2);
  expect([timesAsked("set-address"), timesAsked("place-order")]).toEqual(sent);
});

test("two fingers place one order", async () => {
  const answer = later();
  server.replies["place-order"] = answer.reply;
  const view = await openCheckout();
  // Both calls run before React can render in between, so a disabled button couldn't stop the
  // second. The press after them comes while the answer is still pending.
  await act(async () => {
    void view.result.current.placeOrder();
    void view.result.current.placeOrder();
  });
  await press(view);
  answer.answer("N2");
  await wait(1);
  expect(timesAsked("place-order")).toBe(1);
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
});

test("whoever leaves while paying and comes back sees how it ended", async () => {
  const bank = later();
  server.replies["place-order"] = "N2";
  server.replies["order/order-status"] = { status: "pending", clientSecret: "secret" };
  // The bank's answer is held back, so the hook is unmounted in the middle of the payment.
  server.replies["paymentintent/complete"] = bank.reply;
  const left = await openCheckout();
  await press(left);
  left.unmount();
  const view = await openCheckout();
  expect(view.result.current.state).toBe(ScreenState.RESOLUTION);
  server.replies["order/order-status"] = { status: "confirmed" };
  bank.answer({ status: "payment_confirmed" });
  await wait(1);
  // The payment was completed once, although two hooks saw the order: the second takes up the
  // result and doesn't pay again.
  expect([timesAsked("complete"), confirmed()]).toMatchObject([1, [{ orderNumber: "N2" }]]);
});

test("after the confirmation another press orders nothing", async () => {
  server.replies["place-order"] = "N2";
  const view = await openCheckout();
  await press(view);
  await wait(1);
  // The pushed confirmation doesn't unmount the hook, so a press can still reach it.
  await press(view);
  await wait(1);
  expect([timesAsked("place-order"), confirmed().length]).toEqual([1, 1]);
});

test.each([
  ["has taken what was in the cart is its confirmation", () => new Refused("Your cart is empty", 409), 1],
  ["has left the cart full is told apart from it", session, 0],
  ["comes before a cart that can't be read is told apart from it", silence, 0],
])("an order that was left open elsewhere and %s", async (_, cart, confirmations) => {
  const view = await openCheckout();
  // Kept only once the checkout is open, so the press is the first to meet this order. The key is
  // the customer's id with a colon.
  await unsettledOrders.keep("C1:", { kind: "shop", since: Date.now(), orderNumber: "N2" });
  // The cart decides what N2 means. If it is empty, N2 has taken it and is confirmed. If it is
  // full or can't be read, an alert tells of N2 instead, and in none of the cases is a new order
  // sent.
  server.replies["session/session"] = cart;
  await press(view);
  await wait(1);
  expect([timesAsked("place-order"), confirmed().length]).toEqual([0, confirmations]);
  expect(alerts.map(({ title }) => title)).toEqual(confirmations ? [] : ["earlier_order_placed_title"]);
});

test("who has filled the cart anew and asks again about an open order isn't told that the cart is ordered", async () => {
  await unsettledOrders.keep("C1:", { kind: "shop", since: Date.now(), orderNumber: "N2" });
  // The order holds a Lamp and the cart a Kettle. By this difference a confirmed N2 gives an alert
  // and not the confirmation screen, which would claim that the present cart is ordered.
  const shipments = [{ id: "S0", items: [{ title: "Lamp" }] }];
  server.replies["order/order-status"] = { status: "pending", shipments };
  const view = await openCheckout();
  expect(view.result.current.state).toBe(ScreenState.RESOLUTION);
  server.replies["order/order-status"] = { status: "confirmed", shipments };
  await act(async () => view.result.current.followAgain("N2"));
  await wait(1);
  expect([view.result.current.state, confirmed()]).toEqual([ScreenState.SUCCESS, []]);
  expect(alerts.map(({ title }) => title)).toEqual(["earlier_order_placed_title"]);
});

test("who has filled the cart anew hears of the order before, and can order", async () => {
  // Ten minutes old, so well within the hour for which an open order counts.
  await unsettledOrders.keep("C1:", { kind: "shop", since: Date.now() - 600_000, orderNumber: "N2" });
  const shipments = [{ id: "S0", items: [{ title: "Lamp" }] }];
  server.replies["order/order-status"] = { status: "confirmed", shipments };
  const view = await openCheckout();
  expect([view.result.current.state, confirmed()]).toEqual([ScreenState.SUCCESS, []]);
  expect(alerts.map(({ title }) => title)).toEqual(["earlier_order_placed_title"]);
  // The news about N2 has settled it, so the next press may send a new order.
  server.replies["place-order"] = "N3";
  await press(view);
  await wait(1);
  expect(confirmed()).toMatchObject([{ orderNumber: "N3" }]);
});

test.each([
  ["for an hour", 70, ScreenState.RESOLUTION],
  ["no longer", 3700, ScreenState.SUCCESS],
])("an order that the shop doesn't find keeps the customer from another %s", async (_, age, state) => {
  // The two ages lie on either side of an hour: after 70 seconds a 404 may still mean that the
  // order is on its way, while after 3700 it no longer holds the customer back.
  await unsettledOrders.keep("C1:", { kind: "shop", since: Date.now() - age * 1000, orderNumber: "N2" });
  server.replies["order/order-status"] = new Refused("Not found", 404);
  const view = await openCheckout();
  expect(view.result.current.state).toBe(state);
});

test.each([
  ["never comes", silence],
  ["is a server's in trouble", new Refused("<html>", 502)],
  ["names no order", null],
])("an order whose answer %s is found, and never sent again", async (_, answer) => {
  // The shop takes the order first and then gives an answer without a number, so N2 can only be
  // learnt from the list of orders.
  server.replies["place-order"] = () => {
    order("N2");
    return answer;
  };
  const view = await openCheckout();
  await press(view);
  await wait(1);
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
  expect(timesAsked("place-order")).toBe(1);
  expect(alerts).toEqual([]);
});

test("an order that reaches the shop late is found", async () => {
  server.replies["place-order"] = silence;
  const view = await openCheckout();
  await press(view);
  // After 50 seconds the search is still on, so the press that follows must not send a second
  // order.
  await wait(50);
  expect(view.result.current.isSeeking).toBe(true);
  await press(view);
  // The order turns up in the list only now, and three more seconds are enough for the search to
  // see it.
  order("N2");
  await wait(3);
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
  expect(timesAsked("place-order")).toBe(1);
});

test("only when no order has come for a minute can the customer press again", async () => {
  server.replies["place-order"] = silence;
  const view = await openCheckout();
  await press(view);
  // The two waits enclose the minute: at 58 seconds the checkout is still blocked, at 62 it is
  // free and the customer has been told that no order came.
  await wait(58);
  expect(view.result.current.state).toBe(ScreenState.RESOLUTION);
  await wait(4);
  expect(view.result.current.state).toBe(ScreenState.SUCCESS);
  expect(alerts.map(({ title }) => title)).toEqual(["lost_order_none_title"]);
  server.replies["place-order"] = "N2";
  await press(view);
  await wait(1);
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
});

test("a shop that can't be asked leaves the order open, also after a restart", async () => {
  // The list falls silent only when the order is sent, so before that it could still be read.
  server.replies["place-order"] = () => {
    server.replies["api/v2/orders"] = silence;
    return silence;
  };
  const view = await openCheckout();
  await press(view);
  await wait(130);
  // A list that can't be read proves nothing, unlike one without a new order. The search ends, but
  // the order stays open and the customer can't send another.
  expect(view.result.current).toMatchObject({
    state: ScreenState.RESOLUTION,
    isSeeking: false,
    resolution: { error: "lost_order_open" },
  });
  view.unmount();
  const again = await openCheckout();
  // The open order was kept, so a new checkout takes up the search again.
  expect(again.result.current.isSeeking).toBe(true);
});

test("the app is closed before the answer comes: the next checkout finds the order", async () => {
  server.replies["place-order"] = () => {
    order("N2");
    // A promise that never settles: the first hook is gone without having learnt a number, and the
    // second has to find the order.
    return new Promise(() => undefined);
  };
  const view = await openCheckout();
  await press(view);
  view.unmount();
  await openCheckout();
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
  expect(timesAsked("place-order")).toBe(1);
});

test("a card pays the order that was found, once", async () => {
  const card = { id: "7", mask: "4242", isSelected: true };
  const isOpen = new Refused("Pay N2 first", 409, {
    screenType: "resolution",
    actions: [{ action: "goto-order-status", params: { orderNr: "N2" } }],
  });
  let isPlaced = false;
  // Once the order is placed the session is refused, and the refusal itself names N2 as the order
  // to pay.
  server.replies["session/session"] = () =>
    isPlaced
      ? isOpen
      : { ...session, paymentMethods: [{ code: "cc_zarnpay", status: "active", cards: [card] }] };
  server.replies["place-order"] = () => {
    isPlaced = true;
    return silence;
  };
  // Completing the payment turns the order's status from pending to confirmed, so a second
  // completion would show in the count below.
  let isPaid = false;
  server.replies["order/order-status"] = () =>
    isPaid ? { status: "confirmed" } : { status: "pending", clientSecret: "secret" };
  server.replies["paymentintent/complete"] = () => {
    isPaid = true;
    return { status: "payment_confirmed" };
  };
  const view = await openCheckout();
  await press(view);
  await wait(3);
  expect(timesAsked("paymentintent/complete")).toBe(1);
  // The card chosen before the answer was lost, 7, pays the order that was found, although the
  // session no longer lists it.
  expect(server.bodies).toContainEqual(
    expect.objectContaining({ clientSecret: "secret", orderNumber: "N2", idCustomerToken: "7" }),
  );
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
});

test("a card's code never pays with another card", async () => {
  const paidWith = (id: string) => ({
    ...session,
    paymentMethods: [{ code: "cc_zarnpay", status: "active", cards: [{ id, isSelected: true }] }],
  });
  server.replies["session/session"] = paidWith("7");
  const { result } = await openCheckout();
  // Arabic digits are accepted and kept as 123.
  act(() => result.current.setCvv("١٢٣"));
  expect(result.current.cvv).toBe("123");
  // The session now selects card 8, so the code typed for card 7 is dropped.
  await act(async () => result.current.edit(async () => ({ data: paidWith("8") })));
  expect(result.current.cvv).toBe("");
  // Typed with a new card, which the server then didn't take.
  act(() => result.current.setCvv("456", "9"));
  expect(result.current.cvv).toBe("");
  // The code was kept for card 9 while 8 was selected, and it appears as soon as the session
  // selects 9.
  await act(async () => result.current.edit(async () => ({ data: paidWith("9") })));
  expect(result.current.cvv).toBe("456");
});

test.each([["payment_rejected"], ["payment_cancelled"], ["payment_expired"], ["payment_failed"]])(
  "after %s the customer is told once, and orders anew, although the order still stands",
  async (status) => {
    server.replies["place-order"] = "N2";
    server.replies["order/order-status"] = { status: "pending", clientSecret: "secret" };
    server.replies["paymentintent/complete"] = { status };
    const view = await openCheckout();
    await press(view);
    // The order's status stays pending throughout these six seconds, yet the refusal gives one
    // alert and not a series.
    await wait(6);
    expect(alerts).toMatchObject([{ title: "common_something_went_wrong", text: "payment_refused" }]);
    // Pressing the alert's first button leaves the customer in a checkout that can order, without
    // waiting for N2 to change.
    await act(async () => alerts[0]?.buttons?.[0]?.onPress?.());
    expect(view.result.current.state).toBe(ScreenState.SUCCESS);
    server.replies["place-order"] = "N3";
    server.replies["order/order-status"] = { status: "confirmed" };
    await press(view);
    await wait(1);
    expect([alerts.length, confirmed()]).toMatchObject([1, [{ orderNumber: "N3" }]]);
  },
);

test("a payment that the bank has refused while the app was closed stands in nobody's way", async () => {
  await unsettledOrders.keep("C1:", { kind: "shop", since: Date.now(), orderNumber: "N2" });
  server.replies["order/order-status"] = { status: "pending", clientSecret: "secret" };
  // On opening, the payment's own status tells that it expired while the order still says pending.
  // The customer hears of it under the title for an earlier order and isn't held up.
  server.replies["paymentintent/status"] = { status: "payment_expired" };
  const view = await openCheckout();
  expect(view.result.current.state).toBe(ScreenState.SUCCESS);
  expect(alerts).toMatchObject([{ title: "earlier_order_failed_title", text: "payment_refused" }]);
});

test("a bank's page that can't be shown leaves an order that can be looked up", async () => {
  server.replies["place-order"] = "N2";
  server.replies["order/order-status"] = { status: "pending", clientSecret: "secret" };
  server.replies["paymentintent/complete"] = {
    status: "payment_ready_to_redirect",
    redirect_url: "https://bank.example",
  };
  // Fails once, just when the bank's page should open, so the payment stays unfinished after the
  // order was placed.
  navigator.showModal.mockRejectedValueOnce(new Error("No such screen"));
  const view = await openCheckout();
  await press(view);
  expect(view.result.current.state).toBe(ScreenState.ERROR);
  // Reloading turns the error into a resolution whose action carries N2, so the customer can still
  // get to that order.
  await act(async () => void view.result.current.reload());
  expect(view.result.current.resolution?.actions?.[0]?.params).toEqual({ orderNr: "N2" });
});

test("whoever signs in next hears nothing of the lost order", async () => {
  server.replies["place-order"] = silence;
  const view = await openCheckout();
  await press(view);
  act(() => void store.dispatch(CustomerActions.signInSuccess({ id: "C2" })));
  // Neither number was in the first customer's list. A search that went on after the change of
  // customer could take one of them for the lost order.
  shop.orders = ["N8", "N9"];
  await wait(70);
  expect([confirmed(), alerts]).toEqual([[], []]);
  // The lost order belongs to C1, so it is found once C1 is back and opens the checkout again.
  act(() => void store.dispatch(CustomerActions.signInSuccess({ id: "C1" })));
  shop.orders = ["N2", "N1"];
  view.unmount();
  await openCheckout();
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
});

test("the session learns that a phone number is verified", async () => {
  const address = { id: 1, addressKey: "A1", requiresPhoneVerification: true };
  store.dispatch(AddressActions.getAddressesSuccess([address]));
  // The store still has the phone as unverified, and only the book knows better.
  server.replies["addresses/v2"] = { data: [{ ...address, isPhoneVerified: true }] };
  server.replies["set-address"] = session;
  const view = await openCheckout();
  act(() => view.result.current.confirmPhone());
  await wait(1);
  // Confirming tells the session the same address again, though its key hasn't changed.
  expect(server.bodies).toContainEqual({ addressKey: "A1" });
  expect(view.result.current.address.isPhoneVerified).toBe(true);
});

test.each([
  ["chosen, also in the next checkout", 2],
  ["left where it is deleted in the chooser", 1],
  ["what it was edited to", 3],
])("the order goes to the address that is %s", async (_, shown) => {
  const [home, work] = [
    { id: 1, addressKey: "A1" },
    { id: 2, addressKey: "A2" },
  ];
  const edited = { id: 3, addressKey: "A3" };
  store.dispatch(AddressActions.getAddressesSuccess([home, work]));
  const told = () => server.bodies.filter((body) => body && Object.hasOwn(body, "addressKey"));
  // The server makes the address that it was told last the default of its book. That is how the
  // next checkout comes to know the choice.
  server.replies["set-address"] = () => {
    const { addressKey } = told().at(-1) as typeof home;
    const book = [home, work, edited].map((one) => ({
      ...one,
      defaultShipping: one.addressKey === addressKey,
    }));
    server.replies["addresses/v2"] = { data: book };
    return session;
  };
  const view = await openCheckout();
  await act(async () => view.result.current.changeAddress(2, [home, work]));
  await wait(1);
  expect([view.result.current.address.id, told()]).toEqual([2, [{ addressKey: "A2" }]]);
  if (shown !== 2) {
    // Either address 2 is gone, so 1 takes its place, or it keeps its id in the store with the new
    // key A3. The server's book lists that key under id 3, which is what the next checkout shows.
    const left = shown === 1 ? [home] : [home, { id: 2, addressKey: "A3" }];
    act(() => {
      // The store changes while the checkout is covered, as it would under the chooser, and the
      // hook tells the session of it when it appears again.
      navigator.disappear();
      store.dispatch(AddressActions.getAddressesSuccess(left));
    });
    await act(async () => navigator.appear());
    await wait(1);
    expect(told()).toEqual([{ addressKey: "A2" }, { addressKey: shown === 1 ? "A1" : "A3" }]);
  }
  view.unmount();
  const next = await openCheckout();
  expect(next.result.current.address.id).toBe(shown);
});

test("an address that was chosen on another phone is the one that the order goes to, and is shown", async () => {
  const [home, work] = [
    { id: 1, addressKey: "A1" },
    { id: 2, addressKey: "A2" },
  ];
  store.dispatch(AddressActions.getAddressesSuccess([home]));
  // The store knows only the first address, so both the second one and its selection come from the
  // book. The server has chosen it already, hence no set-address below.
  server.replies["addresses/v2"] = { data: [home, work], selected: { id: 2 } };
  server.replies["place-order"] = "N2";
  const view = await openCheckout();
  await press(view);
  expect(view.result.current.address.id).toBe(2);
  expect([timesAsked("set-address"), timesAsked("place-order")]).toEqual([0, 1]);
});

test.each([
  ["the session hears first where it goes", "A1", 1],
  ["it goes out at once where that can't be said", undefined, 0],
])("an address book that hangs holds an order up for three seconds, and %s", async (_, addressKey, times) => {
  store.dispatch(AddressActions.getAddressesSuccess([{ id: 1, addressKey }]));
  Object.assign(server.replies, {
    "addresses/v2": later().reply,
    "set-address": session,
    "place-order": "N2",
  });
  const view = await openCheckout();
  // Waits 2.9 and then 0.1 seconds to show that the checkout opens at three seconds and not
  // before.
  await wait(2.9);
  expect(view.result.current.state).toBe(ScreenState.LOADING);
  await wait(0.1);
  expect(view.result.current.state).toBe(ScreenState.SUCCESS);
  await press(view);
  // With a key the first press only tells the address, which gives 1 and 0, and the second orders.
  // Without one the first press orders, which gives 0 and 1, and the second adds nothing.
  expect([timesAsked("set-address"), timesAsked("place-order")]).toEqual([times, 1 - times]);
  if (times) expect(server.bodies).toContainEqual({ addressKey });
  await press(view);
  await wait(1);
  expect([timesAsked("set-address"), timesAsked("place-order")]).toEqual([times, 1]);
});

describe("after a change of the address", () => {
  const book = [
    { id: 1, addressKey: "A1" },
    { id: 2, addressKey: "A2" },
  ];
  /** Which one the server has, whether or not it could say so. */
  let held: string;
  // The address is noted before the reply is made, so an answer that gets lost has still changed
  // what the server holds.
  const answerWith = (reply: () => unknown) => {
    server.replies["set-address"] = () => {
      held = (server.bodies.at(-1) as { addressKey: string }).addressKey;
      return reply();
    };
  };
  const change = async () => {
    store.dispatch(AddressActions.getAddressesSuccess(book));
    held = "A1";
    // The book selects whatever the server holds: A2 gives the id 2.
    server.replies["addresses/v2"] = () => ({ data: book, selected: { id: Number(held.slice(1)) } });
    server.replies["place-order"] = "N2";
    const view = await openCheckout();
    await act(async () => view.result.current.changeAddress(2, book));
    await wait(1);
    return view;
  };

  test.each([
    ["once", 1, 2, [1, 1]],
    ["twice", 2, 1, [0, 1]],
  ])("whose answer is lost %s, the order goes where the screen says", async (_, lost, shown, orders) => {
    let left = lost;
    // Counts the lost answers down. After one, the screen shows 2 and the first press orders
    // there. After two, it shows 1, the first press only brings the server back to A1, and the
    // second orders.
    answerWith(() => (left-- > 0 ? silence : session));
    const view = await change();
    for (const count of orders) {
      expect(view.result.current.address.id).toBe(shown);
      await press(view);
      await wait(1);
      expect([held, timesAsked("place-order")]).toEqual([`A${shown}`, count]);
    }
  });

  test("that the server refuses, the next press orders", async () => {
    // A plain refusal takes the screen back to address 1, which the session still has, so the
    // press needs no further agreement.
    server.replies["set-address"] = new Refused("Too far", 409);
    const view = await change();
    await press(view);
    expect([view.result.current.address.id, timesAsked("place-order")]).toEqual([1, 1]);
  });

  test.each([
    ["edited to one that the server refuses", [{ id: 1, addressKey: "A3" }], 1],
    ["the only one and deleted", [], 0],
  ])("that was %s, nothing is ordered before another is agreed on", async (_, left, timesTold) => {
    server.replies["set-address"] = new Refused("Too far", 409);
    server.replies["place-order"] = "N2";
    server.replies["addresses/v2"] = { data: book.slice(0, 1) };
    const view = await openCheckout();
    act(() => {
      navigator.disappear();
      store.dispatch(AddressActions.getAddressesSuccess(left));
    });
    await act(async () => navigator.appear());
    expect(timesAsked("set-address")).toBe(timesTold);
    await press(view);
    // The edited address is told on return and again by the press, and refused both times, so the
    // order stays back. Where no address is left there is nothing to tell, and the press opens a
    // modal instead.
    expect([timesAsked("set-address"), timesAsked("place-order")]).toEqual([2 * timesTold, 0]);
    expect(navigator.showModal).toHaveBeenCalledTimes(1 - timesTold);

    // An address that the server accepts lifts the block, and the next press orders there.
    answerWith(() => session);
    server.replies["addresses/v2"] = { data: book, selected: { id: 2 } };
    await act(async () => view.result.current.changeAddress(2, book));
    await press(view);
    expect([held, timesAsked("place-order")]).toEqual(["A2", 1]);
  });

  test("to which something can't go, the order without it goes there", async () => {
    // Unlike a plain refusal, one with a resolution keeps the new address on the screen and lets
    // the customer settle what stands in the way.
    answerWith(() => new Refused("No kettles there", 409, { screenType: "resolution" }));
    const view = await change();
    expect(view.result.current.state).toBe(ScreenState.RESOLUTION);
    await act(async () => view.result.current.settle({ remove: "kettle" }));
    await wait(1);
    await press(view);
    expect([view.result.current.address.id, timesAsked("place-order")]).toEqual([2, 1]);
  });
});

test("after a lost change of the payment the server's own is seen before anything is ordered", async () => {
  server.replies["set-payment-method"] = silence;
  server.replies["place-order"] = "N2";
  const view = await openCheckout();
  await act(async () =>
    view.result.current.edit(() => CheckoutService.setPaymentMethod({ paymentMethodCode: "tabby" })),
  );
  const paymentMethods = [{ code: "tabby", status: "active" }];
  // The server did take the change, and only its answer was lost. The first press therefore reads
  // the session and shows the method, and the second one orders.
  server.replies["session/session"] = { ...session, paymentMethods };
  await press(view);
  expect([view.result.current.session?.paymentMethods, timesAsked("place-order")]).toEqual([
    paymentMethods,
    0,
  ]);
  await press(view);
  expect(timesAsked("place-order")).toBe(1);
});

test("a refused order can be tried again at once", async () => {
  server.replies["place-order"] = new Refused("Sold out");
  const view = await openCheckout();
  await press(view);
  await wait(0);
  server.replies["place-order"] = "N2";
  // The alert's second button tries again by itself, so no further press is needed.
  await act(async () => alerts[0]?.buttons?.[1]?.onPress?.());
  await wait(1);
  expect(confirmed()).toMatchObject([{ orderNumber: "N2" }]);
});

test("an empty answer is a failure that can be tried again, and takes no session off the screen", async () => {
  // An answer without a body counts as a failed load, not as an empty session.
  server.replies["session/session"] = () => null;
  const view = await openCheckout();
  expect(view.result.current.state).toBe(ScreenState.ERROR);
  server.replies["session/session"] = session;
  await act(async () => void view.result.current.reload());
  // The same empty answer to a change leaves the session that is already shown, and the state
  // stays SUCCESS.
  await act(async () => void view.result.current.edit(async () => ({ data: null as never })));
  expect(view.result.current).toMatchObject({ state: ScreenState.SUCCESS, session });
  expect(alerts).toHaveLength(1);
});
