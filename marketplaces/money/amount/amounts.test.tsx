/*
 * Runs the amount screens against a fake server and navigator, pressing keys as a customer would
 * and then checking what the server was asked and which screen was opened. `open` supplies the
 * settings and a signed-in customer, `type` enters an amount and confirms it, and `sent` picks out
 * the calls to one endpoint. Beyond the amounts, the tests pin down when credits may move: once
 * per confirmation, not before the limits are known, and after a lost answer only with the
 * customer's consent.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { MoneyAddMessageScreen } from "./MoneyAddMessageScreen";
import { MoneyRequestAmountSelectionScreen } from "./MoneyRequestAmountSelectionScreen";
import { MoneySendAmountSelectionScreen } from "./MoneySendAmountSelectionScreen";
import { MoneyTopupAmountSelectionScreen } from "./MoneyTopupAmountSelectionScreen";

/**
 * The available limit is text with a thousands separator. That 1200 passes and 1200.01 doesn't
 * shows that it is read as a number before it is compared.
 */
const limit = {
  minimum: 5,
  available: "1,200.00",
  errorCode: "CC-1",
  minimumErrorMessage: "Too little",
  availableErrorMessage: "Too much",
};
/**
 * The balance lies between the amounts used below: 50.1 is just covered, 62.6 isn't. The prefilled
 * amounts mix a number with a string.
 */
const info = {
  transferableBalance: 50.1,
  limits: { send: limit, request: limit, topup: limit },
  prefilledAmounts: [20, "50"],
  coffee: { name: "Dostek", email: "pay@dostek.example", customerCode: "ZC9" },
};
const fatima = { name: "Fatima", phoneNumber: "+971555550178", email: "F@mail.example", customerCode: "ZC1" };

/**
 * A test's own answers are spread last, so a "transfer/config" among them replaces the usual
 * settings.
 */
const open = (
  Screen: typeof MoneySendAmountSelectionScreen,
  props = {},
  answers: Record<string, Reply> = {},
) =>
  showScreen(Screen, props, {
    answers: { "transfer/config": info, ...answers },
    marketplace: "money",
    actions: [CustomerActions.signInSuccess({ id: 1, email: "layla@mail.example" })],
  });

/** What its button does is what it says. */
const go = /^(Continue$|Send |Ask for )/;
/**
 * Each character is a key of its own, the decimal point included: 4.99 takes four presses before
 * the button.
 */
async function type(amount: string) {
  for (const key of amount) await press(key);
  await press(go);
}
/**
 * Calls are matched by their end, so "/transfer" counts neither "/transfer_request" nor
 * "/transfer_invite".
 */
const sent = (asked: readonly string[], end = "/transfer") => asked.filter((call) => call.endsWith(end));

// The limits themselves are allowed: 5 and 1200 go through, while a hundredth less or more is
// refused.
test.each<[string, string?, string?]>([
  ["4.99", "Too little", "minimum"],
  ["5", undefined],
  ["1200", undefined],
  ["1200.01", "Too much", "maximum"],
])("%s is weighed against the limits", async (amount, message, error_type) => {
  const track = vi.spyOn(AnalyticsZAT, "track");
  const { server } = await open(MoneyRequestAmountSelectionScreen, { recipient: fatima });
  await type(amount);
  // A refused amount mustn't reach the server at all; an allowed one goes out once.
  expect(sent(server.asked, "/transfer_request")).toHaveLength(message ? 0 : 1);
  if (!message) return expect(track).toHaveBeenCalledWith("request_confirm_success");
  expect(screen.getByRole("alert").textContent).toBe(message);
  const event = { type: "request", error_type, error_message: message, error_code: "CC-1" };
  expect(track).toHaveBeenCalledWith("error_message_limits", event);
});

test("a coffee is paid to nobody where the settings name no merchant", async () => {
  const { server } = await open(
    MoneySendAmountSelectionScreen,
    { isCoffee: true },
    { "transfer/config": { ...info, coffee: null } },
  );
  await type("10");
  expect(screen.getByRole("alert").textContent).toMatch(/^Something went wrong/);
  // The pattern covers both ways to send, since a recipient without a customer code would take the
  // one with the invitation.
  expect(server.asked.filter((call) => /transfer(_invite)?$/.test(call))).toEqual([]);
});

test("whom the server has forgotten signs in where credits are added, and goes on with the amount", async () => {
  const { navigator, store } = await open(MoneyTopupAmountSelectionScreen);
  for (const key of "20") await press(key);
  // The sign-out falls between typing and confirming. The 20 isn't typed again afterwards, so the
  // overlay's `topupAmount` shows that it was kept.
  await act(async () => void store.dispatch(CustomerActions.signOutSuccess()));
  await press("Sign in");
  expect(navigator.showModal).toHaveBeenCalledOnce();
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  await press(go);
  expect(navigator.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: { topupAmount: 20, mainScreenNavigator: navigator } }),
  );
});

test("nothing is weighed, or sent, before the customer's limits are known", async () => {
  // `later` holds the settings back until `answer` is called, so the first presses happen while
  // the limits are unknown.
  const config = later();
  const { server } = await open(
    MoneySendAmountSelectionScreen,
    { recipient: fatima },
    { "transfer/config": config.reply },
  );
  await press("9");
  fireEvent.click(screen.getByRole("button", { name: go }));
  expect(sent(server.asked)).toEqual([]);
  config.answer(info);
  await settle();
  // The 9 typed during the wait still stands, so one press is enough now.
  await press(go);
  expect(sent(server.asked)).toHaveLength(1);
});

test("the balance pays what it covers, and two fingers send it once", async () => {
  const { server, navigator } = await open(
    MoneySendAmountSelectionScreen,
    { recipient: fatima },
    { "/transfer": { status: "SUCCESS", transferCode: "TR1", clientSecret: null } },
  );
  for (const key of "50.1") await press(key);
  // The label gives the typed 50.1 with two decimals, and its "Send" shows that the balance
  // suffices.
  const button = screen.getByRole("button", { name: /^Send .*50\.10$/ });
  // Nothing is awaited between the two clicks, so the second lands before the first transfer can
  // have been answered.
  fireEvent.click(button);
  fireEvent.click(button);
  await settle(20);
  // The payload carries the name as `mappedName`; the recipient's other fields are expected
  // unchanged.
  const { name: mappedName, ...whom } = fatima;
  expect(sent(server.asked)).toHaveLength(1);
  expect(server.bodies[server.asked.findIndex((call) => call.endsWith("/transfer"))]).toEqual({
    ...whom,
    mappedName,
    amount: 50.1,
    message: "",
    topupAmount: null,
  });
  const passProps = { transferCode: "TR1", clientSecret: null, isUnregisteredUser: false };
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.MoneySendCreditsSuccessScreen",
    passProps,
  });
});

test("a press while the next screen is still coming sends nothing", async () => {
  const navigator = fakeNavigator();
  // The push is held open like a transition that hasn't ended, so the second press comes after the
  // transfer has succeeded but before the next screen has arrived.
  const transition = later();
  navigator.push.mockImplementation(transition.reply);
  const { server } = await showScreen(
    MoneySendAmountSelectionScreen,
    { recipient: fatima },
    {
      answers: { "transfer/config": info, "/transfer": { status: "SUCCESS", transferCode: "TR1" } },
      marketplace: "money",
      navigator,
    },
  );
  await type("20");
  expect(navigator.push).toHaveBeenCalled();
  fireEvent.click(screen.getByRole("button", { name: go }));
  await settle(20);
  expect(sent(server.asked)).toHaveLength(1);
  // Lets the held push end, so that nothing stays pending after the test.
  transition.answer(undefined);
});

test("a card has to pay what the balance lacks, to the hundredth", async () => {
  // The email is the merchant's, spelled with capitals. `isCoffee` is expected to be true all the
  // same, although the screen wasn't opened for a coffee.
  const { server, navigator } = await open(MoneySendAmountSelectionScreen, {
    recipient: { ...fatima, email: "PAY@dostek.example" },
  });
  // 62.6 less the balance of 50.1 leaves 12.5 for the card.
  for (const key of "62.6") await press(key);
  await press("Continue");
  // Nothing has been sent at this point. The transfer travels in the overlay's props, with the
  // same `topupAmount` inside the payload as beside it.
  expect(sent(server.asked)).toEqual([]);
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.MoneyInsufficientCreditsScreen",
    passProps: expect.objectContaining({
      intent: "SEND",
      topupAmount: 12.5,
      moneyTransferPayload: expect.objectContaining({ amount: 62.6, topupAmount: 12.5 }),
      isUnregisteredUser: false,
      isCoffee: true,
    }),
  });
});

test("who has no account gets an invitation along, and a code may come first", async () => {
  const { server, navigator } = await open(
    MoneySendAmountSelectionScreen,
    { recipient: { name: "Sami", phoneNumber: "+971500000001" } },
    { transfer_invite: { status: "VERIFICATION_REQUIRED", transferCode: "TR2" } },
  );
  await type("20");
  expect(sent(server.asked, "/transfer_invite")).toHaveLength(1);
  // The recipient has no email, and the body says so with null instead of leaving the field out.
  expect(server.bodies.at(-1)).toMatchObject({ phoneNumber: "+971500000001", email: null });
  // VERIFICATION_REQUIRED leads to the code screen, not to the success screen, and the missing
  // account is passed on.
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.MoneyOtpScreen",
    passProps: { intent: "SEND", transferCode: "TR2", isUnregisteredUser: true },
  });
});

test("the coffee link pays the merchant", async () => {
  const { server } = await open(MoneySendAmountSelectionScreen, { isCoffee: true });
  // No recipient was passed, so the name on screen and the code in the body can only come from the
  // settings.
  expect(screen.getByText("Dostek")).toBeTruthy();
  await type("20");
  expect(server.bodies[server.asked.findIndex((call) => call.endsWith("/transfer"))]).toMatchObject({
    customerCode: "ZC9",
    mappedName: "Dostek",
  });
});

// The two differ in origin: in the first the server call itself is refused, in the second it is
// answered with a status that goOn doesn't take on. The customer sees the same in both, a text in
// the form and no further screen.
test.each([
  ["a refusal", new Refused("Not today"), "Not today"],
  [
    "a failure",
    { status: "FAILED", transferCode: "TR3" },
    "The transaction didn't go through. Please try again.",
  ],
])("%s is told, and may be tried again at once", async (_, answer, message) => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const { server, navigator } = await open(
    MoneySendAmountSelectionScreen,
    { recipient: fatima },
    { "/transfer": answer },
  );
  await type("20");
  expect(screen.getByRole("alert").textContent).toBe(message);
  // A definite no means that no credits went out, so the repeat needs no question: a second call
  // is made and no dialog appears.
  await press(go);
  expect(sent(server.asked)).toHaveLength(2);
  expect(navigator.push).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});

test("after a lost answer the same credits go out again only if the customer says so, even a day later", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const first = await open(MoneySendAmountSelectionScreen, { recipient: fatima }, { "/transfer": silence });
  await type("20");
  expect(screen.getByRole("alert").textContent).toMatch(/no answer.*may be on their way/);
  // The balance is asked for anew.
  expect(sent(first.server.asked, "/config")).toHaveLength(2);
  first.unmount();

  // A fresh screen gets the phone of the first one. The question about the lost transfer can
  // therefore appear only if the transfer was remembered there and not in the screen's own state.
  const { server, navigator, phone } = await showScreen(
    MoneySendAmountSelectionScreen,
    { recipient: fatima },
    {
      answers: { "transfer/config": info, "/transfer": { status: "SUCCESS", transferCode: "TR4" } },
      marketplace: "money",
      phone: first.phone,
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  await type("20");
  // Alert.alert takes its buttons as the third argument. Pressing one of them by its text in the
  // latest dialog plays the customer's answer.
  const choose = async (text: string) => {
    const buttons = alert.mock.calls.at(-1)?.[2];
    buttons?.find((button) => button.text === text)?.onPress?.();
    await settle(20);
  };
  // Looking first opens the history and sends nothing. The mark of the lost transfer has to
  // outlast it, since the next press must bring up the question again.
  await choose("Look first");
  expect(navigator.switchToTab).toHaveBeenCalledWith(1);
  expect(phone.navigation.updateProps).toHaveBeenCalledWith(
    "zarn.MoneyHistoryScreen",
    expect.objectContaining({ filter: 0 }),
  );
  expect(sent(server.asked)).toEqual([]);
  await press(go);
  await choose("Send again");
  expect(sent(server.asked)).toHaveLength(1);
  expect(navigator.push).toHaveBeenCalledTimes(1);
});

test("a friend isn't asked twice for the same by accident", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const answers = { "/transfer_request": silence };
  const { server } = await open(MoneyRequestAmountSelectionScreen, { recipient: fatima }, answers);
  await type("20");
  await press(go);
  // The second press has the same recipient and amount as the one that got no answer, so it leads
  // to a question and not to a second call.
  expect(sent(server.asked, "/transfer_request")).toHaveLength(1);
  expect(alert.mock.calls.at(-1)?.[1]).toMatch(/Your request may have arrived/);
});

// A top-up doesn't hang on the balance or the limits: where the server names neither, the overlay
// still gets the 20.
test.each([
  ["", info],
  [" also where the server names no balance and no limit", { transferableBalance: null, limits: {} }],
])("a top-up goes on to its payment%s", async (_, config) => {
  const { navigator } = await open(MoneyTopupAmountSelectionScreen, {}, { "transfer/config": config });
  await type("20");
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.MoneyTopupCreditsScreen",
    passProps: { topupAmount: 20, mainScreenNavigator: navigator },
  });
});

test("a message stays one line, without blanks around it", async () => {
  const onMessageSubmit = vi.fn();
  const { navigator } = await showScreen(MoneyAddMessageScreen, { initialMessage: "Hi", onMessageSubmit });
  expect(screen.getByText(/2\/30/)).toBeTruthy();
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "  Din\nner   " } });
  // Of the 12 characters entered, the two leading blanks and the line break are gone at once,
  // which leaves 9. The three trailing blanks go when the message is submitted, which leaves the 6
  // of "Dinner".
  expect(screen.getByText(/9\/30/)).toBeTruthy();
  await press("UPDATE MESSAGE");
  expect(onMessageSubmit).toHaveBeenCalledWith("Dinner");
  expect(navigator.dismissModal).toHaveBeenCalled();
});

test("whom the server has forgotten signs in there, and finds the amount as it was", async () => {
  const forgotten = new Refused("Please sign in", 401);
  // The customer's own data is refused along with the transfer, so asking who is signed in gives
  // no other answer.
  const { server, store } = await open(
    MoneySendAmountSelectionScreen,
    { recipient: fatima },
    { "/transfer": forgotten, "customer/get": forgotten },
  );
  await type("50");
  await settle(20);
  // The missing 9 key shows that the keypad is gone as long as nobody is signed in.
  expect(screen.queryByRole("button", { name: "9" })).toBeNull();
  await press("Sign in");
  server.replies["/transfer"] = { status: "SUCCESS", transferCode: "TR1", clientSecret: null };
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  // The amount isn't typed again, yet the button still names 50. Of the two transfers counted
  // below, the first is the refused one and the second comes from this press.
  await press(/^Send .*50/);
  expect(sent(server.asked)).toHaveLength(2);
});
