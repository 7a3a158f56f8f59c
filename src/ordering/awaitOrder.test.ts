/*
 * Runs followOrder with the shop's kind of order against a fake server and checks how it ends. The
 * server is given answers about order N1 in a set order, and the fake clock is moved where the
 * code pauses between questions. The cases cover paying, payments that come to nothing, lost
 * answers, a closed bank page and a change of marketplace.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { ApiClient } from "../api/ApiClient";
import type { CheckoutV2OrderStatusData } from "../checkout/CheckoutSessionData";
import { shopOrders } from "../checkout/shopOrders";
import { payIntent } from "../payment/payIntent";
import type { OrderEnd } from "./OrderKind";
import { followOrder } from "./placeOrder";

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const payment = { paymentMethodCode: "cc_zarnpay", idCustomerToken: "1", cvv: "123", orderNumber: "N1" };
const follow = () =>
  followOrder(shopOrders, {
    orderNumber: "N1",
    isHere: () => true,
    pay: payIntent(fakeNavigator(), payment),
  });
const open = { status: "pending", clientSecret: "S" };
const placed = { status: "confirmed" };
/**
 * Gives one answer per question and repeats the last: inTurn(open, placed) says open once, then
 * placed each time. The array is used up, so each server needs its own.
 */
const inTurn =
  (...answers: unknown[]) =>
  () =>
    answers.length > 1 ? answers.shift() : answers[0];

// Each row holds the answers about the order, those to the payment calls, the expected end and the
// number of payments completed. A refusal in words ends as "refused", a bare status such as
// payment_cancelled as "unclear".
test.each([
  ["needs no payment", [{ status: "pending" }, placed], {}, "placed", 0],
  ["is paid", [open, placed], { complete: { status: "payment_confirmed" } }, "placed", 1],
  ["is captured", [open, placed], { complete: { status: "payment_captured" } }, "placed", 1],
  [
    "waits for its payment's word",
    [open, open, placed],
    { complete: { status: "payment_confirmed" } },
    "placed",
    1,
  ],
  ["lost the answer to its payment", [open, placed], { complete: silence }, "placed", 1],
  ["is refused", [open, { status: "failed" }], { complete: new Refused("No") }, "failed", 1],
  [
    "stays open after its payment was cancelled",
    [open],
    { complete: { status: "payment_cancelled" } },
    "unclear",
    1,
  ],
  ["can be paid otherwise", [open], { complete: new Refused("No") }, "refused", 1],
  ["nobody can tell about", [null], {}, "open", 0],
  ["has no status", [{}], {}, "open", 0],
  ["the server is silent about", [silence], {}, "open", 0],
])("an order that %s", async (_, orders, answers, end, payments) => {
  vi.spyOn(Alert, "alert").mockImplementation((_title, _text, buttons) => buttons?.[0]?.onPress?.());
  const server = fakeServer({
    "order-status": inTurn(...orders),
    "paymentintent/status": { status: "payment_confirmed" },
    ...Object.fromEntries(Object.entries(answers).map(([name, answer]) => [`paymentintent/${name}`, answer])),
  });
  let result: OrderEnd<CheckoutV2OrderStatusData> | undefined;
  void follow().then((value) => {
    result = value;
  });
  // The end is read from a variable, not awaited, so a run that never settles fails the check
  // instead of hanging.
  await vi.advanceTimersByTimeAsync(5000);
  expect(result?.end).toBe(end);
  // An order that still reads as open after its payment isn't paid again: open, open, placed
  // completes one payment.
  expect(server.asked.filter((path) => path.endsWith("complete"))).toHaveLength(payments);
});

test.each<[string, unknown[], string]>([
  ["still waits", [open], "unclear"],
  ["stands all the same", [open, placed], "placed"],
  ["can't be asked about", [silence], "open"],
])(
  "after a payment that failed the order itself decides, also for who comes back: it %s",
  async (_, word, end) => {
    const failed = { status: "payment_failed" };
    // The first round pays and sees the failure itself; the second never calls pay and learns it
    // from the payment's status.
    for (const isAskedOnce of [false, true]) {
      fakeServer({
        "order-status": inTurn(open, ...word),
        "paymentintent/complete": failed,
        "paymentintent/status": failed,
      });
      const result = followOrder(shopOrders, {
        orderNumber: "N1",
        isHere: () => true,
        isAskedOnce,
        pay: payIntent(fakeNavigator(), payment),
      });
      // After a failed payment the order is asked about for five more seconds, so six let the rows
      // without a final word settle.
      await vi.advanceTimersByTimeAsync(6000);
      expect(await result).toMatchObject({ end, orderNumber: "N1" });
    }
  },
);

test.each([
  ["placed", placed],
  ["open", open],
])("who closes the bank's page hears what came of the order there: %s", async (end, word) => {
  fakeServer({ "order-status": inTurn(open, word) });
  // Closing the page uses up the patience: the next answer is the last, asked for without a pause,
  // so the clock needn't move.
  const pay = async () => ({ end: "left" }) as const;
  const visit = { orderNumber: "N1", isHere: () => true, pay };
  expect(await followOrder(shopOrders, visit)).toMatchObject({ end, orderNumber: "N1" });
});

test("who goes on to another marketplace meanwhile still hears of the order where it was placed", async () => {
  const asked: unknown[] = [];
  const baseURL = "https://shop.zarn.example";
  ApiClient.defaults.baseURL = baseURL;
  fakeServer({ "order-status": inTurn({ status: "pending" }, placed) });
  const { adapter } = ApiClient.defaults;
  ApiClient.defaults.adapter = (request) => {
    asked.push(request.baseURL);
    return (adapter as (one: typeof request) => Promise<never>)(request);
  };
  const end = follow();
  ApiClient.defaults.baseURL = "https://groceries.zarn.example";
  await vi.advanceTimersByTimeAsync(2000);
  expect(await end).toMatchObject({ end: "placed" });
  // The second question goes out after the switch, so equal addresses show that the order kept its
  // own.
  expect(asked).toEqual([baseURL, baseURL]);
});
