/*
 * Plays the payment status screen against a fake server and fake timers. The tests cover how long
 * an order is asked about, what the customer sees at the end, and what can be done with delivered
 * codes: copy, redeem, and open the invoice. Replies can be changed after the screen is open,
 * which is how an order gets delivered midway.
 */
import { screen } from "@testing-library/react";
import { Linking } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { GameCardsPaymentStatusScreen } from "./GameCardsPaymentStatusScreen";

// The screen waits between its questions, so real timers would make these tests last a minute or
// more. They are put back after a test so that the next one starts afresh.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const open = async (answer: Reply) => {
  const view = await showScreen(
    GameCardsPaymentStatusScreen,
    { orderId: "G1" },
    { answers: { "order/status": answer } },
  );
  // Counts the requests at the moment of the call, so it has to be called after the time has
  // passed.
  const questions = () => view.server.asked.filter((path) => path.endsWith("order/status")).length;
  return { ...view, questions };
};
const onward = () => screen.queryByRole("button", { name: "Continue shopping" });
/**
 * Sixty awaited steps of 1000 ms, so that the work of one second is done before the next begins.
 */
const minute = async () => {
  for (let second = 0; second < 60; second += 1) await settle(1000);
};

// A row holds the end of the test's name, the server's reply, the number of questions expected and
// the final text. Open orders and a silent server lead to 11 questions; FAILED and the unknown
// ON_HOLD end the asking after the first.
test.each<[string, Reply, number, string]>([
  [
    "is paid but not delivered",
    { orderNr: "G1", status: "PURCHASE_PENDING" },
    11,
    "Your order is still open",
  ],
  ["isn't paid yet", { orderNr: "G1", status: "PAYMENT_PENDING" }, 11, "Your order is still open"],
  ["can't be asked about", silence, 11, "Your order is still open"],
  ["has failed", { orderNr: "G1", status: "FAILED" }, 1, "Your order failed"],
  ["has a status of its own", { orderNr: "G1", status: "ON_HOLD" }, 1, "Getting your codes…"],
])("an order that %s leaves a way on", async (_, answer, count, text) => {
  const { questions } = await open(answer);
  // Orders that are asked about repeatedly must still be waiting after 20 seconds, without the
  // button to go on. The minute that follows brings the total to 80 seconds, by which time the
  // asking has ended.
  if (count > 1) {
    await settle(20_000);
    expect([screen.queryByText("Getting your codes…") !== null, onward()]).toEqual([true, null]);
  }
  await minute();
  expect([screen.queryByText(text) !== null, onward() !== null, questions()]).toEqual([true, true, count]);
});

test("the codes come as soon as the server has them", async () => {
  const { server } = await open({ orderNr: "G1", status: "PURCHASE_PENDING" });
  server.replies["order/status"] = {
    orderNr: "G1",
    status: "SUCCESS",
    cards: [
      { serialCode: "ABCD-EFGH", serialNumber: "77" },
      null,
      { redeemNowUrl: "https://play.example/?c=" },
    ],
  };
  await settle(3000);
  expect(screen.getByRole("button", { name: /ABCD-EFGH/ })).toBeTruthy();
  expect(screen.getByText(/Serial number:.*77/)).toBeTruthy();
  // Of the three entries the null is skipped, and the first has no redeemNowUrl, which leaves one
  // button.
  expect(screen.getAllByRole("button", { name: "Redeem now" })).toHaveLength(1);
});

test("a press copies the code, and says so for three seconds", async () => {
  const { phone } = await open({ orderNr: "G1", status: "SUCCESS", cards: [{ serialCode: "ABCD" }] });
  await press(/ABCD/);
  // The second press comes 2 seconds after the first and copies again, but doesn't prolong the
  // message: one more second makes 3 since the first press, and it is gone.
  await settle(2000);
  await press(/ABCD/);
  expect(phone.clipboard.setString.mock.calls).toEqual([["ABCD"], ["ABCD"]]);
  expect(screen.getByText("Code copied")).toBeTruthy();
  await settle(1000);
  expect(screen.queryByText("Code copied")).toBeNull();
});

test.each([
  ["https://play.example/?c=", true, ["https://play.example/?c=A B"]],
  ["https://play.example/?c=", false, []],
])("the code goes behind %s, which the phone can open: %s", async (redeemNowUrl, canOpen, opened) => {
  vi.spyOn(Linking, "canOpenURL").mockResolvedValue(canOpen);
  const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  // The spy may still be the one from the row before, whose calls would be counted too.
  openURL.mockClear();
  await open({ orderNr: "G1", status: "SUCCESS", cards: [{ serialCode: "A B", redeemNowUrl }] });
  await press("Redeem now");
  expect(openURL.mock.calls.flat()).toEqual(opened);
});

test("an invoice without an address says so, and can be asked for again", async () => {
  const { server, navigator } = await open({
    orderNr: "G1",
    status: "SUCCESS",
    invoiceUrl: "https://api-app.zarn.example/invoice",
  });
  server.replies.invoice = { invoice_link: "javascript:alert(1)" };
  await press("See the invoice");
  // The first link isn't a web address, so an alert appears and no modal opens. The later check of
  // showModal finds just the one call from the second press, which shows that the button works
  // again after a failure.
  expect(screen.getByRole("alert").textContent).toBe("Something went wrong. Please try again.");
  server.replies.invoice = { invoice_link: "https://www.zarn.example/i" };
  await press("See the invoice");
  expect(navigator.showModal.mock.calls).toEqual([
    [{ screen: "zarn.WebViewScreenWithCancel", passProps: { uri: "https://www.zarn.example/i" } }],
  ]);
});
