/*
 * Plays orders through the service's own routes, from packing to delivery, cancelling and sending
 * back, and checks statuses, invoices and credits on the way. The states follow from the clock, so
 * the tests move a faked Date on and ask again. Every test starts at the same moment, signed in.
 * Numbers of orders and pieces are read from the answers, and balances are compared with what they
 * were before.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { DailyOrderHelpItem } from "../../../marketplaces/daily/first/orders/DailyOrderData";
import { type Asked, ask } from "../../testing";

const daily = "https://api-daily.zarn.example/_svc";
/**
 * Counts from the faked time and not from the start of the test, so several calls add up.
 */
const minutes = (count: number) => vi.setSystemTime(Date.now() + count * 60_000);
const post = (body: unknown): Asked => ({ method: "POST", body });

beforeEach(async () => {
  // Only Date is faked; timers stay real, so that requests which wait for one still finish.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-23T09:00:00Z") });
  await ask("/_svc/customer-v1/auth/signin", post({ email: "layla@mail.example", password: "sunny-day-7" }));
});
afterEach(() => vi.useRealTimers());

/**
 * Fails with a type error where no order has this status, so a test can't go on without one.
 */
const orderIn = async (status: string): Promise<string> => {
  const { data } = await ask(`${daily}/order-api/order`);
  return data.orders.find((order: { orderStatus: string }) => order.orderStatus === status).orderNr;
};
const details = async (nr: string) => (await ask(`${daily}/order-api/order/${nr}`)).data;

/** What it takes to send one piece of an order back for credits. */
async function returnOf(nr: string) {
  // The help answer holds all that a return needs: the open pieces, the reasons and the addresses.
  // The version is called addressVersion there and addressV in the request.
  const help = (await ask(`${daily}/order-help-api/items/${nr}`)).data;
  const [{ itemNr, unitPrice }] = help.returns;
  const [{ addressCode, addressVersion }] = help.addresses;
  const body = {
    orderNr: nr,
    addressCode,
    addressV: addressVersion,
    refundTo: "credits",
    returnItems: [{ itemNr, reasonCode: help.returnReasons[0].reasonCode }],
  };
  return { itemNr, unitPrice, body };
}

const balance = async () => (await ask("/_svc/payments-public/config")).data.zarnCreditsBalance;

test("an order moves from the shelf to the door, bag by bag", async () => {
  const nr = await orderIn("processing");
  const seen: string[] = [];
  // The pauses add up to 0, 10, 15, 17 and 22 minutes. By 10 one bag has left and by 15 the other;
  // by 17 one has arrived and by 22 both.
  for (const pause of [0, 10, 5, 2, 5]) {
    minutes(pause);
    seen.push((await details(nr)).orderStatus);
  }
  expect(seen).toEqual(["processing", "partially_shipped", "shipped", "partially_delivered", "delivered"]);
  const { shipments, tabOverview } = await details(nr);
  expect(shipments).toHaveLength(2);
  // All pieces are delivered by now, and states without pieces have no tab.
  expect(tabOverview).toHaveLength(1);
});

test("what is taken off an order is gone from it, however often it is asked for", async () => {
  const nr = await orderIn("processing");
  const before = await details(nr);
  const { items, reasons } = (await ask(`${daily}/order/order_items/cancellable/${nr}`)).data;
  const [{ itemNr, unitPrice }] = items;
  const wish = post({ items: [{ itemNr, reasonCode: reasons[0].code }] });
  const credits = await balance();
  // The second round must get the same answer as the first, while the sums below allow for one
  // piece only.
  for (const _ of ["once", "again"]) {
    const { data } = await ask(`${daily}/order/order_items/cancel`, wish);
    expect(data).toMatchObject({ itemsCancelled: [{ itemNr }], itemsNotCancelled: [] });
  }
  // Close and not equal, as the sums are decimals. The piece's price leaves the total and turns up
  // in the credits.
  expect((await details(nr)).invoice.total).toBeCloseTo(before.invoice.total - unitPrice);
  expect(await balance()).toBeCloseTo(credits + unitPrice);
  // By then all bags have left, so the second piece isn't cancelled, though the request itself is
  // answered as usual.
  minutes(20);
  const late = post({ items: [{ itemNr: items[1].itemNr, reasonCode: reasons[0].code }] });
  expect((await ask(`${daily}/order/order_items/cancel`, late)).data.itemsCancelled).toEqual([]);
});

test("an order that credits paid in part still adds up once most of it is cancelled", async () => {
  const send = async (path: string, body: unknown = {}) =>
    (await ask(`${daily}/${path}`, { ...post(body), headers: { "x-mp": "daily" } })).data;
  const { hits } = (await ask(`${daily}/catalog/api/v3/u/fruit`)).data;
  // Nine pieces cost more than the credits hold, so some is left to pay at the door.
  await send("cart-v1/add-to-cart", { offerCode: hits[0].offer_code, quantity: 9 });
  await send("cart-v1/set-daily-cart-preference", { preference: "credit", value: "1" });
  // With cash at the door, cancelling lowers what is still to be paid and gives back only credits
  // that are no longer needed.
  await send("customer-v1/customer/payment-method/default", { payment_method: "cod" });
  const credits = await balance();
  const { orderNr } = await send("checkout/v1/checkout");
  expect(await balance()).toBe(0);

  const { items, reasons } = (await ask(`${daily}/order/order_items/cancellable/${orderNr}`)).data;
  // All but the first piece, so that the order stays alive with one.
  const gone = items
    .slice(1)
    .map(({ itemNr }: { itemNr: string }) => ({ itemNr, reasonCode: reasons[0].code }));
  await send("order/order_items/cancel", { items: gone });
  const { subtotal, feeShipping, discountCredit, total } = (await details(orderNr)).invoice;
  // With credits of 30, a piece at 5 and a fee of 10, the credits now pay 15, nothing is left for
  // the door, and 15 are back in the balance.
  expect([subtotal, total]).toEqual([items[0].unitPrice, 0]);
  expect(discountCredit).toBeCloseTo(subtotal + feeShipping);
  expect(await balance()).toBeCloseTo(credits - discountCredit);
});

test("what is sent back goes once, and its money comes when it has arrived", async () => {
  const nr = await orderIn("delivered");
  const { itemNr, unitPrice, body } = await returnOf(nr);
  const before = await balance();
  const { returnNr } = (await ask(`${daily}/order-help-api/returns`, post(body))).data;
  // The first request has closed the piece, so the same body is refused.
  expect((await ask(`${daily}/order-help-api/returns`, post(body))).status).toBe(409);
  const open = (await ask(`${daily}/order-help-api/items/${nr}`)).data.returns;
  expect(open.map((item: DailyOrderHelpItem) => item.itemNr)).not.toContain(itemNr);

  const list = async () => (await ask(`${daily}/order-help-api/returns`)).data;
  // New requests are put in front, so this one leads the list. It counts as submitted for its
  // first three minutes.
  expect((await list()).returns[0]).toMatchObject({ returnNr, items: [{ itemNr, status: "submitted" }] });
  // A return moves to the receipts after six minutes, and its money is due after nine.
  minutes(10);
  expect((await list()).receipts[0]).toMatchObject({ returnReceiptNr: `${returnNr}-1` });
  await list();
  // Another return of Layla's was on its way, too.
  expect((await balance()) - before).toBeGreaterThanOrEqual(unitPrice);
});

test("in the evening tiles and cart name the same day, and no order on its way was due before", async () => {
  // This is 21:00 in the Emirates, too late for anything to come the same day.
  vi.setSystemTime(new Date("2026-12-23T17:00:00Z"));
  // A visitor of its own keeps this cart apart from the others. Without a body the request stays a
  // plain GET.
  const send = async (path: string, body?: object) => {
    const headers = { "x-locale": "en-ae", "x-mp": "daily" };
    return (await ask(`${daily}/${path}`, { ...(body && post(body)), headers, visitor: "evening" })).data;
  };
  const { hits } = await send("catalog/api/v3/u/fruit");
  expect(hits[0].estimated_delivery_date).toBe("tomorrow");
  const cart = await send("cart-v1/add-to-cart", { offerCode: hits[0].offer_code, quantity: 1 });
  expect(cart.deliverySlotGroup[0].deliveryDate).toBe("2026-12-24");
  // The sign-in before each test was for another visitor, so this one needs its own.
  await send("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  const { orders } = await send("order-api/order");
  const { tabDeliverySlots } = await send(`order-api/order/${orders[0].orderNr}`);
  // The order on its way must be due in the slot that 21:00 lies in, not in one that has passed.
  expect(tabDeliverySlots.deliverySlotGroup[0].deliveryTimeSlotName).toBe("19:00 – 22:00");
});

test("what a coupon has paid of an order is neither subtracted nor paid back for what doesn't stay", async () => {
  const send = async (path: string, body: unknown = {}) =>
    (await ask(`${daily}/${path}`, { ...post(body), headers: { "x-mp": "daily" } })).data;
  // Snacks, because fresh things can't be sent back.
  const { hits } = (await ask(`${daily}/catalog/api/v3/u/snacks`)).data;
  await send("cart-v1/add-to-cart", { offerCode: hits[0].offer_code, quantity: 5 });
  await send("cart-v1/apply-cart-coupon", { couponCode: "HELLO10" });
  await send("customer-v1/customer/payment-method/default", { payment_method: "cod" });
  const { orderNr } = await send("checkout/v1/checkout");

  const { items, reasons } = (await ask(`${daily}/order/order_items/cancellable/${orderNr}`)).data;
  const [{ unitPrice }, ...others] = items;
  const gone = others.map(({ itemNr }: (typeof others)[0]) => ({ itemNr, reasonCode: reasons[0].code }));
  await send("order/order_items/cancel", { items: gone });
  const { invoice } = await details(orderNr);
  expect(invoice.subtotal).toBe(unitPrice);
  // The coupon shrinks with the order to a tenth of what stays. One decimal is compared, which
  // leaves room for rounding.
  expect(invoice.discountCoupon).toBeCloseTo(unitPrice / 10, 1);
  expect(invoice.total).toBeCloseTo(unitPrice - invoice.discountCoupon + invoice.feeShipping);

  // Later than the 22 minutes that delivery takes, so the piece can be sent back.
  minutes(25);
  const { body } = await returnOf(orderNr);
  const before = await balance();
  await ask(`${daily}/order-help-api/returns`, post(body));
  minutes(10);
  // Only what was really paid comes back: a piece at 12.00 with 1.20 from the coupon brings 10.80,
  // and the fee isn't part of it.
  expect((await balance()) - before).toBeCloseTo(unitPrice - invoice.discountCoupon);
});
