/*
 * Checks that a withdrawal isn't sent twice unless the customer asks for it, whatever becomes of
 * the answers. `open` shows the screen with a code typed in and plays the server's list of
 * transfers, one look after another; `silence` stands for a lost answer. The tests then compare
 * how many withdrawals were posted with how often the next screen was pushed. As lists are used up
 * in order, one more or one fewer look at the server changes what a test means.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { openPayment } from "../../marketplace/openPayment";
import { sentOff } from "../../payment/sentOff";
import { BankTransferOTPScreen } from "./BankTransferOTPScreen";

/**
 * Has the amount that `open` gives the screen, so it may pass for the withdrawal in question.
 */
const like = { transferAmount: 15 };

/** `transfers` are what the server lists, question by question. */
async function open(
  transfers: (object[] | symbol)[],
  answers: Record<string, Reply> = {},
  phone = fakePlatform(),
) {
  // A symbol such as `silence` is a reply in itself, while an array is wrapped as the server would
  // send it.
  const lists = transfers.map((list) => (typeof list === "symbol" ? list : { data: { transfers: list } }));
  const opened = await showScreen(
    BankTransferOTPScreen,
    {
      phoneNumber: "+971-50-1",
      customerBankAccountCode: "B1",
      selectedBankAccountId: "B1",
      transferAmount: "15",
      onCreateRequestSuccess: vi.fn(),
    },
    {
      answers: {
        "verify/bank-transfer/otp": { data: { token: "T1" } },
        "bank-transfer/otp": {},
        ...answers,
      },
      phone,
    },
  );
  const { server } = opened;
  const request = answers["v1/bank-transfer"] ?? {};
  // The list and the withdrawal share one path, so the latest request tells which is meant. Each
  // get uses up a list until one is left, which answers all later ones: `[[like], [like, like]]`
  // gives one transfer at first and two from then on.
  server.replies["v1/bank-transfer"] = () => {
    if (server.asked.at(-1)?.startsWith("get")) return lists.length > 1 ? lists.shift() : lists[0];
    return typeof request === "function" ? request() : request;
  };
  // Four Arabic digits, which is just enough for the button to be enabled.
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "١٢٣٤" } });
  // Picks bodies by the position of their request, so `bodies` and `asked` must keep in step.
  const sent = () =>
    server.bodies.filter((_, index) => server.asked[index] === "post /customer-v1/bank-transfer");
  return { ...opened, sent };
}
const alert = vi.spyOn(Alert, "alert");
// Calls left over from an earlier test would spoil `lastCall` and the counts.
beforeEach(() => {
  alert.mockReset();
});
async function answer(text: string) {
  const buttons = alert.mock.lastCall?.[2];
  buttons?.find((button) => button.text === text)?.onPress?.();
  await settle(20);
}
const ends = ({ navigator }: Awaited<ReturnType<typeof open>>) => navigator.push.mock.calls.length;

test("two presses make one withdrawal with the code that was proved", async () => {
  const view = await open([[]]);
  // Not awaited, so that the second press comes while the first is still being dealt with.
  fireEvent.click(screen.getByRole("button", { name: "Confirm the transfer" }));
  await press("Confirm the transfer");
  expect(view.sent()).toEqual([{ customerBankAccountCode: "B1", transferAmount: 15, token: "T1" }]);
  expect(ends(view)).toBe(1);
});

test("where the answer was lost, the list of transfers tells that it is there", async () => {
  // One such transfer was there before, so it takes a second to show that the new one has arrived.
  // With one throughout, as in the next test, the screen doesn't go on.
  const view = await open([[like], [like, like]], { "v1/bank-transfer": silence });
  await press("Confirm the transfer");
  expect([view.sent().length, ends(view)]).toEqual([1, 1]);
});

test("where it isn't there yet, only the customer sends it again, and with the same proof", async () => {
  let count = 0;
  // `count++` is 0 for the first post, whose answer is lost, and 1 for the second, which is
  // answered.
  const view = await open([[like]], { "v1/bank-transfer": () => (count++ ? {} : silence) });
  await press("Confirm the transfer");
  expect([view.sent().length, ends(view)]).toEqual([1, 0]);
  await press("Confirm the transfer");
  expect(view.sent()).toHaveLength(1);
  await answer("Send again");
  expect([view.sent().length, ends(view)]).toEqual([2, 1]);
  // The code was checked only once: the second sending relies on the proof from the first.
  expect(view.server.asked.filter((path) => path.includes("verify"))).toHaveLength(1);
});

// The place of `like` sets when it shows: as third list it is found by the second press, as fifth
// only after "Send again" was chosen.
test.each<[string, object[][], string?]>([
  ["before the next press", [[], [], [like]]],
  ["while the customer is asked", [[], [], [], [], [like]], "Send again"],
])("one that shows in the list %s isn't sent again", async (_, transfers, pressed) => {
  const view = await open(transfers, { "v1/bank-transfer": silence });
  await press("Confirm the transfer");
  expect([view.sent().length, ends(view)]).toEqual([1, 0]);
  await press("Confirm the transfer");
  expect(alert).toHaveBeenCalledTimes(pressed ? 1 : 0);
  if (pressed) await answer(pressed);
  expect([view.sent().length, ends(view)]).toEqual([1, 1]);
  expect(await sentOff().read()).toEqual([]);
});

// After the name come the lists of the second visit, the milliseconds gone by, the question
// expected and the number of withdrawals then sent. The last two rows have the same list: at once
// it leads to a question, after 61 seconds to a new withdrawal without one.
test.each<[string, (object[] | symbol)[], number, RegExp | undefined, number]>([
  ["is there", [[like, like]], 0, /same amount to your bank already/, 0],
  ["can't be looked for", [silence], 0, undefined, 0],
  ["may still arrive", [[like]], 0, /no answer.*may be on its way/, 0],
  ["never came", [[like]], 61_000, undefined, 1],
])("who comes back after a lost answer, when it %s", async (_, transfers, later, question, sent) => {
  const first = await open([[like], silence], { "v1/bank-transfer": silence });
  await press("Confirm the transfer");
  expect([first.sent().length, ends(first)]).toEqual([1, 0]);
  first.unmount();
  // Only `Date` is replaced, so timers still run while the clock says later.
  vi.useFakeTimers({ now: Date.now() + later, toFake: ["Date"] });
  // The same platform as on the first visit, so that the screen can know of the withdrawal sent
  // then.
  const second = await open(transfers, {}, first.phone);
  await press("Confirm the transfer");
  vi.useRealTimers();
  expect(alert.mock.calls.map(([, text]) => text)).toEqual(question ? [expect.stringMatching(question)] : []);
  if (question) await answer("Cancel");
  expect([second.sent().length, ends(second)]).toEqual([sent, sent]);
});

test("a wrong code sends nothing", async () => {
  const view = await open([[]], { "verify/bank-transfer/otp": new Refused("Not right.") });
  await press("Confirm the transfer");
  expect(screen.getByText("Not right.")).toBeTruthy();
  expect(view.sent()).toEqual([]);
});

test("links wait until the customer knows whether the money has left", async () => {
  // Holds the reply back: the link must wait as long as the withdrawal is open, and run once it is
  // answered.
  const answer = later();
  const view = await open([[]], { "v1/bank-transfer": answer.reply });
  await press("Confirm the transfer");
  const openLink = vi.fn();
  openPayment.whenClosed(openLink);
  expect([ends(view), openLink.mock.calls.length]).toEqual([0, 0]);
  await act(async () => answer.answer({}));
  await settle();
  expect([ends(view), openLink.mock.calls.length]).toEqual([1, 1]);
});
