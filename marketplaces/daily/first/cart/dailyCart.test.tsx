/*
 * Tests the daily cart from the screen down to the requests it sends: ordering, amounts, delivery
 * wishes, signing in and coupons. A fake server answers by address and records what it was asked,
 * so a test can change an answer midway and count the orders afterwards. Most tests open the cart
 * through one helper and vary a single filled cart. Some state lives outside the components, in
 * the marketplace and the basket, and is set before and put back after each test.
 */
import { act, screen, within } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { later, Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { Analytics } from "../../../../src/analytics/Analytics";
import { CartActions } from "../../../../src/cart/CartActions";
import type { CartData } from "../../../../src/cart/CartData";
import { cartBasket } from "../../../../src/cart/CartService";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { DailyStickyBars } from "../../DailyStickyBars";
import { DailyCartScreen } from "./DailyCartScreen/DailyCartScreen";
import { OrderSummary } from "./DailyCartScreen/OrderSummary";
import { DailyCouponScreen } from "./DailyCouponScreen/DailyCouponScreen";
import { DailyFreeShippingTracker } from "./DailyFreeShippingTracker";

/**
 * One spy serves the whole run and keeps real alerts from opening. Its calls would pile up from
 * test to test if they weren't cleared below.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  Marketplace._isDailyV2 = false;
  alert.mockClear();
});
// These are shared by the whole module. A change left waiting in the basket or a marketplace left
// selected would reach into the next test.
afterEach(() => {
  Marketplace._isDailyV2 = true;
  Marketplace._selectedMarketplace = "zarn";
  cartBasket.forget();
});

const slot = { deliveryDate: "2031-05-01", deliveryTimeSlotName: "8-11", isChangeAllowed: true };
/**
 * The lines stand in the opposite order to their slots: Rice comes first but belongs to group 1,
 * Milk to group 0. The sums agree: 1 × 5 + 2 × 4 = 13, and 1 + 2 pieces make a count of 3. Group 1
 * has no slot data on purpose of the null case.
 */
const filled: CartData = {
  cartCount: 3,
  items: [
    { offerCode: "rice", title: "Rice", quantity: 1, unitPrice: 5, deliverySlotGroupIx: 1 },
    { offerCode: "milk", title: "Milk", quantity: 2, unitPrice: 4, deliverySlotGroupIx: 0 },
  ],
  invoice: { subtotal: 13, taxableTotal: 13, total: 13 },
  address: { id: 1, streetAddress: "Palm Street", area: "" },
  selectedPaymentMethod: "cod",
  deliverySlotGroup: { 0: { ...slot, deliverySlotHeader: { message: "Fresh" } }, 1: null },
};
const order = { orderNr: "D1", status: "confirmed", items: filled.items };

/**
 * Later answers win over the first two, so a test can replace the cart or the order by naming the
 * same address.
 */
const open = (cart: unknown, answers = {}, isSignedIn = true) =>
  showScreen(
    DailyCartScreen,
    {},
    {
      marketplace: "daily",
      answers: { "get-cart-data": cart, "v1/checkout": order, ...answers },
      actions: [isSignedIn ? CustomerActions.signInSuccess({ id: 1 }) : CustomerActions.signOutSuccess()],
    },
  );
const button = () => screen.getByRole("button", { name: "Place order" });
/**
 * Bodies and addresses are recorded side by side, so the index of a body finds the request it
 * belongs to.
 */
const orders = ({ server }: Awaited<ReturnType<typeof open>>) =>
  server.bodies.filter((_, index) => server.asked[index] === "post /checkout/v1/checkout");

test("lines stand beneath the time at which they come", async () => {
  const { container } = await open(filled);
  // The search for the slot's header starts at the cart's heading, so the same word further up the
  // page doesn't count. Milk before Rice shows that the groups set the order, not the list of
  // items.
  const text = container.textContent ?? "";
  expect(text.indexOf("Fresh", text.indexOf("In your cart"))).toBeLessThan(text.indexOf("Milk"));
  expect(text.indexOf("Milk")).toBeLessThan(text.indexOf("Rice"));
  expect(screen.getByText("Palm Street")).toBeTruthy();
});

test.each<[string, Partial<CartData>, unknown]>([
  ["in cash", {}, {}],
  ["in a mode in small letters", { experience: "manual_checkout" }, {}],
  ["with a card", { selectedPaymentMethod: "cc_zarnpay", card: { id: "7" } }, { paymentId: "7" }],
])("two presses order once %s, and lead to the order", async (_, payment, body) => {
  // The answer is held back, so the second press falls into the time when the first order is still
  // under way.
  const answer = later();
  const shown = await open({ ...filled, ...payment }, { "v1/checkout": answer.reply });
  button().click();
  button().click();
  await settle(50);
  answer.answer(order);
  await settle(50);
  // Comparing the whole list checks two things at once: one order went out, and it had the right
  // body, with a paymentId for the card and nothing for cash.
  expect(orders(shown)).toEqual([body]);
  expect(shown.navigator.push).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ screen: "zarn.OrderConfirmationScreen" }),
  );
});

// Each row spoils one thing in a cart that could otherwise be ordered. The casts let through
// values that the types forbid but a server may send.
test.each<[string, Partial<CartData>]>([
  ["without a way to pay", { selectedPaymentMethod: null }],
  ["without an address", { address: undefined }],
  ["without a time", { deliverySlotGroup: {} }],
  ["while nobody knows what it costs", { invoice: { total: "" as never } }],
  ["without an invoice", { invoice: null as never }],
  ["while the shop orders by itself", { experience: "AUTO_CHECKOUT" }],
  [
    "without the card's code",
    { selectedPaymentMethod: "cc_zarnpay", card: { id: "7", isCvvRequired: true } },
  ],
])("nothing can be ordered %s", async (_, cart) => {
  await open({ ...filled, ...cart });
  // Where something else has to be settled first, that stands in its place.
  const order = screen.queryByRole("button", { name: "Place order" });
  expect(order?.getAttribute("aria-disabled") ?? "true").toBe("true");
});

// A total may come as text with a thousands separator. If it is missing, a dash stands in its
// place, and the order still goes through.
test.each([
  [{ total: "1,250.50" }, "1,250.50"],
  [{ subtotal: 13 }, "–"],
])("a cart with the invoice %j can be ordered", async (invoice, price) => {
  const shown = await open({ ...filled, invoice });
  expect(shown.container.textContent).toMatch(new RegExp(`Order total \\D*${price}`));
  button().click();
  await settle(50);
  expect(orders(shown)).toEqual([{}]);
});

// The taxable total goes before the total, so 12 is shown and not 10. Without it the total is
// used.
test.each([
  [{ taxableTotal: 12, total: 10 }, "12.00"],
  [{ total: 18 }, "18.00"],
])("the bar beneath the pages names the sum that the cart shows: %j", async (invoice, sum) => {
  await show(<DailyStickyBars navigator={fakeNavigator()} />, {
    marketplace: "daily",
    actions: [CartActions.getCartDataSuccess({ ...filled, invoice })],
  });
  expect(screen.getByRole("button").textContent).toContain(sum);
});

test("an order counts once, also for who looks at another tab by then", async () => {
  const track = vi.spyOn(Analytics, "trackTransaction").mockReturnValue(undefined);
  // The order has to be on its way before the cart is hidden, so its answer waits until after the
  // dispatch.
  const answer = later();
  const { store, navigator } = await open(filled, { "v1/checkout": answer.reply });
  await press("Place order");
  await settle(50);
  await act(async () => void store.dispatch(CartActions.setCartScreenVisibleState(false)));
  answer.answer({ ...order, orderNr: "D7" });
  await settle(50);
  expect(navigator.push).not.toHaveBeenCalled();
  // The number D7 differs from that of the shared order, which proves that it was taken from this
  // answer. The full list of calls shows that it was counted once, though no screen was opened.
  expect(track.mock.calls).toEqual([["D7", expect.objectContaining({ items: filled.items })]]);
});

test("amounts that come as texts are reckoned with like numbers", async () => {
  // As a text, "0.00" is truthy and "1,000.00" becomes NaN in a plain conversion, so both would go
  // wrong if the code treated them as numbers.
  const invoice = {
    discountCoupon: "1,000.00",
    discountCredit: "1,250.50",
    feePayment: "0.00",
    total: "9.00",
  };
  const shippingTracker = {
    showShippingTracker: true,
    freeShippingMin: "1,100.00",
    remainingAmountForFreeShipping: "0.00",
  };
  const cart = { ...filled, coupon: { code: "BIG" }, invoice, shippingTracker } as unknown as CartData;
  const { container } = await show(
    <>
      <DailyFreeShippingTracker />
      <OrderSummary navigator={fakeNavigator()} />
    </>,
    { marketplace: "daily", actions: [CartActions.getCartDataSuccess(cart)] },
  );
  expect(container.textContent).toMatch(/BIG\D*- \D*1,000\.00.*- \D*1,250\.50/);
  // The digit check lets 1,000.00 pass, since its zero follows another digit, and catches an
  // amount of zero that stands alone.
  expect(container.textContent).not.toMatch(/FREE delivery|[^\d]0\.00/);
});

test("who has confirmed at the bank and closed its page is told once the order is in", async () => {
  // The fake clock also moves on with real time, so that waiting helpers still finish while
  // seconds are skipped.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const atBank = { orderNr: "D1", status: "auth_required", redirect: "https://bank.example" };
  // Both the order and the later question about it say that the bank is still waited for, until
  // the second reply is changed below.
  const { server, navigator } = await open(filled, { "v1/checkout": atBank, "checkout/D1": atBank });
  await press("Place order");
  const [request] = navigator.showModal.mock.lastCall ?? [];
  // Calling onCancel plays the customer who closes the bank's page.
  const { onCancel } = (request as { passProps: Record<string, () => void> }).passProps;
  await act(async () => onCancel?.());
  await settle(5000);
  const titles = () => alert.mock.calls.map(([title]) => title);
  expect(titles()).toEqual([""]);
  // From now on the server knows the order as confirmed. No press follows, so the second alert can
  // only come from the cart asking again by itself.
  server.replies["checkout/D1"] = order;
  await settle(8000);
  expect(titles()).toEqual(["", "Your earlier order is placed"]);
  vi.useRealTimers();
});

test("an order waits until the server has answered what was asked of the cart", async () => {
  await open(filled);
  let answer = () => {};
  // The change stays open until answer is called. Before this function has run, answer is still
  // the empty one and would do nothing.
  const change = cartBasket.change(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ data: filled as CartData });
      }),
  );
  await settle();
  // The button is locked by a change that was made directly in the basket, not through the screen,
  // so the lock depends on the basket itself.
  expect(button().getAttribute("aria-disabled")).toBe("true");
  answer();
  await change;
  await settle();
  expect(button().getAttribute("aria-disabled")).not.toBe("true");
});

test("two quick wishes about the delivery both count", async () => {
  // The server's reply says that TOGETHER is still off, whichever wish it answers. It must not
  // undo the second press.
  const wish = (code: string, status: string) => ({ code, name: code, type: "checkbox", status });
  const withWishes = (door: string, together: string) => ({
    ...filled,
    shippingPreferences: [wish("DOOR", door), wish("TOGETHER", together)],
  });
  const { server } = await open(withWishes("available", "available"), {
    "cart-shipping-preferences": withWishes("active", "available"),
  });
  // Nothing is awaited between the two presses, so the second comes before the first is answered.
  for (const name of ["DOOR", "TOGETHER"]) screen.getByRole("checkbox", { name: new RegExp(name) }).click();
  await settle(50);
  const sent = server.bodies.filter((_, index) => server.asked[index]?.endsWith("cart-shipping-preferences"));
  // Each request carries all the wishes: first DOOR alone is true, then both are. A second body
  // with DOOR false would have lost the first wish.
  expect(sent).toEqual(
    [false, true].map((TOGETHER) => ({ preference: { shippingPreferences: { DOOR: true, TOGETHER } } })),
  );
});

test("what the shop asks about an order is shown in the cart's place, and nothing counts as ordered", async () => {
  // This comes back from the checkout address with success but is no order, so it must open
  // neither the confirmation nor an alert.
  const question = { screenType: "resolution", message: "Rice has just sold out", actions: [] };
  const { navigator } = await open(filled, { "v1/checkout": question });
  await press("Place order");
  await settle(50);
  expect(screen.getByText("Rice has just sold out")).toBeTruthy();
  expect([navigator.push.mock.calls, alert.mock.calls]).toEqual([[], []]);
});

// The way on depends on the customer: a guest who is refused can sign in, a signed-in customer can
// try again.
test.each([
  [false, 401, "Sign in"],
  [true, 500, /again|Retry/i],
])("a cart that can't be read leaves a way on; signed in: %s", async (isSignedIn, status, name) => {
  const { server } = await open(new Refused("Who are you?", status), {}, isSignedIn);
  expect(screen.getByText("Who are you?")).toBeTruthy();
  server.replies["get-cart-data"] = filled;
  expect(screen.getByRole("button", { name })).toBeTruthy();
});

test("whom the server has forgotten signs in there, and orders what was in the cart", async () => {
  const forgotten = new Refused("Please sign in", 401);
  const guest = { cartCount: 0, items: [] };
  const shown = await open(filled);
  // The session ends after the cart was shown: the server now hands out an empty guest cart and
  // refuses the customer. The screen must ask for a sign-in and not complain about an empty cart.
  Object.assign(shown.server.replies, { "get-cart-data": guest, "customer/get": forgotten });
  await press("Place order");
  await settle(50);
  expect(alert.mock.calls.join()).not.toMatch(/empty/);
  await press("Sign in");
  expect(shown.navigator.showModal).toHaveBeenCalledOnce();
  // The customer's cart is back before the sign-in is reported, so whatever is read from then on
  // finds it.
  shown.server.replies = { "get-cart-data": filled, "v1/checkout": order };
  const [request] = shown.navigator.showModal.mock.lastCall ?? [];
  await act(async () => {
    shown.store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
    (request as { passProps: { onSuccess: () => void } }).passProps.onSuccess();
  });
  await press("Place order");
  await settle(50);
  // The count covers both presses, so the first one, made without a session, sent no order.
  expect(orders(shown)).toHaveLength(1);
});

/**
 * The cart is put straight into the store. The cart's navigator is a separate one from the sheet's
 * own, so a test can tell which of them was used.
 */
const coupon = (cart: CartData, answers = {}) => {
  const onClose = vi.fn();
  const cartScreenNavigator = fakeNavigator();
  return showScreen(
    DailyCouponScreen,
    { onClose, cartScreenNavigator },
    {
      marketplace: "daily",
      answers,
      actions: [{ type: "CART_GET_DATA_SUCCESS", cartData: cart }],
    },
  ).then((shown) => ({ ...shown, onClose, cartScreenNavigator }));
};
const field = () => screen.getByRole("textbox") as HTMLInputElement;
const add = () => screen.getByRole("button", { name: "Add coupon" }).getAttribute("aria-disabled");

// The number and the text stand for the same zero. Neither may make the applied coupon look as if
// it weren't there, as its worth lies in the cashback of 7.
test.each([0, "0.00"])(
  "a coupon applied with a discount of %j says what it gives back, and has to be removed before another",
  async (discountCoupon) => {
    const { server, onClose, unmount } = await coupon(
      {
        ...filled,
        coupon: { code: "TEN" },
        invoice: { discountCoupon: discountCoupon as number, cashbackCoupon: 7 },
      },
      { "remove-cart-coupon": filled },
    );
    // An applied code is locked in the field and can't be added again. Clearing it asks the server
    // to remove it and frees the field.
    expect([field().value, field().readOnly, add()]).toEqual(["TEN", true, "true"]);
    expect(within(document.body).getByText(/7\.00/)).toBeTruthy();
    await press("Clear the code");
    expect([field().value, field().readOnly]).toEqual(["", false]);
    expect(server.asked).toContain("post /cart-v1/remove-cart-coupon");
    unmount();
    expect(onClose).toHaveBeenCalledOnce();
  },
);

test("a refused coupon says why, and its link opens beneath the sheet", async () => {
  const { cartScreenNavigator } = await coupon({
    ...filled,
    coupon: { code: "OLD", errorHTML: 'Over. <a href="/deals">See the deals</a>' },
  });
  // Unlike an applied code, a refused one can be edited at once, but it can't be sent again as it
  // stands.
  expect([field().value, field().readOnly, add()]).toEqual(["OLD", false, "true"]);
  screen.getByText("See the deals").click();
  await settle();
  // The link is handed on as it was written, and to the cart's navigator.
  expect(cartScreenNavigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: { unstructured: "/deals" } }),
  );
});
