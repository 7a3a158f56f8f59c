// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { SummaryEntry } from "../src/orders/OrderSummaryData";
import { products } from "./catalog/products";
import { ask } from "./testing";

/**
 * The stock is well above the 5 pieces that these tests ask for at most, so it doesn't run out on
 * them.
 */
const goods = products.filter(({ shelf, stock }) => shelf === "groceries" && stock > 12);

/**
 * Set to the test's own id before each test, so that carts, orders and credits don't carry over
 * from one to the next.
 */
let visitor = "";
/**
 * A body turns the request into a POST. The last argument names the shop that is asked.
 */
const send = async (address: string, body?: object, mp = "zarn") => {
  const headers = { "x-locale": "en-ae", "x-mp": mp, "x-experience": mp };
  const asked = body ? { method: "POST", body } : {};
  return (await ask(address, { ...asked, headers, visitor })).data;
};
const balance = async () => (await send("/_svc/payments-public/config")).zarnCreditsBalance;
/**
 * Moves the date alone and runs nothing. What has fallen due in the meantime shows up with the
 * next request.
 */
const pass = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);

beforeEach(async ({ task }) => {
  visitor = task.id;
  // Only Date is faked, so promises and real timers still work while a request is under way.
  // Signing in comes after it, to happen at the faked time.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-23T09:00:00Z") });
  await send("/_svc/customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
});
afterEach(() => void vi.useRealTimers());

test("an order's summary adds up, and the credits that paid for it come back once it is cancelled", async () => {
  const before = await balance();
  // The price must exceed the credits on hand, because the test expects them to be used up.
  const { offer } = products.find(({ shelf, price }) => shelf === "goods" && price.AE.price > 100) ?? {};
  await send("/_svc/cart-v1/add-to-cart", { offerCode: offer, quantity: 1 });
  const session = (change: string, body: object) => send(`/_svc/checkout-v2/session/${change}`, body);
  await session("set-donation", { amount: 5 });
  await session("set-credits", { useCredits: true });
  const { total } = await session("set-payment-method", { paymentMethodCode: "cod" });
  const nr = await send("/_svc/checkout-v2/order/place-order", { total });
  expect(await balance()).toBe(0);

  const { invoice } = await send(`/_svc/order/api/v2/order/${nr}`);
  // Drops the tags, then all but digits, dot and minus: "<b>AED 1,250.00</b>" gives 1250. An
  // amount in words, such as "Free", becomes empty and counts as 0.
  const amounts = invoice.sections[0].entries.map(({ amount = "" }: SummaryEntry) =>
    Number(amount.replace(/<[^>]+>|[^\d.-]/g, "") || 0),
  );
  // The last entry is the sum. It has to leave the list before the others are added up.
  const sum = amounts.pop();
  expect(amounts.reduce((all: number, one: number) => all + one, 0)).toBeCloseTo(sum);
  // The session's total still includes what credits will pay: with a total of 150 and 20 in
  // credits, the summary ends at 130.
  expect(sum).toBeCloseTo(total - before);

  const { items, reasons } = await send(`/_svc/order/order_items/cancellable/${nr}`);
  const wish = { items: [{ itemNr: items[0].itemNr, reasonCode: reasons[0].code }] };
  // The second request cancels an item that is already cancelled, and must not pay the credits out
  // twice.
  for (const _ of ["once", "again"]) await send("/_svc/order/order_items/cancel", wish);
  expect(await balance()).toBe(before);
});

test("groceries that are missing are paid back when they are packed, and a changed sum is agreed on anew", async () => {
  const order = (path: string, body: object = {}) => send(`/_svc/order/${path}`, body, "grocery");
  const fill = async () => {
    // One after another, so that each item is in the cart before the next is added.
    for (const { sku } of goods.slice(0, 3)) await order("cart/item/add", { pskuCode: `p${sku}`, qty: 1 });
  };
  const place = (total: number) => order("order/place", { total, checkoutMode: "MANUAL_CHECKOUT" });
  await fill();
  await order("cart/payment-method/set", { paymentMethodCode: "cc_zarnpay", paymentToken: "9001" });
  expect((await place((await order("cart/get")).orderTotal)).orderNr).toBeTruthy();
  // Taken after the first order is placed, so the difference measured later is what that order
  // gives back.
  const before = await balance();

  await fill();
  await order("cart/payment-method/set", {
    paymentMethodCode: "cc_zarnpay",
    paymentToken: "9001",
    useCredits: true,
  });
  const { orderTotal } = await order("cart/get");
  // By now the first order is packed and its missing goods are paid back. The second cart uses
  // credits, so the sum read before no longer holds and a resolution screen comes instead of an
  // order.
  pass(4);
  expect(await place(orderTotal)).toMatchObject({ screenType: "resolution" });
  const back = (await balance()) - before;
  expect(back).toBeGreaterThan(0);
  pass(10);
  await order("order/list", { pageNr: 1 });
  // Neither more time nor a look at the order list pays the same goods back again.
  expect(await balance()).toBeCloseTo(before + back);
  // The very same request goes through the second time, after the changed sum has been shown.
  expect((await place(orderTotal)).orderNr).toBeTruthy();
});

/**
 * Buys one item with the coupon, for cash on delivery. The invoice returned is the cart's, from
 * before the order.
 */
async function orderWith(couponCode: string) {
  const { offer } = products.find(({ shelf, price }) => shelf === "goods" && price.AE.price > 100) ?? {};
  await send("/_svc/cart-v1/add-to-cart", { offerCode: offer, quantity: 1 });
  const { invoice } = await send("/_svc/cart-v1/apply-cart-coupon", { couponCode });
  const { total } = await send("/_svc/checkout-v2/session/set-payment-method", { paymentMethodCode: "cod" });
  return { invoice, nr: await send("/_svc/checkout-v2/order/place-order", { total }) };
}

test("what goes back brings what was paid for it, and to the credits where no card has paid", async () => {
  // The customer prefers refunds to the card, but this order is paid in cash, so the money has to
  // reach the credits.
  await send("/_svc/customerpref-v1/preferences", { data: { refund: ["card"] } });
  const { invoice, nr } = await orderWith("HELLO10");
  expect(invoice.discountCoupon).toBeGreaterThan(0);
  pass(21);
  const { items, addresses } = await send("/_svc/customer-v1/customer/returnable?page=1");
  const { itemId } = items.find(({ orderNr }: { orderNr: string }) => orderNr === nr);
  const entry = { itemId, reasonCode: "other", hasCustomerConsent: true };
  const before = await balance();
  await send("/_svc/customer-v1/customer/returns", { idAddress: addresses[0].id, items: [entry] });
  pass(13);
  // The coupon's part isn't paid back: of a subtotal of 200 with 20 off, 180 return.
  expect(await balance()).toBeCloseTo(before + invoice.subtotal - invoice.discountCoupon);
});

test("what a coupon gives back comes once, with the order, and only in the shop that promises it", async () => {
  const before = await balance();
  const { invoice } = await orderWith("BACK5");
  expect(invoice.cashbackCoupon).toBeGreaterThan(0);
  // Nothing is credited after 19 minutes, and the whole amount after 21, so the order must
  // complete in between.
  pass(19);
  expect(await balance()).toBe(before);
  pass(2);
  // Reading the balance twice shows that the reading itself doesn't credit the amount again.
  for (const _ of ["once", "again"]) expect(await balance()).toBeCloseTo(before + invoice.cashbackCoupon);

  const grocery = (path: string, body: object) => send(`/_svc/order/cart/${path}`, body, "grocery");
  await grocery("item/add", { pskuCode: `p${goods[0]?.sku}`, qty: 5 });
  const { discount } = await grocery("coupon/set", { couponCode: "BACK5" });
  // The refusal comes inside the cart's discount, with an empty couponCode beside the error.
  expect(discount).toMatchObject({ couponCode: "", error: { message: /main shop/ } });
});
