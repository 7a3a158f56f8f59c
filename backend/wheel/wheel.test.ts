// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { apply, coupons } from "../cart/coupons";
import { ask } from "../testing";

/**
 * Set anew before each test and sent along with each request, so that call needs no visitor
 * argument.
 */
let visitor = "";
/**
 * A body turns the request into a POST. An empty object is enough, which is how the spins are
 * sent.
 */
const call = (path: string, body?: object) =>
  ask(`/_svc/${path}`, { ...(body && { method: "POST", body }), visitor }).then(({ data }) => data);

// Only Date is faked, so promises and real timers go on as usual. The task's id makes each test a
// visitor of its own.
beforeEach(async ({ task }) => {
  vi.useFakeTimers({ toFake: ["Date"] });
  visitor = task.id;
  await call("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
});
afterEach(() => {
  vi.useRealTimers();
});

test("a prize is a code of the winner's own, which the cart takes until it expires", async () => {
  // Finds the sample win "5% back", as the other one belongs to food.
  const reward = (await call("wheel-v1/rewards")).data.rewards.find(
    ({ mpCode }: { mpCode: string }) => mpCode === "zarn",
  );
  const { couponCode, expiresAt } = reward;
  const shop = { country: "AE", marketplace: "zarn" } as const;
  expect(Object.keys(coupons)).not.toContain(couponCode);
  // 5% of 20,000 is 1000.
  expect(apply(couponCode, 20_000, shop, false)).toMatchObject({ cashback: 1000 });
  vi.setSystemTime(Date.parse(expiresAt) + 1);
  expect(apply(couponCode, 20_000, shop, false).error?.en).toBe("This coupon has expired.");
});

test("three spins, each with the prize that it stops at, then none until the clock has run out", async () => {
  const { segments } = (await call("wheel-v1/wheel/lucky")).data;
  for (const left of [2, 1, 0]) {
    const { segment, reward } = (await call("wheel-v1/wheel/lucky/spin", {})).data;
    expect(segments[segment].mpCode).toBe(reward.mpCode);
    // 10 seconds are past the 8 that a coupon stays pending.
    vi.advanceTimersByTime(10_000);
    const ready = (await call(`wheel-v1/wheel/${reward.spinCode}/reward`)).data;
    expect([ready.status, Boolean(ready.couponCode)]).toEqual(["processed", reward.type === "unlock_coupon"]);
    expect((await call("wheel-v1/wheel/lucky")).data.remainingSpins).toBe(left);
  }
  expect((await call("wheel-v1/wheel/lucky/spin", {})).status).toBe("error");
  // The wait of 120 seconds began with the third spin, 10 seconds before this step, so it is over
  // now.
  vi.advanceTimersByTime(120_000);
  expect((await call("wheel-v1/wheel/lucky")).data.remainingSpins).toBe(3);
});
