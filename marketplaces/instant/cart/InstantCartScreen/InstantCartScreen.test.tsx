/*
 * Runs the whole cart screen against a fake server and checks what is sent, shown and opened.
 * `open` starts each test with a signed-in customer, a default address and a cart that can be
 * ordered; a test then overrides single replies, before opening or midway through
 * `server.replies`. Time is faked, so minutes of waiting for a payment pass at once, and the order
 * of changed replies and `settle` calls is what makes up each scenario. Much of it guards one
 * rule: an order goes out once, for the amount shown, and isn't repeated while its outcome is
 * unknown.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../../shell/react-native/AppState";
import { later, Refused, silence } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AddressActions } from "../../../../src/address/AddressActions";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { tabPress } from "../../../../src/navigation/tabPress";
import { InstantCartActions } from "../InstantCartActions";
import type { InstantCartData } from "../InstantCartData";
import { instantBasket } from "../InstantCartService";
import { InstantVIPCartOverlayUtil } from "../InstantVIPCartOverlayUtil";
import { InstantCartScreen } from "./InstantCartScreen";

/**
 * Alerts open nothing here. Their title, text and buttons are read from the recorded calls, and
 * `answer` presses a button by calling its `onPress`.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);

// The alert spy is shared by the whole file, so calls of an earlier test would otherwise be
// counted.
beforeEach(() => {
  vi.useFakeTimers();
  alert.mockClear();
});
// The basket and the chosen marketplace live outside the screen and would carry over into the next
// test.
afterEach(() => {
  vi.useRealTimers();
  instantBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * Can be ordered as it is: it has a total and pays in cash, so no code is asked for. Most
 * expectations of `total: 20` come from here.
 */
const cart: InstantCartData = {
  count: 2,
  items: [{ sku: "milk", qty: 2, title: "Milk", price: 20 }],
  orderTotal: 20,
  paymentMethodCode: "cod",
  walletAmount: 0,
};
/**
 * Its token matches the only entry in `cards`. A cart with it needs a three-digit code before it
 * can be ordered, as that entry is a VISA.
 */
const card = { paymentMethodCode: "cc_zarnpay", paymentToken: "c1" } as const;
const cards = { data: [{ id: "c1", ccMasked: "4242", ccType: "VISA" }] };
/**
 * A pending order with this token is one whose payment must still be completed, so it leads to
 * "paymentintent/complete".
 */
const pending = { statusCode: "pending", paymentIntentToken: "s3cret" };

/**
 * `own` changes the cart both as loaded and as returned after a change of payment, so the two
 * agree. `answers` is spread last and replaces whole replies.
 */
async function open(answers = {}, own: Partial<InstantCartData> = {}) {
  const shown = await showScreen(
    InstantCartScreen,
    {},
    {
      marketplace: "zarninstant",
      answers: {
        "session/get": { ...cart, ...own },
        "payment/set-method": { ...cart, ...own },
        "order/list": { orders: [] },
        "order/place": { success: true, order_nr: "Q1" },
        "order/get": { statusCode: "confirmed" },
        "mp-payment-public/config": { zarn_credits_balance: 5 },
        "customer/paymentcards": cards,
        ...answers,
      },
      actions: [
        CustomerActions.signInSuccess({ id: "C1" }),
        AddressActions.getAddressesSuccess([{ id: 1, defaultShipping: true, streetAddress: "Villa 1" }]),
      ],
    },
  );
  await settle(50);
  const { server, navigator } = shown;
  // Pairs each body with the path at the same index in `server.asked`, then filters by how the
  // path ends.
  const bodies = (end: string) => server.bodies.filter((_, index) => server.asked[index]?.endsWith(end));
  const tracked = () => navigator.push.mock.calls.map(([request]) => request);
  return { ...shown, bodies, tracked };
}
const tracking = { screen: "zarn.InstantOrderTrackingScreen", passProps: { orderNr: "Q1" } };
const order = () => press(/Place order/);
/** Presses a button of the last alert. */
const answer = async (text: string) => {
  alert.mock.lastCall?.[2]?.find((button) => button.text === text)?.onPress?.();
  await settle(50);
};

// The ids differ only in type, "7" and 7. A strict comparison would take the card for gone and
// clear it, which would show as a "payment/set-method" request.
test.each([
  ["7", 7],
  [7, "7"],
])("the card %j stays chosen where the customer's list calls it %j", async (paymentToken, id) => {
  const { bodies } = await open(
    { "customer/paymentcards": { data: [{ id, ccMasked: "4242", ccType: "VISA" }] } },
    { ...card, paymentToken: paymentToken as string },
  );
  expect(screen.getByText(/4242/)).toBeTruthy();
  expect(bodies("payment/set-method")).toEqual([]);
});

// `disabled` dims the switch only: the press must still reach the server as true.
test("a wish that is of little use now can be chosen all the same", async () => {
  const deliveryPreferences = [{ code: "bell", name: "No bell", value: false, disabled: true }];
  const { bodies } = await open({}, { deliveryPreferences });
  await press("No bell", "switch");
  await settle(50);
  expect(bodies("delivery-preferences/set")).toEqual([{ deliveryPreferences: { bell: true } }]);
});

// "item/add" stays unanswered, so the stored cart still has a count of 0 while the basket already
// knows of the press.
test("a cart isn't called empty while its first product is on its way", async () => {
  const adding = later();
  const { store } = await open({ "item/add": adding.reply }, { count: 0, items: [] });
  expect(screen.getByText("Your cart is empty")).toBeTruthy();
  // Goes to the basket directly, as a product's button elsewhere would, since an empty cart has no
  // row to press.
  instantBasket.wishes.press("milk", {
    asked: 1,
    isAhead: true,
    send: (onEnd) => store.dispatch(InstantCartActions.addToCart({ sku: "milk", qty: 1 }, onEnd)),
  });
  await settle(1000);
  expect(screen.queryByText("Your cart is empty")).toBeNull();
  adding.answer(cart);
  await settle(50);
  expect(screen.getByRole("button", { name: /Place order/ })).toBeTruthy();
});

// Two presses come in the same moment and a third after four seconds, all before the answer. One
// body must come of them.
test("an order is placed once, however often anybody presses, and leads to its tracking", async () => {
  const slow = later();
  const { bodies, tracked } = await open({ "order/place": slow.reply });
  const button = screen.getByRole("button", { name: /Place order/ });
  fireEvent.click(button);
  fireEvent.click(button);
  await settle(4000);
  fireEvent.click(button);
  slow.answer({ success: true, order_nr: "Q1" });
  await settle(2000);
  expect(bodies("order/place")).toEqual([{ total: 20 }]);
  expect(tracked()).toMatchObject([tracking]);
});

// The 401 comes only with the order. After it the server must also answer as if to a stranger,
// with an empty cart and a refused customer, so the screen offers to sign in.
test("whom the server has forgotten signs in there, and orders what was in the cart", async () => {
  const forgotten = new Refused("Please sign in", 401);
  const { server, store, navigator, tracked } = await open({ "order/place": forgotten });
  Object.assign(server.replies, { "session/get": { count: 0, items: [] }, "customer/get": forgotten });
  await order();
  await settle(2000);
  await press("Sign in");
  // The replies change before `onSuccess` runs, because the reload that it starts must already
  // find the cart again.
  Object.assign(server.replies, { "session/get": cart, "order/place": { success: true, order_nr: "Q1" } });
  const [request] = navigator.showModal.mock.lastCall ?? [];
  store.dispatch(CustomerActions.signInSuccess({ id: "C1" }));
  store.dispatch(AddressActions.getAddressesSuccess([{ id: 1, defaultShipping: true }]));
  // The sign-in screen isn't really opened, so the test dispatches what it would have stored and
  // then reports success in its place.
  (request as { passProps: { onSuccess: () => void } }).passProps.onSuccess();
  await settle(50);
  await order();
  await settle(2000);
  expect(tracked()).toMatchObject([tracking]);
});

// Here no request fails on a press: the session is lost in the background, and only the reload on
// return brings the empty cart.
test("whom the server has forgotten can sign in there, too, when the cart comes back as a guest's", async () => {
  vi.setSystemTime(new Date().setHours(12));
  const { server } = await open();
  const guests = { count: 0, items: [] };
  Object.assign(server.replies, {
    "session/get": guests,
    "customer/get": new Refused("Please sign in", 401),
  });
  act(sendToBackground);
  // An hour, starting from twelve o'clock, is long enough for a reload and stays within the same
  // day.
  vi.setSystemTime(Date.now() + 3_600_000);
  act(bringToForeground);
  await settle(2000);
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
});

// The cart arrives between sign-in and `onSuccess`. The reload after it gets no answer, so the
// "(2)" on the screen can only be the cart that was there before.
test("whoever signs in there sees no cart go that has come already", async () => {
  const guests = { count: 0, items: [] };
  const { server, store, navigator } = await open({}, guests);
  await act(async () => void store.dispatch(CustomerActions.signOutSuccess()));
  await settle(50);
  await press("Sign in");
  const [{ passProps }] = navigator.showModal.mock.lastCall as never as [
    { passProps: { onSuccess(): void } },
  ];
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: "C1" })));
  await act(async () => void store.dispatch(InstantCartActions.getCartDataSuccess(cart)));
  server.replies["session/get"] = later().reply;
  await act(async () => passProps.onSuccess());
  expect(screen.getByText("In your cart (2)")).toBeDefined();
});

// The address needs a verified phone and has none, so the button says "Continue". Skipping counts
// as passed for address 1, and the next press orders although the phone is still unverified.
test("whom no code reaches may order all the same", async () => {
  const { navigator, store, tracked } = await open();
  const address = { id: 1, defaultShipping: true, requiresPhoneVerification: true };
  await act(async () => void store.dispatch(AddressActions.getAddressesSuccess([address])));
  await press("Continue");
  await settle(1000);
  const [{ passProps }] = navigator.showModal.mock.lastCall as never as [{ passProps: { onSkip(): void } }];
  await act(async () => passProps.onSkip());
  await settle(50);
  await order();
  await settle(2000);
  expect(tracked()).toMatchObject([tracking]);
});

// With `config` refused the cards are unknown, which must reach the sheet as undefined and not as
// an empty list. As the card's brand is unknown too, "1234" passes as a four-digit code; for the
// listed VISA it would not.
test("where nothing is known of the customer's cards, they are asked for again, and any code may be theirs", async () => {
  const config = new Refused("Down", 500);
  const { bodies, navigator } = await open({ "mp-payment-public/config": config }, card);
  await press("Change");
  const [sheet] = navigator.showOverlay.mock.lastCall as never as [{ passProps: object }];
  expect(sheet.passProps).toMatchObject({ paymentCards: undefined });
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "1234" } });
  await order();
  await settle(100);
  expect(bodies("order/place")).toHaveLength(1);
});

// "1,250.50" must become 1250.5, comma and all, and "20.00" the number 20. The credits cover the
// total, so "nopayment" is asked for.
test("amounts that are written as texts pay for an order", async () => {
  const config = { zarn_credits_balance: "1,250.50" };
  const { bodies } = await open({ "mp-payment-public/config": config }, {
    orderTotal: "20.00",
    walletAmount: "0.00",
  } as object);
  await press(/credits/i, "switch");
  expect(bodies("payment/set-method")).toEqual([{ paymentMethodCode: "nopayment", walletAmount: 1250.5 }]);
  await settle(100);
  await order();
  expect(bodies("order/place")).toEqual([{ total: 20 }]);
});

// `push` doesn't resolve until `opening` is answered. The second press falls into that gap, and
// the loader must be gone once it closes.
test("what was ordered can't be ordered again while its tracking opens", async () => {
  const { bodies, navigator } = await open();
  const opening = later();
  navigator.push.mockImplementation(opening.reply as never);
  await order();
  await settle(2000);
  expect(navigator.push).toHaveBeenCalledOnce();
  await order();
  await settle(2000);
  expect(bodies("order/place")).toHaveLength(1);
  opening.answer(undefined);
  await settle(10);
  expect(screen.queryByTestId("loader")).toBeNull();
});

// Undefined and null differ: without a value two days must pass, with null none. `again` is how
// many further offers the second press of the tab brings.
test.each([
  ["two days, as nothing else is said", undefined, 0],
  ["no time", null, 1],
])("the membership is offered to who pressed the cart's tab, and again after %s", async (_, hours, again) => {
  const vipDetails = { interceptionModal: { title: "Join" }, interceptionModalRepeatIntervalHours: hours };
  const loading = later();
  // Stands for a press on the cart's tab. Without such a note the screen makes no offer, as the
  // return at the end of the wait shows.
  tabPress.note("screen");
  const { navigator } = await open({ "session/get": loading.reply });
  // The cart is still loading, so there is no subtotal yet that the offer could name.
  await settle(2000);
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  loading.answer({ ...cart, orderSubtotal: 18, vipDetails });
  await settle(50);
  const offers = () => navigator.showOverlay.mock.calls.map(([request]) => request);
  const offer = { screen: "zarn.InstantVIPCartOverlayScreen", passProps: { orderSubtotal: 18 } };
  expect(offers()).toMatchObject([offer]);
  (offers()[0] as { passProps: { onDismiss: () => void } }).passProps.onDismiss();

  await settle(60_000);
  const comeBack = async () => {
    navigator.disappear();
    navigator.appear();
    await settle(900);
  };
  // From a screen that was above the cart.
  await comeBack();
  // Holds in both rows: coming back without a press of the tab isn't enough, even where no time
  // has to pass.
  expect(offers()).toHaveLength(1);
  tabPress.note("screen");
  await comeBack();
  expect(offers()).toHaveLength(1 + again);
  // This flag is static and the last offer may not have been dismissed, so it would keep the next
  // row from showing one.
  InstantVIPCartOverlayUtil.isPresented = false;
});

// First the change is merely slow and a press must not order. Then its answer is no cart and
// reloading stays silent, so the screen can't know what would pay and must offer a retry instead.
test("nothing is ordered while the server hasn't said what pays for it", async () => {
  const change = later();
  const { bodies, server } = await open({ "payment/set-method": change.reply }, { walletAmount: 5 });
  await press(/credits/i, "switch");
  fireEvent.click(screen.getByRole("button", { name: /Place order/ }));
  await settle(2000);
  expect(bodies("order/place")).toEqual([]);
  // Neither the change nor the cart can be heard of.
  server.replies["session/get"] = silence;
  // Text in place of a cart counts as a failed change, after which the screen depends on loading
  // the cart again.
  change.answer("<html>");
  await settle(20_000);
  expect(screen.queryByRole("button", { name: /Place order/ })).toBeNull();
  server.replies["session/get"] = cart;
  await press(/again/i);
  await settle(100);
  await order();
  await settle(2000);
  expect(bodies("order/place")).toEqual([{ total: 20 }]);
});

// Both values turn into 0 when converted by `Number`, so a careless conversion would offer the
// order for nothing.
test.each(["", null])(
  "a cart whose total comes as %j is asked for again, not ordered",
  async (orderTotal) => {
    const { server } = await open({ "session/get": { ...cart, orderTotal } });
    expect(screen.queryByRole("button", { name: /Place order/ })).toBeNull();
    server.replies["session/get"] = cart;
    await press("Try again");
    await settle(50);
    expect(screen.getByRole("button", { name: /Place order.*20/ })).toBeDefined();
  },
);

// The amount is only typed, never handed in, so the press on the order button has to deal with it.
// 500 is outside 1 to 100 and sends nothing. 7 is sent as a tip, but the order waits for another
// press, as the total goes from 20 to 27.
test("a tip that was typed and not handed in counts before the order goes off", async () => {
  const own: Partial<InstantCartData> = {
    paymentMethodCode: "tabby",
    driverTipTitle: "Thank your rider",
    driverTipOptions: [{ type: "custom", text: "Another", amount: 0 }],
  };
  const tipped = {
    ...cart,
    ...own,
    orderTotal: 27,
    driverTipDetails: { type: "custom" as const, amount: 7 },
  };
  const { bodies } = await open({ "driver-tip/set": tipped }, own);
  const type = (value: string) =>
    fireEvent.change(screen.getByLabelText("Your own amount"), { target: { value } });
  await press("Another", "radio");
  type("500");
  await order();
  expect(screen.getByText("Please choose between 1 and 100.")).toBeDefined();
  expect(bodies("driver-tip/set")).toEqual([]);
  type("7");
  await order();
  await settle(1000);
  expect([bodies("driver-tip/set"), bodies("order/place")]).toEqual([
    [{ driverTip: 7, saveDriverTip: false }],
    [],
  ]);
  // The title has the new total by now, so the customer agrees to 27 by pressing.
  await press(/Place order.*27/);
  await settle(2000);
  expect(bodies("order/place")).toEqual([{ total: 27 }]);
});

// The third milk waits 500 ms before it is sent, and the order is pressed within that pause.
// Sending it then would order for 20 what costs 30.
test("one more, pressed just before ordering, belongs to the order", async () => {
  const dearer = { ...cart, items: [{ sku: "milk", qty: 3, price: 30 }], orderTotal: 30 };
  const { bodies, store } = await open({ "item/set-qty": dearer });
  await act(async () =>
    instantBasket.wishes.press("milk", {
      asked: 3,
      isAhead: true,
      pause: 500,
      send: (onEnd) => store.dispatch(InstantCartActions.setItemQty({ sku: "milk", qty: 3 }, onEnd)),
    }),
  );
  fireEvent.click(screen.getByRole("button", { name: /Place order/ }));
  await settle(2000);
  expect(bodies("order/place")).toEqual([]);
  await order();
  await settle(2000);
  expect(bodies("order/place")).toEqual([{ total: 30 }]);
});

// The order stays pending until the screen stops waiting for it. Left and opened again, the cart
// may differ, so the late confirmation is told in an alert with the number Q1 and doesn't open the
// tracking.
test("an earlier order that turns out placed isn't taken for the one in the cart", async () => {
  const { bodies, tracked, server, navigator } = await open({ "order/get": { statusCode: "pending" } });
  await order();
  await settle(130_000);
  // By the time they are back, the cart may hold something else.
  navigator.disappear();
  navigator.appear();
  await settle(1000);
  server.replies["order/get"] = { statusCode: "confirmed" };
  await press("Check my last order");
  await settle(1000);
  expect(alert.mock.lastCall?.[1]).toContain("Q1");
  expect([bodies("order/place").length, tracked()]).toEqual([1, []]);
  // With the earlier order settled, the button is free for a new one.
  expect(screen.getByRole("button", { name: /Place order/ })).toBeDefined();
});

// Unlike in the test above, the cart isn't left in between, so a late confirmation may still lead
// to the tracking.
test("a payment that stays pending ends in two ways on, and never in another order", async () => {
  const { bodies, tracked, server } = await open(
    { "order/get": pending, "paymentintent/complete": { status: "payment_captured" } },
    card,
  );
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "123" } });
  await order();
  // Over two minutes of "pending" must end in a single alert and complete the payment just once.
  await settle(130_000);
  expect(bodies("paymentintent/complete")).toMatchObject([{ clientSecret: "s3cret", cvv: "123" }]);
  expect(alert).toHaveBeenCalledOnce();

  // Counted relative to this point, as the number of requests while waiting doesn't matter. "Check
  // again" must add exactly one.
  const before = bodies("order/get").length;
  await answer("Check again");
  expect(bodies("order/get").length).toBe(before + 1);
  await answer("Follow the order");
  expect(tracked()).toMatchObject([tracking]);
  // The code was for this order alone.
  expect(screen.getByLabelText("Security code")).toHaveProperty("value", "");

  server.replies["order/get"] = { statusCode: "confirmed" };
  await press("Check my last order");
  await settle(1000);
  // Looking the order up again neither places it nor pays a second time. The second opening of the
  // tracking comes from this lookup.
  expect([bodies("order/place").length, bodies("paymentintent/complete").length]).toEqual([1, 1]);
  expect(tracked()).toHaveLength(2);
});

// The order is sent but no answer comes, so nobody knows its number. The list was empty at the
// start; once Q1 appears there it is taken for this order, and nothing is sent again.
test("an order whose answer was lost is found and not sent again", async () => {
  const { bodies, tracked, server } = await open({ "order/place": silence });
  await order();
  expect(screen.getByText("Checking your order")).toBeDefined();
  server.replies["order/list"] = { orders: [{ orderNr: "Q1" }] };
  await settle(5000);
  expect(bodies("order/place")).toHaveLength(1);
  expect(tracked()).toMatchObject([tracking]);
});

// `{}` has no status code. That must not be read as confirmed, even in cash where no payment is
// awaited; only the alert's title depends on the method.
test.each([
  ["cod", "Your order isn't confirmed yet"],
  ["tabby", "Your payment isn't confirmed yet"],
] as const)(
  "without its status code no order counts as placed, nor as paid in cash: %s",
  async (method, title) => {
    const { tracked } = await open({ "order/get": {} }, { paymentMethodCode: method });
    await order();
    await settle(5000);
    expect(tracked()).toEqual([]);
    expect(alert.mock.lastCall?.[0]).toBe(title);
  },
);

// The reason is looked for in three places: a modal of the shop, a general text where that modal
// is empty, and the message of a refused request. An undefined `text` marks the row that shows the
// modal and no alert.
test.each([
  [{ success: false, error_modal: { message: "No riders", closeText: "OK" } }, undefined],
  [{ success: false, error_modal: {} }, "Something went wrong. Please try again."],
  [new Refused("Nothing there", 409), "Nothing there"],
])("the shop says why it takes no order: %o", async (reply, text) => {
  const { navigator, bodies } = await open({ "order/place": reply });
  const loads = bodies("session/get").length;
  await order();
  await settle(100);
  expect(alert.mock.lastCall?.[1]).toBe(text);
  if (!text) {
    expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
      screen: "zarn.InstantTooltipScreen",
      passProps: { modal: { subtitle: "No riders", skipText: "OK" }, canBeClosed: false },
    });
  }
  // The refusal may come from a cart that is out of date, so it must be loaded again before the
  // next try.
  expect(bodies("session/get").length).toBeGreaterThan(loads);
  expect(screen.getByRole("button", { name: /Place order/ })).toBeDefined();
});

// The order must fail only after the bank was asked, so the reply to "paymentintent/complete"
// itself switches "order/get" to failed.
test("a card that the bank refuses leaves the cart, with the bank's reason", async () => {
  const { server, tracked } = await open({ "order/get": pending }, card);
  server.replies["paymentintent/complete"] = () => {
    server.replies["order/get"] = { statusCode: "failed", paymentErrorMsg: "Card declined" };
    return { status: "payment_failed" };
  };
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "123" } });
  await order();
  await settle(3000);
  expect(alert.mock.lastCall?.[1]).toBe("Card declined");
  expect(tracked()).toEqual([]);
});

/** At the bank's page, which is then closed. */
async function leaveBank({ navigator }: Awaited<ReturnType<typeof open>>) {
  // Takes the modal opened last, which must be the bank's page, so this has to be called while
  // that page is on top.
  const [request] = navigator.showModal.mock.lastCall ?? [];
  const { onCancel } = (request as { passProps: Record<string, () => void> }).passProps;
  await act(async () => onCancel?.());
  await settle(50);
  await answer("Cancel");
}
/**
 * Keeps the payment waiting at the bank: the status asks for a redirect each time it is looked up.
 */
const atBank = { status: "payment_ready_to_redirect", redirect_url: "https://bank.example" };

// An order that was given up can still be confirmed later. In the first row the customer is told,
// but not taken to a tracking. In the second it failed, so nothing is told and only the new order
// Q2 opens its tracking.
test.each([
  ["was confirmed there", 0, "confirmed", ["Your earlier order is placed"]],
  ["wasn't, and another is on its way", 1, "failed", []],
])("a payment given up at the bank that %s", async (_, again, statusCode, told) => {
  const shown = await open(
    {
      "order/get": pending,
      "session/reset": cart,
      "paymentintent/complete": atBank,
      "paymentintent/status": atBank,
    },
    card,
  );
  const { server, tracked } = shown;
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "123" } });
  await order();
  await settle(1000);
  await leaveBank(shown);
  alert.mockClear();
  const first = { ...pending, statusCode };
  // Two orders can be asked about at once, so the reply depends on the number in the latest
  // request: Q1 gets the row's status, any other stays pending.
  server.replies["order/get"] = () =>
    (server.bodies.at(-1) as { orderNr?: string }).orderNr === "Q1" ? first : pending;
  server.replies["order/place"] = { success: true, order_nr: "Q2" };
  server.replies["paymentintent/complete"] = { status: "payment_pending" };
  server.replies["paymentintent/status"] = { status: "payment_pending" };
  if (again) {
    await order();
    await settle(1000);
    server.replies["order/get"] = { statusCode: "confirmed" };
  }
  await settle(10_000);
  // Only titles since `leaveBank` count, because the alerts were cleared after it.
  expect(alert.mock.calls.map(([title]) => title)).toEqual(told);
  // In the second row this lets Q2 through. In the first, no payment is being waited for any more,
  // so nothing may open.
  server.replies["paymentintent/status"] = { status: "payment_confirmed" };
  await settle(3000);
  expect(tracked().length).toBe(again);
});

// The second press finds the unpaid order and offers "Pay now" for it. After the refusal, paying
// again makes no sense, so "Cancel" is the only button left.
test("an order that was left at the bank and is refused there can only be given up", async () => {
  const shown = await open(
    {
      "order/get": pending,
      "session/reset": cart,
      "paymentintent/complete": atBank,
      "paymentintent/status": atBank,
    },
    card,
  );
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "123" } });
  await order();
  await settle(1000);
  await leaveBank(shown);
  await order();
  shown.server.replies["paymentintent/status"] = { status: "payment_rejected" };
  await answer("Pay now");
  await settle(3000);
  expect(alert.mock.lastCall?.[2]?.map(({ text }) => text)).toEqual(["Cancel"]);
  await answer("Cancel");
  shown.server.replies["order/get"] = { statusCode: "confirmed" };
  await order();
  await settle(100);
  // Three presses but two orders: the middle one went back to the first order. Only the last order
  // was confirmed and opens a tracking.
  expect([shown.bodies("order/place").length, shown.tracked().length]).toEqual([2, 1]);
});

// The balance is 5 and the only card is c1. A token "old" or 6 in credits can't pay, so the method
// is cleared with an empty code; exactly 5 is still covered and nothing is sent.
test.each([
  ["a card that is gone", { ...card, paymentToken: "old" }, [{ paymentMethodCode: "" }]],
  ["a card that is there", card, []],
  ["more credits than there are", { walletAmount: 6 }, [{ paymentMethodCode: "" }]],
  ["as many credits as there are", { walletAmount: 5 }, []],
])("%s: the cart keeps only what can pay", async (_, own, sent) => {
  const { bodies } = await open({}, own);
  await settle(100);
  expect(bodies("set-method")).toEqual(sent);
});

// The first request is never answered, so the second stays behind it and only one body is seen.
// Both switches show as on all the same, since the screen draws the presses and not the stored
// values.
test("of two quick wishes the second doesn't undo the first", async () => {
  const deliveryPreferences = [
    { code: "door", name: "Leave it", value: false },
    { code: "bell", name: "No bell", value: false },
  ];
  const { bodies } = await open({ "delivery-preferences/set": later().reply }, { deliveryPreferences });
  await press("Leave it", "switch");
  await press("No bell", "switch");
  // The second waits for its turn: what it will send is what the screen shows.
  expect(bodies("delivery-preferences/set")).toEqual([{ deliveryPreferences: { door: true, bell: false } }]);
  expect(screen.getByRole("switch", { name: "Leave it" }).getAttribute("aria-checked")).toBe("true");
  expect(screen.getByRole("switch", { name: "No bell" }).getAttribute("aria-checked")).toBe("true");
});

// The same report is made twice, before and after the cart is left. Of the two overlays one is the
// coupon sheet and the other the single celebration.
test("a coupon is celebrated in the cart, and nowhere else", async () => {
  const { navigator } = await open({}, { couponComponent: { title: "Have a coupon?" } });
  await press(/coupon/);
  const [sheet] = navigator.showOverlay.mock.lastCall as unknown as [
    { passProps: { onCouponAppliedSuccess: (report: object) => void } },
  ];
  sheet.passProps.onCouponAppliedSuccess({ title: "Less" });
  navigator.disappear();
  sheet.passProps.onCouponAppliedSuccess({ title: "Less" });
  expect(navigator.showOverlay).toHaveBeenCalledTimes(2);
});

// The row's event is tracked under the name that the server gave, the banner's under a fixed one
// with the subtotal of 18. The banner without a `url` is there to show that one may be mere text.
test("the summary leads to what stands behind it, and says which nudge was pressed", async () => {
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  const { navigator } = await open(
    {},
    {
      orderSubtotal: 18,
      orderSummary: [
        {
          title: "Bundles",
          value: "-2",
          cta: { text: "See them", code: "bundle_modal", event: "see_bundles" },
        },
      ],
      summaryBanners: [{ text: "Members pay less", url: "/zarnone" }, { text: "Only said" }],
    },
  );
  await press("See them");
  expect(AnalyticsZAT.track).toHaveBeenCalledWith("see_bundles");
  expect(navigator.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({ screen: "zarn.InstantBundlesSummaryScreen" }),
  );
  await press("Members pay less");
  expect(AnalyticsZAT.track).toHaveBeenCalledWith("nudge_click", { lc: "cart", tot: 18 });
  expect(follow).toHaveBeenCalledExactlyOnceWith({ link: "/zarnone", payload: "inAppDeepLink" });
});

// One minute away brings no reload, a further 60 bring one. `loads` is taken once, so both numbers
// count from the opening, and the two calls must run in this order.
test("a cart that was left open until the next day is loaded again, with the minutes that it promises now", async () => {
  vi.setSystemTime(new Date().setHours(12));
  const { bodies } = await open();
  const loads = bodies("session/get").length;
  // The clock is moved only while the app is in the background, as it is the return that compares
  // the times.
  const back = async (minutes: number) => {
    act(sendToBackground);
    vi.setSystemTime(Date.now() + 60_000 * minutes);
    act(bringToForeground);
    await settle(50);
    return bodies("session/get").length - loads;
  };
  expect([await back(1), await back(60)]).toEqual([0, 1]);
});
