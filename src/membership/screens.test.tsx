/*
 * Drives the membership screens against a fake server, from the landing and the plans to payment,
 * cancellation, savings, referrals and partner offers. A test mounts a screen with store actions
 * and with answers keyed by a part of the request's path. It then presses, fires events or swaps a
 * reply, and looks at the requests, navigator calls, alerts and tracked events that follow.
 * Answers made with later() hang until the test gives them, which sets up the races between a slow
 * server and a customer who moves on.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert, Linking, Platform } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../shell/testing/showScreen";
import { CustomerActions } from "../account/CustomerActions";
import { AddressActions } from "../address/AddressActions";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";
import type { VIPOffer } from "./TouchpointPages";
import VIPCancelMembershipScreen from "./VIPCancelMembershipScreen";
import VIPChangePlanScreen from "./VIPChangePlanScreen";
import VIPManageMembershipScreen from "./VIPManageMembershipScreen";
import VIPOffersScreen from "./VIPOffersScreen";
import type { VIPPaymentCardFormScreenProps } from "./VIPPaymentCardFormScreen";
import VIPPaymentScreen from "./VIPPaymentScreen";
import VIPReferralsInputOverlayScreen from "./VIPReferralsInputOverlayScreen";
import VIPReferralsScreen from "./VIPReferralsScreen";
import { valueAt } from "./VIPReferralsScreen/Stats";
import VIPSavingsOverviewScreen from "./VIPSavingsOverviewScreen";
import { firstInView } from "./VIPSavingsOverviewScreen/SavingsGraph";
import VIPSubscriptionScreen from "./VIPSubscriptionScreen";

const alert = vi.spyOn(Alert, "alert");
const track = vi.spyOn(AnalyticsZAT, "track");
/**
 * Other events are tracked through the same spy, so only names that contain zarnone are kept.
 */
const tracked = () => track.mock.calls.map(([name]) => name).filter((name) => name.includes("zarnone"));
const misc = { isReferralEligible: true, referralPrompt: "Invited?" };
/**
 * A signed-in customer with an address and loyalty data. signIn dispatches the same actions, which
 * turns a guest into this customer halfway through a test.
 */
const actions = [
  CustomerActions.signInSuccess({ id: "C1", primaryPhoneNumber: "+971-50-1" }),
  AddressActions.getAddressesSuccess([{ id: 5, addressKey: "HOME" }], false),
  CustomerActions.getCustomerLoyaltySuccess({ data: {}, banners: { misc } }),
];
/**
 * The default is 4242. Tests that pay with 1111 thereby show that the customer's choice counts and
 * not the default.
 */
const cards = [
  { id: "1", ccType: "VISA", ccMasked: "**** 4242", isDefault: true },
  { id: "2", ccType: "VISA", ccMasked: "**** 1111" },
];
/** What scrolls by itself. */
const scrolling = "[class*=overflowY]";
const create = { cta: "/create", text: "Join" };
/**
 * Button and note carry the plan's code, so a test can tell the plans apart: "month note" names
 * the radio, "Take month" the button once that plan is chosen.
 */
const plan = (planCode: string, more: object = {}) => ({
  planCode,
  buttonText: `Take ${planCode}`,
  footerNote: `${planCode} note`,
  bannerConfig: { imageUrl: "https://cdn/x.png", aspectRatio: 60, collapsedPct: 0.4 },
  ...more,
});
/**
 * Only year has a trial, and it is the one selected at first. A trial that goes out with the wrong
 * plan would show.
 */
const plans = {
  availablePlans: {
    plans: [plan("year", { isSelected: true, isTrialValid: true }), plan("month")],
    buttons: [create],
  },
};
/**
 * Enough for a whole purchase: saved cards, the check of the payment method, a subscription with
 * the number 9, and a status asked by that number and method. Where a test sets the `exist` answer
 * to false, the payment screen has a field for the card's code.
 */
const paying = {
  paymentcards: { data: cards },
  "exist/v2/cc_zarnpay": true,
  "mp-vip-api-v1/subscription/create": { customerPlanNr: "9" },
  "status/v2/9/cc_zarnpay": { status: "created", title: "Welcome" },
};

beforeEach(() => {
  // Answers come when the test waits for them, however busy the machine is.
  vi.useFakeTimers();
  // The savings test switches to ios, so each test has to start from android again.
  Platform.OS = "android";
  alert.mockReset();
  track.mockReset();
  // Vitest runs a function that beforeEach returns after the test, so real timers are back in
  // place.
  return () => void vi.useRealTimers();
});

test("the landing offers a partner's plan after each load that is seen, one at a time", async () => {
  const partnerPopUp = { planCode: "year", buttons: [create] };
  const { navigator, server, store } = await showScreen(
    VIPSubscriptionScreen,
    { source: "/" },
    { actions, answers: { touchpoints: { landing: { partnerPopUp } } } },
  );
  // Reads the props of the overlays opened so far. Calling `onClosed` from them plays the part of
  // the overlay, which isn't mounted here.
  const offers = () =>
    navigator.showOverlay.mock.calls.flatMap(
      ([request]) => (request as { screen: string; passProps: { onClosed?: () => void } }).passProps,
    );
  expect(offers()).toHaveLength(1);
  // The failure loads the page anew while the first offer is still open, so no second overlay may
  // come on top of it.
  await act(async () => EventEmitter.vipMembershipFailed("No", "money"));
  expect(offers()).toHaveLength(1);
  offers()[0]?.onClosed?.();
  store.dispatch(CustomerActions.setOneReferralCode("OMAR 60"));
  await settle();
  expect(offers()).toHaveLength(1);
  // Three loads so far: the first one, the one after the failure and the one for the friend's
  // code. Neither of the later two has brought another offer, even though the overlay was closed
  // before the code came.
  expect(server.asked.filter((path) => path.endsWith("touchpoints"))).toHaveLength(3);
  // The first overlay is closed by now, so the load that this event starts may offer the plan
  // again.
  await act(async () => EventEmitter.vipPaymentChanged());
  expect(offers()).toHaveLength(2);
});

test("a landing that comes late offers nothing over another screen, only once it is seen again", async () => {
  const page = later();
  const { navigator } = await showScreen(
    VIPSubscriptionScreen,
    { linkReferralCode: "OMAR60" },
    { actions, answers: { touchpoints: page.reply } },
  );
  // The customer leaves while the page is still on its way, so its answer arrives beneath another
  // screen.
  navigator.disappear();
  page.answer({ landing: { partnerPopUp: { planCode: "year", buttons: [create] } } });
  await settle();
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  for (const _ of ["back", "once more"]) {
    navigator.disappear();
    navigator.appear();
  }
  // Two returns bring exactly two overlays, the partner's plan before the code from the link.
  // toMatchObject also compares the length of an array, so a third one would fail here.
  expect(navigator.showOverlay.mock.calls.map(([request]) => request)).toMatchObject([
    { screen: "zarn.VIPPartnerOverlayScreen" },
    { screen: "zarn.VIPReferralsInputOverlayScreen" },
  ]);
});

/**
 * Guest and customer get pages that differ in the button's text and in the trial, so a test can
 * see whose offer was used.
 */
const landing = (text: string, isTrialValid: boolean) => ({
  landing: { planCode: "year", isTrialValid, buttons: [{ ...create, text }] },
});

const asGuest = (touchpoints: object = landing("Try it free", true)) => ({
  actions: [CustomerActions.signOutSuccess()],
  answers: { touchpoints, "v1/membership": { isLoyalCustomer: false } },
});
/** Does what the sign-in does that a press has opened. */
const signIn = ({
  navigator,
  store,
}: Pick<Awaited<ReturnType<typeof showScreen>>, "navigator" | "store">) => {
  // Takes the newest modal for the sign-in. Call this before anything else has opened a modal, or
  // the wrong `onSuccess` is run.
  const [request] = navigator.showModal.mock.lastCall as unknown as [
    { passProps: { onSuccess: () => void } },
  ];
  return act(async () => {
    // The store knows the customer before `onSuccess` lets the screen go on.
    for (const action of actions) store.dispatch(action);
    request.passProps.onSuccess();
  });
};

test("a guest who signs in to join pays for what the page offers them, not for what was free for guests", async () => {
  const shown = await showScreen(VIPSubscriptionScreen, {}, asGuest());
  const { navigator, server } = shown;
  await press("Try it free");
  const page = later();
  // Swapped before the sign-in, so that the request which hangs is the one for the customer's own
  // page.
  server.replies.touchpoints = page.reply;
  await signIn(shown);
  await settle(1000);
  // The one modal is the sign-in. A second one at this point would be a payment on the guest's
  // terms, with a trial that the customer may not have.
  expect(navigator.showModal).toHaveBeenCalledOnce();
  page.answer(landing("Join now", false));
  await settle(1000);
  expect(navigator.showModal).toHaveBeenCalledTimes(2);
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.VIPPaymentScreen",
    passProps: { buttonTitle: "Join now", isTrialValid: false },
  });
});

// Going on after a sign-in needs both the page and the membership. Each case holds back one of the
// two and lets the other come at once.
test.each([
  ["offer", "touchpoints", landing("Join now", false)],
  ["membership", "v1/membership", {}],
])(
  "who has signed in to join and goes elsewhere before their %s comes is left there",
  async (_, path, answer) => {
    const shown = await showScreen(VIPSubscriptionScreen, {}, asGuest());
    await press("Try it free");
    const slow = later();
    shown.server.replies[path] = slow.reply;
    await signIn(shown);
    await settle(1000);
    expect(screen.getByTestId("loader").closest("[aria-busy=true]")).toBeTruthy();
    // Leaving comes before the answer: whatever arrives afterwards finds the customer on another
    // screen.
    shown.navigator.disappear();
    slow.answer(answer);
    await settle(1000);
    // Still just the sign-in: no payment opens over the place the customer has gone to, and the
    // loader doesn't stay behind either.
    expect(shown.navigator.showModal).toHaveBeenCalledOnce();
    expect(screen.queryByTestId("loader")).toBeNull();
  },
);

// In the second case the plans loaded after the sign-in show that the customer already has month,
// so the list of payments has to stay empty rather than fall to year.
test.each([
  ["pays for it", plan("month"), ["month"]],
  ["is led to no other where they have it already", plan("month", { isSubscribed: true }), []],
])("a guest who signs in for a plan that they chose %s", async (_, month, paid) => {
  const shown = await showScreen(VIPChangePlanScreen, {}, asGuest(plans));
  await press("month note", "radio");
  await press("Take month");
  // Year stays as it was for the guest; only month differs between the cases.
  const [year] = plans.availablePlans.plans;
  const membership = later();
  Object.assign(shown.server.replies, {
    touchpoints: { availablePlans: { plans: [year, month], buttons: [create] } },
    "v1/membership": membership.reply,
  });
  await signIn(shown);
  await settle(1000);
  // The membership comes after the plans, so the screen has to keep the chosen plan in mind while
  // it waits.
  membership.answer({});
  await settle(1000);
  // The first modal is the sign-in and is skipped. What remains are the payments, told apart by
  // their plan.
  const [, ...opened] = shown.navigator.showModal.mock.calls as unknown as [{ passProps: VIPOffer }][];
  expect(opened.map(([{ passProps }]) => passProps.planCode)).toEqual(paid);
});

// The answers in `paying` would let a purchase go through, so the missing request further down
// means that none was tried, not that one failed.
test("a guest's offer that still shows after the sign-in charges nobody", async () => {
  const { navigator, server, store } = await showScreen(
    VIPSubscriptionScreen,
    {},
    {
      actions: [CustomerActions.signOutSuccess()],
      answers: { ...paying, touchpoints: landing("Try it free", true) },
    },
  );
  const page = later();
  server.replies.touchpoints = page.reply;
  await act(async () => {
    for (const action of actions) store.dispatch(action);
  });
  await settle(1000);
  // The customer's page still hangs, so the button pressed here is the guest's, with its free
  // trial.
  await press("Try it free");
  page.answer(landing("Join now", false));
  await settle(1000);
  // Saved cards are at hand, yet the press creates no subscription. Once the customer's own page
  // has come, the payment screen opens with its text and without a trial.
  expect(server.asked.filter((path) => path.endsWith("subscription/create"))).toEqual([]);
  expect(navigator.showModal.mock.calls).toMatchObject([
    [{ screen: "zarn.VIPPaymentScreen", passProps: { buttonTitle: "Join now", isTrialValid: false } }],
  ]);
});

// The code from the link is offered when the landing opens, the farewell follows the event. The
// array must match in length, so offering the code again after that event would fail.
test("who has left is told so, and a code in the link is offered once", async () => {
  const { navigator } = await showScreen(VIPSubscriptionScreen, { linkReferralCode: "OMAR60" }, { actions });
  await act(async () => EventEmitter.vipMembershipCancelled());
  expect(navigator.showOverlay.mock.calls.map(([request]) => request)).toMatchObject([
    { screen: "zarn.VIPReferralsInputOverlayScreen", passProps: { prefilledReferralCode: "OMAR60" } },
    { screen: "zarn.VIPCancelledOverlayScreen" },
  ]);
});

test("the plan that goes out has its own trial, also after a friend's code has loaded the plans anew", async () => {
  const onClose = vi.fn();
  const { server, store, navigator } = await showScreen(
    VIPChangePlanScreen,
    { source: "/cart", onClose },
    { actions, answers: { touchpoints: plans, ...paying } },
  );
  // Month is chosen first, so that the later load has a choice to replace.
  await press("month note", "radio");
  expect(screen.getByRole("button", { name: "Take month" })).toBeTruthy();
  // A new code loads the plans again. The server's answer has year selected, so the button changes
  // from "Take month" to "Take year".
  store.dispatch(CustomerActions.setOneReferralCode("OMAR60"));
  await settle();
  await press("Take year");
  // `bodies` and `asked` run side by side: the body at an index belongs to the path at the same
  // index.
  const sent = server.bodies[server.asked.findIndex((path) => path.endsWith("subscription/create"))];
  expect(sent).toMatchObject({ planCode: "year", isTrialEnabled: true, referralCode: "OMAR60" });
  // Paying closes the modal and tells the caller, each once.
  expect([onClose, navigator.dismissModal].map((mock) => mock.mock.calls.length)).toEqual([1, 1]);
});

test("a subscription that begins elsewhere loads the plans anew", async () => {
  const { server } = await showScreen(VIPChangePlanScreen, {}, { actions, answers: { touchpoints: plans } });
  // The reply has to be swapped before the event, because the event starts the load that reads it.
  server.replies.touchpoints = { availablePlans: { plans: [plan("year", { isSubscribed: true })] } };
  await act(async () => EventEmitter.vipMembershipChanged("Welcome"));
  // A plan that the customer already has offers no button to take it.
  expect(screen.queryByRole("button", { name: "Take year" })).toBeNull();
});

test("who closes the plans while they are being paid goes on once, and hears of the end all the same", async () => {
  const onClose = vi.fn();
  // The status hangs, which keeps the payment under way while the screen is closed and unmounted.
  const status = later();
  const shown = await showScreen(
    VIPChangePlanScreen,
    { onClose },
    { actions, answers: { touchpoints: plans, ...paying, "status/v2/9/cc_zarnpay": status.reply } },
  );
  await settle();
  await press("Take year");
  // Closing already calls `onClose` and dismisses the modal. The end of the payment must not do
  // either a second time.
  await press(I18n.t("close"));
  shown.unmount();
  status.answer({ status: "created", title: "Welcome", subTitle: "Enjoy" });
  // Longer than the 1000 ms for which the notices look for a toast. None is mounted after the
  // screen has gone, so the status's title and subtitle end up in an alert.
  await settle(1500);
  expect([onClose, shown.navigator.dismissModal].map((mock) => mock.mock.calls.length)).toEqual([1, 1]);
  expect(alert).toHaveBeenCalledExactlyOnceWith("Welcome", "Enjoy");
});

test("the card that the payment screen marks is the one that is charged, without the last one's code", async () => {
  const payment = { button: { subscribe: { text: "Pay" } } };
  const onSubscriptionSuccess = vi.fn();
  const { server } = await showScreen(
    VIPPaymentScreen,
    { planCode: "year", onSubscriptionSuccess },
    { actions, answers: { touchpoints: { payment }, ...paying, "exist/v2/cc_zarnpay": false } },
  );
  const code = () => screen.getByLabelText(I18n.t("card_cvv")) as HTMLInputElement;
  // Typed for 4242, the default card that is marked at the start.
  fireEvent.change(code(), { target: { value: "123" } });
  await press(/1111/, "radio");
  // The code belonged to the other card, so choosing 1111 has to empty the field.
  expect(code().value).toBe("");
  // From here on the server's answer lets a saved card pay without its code. The cards are chosen
  // again after the change, ending with 1111.
  server.replies["exist/v2/cc_zarnpay"] = true;
  await press(/4242/, "radio");
  await press(/1111/, "radio");
  await press("Pay");
  const sent = server.bodies[server.asked.findIndex((path) => path.endsWith("subscription/create"))];
  // The last card marked is charged, though 4242 is the default and was marked in between.
  expect(sent).toMatchObject({ idPaymentCard: "2" });
  // The status in `paying` has a title but no subtitle, hence the undefined.
  expect(onSubscriptionSuccess).toHaveBeenCalledExactlyOnceWith("Welcome", undefined);
});

test("the code of a new card that isn't kept pays with no other", async () => {
  const { navigator } = await showScreen(
    VIPPaymentScreen,
    { planCode: "year" },
    {
      actions,
      answers: {
        touchpoints: { payment: { button: { subscribe: { text: "Pay" } } } },
        ...paying,
        "exist/v2/cc_zarnpay": false,
      },
    },
  );
  await press(/1111/, "radio");
  await press(I18n.t("add_new_card"));
  // The card form is a modal that isn't mounted here; the test takes its props and calls back as
  // the form would.
  const [form] = navigator.showModal.mock.lastCall as [{ passProps: VIPPaymentCardFormScreenProps }];
  // Card 3 isn't in the list that comes with it, so the screen has no such card to mark. Its code
  // 123 must not appear in the field that belongs to 1111.
  await act(async () => form.passProps.onCreateCard?.("3", "123", cards));
  expect(screen.getByLabelText<HTMLInputElement>(I18n.t("card_cvv")).value).toBe("");
});

// The payment details name a card and a method but no brand, so the picture falls back to the
// general word for a card.
test("a card that pays for the membership is called one, also without its brand", async () => {
  const manageMembership = {
    buttons: [{ cta: "/update-payment", text: "Change" }],
    defaultPaymentDetails: { idPaymentCard: "c2", paymentMethodCode: "cc_zarnpay" },
  };
  await showScreen(
    VIPManageMembershipScreen,
    {},
    { actions, answers: { touchpoints: { manageMembership } } },
  );
  expect(screen.getByRole("img", { name: I18n.t("card") })).toBeTruthy();
});

test("a member who wants to leave gives a reason, once, also where the answer is lost", async () => {
  // The first page leads on, the second asks for the reason. Its second button has the same cta as
  // the way on from the first page, though no third page follows.
  const cancelMembership = {
    pages: [
      { title: "Sure?", buttons: [{ cta: "/cancel", text: "Go on" }] },
      {
        pageType: "survey",
        title: "Why?",
        stickyButtons: [
          { cta: "/confirm-cancel", text: "Leave" },
          { cta: "/cancel", text: "Further" },
        ],
      },
    ],
  };
  const cancelReasons = [{ reasonCode: "price", text: "Too much" }];
  // The first request to cancel gets no answer, the next one succeeds.
  let tries = 0;
  const { server, store, navigator } = await showScreen(
    VIPCancelMembershipScreen,
    {},
    {
      actions: [...actions, CustomerActions.setOneReferralCode("OMAR60")],
      answers: {
        touchpoints: { cancelMembership },
        "cancel-reasons": { cancelReasons },
        "subscription/cancel": () => (++tries === 1 ? silence : {}),
      },
    },
  );
  // The way on doesn't scroll out of sight.
  const page = screen.getByText("Sure?").closest(scrolling);
  expect(page?.contains(screen.getByRole("button", { name: "Go on" }))).toBe(false);
  await press("Go on");
  await press("Leave");
  // Without a reason chosen, leaving sends nothing to the server.
  expect(tries).toBe(0);
  // Nothing lies behind the last page.
  await press("Further");
  await press("Too much", "radio");
  await press(I18n.t("back"));
  await press("Go on");
  // Going back and forward again forgets the reason, so it has to be chosen a second time.
  expect(screen.getByRole("radio").getAttribute("aria-checked")).toBe("false");
  await press("Too much", "radio");
  await press("Leave");
  // Finds the first of the two requests, so the reason was already in the one whose answer got
  // lost. The comment goes out even when nothing was written.
  expect(server.bodies.at(server.asked.findIndex((path) => path.endsWith("subscription/cancel")))).toEqual({
    reasonCode: "price",
    comment: "",
  });
  // A single press made both requests: the lost one is repeated, and the screen closes once.
  expect([tries, navigator.dismissModal.mock.calls.length]).toEqual([2, 1]);
  // The friend's code that was put into the store at the start is dropped with the membership.
  expect(store.getState().customer.loyalty?.referralCode).toBeFalsy();
  // Two pages were shown four times in all, yet only two events were tracked.
  expect(tracked().filter((name) => name === "zarnone_cancellation_screen")).toHaveLength(2);
});

/**
 * February is marked as not to be displayed, so a month's place in the list and its column can
 * differ.
 */
const month = (monthNr: number, total = 0, mpBreakdown: object[] = []) => ({
  monthNr,
  total,
  shouldDisplay: monthNr !== 2,
  mpBreakdown,
});

test("savings keep the chosen year, and take the month that the server selects", async () => {
  Platform.OS = "ios";
  const first = {
    filters: [2026, 2025],
    selectedYear: 2026,
    selectedMonthIndex: 0,
    monthlyBreakdown: [month(1, 10, [{ mpCode: "food", total: "1,010.00" }]), month(2), month(3, 5)],
  };
  const page = {
    months: ["Jan", "Feb", "Mar"],
    mpInfo: { food: { experience: "food" } },
    savingsText: "Saved [placeholder]",
    noSavingsText: "Nothing",
    savingsPushText: "Order",
  };
  const { server, navigator } = await showScreen(
    VIPSavingsOverviewScreen,
    {},
    { actions, answers: { touchpoints: { savings: page }, savings: first } },
  );
  // Two columns for three months: February is left out, while March keeps its own name and total.
  expect(screen.getAllByRole("radio").map((column) => column.getAttribute("aria-label"))).toEqual([
    "Jan: 10",
    "Mar: 5",
  ]);
  // The food total takes the place of [placeholder], and "1,010.00" from the server is read as
  // 1,010 instead of stopping at the comma.
  expect(document.body.textContent).toMatch(/Saved\s+1,010/);
  await press(/Mar/, "radio");
  // March is the second column but is tracked as month 3, so the event uses `monthNr` and not the
  // position.
  expect(track).toHaveBeenLastCalledWith("zarnone_savings_month_click", { year: 2026, month: 3 });
  // The answer names 2024 although 2025 is about to be picked. Its `selectedMonthIndex` 2 points
  // at the third entry, March.
  server.replies.savings = {
    ...first,
    selectedYear: 2024,
    selectedMonthIndex: 2,
    monthlyBreakdown: [
      month(1),
      month(2),
      month(3, 0, [
        { mpCode: "food", total: 0 },
        { mpCode: "?", total: 1 },
      ]),
    ],
  };
  await press(/2026/);
  // The years are picked in an overlay that isn't mounted; calling its `onSelectValue` stands for
  // the choice.
  const picker = (navigator.showOverlay.mock.lastCall?.[0] ?? {}) as {
    passProps?: { onSelectValue: (year: string, index: number) => void };
  };
  await act(async () => picker.passProps?.onSelectValue("2025", 1));
  // Food has saved nothing in March and gets the button to order. The entry "?" has no counterpart
  // in `mpInfo` and adds no second one.
  expect(screen.getAllByRole("button", { name: "Order" })).toHaveLength(1);
  // The year that the customer picked stays, whatever year the answer names.
  expect(document.body.textContent).toContain("2025");
  // An answer without any months has to end in the error text, not in an empty graph.
  server.replies.savings = {};
  await act(async () => picker.passProps?.onSelectValue("2026", 0));
  expect(document.body.textContent).toContain(I18n.t("common_something_went_wrong"));
});

// Early months leave the first column at the edge. For 5 the edge moves to column 3, which keeps
// some columns before the selected one in view. No column matches 11, so it falls back to 0.
test.each([
  [0, 0],
  [1, 0],
  [2, 0],
  [5, 3],
  [11, 0],
])("month %i has column %i at the edge", (selected, edge) => {
  const shown = Array.from({ length: 8 }, (_, index) => ({ monthNr: index + 1 }));
  expect(firstInView(shown, selected)).toBe(edge);
});

// A dotted path walks into nested records, and a number comes back as text. `constructor.name`
// exists on every plain object by inheritance but must read as empty, so only own properties
// count.
test.each([
  ["count", "3"],
  ["inner.days", "60"],
  ["inner.none", ""],
  ["constructor.name", ""],
  [undefined, ""],
])("a figure at %s reads %s", (path, text) => {
  expect(valueAt({ count: 3, inner: { days: 60 } }, path)).toBe(text);
});

test("a friend's code is kept once the server accepts it, and a wrong one leaves it", async () => {
  // The code is part of the path, so the keys hold it as it looks after encoding.
  const validate = (code: string) => `validate/${code}`;
  const { store, server } = await showScreen(
    VIPReferralsInputOverlayScreen,
    { prefilledReferralCode: "GOOD" },
    {
      actions,
      answers: {
        [validate("GOOD")]: { isValid: true, message: "A present" },
        [validate("A%2FB%20C")]: { isValid: false, message: "Unknown" },
        touchpoints: { referralsOverlay: { title: "Invited?", button: { text: "Done" } } },
      },
    },
  );
  const kept = () => store.getState().customer.loyalty?.referralCode;
  // Nobody has pressed anything yet: a code that the screen opens with is checked by itself.
  expect(kept()).toBe("GOOD");
  await press(I18n.t("edit"));
  const field = screen.getByRole("textbox");
  // Slash and space would change the path if they went out as they are. "A/B C" has to be asked
  // for as "A%2FB%20C".
  fireEvent.change(field, { target: { value: "A/B C" } });
  await press(I18n.t("apply"));
  expect(screen.getByText("Unknown")).toBeTruthy();
  expect(server.asked.at(-1)).toContain(validate("A%2FB%20C"));
  // The refused code isn't stored, and the accepted one from before survives.
  expect(kept()).toBe("GOOD");
  await press(I18n.t("edit"));
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "" } });
  // Emptying the field drops the stored code at once, without a press. There is nothing left to
  // apply, so that button is disabled.
  expect(kept()).toBe("");
  expect(screen.getByRole("button", { name: I18n.t("apply") }).getAttribute("aria-disabled")).toBe("true");
});

test("a code that is changed while the server looks at it isn't taken for the one it accepts", async () => {
  const verdict = later();
  const { store } = await showScreen(
    VIPReferralsInputOverlayScreen,
    {},
    { actions, answers: { touchpoints: { referralsOverlay: {} }, "validate/GOOD": verdict.reply } },
  );
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "GOOD" } });
  await press(I18n.t("apply"));
  // The server is still looking at GOOD when the field already reads GOODY.
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "GOODY" } });
  verdict.answer({ isValid: true, message: "A present" });
  await settle();
  expect(screen.getByRole<HTMLInputElement>("textbox").value).toBe("GOODY");
  // The verdict was about GOOD, so accepting it must neither store a code nor put the old text
  // back into the field.
  expect(store.getState().customer.loyalty?.referralCode).toBeFalsy();
});

test("a member copies the own code, and shares it in a link", async () => {
  const referrals = {
    referralCode: "LAYLA",
    referralCodeCopyText: "Copy",
    referralCodeCopiedText: "Copied",
    buttons: [
      { cta: "/whatsapp", text: "WhatsApp" },
      { cta: "/share", text: "Share" },
      { cta: "/other", text: "Other" },
    ],
  };
  const { phone } = await showScreen(
    VIPReferralsScreen,
    {},
    { actions, answers: { touchpoints: { referrals } } },
  );
  await press("Copy");
  expect(phone.clipboard.setString).toHaveBeenCalledExactlyOnceWith("LAYLA");
  expect(screen.getByText("Copied")).toBeTruthy();
  // The third button has a cta that the screen doesn't know. Pressing it must share nothing, which
  // the exact call counts below confirm.
  for (const name of ["WhatsApp", "Share", "Other"]) await press(name);
  // The link ends in the member's own code. The page brings no text to share, so the message is
  // empty.
  const content = { url: expect.stringMatching(/^https:\/\/.+\/zarn-one\?referral=LAYLA$/), message: "" };
  expect(phone.sharing.openIn).toHaveBeenCalledExactlyOnceWith("whatsapp", content);
  expect(phone.sharing.open).toHaveBeenCalledExactlyOnceWith(content);
});

// An empty record is still truthy, so its mere presence must not be enough to draw a footer.
test("a partner's page with empty records for its buttons has no footer", async () => {
  const offers = { claimCodeButton: {}, partnerButton: {} };
  const answers = { touchpoints: { offers } };
  const { container } = await showScreen(VIPOffersScreen, { campaignCode: "a" }, { actions, answers });
  expect(container.querySelectorAll(scrolling)).toHaveLength(1);
});

test("a partner is reached with a copied code, and only on the web", async () => {
  const open = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined as never);
  // This link has a scheme that doesn't belong to the web, so it must never get as far as openURL.
  const offers = {
    claimCodeButton: { text: "Claim" },
    partnerButton: { text: "Go", link: "javascript:alert(1)" },
    codeCopyText: "Copy",
  };
  const { server } = await showScreen(
    VIPOffersScreen,
    { campaignCode: "a b" },
    { actions, answers: { touchpoints: { offers }, claim: new Refused("Members only") } },
  );
  await press("Claim");
  // The server's own reason for refusing is what the alert tells.
  expect(alert.mock.lastCall?.[1]).toBe("Members only");
  // The same button can be pressed again after a refusal, and this time a voucher code comes back.
  server.replies.claim = { exclusiveVoucherCode: "V1" };
  await press("Claim");
  // In the body the campaign's code goes out as it is, with its space, not encoded as in a path.
  expect(server.bodies.at(-1)).toEqual({ campaignCode: "a b" });
  // The code hasn't been copied yet, so this press leads nowhere and isn't tracked as a visit to
  // the partner.
  await press("Go");
  expect(tracked()).not.toContain("zarnone_goto_partner");
  await press("Copy");
  // With the code copied the link is looked at, and turned down for its scheme: an alert with the
  // general error comes instead of the partner's page.
  await press("Go");
  expect(open).not.toHaveBeenCalled();
  expect(alert.mock.lastCall?.[1]).toBe(I18n.t("common_something_went_wrong"));
});
