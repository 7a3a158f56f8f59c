// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { restaurants } from "../catalog/restaurants";
import { kilometresBetween } from "../geography";
import { ask } from "../testing";
import { isSoldOut } from "./menu";
import { isOverworked } from "./orders";

const host = "https://api-food.zarn.example/_svc/mp-food-api-mpzarn";
const main = "https://api-app.zarn.example/_svc/customer-v1";
const headers = { "x-locale": "en-ae", "x-experience": "food" };
let visitor = "";
/**
 * Unwraps the answer's body and its data field, so the status is lost. A test that needs the
 * status calls ask itself.
 */
const get = async (address: string) => (await ask(address, { headers, visitor })).data.data;
const post = async (address: string, body: object) =>
  (await ask(address, { method: "POST", headers, body, visitor })).data.data;
/**
 * Moves the clock without really waiting. Orders work out their step from the current time, so the
 * next request sees the later state.
 */
const wait = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

beforeEach(async ({ task }) => {
  // The id of the test serves as its visitor, which keeps its orders and credits apart from those
  // of other tests. It has to be set before the sign-in below.
  visitor = task.id;
  // Only Date is faked. Real timers go on working, so requests that depend on them don't hang.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-23T12:00:00Z") });
  await post(`${main}/auth/signin`, { email: "layla@mail.example", password: "sunny-day-7" });
});
afterEach(() => vi.useRealTimers());

/**
 * Takes a basket through the whole checkout and gives back the order number. The flag picks a
 * restaurant that will refuse the order or one that will cook it.
 */
async function order(isRefused: boolean, qty = 3, walletAmount = 0): Promise<string> {
  // Level 3 is left out because its riders can't be followed and their delivery can't be rated.
  const restaurant = restaurants.find(
    (one) => one.isOpen && isOverworked(one) === isRefused && one.level < 3,
  );
  // A dish without choices can be ordered by its code and quantity alone.
  const dish = restaurant?.menu.find((one) => one.choices.length === 0 && !isSoldOut(one));
  const [address] = await get(`${main}/customer/addresses/v2`);
  const { checkoutSessionCode: sessionCode } = await post(`${host}/session/create`, {
    outletCode: restaurant?.code,
    items: [{ itemCode: dish?.code, qty }],
    addressCode: address.addressCode,
  });
  const { cart } = await get(`${host}/order/homepage`);
  expect(cart).toMatchObject({ outletCode: restaurant?.code, itemCount: qty });
  await post(`${host}/session/set-coupon-code`, { sessionCode, couponCode: "SUPPER10" });
  const method = { sessionCode, paymentMethod: "postpaid", walletAmount };
  // What is due after credits comes from the server and is sent back when the order is placed.
  const { orderPaymentAmount } = await post(`${host}/session/set-payment-method`, method);
  return (await post(`${host}/session/place-order`, { sessionCode, orderPaymentAmount })).orderNr;
}

test("a rider brings the order nearer, and then the home asks about it until it is told not to", async () => {
  const orderNr = await order(false);
  const follow = () => get(`${host}/order/tracking/${orderNr}`);
  expect(await follow()).toMatchObject({ status: "placed", progressBarNumber: 0 });
  expect((await get(`${host}/order/homepage`)).active).toMatchObject([{ orderNr, status: "placed" }]);
  // By now the food has been picked up, which is the only step that shows a rider.
  wait(90);
  const away = async () => {
    const { rider, address } = await follow();
    const [from, to] = [rider.location, address.location].map(({ lat, lng }) => ({
      latitude: lat,
      longitude: lng,
    }));
    // NaN is not less than any number, so a missing position fails the comparison instead of
    // passing as nearer.
    return from && to ? kilometresBetween(from, to) : Number.NaN;
  };
  const first = await away();
  wait(60);
  expect(await away()).toBeLessThan(first);
  wait(60);
  expect(await follow()).toMatchObject({ status: "delivered", progressBarNumber: 3 });
  await post(`${host}/order/set-order-rating`, { orderNr, deliveryRating: 4 });
  expect((await follow()).ratingInfo.deliveryRating).toBe(4);
  const { active, todoRating } = await get(`${host}/order/homepage`);
  // A delivered order moves from the active list to those to be rated, and stays there after a
  // rating until it is dismissed.
  expect([active, todoRating]).toMatchObject([[], [{ orderNr, rating: { deliveryRating: 4 } }]]);
  expect(await post(`${host}/order/dismiss-rating`, { orderNr })).toEqual({ active: [], todoRating: [] });
});

test("the dishes of a past order add up to its subtotal, whatever the restaurant took off", async () => {
  const { items, orderSubtotal } = await post(`${host}/order/details`, { orderNr: await order(false) });
  const sum = items.reduce(
    (all: number, one: { price: number; qty: number }) => all + one.price * one.qty,
    0,
  );
  // Prices are decimals here, so their sum may differ from the subtotal by a rounding error.
  expect(sum).toBeCloseTo(orderSubtotal);
});

test("nothing is called free where the long way still costs something", async () => {
  // The limit is the same as in isFar, and a restaurant at exactly 7 km is not far.
  for (const { code, kilometres } of restaurants.filter((one) => one.kilometres > 7)) {
    const outlet = await post(`${host}/consumer/restaurant/outlet/details`, { outletCode: code });
    expect(outlet, `${code}, ${kilometres} km`).toMatchObject({ deliveryFee: expect.any(Number) });
    expect([outlet.deliveryFee > 0, outlet.vipNudgeMessage]).toEqual([true, undefined]);
  }
});

test("only who has paid for the delivery hears that a member has not", async () => {
  const offers: boolean[] = [];
  // Two units stay below the price from which delivery is free, and ten go past it.
  for (const qty of [2, 10]) {
    const orderNr = await order(false, qty);
    // The offer is only part of the answer while the order is being prepared or delivered, so a
    // freshly placed one wouldn't have it.
    wait(30);
    offers.push("vipNudgeInfo" in (await get(`${host}/order/tracking/${orderNr}`)));
  }
  expect(offers).toEqual([true, false]);
});

test("a restaurant with too much to do refuses, and the customer can go back to it", async () => {
  const orderNr = await order(true);
  wait(20);
  const { status, restaurant } = await get(`${host}/order/tracking/${orderNr}`);
  // The outlet code is what lets the app lead back to the restaurant after a refusal.
  expect([status, Boolean(restaurant.outletCode)]).toEqual(["failed", true]);
  expect((await ask(`${host}/order/tracking/F0`, { headers, visitor })).status).toBe(404);
});

test.each([
  ["what was spent comes back where the restaurant can't cook", true],
  ["cashback comes with the food", false],
])("%s, once", async (_, isRefused) => {
  const balance = async () =>
    (await ask("/_svc/payments-public/config", { visitor })).data.zarnCreditsBalance;
  const before = await balance();
  await order(isRefused, 3, 1);
  // Shows that credits were really used. Otherwise an unchanged balance after a refusal would
  // prove nothing.
  const spent = before - (await balance());
  expect(spent).toBeGreaterThan(0);
  wait(300);
  const after = await balance();
  // A refusal restores the balance exactly. A delivered order only has to bring back something on
  // top of what was left.
  if (isRefused) expect(after).toBe(before);
  else expect(after).toBeGreaterThan(before - spent);
  // More time and another request must not pay the refund or the cashback a second time.
  wait(300);
  expect(await balance()).toBe(after);
});
