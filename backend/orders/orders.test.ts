/*
 * Exercises the order routes through whole requests, from signing in to the answer. Only the date
 * is simulated, and since an order's stage follows from the time passed, moving the clock is what
 * moves orders along. Before each test the order list is read and one order number per status is
 * noted, so that a test can pick an order by where it stands.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Asked, ask } from "../testing";

const day = 24 * 60 * 60_000;
const account = { email: "layla@mail.example", password: "sunny-day-7" };
const post = (body: unknown): Asked => ({ method: "POST", body });
const onOrder = (path: string, asked?: Asked) => ask(`/_svc/order/api/order/${path}`, asked);

/** Layla's orders by where they stand. */
const numbers: Record<string, string> = {};
beforeEach(async () => {
  // Faking Date alone leaves real timers running for whatever the requests wait on. The fixed
  // start makes the expected dates in the tests below exact.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-23T09:00:00Z") });
  await ask("/_svc/customer-v1/auth/signin", post(account));
  const { dataGroups } = (await ask("/_svc/order/api/v2/orders")).data;
  for (const { orderNr, type, status } of dataGroups.flatMap(({ data }: { data: object[] }) => data)) {
    // Express orders have the type "dartex" and are passed over. The first number found for a
    // status stays, also from one test to the next, because numbers is never emptied.
    if (type !== "dartex") numbers[status.highStatusCode] ??= orderNr;
  }
});
afterEach(() => vi.useRealTimers());

test("one item of three is cancelled: the others still come, only they are paid, and the rest is refunded", async () => {
  const balance = async () => (await ask("/_svc/customer-v1/credit")).data.data.balance;
  // Read before the cancellation, as the refund is expected to go to the credits.
  const credits = await balance();
  const number = numbers.confirmed ?? "";
  const before = (await onOrder(number)).data;
  const { items, reasons, refundPref } = (await ask(`/_svc/order/order_items/cancellable/${number}`)).data;
  expect(refundPref.name).toBe("Zarn credits");
  expect(items).toHaveLength(3);
  const [{ itemNr, unitPrice, quantity }] = items;
  // The same request is sent twice below, so the second one names an item that is already
  // cancelled.
  const wish = post({ items: [{ itemNr, reasonCode: reasons[0].code }] });
  // The second time the answer to the first was lost.
  for (const _ of ["once", "again"]) {
    const { data } = await ask("/_svc/order/order_items/cancel", wish);
    expect(data).toMatchObject({ itemsCancelled: [{ itemNr }], itemsNotCancelled: [] });
  }
  const after = (await onOrder(number)).data;
  expect(after.itemsPending).toHaveLength(2);
  expect(after.itemsCancelled).toMatchObject([{ itemNr, cancelReasonText: reasons[0].name }]);
  // Amounts here are decimal fractions, so they are compared closely, not exactly.
  expect(after.invoice.total).toBeCloseTo(before.invoice.total - unitPrice * quantity);
  // The balance grows by one refund only, although the request was sent twice.
  expect(await balance()).toBeCloseTo(credits + unitPrice * quantity);
});

test("an order that is moved to another day waits for it", async () => {
  const number = numbers.confirmed ?? "";
  const { dates } = (await onOrder(`${number}/reschedule_dates`)).data;
  // A well-formed date, but a year beyond the six days on offer.
  expect((await onOrder(`${number}/reschedule_order`, post({ scheduledDate: "2027-12-24" }))).status).toBe(
    400,
  );
  // The third date is three days ahead, December 26, and the order starts its stages at 08:00 UTC
  // then.
  await onOrder(`${number}/reschedule_order`, post({ scheduledDate: dates[2].date }));
  // Now it is 09:00 UTC on December 25, before that start, so nothing has been shipped and the
  // order can still be moved.
  vi.setSystemTime(Date.now() + 2 * day);
  expect((await onOrder(number)).data).toMatchObject({ isRescheduleAllowed: true, shipments: [] });
  // An hour past the start is more than the 20 minutes that the stages take.
  vi.setSystemTime(Date.now() + day);
  expect((await onOrder(number)).data.shipments).toMatchObject([{ status: "delivered" }]);
});

test("days are the country's, also where it is past midnight there alone", async () => {
  const dates = async () => (await onOrder(`${numbers.confirmed}/reschedule_dates`)).data.dates;
  const [, , later] = await dates();
  // Moving the order first keeps it changeable. Otherwise it would be delivered long before 22:00,
  // and the dates would be refused.
  await onOrder(`${numbers.confirmed}/reschedule_order`, post({ scheduledDate: later.date }));
  // In the country it is already December 24, so tomorrow is the 25th although UTC still has the
  // 23rd.
  vi.setSystemTime(new Date("2026-12-23T22:00:00Z"));
  expect((await dates()).slice(0, 2)).toEqual([
    { date: "2026-12-25", text: "tomorrow" },
    { date: "2026-12-26", text: "Sat, Dec 26" },
  ]);
});

test("a wish for the delivery holds until the parcel has left", async () => {
  const wish = post({ code: "CONTACTLESS_DELIVERY", isSelected: true });
  const { data } = await onOrder(`${numbers.confirmed}/shipping_preferences`, wish);
  expect(data.shippingPreferences.delivery).toMatchObject([{ status: "active", isChangeable: true }]);
  // This parcel is past "dispatched", so the same wish meets a conflict.
  expect((await onOrder(`${numbers.out_for_delivery}/shipping_preferences`, wish)).status).toBe(409);
});

test("a delivered order has an invoice that only its token opens", async () => {
  expect((await onOrder(`${numbers.confirmed}/invoice-token`)).status).toBe(404);
  const number = numbers.delivered ?? "";
  const { invoice_token: token } = (await onOrder(`${number}/invoice-token`)).data;
  const open = (sent: string) => ask("/_svc/com-documents/invoice-token-json", post({ token: sent }));
  // The pattern [^] also matches line breaks, which a PDF has between its header and the number.
  expect(String((await open(token)).data)).toMatch(new RegExp(`^%PDF[^]+${number}`));
  // One more character makes it a different token. Only the absence of the order number is
  // checked, not the status.
  expect(String((await open(`${token}0`)).data)).not.toContain(number);
});

test("an order's page lists what the support was asked about it", async () => {
  const number = numbers.delivered ?? "";
  const ticketsOf = async () => (await onOrder(number)).data.supportTicketing.tickets;
  // The empty list first shows that the ticket found afterwards is the one made here.
  expect(await ticketsOf()).toEqual([]);
  const ticket = { refType: "order", refCode: number, issueCode: "money", additionalNote: "", itemNrs: [] };
  const { ticketNr } = (await ask("/_svc/order/ticket", post(ticket))).data;
  expect(await ticketsOf()).toMatchObject([{ ticketNr, status: "open" }]);
});
