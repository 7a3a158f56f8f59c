/*
 * Runs followPayment on fake time, with scripted servers, a navigator that merely records the
 * bank's pages, and an Alert that presses its own buttons. A test states the answers and the
 * presses, lets time pass with wait, and then looks at the end, the questions asked and the number
 * of requests. What matters most is that a payment is sent off once and that doubt is never taken
 * for a refusal.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { openPayment } from "../marketplace/openPayment";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { WebViewScreenProps } from "../webview/WebViewScreen";
import { followPayment, type PaymentEnd } from "./followPayment";

/**
 * A request without a response: the payment may have arrived, so followPayment has to ask how it
 * stands.
 */
const lost = Object.assign(new Error("Network Error"), { request: {} });
/**
 * An answer that counts as a refusal when the payment is sent off. Its message is what the
 * customer gets.
 */
const refusal = { response: { status: 400, data: { error: { message: "Card expired" } } } };

/**
 * This one has a response as well, but it says nothing about the payment, so it must be treated
 * like a lost answer.
 */
const trouble = { response: { status: 504, data: "<html>" } };

/**
 * The props of the bank's pages in the order of opening. Tests call their handlers to play the
 * bank or the customer.
 */
let pages: WebViewScreenProps[];
const navigator = {
  showModal: vi.fn(async ({ passProps }) => void pages.push(passProps)),
} as unknown as ScreenNavigator;

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  pages = [];
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

type Answer = string | null | Error | object;

/** A server that gives these answers in turn, and the last of them for ever. */
function answering(...answers: Answer[]) {
  // Takes answers off the front until one is left, which then stays. Texts become statuses, null
  // an answer without a record, and anything else is thrown.
  const next = vi.fn(async () => {
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    // The address comes with each status, as followPayment reads it just for those that redirect.
    if (typeof answer === "string")
      return { data: { status: answer, redirect_url: "https://bank.example/" } };
    if (answer === null) return { data: null };
    throw answer;
  });
  return next;
}

/** Follows a payment while time runs and buttons of these places are pressed. */
async function run(steps: Partial<Parameters<typeof followPayment>[0]>, ...presses: number[]) {
  const questions: string[] = [];
  // Presses at once, by the button's place: 0 leaves and 1 goes on, in both of the questions used
  // here. Once the presses run out, 0 is taken.
  vi.spyOn(Alert, "alert").mockImplementation((title, _, buttons) => {
    questions.push(title);
    buttons?.[presses.shift() ?? 0]?.onPress?.();
  });
  let end: PaymentEnd | undefined;
  // Not awaited, because the payment can't get on before the test moves the time.
  void followPayment({ navigator, getStatus: answering("payment_confirmed"), ...steps }).then((result) => {
    end = result;
  });
  const wait = async (time: number) => {
    // The async variant also lets promises settle between timers, so even a wait of 0 carries the
    // payment through answers that need no pause.
    await vi.advanceTimersByTimeAsync(time);
    return end;
  };
  return { wait, questions };
}

// The columns are a name, the answers to sending off, the answers to asking, the end, and how
// often the status is asked. In the second row two pending answers cost a pause each, and the
// second question finds the payment captured. In the last row a refusal of the question itself
// ends nothing, as it says nothing about the payment.
test.each([
  ["paid at once", ["payment_confirmed"], [], { end: "paid" }, 0],
  [
    "captured after a while",
    ["payment_pending"],
    ["payment_pending", "payment_captured"],
    { end: "paid" },
    2,
  ],
  ["refused by the bank", ["payment_rejected"], [], { end: "refused", message: "payment_rejected" }, 0],
  ["refused by the server", [refusal], [], { end: "refused", message: "Card expired" }, 0],
  ["sent off without an answer", [lost], ["payment_confirmed"], { end: "paid" }, 1],
  ["sent off to a server in trouble", [trouble], ["payment_confirmed"], { end: "paid" }, 1],
  ["answered without a record", [null], ["payment_confirmed"], { end: "paid" }, 1],
  ["asked about in vain once", ["payment_pending"], [lost, refusal, "payment_confirmed"], { end: "paid" }, 3],
])("a payment that is %s", async (_, first, later, end, questions) => {
  const complete = answering(...(first as Answer[]));
  const getStatus = answering(...(later as Answer[]));
  const { wait } = await run({ complete, getStatus });
  // Five seconds cover the longest row, which pauses three times for a second.
  expect(await wait(5000)).toEqual(end);
  expect([complete.mock.calls.length, getStatus.mock.calls.length]).toEqual([1, questions]);
  expect(openPayment.isOpen()).toBe(false);
});

test("a payment that stays open is never sent again: after two minutes the customer chooses", async () => {
  const complete = answering("payment_pending");
  const getStatus = answering("payment_pending");
  // The first question is answered with checking on, the second with leaving.
  const { wait, questions } = await run({ complete, getStatus }, 1, 0);
  await wait(119_000);
  expect(questions).toEqual([]);
  expect(openPayment.isOpen()).toBe(true);
  // The pauses add up to 120 seconds at this point, so the question comes between 119 and 121.
  // Going on sets the count back to 0, and the next one is due at 240, within the wait that
  // follows.
  await wait(2000);
  expect(questions).toHaveLength(1);
  expect(await wait(121_000)).toEqual({ end: "unknown" });
  expect(questions).toHaveLength(2);
  expect(complete).toHaveBeenCalledOnce();
});

// The capitals make the status unknown, as statuses are compared exactly. The question comes
// without a pause, hence the wait of 0.
test("a status that nobody knows is no refusal: the customer is asked at once", async () => {
  const { wait, questions } = await run(
    { getStatus: answering("Payment_Confirmed", "payment_confirmed") },
    1,
  );
  expect(await wait(0)).toEqual({ end: "paid" });
  expect(questions).toHaveLength(1);
});

const message = (data: string) => ({ nativeEvent: { data, url: "https://bank.example" } });

test("the bank's page ends once, by its message or by coming back to the shop with this order", async () => {
  const getStatus = answering("payment_ready_to_redirect", "payment_confirmed");
  const { wait } = await run({ getStatus, orderNumber: "N7" });
  await wait(0);
  const [page] = pages;
  page?.onMessage?.(message("hello"), navigator);
  // None of these may end the page: another order whose number begins alike, a foreign host, and
  // the shop's address as a mere parameter of the bank's.
  for (const url of [
    "https://www.zarn.example/checkout/payment?order=N70",
    "https://evil.example/checkout/payment?order=N7",
    "https://bank.example/?back=https://www.zarn.example/checkout/payment?order=N7",
  ]) {
    page?.onNavigationStateChange?.({ url } as never, navigator);
  }
  expect(await wait(10_000)).toBeUndefined();
  const back = { url: "https://www.zarn.example/checkout/payment?order=N7" };
  page?.onNavigationStateChange?.(back as never, navigator);
  page?.onMessage?.(message("zarn_app_webview_close"), navigator);
  // By now the page has ended, so neither the message nor the closing may ask the server or the
  // customer again.
  page?.onCancel?.();
  expect(await wait(0)).toEqual({ end: "paid" });
  // Once before the page opened and once after it ended.
  expect(getStatus).toHaveBeenCalledTimes(2);
});

test("a bank whose word is slow to arrive isn't asked twice, unless it has another question", async () => {
  const getStatus = answering("payment_ready_to_redirect");
  const { wait } = await run({ getStatus });
  await wait(0);
  pages[0]?.onMessage?.(message("zarn_app_webview_close"), navigator);
  // The server still redirects, but for 5 seconds after the customer's return that counts as
  // pending. At 4.5 seconds there is one page, at 5.5 the second has opened.
  await wait(4500);
  expect(pages).toHaveLength(1);
  await wait(1000);
  expect(pages).toHaveLength(2);
  getStatus.mockResolvedValue({ data: { status: "payment_confirmed", redirect_url: "" } });
  pages[1]?.onMessage?.(message("zarn_app_webview_close"), navigator);
  expect(await wait(0)).toEqual({ end: "paid" });
});

test("a bank's page that is closed can be taken up again, or left", async () => {
  const getStatus = answering("payment_ready_to_redirect");
  const { wait, questions } = await run({ getStatus }, 1, 0);
  await wait(0);
  pages[0]?.onCancel?.();
  // A single closing can call both handlers, yet it must lead to one question.
  pages[0]?.onClosed?.();
  // The question waits for the next frame, so a wait of 0 wouldn't reach it.
  expect(await wait(100)).toBeUndefined();
  expect(pages).toHaveLength(2);
  // A notification that was pressed closes it without a word.
  pages[1]?.onClosed?.();
  expect(await wait(100)).toEqual({ end: "left" });
  expect(questions).toHaveLength(2);
});
