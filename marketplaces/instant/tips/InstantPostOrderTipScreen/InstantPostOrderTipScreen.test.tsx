/*
 * Runs the tip sheet against a fake server, phone and navigator, with fake timers that stand in
 * for the waits of typing and polling. Most cases open the sheet, change what the server answers
 * while it runs, and then count the requests that were sent. The main rule they guard is that a
 * tip is confirmed and paid once at most, also when answers are lost.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { later, Refused, type Reply, silence } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { InstantRiderData } from "../../tracking/InstantOrderTrackingData";
import type { InstantPostOrderTip } from "../InstantPostOrderTip";
import { InstantPostOrderTipScreen } from "./InstantPostOrderTipScreen";

/**
 * Alerts are only recorded here. No button of theirs is pressed unless a test does it through
 * answerAlert.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);

beforeEach(() => {
  vi.useFakeTimers();
  alert.mockClear();
});
// The selected marketplace is a static field and outlives a test, so it is put back along with the
// real clock.
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * A tip that a saved card can pay at once: no code is required, and c1 is also in the list of
 * cards that open answers with.
 */
const card: InstantPostOrderTip = {
  paymentMethodCode: "cc_zarnpay",
  paymentToken: "c1",
  creditCardMask: "4242",
  creditCardType: "VISA",
  walletAmount: 0,
  minTip: 1,
  maxTip: 100,
};
/**
 * The details are spread in last, so they win over any that the rider argument brings. The status
 * is "new" unless the rider says otherwise.
 */
const orderWith = (tip: InstantPostOrderTip, rider: InstantRiderData = {}) => ({
  rider: { title: "Omar", tipStatus: "new", ...rider, postOrderTipDetails: tip },
});
/**
 * The three stages that a tracked order goes through here. Only the pending one carries a payment
 * token, as only there is something left to pay.
 */
const pending = orderWith({ ...card, tipAmount: 5, paymentIntentToken: "s3cret" }, { tipStatus: "pending" });
const done = orderWith({ ...card, tipAmount: 5 }, { tipStatus: "done", tipStatusMsg: "Thank you" });
const failed = orderWith({ ...card, tipAmount: 5 }, { tipStatus: "failed", tipStatusMsg: "Refused" });

/**
 * Answers given by a test replace the defaults of the same key as a whole and aren't merged: an
 * empty config has neither a balance nor payment methods. The default reply to "set-payment" says
 * 5, whatever amount was sent.
 */
async function open(
  answers: Record<string, Reply> = {},
  tip: InstantPostOrderTip = card,
  phone = fakePlatform(),
) {
  const parentNavigator = fakeNavigator();
  const onUpdate = vi.fn();
  const shown = await showScreen(
    InstantPostOrderTipScreen,
    {
      orderNr: "Q1",
      isTracking: true,
      selectedDriverTipOption: { amount: 5 },
      postOrderTipDetails: tip,
      title: "Thank your rider",
      onPostOrderTipScreenUpdated: onUpdate,
      parentNavigator,
    },
    {
      marketplace: "zarninstant",
      phone,
      answers: {
        "mp-payment-public/config": {
          zarn_credits_balance: 0,
          available_payment_methods: ["cc_zarnpay", "apple_pay"],
        },
        "customer/paymentcards": { data: [{ id: "c1", ccMasked: "4242", ccType: "VISA" }] },
        "set-payment": orderWith({ ...tip, tipAmount: 5 }),
        "confirm-tip": {},
        ...answers,
      },
      actions: [CustomerActions.signInSuccess({ id: "C1" })],
    },
  );
  // Lets the payment data load and the first choice be written before the test goes on.
  await settle(50);
  const { server } = shown;
  // Bodies and addresses are recorded in the same order, so a body is matched to its request by
  // index.
  const bodies = (end: string) => server.bodies.filter((_, index) => server.asked[index]?.endsWith(end));
  const count = (end: string) => bodies(end).length;
  const isClosed = () => shown.navigator.dismissOverlay.mock.calls.length > 0;
  return { ...shown, parentNavigator, onUpdate, bodies, count, isClosed };
}
/**
 * The amount is part of the button's name, so only its beginning is matched.
 */
const button = () => screen.getByRole("button", { name: /^Tip/ });
const type = (text: string) => fireEvent.change(screen.getByLabelText("Amount"), { target: { value: text } });
const answerAlert = async (text: string) => {
  alert.mock.lastCall?.[2]?.find((one) => one.text === text)?.onPress?.();
  await settle(50);
};

// Opening with an option of 5 writes 5 without a press.
test("what was pressed is written to the order at once, and a typed amount once it stands", async () => {
  const { bodies } = await open();
  expect(bodies("set-payment")).toEqual([
    {
      orderNr: "Q1",
      paymentMethodCode: "cc_zarnpay",
      paymentToken: "c1",
      creditCardMask: "4242",
      walletAmount: 0,
      tipAmount: 5,
      isTracking: true,
    },
  ]);
  // The 7 is replaced after 300 ms, before it is sent. The 75, typed in Arabic digits, stands for
  // 600 ms and is written as a number. The 750 is over the maximum of 100 and isn't sent, which
  // leaves 5 and 75.
  type("7");
  await settle(300);
  type("٧٥");
  expect(button().getAttribute("aria-disabled")).toBe("true");
  await settle(600);
  type("750");
  await settle(600);
  expect(screen.getByText("Please choose between 1 and 100.")).toBeDefined();
  expect(bodies("set-payment").map((body) => (body as { tipAmount: number }).tipAmount)).toEqual([5, 75]);
});

// The button is pressed twice too early: before the typed 50 is written, and while the answer to
// that write is still out. Neither press may confirm, as the order might still hold 5.
test("another amount than the one that is shown is never confirmed", async () => {
  const slow = later();
  const { count, server } = await open();
  server.replies["set-payment"] = slow.reply;
  type("50");
  fireEvent.click(button());
  await settle(600);
  fireEvent.click(button());
  await settle(50);
  expect(count("confirm-tip")).toBe(0);
  // Only with this answer does the order hold the 50 that the field shows, and the next press
  // confirms exactly that.
  slow.answer(orderWith({ ...card, tipAmount: 50 }));
  await settle(50);
  await press(/^Tip/);
  expect(server.bodies).toContainEqual({ orderNr: "Q1", tipAmount: 50 });
});

// The minimum of 6 applies to typed amounts only, so the offered 5 passes. The server's "5.00" has
// to be read as a number, or the order would seem to hold another amount than the one chosen.
test("an amount on offer can be given also where customers couldn't type it, and is counted also as a text", async () => {
  const tip = { ...card, minTip: 6 };
  const { count } = await open({ "set-payment": orderWith({ ...tip, tipAmount: "5.00" as never }) }, tip);
  expect(screen.queryByText(/Please choose between/)).toBeNull();
  await press(/^Tip/);
  expect(count("confirm-tip")).toBe(1);
});

// The sheet is opened without payment configs of the order, so the list is built from the methods
// that the payment config allows.
test("where the order doesn't say how its tip can be paid, the customer's cards are offered", async () => {
  const { navigator } = await open();
  await press("Change");
  const options = [{ code: "cc_zarnpay", isActive: true }, { code: "apple_pay" }];
  expect(navigator.showOverlay.mock.lastCall).toMatchObject([
    {
      passProps: {
        paymentMethodDetails: {
          paymentMethodConfigs: [{ paymentOptions: options }],
          activePaymentMethodCodes: ["cc_zarnpay", "apple_pay"],
        },
      },
    },
  ]);
});

// Without an answer the sheet can't know what the order holds, so the retry button takes the place
// of the one that pays. The retry itself confirms nothing.
test("a choice whose answers are lost is sent again before anything is paid", async () => {
  const { count, server } = await open({ "set-payment": silence });
  expect(screen.queryByRole("button", { name: /^Tip/ })).toBeNull();
  server.replies["set-payment"] = orderWith({ ...card, tipAmount: 5 });
  await press("Try again");
  await settle(50);
  expect(button().getAttribute("aria-disabled")).toBeNull();
  expect(count("confirm-tip")).toBe(0);
});

// Each row has the tip that the order came with, the payment config, and what the first write must
// contain. Credits of 4 can't cover 5, so all 4 are used and the card pays the rest. Credits of 9
// could pay alone, so the card is kept and no credits are mixed in.
test.each<[string, InstantPostOrderTip, object, object]>([
  ["a card that is gone", { ...card, paymentToken: "c0" }, {}, { paymentMethodCode: "", tipAmount: 5 }],
  [
    "a method that is gone",
    { ...card, paymentToken: "", paymentMethodCode: "cod" },
    { available_payment_methods: ["cc_zarnpay"] },
    { paymentMethodCode: "" },
  ],
  [
    "credits that have grown",
    { ...card, walletAmount: 2 },
    { zarn_credits_balance: 4 },
    { paymentMethodCode: "cc_zarnpay", walletAmount: 4 },
  ],
  [
    "credits that could pay it alone",
    { ...card, walletAmount: 2 },
    { zarn_credits_balance: 9 },
    { paymentMethodCode: "cc_zarnpay", walletAmount: 0 },
  ],
])("%s: the sheet begins with what can pay", async (_, tip, config, expected) => {
  const { bodies } = await open({ "mp-payment-public/config": config, "set-payment": orderWith(tip) }, tip);
  expect(bodies("set-payment")[0]).toMatchObject(expected);
});

// The token and the card's id may be a number on one side and a text on the other. They must still
// match, and the text is what gets written.
test.each([
  ["7", 7],
  [7, "7"],
])("the card %j pays where the customer's list calls it %j", async (paymentToken, id) => {
  const tip = { ...card, paymentToken: paymentToken as string };
  const { bodies } = await open({ "customer/paymentcards": { data: [{ id, ccMasked: "4242" }] } }, tip);
  expect(bodies("set-payment")).toMatchObject([{ paymentMethodCode: "cc_zarnpay", paymentToken: "7" }]);
});

// Two presses in a row must end in one confirmation and one payment. The sheet closes only after
// the tracked order says that the tip is done.
test("a tip is paid once, and the order's page shows it", async () => {
  const { server, count, onUpdate, isClosed, bodies } = await open({
    "order/track": pending,
    "paymentintent/complete": { status: "payment_pending" },
    "paymentintent/status": { status: "payment_confirmed" },
  });
  fireEvent.click(button());
  fireEvent.click(button());
  await settle(50);
  // The client secret is the payment token of the pending order, so the order has to be fetched
  // after the confirmation and before the payment.
  expect(bodies("complete")).toEqual([
    { paymentMethodCode: "cc_zarnpay", idCustomerToken: "c1", clientSecret: "s3cret" },
  ]);
  server.replies["order/track"] = done;
  await settle(5000);
  expect([count("confirm-tip"), count("complete")]).toEqual([1, 1]);
  expect(onUpdate).toHaveBeenLastCalledWith(done);
  expect(isClosed()).toBe(true);
  expect(alert).not.toHaveBeenCalled();
});

// A failed payment is an end as well: the sheet closes and the page gets the order, but the alert
// shows the rider's status message as the reason.
test("a payment that failed shows with the order, and isn't called paid", async () => {
  const { server, onUpdate, isClosed } = await open({
    "order/track": pending,
    "paymentintent/complete": { status: "payment_failed" },
  });
  await press(/^Tip/);
  server.replies["order/track"] = failed;
  await settle(5000);
  expect(onUpdate).toHaveBeenLastCalledWith(failed);
  expect(isClosed()).toBe(true);
  expect(alert).toHaveBeenCalledExactlyOnceWith("Your tip wasn't paid", "Refused", expect.anything());
});

// A confirmation without an answer may still have arrived, so sending it again could charge twice.
// The order is polled instead, and the sheet stays open with a note until the order shows the tip.
test("a lost confirmation is looked for, and not sent again", async () => {
  const { server, count, isClosed } = await open({
    "confirm-tip": silence,
    "order/track": orderWith({ ...card, tipAmount: 5 }),
  });
  await press(/^Tip/);
  await settle(10_000);
  expect(screen.getByText(/checking whether your tip has arrived/)).toBeDefined();
  expect(isClosed()).toBe(false);
  server.replies["order/track"] = done;
  await settle(5000);
  expect(count("confirm-tip")).toBe(1);
  expect(isClosed()).toBe(true);
});

// Both openings share one phone, so the second one can know of the tip that the first left
// unsettled. It sends no confirmation of its own, tells the customer and closes.
test("who tips again while the last tip is being looked for is told so, and tips once", async () => {
  const phone = fakePlatform();
  const lost = { "confirm-tip": silence, "order/track": orderWith({ ...card, tipAmount: 5 }) };
  const { unmount } = await open(lost, card, phone);
  await press(/^Tip/);
  await settle(10_000);
  unmount();
  const { count, isClosed } = await open(lost, card, phone);
  await press(/^Tip/);
  await settle(1000);
  expect(alert).toHaveBeenCalledExactlyOnceWith(
    "Your tip isn't confirmed yet",
    expect.anything(),
    expect.anything(),
  );
  expect([count("confirm-tip"), isClosed()]).toEqual([0, true]);
});

// As with the confirmation, a lost answer isn't a failure: the status is asked for, and the
// payment is sent just once.
test("the answer to the payment is lost: the payment is asked about, and never sent again", async () => {
  const { server, count, isClosed } = await open({
    "order/track": pending,
    "paymentintent/complete": silence,
    "paymentintent/status": { status: "payment_captured" },
  });
  await press(/^Tip/);
  server.replies["order/track"] = done;
  await settle(5000);
  expect([count("complete"), isClosed()]).toEqual([1, true]);
});

// A refusal is a clear answer, unlike silence. Nothing was paid, so the customer sees the reason
// and may press again.
test("a refused confirmation leaves the sheet open", async () => {
  const { isClosed } = await open({ "confirm-tip": new Refused("Too late", 409) });
  await press(/^Tip/);
  await settle(50);
  expect(alert).toHaveBeenCalledExactlyOnceWith("Sorry", "Too late");
  expect(isClosed()).toBe(false);
  expect(button().getAttribute("aria-disabled")).toBeNull();
});

// The sheet closes first, so the bank's page has to open from the navigator of the page beneath.
test("the bank's page opens over the order's, and what it comes to is asked for", async () => {
  const { server, parentNavigator, isClosed, onUpdate, count } = await open({
    "order/track": pending,
    "paymentintent/complete": { status: "payment_ready_to_redirect", redirect_url: "https://bank.example/1" },
  });
  await press(/^Tip/);
  await settle(1000);
  expect(isClosed()).toBe(true);
  const [page] = (parentNavigator.showModal.mock.lastCall ?? []) as [
    { passProps: { uri: string; onCancel: () => void } },
  ];
  expect(page.passProps.uri).toBe("https://bank.example/1");
  // Closing the bank's page doesn't mean that the tip wasn't paid. The order is asked, and here it
  // says done.
  server.replies["order/track"] = done;
  await act(async () => page.passProps.onCancel());
  await settle(10_000);
  expect(onUpdate).toHaveBeenLastCalledWith(done);
  expect(count("complete")).toBe(1);
});

// 130 seconds goes just past the limit. The alert's button only looks at the order again, so the
// counts of confirmations and payments stay at one.
test("after two minutes without an end it is called open, and can be asked about again", async () => {
  const { server, count, onUpdate } = await open({
    "order/track": pending,
    "paymentintent/complete": { status: "payment_confirmed" },
  });
  await press(/^Tip/);
  await settle(130_000);
  expect(alert).toHaveBeenCalledWith("Your tip isn't confirmed yet", expect.anything(), expect.anything());
  server.replies["order/track"] = done;
  await answerAlert("Check again");
  expect(onUpdate).toHaveBeenLastCalledWith(done);
  expect([count("confirm-tip"), count("complete")]).toEqual([1, 1]);
});
