/*
 * Plays through the payment methods screen and the cart's payment block against a fake server,
 * from the customer's taps to the requests and the calls to the opener. Tests of the screen start
 * with open, those of the block with showBlock, and both take changes to a default setting. Time
 * is fake, so the waits between two questions about a payment pass only when settle moves the
 * clock. The checks look at what was sent, what the navigator was asked to show and what the alert
 * said.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert, Platform } from "react-native";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { later, Refused, type Reply, silence } from "../../../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { CartActions } from "../../../../src/cart/CartActions";
import type { CartData } from "../../../../src/cart/CartData";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { closeMessage } from "../../../../src/webview/closeMessage";
import { DailyCartPayment } from "./DailyCartPayment";
import { DailyPaymentMethodsScreen } from "./DailyPaymentMethodsScreen/DailyPaymentMethodsScreen";

/**
 * One spy serves the whole file, so its calls are cleared before each test. Otherwise an error
 * from one case would count in the next.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  alert.mockClear();
  // The marketplace keeps its settings in static fields that outlive a test, which is why they are
  // put back afterwards.
  Marketplace._isDailyV2 = false;
});
afterEach(() => {
  vi.useRealTimers();
  Marketplace._isDailyV2 = true;
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * Has to be called before anything is rendered, as the platform is read during rendering. The old
 * value comes back even if the test fails.
 */
const onAndroid = () => {
  const os = Platform.OS;
  onTestFinished(() => {
    Platform.OS = os;
  });
  Platform.OS = "android";
};

/**
 * The three differ on purpose: the card may be charged later and so wants its code, cash has a
 * fee, and Apple Pay has neither, so it is confirmed with the plain button.
 */
const card = { code: "cc_zarnpay", isSubscribable: true, fee: 0 };
const cash = { code: "cod", fee: 5 };
const applePay = { code: "apple_pay" };
const cards = [
  { id: "1", ccType: "VISA", ccMasked: "**** 1111" },
  { id: "2", ccType: "VISA", ccMasked: "**** 2222" },
];
const confirmed = { status: "confirmed", reference: "R1" };

/**
 * Opens the screen with two saved cards and a server that agrees at once. The answers of a test
 * are spread last and replace these defaults, and the short wait lets the cards arrive.
 */
const open = async (
  answers: Record<string, Reply> = {},
  validPaymentMethods: readonly object[] = [card, cash, applePay],
) => {
  const onSelectCardSuccess = vi.fn();
  const shown = await showScreen(
    DailyPaymentMethodsScreen,
    { validPaymentMethods, onSelectCardSuccess },
    {
      marketplace: "daily",
      answers: { "customer/paymentcards": { data: cards }, "payment-method/default": confirmed, ...answers },
    },
  );
  await settle(10);
  // The server's lists of paths and bodies run side by side, so the index of a path finds its
  // body. With the cards asked for first and the choice sent second, only the second body is left.
  const sent = () =>
    shown.server.bodies.filter((_, index) => shown.server.asked[index]?.endsWith("payment-method/default"));
  return { ...shown, onSelectCardSuccess, sent };
};
const type = async (cvv: string) => {
  fireEvent.change(screen.getByPlaceholderText("CVV"), { target: { value: cvv } });
  await settle(10);
};
const agree = () => press("I agree to the", "checkbox");
const confirm = () => screen.getByRole("button", { name: "Pay this way" });
/**
 * The button tells that it is disabled through its aria attribute, so that is what gets read.
 */
const canConfirm = () => confirm().getAttribute("aria-disabled") !== "true";

test("a card needs its own code and a yes to the terms, and both end with the opener", async () => {
  const { navigator, sent, onSelectCardSuccess } = await open();
  await press(/1111/, "radio");
  await type("123");
  await press(/2222/, "radio");
  await agree();
  // The terms are agreed to, so only the code can be what holds the button back: the 123 of the
  // first card must not count for the second.
  expect(canConfirm()).toBe(false);
  await type("456");
  await press("Pay this way");
  await settle(10);
  expect(sent()).toEqual([{ payment_method: "cc_zarnpay", id_customer_token: "2", cvv: "456" }]);
  // The opener gets the code along with the card it belongs to, and hears of it just once although
  // the screen closes too.
  expect(onSelectCardSuccess).toHaveBeenCalledExactlyOnceWith("456", "2");
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(navigator.showOverlay).toHaveBeenCalledWith({ screen: "zarn.DailyPaymentMethodSuccessScreen" });
});

test("a card that is charged only now is chosen without its code", async () => {
  // Without isSubscribable no code is wanted, so the field is missing and the request has no cvv
  // key at all.
  const { sent } = await open({}, [{ code: "cc_zarnpay" }]);
  await press(/1111/, "radio");
  expect(screen.queryByPlaceholderText("CVV")).toBeNull();
  await agree();
  await press("Pay this way");
  expect(sent()).toEqual([{ payment_method: "cc_zarnpay", id_customer_token: "1" }]);
});

test("a card whose id is a number is named by a text", async () => {
  // The server may list an id as the number 7, while the request has to carry the text "7".
  const listed = { data: [{ id: 7, ccType: "VISA", ccMasked: "**** 7777" }] };
  const { sent } = await open({ "customer/paymentcards": listed }, [{ code: "cc_zarnpay" }]);
  await press(/7777/, "radio");
  await agree();
  await press("Pay this way");
  expect(sent()).toEqual([{ payment_method: "cc_zarnpay", id_customer_token: "7" }]);
});

test("a button that is pressed again while the server thinks sends nothing more", async () => {
  // This answer is never let go, so the first request is still open when the second press comes.
  const { sent } = await open({ "payment-method/default": later().reply });
  await press(/^Cash/, "radio");
  await agree();
  for (const _press of [1, 2]) await press("Pay this way");
  expect(sent()).toHaveLength(1);
});

test("a way that costs something says so once it is chosen", async () => {
  const { sent } = await open();
  expect(screen.queryByText(/costs/)).toBeNull();
  await press(/^Cash/, "radio");
  // The fee shows as soon as cash is picked, before the terms are agreed to, while the button
  // still waits for them.
  expect(screen.getByText(/costs .*5\.00/)).toBeTruthy();
  expect(canConfirm()).toBe(false);
  await agree();
  await press("Pay this way");
  expect(sent()).toEqual([{ payment_method: "cod" }]);
});

test("only iPhones offer Apple Pay", async () => {
  // The default list does hold Apple Pay, so only the platform can keep it out.
  onAndroid();
  await open();
  expect(screen.queryByRole("radio", { name: /Apple/ })).toBeNull();
});

test("who has no card yet and can't pay otherwise finds the form open", async () => {
  // Needs both: an empty list of cards, and a shop that takes nothing but cards. The footer is
  // then gone as well.
  await open({ "customer/paymentcards": { data: [] } }, [card]);
  expect(screen.getByText("Card number")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "Pay this way" })).toBeNull();
});

test("cards that can't be loaded can be asked for again", async () => {
  const { server } = await open({ "customer/paymentcards": new Refused("No cards today") });
  expect(screen.getByText("No cards today")).toBeTruthy();
  // The answer is swapped before the retry, so the cards can only come from a second request.
  server.replies["customer/paymentcards"] = { data: cards };
  await press("Try again");
  await settle(10);
  expect(screen.getByRole("radio", { name: /1111/ })).toBeTruthy();
});

const pending = { status: "payment_pending", reference: "R1" };
/**
 * Gives its answers in turn and then repeats the last one. With pending and confirmed, the first
 * question gets pending and each later one confirmed, however often it is asked.
 */
const statuses = (...answers: unknown[]) => {
  const left = [...answers];
  return () => (left.length > 1 ? left.shift() : left[0]);
};
// Each row holds the answer to the choice itself, the answer to the questions that follow, and the
// text of the alert. An undefined text stands for success: the opener is told once and no alert
// appears. A status that isn't known counts as a refusal, as does an empty answer.
test.each<[string, Reply, Reply, string | undefined]>([
  ["agrees after some thought", { ...pending, status: "initiated" }, statuses(pending, confirmed), undefined],
  ["answers after a lost answer", pending, statuses(silence, confirmed), undefined],
  ["says no", { status: "payment_failed", message: "Ask your bank" }, {}, "Ask your bank"],
  ["says no later", pending, { status: "error", error: "Too late" }, "Too late"],
  ["says what nobody knows", { status: "payment_processing" }, {}, "Something went wrong"],
  ["says nothing", null, {}, "Something went wrong"],
  ["refuses the request", new Refused("", 429), {}, "too quick"],
])("the bank %s", async (_, first, later, told) => {
  const { onSelectCardSuccess, server } = await open({
    "payment-method/default": first,
    "subscription/R1": later,
  });
  await press(/^Cash/, "radio");
  await agree();
  await press("Pay this way");
  await settle(5000);
  expect(onSelectCardSuccess).toHaveBeenCalledTimes(told === undefined ? 1 : 0);
  // The choice goes out once, however often its status is asked for. A lost answer leads to
  // another question, not to a second request.
  expect(server.asked.filter((path) => path.endsWith("payment-method/default"))).toHaveLength(1);
  if (told === undefined) expect(alert).not.toHaveBeenCalled();
  else expect(alert.mock.lastCall?.[1]).toMatch(new RegExp(told, "i"));
});

const toBank = { status: "auth_required", redirect: "https://bank.example", reference: "R1" };

test("the bank's page comes once, and its late word isn't taken for another request", async () => {
  // After the page has closed, the status still says once that the bank has to be asked. That
  // stale word must not open the page again.
  const { navigator, onSelectCardSuccess } = await open({
    "payment-method/default": toBank,
    "subscription/R1": statuses(toBank, confirmed),
  });
  await press(/1111/, "radio");
  await type("123");
  await agree();
  await press("Pay this way");
  await settle(10);
  // The props that the modal was opened with let the test speak in the page's place.
  const [{ passProps }] = navigator.showModal.mock.lastCall as unknown as [
    { passProps: { uri: string; onMessage: (event: object, page: object) => void } },
  ];
  expect(passProps.uri).toBe("https://bank.example");
  const message = { nativeEvent: { data: closeMessage } };
  // The closing message comes twice, and the second one must change nothing.
  passProps.onMessage(message, { dismissModal: async () => undefined });
  passProps.onMessage(message, { dismissModal: async () => undefined });
  await settle(5000);
  expect(navigator.showModal).toHaveBeenCalledOnce();
  expect(onSelectCardSuccess).toHaveBeenCalledExactlyOnceWith("123", "1");
});

test("who closes the screen in the middle sees the truth in the cart, and nothing else", async () => {
  // The request lives on after the screen is gone. Its success still reaches the opener, but there
  // is no modal left to close and no overlay to show.
  const { unmount, navigator, onSelectCardSuccess } = await open({
    "payment-method/default": pending,
    "subscription/R1": confirmed,
  });
  await press(/^Cash/, "radio");
  await agree();
  await press("Pay this way");
  unmount();
  await settle(3000);
  expect(onSelectCardSuccess).toHaveBeenCalledOnce();
  expect([navigator.dismissModal, navigator.showOverlay].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

// A refusal leaves the shop as it was, so nothing has to be read again. Silence leaves open
// whether the shop has changed, so the opener is told when the screen closes.
test.each([
  ["refuses it", 0, new Refused("No")],
  ["doesn't answer", 1, silence],
])("who closes the screen after the server %s has the cart read again %i times", async (_, times, reply) => {
  const { unmount, onSelectCardSuccess } = await open({ "payment-method/default": reply });
  await press(/^Cash/, "radio");
  await agree();
  await press("Pay this way");
  await settle(10);
  // While the screen is still open, the customer can try again and the opener hears nothing.
  expect(onSelectCardSuccess).not.toHaveBeenCalled();
  unmount();
  expect(onSelectCardSuccess).toHaveBeenCalledTimes(times);
});

const cart: CartData = {
  cartCount: 1,
  invoice: { taxableTotal: 30, total: 10 },
  selectedPaymentMethod: "cod",
  availableCredit: 20,
};
/**
 * Shows the block for a cart paid in cash, with the given fields laid over it. Customers are
 * signed in unless the test says otherwise.
 */
const showBlock = async (change: Partial<CartData> = {}, isSignedIn = true) => {
  const navigator = fakeNavigator();
  const shown = await show(<DailyCartPayment navigator={navigator} />, {
    marketplace: "daily",
    navigator,
    actions: [
      CartActions.getCartDataSuccess({ ...cart, ...change }),
      isSignedIn ? CustomerActions.signInSuccess({ id: 1 }) : CustomerActions.signOutSuccess(),
    ],
  });
  const has = (name: string | RegExp) => screen.queryByText(name) !== null;
  return { ...shown, has };
};

// Null and undefined differ here: null means that no method is chosen and asks for one, while a
// missing method still counts as chosen. An order button and the note about automatic orders don't
// appear together.
test.each<[string, Partial<CartData>, { choose?: boolean; order?: boolean; auto?: boolean }]>([
  ["in cash", {}, { order: true }],
  ["not yet", { selectedPaymentMethod: null, paymentErrorMessage: "Card expired" }, { choose: true }],
  ["by a card that the answer leaves out", { selectedPaymentMethod: undefined }, { order: true }],
  ["by itself", { experience: "AUTO_CHECKOUT" }, { auto: true }],
])("the cart is paid %s", async (_, change, { choose = false, order = false, auto = false }) => {
  const { has } = await showBlock(change);
  expect(has("Choose how to pay")).toBe(choose);
  expect(has("Card expired")).toBe(choose);
  expect(has("Pay with")).toBe(!choose);
  expect(has("Place order")).toBe(order);
  expect(has("We order this for you")).toBe(auto);
});

test("guests sign in before they choose how to pay", async () => {
  // The same press that would open the payment methods leads a guest to signing in, and to nothing
  // else.
  const { navigator } = await showBlock({}, false);
  await press(/Pay with/);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ screen: expect.stringMatching(/Sign/) }),
  );
});

test("Apple Pay that was chosen on another phone has to be chosen anew on Android", async () => {
  onAndroid();
  expect((await showBlock({ selectedPaymentMethod: "apple_pay" })).has("Choose how to pay")).toBe(true);
});

// The value sent is the opposite of the current preference: one that was never set turns on with
// "1", one that is on turns off with "0".
test.each([
  [undefined, "1", false],
  [true, "0", true],
])("credits that are %s can be switched", async (credit, value, isBalanceShown) => {
  const { server, has } = await showBlock({ preference: { credit } });
  expect(has("Left to pay")).toBe(isBalanceShown);
  await press(/Use your credits/, "checkbox");
  expect(server.bodies.at(-1)).toEqual({ preference: "credit", value });
});

// The amount can come as a text. "0.00" is not an empty text but still means no credits, and the
// comma in "1,250.50" must not cut the amount down to 1.
test.each([
  [0, false],
  ["0.00", false],
  ["1,250.50", true],
])("credits of %j can be used: %s", async (availableCredit, canUse) => {
  const { has } = await showBlock({ availableCredit: availableCredit as number });
  expect(has(/Use your credits.*1,250\.50/)).toBe(canUse);
});

// A refused coupon still has its code, yet it can't be removed like an applied one, and its
// message is shown.
test.each<[string, CartData["coupon"], string, boolean]>([
  ["none", {}, "Add a coupon", false],
  ["applied", { code: "TEN" }, "TEN", true],
  ["refused", { code: "TEN", error: "Expired", message: "Ten off" }, "Ten off", false],
])("the coupon is %s", async (_, coupon, text, canRemove) => {
  const { has } = await showBlock({ coupon });
  expect(has(text)).toBe(true);
  expect(screen.queryByRole("button", { name: "Remove the coupon" }) !== null).toBe(canRemove);
});

test("a code that was typed in the sheet pays for its card only, once the cart knows it", async () => {
  const { navigator, store } = await showBlock({
    selectedPaymentMethod: "cc_zarnpay",
    card: { id: "1", ccType: "VISA", ccMasked: "**** 1111", isCvvRequired: true },
  });
  const code = () => screen.getByPlaceholderText<HTMLInputElement>("CVV").value;
  await press(/Pay with/);
  const [{ passProps }] = navigator.showModal.mock.lastCall as unknown as [
    { passProps: { onSelectCardSuccess: (cvv?: string, cardId?: string) => void } },
  ];
  // The sheet names card 2 while the cart still holds card 1, so the field has to stay empty.
  passProps.onSelectCardSuccess("456", "2");
  await settle();
  expect(code()).toBe("");
  // Now the cart names card 2 as well, and the code that was kept for it fills the field.
  store.dispatch(
    CartActions.getCartDataSuccess({
      ...cart,
      selectedPaymentMethod: "cc_zarnpay",
      card: { id: "2", ccType: "VISA", ccMasked: "**** 2222", isCvvRequired: true },
    }),
  );
  await settle();
  expect(code()).toBe("456");
});
