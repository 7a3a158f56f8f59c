/*
 * Plays the checkout through against a fake server, from the press on the button to the
 * confirmation. Most tests guard one rule: a press places at most one order, even if the answer is
 * lost, the cart changes or the delivery time has passed. `open` renders the screen with a
 * signed-in customer and a filled cart; tests then swap entries in `server.replies` to change what
 * later requests get, and count requests, alerts and pushed screens.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { unsettledOrders } from "../../../../src/ordering/unsettledOrders";
import { GroceryCartActions } from "../../GroceryCartActions";
import type { GroceryCartData } from "../../GroceryCartData";
import { groceryBasket } from "../../GroceryCartService";
import { GroceryCheckoutScreen } from "./GroceryCheckoutScreen";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);

beforeEach(() => {
  // Time moves only when a test moves it, so waits of hours or of several retries cost nothing.
  vi.useFakeTimers();
  alert.mockClear();
  track.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // The basket and the selected marketplace live outside the store that each test gets, so they
  // have to be reset by hand.
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * An order that is ready to be placed: items, a slot and cash as the method. Tests override just
 * what they are about.
 */
const cart: GroceryCartData = {
  count: 2,
  items: [{ pskuCode: "milk", qty: 2 }],
  orderTotal: 20,
  checkoutMode: "MANUAL_CHECKOUT",
  deliverySlot: { code: "S1", gsaCode: "G1" },
  paymentDetails: { paymentMethodCode: "cod", orderPaymentAmount: 20, canUseCredits: true },
};
const empty = { count: 0, items: [] };
const order = { orderNr: "D1", paymentDetails: { statusCodePayment: 1 } };

/**
 * The same cart is put in the store and served by `cart/get`, so that a reload changes nothing
 * unless a test wants it to. `answers` is spread last and wins over the defaults.
 */
const open = async (answers = {}, own: Partial<GroceryCartData> = {}) => {
  const held = { ...cart, ...own };
  const shown = await showScreen(
    GroceryCheckoutScreen,
    {},
    {
      marketplace: "daily",
      answers: {
        "cart/get": held,
        "order/list": { orders: [] },
        "order/place": { orderNr: "D1", screenType: "normal" },
        "order/get": order,
        "payments-public/config": { zarnCreditsBalance: 12 },
        ...answers,
      },
      actions: [CustomerActions.signInSuccess({ id: "C1" }), GroceryCartActions.getCartDataSuccess(held)],
    },
  );
  await settle(10);
  // Counts requests by the end of their path, at the moment it is called.
  const asked = (end: string) => shown.server.asked.filter((path) => path.endsWith(end)).length;
  return { ...shown, asked };
};
const confirmation = expect.objectContaining({
  screen: "zarn.GroceryOrderConfirmationScreen",
  passProps: { orderData: order },
});

// The answer is held back while three presses are made: two in a row, and one after a cart load
// has arrived, which must not free the button again.
test("one press places one order, whatever else loads meanwhile, and hands it on as the server has it", async () => {
  const answer = later();
  const { server, navigator, store, asked } = await open({ "order/place": answer.reply });
  const button = screen.getByRole("button", { name: /Place order/ });
  fireEvent.click(button);
  fireEvent.click(button);
  await settle(10);
  store.dispatch(GroceryCartActions.getCartDataSuccess(cart));
  await settle(10);
  fireEvent.click(screen.getByRole("button", { name: /Place order/ }));
  await settle(10);
  // The confirmation has to carry what `order/get` returns, not this short answer.
  answer.answer({ orderNr: "D1", screenType: "updated" });
  await settle(10);
  expect(asked("order/place")).toBe(1);
  expect(server.bodies[server.asked.findIndex((path) => path.endsWith("order/place"))]).toEqual({
    total: 20,
    checkoutMode: "MANUAL_CHECKOUT",
  });
  expect(navigator.push.mock.calls).toEqual([[confirmation]]);
  // The tracked event joins the slot's `gsaCode` from the cart with the number from the answer.
  expect(track.mock.calls.find(([name]) => name === "order_placed")?.[1]).toMatchObject({
    gsaCode: "G1",
    orderNr: "D1",
  });
});

// The order list is asked for before the order leaves, and holding it back opens a gap between
// press and request. The cart rises from 20 to 90 in that gap, yet 20 is sent, which is what the
// customer agreed to.
test("the customer orders for what the button said, whatever the cart costs by the time the order leaves", async () => {
  const list = later();
  const { server, store } = await open({ "order/list": list.reply });
  fireEvent.click(screen.getByRole("button", { name: /Place order • .*20/ }));
  await settle(10);
  store.dispatch(GroceryCartActions.getCartDataSuccess({ ...cart, orderTotal: 90 }));
  list.answer({ orders: [] });
  await settle(10);
  expect(server.bodies[server.asked.findIndex((path) => path.endsWith("order/place"))]).toMatchObject({
    total: 20,
  });
});

/**
 * Counts the hours from the moment of the call, so a slot made after time has been moved on starts
 * from the new time.
 */
const slot = (name: string, hours: number) => ({
  code: name,
  name,
  deliveryDate: "2031-05-01",
  lastOrderAt: new Date(Date.now() + hours * 3_600_000).toISOString(),
});
// Each row gives the slot that the reloaded cart has, the alerts expected and the orders placed by
// the first press. No name stands for a cart that can't be loaded.
test.each([
  ["keeps it, orders at once", "11:00", [], 1],
  ["has another one, sees that first", "16:00", ["This delivery time has passed"], 0],
  ["can't be asked, orders nothing", undefined, ["Sorry"], 0],
])("whose time has passed and whose cart %s", async (_, name, alerts, orders) => {
  const { server, asked } = await open({}, { deliverySlot: slot("11:00", 1) });
  // Two hours go by for a slot that had one left, so its last moment to order is an hour ago.
  await settle(7_200_000);
  const loads = asked("cart/get");
  server.replies["cart/get"] = name ? { ...cart, deliverySlot: slot(name, 3) } : new Refused("", 500);
  await press(/Place order/);
  await settle(10);
  // The cart must have been loaded again in every row, even where no order follows.
  expect([asked("cart/get") - loads > 0, asked("order/place")]).toEqual([true, orders]);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(alerts);
  if (orders > 0) return;
  server.replies["cart/get"] = { ...cart, deliverySlot: slot(name ?? "16:00", 3) };
  // After a failed load the customer hasn't heard of 16:00 yet, so one press goes into telling
  // them and the next one orders. Where the alert has already named it, a single press is enough.
  if (!name) await press(/Place order/);
  await press(/Place order/);
  await settle(10);
  expect(asked("order/place")).toBe(1);
});

// Both rows end with the same new time in the cart. What differs is how it got there: chosen in
// the sheet, or brought along by the answer to another change.
test.each([
  ["hears of the one that a change has brought before anything is ordered", false, 0],
  ["orders at once for the one that they have chosen since", true, 1],
])("whose time has passed %s", async (_, isChosen, orders) => {
  const { server, navigator, store, asked } = await open({}, { deliverySlot: slot("11:00", 1) });
  await settle(7_200_000);
  const later = { ...cart, deliverySlot: slot("16:00", 3) };
  // The answer to a payment change carries the later slot too, so switching credits moves the time
  // without the customer asking for it.
  Object.assign(server.replies, { "cart/get": later, "payment-method/set": later });
  if (isChosen) {
    await press(/Arrives.*Change/);
    // The sheet isn't rendered here. The test takes its props from the navigator, puts the chosen
    // slot in the store and then reports the submit, in that order.
    const [sheet] = navigator.showModal.mock.lastCall as unknown as [{ passProps: { onSubmit: () => void } }];
    store.dispatch(GroceryCartActions.setCartDeliverySlotSuccess(later));
    sheet.passProps.onSubmit();
  } else await press(/credits/, "switch");
  await settle(10);
  expect(screen.getByText(/16:00/)).toBeTruthy();
  await press(/Place order/);
  await settle(10);
  // One alert or one order, never both: `1 - orders` is 1 where nothing has been ordered yet.
  expect([asked("order/place"), alert.mock.calls.length]).toEqual([orders, 1 - orders]);
  if (orders === 0) await press(/Place order/);
  await settle(10);
  expect(asked("order/place")).toBe(1);
});

// The reloaded cart is empty and has another slot, which alone would look like a changed time. The
// order is still sent, so that the alert carries the server's own request to sign in.
test("whom the server has forgotten by then hears that from it, not of another time", async () => {
  const { server, asked } = await open({}, { deliverySlot: slot("11:00", 1) });
  await settle(7_200_000);
  server.replies["cart/get"] = { ...empty, deliverySlot: slot("16:00", 3) };
  server.replies["order/place"] = new Refused("Please sign in", 401);
  await press(/Place order/);
  await settle(10);
  expect(asked("order/place")).toBe(1);
  expect(alert.mock.calls.map(([, text]) => text)).toEqual(["Please sign in"]);
});

// The server answers the order with a question and a changed cart. Choosing an option must not
// send the order again; the customer has to press once more.
test("a question shows what has changed, and orders nothing by itself", async () => {
  const options = [{ code: "CONTINUE", value: "All right" }];
  const question = { screenType: "resolution", message: { title: "Gone" }, options, result: empty };
  const { navigator, store, asked } = await open({ "order/place": question });
  await press(/Place order/);
  await settle(10);
  const [request] = navigator.showModal.mock.lastCall as unknown as [
    { screen: string; passProps: { onContinue: (option: object) => void } },
  ];
  expect(request.screen).toBe("zarn.GroceryCartResolutionScreen");
  request.passProps.onContinue(options[0] ?? {});
  await settle(10);
  expect([asked("order/place"), asked("order/get"), navigator.push.mock.calls.length]).toEqual([1, 0, 0]);
  // `cart/get` still serves two items, so the 0 can only come from the question's `result`.
  expect(store.getState().groceryCart.cartData.count).toBe(0);
  expect(screen.queryByTestId("loader")).toBeNull();
});

// The order is accepted but its details fail to load, and the cart is empty by then. The button
// must still work, as it now looks for the order.
test("a placed order that can't be read is only looked for again, never placed again", async () => {
  const { server, navigator, asked } = await open({ "order/get": new Refused("Down", 500) });
  server.replies["cart/get"] = empty;
  await press(/Place order/);
  await settle(20_000);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(["We have your order"]);
  expect(navigator.push).not.toHaveBeenCalled();
  server.replies["order/get"] = order;
  await press("Look again");
  // Counted after the second press as well, so the one request is the first press's.
  await settle(10);
  expect(asked("order/place")).toBe(1);
  expect(navigator.push.mock.calls).toEqual([[confirmation]]);
});

// Silence leaves the outcome unknown, and the order list settles it: a number that wasn't there
// before means the order came through. A clear refusal is simply shown.
test.each([
  ["has come all the same", silence, ["D1"], 1, []],
  ["was refused", new Refused("Too late", 409), [], 0, ["Too late"]],
])("an order that %s", async (_, reply, after, confirmations, texts) => {
  const { server, navigator, asked } = await open({ "order/place": reply });
  fireEvent.click(screen.getByRole("button", { name: /Place order/ }));
  await settle(0);
  // Swapped once the press is under way. The default list is empty, so D1 appears as new.
  server.replies["order/list"] = { orders: after.map((orderNr) => ({ orderNr })) };
  await settle(10_000);
  expect(navigator.push).toHaveBeenCalledTimes(confirmations);
  expect(alert.mock.calls.map(([, text]) => text)).toEqual(texts);
  expect(asked("order/place")).toBe(1);
});

// The lost order never turns up in the list, but the cart that is loaded afterwards has a message.
// It has to be on the screen before the customer orders again.
test("what sold out at a press whose answer was lost is named before the next one", async () => {
  const { server } = await open({ "order/place": silence, "order/list": { orders: [] } });
  server.replies["cart/get"] = { ...cart, message: "Rice sold out" };
  await press(/Place order/);
  await settle(120_000);
  expect(alert).toHaveBeenCalledOnce();
  expect(screen.queryByText("Rice sold out")).not.toBeNull();
});

test.each(["at a press", "at another question"])(
  "an earlier order that is found %s is told apart from the cart, which stays",
  async (when) => {
    const isPress = when === "at a press";
    // Leaves a record of an order from before, as if the app had stopped before learning what
    // became of it.
    const leave = () =>
      unsettledOrders.keep(unsettledOrders.owner(), {
        kind: "groceries",
        since: Date.now(),
        orderNumber: "D0",
      });
    const { server, navigator, store, asked } = await open({ "order/get": new Refused("Down", 500) });
    await leave();
    // In the second case the details can't be read at first, so the button turns into "Look again"
    // and the order is found by that press.
    if (!isPress) {
      // The first press learns only that there is one.
      await press(/Place order/);
      await settle(10);
    }
    server.replies["order/get"] = { ...order, orderNr: "D0" };
    await press(isPress ? /Place order/ : "Look again");
    await settle(10);
    // Finding D0 must neither order the current cart nor open a confirmation for it. The two items
    // stay, and only a further press orders them.
    expect([asked("order/place"), navigator.push.mock.calls]).toEqual([0, []]);
    expect(alert.mock.lastCall?.[0]).toBe("Your earlier order is placed");
    expect(store.getState().groceryCart.cartData.count).toBe(2);
    await press(/Place order/);
    await settle(10);
    expect(asked("order/place")).toBe(1);
  },
);

// The removal is held back while the button is pressed, and is then refused. That press must be
// lost for good: ten seconds later there is still no order, and only a new press places one.
test("nothing is ordered while the cart changes, nor by itself afterwards", async () => {
  const removal = later();
  const { store, asked } = await open({ "item/remove": removal.reply });
  store.dispatch(GroceryCartActions.removeFromCart({ pskuCode: "milk" }));
  await settle(10);
  fireEvent.click(screen.getByRole("button", { name: /Place order/ }));
  removal.answer(new Refused("Not now", 409));
  await settle(10_000);
  expect(asked("order/place")).toBe(0);
  await press(/Place order/);
  await settle(10);
  expect(asked("order/place")).toBe(1);
});

/**
 * Changes single payment fields and keeps the rest of the default, so cash remains the method
 * unless a row replaces it.
 */
const paidBy = (details: object) => ({ paymentDetails: { ...cart.paymentDetails, ...details } });
// Each row gives a cart, the title it leads to and whether the button can be pressed.
test.each<[string, Partial<GroceryCartData>, string | RegExp, boolean]>([
  ["cash", {}, /Place order • .*20/, true],
  ["nothing yet", paidBy({ paymentMethodCode: "" }), "Choose how to pay first", false],
  [
    "credits that cover it",
    paidBy({ paymentMethodCode: "nopayment", useCredits: true, orderPaymentAmount: 0 }),
    "Place order",
    true,
  ],
  [
    "credits that don't",
    paidBy({ paymentMethodCode: "nopayment", useCredits: true, orderPaymentAmount: 8 }),
    "Choose how to pay first",
    false,
  ],
  [
    "credits that cover it, as texts",
    {
      orderTotal: "1,200.00" as never,
      ...paidBy({ paymentMethodCode: "nopayment", useCredits: true, orderPaymentAmount: null }),
    },
    "Place order",
    true,
  ],
  [
    "credits, though nobody knows what it costs",
    {
      orderTotal: "" as never,
      ...paidBy({ paymentMethodCode: "nopayment", useCredits: true, orderPaymentAmount: null }),
    },
    "Choose how to pay first",
    false,
  ],
  ["the shop itself", { checkoutMode: "auto_checkout" }, "Nothing to do: we order for you", false],
  ["cash, with an empty cart", empty, /Place order • .*20/, false],
])("paid by %s", async (_, own, title, canOrder) => {
  // The balance comes as text with a thousands separator. Read as 1250.5 it covers a total of
  // "1,200.00"; a reading that stopped at the comma would not.
  await open({ "payments-public/config": { zarnCreditsBalance: "1,250.50" } }, own);
  const button = screen.getByRole("button", { name: title });
  // The attribute may be missing on an enabled button, so only the text "true" counts as disabled.
  expect(button.getAttribute("aria-disabled") === "true").toBe(!canOrder);
});

// A zero written as text must count as zero, though a non-empty string is truthy.
test.each(["0.00", null])("credits of %j are not offered", async (zarnCreditsBalance) => {
  await open({ "payments-public/config": { zarnCreditsBalance } });
  expect(screen.queryByRole("switch", { name: /credits/ })).toBeNull();
});

// What is sent depends on the method already there: none becomes `nopayment`, `nopayment` becomes
// null, and a real method such as cash is kept beside the credits.
test.each([
  ["", "nopayment"],
  ["nopayment", null],
  ["cod", "cod"],
])("credits beside %j send %j", async (paymentMethodCode, sent) => {
  const { server } = await open({ "payment-method/set": cart }, paidBy({ paymentMethodCode }));
  await press(/credits/, "switch");
  await settle(10);
  expect(server.bodies[server.asked.findIndex((path) => path.endsWith("payment-method/set"))]).toMatchObject({
    paymentMethodCode: sent,
    useCredits: true,
    checkoutMode: "MANUAL_CHECKOUT",
  });
});

// The payment change gets an unusable answer and the cart can't be reloaded, so the amount due is
// unknown. The order button has to disappear until a retry brings a cart.
test("nothing can be ordered while the server hasn't said what pays for it", async () => {
  const change = later();
  const { server, asked } = await open({ "payment-method/set": change.reply });
  await press(/credits/, "switch");
  await press(/credits/, "switch");
  expect(screen.getByTestId("loader")).toBeTruthy();
  // Neither the change nor the cart can be heard of.
  server.replies["cart/get"] = silence;
  change.answer("<html>");
  await settle(20_000);
  expect(screen.queryByRole("button", { name: /Place order/ })).toBeNull();
  // The new amount of 8 differs from the original 20, so the title shows that the button was built
  // from the reloaded cart.
  server.replies["cart/get"] = { ...cart, ...paidBy({ useCredits: true, orderPaymentAmount: 8 }) };
  await press(/again/i);
  await settle(10);
  expect(screen.getByRole("button", { name: /Place order • .*8/ })).toBeTruthy();
  expect(screen.queryByTestId("loader")).toBeNull();
  // The second press came while the first was on its way.
  expect(asked("payment-method/set")).toBe(1);
});
