/*
 * Drives the top-up screen against a fake server and counts what it asks: how often a top-up is
 * created, how often its status is read, and whether success is reported. `open` mounts the screen
 * with canned answers and `pay` gives the code and presses the button. The tests then follow the
 * ways a payment can go on from there: confirmed, pending, refused, sent to the bank, lost without
 * an answer, or stopped by a sign-in. Time is faked, so that waits of seconds or minutes pass by
 * `settle`.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { SettingsActions } from "../../marketplace/settings";
import { appStore } from "../../store/appStore";
import { screens } from "../screens";
import { WalletTopUpActions } from "../WalletTopUpActions";
import { WalletTopUpScreen } from "./WalletTopUpScreen";

// With `shouldAdvanceTime` the fake clock also moves along with the real one, so a wait that no
// test steps through by hand still ends.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => void vi.useRealTimers());

/**
 * The default card is the one that the first test expects as `paymentId` "1"; the other is there
 * to be found by its digits.
 */
const cards = [
  { id: "1", ccType: "VISA", ccMasked: "**** 4242", isDefault: true },
  { id: "2", ccType: "JCB", ccMasked: "**** 1111" },
];
const topupNr = "T1";
const confirmed = { status: "confirmed" };
/**
 * Both the status and the page are needed: `standingOf` sends nobody to the bank without a
 * `redirect_url`.
 */
const toBank = { status: "auth_required", topupNr, redirect_url: "https://bank.example" };

/**
 * The screen is loaded through its entry in `screens`, so the wrappers of that entry are tested
 * with it. `create` answers the creation of a top-up, and `statuses` answer the questions about T1
 * one after the other. The largest amount comes as the text "1,000.00", so the tests of the limits
 * also cover reading it.
 */
async function open(create: Reply, ...statuses: Reply[]) {
  const onTopUpSuccess = vi.fn();
  const Screen = (await screens.WalletTopUpScreen?.load())?.default as typeof WalletTopUpScreen;
  const view = await showScreen(
    Screen,
    { onTopUpSuccess },
    {
      answers: {
        "get-topup-amounts": { amounts: [50, 100], minAmount: 10, maxAmount: "1,000.00" },
        paymentcards: { data: cards },
        "topup/create": create,
        "/credit": { data: { transactions: [] } },
        "update-status/T1": () => {
          // The last status is never shifted off, so it answers however often the screen asks
          // again.
          const status = statuses.length > 1 ? statuses.shift() : statuses[0];
          // A function is called anew for each question, which lets a test change the server at
          // that very moment.
          return typeof status === "function" ? status() : status;
        },
      },
      actions: [
        SettingsActions.getSettingsSuccess({ country: { currency_code: "AED" } }),
        CustomerActions.signInSuccess({ id: 1 }),
      ],
    },
  );
  await settle(500);
  // Paths are told apart by their ends: "create" counts new top-ups and "T1" the questions about
  // that one.
  const count = (end: string) => view.server.asked.filter((path) => path.endsWith(end)).length;
  return { ...view, onTopUpSuccess, count };
}
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const confirm = () => screen.getByRole("button", { name: "Add the credits" });
/**
 * The button is pressed twice with no wait between, so every count of "create" after this also
 * shows that the second press started nothing.
 */
async function pay() {
  type("Security code", "123");
  fireEvent.click(confirm());
  fireEvent.click(confirm());
  await settle(500);
}

// The creation answers "pending", the first question a second later "pending" again, and the next
// one "confirmed". The 2.5 seconds waited hold both questions, hence one creation and two
// questions.
test("two presses charge the chosen amount once, and a pending payment is asked about each second", async () => {
  const pending = { status: "payment_pending" };
  const { server, navigator, onTopUpSuccess, count } = await open(
    { ...pending, topupNr },
    pending,
    confirmed,
  );
  await press("100", "radio");
  await pay();
  await settle(2000);
  expect([count("create"), count("T1")]).toEqual([1, 2]);
  expect(server.bodies).toContainEqual({
    requestedAmount: 100,
    paymentId: "1",
    paymentMethodCode: "cc_zarnpay",
    currencyCode: "AED",
    cvv: "123",
  });
  // Success is reported once and the screen closes once, although the button was pressed twice.
  expect([navigator.dismissModal, onTopUpSuccess].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

// Both visits share one store. The old one goes after the new one has loaded, so clearing the
// amounts on unmounting would leave the new one empty.
test("a screen that is still closing takes nothing from the next one", async () => {
  const { rerender, navigator } = await open(confirmed);
  const visit = (key: string) => <WalletTopUpScreen key={key} componentId={key} navigator={navigator} />;
  // The keys keep "next" mounted across the second render, so only "closing" runs its cleanup.
  rerender([visit("closing"), visit("next")]);
  await settle(500);
  rerender([visit("next")]);
  await settle(500);
  expect(screen.getByRole("radio", { name: /50/ })).toBeTruthy();
});

test("while an own amount isn't right nothing is paid, not even what was chosen before", async () => {
  const { server } = await open(confirmed);
  type("Security code", "123");
  const isDisabled = () => confirm().getAttribute("aria-disabled") === "true";
  // With limits of 10 and 1000: empty, too little, no number, a comma that the check doesn't take,
  // one too much, and at last 75 in Arabic digits, which is right.
  const isBarred = ["", "9", "abc", "1,000", "1001", "٧٥"].map((amount) => {
    // Setting a field to the text it already holds fires no change, so the empty case types "1"
    // first.
    type("Another amount", amount || "1");
    type("Another amount", amount);
    return isDisabled();
  });
  expect(isBarred).toEqual([true, true, true, true, true, false]);
  // The keypad takes "75" to "7" and back to "75", so the amount paid has passed through both ways
  // of typing.
  await press("Delete");
  await press("5");
  await pay();
  expect(server.bodies).toContainEqual(expect.objectContaining({ requestedAmount: 75 }));
});

// Each of these answers ends the top-up, so the next press creates a new one: two payments make
// two creations and no success. The status "error" brings no words and falls back on the general
// ones.
test.each<[string, Reply, string]>([
  [
    "payment_failed",
    { status: "payment_failed", topupNr, error: "Your bank says no." },
    "Your bank says no.",
  ],
  ["an error without words", { status: "error" }, "Something went wrong. Please try again."],
  ["a refusal", new Refused("Too much."), "Too much."],
])("%s leaves the screen ready for another try", async (_, answer, message) => {
  const { onTopUpSuccess, count } = await open(answer);
  await pay();
  expect(screen.getByRole("alert").textContent).toContain(message);
  await pay();
  expect([count("create"), onTopUpSuccess.mock.calls.length]).toEqual([2, 0]);
});

test("the bank's page comes back to this screen, which then asks how it went", async () => {
  const { navigator, onTopUpSuccess, count } = await open(toBank, confirmed);
  await pay();
  // The fake navigator only records the modal, so the test takes the page's handlers from its
  // `passProps` and calls them as the page would.
  const [request] = navigator.showModal.mock.calls[0] ?? [];
  const { onMessage } = (request as { passProps: Record<string, (...args: unknown[]) => void> }).passProps;
  const page = { dismissModal: vi.fn(async () => undefined) };
  // The page is closed through the navigator handed over with the message, not through that of the
  // top-up screen.
  await act(async () => onMessage?.({ nativeEvent: { data: "zarn_app_webview_close" } }, page));
  await settle(500);
  expect(page.dismissModal).toHaveBeenCalledOnce();
  expect([count("create"), count("T1"), onTopUpSuccess.mock.calls.length]).toEqual([1, 1, 1]);
});

// Only the first payment and the one after giving up create a top-up. Opening the page again, or
// "Pay now" at a later press, goes on with T1, so the pages shown go from 1 to 2 to 3 while the
// creations stay at 1.
test("who closes the bank's page may ask once more, go on with that payment later, or give it up", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const { navigator, onTopUpSuccess, count } = await open(toBank, toBank);
  // Closes the newest bank page and then answers the alert by the position of its button: 1 opens
  // the page again, 0 leaves the payment for later.
  const leave = async (answer: 0 | 1) => {
    const [request] = navigator.showModal.mock.calls.at(-1) ?? [];
    const { onCancel } = (request as { passProps: Record<string, () => void> }).passProps;
    await act(async () => onCancel?.());
    await settle(500);
    await act(async () => alert.mock.calls.at(-1)?.[2]?.[answer]?.onPress?.());
    await settle(500);
  };
  await pay();
  await leave(1);
  expect([count("create"), navigator.showModal.mock.calls.length]).toEqual([1, 2]);
  await leave(0);
  await pay();
  // This alert comes from pressing pay while T1 is still open, and its buttons are picked by their
  // words.
  const choose = async (text: string) => {
    const button = alert.mock.calls.at(-1)?.[2]?.find((one) => one.text === text);
    await act(async () => button?.onPress?.());
    await settle(500);
  };
  await choose("Pay now");
  expect([count("create"), navigator.showModal.mock.calls.length]).toEqual([1, 3]);
  await leave(0);
  await pay();
  await choose("Give it up");
  // Giving up creates nothing by itself; it takes another press to start the second top-up.
  expect(count("create")).toBe(1);
  await pay();
  await leave(0);
  expect([count("create"), onTopUpSuccess.mock.calls.length]).toEqual([2, 0]);
});

// The server may offer an amount as a text while the credits carry a number, and 50 has to match
// either way.
test.each([50, "50"])(
  "a lost answer is looked for among the credits before anybody pays again: %j",
  async (amount) => {
    vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
    // The credits turn up only when the creation is asked for, as they would where the server did
    // its work but the answer got lost.
    const { server, onTopUpSuccess, count } = await open(() => {
      server.replies["/credit"] = {
        data: { transactions: [{ amounts: 50, occurredAt: "2026-12-24T01:00" }] },
      };
      return silence;
    });
    server.replies["get-topup-amounts"] = { amounts: [amount] };
    // The screen has already loaded the amounts that `open` gave, so they are loaded again to
    // bring in the replaced ones.
    await act(async () => void appStore.dispatch(WalletTopUpActions.getWalletTopUpData()));
    await settle(500);
    await pay();
    await settle(3000);
    expect([count("create"), onTopUpSuccess.mock.calls.length]).toEqual([1, 1]);
  },
);

test("while a lost top-up is looked for the screen says so, until the credits have come", async () => {
  const { server, onTopUpSuccess } = await open(() => silence);
  await pay();
  // Long enough for the screen to turn from the payment to the search, with no credits to find
  // yet.
  await settle(6000);
  expect(screen.getByRole("heading", { name: "Checking your top-up" })).toBeTruthy();
  server.replies["/credit"] = { data: { transactions: [{ amounts: 50, occurredAt: "2027-12-24T01:00" }] } };
  await settle(3000);
  expect(onTopUpSuccess).toHaveBeenCalledOnce();
  expect(screen.queryByRole("heading", { name: "Checking your top-up" })).toBeNull();
});

test("a top-up that nobody can tell about yet is no order", async () => {
  await open(() => silence);
  await pay();
  // Past the time that the search may take. The message names 50.00, the first offered amount,
  // which loading had chosen.
  await settle(130_000);
  expect(screen.getByRole("alert").textContent).toMatch(/whether your top-up of .*50\.00 was paid/);
});

test("a card of any brand is known by its last digits", async () => {
  await open(confirmed);
  await press("Change");
  expect(screen.getByRole("radio", { name: /1111/ })).toBeTruthy();
});

test("who hasn't given the code is told where it stands, and no limits mean no limits", async () => {
  const { server } = await open(confirmed);
  // A default parameter replaces undefined but not null, and 75 > null is true. So a null maximum
  // must be gone before it reaches `getTopUpError`, or every amount would be too much.
  server.replies["get-topup-amounts"] = { amounts: [null, 50], minAmount: null, maxAmount: null };
  await act(async () => void appStore.dispatch(WalletTopUpActions.getWalletTopUpData()));
  await settle(500);
  expect(screen.getByText("The last 3 digits on the back of the card")).toBeTruthy();
  type("Another amount", "75");
  await pay();
  expect(server.bodies).toContainEqual(expect.objectContaining({ requestedAmount: 75 }));
});

// The first press creates T1 and ends in an error, the second asks about it and learns nothing,
// the third asks again and finds it confirmed: one creation, two questions, one success.
test("a top-up whose bank takes its time is asked about at the next press, not paid once more", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const processing = { status: "payment_processing", topupNr };
  const { onTopUpSuccess, count } = await open(processing, processing, confirmed);
  await press("100", "radio");
  await pay();
  expect(screen.getByRole("alert").textContent).toContain("Something went wrong");
  await pay();
  expect(alert.mock.calls.at(-1)?.[0]).toBe("We don't know yet");
  await pay();
  expect([count("create"), count("T1"), onTopUpSuccess.mock.calls.length]).toEqual([1, 2, 1]);
});

// Loading again after the sign-in chooses 50, the first amount. Neither 75 nor 100 could be paid
// at the end unless the screen restored the choice, once from the typed text and once from the
// pressed tile.
test.each<[number, () => unknown]>([
  [75, () => type("Another amount", "75")],
  [100, () => press("100", "radio")],
])(
  "whom the server has forgotten signs in there, and pays the %i that they had chosen",
  async (amount, choose) => {
    const forgotten = new Refused("Please sign in", 401);
    const { server, store, count } = await open(forgotten);
    await choose();
    // The question about the customer is refused as well, so the session counts as gone and the
    // screen offers to sign in.
    server.replies["customer/get"] = forgotten;
    await pay();
    expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
    server.replies["topup/create"] = confirmed;
    await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
    await settle(500);
    await pay();
    // The refused creation and the one after signing in.
    expect(count("create")).toBe(2);
    expect(server.bodies.at(-1)).toMatchObject({ requestedAmount: amount });
  },
);
