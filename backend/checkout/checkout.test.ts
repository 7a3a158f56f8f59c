// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { CartData } from "../../src/cart/CartData";
import type { CheckoutSessionData } from "../../src/checkout/CheckoutSessionData";
import type { CancellableItems, OrderListData } from "../../src/orders/OrderData";
import { products } from "../catalog/products";
import type { PhoneMessage } from "../messages";
import { ask } from "../testing";

/**
 * Set to the running test's id before each test, so that carts, orders and payments of one test
 * don't show up in another. The helpers read it when they are called.
 */
let visitor = "";
const post = (path: string, body: object = {}) => ask(`/_svc/${path}`, { method: "POST", body, visitor });
/**
 * Without arguments this changes nothing that was chosen and just asks for the session as it now
 * stands.
 */
const session = (change = "session", body = {}) => post(`checkout-v2/session/${change}`, body);
const status = async (nr: string) =>
  (await ask(`/_svc/checkout-v2/order/order-status?order_nr=${nr}`, { visitor })).data;
const pay = (name: string, body: object) => post(`mp-payment-api-public/paymentintent/${name}`, body);

/** Layla with a filled cart, who pays in this way. */
beforeEach(async ({ task }) => {
  visitor = task.id;
  const emailOrPhone = "layla@mail.example";
  await post("mp-identity-api/auth/sign-in", { emailOrPhone });
  // The code to sign in with is taken from the visitor's latest message, so the sign-in has to be
  // asked for first.
  const { code: otp }: PhoneMessage = (await ask("/messages", { visitor })).data.at(-1);
  await post("mp-identity-api/auth/verify-sign-in", { emailOrPhone, otp });
  // More than five in stock leaves room for what the tests add and order.
  const cheap = products.find(
    ({ shelf, stock, price }) => shelf === "goods" && stock > 5 && price.AE.price < 200,
  );
  await post("cart-v1/add-to-cart", { offerCode: cheap?.offer, quantity: 1 });
});
// Runs after a failed test too, so a clock that was moved doesn't reach the next test.
afterEach(() => void vi.useRealTimers());

/**
 * Goes the way of the app: choosing a method answers with the session, and its total is sent back
 * as the one that the customer has seen.
 */
async function place(paymentMethodCode: string, cardToken?: string) {
  const { data }: { data: CheckoutSessionData } = await session("set-payment-method", {
    paymentMethodCode,
    cardToken,
  });
  return post("checkout-v2/order/place-order", { total: data.total });
}
const cartCount = async () => (await post("cart-v1/get-cart-count")).data.cartCount;

test("an order that is paid at the door is placed at once, and its cart can't be ordered again", async () => {
  const { data: nr } = await place("cod");
  expect(await status(nr)).toMatchObject({ status: "confirmed", shipments: [{ items: [{}] }] });
  expect(await cartCount()).toBe(0);
  // A total of 1 would be refused for a filled cart as well, so the check looks at the body, which
  // has to name the order that was just placed.
  const again = await post("checkout-v2/order/place-order", { total: 1 });
  expect(again).toMatchObject({
    status: 409,
    data: { screenType: "resolution", actions: [{ params: { orderNr: nr } }, {}] },
  });
});

// The header makes the first request one from Egypt. The second goes without it, and so reads the
// choice of the default country.
test("a donation is chosen in one country's money, and is none in another", async () => {
  const give = { method: "POST", headers: { "x-locale": "en-eg" }, body: { amount: 50 }, visitor };
  expect((await ask("/_svc/checkout-v2/session/set-donation", give)).data.donation).toBe(50);
  expect((await session()).data.donation).toBe(0);
});

test("each thing keeps its promised day from the cart to the order, presents included", async () => {
  const goods = products.filter(
    ({ shelf, stock, price }) => shelf === "goods" && stock > 3 && price.AE.price > 90,
  );
  // Things with three different flags are added so that their promised days differ, which a check
  // below makes sure of.
  for (const flag of ["dartex", "marketplace", "global"]) {
    const offerCode = goods.find(({ flags }) => flags.includes(flag))?.offer;
    await post("cart-v1/add-to-cart", { offerCode, quantity: 1 });
  }
  const { items }: CartData = (await post("cart-v1/get-cart-data")).data;
  // Without a present in the cart the test would say nothing about presents.
  expect(items?.some(({ isFreebie }) => isFreebie)).toBe(true);
  // The two cuts, here and for the parcels below, strip the words around the day, so that cart and
  // order can be compared though they phrase it differently.
  const promised = items?.map(({ title, estimatedDelivery }) => [title, estimatedDelivery?.slice(10, -4)]);
  // Were the days all alike, the comparison below would pass even if the order mixed them up.
  expect(new Set(promised?.map(([, day]) => day)).size).toBeGreaterThan(1);
  const { data: nr } = await place("cod");
  const { dataGroups }: OrderListData = (await ask("/_svc/order/api/v2/orders", { visitor })).data;
  const parcels = dataGroups?.[0]?.data?.filter(({ orderNr }) => orderNr === nr) ?? [];
  const coming = parcels.flatMap(({ items: inside, description }) =>
    (inside ?? []).map(({ title }) => [title, description?.deliveryMessage?.slice(9)]),
  );
  // Parcels group things in another order than the cart, so both lists of pairs are sorted before
  // they are compared.
  expect(coming.sort()).toEqual(promised?.sort());

  // Presents don't come alone.
  const cancellable = await ask(`/_svc/order/order_items/cancellable/${nr}`, { visitor });
  // Presents are missing from what can be cancelled, so this list is shorter than the list of
  // things to come. Once it is cancelled nothing may be pending, which shows that the presents
  // went with it.
  const paid: CancellableItems["items"] = cancellable.data.items;
  expect(paid?.length).toBeLessThan(coming.length);
  const wish = { items: paid?.map(({ itemNr }) => ({ itemNr, reasonCode: "mind" })) };
  await post("order/order_items/cancel", wish);
  const { itemsPending } = (await ask(`/_svc/order/api/order/${nr}`, { visitor })).data;
  expect(itemsPending).toEqual([]);
});

test("a card pays once; until then there is no second order", async () => {
  const { data: nr } = await place("cc_zarnpay", "9001");
  const { clientSecret, status: first } = await status(nr);
  expect(first).toBe("pending");
  // The open payment blocks even an order in cash, and the cart keeps its one thing until the
  // payment is done.
  expect((await place("cod")).status).toBe(409);
  expect(await cartCount()).toBe(1);
  const request = { clientSecret, paymentMethodCode: "cc_zarnpay", idCustomerToken: "9001", cvv: "" };
  // The app may send the same completion again after a lost answer. The second time has to give
  // the same result as the first.
  for (const _ of [1, 2])
    expect((await pay("complete", request)).data).toEqual({ status: "payment_confirmed" });
  expect((await status(nr)).status).toBe("confirmed");
  expect(await cartCount()).toBe(0);
});

// A row holds the bank's answer, the status in which the order ends and how many things are left
// in the cart. After a refusal the cart stays full, so that the customer can try again.
test.each([
  ["accept", "confirmed", 0],
  ["refuse", "failed", 1],
])("a bank that asks the customer: %s", async (answer, end, left) => {
  // Card 9002 is the one that sends the customer to the bank, while 9001 confirms at once.
  const { data: nr } = await place("cc_zarnpay", "9002");
  const { clientSecret } = await status(nr);
  const { data } = await pay("complete", { clientSecret, idCustomerToken: "9002", cvv: "" });
  expect(data.status).toBe("payment_ready_to_redirect");
  // Posts what the button on the bank's page would post, without opening the page.
  await ask(`${data.redirect_url}&answer=${answer}`, { method: "POST", visitor });
  expect((await status(nr)).status).toBe(end);
  expect(await cartCount()).toBe(left);
});

test("a payment that nobody makes can be cancelled, or lapses", async () => {
  const { data: nr } = await place("cc_zarnpay", "9001");
  // The session itself is refused while the payment is open, until `resolve` cancels the payment
  // by its order number.
  expect((await session()).status).toBe(409);
  expect((await session("resolve", { params: { cancel: nr } })).status).toBe(200);
  expect((await status(nr)).status).toBe("failed");
  const { data: other } = await place("tabby");
  // A minute and a second later the open payment has lapsed. Faking nothing but Date leaves real
  // timers running for the requests.
  vi.useFakeTimers({ now: Date.now() + 61_000, toFake: ["Date"] });
  expect((await status(other)).status).toBe("failed");
});

// The order can't be found from Egypt and doesn't block the session there, while the session at
// home still answers 409.
test("an open payment stands in the way in its own country only", async () => {
  const { data: nr } = await place("tabby");
  const inEgypt = { headers: { "x-locale": "en-eg" }, visitor };
  expect((await ask(`/_svc/checkout-v2/order/order-status?order_nr=${nr}`, inEgypt)).status).toBe(404);
  const there = await ask("/_svc/checkout-v2/session/session", { ...inEgypt, method: "POST", body: {} });
  expect(there.status).toBe(200);
  expect((await session()).status).toBe(409);
});

test("a total that the customer hasn't seen is not charged", async () => {
  expect((await post("checkout-v2/order/place-order", { total: 1 })).status).toBe(409);
  // The session still opens, so the refused order has left no open payment behind.
  expect((await session()).status).toBe(200);
});

test("what can't come on the day that the customer has seen is not ordered before they see the new one", async () => {
  // Three minutes before midnight at +04:00. Five minutes later it is 00:02 on the next day, and
  // the promised day has moved on with it.
  vi.useFakeTimers({ now: new Date("2026-12-25T23:57:00+04:00"), toFake: ["Date"] });
  const { total } = (await session("set-payment-method", { paymentMethodCode: "cod" })).data;
  vi.setSystemTime(Date.now() + 5 * 60_000);
  // The same total goes out both times, so what gets the first order refused is the day. Reading
  // the session in between shows the new day and lets the second one pass.
  const order = () => post("checkout-v2/order/place-order", { total });
  expect(await order()).toMatchObject({ status: 409, data: { actions: [{ action: "refresh-page" }] } });
  await session();
  expect((await order()).status).toBe(200);
});

// A lost answer means that the order was placed and the cart is empty. A lost request means that
// nothing happened and the thing is still there. The app gets the same 504 with an HTML body in
// both cases.
test.each([
  ["answer", 0],
  ["request", 1],
])("an order can lose its %s on the way, for trying what the app makes of that", async (lost, left) => {
  await ask("/trouble", { method: "POST", body: { "place-order": lost }, visitor });
  expect(await place("cod")).toMatchObject({ status: 504, data: expect.stringContaining("<html>") });
  expect(await cartCount()).toBe(left);
});
