/*
 * Checks how orders left open are told to the customer, against a fake server, a fake phone and a
 * spied-on alert. The tests sign a customer in, keep an order as unsettled and then either call
 * `tellLeftOrders` themselves or let the sign-in set it off. They look at the alerts, at the
 * requests that follow and at what is still kept. The store, the selected marketplace and the kept
 * orders are shared by the whole module, so each test sets up its own.
 */
import { renderHook } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { groceryBasket } from "../../marketplaces/daily/GroceryCartService";
import { instantBasket } from "../../marketplaces/instant/cart/InstantCartService";
import { providePlatform } from "../../platform";
import { fakeServer } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { configureStore } from "../app/configureStore";
import { cartBasket } from "../cart/CartService";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { appStore } from "../store/appStore";
import { closeMessage } from "../webview/closeMessage";
import type { WebViewScreenProps } from "../webview/WebViewScreen";
import { tellLeftOrders } from "./leftOrders";
import { unsettledOrders } from "./unsettledOrders";
import { useShowsOpenOrders } from "./useShowsOpenOrders";

// The tests below change the clock and the marketplace for the whole module; without this a later
// one would start with them.
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
  vi.restoreAllMocks();
});

// An order can be told in another shop than its own: "groceries" told in "zarn" must raise the
// alert but read no cart.
test.each<[kind: string, marketplace: MarketplaceKey, reads: string[]]>([
  ["groceries", "daily", ["post /order/cart/get"]],
  ["groceries", "zarn", []],
  ["shop", "zarn", ["post /cart-v1/get-cart-data"]],
  ["instant", "zarninstant", ["post /instant/session/get"]],
])("once an order of %s is told in %s, that shop's cart is read again", async (kind, marketplace, reads) => {
  providePlatform(fakePlatform());
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  const server = fakeServer({
    "order/get": { orderNr: "N1", statusCode: "confirmed" },
    "order-status": { status: "confirmed" },
    "cart/get": { count: 0, items: [] },
    "session/get": { count: 0, items: [] },
    "get-cart-data": { cartCount: 0, items: [] },
  });
  appStore.set(configureStore());
  appStore.dispatch(CustomerActions.signInSuccess({ id: "C1" }));
  // The baskets outlive a row of the table, so each row starts with them forgotten.
  for (const basket of [groceryBasket, cartBasket, instantBasket]) basket.forget();
  Marketplace._selectedMarketplace = marketplace;
  const order = { kind, since: Date.now(), orderNumber: "N1" };
  await unsettledOrders.keep(unsettledOrders.owner(), order);
  // Requests made during the preparation don't count.
  server.asked.length = 0;
  await tellLeftOrders([order]);
  expect(alert).toHaveBeenCalledOnce();
  // Leaves time for requests that start after the alert, and for an unwanted one to show up where
  // none is expected.
  await new Promise((resolve) => setTimeout(resolve, 50));
  // The first request is left out; after it may come only the cart's.
  expect(server.asked.slice(1)).toEqual(reads);
});

/**
 * A payment in this state is neither paid nor failed, so its order stays open.
 */
const atBank = { status: "payment_ready_to_redirect", redirect_url: "https://bank.example" };

// Each row names the order's path, its answer before and after the bank, and the path of its
// payment.
test.each([
  [
    "instant",
    "order/get",
    { statusCode: "pending", paymentIntentToken: "S" },
    { statusCode: "confirmed" },
    "paymentintent/status",
  ],
  [
    "food",
    "get-order",
    { data: { orderStatusCode: "pending", paymentClientSecret: "S" } },
    { data: { orderStatusCode: "accepted" } },
    "get-payment-intent",
  ],
])(
  "an order of %s that still waits at the bank when the app starts can be paid from there",
  async (kind, path, waiting, placed, paymentPath) => {
    const phone = fakePlatform();
    providePlatform(phone);
    const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
    const server = fakeServer({ [path]: waiting, [paymentPath]: atBank });
    appStore.set(configureStore());
    appStore.dispatch(CustomerActions.signInSuccess({ id: "C1" }));
    const order = { kind, since: Date.now(), orderNumber: "Q1" };
    await unsettledOrders.keep(unsettledOrders.owner(), order);
    await tellLeftOrders([order]);
    // An alert takes title, message and buttons. Their order matters, since the third is pressed
    // below.
    const [, , buttons = []] = alert.mock.lastCall ?? [];
    expect(buttons.map(({ text }) => text)).toEqual([
      "unpaid_order_later",
      "unpaid_order_give_up",
      "unpaid_order_pay",
    ]);
    buttons[2]?.onPress?.();
    // The press returns before the bank's page is there, hence the wait.
    await vi.waitFor(() => expect(phone.navigation.showModal).toHaveBeenCalledOnce());
    const [page] = phone.navigation.showModal.mock.lastCall as unknown as [
      { stack: { children: [{ component: { passProps: WebViewScreenProps } }] } },
    ];
    const { uri, onMessage } = page.stack.children[0].component.passProps;
    expect(uri).toBe("https://bank.example");
    // Both answers change before the page closes, because closing it leads to new questions, which
    // must find the order placed.
    server.replies[path] = placed;
    server.replies[paymentPath] = { status: "payment_confirmed" };
    onMessage?.({ nativeEvent: { data: closeMessage } } as never, {} as never);
    await vi.waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
    expect(alert.mock.lastCall?.[0]).toBe("earlier_order_placed_title");
    // An order whose end has been told is no longer kept, so the next start won't tell it again.
    expect(await unsettledOrders.list(unsettledOrders.owner())).toEqual([]);
  },
);

test("an order that its open checkout shows isn't told by an alert as well", async () => {
  providePlatform(fakePlatform());
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  fakeServer({ "order-status": { status: "pending", clientSecret: "S" }, "paymentintent/status": atBank });
  appStore.set(configureStore());
  appStore.dispatch(CustomerActions.signInSuccess({ id: "C1" }));
  const order = { kind: "shop", since: Date.now(), orderNumber: "N1" };
  await unsettledOrders.keep(unsettledOrders.owner(), order);
  // While this hook is mounted, open orders of the kind "shop" count as shown.
  const checkout = renderHook(() => useShowsOpenOrders({ name: "shop" }));
  await tellLeftOrders([order]);
  expect(alert).not.toHaveBeenCalled();
  checkout.unmount();
  // The silent call must not have marked the order as known, or this one would stay silent as
  // well.
  await tellLeftOrders([order]);
  expect(alert.mock.lastCall?.[0]).toBe("unpaid_order_title");
});

test.each([
  ["before the start is asked about", -1000, 1, CustomerActions.signInSuccess],
  ["before a sign-in by code is asked about", -1000, 1, CustomerActions.verifySignInSuccess],
  ["since is left to the screen that ordered", 1000, 0, CustomerActions.signInSuccess],
])("an order that was sent off %s", async (_, age, alerts, signIn) => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  fakeServer({ "order-status": { status: "confirmed" } });
  appStore.set(configureStore());
  // Fake timers hold the clock still, so `age` is exact: -1000 lies one second before the sign-in,
  // 1000 one second after it.
  const since = Date.now() + age;
  appStore.dispatch(signIn({ id: "C1" }));
  await unsettledOrders.keep(unsettledOrders.owner(), { kind: "shop", since, orderNumber: "N1" });
  // The code of a kind arrives by a dynamic import, which fake time doesn't drive. So time runs up
  // to the import, the import settles, and time runs on for the timers started after it.
  await vi.advanceTimersByTimeAsync(3500);
  await vi.dynamicImportSettled();
  await vi.advanceTimersByTimeAsync(3500);
  expect(alert).toHaveBeenCalledTimes(alerts);
});
