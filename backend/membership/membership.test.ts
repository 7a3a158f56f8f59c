/*
 * Runs the membership through its HTTP routes, as a browser would, and checks what the answers
 * say. Each test signs in under a visitor name of its own, so memberships don't leak from one test
 * into another. The usual path is prove, subscribe, move the clock on, then read the status,
 * because that read is what begins the membership. Dates and trial lengths are checked in the
 * texts that customers see.
 */
import { afterEach, expect, test, vi } from "vitest";
import { ask } from "../testing";

// Tests move the clock, and a clock left in the future would reach the next test.
afterEach(() => void vi.useRealTimers());

const vip = "/_svc/mp-vip-api-v1";
const pay = "/_svc/mp-payment-api-public/subscription";
const post = (path: string, body: object, visitor: string) => ask(path, { method: "POST", body, visitor });

/**
 * Signs in and returns helpers bound to one visitor and one card, so that a test states only what
 * differs.
 */
async function layla(visitor: string) {
  await post(
    "/_svc/customer-v1/auth/signin",
    { email: "layla@mail.example", password: "sunny-day-7" },
    visitor,
  );
  const card = { paymentMethodCode: "cc_zarnpay", idPaymentCard: "9001" };
  const get = async (path: string) => (await ask(`${vip}/${path}`, { visitor })).data;
  // Both halves of the bank's agreement: the payment's number from the first answer is what the
  // second request needs.
  const prove = async () => {
    const intent = { ...card, idCustomerToken: "9001", cvv: "123", type: "zarn_one" };
    const { data } = await post(`${pay}/create`, intent, visitor);
    return post(`${vip}/payment/save`, { ...card, paymentSubscriptionId: data.subscription_id }, visitor);
  };
  const wish = { ...card, addressKey: "A", planCode: "one_year", isTrialEnabled: true };
  const subscribe = (more = {}) => post(`${vip}/subscription/create`, { ...wish, ...more }, visitor);
  return { card, get, prove, subscribe, visitor };
}

test("a subscription needs the bank's word, is the same when its answer was lost, and begins once", async () => {
  const { get, prove, subscribe, visitor } = await layla("member");
  // No agreement is saved yet, so the wish is refused before a subscription exists.
  expect((await subscribe()).status).toBe(400);
  await prove();
  expect(await get("payment/check-subscription-exist/v2/cc_zarnpay?id_payment_card=9001")).toBe(true);
  const { customerPlanNr } = (await subscribe()).data;
  // The first one is still undecided, so the same plan and card lead back to it.
  expect((await subscribe()).data).toEqual({ customerPlanNr });
  const status = `subscription/status/v2/${customerPlanNr}/cc_zarnpay?id_payment_card=9001`;
  expect((await get(status)).status).toBe("processing");
  // Past the 2500 ms that settle waits for.
  vi.setSystemTime(Date.now() + 5000);
  expect((await get(status)).status).toBe("created");
  expect(await get("membership")).toMatchObject({ isLoyalCustomer: true, onTrialPeriod: true });
  expect((await get("savings")).total).toBe(0);
  await post(`${vip}/subscription/cancel`, { reasonCode: "price", comment: "" }, visitor);
  expect(await get("membership")).toMatchObject({ isLoyalCustomer: false });
  // Leaving doesn't give the trial back, for either plan.
  const { availablePlans } = await get("touchpoints?pages=availablePlans");
  expect(availablePlans.plans.map((plan: { isTrialValid: boolean }) => plan.isTrialValid)).toEqual([
    false,
    false,
  ]);
});

test("a friend's code makes the trial longer, the own one doesn't", async () => {
  const { get } = await layla("friend");
  const own = (await get("touchpoints?pages=referrals")).referrals.referralCode;
  // The code was read before the new name is set, so the cases below also show that it still
  // counts as the customer's own, and still works for a friend.
  await post("/_svc/mp-identity-api/customer/update", { firstName: "Leila" }, "friend");
  const newcomer = {
    firstName: "Noor",
    lastName: "Amin",
    email: "noor@mail.example",
    password: "long enough",
  };
  await post("/_svc/customer-v1/customer", newcomer, "invited");
  // The same code gives 30 days to its owner and 60 to somebody else.
  for (const [code, isValid, days, visitor] of [
    ["OMAR60", true, 60, "friend"],
    [own, false, 30, "friend"],
    [own, true, 60, "invited"],
  ]) {
    const read = async (path: string) => (await ask(`${vip}/${path}`, { visitor })).data;
    expect(await read(`customer-referral/validate/${code}`)).toMatchObject({ isValid });
    const { payment } = await read(`touchpoints?pages=payment&referralCode=${code}`);
    expect(payment.button.subscribe.text).toBe(`Try ${days} days free`);
  }
  const { referrals } = (await ask(`${vip}/touchpoints?pages=referrals`, { visitor: "invited" })).data;
  expect(referrals.dynamicData).toEqual({ referredCount: 0, totalDaysEarned: 0 });
});

test("who changes the plan keeps the days that are left, and hears of them before leaving", async () => {
  // Only Date is faked, so real timers behind the requests keep running. From December 1, a trial
  // of 30 days ends on December 31.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-01T09:00:00Z") });
  const { get, prove, subscribe } = await layla("changes");
  await prove();
  // Reading the status in between matters: without it the new plan wouldn't be in the title yet.
  const change = async (planCode: string) => {
    const { customerPlanNr } = (await subscribe({ planCode })).data;
    vi.setSystemTime(Date.now() + 5000);
    await get(`subscription/status/v2/${customerPlanNr}`);
    return (await get("touchpoints?pages=manageMembership")).manageMembership.imgTitle;
  };
  const leave = async () => (await get("touchpoints?pages=cancelMembership")).cancelMembership.pages[0].title;
  // The dot after AED stands for the non-breaking space in the price.
  expect(await change("one_year")).toMatch(/^Free until Dec 31, 2026, then AED.149 a year/);
  // The new price shows at once, but the free days and their end stay.
  expect(await change("one_month")).toMatch(/^Free until Dec 31, 2026, then AED.19 a month/);
  expect(await leave()).toContain("<b>Dec 31, 2026</b>");
  await post(`${vip}/subscription/cancel`, { reasonCode: "price", comment: "" }, "changes");
  // The trial is spent, so the year is paid from the start and runs 365 days from December 1,
  // 2026.
  expect(await change("one_year")).toMatch(/^AED.149 a year, next on Dec 1, 2027/);
  // A change to the shorter plan doesn't shorten the year that was paid.
  expect(await change("one_month")).toMatch(/^AED.19 a month, next on Dec 1, 2027/);
  expect(await leave()).toContain("<b>Dec 1, 2027</b>");
});

test("a year of savings adds up, and the last one has all its months", async () => {
  const { get } = await layla("saver");
  const year = new Date().getFullYear();
  for (const [query, selected] of [
    ["", year],
    [`?year=${year - 1}`, year - 1],
  ]) {
    const { total, selectedYear, monthlyBreakdown } = await get(`savings${query}`);
    expect(selectedYear).toBe(selected);
    const sum = monthlyBreakdown.reduce((all: number, month: { total: number }) => all + month.total, 0);
    // Compared as one pair, so a failure shows both the number of months and the sum.
    expect([monthlyBreakdown.length, sum]).toEqual([12, total]);
  }
});
