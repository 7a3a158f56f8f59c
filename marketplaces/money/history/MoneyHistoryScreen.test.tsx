/*
 * Runs the history screen against prepared server replies and checks what it opens and shows.
 * `open` signs a customer in and answers both lists, and a test may override a reply or pass props
 * as a link would. The checks look at the texts on the screen and at the calls made to the
 * navigator.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { Refused, type Reply } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { MoneyHistoryScreen } from "./MoneyHistoryScreen";

/**
 * The second entry has a type without a details screen, to show that pressing it opens nothing.
 */
const transactions = [
  { type: "sent", status: "TOPUP_PENDING", amount: 50, name: "Omar", transferCode: "TR1", date: "today" },
  { type: "gift", status: "NEW", amount: 5, name: "Nobody", transferCode: "TR2" },
];
const requests = [
  { transferRequestCode: "RQ1", type: "received", status: "PENDING", amount: 45, name: "Fatima" },
  { transferRequestCode: "RQ2", type: "sent", status: "PENDING", amount: 60, name: "Yousef" },
];
/**
 * The given answers are spread last, so a test replaces one reply and keeps the other.
 */
const open = (props: object = {}, answers: Record<string, Reply> = {}) =>
  showScreen(MoneyHistoryScreen, props, {
    answers: { "transactions/history": transactions, "transfer_request/history": requests, ...answers },
    marketplace: "money",
    actions: [CustomerActions.signInSuccess({ id: "1" })],
  });

test("each entry opens its own details, and one of an unknown kind none", async () => {
  const { navigator } = await open();
  expect(screen.getByText("Pending")).toBeTruthy();
  await press(/Nobody/);
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  await press(/Omar/);
  // The very entry from the list is passed on, without another request for it.
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.MoneyCreditsSentTransactionDetailsScreen",
    passProps: { data: transactions[0] },
  });
});

test("a rejected request reads so at once", async () => {
  const { navigator } = await open();
  await press("Requests", "tab");
  await press(/Fatima/);
  // The overlay isn't really drawn here, so the test takes the callback from its props and calls
  // it as the details screen would.
  const [request] = navigator.showOverlay.mock.lastCall ?? [];
  (request as { passProps: { onRejectSuccess(code: string): void } }).passProps.onRejectSuccess("RQ1");
  await settle();
  // The server still answers PENDING for RQ1, so this text can only come from what the screen
  // itself remembers.
  expect(screen.getByText("Rejected")).toBeTruthy();
});

// RQ1 is in the list as received and RQ2 as sent; RQ9 isn't there at all and is opened by its
// code.
test.each([
  ["RQ1", "Received", { requestId: "RQ1" }],
  ["RQ2", "Sent", { data: requests[1] }],
  ["RQ9", "Received", { requestId: "RQ9" }],
])("the link to %s opens its details, once", async (requestId, kind, passProps) => {
  const { navigator, phone } = await open({ requestId });
  // The calls are flattened and compared with a list of one, so a second opening would fail the
  // test.
  expect(navigator.showOverlay.mock.calls.flat()).toMatchObject([
    { screen: `zarn.MoneyCreditsRequest${kind}DetailsScreen`, passProps },
  ]);
  expect(phone.navigation.updateProps).toHaveBeenCalledWith("screen", { requestId: null });
});

test("a list that fails leaves the other as it is", async () => {
  const { server } = await open({}, { "transactions/history": new Refused("Try later") });
  expect(screen.getByRole("alert").textContent).toBe("Try later");
  await press("Requests", "tab");
  expect(screen.getByText("Fatima")).toBeTruthy();
  await press("Transactions", "tab");
  // The reply is exchanged before the retry, which then finds an empty list instead of the
  // refusal.
  server.replies["transactions/history"] = [];
  await press("Try again");
  expect(screen.getByText("No transactions yet")).toBeTruthy();
});
