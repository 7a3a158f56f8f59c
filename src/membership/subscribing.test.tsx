/*
 * Runs the subscription button against a fake server, navigator and phone, and judges it by the
 * requests it sent, the alerts it raised and the callbacks it called. The way followed is: check
 * whether the card is proved, have the bank prove it, save the proof, create the subscription,
 * then ask for its status. `open` shows the button with answers for that way, and a test replaces
 * single answers to make one step fail, wait or be skipped. Time is faked, so nothing moves on
 * until `settle` is awaited. Most expectations count requests, since a repeated one could charge
 * the customer twice.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert, Platform } from "react-native";
import type { UnknownAction } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { later, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { settle, show } from "../../shell/testing/showScreen";
import { CustomerActions } from "../account/CustomerActions";
import { AddressActions } from "../address/AddressActions";
import { I18n } from "../i18n/I18n";
import { unsettledOrders } from "../ordering/unsettledOrders";
import { CustomerState } from "../store/states";
import { VIPSubscriptionButton, type VIPSubscriptionButtonProps } from "./VIPSubscriptionButton";

/**
 * Beginnings of the paths: this one is for the membership's own subscription, the next for the
 * payment subscription at the bank.
 */
const vip = "mp-vip-api-v1/subscription";
const bank = "mp-payment-api-public/subscription";
/**
 * Visa comes first in the list but the answers below mark Mastercard as the default, so a request
 * with card "2" shows that the default counts and not the order.
 */
const [visa, master] = [
  { id: "1", ccType: "VISA", ccMasked: "**** 4242", ccExpiry: "12/30" },
  { id: "2", ccType: "MASTERCARD", ccMasked: "**** 3155", ccExpiry: "11/30" },
];
/**
 * Puts a signed-in customer with a phone number and a default address in the store. Tests about
 * guests or a missing number pass a list of their own to `open`.
 */
const actions = [
  CustomerActions.signInSuccess({ id: "C1", primaryPhoneNumber: "+971-50-1" }),
  AddressActions.getAddressesSuccess([{ id: 5, addressKey: "HOME", defaultShipping: true }], false),
];
/**
 * Answered with false, the card has to go through the bank first; tests that set it to true skip
 * the code, the proof and the saving.
 */
const proved = "check-subscription-exist/v2/cc_zarnpay";
/**
 * The replies hang together: "PS1" from the bank is what gets saved, and plan number 77 from the
 * creation is part of the status path that is asked next.
 */
const answers = {
  paymentcards: { data: [visa, { ...master, isDefault: true }] },
  [proved]: false,
  [`${bank}/create`]: { status: "payment_captured", reference: "R1", subscription_id: "PS1" },
  [`${vip}/create`]: { customerPlanNr: 77 },
  "status/v2/77/cc_zarnpay": { status: "created", title: "Welcome", subTitle: "Enjoy" },
};
/**
 * One spy serves the whole file; `beforeEach` clears it, so `lastCall` can't come from an earlier
 * test.
 */
const alert = vi.spyOn(Alert, "alert");

// The function returned at the end is run by Vitest after each test and brings the real clock
// back. Setting the platform here also undoes the iPhone test's change.
beforeEach(() => {
  vi.useFakeTimers();
  alert.mockReset();
  Platform.OS = "android";
  return () => void vi.useRealTimers();
});

/**
 * Makes new mocks at each call, so two buttons on one screen can be told apart by their
 * `onSuccess`. Values passed in win, even an explicit undefined.
 */
const propsOf = (props: Partial<VIPSubscriptionButtonProps> = {}): VIPSubscriptionButtonProps => ({
  buttonTitle: "Join",
  navigator: fakeNavigator(),
  planCode: "year",
  isTrialValid: true,
  changeScreenState: vi.fn(),
  onSuccess: vi.fn(),
  onFailure: vi.fn(),
  ...props,
});

async function open(
  changes: Partial<VIPSubscriptionButtonProps> = {},
  replies: object = {},
  phone = fakePlatform(),
  before = actions as readonly UnknownAction[],
) {
  const props = propsOf(changes);
  // The replies are spread twice on purpose. A key keeps the place where it was first inserted, so
  // a test's own paths stand before the common ones, while the last spread makes its values win
  // where both have the key.
  const shown = await show(<VIPSubscriptionButton {...props} />, {
    answers: { ...replies, ...answers, ...replies },
    actions: before,
    phone,
  });
  // Lets the first requests come back, so that a test begins with a button that knows its cards.
  await settle();
  // Gives the bodies of the requests whose path ends this way, in the order they were sent,
  // relying on `asked` and `bodies` sharing their indexes. The wrapping array keeps a request
  // without a body in the count. Call it again after each step, as the result is a snapshot.
  const sent = (path: string) =>
    shown.server.asked.flatMap((asked, index) => (asked.endsWith(path) ? [shown.server.bodies[index]] : []));
  return { ...shown, props, sent };
}

/**
 * The name has to match in full, so a second button called "Join elsewhere" isn't pressed by
 * mistake.
 */
const join = () => fireEvent.click(screen.getByRole("button", { name: "Join" }));
/**
 * Throws when there is no field for the code, so calling it also shows that one was asked for.
 */
const typeCode = () =>
  fireEvent.change(screen.getByLabelText(I18n.t("card_cvv")), { target: { value: "123" } });
/** Presses a button of the newest alert. */
const answer = async (text: "retry" | "common_cancel" | "three_d_secure_cancel") => {
  // `Alert.alert` takes title, message and buttons, which is why the buttons are at index 2 here
  // and the tests read the message at index 1.
  const buttons = alert.mock.lastCall?.[2] ?? [];
  // A button that isn't there is passed over silently; the test then fails at a later expectation
  // instead of here.
  buttons.find((button) => button.text === I18n.t(text))?.onPress?.();
  await settle(3000);
};

test("a card that is new to the membership is proved, saved and charged for the plan", async () => {
  const { props, sent } = await open();
  join();
  // The press without a code must not reach the bank.
  expect(sent(`${bank}/create`)).toEqual([]);
  typeCode();
  join();
  // Pressed twice in a row: the lists expected below hold one request each, so the second press
  // may add nothing.
  join();
  await settle(3000);
  const card = { paymentMethodCode: "cc_zarnpay", idPaymentCard: "2" };
  expect(sent(`${bank}/create`)).toEqual([
    { paymentMethodCode: "cc_zarnpay", idCustomerToken: "2", cvv: "123", type: "zarn_one" },
  ]);
  const { ccType, ccMasked, ccExpiry } = master;
  // The card's type, masked number and expiry come from the list of cards, the subscription's id
  // from the bank's answer.
  expect(sent("payment/save")).toEqual([
    { ...card, paymentSubscriptionId: "PS1", ccType, ccMasked, ccExpiry },
  ]);
  expect(sent(`${vip}/create`)).toEqual([
    { ...card, addressKey: "HOME", planCode: "year", isTrialEnabled: true },
  ]);
  expect(props.onSuccess).toHaveBeenCalledExactlyOnceWith("Welcome", "Enjoy");
});

// The last column is how often the failing step is sent in all: once in vain and once after the
// retry.
test.each<[string, object, string, number]>([
  ["the proof", { [`${bank}/create`]: silence }, `${bank}/create`, 2],
  ["the saving", { "payment/save": new Refused("No.") }, "payment/save", 2],
  ["the subscription", { [`${vip}/create`]: silence }, `${vip}/create`, 2],
])(
  "where %s fails the customer is asked, and only that step is taken again",
  async (_, replies, path, times) => {
    const { server, props, sent } = await open({}, replies);
    typeCode();
    join();
    await settle(3000);
    expect(props.onSuccess).not.toHaveBeenCalled();
    // Changes the replies of the running server, so the retry succeeds. `answers` has no entry for
    // the saving, hence the extra one.
    Object.assign(server.replies, { "payment/save": {}, ...answers });
    await answer("retry");
    expect(sent(path)).toHaveLength(times);
    // Proofs and savings together. If the proof fails it is 2 + 1, if the saving fails 1 + 2, and
    // if the subscription fails 1 + 1, because neither earlier step may be repeated.
    expect(sent(`${bank}/create`).length + sent("payment/save").length).toBe(path.startsWith(vip) ? 2 : 3);
    expect(props.onSuccess).toHaveBeenCalledOnce();
  },
);

test("a server that can't tell how the proof stands says why at once, and may be asked again", async () => {
  const status = `${bank}/status`;
  const { server, props, sent } = await open(
    {},
    {
      [`${bank}/create`]: { status: "payment_pending", reference: "R1" },
      [status]: new Refused("", 404, { message: "Unknown reference" }),
    },
  );
  typeCode();
  join();
  await settle(3000);
  // The words come from the body of the 404, not from the refusal's own empty message.
  expect(alert.mock.lastCall?.[1]).toBe("Unknown reference");
  server.replies[status] = { status: "payment_confirmed", subscription_id: "PS1" };
  await answer("retry");
  // Both questions carry the reference of the first proof, so trying again continues it.
  expect(sent(status)).toEqual([{ reference: "R1" }, { reference: "R1" }]);
  expect(props.onSuccess).toHaveBeenCalledOnce();
});

test("after a proof that couldn't be saved the next press needs no other one", async () => {
  const { server, props, sent } = await open({}, { "payment/save": new Refused("No.") });
  typeCode();
  join();
  await settle(3000);
  await answer("common_cancel");
  server.replies["payment/save"] = {};
  join();
  await settle(3000);
  // Giving up at the alert must not throw the proof away: the second press goes straight to the
  // saving, and the bank has been asked once in all.
  expect(sent(`${bank}/create`)).toHaveLength(1);
  expect(props.onSuccess).toHaveBeenCalledOnce();
});

test("whoever signs in next pays by a card of their own, which their bank agrees to", async () => {
  const { server, store, sent } = await open({}, { "payment/save": new Refused("No.") });
  typeCode();
  join();
  await settle(3000);
  await answer("common_cancel");
  store.dispatch(CustomerActions.signOutSuccess());
  server.replies["payment/save"] = {};
  // The next customer's card has the same id "2" as the first one's and differs only in its
  // number. A proof remembered by the card's id alone would wrongly count for it.
  server.replies.paymentcards = { data: [{ ...master, ccMasked: "**** 9999" }] };
  store.dispatch(CustomerActions.signInSuccess({ id: "C2", primaryPhoneNumber: "+971-50-2" }));
  await settle();
  expect(screen.getByText(/3155|9999/).textContent).toContain("9999");
  typeCode();
  join();
  await settle(3000);
  // Two proofs, one for each customer, but a single subscription, since the first customer never
  // got past the saving.
  expect([sent(`${bank}/create`), sent(`${vip}/create`)].map(({ length }) => length)).toEqual([2, 1]);
});

test("a subscription that takes too long is never called failed, and only asked about again", async () => {
  const status = "status/v2/77/cc_zarnpay";
  const { server, props, sent } = await open({}, { [proved]: true, [status]: { status: "processing" } });
  join();
  // Long enough for the button to stop waiting for a status that remains "processing".
  await settle(125_000);
  expect(alert.mock.lastCall?.[1]).toBe(I18n.t("membership_unconfirmed"));
  expect(props.onFailure).not.toHaveBeenCalled();
  server.replies[status] = { status: "pending", title: "Not yet", subTitle: "Your bank waits" };
  await answer("retry");
  // The retry asks for the status only; a second creation could charge twice. The answer "pending"
  // ends the waiting, and its words are passed to `onFailure`.
  expect(sent(`${vip}/create`)).toHaveLength(1);
  expect(props.onFailure).toHaveBeenCalledExactlyOnceWith("Not yet", "Your bank waits");
});

test.each(["created", "processing"])(
  "an earlier subscription that is %s at the press isn't told as the new one, nor sent again",
  async (status) => {
    const path = "status/v2/76/cc_zarnpay";
    const { server, props, sent } = await open({}, { [proved]: true, [path]: { status, title: "Hello" } });
    // Leaves behind what an earlier press would have left. The first two parts of the order
    // number, 76 and cc_zarnpay, are those of the status path above.
    await unsettledOrders.keep(unsettledOrders.owner(), {
      kind: "membership",
      since: Date.now(),
      orderNumber: "76/cc_zarnpay/2",
    });
    join();
    await settle(3000);
    if (status === "processing") {
      expect(props.onSuccess).not.toHaveBeenCalled();
      server.replies[path] = { status: "created", title: "Hello" };
      await answer("retry");
    }
    expect(sent(`${vip}/create`)).toEqual([]);
    // The server's "Hello" isn't passed on: the customer reads that it was the earlier
    // subscription, as this press sent none.
    expect(props.onSuccess).toHaveBeenCalledExactlyOnceWith(
      I18n.t("membership_begun_title"),
      I18n.t("membership_begun_earlier"),
    );
  },
);

test("what is charged is what was marked at the press, whatever the screen proposes meanwhile", async () => {
  const proof = later();
  const navigator = fakeNavigator();
  // The proposed id is a number while the cards have strings, so this also shows that 1 finds card
  // "1", which is then sent as a string.
  const { props, rerender, sent } = await open(
    { navigator, defaultPaymentDetails: { idPaymentCard: 1 } },
    { [`${bank}/create`]: proof.reply },
  );
  typeCode();
  join();
  await settle();
  // Proposes another card and plan while the bank's answer is still held back; the request at the
  // end must have neither.
  rerender(
    <VIPSubscriptionButton {...props} defaultPaymentDetails={{ idPaymentCard: 2 }} planCode="month" />,
  );
  proof.answer(answers[`${bank}/create`]);
  await settle(3000);
  expect(sent(`${vip}/create`)).toMatchObject([{ idPaymentCard: "1", planCode: "year" }]);
});

test("another card is checked before it pays, and a check that fails leaves none behind", async () => {
  const { props, rerender, server, sent } = await open({
    defaultPaymentDetails: { idPaymentCard: "1" },
    isPaymentScreen: true,
    cards: [visa],
  });
  typeCode();
  // Set before the card changes, so it is the check of the second card that fails.
  server.replies[proved] = new Refused("Later.");
  const next = { ...props, cards: [visa, master], defaultPaymentDetails: { idPaymentCard: "2" } };
  rerender(<VIPSubscriptionButton {...next} />);
  await settle();
  expect(alert.mock.lastCall?.[1]).toBe("Later.");
  // Going back to the first card would let the customer pay with one they had just left, so
  // neither is shown.
  expect(screen.queryByText(/4242|3155/)).toBeNull();
  server.replies[proved] = true;
  // With no card left this press only repeats the check; it takes the next one to buy.
  join();
  await settle();
  expect(screen.getByText(/3155/)).toBeTruthy();
  join();
  await settle(3000);
  expect(sent(`${vip}/create`)).toMatchObject([{ idPaymentCard: "2" }]);
});

test("whom the server has forgotten sees the sign-in without an alert over it", async () => {
  // The check and the question about the customer are both refused with 401, and that signs the
  // customer out.
  const refusal = new Refused("Sign in.", 401);
  const { store } = await open({}, { [proved]: refusal, "customer/get": refusal });
  expect(store.getState().customer.status).toBe(CustomerState.SIGNED_OUT);
  expect(alert).not.toHaveBeenCalled();
});

test("who comes back to a card types its code again", async () => {
  const { props, rerender } = await open({
    defaultPaymentDetails: { idPaymentCard: "1" },
    isPaymentScreen: true,
  });
  typeCode();
  // Goes from card "1" to "2" and back. The field must be empty both times, so a code isn't kept
  // for the card it was typed for.
  for (const idPaymentCard of ["2", "1"]) {
    rerender(<VIPSubscriptionButton {...props} defaultPaymentDetails={{ idPaymentCard }} />);
    await settle();
    expect(screen.getByLabelText<HTMLInputElement>(I18n.t("card_cvv")).value).toBe("");
  }
});

test.each([
  ["the bank answers", `${bank}/create`],
  ["the customer is asked whether to try again", "payment/save"],
])("nothing is bought for whoever has signed in by the time that %s", async (_, path) => {
  const proof = later();
  const isAtBank = path.startsWith(bank);
  const { props, store, sent } = await open({}, { [path]: isAtBank ? proof.reply : new Refused("No.") });
  typeCode();
  join();
  await settle(3000);
  // Another customer takes over without a sign-out in between, so the button has to notice the
  // change of the customer itself.
  store.dispatch(CustomerActions.signInSuccess({ id: "C2", primaryPhoneNumber: "+971-50-2" }));
  if (isAtBank) proof.answer(answers[`${bank}/create`]);
  else await answer("retry");
  await settle(3000);
  // If the bank was still working, nothing is saved. If the saving had failed, that one attempt
  // remains and the retry adds none. No subscription is created either way.
  expect([sent("payment/save").length, sent(`${vip}/create`)]).toEqual([isAtBank ? 0 : 1, []]);
  expect(props.onSuccess).not.toHaveBeenCalled();
});

test("a bank's page that can't be shown is told, and the next press may try again", async () => {
  const navigator = fakeNavigator();
  // Stands for a screen that fails to load: the promise of `showModal` rejects.
  navigator.showModal.mockRejectedValue(new Error("No code"));
  const redirect = {
    status: "payment_ready_to_redirect",
    reference: "R1",
    redirect_url: "https://bank.example",
  };
  const { sent } = await open({ navigator }, { [`${bank}/create`]: redirect });
  typeCode();
  join();
  await settle(3000);
  expect(alert).toHaveBeenCalledOnce();
  join();
  await settle(3000);
  // The second proof shows that the failure released the button; were it still held as busy, the
  // count would stay at one.
  expect(sent(`${bank}/create`)).toHaveLength(2);
});

test("the bank's page lies over the sheet that sold the plan", async () => {
  const shown: string[] = [];
  const navigator = fakeNavigator();
  // Notes when the page opens and cancels it at once, so the order can be compared with
  // `closeOverlay`, which has to come first.
  navigator.showModal.mockImplementation(async (request) => {
    shown.push("the bank's page");
    (request as { passProps: { onCancel: () => void } }).passProps.onCancel();
  });
  const redirect = { status: "payment_ready_to_redirect", redirect_url: "https://bank.example" };
  const closeOverlay = () => shown.push("no sheet");
  await open({ navigator, closeOverlay }, { [`${bank}/create`]: redirect });
  typeCode();
  join();
  await settle(3000);
  expect(shown).toEqual(["no sheet", "the bank's page"]);
  await answer("three_d_secure_cancel");
});

test("while one button subscribes another only says so", async () => {
  const proof = later();
  const { props, sent, rerender } = await open({}, { [proved]: true, [`${vip}/create`]: proof.reply });
  const elsewhere = propsOf({ buttonTitle: "Join elsewhere" });
  // Both buttons are on the screen together, and the creation is held back so that the first is
  // still at work when the second is pressed.
  rerender(
    <>
      <VIPSubscriptionButton {...elsewhere} />
      <VIPSubscriptionButton {...props} />
    </>,
  );
  await settle();
  fireEvent.click(screen.getByRole("button", { name: "Join elsewhere" }));
  await settle();
  join();
  expect(alert.mock.lastCall?.[1]).toBe(I18n.t("membership_at_work"));
  proof.answer(answers[`${vip}/create`]);
  await settle(3000);
  expect(sent(`${vip}/create`)).toHaveLength(1);
  // Only the button that began the subscription reports it, though both were there when the answer
  // came.
  expect([elsewhere.onSuccess, props.onSuccess].map((told) => vi.mocked(told)?.mock.calls.length)).toEqual([
    1, 0,
  ]);
});

test("a button that was there before a subscription began elsewhere sells no other", async () => {
  const elsewhere = propsOf({ buttonTitle: "Join elsewhere" });
  const { props, sent, rerender } = await open({}, { [proved]: true });
  rerender(
    <>
      <VIPSubscriptionButton {...elsewhere} />
      <VIPSubscriptionButton {...props} />
    </>,
  );
  await settle();
  fireEvent.click(screen.getByRole("button", { name: "Join elsewhere" }));
  await settle(3000);
  expect(elsewhere.onSuccess).toHaveBeenCalledOnce();
  // This button was shown before the other one subscribed, so it has to look again at the press
  // and not rely on what it knew when it appeared.
  join();
  await settle(3000);
  expect(sent(`${vip}/create`)).toHaveLength(1);
  expect(props.onSuccess).toHaveBeenCalledExactlyOnceWith(
    I18n.t("membership_begun_title"),
    I18n.t("membership_begun_earlier"),
  );
});

// The last column tells whether the payment screen opens. A plan code alone doesn't decide: "year"
// blocks the sale only together with `isLoyalCustomer`.
test.each([
  ["has this very plan is told so", { isLoyalCustomer: true, planCode: "year" }, false],
  ["has another plan may change to this one", { isLoyalCustomer: true, planCode: "month" }, true],
  ["had it once may join again", { isLoyalCustomer: false, planCode: "year" }, true],
])("who was a guest at the press and %s", async (_, membership, isSold) => {
  const navigator = fakeNavigator();
  const { props, store } = await open({ navigator }, { "v1/membership": membership }, fakePlatform(), [
    CustomerActions.signOutSuccess(),
  ]);
  join();
  const [request] = navigator.showModal.mock.lastCall ?? [];
  const { passProps } = request as { passProps: { onSuccess: () => void } };
  // Plays the part of the sign-in screen: the store gets the customer first, then the callback is
  // called, so the button finds someone signed in.
  for (const action of actions) store.dispatch(action);
  passProps.onSuccess();
  await settle(3000);
  const opened = navigator.showModal.mock.calls.map(([one]) => (one as { screen: string }).screen);
  expect(opened.includes("zarn.VIPPaymentScreen")).toBe(isSold);
  expect(vi.mocked(props.onSuccess)?.mock.calls).toEqual(
    isSold ? [] : [[I18n.t("membership_own_plan_title"), I18n.t("membership_own_plan")]],
  );
});

// Without `onVerifyRequiredInfo` the verified number lets the same press go on to one creation.
// With it the page is told instead, and nothing is sent.
test.each([
  ["subscribes by that press", undefined, 1],
  ["presses again where the page says what it costs", vi.fn(), 0],
])("who adds the phone number that was missing %s", async (_, onVerifyRequiredInfo, times) => {
  const navigator = fakeNavigator();
  const customer = { id: "C1", primaryPhoneNumber: "+971-50-1" };
  // What the server tells once the number has been added; the store itself starts with a customer
  // who has none.
  const known = {
    whoami: { customer, experiences: [{ name: "zarn", config: {} }] },
    "addresses/v2": { data: [{ id: 5, addressKey: "HOME", defaultShipping: true }], selected: { id: 5 } },
  };
  const [, ...home] = actions;
  const { sent } = await open(
    { navigator, onVerifyRequiredInfo },
    { ...known, [proved]: true },
    fakePlatform(),
    [CustomerActions.signInSuccess({ id: "C1" }), ...home],
  );
  join();
  await settle(1000);
  const [request] = navigator.showModal.mock.lastCall ?? [];
  expect(sent(`${vip}/create`)).toEqual([]);
  (request as { passProps: { onVerify: () => void } }).passProps.onVerify();
  await settle(3000);
  expect(sent(`${vip}/create`)).toHaveLength(times);
  if (onVerifyRequiredInfo) expect(onVerifyRequiredInfo).toHaveBeenCalledOnce();
});

test("a change of the way to pay names no plan, and ends without words", async () => {
  const { props, sent } = await open({ isUpdatePayment: true, planCode: undefined }, { [proved]: true });
  join();
  await settle(3000);
  expect(sent("customer-default/set")).toEqual([
    { paymentMethodCode: "cc_zarnpay", idPaymentCard: "2", addressKey: "HOME" },
  ]);
  // Called with no arguments at all, so the page that asked for the change chooses the words.
  expect(props.onSuccess).toHaveBeenCalledExactlyOnceWith();
});

test("on an iPhone the wallet pays unless a card is proposed, and hears only of its own sheet", async () => {
  Platform.OS = "ios";
  const phone = fakePlatform();
  phone.applePay.isAvailable.mockResolvedValue(true);
  phone.applePay.show.mockResolvedValue("TOKEN");
  // The wallet has paths of its own for the check and the status, so the replies for the card
  // don't serve it.
  const wallet = {
    "check-subscription-exist/v2/apple_pay": false,
    "status/v2/77/apple_pay": { status: "created" },
  };
  const { props, sent } = await open({}, wallet, phone);
  join();
  await settle(3000);
  expect(phone.applePay.show.mock.lastCall?.[0]).toMatchObject({ items: [{ amount: 1 }] });
  expect(sent(`${bank}/create`)).toEqual([
    { paymentMethodCode: "apple_pay", applePayToken: "TOKEN", type: "zarn_one" },
  ]);
  // A wallet's payment has no saved card, and the key must be missing altogether, not merely
  // undefined.
  expect(sent(`${vip}/create`)[0]).not.toHaveProperty("idPaymentCard");
  expect(props.onSuccess).toHaveBeenCalledOnce();
});
