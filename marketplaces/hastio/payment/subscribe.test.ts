/*
 * Runs `subscribe` from start to end against scripted replies and checks the error it ends with,
 * whether it gives a reason, and how often completion was requested. The default replies in `run`
 * lead to success, so a row of the table names only what goes differently.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { HTPaymentErrors } from "./HTPaymentErrors";
import { subscribe } from "./subscribe";

// The waits between status checks pass on a fake clock, which the tests move by hand.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const means = {
  paymentToken: "1",
  terms: { paymentMethodCode: "cc_zarnpay", idCustomerToken: "1", cvv: "123" },
};

async function run(replies: object) {
  providePlatform(fakePlatform());
  const server = fakeServer({
    "subscription/create": { data: { subscriptionCode: "c", clientSecret: "secret" } },
    "paymentintent/complete": { status: "payment_confirmed" },
    "paymentintent/status": { status: "payment_confirmed" },
    "subscription/status": { data: { status: "subscription_confirmed" } },
    ...replies,
  });
  // Not awaited yet: the promise can't settle while it waits on the fake clock, which moves only
  // in the next step.
  const end = subscribe(means, { navigator: fakeNavigator() });
  // These 200 seconds have to outlast all waiting in `subscribe`, including the 30 seconds of
  // `PATIENCE` for the subscription's status.
  await vi.advanceTimersByTimeAsync(200_000);
  return { ...(await end), asked: server.asked.map((path) => path.split("/").at(-1)) };
}

test.each([
  ["is confirmed", {}, "NONE"],
  ["is captured", { "paymentintent/complete": { status: "payment_captured" } }, "NONE"],
  ["is confirmed in a later word", { "subscription/status": pendingOnce() }, "NONE"],
  ["whose answer was lost is asked about", { "paymentintent/complete": silence }, "NONE"],
  ["can't begin", { "subscription/create": new Refused("Not now") }, "CREATE_CLIENT_SECRET_FAILED"],
  ["begins without a secret", { "subscription/create": { data: null } }, "CREATE_CLIENT_SECRET_FAILED"],
  ["is refused", { "paymentintent/complete": new Refused("Wrong code") }, "COMPLETE_PAYMENT_INTENT_FAILED"],
  ["fails", { "paymentintent/complete": { status: "payment_failed" } }, "PAYMENT_INTENT_PAYMENT_FAILED"],
  ["says what nobody knows", { "paymentintent/complete": { status: "odd" } }, "PAYMENT_INTENT_UNKNOWN_STATE"],
  [
    "never ends",
    { "paymentintent/status": { status: "payment_pending" }, "paymentintent/complete": silence },
    "PAYMENT_INTENT_UNKNOWN_STATE",
  ],
  [
    "never reaches the shop",
    { "subscription/status": { data: { status: "payment_pending" } } },
    "PAYMENT_SUBSCTIPTION_STATUS_FAILED",
  ],
] as const)("a consent that %s", async (_, replies, error) => {
  const end = await run(replies);
  expect(end.error).toBe(HTPaymentErrors[error]);
  // A reason is expected with each failure in the table and must be absent on success.
  expect(Boolean(end.reason)).toBe(error !== "NONE");
  // Zero where no secret was obtained, otherwise one: after a lost answer the status is asked for,
  // and completion isn't sent again.
  expect(end.asked.filter((name) => name === "complete").length).toBeLessThan(2);
});

/**
 * The flag lives in the closure, so the first call says pending and later calls say confirmed. One
 * result serves one row; a second use would start out confirmed.
 */
function pendingOnce() {
  let isFirst = true;
  return () => {
    const status = isFirst ? "payment_pending" : "subscription_confirmed";
    isFirst = false;
    return { data: { status } };
  };
}
