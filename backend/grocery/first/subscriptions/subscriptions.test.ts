// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type {
  DailySubscriptionSkuData,
  DailySubscriptionsData,
} from "../../../../marketplaces/daily/first/subscriptions/DailySubscriptionData";
import { products } from "../../../catalog/products";
import { ask } from "../../../testing";

const cheese = products.find(({ name, stock }) => name.en === "Halloumi" && stock > 12)?.sku;
let visitor = "";
/**
 * A refusal carries no `data`, so an empty object stands in and the tests can read `status`
 * without a check.
 */
const send = async (method: string, path: string, body?: object) => {
  const headers = { "x-locale": "en-ae", "x-mp": "daily" };
  const { status, data } = await ask(`/_svc/sub-v1/${path}`, { method, headers, visitor, body });
  return { status, data: (data as { data?: DailySubscriptionsData & DailySubscriptionSkuData }).data ?? {} };
};
/**
 * Gives undefined for a day that isn't in the week at all, but an empty list for a day on which
 * nothing comes.
 */
const namesOn = (day: string, { subsWeek = [], skuEnricher = {} }: DailySubscriptionsData) =>
  subsWeek
    .find(({ deliveryDate }) => deliveryDate === day)
    ?.subs?.map(({ sku = "", quantity }) => `${quantity} ${skuEnricher[sku]?.title}`);

beforeEach(async ({ task }) => {
  // Only `Date` is faked, so timers and promises run as usual. The day is a Saturday, which puts
  // the next Monday at 2026-12-28 and the next Thursday at 2026-12-31.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-26T08:00:00Z") });
  // Plans are kept per visitor, so an id for each test keeps one test's changes out of the next.
  visitor = task.id;
  await ask("/_svc/customer-v1/auth/signin", {
    method: "POST",
    visitor,
    body: { email: "layla@mail.example", password: "sunny-day-7" },
  });
});
afterEach(() => vi.useRealTimers());

test("what is subscribed comes on its days, less of it where the customer says so, and never in a pause", async () => {
  const subscription = { quantity: 2, subType: "weekly", subData: { dy: [0, 3], nt: 1 } };
  const { data } = await send("POST", `subscription/${cheese}`, subscription);
  expect(data.subProduct).toMatchObject({ ...subscription, deliverySlot: { deliveryDate: "2026-12-28" } });

  const monday = { deliveryDate: "2026-12-28", view: "week" };
  const { data: changed } = await send("PUT", `schedule/${cheese}`, { ...monday, quantity: 1 });
  expect(namesOn("2026-12-28", changed)).toContain("1 Halloumi");
  expect(namesOn("2026-12-31", changed)).toContain("2 Halloumi");

  const pause = { startDate: "2026-12-28", endDate: "2026-12-30", reasonCode: "holiday" };
  await send("POST", "subscription/pause", pause);
  const { data: week } = await send("GET", "subscription?view=week");
  // Monday lies in the pause and is empty. On Thursday, after the pause, the cheese comes beside
  // the milk that this customer has had on Mondays and Thursdays all along.
  expect([namesOn("2026-12-28", week), namesOn("2026-12-31", week)?.length]).toEqual([[], 2]);
});

test("past deliveries stay as they were when a subscription ends", async () => {
  const calendar = async () => (await send("GET", "subscription?view=calendar&month=12")).data.subsCalendar;
  const before = await calendar();
  const { data: list } = await send("GET", "subscription?view=product");
  for (const { sku } of list.subsProduct ?? []) await send("DELETE", `subscription/${sku}`);
  const after = await calendar();
  // Today belongs to the past here, because a subscription is still due on the day it ends.
  const past = Object.keys(before?.subsDates ?? {}).filter((day) => day <= "2026-12-26");
  // Without this, two empty calendars would pass the comparison below.
  expect(past.length).toBeGreaterThan(5);
  expect(Object.keys(after?.subsDates ?? {})).toEqual(past);
});

test("what is being packed, booked out or unreadable is refused", async () => {
  // In turn: a day that closed the evening before, the hour that is booked out, a weekly plan
  // without days, and a quantity above the limit on a day that is still open.
  const refusals = [
    send("PUT", `schedule/${cheese}`, { deliveryDate: "2026-12-26", view: "week", quantity: 1 }),
    send("POST", "subscription/delivery-time-slot", { deliveryTimeSlotCode: "11", isPreference: true }),
    send("POST", `subscription/${cheese}`, { quantity: 1, subType: "weekly", subData: { dy: [], nt: 1 } }),
    send("POST", `schedule/${cheese}`, { days: [{ deliveryDate: "2026-12-28", quantity: 99 }] }),
  ];
  expect((await Promise.all(refusals)).map(({ status }) => status)).toEqual([409, 409, 400, 400]);
});
