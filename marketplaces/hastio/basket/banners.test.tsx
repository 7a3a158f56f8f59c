/*
 * Tests the banners on the home that lead to a waiting basket and to active orders. The first test
 * follows the polling through its conditions: an address, a visible screen and a signed-in
 * customer. The second holds an answer back until its customer has gone, and the last checks what
 * an order that waits for approval says and opens.
 */
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later } from "../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { AddressActions } from "../../../src/address/AddressActions";
import { HTHomeActiveOrdersBaner } from "../orders/HTHomeActiveOrdersBaner";
import type { HTOrderData } from "../orders/HTOrderData";
import { HTCartAndActiveOrdersBanners } from "./HTCartAndActiveOrdersBanners";

afterEach(() => {
  vi.useRealTimers();
  cleanup();
});

test("the home asks every three seconds, while it is seen and somebody has an address", async () => {
  // The polling is driven by fake time, so that the number of requests after a given wait is
  // exact.
  vi.useFakeTimers();
  const navigator = fakeNavigator();
  const cart = { storeCode: "noor", storeName: "Noor", productCount: 2, orderTotal: 12.5 };
  const order = {
    orderNr: "HT1",
    customerStatusCode: "delivering",
    storeInfo: { name: "Palm" },
    products: ["milk", "tea", "rice"].map((productCode) => ({ productCode })),
  };
  const { server, store } = await show(<HTCartAndActiveOrdersBanners navigator={navigator} />, {
    marketplace: "rerududire",
    navigator,
    actions: [CustomerActions.signInSuccess({ id: 1 })],
    answers: { "order/homepage": { data: { cart, active: [order] } } },
  });
  const asked = () => server.asked.filter((path) => path.endsWith("homepage")).length;
  // Somebody is signed in but has no address yet, so two whole periods pass without a request.
  await settle(6000);
  expect(asked()).toBe(0);

  act(() => void store.dispatch(AddressActions.getAddressesSuccess([{ id: 7 }], false)));
  await settle(3000);
  expect(asked()).toBe(1);
  expect(screen.getByText("Palm")).toBeTruthy();
  expect(screen.getByText("Delivering")).toBeTruthy();
  expect(screen.getByText("3 items")).toBeTruthy();
  await press(/Review cart/);
  expect(navigator.push).toHaveBeenCalledWith(expect.objectContaining({ screen: "zarn.HTBasketScreen" }));

  // Three periods out of sight add no request to the one already made.
  act(() => navigator.disappear());
  await settle(9000);
  expect(asked()).toBe(1);
  // Coming back asks at once, without waiting for the next period, and a cart of 0 products takes
  // its banner away.
  server.replies["order/homepage"] = { data: { cart: { ...cart, productCount: 0 } } };
  act(() => navigator.appear());
  await settle();
  expect(asked()).toBe(2);
  expect(screen.queryByText("Review cart")).toBeNull();

  server.replies["order/homepage"] = { data: { cart } };
  await settle(3000);
  expect(screen.getByText("Review cart")).toBeTruthy();
  // The cart goes with the customer, before any further answer could remove it.
  act(() => void store.dispatch(CustomerActions.signOutSuccess()));
  expect(screen.queryByText("Review cart")).toBeNull();
});

test.each(["before", "after"])(
  "what comes for a customer who has left, %s the next one is here, is not shown to them",
  async (when) => {
    // The reply stays open until answer is called, which lets the test choose when it arrives.
    const { reply, answer } = later();
    const { store } = await show(<HTCartAndActiveOrdersBanners navigator={fakeNavigator()} />, {
      marketplace: "rerududire",
      actions: [
        CustomerActions.signInSuccess({ id: 1 }),
        AddressActions.getAddressesSuccess([{ id: 7 }], false),
      ],
      answers: { "order/homepage": reply },
    });
    const arrive = () =>
      act(async () => answer({ data: { cart: { storeCode: "noor", storeName: "Noor", productCount: 2 } } }));
    act(() => void store.dispatch(CustomerActions.signOutSuccess()));
    if (when === "before") await arrive();
    act(() => {
      // The next customer has an empty address book, so a cart on the screen could only come from
      // the answer meant for the one before.
      store.dispatch(AddressActions.getAddressesSuccess([], false));
      store.dispatch(CustomerActions.signInSuccess({ id: 2 }));
    });
    if (when === "after") await arrive();
    await settle();
    expect(screen.queryByText("Review cart")).toBeNull();
  },
);

// Two requests are counted as 2 changes. Without a list the status pending_cx_approval still
// stands for one, which also tests the singular.
test.each([
  [[{ productCode: "milk" }, { productCode: "tea" }], "2 changes to review"],
  // The order says by itself that something waits.
  [undefined, "1 change to review"],
])(
  "an order that waits for an answer says so, and leads to the changes",
  async (adjustmentRequests, text) => {
    const navigator = fakeNavigator();
    const order = {
      orderNr: "HT1",
      orderStatusCode: "pending_cx_approval",
      adjustmentRequests,
    } as HTOrderData;
    await show(<HTHomeActiveOrdersBaner activeOrders={[order]} navigator={navigator} />, {
      marketplace: "rerududire",
    });
    fireEvent.click(screen.getByText(text));
    expect(navigator.push).toHaveBeenCalledWith(
      expect.objectContaining({ screen: "zarn.HTReplacementScreen", passProps: { orderNr: "HT1" } }),
    );
  },
);
