/*
 * Runs the order screens against a fake server and checks what the customer sees, where the app
 * leads and which requests went out. `showScreen` mounts a screen with its answers and returns the
 * navigator and the server, whose records the tests read. Props handed to a modal, an overlay or
 * the next screen are taken from the navigator's mock, and their callbacks called by hand in place
 * of that screen. Much of it is about answers that are lost, refused or incomplete.
 */
import { screen } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { GroceryAnalytics } from "../../../src/analytics/GroceryAnalytics";
import { EventEmitter } from "../../../src/links/EventEmitter";
import type { GroceryOrderData, GroceryOrderItem } from "../checkout/GroceryCheckoutData";
import { GroceryCartActions } from "../GroceryCartActions";
import { cancelItems } from "./cancelItems";
import GroceryCancelItemsConfirmationScreen from "./GroceryCancelItemsConfirmationScreen";
import GroceryCancelItemsSelectionScreen from "./GroceryCancelItemsSelectionScreen";
import GroceryOrderDetailsScreen from "./GroceryOrderDetailsScreen";
import GroceryOrdersScreen from "./GroceryOrdersScreen";
import type { SelectedItem } from "./useSelectedItems";

/**
 * Stands in for the native dialog; a call to it means that a failure was told.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
/**
 * Going to the cart ends in this deep link, so its calls show whether and how often the app went
 * there.
 */
const openLink = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
// The two spies live as long as the module, so without this the exact call counts below would
// include earlier tests.
beforeEach(() => {
  alert.mockClear();
  openLink.mockClear();
});

/**
 * Two numbered units at a price of 5, unless `more` says otherwise; it is spread last and so wins.
 */
const item = (sku: string, more: Partial<GroceryOrderItem> = {}): GroceryOrderItem => ({
  sku,
  pskuCode: `p${sku}`,
  title: sku,
  qty: 2,
  price: 5,
  itemNrs: [`${sku}-1`, `${sku}-2`],
  ...more,
});
/**
 * The unit numbers are told apart from those of the rice, so a request or an order read again
 * shows exactly which units are meant.
 */
const milk = item("Milk", { isCancellable: true, itemNrs: [101, 102] });
const rice = item("Rice", { itemNrs: [103, 104] });
const shipping = { address: "Marina Walk", phone: "+971501234567" };

/**
 * `order` is laid over a minimal order, and `answers` over the server's replies, so a test names
 * only what matters to it.
 */
const showOrder = (order: Partial<GroceryOrderData>, props = {}, answers: Record<string, Reply> = {}) =>
  showScreen(
    GroceryOrderDetailsScreen,
    { orderNr: "D1", ...props },
    {
      marketplace: "daily",
      answers: { "order/get": { orderNr: "D1", shippingAddress: shipping, ...order }, ...answers },
    },
  );
/**
 * A query and not a get, as a missing button has to come back as null and not throw.
 */
const cancelButton = () => screen.queryByRole("button", { name: "Cancel items" });

// The first section decides: if it has no items of its own, no button is expected, even with
// cancellable milk in the second. If it has some, a cancellable item in any section is enough.
test.each<[string, GroceryOrderData["itemSections"], boolean]>([
  ["nothing", null, false],
  ["something to cancel at the top", [{ title: "A", items: [milk] }], true],
  ["something to cancel further down", [{ items: [rice] }, { items: [milk] }], true],
  ["an empty section first", [{ items: [], podSections: [] }, { items: [milk] }], false],
  ["a delivery first", [{ items: [], podSections: [{ items: [rice] }] }, { items: [milk] }], false],
  ["nothing to cancel", [{ items: [rice] }], false],
])("an order with %s can be cut: %s", async (_, itemSections, canCancel) => {
  await showOrder({ itemSections });
  expect(cancelButton() !== null).toBe(canCancel);
  // Proves that the order was drawn, so a missing button isn't just a screen that failed to load.
  expect(screen.getByText("Marina Walk")).toBeDefined();
});

test("whatever can be cancelled is offered, and the order is read again after any end", async () => {
  const onUpdateOrder = vi.fn();
  const { navigator, server } = await showOrder(
    { itemSections: [{ items: [rice, milk] }, { items: [item("Tea", { isCancellable: true })] }] },
    { onUpdateOrder },
  );
  await press("Cancel items");
  const [{ passProps }] = navigator.showModal.mock.lastCall as never as [
    { passProps: { cancellableItems: GroceryOrderItem[]; onCancelDone: (isDone: boolean) => void } },
  ];
  // The rice isn't marked as cancellable and stays out, while the tea is found in the second
  // section.
  expect(passProps.cancellableItems.map(({ sku }) => sku)).toEqual(["Milk", "Tea"]);
  for (const [isDone, mode] of [
    [true, "success"],
    [false, "error"],
  ] as const) {
    // Plays the part of the cancelling screens, which report their end through this callback.
    passProps.onCancelDone(isDone);
    await settle();
    expect(navigator.showOverlay).toHaveBeenLastCalledWith(
      expect.objectContaining({ passProps: expect.objectContaining({ mode }) }),
    );
  }
  expect(onUpdateOrder).toHaveBeenCalledTimes(2);
  // Once when the screen opens, and once more after the success and after the error.
  expect(server.asked.filter((path) => path.endsWith("order/get"))).toHaveLength(3);
});

// An empty answer counts as a failure just as a refusal does: one alert, and no viewer.
test.each<[string, Reply, string | undefined]>([
  ["a web address", { invoiceUrl: "https://a.example/1.pdf" }, "https://a.example/1.pdf"],
  ["nothing", null, undefined],
  ["a refusal", new Refused("Not yet"), undefined],
])("an invoice that comes as %s is shown, or its failure is told", async (_, reply, url) => {
  const { navigator } = await showOrder({ isInvoiceReady: true }, {}, { "order/invoice": reply });
  await press("Invoice");
  expect(alert).toHaveBeenCalledTimes(url ? 0 : 1);
  if (url) {
    const passProps = { url, title: "Invoice", type: "pdf" };
    expect(navigator.showOverlay).toHaveBeenCalledWith(expect.objectContaining({ passProps }));
  } else expect(navigator.showOverlay).not.toHaveBeenCalled();
});

/**
 * It isn't cleared between tests, so the test below looks at the last call only.
 */
const track = vi.spyOn(GroceryAnalytics, "trackReorderFromList").mockImplementation(() => undefined);
const listed = {
  orderNr: "D1",
  canReorder: true,
  itemSections: [{ items: [item("A"), item("B"), item("C")] }],
};

// In a resolution the answer's items are what the cart didn't get. B is missing there, so A and C
// are tracked as added, and the cart must wait until the customer has closed the modal.
test.each<[string, object, string[], boolean]>([
  ["normal", {}, ["A", "B", "C"], true],
  ["updated", {}, ["A", "B", "C"], true],
  ["resolution", { items: [item("B")] }, ["A", "C"], false],
])("a reorder that is answered %s", async (screenType, more, added, isAtOnce) => {
  const { navigator } = await showScreen(
    GroceryOrdersScreen,
    {},
    {
      marketplace: "daily",
      answers: { "order/list": { orders: [listed, null] }, "cart/reorder": { screenType, ...more } },
    },
  );
  await press("Buy again");
  expect(track).toHaveBeenLastCalledWith(["A", "B", "C"], added);
  const toCart = expect.objectContaining({ link: "/cart" });
  if (!isAtOnce) {
    expect(openLink).not.toHaveBeenCalled();
    const [{ passProps }] = navigator.showModal.mock.lastCall as never as [
      { passProps: { onCancel: () => void } },
    ];
    // Cancelling leads to the cart as well, because the products that were available are in it
    // already.
    passProps.onCancel();
    await settle();
  }
  // Exactly once, whether the way led through the modal or not.
  expect(openLink).toHaveBeenCalledExactlyOnceWith(toCart);
});

/**
 * A gift has no unit numbers, like an item that was taken off; `freebieText` is what tells them
 * apart.
 */
const gift = item("Bread", { qty: 1, itemNrs: [], freebieText: "Free" });
const off = { qty: 2, itemNrs: [] };

// 2 milk, 2 rice and 1 gift make 5. With the rice off the order, 2 and 1 make 3. Quantities that
// come as "2" and "1" must add up to 3 and not join into "21". Where no item has numbers left, the
// order is off as a whole and counts what it was: 2 and 2 make 4.
test.each<[string, GroceryOrderItem[][], string]>([
  ["all of it and a gift", [[milk, rice, gift]], "5 items"],
  ["what is left and a gift", [[milk, gift], [item("Rice", off)]], "3 items"],
  [
    "texts like numbers",
    [[item("Milk", { qty: "2" as never }), item("Rice", { qty: "1" as never })]],
    "3 items",
  ],
  ["what it was, once all is cancelled", [[], [item("Milk", off), item("Rice", off)]], "4 items"],
])("an order of the list counts %s", async (_, sections, count) => {
  const itemSections = sections.map((items) => ({ items }));
  await showScreen(
    GroceryOrdersScreen,
    {},
    { marketplace: "daily", answers: { "order/list": { orders: [{ orderNr: "D1", itemSections }] } } },
  );
  expect(screen.getByText(count)).toBeDefined();
});

const cart = (count: number) => ({ cartCode: "G1", count, items: [], screenType: "normal" });

// The reorder's answer is lost, so the cart is read and compared with the 2 units held before. 5
// is more than 2, which counts as done; 2 is not, so the failure is told.
test.each([
  ["fuller cart leads there", 5, 0],
  ["cart as it was says that nothing was done", 2, 1],
])("a reorder without an answer: a %s", async (_, count, alerts) => {
  // The cart has to be in the store beforehand: without a known cart code, a lost reorder is never
  // taken as done.
  await showScreen(
    GroceryOrdersScreen,
    {},
    {
      marketplace: "daily",
      actions: [GroceryCartActions.setCartData(cart(2))],
      answers: { "order/list": { orders: [listed] }, "cart/reorder": silence, "cart/get": cart(count) },
    },
  );
  await press("Buy again");
  // Link and alert exclude each other: [1, 0] for the fuller cart, [0, 1] for the other.
  expect([openLink.mock.calls.length, alert.mock.calls.length]).toEqual([1 - alerts, alerts]);
});

test("a reorder whose order was left leads nowhere", async () => {
  // Holds the answer back until `slow.answer`, so that the screen can be left while the request is
  // under way.
  const slow = later();
  const { unmount } = await showOrder({}, { canReorder: true }, { "cart/reorder": slow.reply });
  await press("Buy again");
  unmount();
  slow.answer({ screenType: "normal" });
  // Gives the late answer time to be handled; without it the check would pass before anything
  // could happen.
  await settle();
  expect(openLink).not.toHaveBeenCalled();
});

/**
 * One entry for each button of the quantity selectors on screen, so an empty list means that no
 * item is ticked.
 */
const counts = () =>
  screen
    .queryAllByRole("button", { name: /more|fewer|less/i })
    .map((one) => one.getAttribute("aria-disabled"));

test("a ticked item starts at one, and no unit is cancelled that wasn't ordered", async () => {
  // Both have the same identifier, so one tick selects the two of them and one step changes both,
  // each within its own quantity.
  const twins = [item("Milk", { qty: 1 }), item("Milk", { qty: 3 })];
  const { navigator } = await showScreen(
    GroceryCancelItemsSelectionScreen,
    { cancellableItems: twins, orderNr: "D1", onCancelDone: vi.fn() },
    { marketplace: "daily" },
  );
  const isOff = () => screen.getByRole("button", { name: "Continue" }).getAttribute("aria-disabled");
  // Before any tick there is nothing to continue with and no selector to be seen.
  expect([isOff(), counts()]).toEqual(["true", []]);
  const [first] = screen.getAllByRole("checkbox");
  first?.click();
  await settle();
  // The fourth button is the plus of the second row, the one with 3 units.
  const [, , , plus] = screen.getAllByRole("button", { name: /more|fewer|less/i });
  // Both start at 1. The second goes to 2 and 3 and stays there at the third press; the first
  // can't leave 1, having just one unit.
  for (const _ of [1, 2, 3]) {
    plus?.click();
    await settle();
  }
  await press("Continue");
  const [{ passProps }] = navigator.push.mock.lastCall as never as [
    { passProps: { itemsToBeCancelled: SelectedItem[] } },
  ];
  expect(passProps.itemsToBeCancelled.map(({ qtyCancelled }) => qtyCancelled)).toEqual([1, 3]);
});

/**
 * The order as the server would tell it afterwards, with these units of milk still in it.
 */
const left = (...itemNrs: number[]) => ({
  orderNr: "D1",
  itemSections: [{ items: [item("Milk", { itemNrs }), rice] }],
});

// One unit is cancelled, number 101. When the answer is lost, an order that still has 102 proves
// it gone, and one with 101 proves the opposite. After a refusal the order offered here has no
// milk units left, yet the result is false: a refusal is final and isn't checked against the
// order. If the order can't be read either, nothing is claimed.
test.each<[string, Reply, Reply, boolean]>([
  ["is answered", {}, undefined, true],
  ["is refused", new Refused("Too late", 409), left(), false],
  ["has no answer, and the units are gone", silence, left(102), true],
  ["has no answer, and the units are there", silence, left(101, 102), false],
  ["has no answer, and the order neither", silence, silence, false],
])("a cancellation that %s", async (_, reply, order, isCancelled) => {
  const onCancelDone = vi.fn();
  const { server } = await showScreen(
    GroceryCancelItemsConfirmationScreen,
    {
      itemsToBeCancelled: [{ ...milk, selected: true, qtyCancelled: 1 }],
      cancelReasons: [{ code: "mistake", name: "By mistake" }, null],
      orderNr: "D1",
      onCancelDone,
    },
    { marketplace: "daily", answers: { "order/cancel-items": reply, "order/get": order } },
  );
  await press("By mistake", "radio");
  await press("Cancel these items");
  // The button may no longer be there to press, which is fine; what counts is that a second press
  // sends no second request.
  await press("Cancel these items").catch(() => undefined);
  // `qtyCancelled` is 1, so only the first of the milk's two numbers goes out.
  expect(server.bodies[0]).toEqual({ orderNr: "D1", itemNrs: [101], reasonCode: "mistake" });
  expect(server.asked.filter((path) => path.endsWith("cancel-items"))).toHaveLength(1);
  expect(onCancelDone).toHaveBeenCalledExactlyOnceWith(isCancelled);
});

// The screen is opened just to have a server in place; `cancelItems` is called directly.
test("units without numbers are not sent off, and not called cancelled", async () => {
  const { server } = await showScreen(GroceryOrdersScreen, {}, { marketplace: "daily" });
  // The server would agree, so the false below can only come from the check on the empty list.
  server.replies["order/cancel-items"] = {};
  expect(await cancelItems("D1", [], "mistake")).toBe(false);
  expect(server.asked.some((path) => path.endsWith("cancel-items"))).toBe(false);
});

// The text has a thousands separator, which a plain `Number` would turn into NaN.
test("a price that comes as a text is shown where items are cancelled", async () => {
  const cancellableItems = [item("Milk", { price: "1,250.50" as never })];
  const props = { cancellableItems, orderNr: "D1", onCancelDone: vi.fn() };
  await showScreen(GroceryCancelItemsSelectionScreen, props, { marketplace: "daily" });
  expect(screen.getByText(/1,250\.50/)).toBeDefined();
});

test("a total that comes as a text is one, in the list as in the details", async () => {
  const order = { orderNr: "D1", orderTotal: "1,250.50" as never };
  const answers = { "order/list": { orders: [order] } };
  // The screens are opened one after the other, each unmounted before the next, so a total found
  // on the page belongs to the screen under test.
  for (const open of [
    () => showOrder(order),
    () => showScreen(GroceryOrdersScreen, {}, { marketplace: "daily", answers }),
  ]) {
    const { unmount } = await open();
    expect(document.body.textContent).toContain("1,250.50");
    unmount();
  }
});

// Neither a price nor a total is in this order. Three screens have to leave the amount out, as a
// formatted zero would read like something free.
test("an amount that didn't come is not told as nothing to pay", async () => {
  const order = { orderNr: "D1", itemSections: [{ items: [item("Milk", { price: undefined })] }] };
  const settings = { marketplace: "daily", answers: { "order/list": { orders: [order] } } } as const;
  const screens = [
    () => showOrder(order),
    () => showScreen(GroceryOrdersScreen, {}, settings),
    () =>
      showScreen(
        GroceryCancelItemsSelectionScreen,
        { cancellableItems: order.itemSections[0]?.items, orderNr: "D1", onCancelDone: vi.fn() },
        settings,
      ),
  ];
  for (const open of screens) {
    const { unmount } = await open();
    expect(document.body.textContent).not.toContain("0.00");
    unmount();
  }
});
