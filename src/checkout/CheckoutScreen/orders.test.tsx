/*
 * Runs the three order hooks together, without the screen, against a fake server, a fake navigator
 * and fake timers. Most tests first set the server's replies or keep an unsettled order, then open
 * the checkout, act, and let time pass. They judge the result by what the server was asked, which
 * confirmations were pushed, and what the store or an alert says. The store, server, navigator and
 * order list are shared variables that are made anew before each test.
 */
import { act, renderHook } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../account/CustomerActions";
import { AddressActions } from "../../address/AddressActions";
import { configureStore } from "../../app/configureStore";
import { CartActions } from "../../cart/CartActions";
import { unsettledOrders } from "../../ordering/unsettledOrders";
import { appStore } from "../../store/appStore";
import { closeMessage } from "../../webview/closeMessage";
import { CheckoutActions } from "../CheckoutActions";
import { useOrderPreview } from "./useOrderPreview";
import { usePlaceOrder } from "./usePlaceOrder";
import { useUnsettledOrder } from "./useUnsettledOrder";

let store: ReturnType<typeof configureStore>;
let server: ReturnType<typeof fakeServer>;
let navigator: ReturnType<typeof fakeNavigator>;
/**
 * Read by the fake server at each request, so a test can reassign it to make an order appear
 * later.
 */
let orders: string[];

/**
 * The least that makes an order possible: cash on delivery needs neither card nor wallet.
 */
const preview = { paymentMethod: "cod", invoice: { total: 50 }, items: [{ offerCode: "o1" }] };

beforeEach(() => {
  // Must be in force before a checkout is opened, because `wait` can only move faked timers
  // forward.
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  store = configureStore();
  appStore.set(store);
  // The customer's id returns in the key "C1:", under which the tests keep unsettled orders.
  store.dispatch(CustomerActions.signInSuccess({ id: "C1" }));
  navigator = fakeNavigator();
  orders = ["N1"];
  // Replaced by a spy that does nothing, so tests can read an alert's title and press its buttons
  // by calling `onPress` themselves.
  vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  server = fakeServer({
    "api/v2/orders": () => ({ dataGroups: [{ data: orders.map((orderNr) => ({ orderNr })) }] }),
    "v1/preview": preview,
    "v1/checkout": { orderNr: "N2", status: "confirmed" },
    "checkout/N2": { orderNr: "N2", status: "confirmed" },
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
/**
 * Wrapped in `act`, so React has applied the updates before the next check. With no argument it
 * advances by zero, which still lets pending promises settle.
 */
const wait = (seconds = 0) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
/**
 * Matches the end of the path, so "checkout/N2" isn't counted as "v1/checkout".
 */
const timesAsked = (end: string) => server.asked.filter((path) => path.endsWith(end)).length;
/**
 * The order numbers of the pushed screens, in order. An empty list means that no confirmation was
 * shown.
 */
const confirmed = () =>
  navigator.push.mock.calls.map(
    ([request]) => (request as { passProps: { orderNumber: string } }).passProps.orderNumber,
  );

/**
 * Gives the callbacks of the latest modal, so a test can play the bank: a message tells that the
 * page is done, and `onCancel` that the customer closed it.
 */
function bankPage() {
  const [request] = navigator.showModal.mock.lastCall ?? [];
  return (request as unknown as { passProps: { onMessage(event: object): void; onCancel(): void } })
    .passProps;
}

/**
 * Mounts the hooks in the same dependency order as the screen. Calling it again after an unmount
 * plays a customer who comes back, since the store and the kept orders live on.
 */
async function openCheckout(tradeInOrderNumber?: string) {
  const view = renderHook(
    () => {
      const order = useOrderPreview({ componentId: "", tradeInOrderNumber });
      const placing = usePlaceOrder({ navigator, componentId: "", tradeInOrderNumber }, order);
      return { ...placing, ...useUnsettledOrder(order, placing) };
    },
    { wrapper },
  );
  await wait();
  return view;
}

test("an order is confirmed, and the cart is loaded again when the server has emptied it", async () => {
  const view = await openCheckout();
  await act(async () => view.result.current.placeOrder());
  await wait(1);
  expect(server.bodies).toContainEqual(expect.objectContaining({ paymentMethod: "cod", total: 50 }));
  expect(confirmed()).toEqual(["N2"]);
  view.unmount();
  // Two steps of two seconds show the delay: no cart request within the first two seconds after
  // leaving, and exactly one by the end of the fourth.
  await wait(2);
  expect(timesAsked("get-cart-data")).toBe(0);
  await wait(2);
  expect(timesAsked("get-cart-data")).toBe(1);
});

test("a customer who has left is shown no confirmation", async () => {
  // The reply is held back, so the customer can leave while the order is still on its way.
  const answer = later();
  server.replies["v1/checkout"] = answer.reply;
  const view = await openCheckout();
  await act(async () => view.result.current.placeOrder());
  view.unmount();
  answer.answer({ orderNr: "N2", status: "confirmed" });
  await wait(1);
  expect([timesAsked("v1/checkout"), confirmed()]).toEqual([1, []]);
});

test("who comes back while it is paid sees how it ended", async () => {
  const bank = later();
  server.replies["v1/checkout"] = { orderNr: "N2", clientSecret: "S" };
  server.replies["checkout/N2"] = { orderNr: "N2", status: "payment_pending" };
  // Holding back the payment's answer keeps the first visit's order pending while a second visit
  // begins. Though both visits follow the same order, the payment is completed once and one
  // confirmation is pushed.
  server.replies["paymentintent/complete"] = bank.reply;
  const left = await openCheckout();
  await act(async () => left.result.current.placeOrder());
  left.unmount();
  await openCheckout();
  expect(store.getState().checkout.screenState).toBe("ERROR");
  server.replies["checkout/N2"] = { orderNr: "N2", status: "confirmed" };
  bank.answer({ status: "payment_confirmed" });
  await wait(1);
  expect([timesAsked("complete"), confirmed()]).toEqual([1, ["N2"]]);
});

test("an order whose answer was lost is found, and never sent again", async () => {
  // The server takes the order but never answers. N2 is new in the order list beside N1, and that
  // is how the order is found without sending it twice.
  server.replies["v1/checkout"] = () => {
    orders = ["N2", "N1"];
    return silence;
  };
  const view = await openCheckout();
  await act(async () => view.result.current.placeOrder());
  await wait(3);
  expect([timesAsked("v1/checkout"), confirmed()]).toEqual([1, ["N2"]]);
});

test("an earlier order's donation is not given again", async () => {
  store.dispatch(CheckoutActions.orderPreviewSuccess({ useZarnCredit: true, invoice: { donation: 5 } }));
  await openCheckout();
  // Bodies and paths share their index, so the body of the first preview request is the one at
  // that path's position. It must hold neither the donation of 5 nor the credit flag left in the
  // store.
  const wishes = server.bodies[server.asked.findIndex((path) => path.endsWith("v1/preview"))];
  expect(wishes).toEqual({ shippingPreferences: {} });
});

test("an order that was open when the app was closed comes first", async () => {
  await unsettledOrders.keep("C1:", { kind: "firstCheckout", since: Date.now(), orderNumber: "N2" });
  await openCheckout();
  await wait(1);
  // Zero preview requests show that the open order is settled before a new checkout is even asked
  // for.
  expect([timesAsked("v1/preview"), confirmed()]).toEqual([0, ["N2"]]);
});

test("an order for an old device isn't taken for that of another device", async () => {
  // A trade-in order is asked about under "status/N2", not "checkout/N2". It is confirmed, but the
  // checkout is open for device "OTHER", so an alert tells of it and no confirmation is pushed.
  await unsettledOrders.keep("C1:", { kind: "tradeIn", since: Date.now(), orderNumber: "N2" });
  server.replies["status/N2"] = { orderNr: "N2", status: "confirmed" };
  await openCheckout("OTHER");
  await wait(1);
  expect([timesAsked("status/N2"), confirmed()]).toEqual([1, []]);
  expect(vi.mocked(Alert.alert).mock.calls.map(([title]) => title)).toEqual(["earlier_order_placed_title"]);
});

test("who has filled the cart anew hears of it, and can order", async () => {
  await unsettledOrders.keep("C1:", { kind: "firstCheckout", since: Date.now(), orderNumber: "N2" });
  server.replies["checkout/N2"] = { status: "confirmed", items: [{ offerCode: "o1", title: "Lamp" }] };
  // The cart holds o2 while the kept order was for o1. That difference marks N2 as an earlier
  // order, so the checkout loads as usual beside the alert.
  store.dispatch(CartActions.getCartDataSuccess({ items: [{ offerCode: "o2", title: "Kettle" }] }));
  await openCheckout();
  await wait(1);
  expect([timesAsked("v1/preview"), confirmed()]).toEqual([1, []]);
  expect(vi.mocked(Alert.alert).mock.calls.map(([title]) => title)).toEqual(["earlier_order_placed_title"]);
});

test.each(["at a press", "at another question"])(
  "an earlier order that is found %s confirms no new one",
  async (when) => {
    const isPress = when === "at a press";
    const leave = () =>
      unsettledOrders.keep("C1:", { kind: "firstCheckout", since: Date.now(), orderNumber: "N2" });
    const items = [{ offerCode: "o1", title: "Lamp" }];
    server.replies["checkout/N2"] = { status: "payment_pending", items };
    store.dispatch(CartActions.getCartDataSuccess({ items: [{ offerCode: "o2", title: "Kettle" }] }));
    // The moment of keeping the order separates the two cases. Kept before opening, it makes
    // `askAgain` available; kept afterwards, it is first noticed at the press.
    if (!isPress) await leave();
    const view = await openCheckout();
    await wait(1);
    if (isPress) await leave();
    server.replies["checkout/N2"] = { status: "confirmed", items };
    await act(async () => (isPress ? view.result.current.placeOrder() : view.result.current.askAgain?.()));
    await wait(1);
    expect([timesAsked("v1/checkout"), confirmed()]).toEqual([0, []]);
    // At a press the news takes the place of the checkout, so it is read from the state. At
    // another question it comes as an alert. In neither case is a new order sent.
    const told = isPress ? store.getState().checkout.title : vi.mocked(Alert.alert).mock.lastCall?.[0];
    expect(told).toBe("earlier_order_placed_title");
  },
);

test("as long as it is open the customer can only ask again, or look for other ways", async () => {
  await unsettledOrders.keep("C1:", { kind: "firstCheckout", since: Date.now(), orderNumber: "N2" });
  server.replies["checkout/N2"] = { orderNr: "N2", status: "payment_pending" };
  const view = await openCheckout();
  await wait(1);
  // One question in the first second: the open order is asked about on opening, and the customer
  // meanwhile sees the error view.
  expect([store.getState().checkout.screenState, timesAsked("checkout/N2")]).toEqual(["ERROR", 1]);
  server.replies["checkout/N2"] = { orderNr: "N2", status: "confirmed" };
  await act(async () => view.result.current.askAgain?.());
  await wait(1);
  expect(confirmed()).toEqual(["N2"]);
});

test.each(["pay", "askAgain", "giveUp"] as const)(
  "an order that was left at the bank can be paid, asked about, or be given up for another: %s",
  async (choice) => {
    await unsettledOrders.keep("C1:", { kind: "firstCheckout", since: Date.now(), orderNumber: "N2" });
    // The client secret together with a payment that is ready to redirect makes the order payable,
    // so it appears as `unpaidOrder`.
    server.replies["checkout/N2"] = { orderNr: "N2", status: "payment_pending", clientSecret: "S" };
    server.replies["paymentintent/status"] = { status: "payment_ready_to_redirect", redirect_url: "bank" };
    const view = await openCheckout();
    expect(store.getState().checkout.unpaidOrder).toBe("N2");
    await act(async () => view.result.current[choice]?.());
    await wait(1);
    // Only paying opens the bank's page; asking again or giving up must not.
    expect(navigator.showModal.mock.calls.length).toBe(choice === "pay" ? 1 : 0);
    if (choice === "askAgain") return;
    if (choice === "pay") {
      server.replies["checkout/N2"] = { orderNr: "N2", status: "confirmed" };
      server.replies["paymentintent/status"] = { status: "payment_confirmed" };
      bankPage().onMessage({ nativeEvent: { data: closeMessage } });
    } else {
      // N2 has been given up, so it no longer blocks the press, and the new order N3 is the one
      // confirmed.
      server.replies["v1/checkout"] = { orderNr: "N3", status: "confirmed" };
      await act(async () => view.result.current.placeOrder());
    }
    await wait(1);
    expect(confirmed()).toEqual([choice === "pay" ? "N2" : "N3"]);
  },
);

test.each([
  ["has confirmed", "confirmed", "earlier_order_placed_title"],
  ["was refused", "payment_failed", "earlier_order_failed_title"],
])("who %s at the bank and cancels is told, and the open checkout goes on", async (_, status, title) => {
  const alert = vi.mocked(Alert.alert);
  server.replies["v1/checkout"] = { orderNr: "N2", clientSecret: "S" };
  server.replies["checkout/N2"] = { orderNr: "N2", status: "payment_pending", clientSecret: "S" };
  const atBank = { status: "payment_ready_to_redirect", redirect_url: "bank" };
  Object.assign(server.replies, { "paymentintent/complete": atBank, "paymentintent/status": atBank });
  const left = await openCheckout();
  await act(async () => left.result.current.placeOrder());
  bankPage().onCancel();
  await wait(0.1);
  // The third argument of `Alert.alert` is its list of buttons. The first one is pressed here to
  // leave the order unpaid; the test below presses the second to try again.
  await act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  left.unmount();
  await openCheckout();
  expect(store.getState().checkout.unpaidOrder).toBe("N2");
  // The outcome changes after the checkout was opened anew, and nobody presses anything: within
  // five seconds the hooks must find it by themselves. Afterwards the checkout loads, as the last
  // check shows.
  server.replies["checkout/N2"] = { orderNr: "N2", status };
  await wait(5);
  expect(alert.mock.lastCall?.[0]).toBe(title);
  await wait(1);
  expect(store.getState().checkout.screenState).toBe("SUCCESS");
});

test.each([
  ["a payment", { status: "payment_pending", clientSecret: "S" }, "paymentintent/status"],
  ["an order", { status: "auth_required", redirect: "bank" }, "checkout/N2"],
])("who closes the bank's page for %s and tries again sees it at once", async (_, answer, question) => {
  const order = { orderNr: "N2", ...answer };
  const atBank = { status: "payment_ready_to_redirect", redirect_url: "bank" };
  Object.assign(server.replies, { "paymentintent/complete": atBank, "paymentintent/status": atBank });
  Object.assign(server.replies, { "v1/checkout": order, "checkout/N2": order });
  const view = await openCheckout();
  await act(async () => view.result.current.placeOrder());
  await wait(0.1);
  // Questions asked so far are subtracted below, so only those after the page was closed count.
  // The waits add up to 0.2 seconds: in that time the page must open a second time after exactly
  // one question.
  const before = timesAsked(question);
  bankPage().onCancel();
  await wait(0.1);
  await act(async () => vi.mocked(Alert.alert).mock.lastCall?.[2]?.[1]?.onPress?.());
  await wait(0.1);
  expect([navigator.showModal.mock.calls.length, timesAsked(question) - before]).toEqual([2, 1]);
});

test("an order that was cancelled while it was left open is called so", async () => {
  await unsettledOrders.keep("C1:", { kind: "firstCheckout", since: Date.now(), orderNumber: "N2" });
  // A cancelled order gets a title and message of its own, and isn't lumped together with failed
  // payments.
  server.replies["checkout/N2"] = { orderNr: "N2", status: "cancelled" };
  await openCheckout();
  expect(store.getState().checkout).toMatchObject({
    title: "earlier_order_cancelled_title",
    message: "order_cancelled",
  });
});

test("credits are only spent from a device that the customer has proved to be theirs", async () => {
  server.replies["v1/preview"] = { ...preview, useZarnCredit: true, isDeviceVerified: false };
  const view = await openCheckout();
  await act(async () => view.result.current.placeOrder());
  // The first modal is the verification. Nothing has been sent when it opens, and calling
  // `onVerify` lets the order go on without a second press.
  const [request] = navigator.showModal.mock.calls[0] as unknown as [{ passProps: { onVerify(): void } }];
  expect(timesAsked("v1/checkout")).toBe(0);
  await act(async () => request.passProps.onVerify());
  await wait(1);
  expect(confirmed()).toEqual(["N2"]);
});

test("who deletes the address in the chooser, or edits it, sees where the order goes now", async () => {
  const [home, work] = [
    { id: 1, addressKey: "h1" },
    { id: 2, addressKey: "w1" },
  ];
  // Stores the whole address book anew, so an address that is left out counts as deleted.
  const keep = (...book: object[]) =>
    act(async () => store.dispatch(AddressActions.getAddressesSuccess(book)));
  // Lists the address id of each preview request in order, so its length also tells how often the
  // preview was asked for.
  const asked = () =>
    server.bodies.flatMap((body, index) =>
      server.asked[index]?.endsWith("v1/preview")
        ? [(body as { shippingAddress: number }).shippingAddress]
        : [],
    );
  await keep(home, work);
  await openCheckout();
  // A verified phone leaves `addressKey` as it was, so no new preview is needed. The change from
  // "h1" to "h2" below does ask again, with the same id 1.
  await keep({ ...home, isPhoneVerified: true }, work);
  expect(asked()).toEqual([1]);
  await keep({ ...home, addressKey: "h2" }, work);
  expect(asked()).toEqual([1, 1]);
  // The selected address is gone from the book, so the remaining one, id 2, takes its place in a
  // new request.
  await keep(work);
  await wait(1);
  expect(asked()).toEqual([1, 1, 2]);
});
