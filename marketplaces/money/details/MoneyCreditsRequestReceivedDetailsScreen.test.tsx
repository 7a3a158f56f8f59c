/*
 * Plays through the sheet of a received request against a fake server. `open` shows it with a
 * given balance and given answers; the tests then press its buttons and look at three things: what
 * the server was asked, where the navigator of the screen beneath was led, and what the sheet
 * shows. Much of it is about answers that get lost, where the sheet has to read the request's
 * status before it says anything.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import type { MoneyCreditsRequestData } from "../MoneyData";
import { MoneyCreditsRequestReceivedDetailsScreen as Details } from "./MoneyCreditsRequestReceivedDetailsScreen";

/**
 * Pending, received and with an amount: the three things that the sheet needs to offer ACCEPT.
 * Tests change one of them at a time.
 */
const request: MoneyCreditsRequestData = {
  transferRequestCode: "RQ1",
  type: "received",
  status: "PENDING",
  date: "24 Dec 2026",
  amount: 10.2,
  name: "Fatima",
  contact: "+971555550178",
  message: "Lunch",
};

/**
 * `answers` come after the default for `transfer/config`, so a test can replace the balance's
 * answer as well. `props` replace the default `data` altogether: whoever passes only a `requestId`
 * opens the sheet without data.
 */
async function open(
  transferableBalance: number,
  answers: Record<string, Reply> = {},
  props: object = { data: request },
) {
  const mainScreenNavigator = fakeNavigator();
  const onRejectSuccess = vi.fn();
  const shown = await showScreen(
    Details,
    { mainScreenNavigator, onRejectSuccess, ...props },
    { answers: { "transfer/config": { transferableBalance, limits: {} }, ...answers }, marketplace: "money" },
  );
  return { ...shown, mainScreenNavigator, onRejectSuccess };
}

test("the balance pays a request that it covers, and the code comes next", async () => {
  // The balance equals the amount, 10.2 each, so nothing is lacking. The FAILED status doesn't
  // hold the sheet back: it leads on by the `transferCode`.
  const { server, mainScreenNavigator } = await open(10.2, {
    accept: { transferCode: "TR1", status: "FAILED" },
  });
  await press("ACCEPT");
  expect(server.bodies.at(-1)).toEqual({ transferRequestCode: "RQ1", topupAmount: 0 });
  expect(mainScreenNavigator.push).toHaveBeenCalledWith({
    screen: "zarn.MoneyOtpScreen",
    passProps: { transferCode: "TR1", intent: "SEND" },
  });
});

test("a card pays what is missing, to the hundredth, and nothing is accepted before", async () => {
  // In floating point 10.2 - 10.1 is 0.09999999999999964, so the 0.1 expected below holds only if
  // the difference is rounded.
  const { server, mainScreenNavigator } = await open(10.1);
  await press("ACCEPT");
  expect(server.asked.filter((call) => call.endsWith("accept"))).toEqual([]);
  expect(mainScreenNavigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.MoneyInsufficientCreditsScreen",
    passProps: {
      mainScreenNavigator,
      topupAmount: 0.1,
      intent: "REQUEST",
      moneyAcceptCreditsRequestPayload: { transferRequestCode: "RQ1", topupAmount: 0.1 },
    },
  });
});

test("nobody is asked for a card before the balance is known", async () => {
  const info = later();
  const { mainScreenNavigator } = await open(0, {
    "transfer/config": info.reply,
    accept: { transferCode: "TR1" },
  });
  // The balance has no answer yet, so this press must neither open the card's overlay nor accept.
  // Once 100 is known, it covers the 10.2 and the next press leads on.
  await press("ACCEPT");
  expect(mainScreenNavigator.showOverlay).not.toHaveBeenCalled();
  info.answer({ transferableBalance: 100, limits: {} });
  await settle();
  await press("ACCEPT");
  expect(mainScreenNavigator.push).toHaveBeenCalledTimes(1);
});

test("a lost answer isn't taken for a no: the server tells what became of the request", async () => {
  const { mainScreenNavigator } = await open(100, {
    accept: silence,
    "transfer_request/status": { ...request, type: null, status: "ACCEPTED" },
  });
  await press("ACCEPT");
  expect(screen.getByText("Accepted")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "ACCEPT" })).toBeNull();
  expect(mainScreenNavigator.push).not.toHaveBeenCalled();
});

test("where nobody can tell, the customer is asked before the credits go out again", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  // The key of an acceptance is made from the request's code. A code of its own keeps this
  // acceptance, which stays unresolved, apart from those of the other tests.
  const data = { ...request, transferRequestCode: "RQ2" };
  const { server } = await open(100, { accept: silence, "transfer_request/status": data }, { data });
  await press("ACCEPT");
  // After the first press the status still reads PENDING, so nobody knows whether the credits went
  // out. The second press brings up the alert, which the mock leaves unanswered, and so the server
  // is asked only once.
  await press("ACCEPT");
  expect(alert).toHaveBeenCalledTimes(1);
  expect(server.asked.filter((call) => call.endsWith("accept"))).toHaveLength(1);
});

test("a rejection tells the history; a refused one can be tried again", async () => {
  const { server, onRejectSuccess } = await open(100, { reject: new Refused("Not now") });
  await press("REJECT");
  expect(screen.getByRole("alert").textContent).toBe("Not now");
  expect(onRejectSuccess).not.toHaveBeenCalled();
  // The same sheet stays open; only the server's next answer changes.
  server.replies.reject = {};
  await press("REJECT");
  expect(onRejectSuccess).toHaveBeenCalledWith("RQ1");
});

test("two fingers can't say yes and no, and nobody says yes twice", async () => {
  const accepted = later();
  const data = { ...request, transferRequestCode: "RQ3" };
  const { server } = await open(100, { accept: accepted.reply, reject: {} }, { data });
  const [yes, no] = ["ACCEPT", "REJECT"].map((name) => screen.getByRole("button", { name }));
  // All three clicks come while the first acceptance is unanswered, so the other two must be
  // dropped.
  for (const button of [yes, no, yes]) fireEvent.click(button as HTMLElement);
  accepted.answer({ transferCode: "TR1" });
  await settle();
  expect(server.asked.filter((call) => /accept|reject/.test(call))).toHaveLength(1);
});

test("a rejection whose answer was lost reaches the history, too", async () => {
  const { onRejectSuccess } = await open(100, {
    reject: silence,
    "transfer_request/status": { ...request, status: "REJECTED" },
  });
  await press("REJECT");
  expect(screen.getByText("Rejected")).toBeTruthy();
  // The lost answer skips the call that follows a successful rejection. Only the status read
  // afterwards tells the history, hence exactly once.
  expect(onRejectSuccess).toHaveBeenCalledExactlyOnceWith("RQ1");
});

test("nobody says yes to a request without an amount", async () => {
  await open(100, {}, { data: { ...request, amount: "" } });
  expect(screen.queryByText(/0\.00/)).toBeNull();
  expect(screen.queryByRole("button", { name: "ACCEPT" })).toBeNull();
});

test("a request of a link is loaded, and one that the customer sent can't be accepted", async () => {
  const { server } = await open(
    100,
    { "transfer_request/status": new Refused("Gone") },
    { requestId: "RQ1" },
  );
  expect(screen.getByRole("alert").textContent).toBe("Gone");
  // Still PENDING and with an amount, so the type alone keeps ACCEPT away.
  server.replies["transfer_request/status"] = { ...request, type: "sent" };
  await press("Try again");
  expect(screen.getByText("Lunch")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "ACCEPT" })).toBeNull();
});
