/*
 * Runs the three result screens against a fake server and a fake clock, and checks what the
 * customer sees, what the server is asked and what analytics is told. `open` mounts a screen for a
 * signed-in customer, and `settle` moves the clock on, so its numbers follow the intervals and
 * limits of the code under test. Where an answer is a function over a variable, the test changes
 * that variable midway to let an order or a payment move on.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { MoneyRequestCreditsSuccessScreen } from "./MoneyRequestCreditsSuccessScreen";
import { MoneySendCreditsSuccessScreen } from "./MoneySendCreditsSuccessScreen";
import { MoneyTopupCreditsSuccessScreen } from "./MoneyTopupCreditsSuccessScreen";

// The clock has to be faked before a screen is mounted, or the timers it starts would run in real
// time.
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  // Otherwise the spy on `track` would carry its calls into the next test that counts them.
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const cardDetails = { paymentMethodCode: "cc_zarnpay", idCustomerToken: "C1", cvv: "123" };
/**
 * Kept outside the tests and not reset, so the numbers run on from one test to the next.
 */
let payments = 0;
/** Every payment has a secret of its own. */
const newSecret = () => `secret-${++payments}`;

/**
 * The test's own `answers` are spread last and can replace the default config, whose invitation
 * the send screen shows. The email given here is the one expected on the receipt.
 */
const open = (Screen: typeof MoneySendCreditsSuccessScreen, props: object, answers: Record<string, Reply>) =>
  showScreen(Screen, props, {
    answers: { "transfer/config": { invitation: { title: "Invited", description: "Soon" } }, ...answers },
    marketplace: "money",
    actions: [CustomerActions.signInSuccess({ id: 1, email: "layla@mail.example" })],
  });
/**
 * Matches the end of a call, so whatever stands before the path doesn't matter.
 */
const count = (asked: readonly string[], end: string) => asked.filter((call) => call.endsWith(end)).length;

test("a transfer that has arrived shows its receipt, and has the balance asked for anew", async () => {
  const track = vi.spyOn(AnalyticsZAT, "track");
  const order = { status: "SUCCESS", transferCode: "TR1", contact: "+971555550178", amount: 50 };
  const { server, navigator, store } = await open(
    MoneySendCreditsSuccessScreen,
    { transferCode: "TR1" },
    { "transfer/status": order },
  );
  // Two seconds outlast the 1500 ms after which an invitation would explain itself, so the check
  // below that no overlay was opened means something.
  await settle(2000);
  for (const text of [/^You sent credits to/, "TR1", "layla@mail.example", /50\.00/]) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  // Compares the whole list, so a success that was reported twice would fail here.
  expect(track.mock.calls.filter(([name]) => name === "page_success")).toEqual([
    ["page_success", { type: "send" }],
  ]);
  expect(count(server.asked, "transfer/config")).toBe(1);
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  // Without an email the sender's row has to fall back on the phone number, which is shown with
  // spaces instead of hyphens.
  const byPhone = { id: 1, email: "", primaryPhoneNumber: "+971-55-5550123" };
  act(() => void store.dispatch(CustomerActions.signInSuccess(byPhone)));
  expect(screen.getByText(/\+971 55 5550123/)).toBeTruthy();
  await press("BACK TO HOME");
  expect(navigator.popToRoot).toHaveBeenCalled();
  expect(navigator.switchToTab).toHaveBeenCalledWith(0);
});

test("a card is charged once, its answer lost or not, and the transfer then waited for", async () => {
  const clientSecret = newSecret();
  // Both variables are read anew at each question, so the assignments below take effect with the
  // next answer.
  let status = "TOPUP_PENDING";
  let intent: Reply = { status: "payment_pending" };
  const { server } = await open(
    MoneySendCreditsSuccessScreen,
    { transferCode: "TR2", clientSecret, cardDetails, isUnregisteredUser: true },
    {
      "transfer/status": () => ({ status, transferCode: "TR2" }),
      "paymentintent/complete": silence,
      "paymentintent/status": () => intent,
    },
  );
  await settle(2000);
  intent = { status: "subscription_confirmed" };
  await settle(4000);
  // The charge is left without an answer, so the payment's status is the only way to learn that it
  // went through. One call after six seconds shows that the silence didn't lead to a second
  // charge.
  expect(count(server.asked, "paymentintent/complete")).toBe(1);
  expect(server.bodies[server.asked.findIndex((call) => call.endsWith("complete"))]).toEqual({
    clientSecret,
    ...cardDetails,
  });
  // The payment is confirmed by now, but the transfer is still at TOPUP_PENDING: a card that has
  // paid isn't yet a success.
  expect(screen.getByText("One moment")).toBeTruthy();
  status = "SUCCESS";
  await settle(2000);
  expect(screen.getByText("Success!")).toBeTruthy();
  // A screen reader says this much by itself.
  expect(screen.getAllByRole("status").map(({ textContent }) => textContent)).toEqual(["Success"]);
});

test("a payment that was sent off before is gone on with at the bank, and not sent again", async () => {
  const answers = {
    "topup/status": { status: "PENDING" },
    "paymentintent/status": { status: "payment_ready_to_redirect", redirect_url: "https://bank.example" },
  };
  // There are no `cardDetails` among the props, which is what makes this a payment to go on with
  // instead of one to send.
  const { server, navigator } = await open(
    MoneyTopupCreditsSuccessScreen,
    { clientSecret: newSecret(), topupCode: "TP0" },
    answers,
  );
  await settle(500);
  // Arrays have to match in length here too, so this also says that the bank's page was opened
  // only once.
  expect(navigator.showModal.mock.calls).toMatchObject([[{ passProps: { uri: "https://bank.example" } }]]);
  expect(count(server.asked, "paymentintent/complete")).toBe(0);
});

// The number says how often the note on the balance is expected. With FAILED the top-up had worked
// and only the transfer didn't, so there is one; with TOPUP_FAILED there is none.
test.each([
  ["FAILED", 1],
  ["TOPUP_FAILED", 0],
])(
  "where a card has paid and the transfer is %s, the customer learns where the credits are",
  async (last, notes) => {
    let status = "TOPUP_PENDING";
    await open(
      MoneySendCreditsSuccessScreen,
      { transferCode: "TR4", clientSecret: newSecret(), cardDetails },
      {
        "transfer/status": () => ({ status, transferCode: "TR4" }),
        "paymentintent/complete": () => {
          // The status turns only when the charge comes in, so the transfer can't be seen to fail
          // before the card was used.
          status = last;
          return { status: "payment_confirmed" };
        },
      },
    );
    await settle(2000);
    expect(screen.getByRole("heading").textContent).toBe("Failed");
    expect(screen.queryAllByText(/is in your balance now/)).toHaveLength(notes);
  },
);

test("an invitation is explained a moment after its receipt", async () => {
  const { navigator } = await open(
    MoneySendCreditsSuccessScreen,
    { transferCode: "TR3", isUnregisteredUser: true },
    { "transfer/status": { status: "SUCCESS" } },
  );
  // 1400 and 100 add up to exactly the 1500 ms of the screen, so a change of that constant has to
  // be made here as well.
  await settle(1400);
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  await settle(100);
  expect(navigator.showOverlay).toHaveBeenCalledWith({ screen: "zarn.MoneyUnregisteredTransactionInfo" });
});

// The second status stands for one the code doesn't know, and is to be treated like a pending
// payment.
test.each(["payment_pending", "payment_of_tomorrow"])(
  "a top-up whose payment stays %s is asked about eleven times, and then left to its history",
  async (status) => {
    const { server } = await open(
      MoneyTopupCreditsSuccessScreen,
      { topupCode: "TP1", clientSecret: newSecret(), cardDetails },
      {
        "topup/status": { status: "PENDING" },
        "paymentintent/complete": { status },
        "paymentintent/status": { status },
      },
    );
    // The screen still waits at 21.9 seconds and has given up at 22.1, which fits eleven rounds of
    // two seconds. The further minute shows that the asking has really ended.
    await settle(21_900);
    expect(screen.getByText("One moment")).toBeTruthy();
    await settle(200);
    expect(count(server.asked, "paymentintent/status")).toBe(11);
    expect(screen.getByText(/^Transaction is taking longer than usual.*TP1/)).toBeTruthy();
    await settle(60_000);
    expect(count(server.asked, "paymentintent/status")).toBe(11);
  },
);

// Three ways to fail: the payment is rejected while the order is still pending, the charge itself
// is refused, or the order has expired, whatever the payment says.
test.each([
  ["the bank refuses", { status: "PENDING" }, { status: "payment_rejected" }],
  ["the server takes no payment", { status: "PENDING" }, new Refused("Wrong code")],
  ["the top-up is off", { status: "TOPUP_EXPIRED" }, {}],
])("a top-up fails where %s", async (_, topUp, intent) => {
  await open(
    MoneyTopupCreditsSuccessScreen,
    { topupCode: "TP2", clientSecret: newSecret(), cardDetails },
    { "topup/status": topUp, "paymentintent/complete": intent },
  );
  // So short a time shows that a failure is seen with the first answers, not after more rounds of
  // asking.
  await settle(100);
  expect(screen.getByRole("heading").textContent).toBe("Failed");
  expect(screen.getByText(/TP2/)).toBeTruthy();
});

test("nobody looks at a loader for longer than two minutes", async () => {
  // A promise that stays open, so the limit on waiting is the only thing that can end the loader.
  const never = () => new Promise(() => undefined);
  const { navigator } = await open(
    MoneyTopupCreditsSuccessScreen,
    { topupCode: "TP3", clientSecret: newSecret(), cardDetails },
    { "topup/status": never },
  );
  // Only time in view counts towards the two minutes: 60 seconds here and 59 after the return make
  // 119, and the 100 seconds under the bank's page are left out. One more second reaches 120.
  await settle(60_000);
  // The bank's page covers it for a while.
  navigator.disappear();
  await settle(100_000);
  navigator.appear();
  await settle(59_000);
  expect(screen.getByText("One moment")).toBeTruthy();
  await settle(1000);
  expect(screen.getByText("Pending")).toBeTruthy();
});

test("a request is told each time that its result is seen", async () => {
  const track = vi.spyOn(AnalyticsZAT, "track");
  const data = { transferRequestCode: "RQ1", transferCode: "TR9", contact: "f@mail.example", amount: 20 };
  const { navigator } = await open(MoneyRequestCreditsSuccessScreen, { data }, {});
  navigator.disappear();
  navigator.appear();
  const event = { type: "request", transactionId: "TR9", topupId: null, referenceNumber: "RQ1" };
  // Opening the screen is its first appearance and the return its second, hence two equal events
  // from a single mounting.
  const told = track.mock.calls.filter(([name]) => name === "page_success");
  expect(told).toEqual([
    ["page_success", event],
    ["page_success", event],
  ]);
  await press("REQUEST AGAIN");
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.MoneyContactsScreen",
    passProps: { intent: "REQUEST" },
  });
});
