/*
 * Checks what the payment status screen tells the customer for different states of an order and
 * its payment, including a server that doesn't answer. Each test mounts the screen with prepared
 * replies by path, moves the clock on with settle, and then reads the text on the screen. Tests
 * that involve a payment first keep its secret under the order's number; they use G2 and G3, so
 * that the tests with G1 stay without one.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Reply, silence } from "../../../shell/testing/fakeServer";
import { settle, showScreen } from "../../../shell/testing/showScreen";
import { giftCardPayments } from "../giftCardPayments";
import { GiftCardsPaymentStatusScreen } from "./GiftCardsPaymentStatusScreen";

// The clock is faked before the screen mounts, so the waits of up to 40 seconds below take no real
// time. The void drops the returned value, as Vitest would run a returned function as a cleanup.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const order = { order_nr: "G1", total_amount: 150, quantity: 3 };
/**
 * The null stands for a gap in the server's list, which the screen has to bear.
 */
const cards = [{ reference_nr: "R1" }, null];

/**
 * Opens order G1 with the given reply for its details and prepares no answer about a payment.
 */
const open = (details: Reply) =>
  showScreen(GiftCardsPaymentStatusScreen, { orderId: "G1" }, { answers: { "order/G1/details": details } });

test.each<[string, Reply, string]>([
  ["cards", { data: { ...order, giftcard_list: cards } }, "Your gift cards are ready"],
  ["a failure", { data: { ...order, order_status: "failed" } }, "Your order didn't go through"],
  ["nothing yet", { data: order }, "Your payment isn't confirmed yet"],
  ["no answer", silence, "Your payment isn't confirmed yet"],
])("with %s from the server it says: %s", async (_, details, title) => {
  await open(details);
  // The wait is the same for all rows: an order that is still open or unanswered needs the time to
  // come to its final words, and the settled ones must still show theirs after it.
  await settle(20_000);
  expect(screen.getByRole("heading", { name: title })).toBeTruthy();
});

test.each<[string, Reply, string]>([
  ["was confirmed", { status: "payment_captured" }, "Your money goes back to the card that paid."],
  ["was refused", { status: "payment_rejected" }, "Nothing was charged"],
  ["can't be asked about", silence, "No cards were sent."],
])("an order that failed after its payment %s says of the money what is known", async (_, status, text) => {
  giftCardPayments.keep("G2", "S");
  const { server } = await showScreen(
    GiftCardsPaymentStatusScreen,
    { orderId: "G2" },
    {
      answers: {
        "order/G2/details": { data: { ...order, order_status: "failed" } },
        "paymentintent/status": status,
      },
    },
  );
  await settle(500);
  const words = document.body.textContent;
  expect(words).toContain(text);
  // Words about money may appear only if the payment's state is known. In the first two rows the
  // pattern has to match; in the last, where the server is silent, neither "charged" nor "money"
  // may be on the screen.
  expect(/charged|money/.test(words)).toBe(text !== "No cards were sent.");
  // Shows that the kept secret is what the server was asked with.
  expect(server.bodies).toContainEqual({ clientSecret: "S" });
});

// Both orders are open, so the title depends on the payment alone: a refunded one must not be
// called paid.
test.each<[string, Reply, string]>([
  ["is confirmed", { status: "payment_confirmed" }, "Paid, your cards are coming"],
  ["has gone back", { status: "payment_refunded" }, "Your payment isn't confirmed yet"],
])("an order that stays open although its payment %s says of it: %s", async (_, status, title) => {
  giftCardPayments.keep("G3", "S");
  const answers = { "order/G3/details": { data: order }, "paymentintent/status": status };
  await showScreen(GiftCardsPaymentStatusScreen, { orderId: "G3" }, { answers });
  await settle(20_000);
  expect(screen.getByRole("heading", { name: title })).toBeTruthy();
});

test("an order's amount may be a text: two cards for 1,000 are worth 500 each", async () => {
  await open({ data: { order_nr: "G1", total_amount: "1,000.00", quantity: 2, giftcard_list: cards } });
  await settle(500);
  // The pattern allows a currency before the number but no digit, so 500.00 matches while 1,500.00
  // wouldn't.
  expect(screen.getByText(/^\D*500\.00$/)).toBeTruthy();
});

test("an order that stays open leads back to the store by itself", async () => {
  const { navigator } = await open({ data: order });
  await settle(20_000);
  // Makes sure the screen doesn't leave too early: after 20 seconds the customer can still read
  // it.
  expect(navigator.popToRoot).not.toHaveBeenCalled();
  // The time passes in steps of a second, so the screen can render in between and a timer set in
  // one step can run in a later one. The check after it also fails if the way back is taken twice.
  for (let second = 0; second < 20; second += 1) await settle(1000);
  expect(navigator.popToRoot).toHaveBeenCalledOnce();
});

test.each<[string, unknown]>([
  ["the cards' references", [{ amount: 50 }, { amount: 50 }]],
  ["the cards", ""],
])("where the server leaves out %s nothing stands in their place", async (_, giftcard_list) => {
  // React reports list items without a usable key through console.error, so the spy has to be in
  // place before the screen opens. The first row has two cards without references to provoke this;
  // the second has an empty text where a list belongs.
  const complain = vi.spyOn(console, "error");
  await open({ data: { total_amount: 50, order_status: "completed", giftcard_list } });
  await settle(500);
  expect(screen.getByRole("heading", { name: "Your gift cards are ready" })).toBeTruthy();
  expect(screen.queryByText(/undefined/)).toBeNull();
  expect(complain).not.toHaveBeenCalled();
});
