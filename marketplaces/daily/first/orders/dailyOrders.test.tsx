/*
 * Tests the order screens and the parts around them: what an order offers, its shipments,
 * cancelling items, ordering again and the cards that show an order. Replies come from a fake
 * server, and tests change them midway where the order or cart has to look different on the next
 * read. As with complaints, a lost answer is settled by reading the state again, while a refusal
 * is taken at its word.
 */
import { act, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { Refused, type Reply, silence } from "../../../../shell/testing/fakeServer";
import type { fakePlatform } from "../../../../shell/testing/fakes";
import { press, show, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { CartActions } from "../../../../src/cart/CartActions";
import { cartBasket } from "../../../../src/cart/CartService";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { ScreenComponent } from "../../../../src/navigation/screens";
import { DailyOrderCard } from "../../DailyOrderCard";
import DailyOrderCancelItemsConfirmScreen from "./DailyOrderCancelItemsConfirmScreen";
import DailyOrderCancelItemsScreen from "./DailyOrderCancelItemsScreen";
import DailyOrderDetailsScreen from "./DailyOrderDetailsScreen";
import DailyOrderShipmentsScreen from "./DailyOrderShipmentsScreen";
import { DailyProcessingOrder } from "./DailyProcessingOrder";
import { DailyReorderButton } from "./DailyReorderButton";
import { screens } from "./screens";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  // The last test in this file switches this static field on, so it has to be set back before each
  // one.
  Marketplace._isDailyV2 = false;
  // The basket is shared by the whole module; what one test leaves in it would reach the next.
  cartBasket.forget();
  alert.mockClear();
});

/**
 * Builds one status group of an order, with `count` items of one piece each.
 */
const group = (status: string, count = 1) => ({
  status,
  statusDisplay: `is ${status}`,
  items: Array.from({ length: count }, (_, index) => ({ sku: `s${index}`, quantity: 1 })),
});
/**
 * The order is spread after the default invoice, so a test that brings its own `invoice` replaces
 * it whole.
 */
const open = (order: object, props: object = {}) =>
  showScreen(
    DailyOrderDetailsScreen,
    { orderNumber: "D1", ...props },
    { marketplace: "daily", answers: { "order/D1": { invoice: { total: 9 }, ...order } } },
  );

/**
 * All the buttons looked for. Filtering keeps this order, so the expected lists below must follow
 * it too.
 */
const ways = ["Reorder", "Rate", "Cancel items", "See shipments", "Need help with this order?"];
// Both the order's status and its item groups count. A delivered order without groups offers
// nothing, and one that is "shipped" offers no help even though a group is delivered. The null
// group checks that gaps are passed over.
test.each<[string, object, string[]]>([
  [
    "being packed",
    { orderStatus: "processing", tabOverview: [group("processing")] },
    ["Reorder", "Cancel items"],
  ],
  [
    "here in part",
    { orderStatus: "partially_delivered", tabOverview: [group("delivered", 7), null, group("cancelled")] },
    ["Reorder", "See shipments", "Need help with this order?"],
  ],
  [
    "here",
    { orderStatus: "delivered", isReviewable: true, tabOverview: [group("delivered")] },
    ["Reorder", "Rate", "See shipments", "Need help with this order?"],
  ],
  ["on its way", { orderStatus: "shipped", tabOverview: [group("delivered")] }, ["Reorder", "See shipments"]],
  ["without a word on its items", { orderStatus: "delivered", tabOverview: [] }, []],
])("of an order that is %s the customer can do what fits", async (_, order, offered) => {
  await open(order);
  expect(ways.filter((name) => screen.queryByRole("button", { name }))).toEqual(offered);
  expect(screen.getByText("Order summary")).toBeTruthy();
});

// The credit may come as signed text with a comma or as a plain number; either way it reads as a
// deduction of 1,250.50 beside the payment method.
test.each(["-1,250.50", 1250.5])(
  "an order that credits of %j have paid in part says so",
  async (discountCredit) => {
    await open({ paymentMethodCode: "cod", invoice: { discountCredit } });
    expect(document.body.textContent).toMatch(/Cash on deliveryCredits.*- \D*1,250\.50/);
  },
);

test("whom the server has forgotten meanwhile can sign in again", async () => {
  const forgotten = new Refused("Please sign in to continue.", 401);
  // Loaded through the registry rather than the direct import, so that anything the registry adds
  // around the screen is part of the test.
  const Details = (await screens.DailyOrderDetailsScreen?.load())?.default as ScreenComponent<object>;
  await showScreen(
    Details,
    { orderNumber: "D1" },
    {
      marketplace: "daily",
      answers: { "order/D1": forgotten, "customer/get": forgotten },
      actions: [CustomerActions.signInSuccess({ id: "C1" })],
    },
  );
  await screen.findByRole("button", { name: /sign in/i });
});

// The cancel screen is a modal that reports back through `onCancelItems`. False leaves the single
// request of the first load and tells nobody. True reads the cart and the order again, in that
// order, and calls `onUpdateOrder` once.
test("an order that has lost items is read again, as is the cart, and whoever opened it hears so", async () => {
  const onUpdateOrder = vi.fn();
  const order = { orderStatus: "processing", tabOverview: [group("processing")] };
  const { navigator, server } = await open(order, { onUpdateOrder });
  await press("Cancel items");
  const [{ passProps }] = navigator.showModal.mock.lastCall as unknown as [
    {
      passProps: { onCancelItems: (isChanged: boolean) => void };
    },
  ];
  await act(async () => passProps.onCancelItems(false));
  expect([server.asked.length, onUpdateOrder.mock.calls.length]).toEqual([1, 0]);
  await act(async () => passProps.onCancelItems(true));
  expect(server.asked.slice(1)).toEqual(["post /cart-v1/get-cart-data", "get /order-api/order/D1"]);
  expect(onUpdateOrder).toHaveBeenCalledOnce();
});

// S1 is empty and not shown, but the number comes from the place in the full list, so S2 is still
// "Shipment 2".
test("a parcel without items is left out, and the next one keeps its number", async () => {
  const shipment = (shipmentNr: string, items: object[]) => ({ shipmentNr, items, isDelivered: true });
  const order = {
    shipments: [shipment("S1", []), shipment("S2", [{ sku: "a", skuConfig: "a", unitPrice: 1 }])],
  };
  const { navigator } = await showScreen(DailyOrderShipmentsScreen, { order }, { marketplace: "daily" });
  expect(screen.getByRole("heading", { name: /Shipment 2 : .*S2/ })).toBeTruthy();
  expect(screen.queryByText(/S1/)).toBeNull();
  // It says nothing of an offer: that is for the server to choose.
  await press(/1\.00/);
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({ passProps: { unstructured: "/product/a/p" } });
});

/**
 * The server's answer on what can still be cancelled. Calling it with fewer numbers stands for
 * items that have since dropped out.
 */
const cancellable = (...numbers: string[]) => ({
  items: numbers.map((itemNr) => ({ itemNr, title: `Milk ${itemNr}`, unitPrice: 5 })),
  reasons: [{ code: "much", name: "Too much" }],
  refundPref: { name: "Credits", link: "Change" },
});
const cancel = (answers: Record<string, Reply>) =>
  showScreen(
    DailyOrderCancelItemsScreen,
    { orderNumber: "D1", onCancelItems: vi.fn() },
    { marketplace: "daily", answers: { "cancellable/D1": cancellable("1", "2"), ...answers } },
  );
/**
 * Anything but "true" counts as enabled, a missing attribute included.
 */
const canSubmit = () =>
  screen.getByRole("button", { name: "Submit" }).getAttribute("aria-disabled") !== "true";
/**
 * `index` counts the reason buttons on the screen. The picker's callback gets the first reason
 * directly, as the overlay itself isn't rendered.
 */
async function giveReason(phone: ReturnType<typeof fakePlatform>, index: number) {
  screen.getAllByRole("button", { name: /What is the reason/ })[index]?.click();
  await act(async () => {
    const [{ component }] = phone.navigation.showOverlay.mock.lastCall as unknown as [
      { component: { passProps: { data: unknown[]; onChange: (one: unknown) => void } } },
    ];
    const { data, onChange } = component.passProps;
    onChange(data[0]);
  });
}

// Giving a reason is enough to open Submit, with no tick before it. Unticking and ticking Milk 1
// loses its reason, so Submit closes again. After the reload only item 2 is left, and the request
// must not mention item 1.
test("every ticked item needs a reason, which it loses with its tick or when it has been packed", async () => {
  const { phone, server, navigator } = await cancel({ "order_items/cancel": { itemsCancelled: [{}] } });
  expect(canSubmit()).toBe(false);
  await giveReason(phone, 0);
  expect(canSubmit()).toBe(true);
  await press(/Milk 1/, "checkbox");
  await press(/Milk 1/, "checkbox");
  expect(canSubmit()).toBe(false);
  await giveReason(phone, 1);
  // Takes effect on the next read, which `onChange` sets off below.
  server.replies["cancellable/D1"] = cancellable("2");
  await press("Change");
  const [{ passProps }] = navigator.push.mock.lastCall as unknown as [
    { passProps: { onChange: () => void } },
  ];
  await act(async () => passProps.onChange());
  await press("Submit");
  expect(server.bodies.at(-1)).toEqual({ items: [{ itemNr: "2", reasonCode: "much" }] });
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.DailyOrderCancelItemsConfirmScreen",
    passProps: { itemsCancelled: [{}], itemsNotCancelled: [] },
  });
});

/**
 * How the order reads once Milk 1 has been cancelled: its SKU stands in a cancelled group, and the
 * map gives the title.
 */
const goneOrder = {
  tabOverview: [{ status: "cancelled", items: [{ sku: "a" }] }],
  skuEnricher: { a: { title: "Milk 1" } },
};
test.each<[string, Reply, object, boolean]>([
  ["and it is done", silence, goneOrder, true],
  ["and it is packed instead", silence, {}, false],
  ["as the server refuses", new Refused("Packed", 409), goneOrder, false],
])("a cancellation without an answer, %s", async (_, reply, order, isDone) => {
  const { phone, server, navigator } = await cancel({ "order_items/cancel": reply, "order/D1": order });
  await giveReason(phone, 0);
  // Item 1 is gone from this list whether it was cancelled or packed, so the list alone can't
  // settle the matter. The cancelled group in the order does, and without it the customer gets an
  // alert.
  server.replies["cancellable/D1"] = cancellable("2");
  await press("Submit");
  expect(navigator.push).toHaveBeenCalledTimes(isDone ? 1 : 0);
  expect(alert).toHaveBeenCalledTimes(isDone ? 0 : 1);
});

// The callback is counted after both Done and the unmount, so the two together must report exactly
// once. True needs at least one cancelled item; "Bread", which was not cancelled, doesn't count as
// a change.
test.each([
  [[{ title: "Milk" }], true],
  [[], false],
])(
  "the end of a cancellation tells the order whether anything changed",
  async (itemsCancelled, isChanged) => {
    const onCancelItems = vi.fn();
    const props = { itemsCancelled, itemsNotCancelled: [{ title: "Bread" }], onCancelItems };
    const { navigator, unmount } = await showScreen(DailyOrderCancelItemsConfirmScreen, props, {
      marketplace: "daily",
    });
    expect(screen.getByText("Bread")).toBeTruthy();
    await press("Done");
    expect(navigator.dismissModal).toHaveBeenCalledOnce();
    unmount();
    expect(onCancelItems).toHaveBeenCalledExactlyOnceWith(isChanged);
  },
);

// The cart starts at 1. After a lost answer a count of 4 shows that the reorder went through, and
// a count still at 1 that it didn't. A refusal stays a failure even though the cart would read 4.
test.each<[string, Reply, object, number]>([
  ["that worked", { cartCount: 4 }, {}, 1],
  ["that is answered without a cart", { success: true }, { cartCount: 4 }, 1],
  ["whose answer was lost", silence, { cartCount: 4 }, 1],
  ["that never arrived", silence, { cartCount: 1 }, 0],
  ["of what is sold out", new Refused("Sold out", 409), { cartCount: 4 }, 0],
])("a reorder %s", async (_, reply, cart, count) => {
  const onSuccess = vi.fn();
  const { store } = await show(<DailyReorderButton orderNumber="D1" onSuccess={onSuccess} />, {
    marketplace: "daily",
    answers: { "daily-reorder": reply, "get-cart-data": cart },
    actions: [CartActions.getCartDataSuccess({ cartCount: 1 })],
  });
  await press("Reorder");
  expect(onSuccess).toHaveBeenCalledTimes(count);
  expect(alert).toHaveBeenCalledTimes(1 - count);
  // The count must reach the store from the reply itself or, where that has none, from reading the
  // cart again.
  if (count) expect(store.getState().cart.count).toBe(4);
});

// A missing quantity counts as one piece, so 2 and none make 3. Texts are added as numbers, "2"
// and "1" giving 3 and not "21". The server's `itemCount` of 2 wins over the 3 that the items add
// up to.
test.each([
  ["its pieces", {}, "3 items"],
  ["pieces whose numbers are texts", { items: [{ quantity: "2" }, { quantity: "1" }] }, "3 items"],
  ["what the server counts", { itemCount: 2 }, "2 items"],
])("an order's card counts %s", async (_, more, text) => {
  const items = [{ sku: "a", quantity: 2 }, { sku: "b" }];
  const navigator = fakeNavigator();
  const order = { orderNr: "D1", items, ...(more as object) };
  await show(<DailyOrderCard order={order} navigator={navigator} onUpdateOrder={vi.fn()} />, {
    marketplace: "daily",
  });
  expect(screen.getByText(text)).toBeTruthy();
});

// The banner needs the first generation and an `itemCount`; without either, nothing is shown.
test.each([
  [false, { itemCount: 3 }, 1],
  [false, {}, 0],
  [true, { itemCount: 3 }, 0],
])("an order at work shows in the first generation alone: %s %o", async (isV2, processingOrder, count) => {
  // Set after the reset in `beforeEach` and before rendering.
  Marketplace._isDailyV2 = isV2;
  await show(<DailyProcessingOrder />, {
    marketplace: "daily",
    actions: [CartActions.getCartDataSuccess({ cartCount: 1, processingOrder })],
  });
  expect(screen.queryAllByText(/packing your order \(3 items\)/)).toHaveLength(count);
});
