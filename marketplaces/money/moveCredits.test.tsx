/*
 * Checks when somebody who sends the same credits twice is asked first, and when the transfer
 * simply goes out. The tests send through `moveCredits`, let screens confirm or follow the
 * transfer, change what the fake server says and send again. Alerts are caught: their texts are
 * collected in `questions` and a button is pressed at once. The fake phone is shared by the visits
 * of one test, since the record of what was sent has to outlast a screen.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert, type AlertButton } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { press, settle, showScreen } from "../../shell/testing/showScreen";
import { CustomerActions } from "../../src/account/CustomerActions";
import { MoneyOtpScreen } from "./code/MoneyOtpScreen";
import { MoneySendCreditsService } from "./MoneySendCreditsService";
import { moveCredits } from "./moveCredits";
import { MoneySendCreditsSuccessScreen } from "./results/MoneySendCreditsSuccessScreen";

const transfer = { amount: 150, mappedName: "Fatima", message: "", customerCode: "ZC1", topupAmount: null };
const waits = { status: "VERIFICATION_REQUIRED", transferCode: "TR1" };
const taken = { status: "SUCCESS", transferCode: "TR1" };

/** What the customer was asked, and what they answer. */
let questions: string[];
/**
 * False presses the first button, which leaves the transfer unsent; true presses the last one,
 * which sends it again.
 */
let again: boolean;
let phone: ReturnType<typeof fakePlatform>;
beforeEach(() => {
  questions = [];
  again = false;
  phone = fakePlatform();
  vi.spyOn(Alert, "alert").mockImplementation((_title, text, buttons: AlertButton[] = []) => {
    questions.push(text ?? "");
    buttons.at(again ? -1 : 0)?.onPress?.();
  });
});
afterEach(() => vi.useRealTimers());

/** One press on the button that sends. */
const send = () =>
  moveCredits({
    key: "Fatima/150",
    name: "Fatima",
    total: 150,
    lack: 0,
    // On a repeat the balance is weighed before anything is asked. 640 still covers 150, so the
    // lack stays 0 and no refusal gets in the way of the question.
    send: () => MoneySendCreditsService.transferCredits(transfer),
    onLook: vi.fn(),
  }).catch(() => undefined);

/** Every screen is another visit: what is known of it lies in the phone. */
const visit = (Screen: typeof MoneyOtpScreen, answers: Record<string, Reply>, transferCode = "TR1") =>
  showScreen(
    Screen,
    { transferCode, intent: "SEND" },
    {
      answers: { "transfer/config": { transferableBalance: 640 }, "/transfer": waits, ...answers },
      marketplace: "money",
      phone,
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );

/**
 * The transfer has to be sent before the code is confirmed: its answer ties TR1 to the transfer
 * key, and without that `letGo` would find no key to keep a record under.
 */
async function confirmWith(answers: Record<string, Reply>) {
  const code = await visit(MoneyOtpScreen, answers);
  await send();
  fireEvent.change(screen.getAllByRole("textbox")[0] as HTMLElement, { target: { value: "123456" } });
  await press("Confirm");
  await settle(20);
  return code;
}

// Each row gives the answer to the code, what the status says afterwards and the question
// expected. Without a question the second transfer goes out, so two are counted; with one it is
// declined and the count stays at 1.
test.each<[string, Record<string, Reply>, unknown, RegExp | undefined]>([
  ["was lost, and nobody can tell", { "verify/otp": silence }, silence, /no answer.*may be on their way/],
  ["was lost, and it has arrived", { "verify/otp": silence }, taken, /TR1 has arrived/],
  [
    "was lost, and its card is awaited",
    { "verify/otp": silence },
    { status: "TOPUP_PENDING" },
    /TR1 is still on/,
  ],
  ["was lost, and it came to nothing", { "verify/otp": silence }, { status: "FAILED" }, undefined],
  ["was lost a moment ago, and may still arrive", { "verify/otp": silence }, waits, /no answer/],
  ["was a no", { "verify/otp": new Refused("Wrong") }, waits, undefined],
])("a transfer whose code's answer %s", async (_, answers, later, question) => {
  const { server } = await confirmWith({ ...answers, "transfer/status": silence });
  server.replies["transfer/status"] = later;
  const sent = () => server.asked.filter((call) => call.endsWith("/transfer")).length;
  await send();
  expect(questions).toEqual(question ? [expect.stringMatching(question)] : []);
  expect(sent()).toBe(question ? 1 : 2);
});

test("a code that can't arrive any more is no reason to ask, but the latest one is", async () => {
  const { server } = await confirmWith({ "verify/otp": silence, "transfer/status": silence });
  // Only the date is faked, so timers run on as usual. Each call moves the clock another 61
  // seconds ahead.
  const passMinute = () => vi.useFakeTimers({ now: Date.now() + 61_000, toFake: ["Date"] });
  passMinute();
  // Confirming again renews the time of the record. The first send below therefore still counts as
  // early and asks; after another 61 seconds the same status no longer raises a question.
  await press("Confirm");
  await settle(20);
  server.replies["transfer/status"] = waits;
  await send();
  expect(questions).toHaveLength(1);
  passMinute();
  await send();
  expect(questions).toHaveLength(1);
});

test("a server that ended with an error may have sent them all the same, and a later no says nothing of that", async () => {
  const { server } = await visit(MoneyOtpScreen, { "/transfer": new Refused("Out of order", 500) });
  await send();
  // The error 500 left a record without a code, so nothing can be looked up and the question
  // speaks of the risk. The plain refusal that follows concerns only the second attempt and
  // doesn't clear the first.
  again = true;
  server.replies["/transfer"] = new Refused("Too much for today");
  await send();
  await send();
  const question = expect.stringMatching(/server ended with an error.*may be on their way/);
  expect(questions).toEqual([question, question]);
  server.replies["/transfer"] = taken;
  await send();
  expect(questions).toHaveLength(3);
});

test("who has seen how a transfer ended isn't asked about it", async () => {
  const newest = { status: "SUCCESS", transferCode: "TR2" };
  const answers = { "/transfer": newest, "transfer/status": { status: "PENDING" } };
  // The screen only knows the code TR2. The name it shows further down comes from the transfer
  // sent in the same run.
  const { server } = await visit(MoneySendCreditsSuccessScreen, answers, "TR2");
  await send();
  await send();
  expect(questions).toEqual([expect.stringMatching(/TR2 is still on/)]);
  server.replies["transfer/status"] = newest;
  // Just over one pace of 2000 ms, enough for the screen to check once more and see the success.
  // That clears the record, so the last send asks nothing.
  await settle(2100);
  expect(screen.getByText("Success!")).toBeTruthy();
  expect(screen.getByText("Fatima")).toBeTruthy();
  await send();
  expect(questions).toHaveLength(1);
});

test("who has left, and hears by an alert that the credits have arrived, isn't asked about it either", async () => {
  const newest = { status: "SUCCESS", transferCode: "TR3" };
  const answers = { "/transfer": newest, "transfer/status": { status: "PENDING" } };
  const { server, unmount } = await visit(MoneySendCreditsSuccessScreen, answers, "TR3");
  await send();
  unmount();
  server.replies["transfer/status"] = newest;
  // The order is followed on after the screen is gone. Its closing alert lands in `questions` as
  // well, so the count of 1 below is that message and not a question about sending again.
  await settle(6000);
  expect(questions).toEqual(["The credits have arrived."]);
  await send();
  expect(questions).toHaveLength(1);
});
