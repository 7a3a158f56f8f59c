// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { OrderPreviewData, PlaceOrderResponse } from "../../src/checkout/CheckoutData";
import { products } from "../catalog/products";
import type { PhoneMessage } from "../messages";
import { ask } from "../testing";

/**
 * Each test gets its own id as visitor, and with it a cart and orders of its own.
 */
let visitor = "";
const post = (path: string, body: object = {}, headers = {}) =>
  ask(`/_svc/${path}`, { method: "POST", body, visitor, headers });

beforeEach(async ({ task }) => {
  visitor = task.id;
  const emailOrPhone = "layla@mail.example";
  await post("mp-identity-api/auth/sign-in", { emailOrPhone });
  const { code: otp }: PhoneMessage = (await ask("/messages", { visitor })).data.at(-1);
  await post("mp-identity-api/auth/verify-sign-in", { emailOrPhone, otp });
  // Things flagged fbz come too soon for a quicker delivery to be offered. Leaving them out gives
  // the previews a second speed, which the tests of fees count on.
  const cheap = products.find(
    ({ shelf, stock, price, flags }) =>
      shelf === "goods" && stock > 5 && price.AE.price < 200 && !flags.includes("fbz"),
  );
  await post("cart-v1/add-to-cart", { offerCode: cheap?.offer, quantity: 1 });
});

afterEach(() => void vi.useRealTimers());

/**
 * Wishes aren't kept between calls, so a test passes the same ones again when it places the order.
 */
const preview = async (wishes: object = {}): Promise<OrderPreviewData> =>
  (await post("checkout/v1/preview", wishes)).data;
/**
 * Previews first, because the order needs the total and the day that the preview showed. `more` is
 * spread last, so a test can put a wrong total in place of the right one.
 */
async function place(wishes: object, more: object = {}): Promise<PlaceOrderResponse> {
  const { invoice } = await preview(wishes);
  return (await post("checkout/v1/checkout", { ...wishes, total: invoice?.total, ...more })).data;
}
const status = async (nr?: string): Promise<PlaceOrderResponse> =>
  (await ask(`/_svc/checkout/v1/checkout/${nr}`, { visitor })).data;
const orderNumbers = async () =>
  JSON.stringify((await ask("/_svc/order/api/v2/orders", { visitor })).data.dataGroups);

test("what the customer wishes for changes what the order costs", async () => {
  const plain = await preview();
  // Changes four things at once: cash adds 5, next-day delivery 10 and the donation 2, while
  // credits take off 20. The sum is compared loosely because the amounts are fractions.
  const dear = await preview({
    paymentMethod: "cod",
    shippingMethod: "NEXT_DAY_DELIVERY",
    donation: 2,
    useCredits: true,
  });
  expect(dear.invoice).toMatchObject({ feePayment: 5, donation: 2, discountCredit: 20 });
  expect(dear.invoice?.total).toBeCloseTo((plain.invoice?.total ?? 0) + 5 + 10 + 2 - 20);
});

test("each speed of delivery costs what the invoice then says", async () => {
  const { validShippingMethods: speeds } = await preview();
  // The cart's own fee is 6, and tomorrow costs 10 more. Asking for either speed must put that
  // same number on the invoice, not add it to the fee.
  expect(speeds?.map(({ priceDifference }) => priceDifference)).toEqual([6, 16]);
  for (const speed of speeds ?? []) {
    const { invoice } = await preview({ shippingMethod: speed.code });
    expect(invoice?.feeShipping).toBe(speed.priceDifference);
  }
});

test("what is traded in for an old phone comes on the day that its page promised, at no cost", async () => {
  // An fbz phone is due tomorrow, so there is one speed to choose, and its code is the next-day
  // one without the surcharge.
  const phone = products.find(({ category, flags }) => category.code === "mobiles" && flags.includes("fbz"));
  const { data } = await post("checkout/tradein/preview", { offerCode: phone?.offer });
  expect(data.validShippingMethods).toMatchObject([{ name: "Get it tomorrow", priceDifference: 0 }]);
  expect(data.shippingMethod).toBe("NEXT_DAY_DELIVERY");
});

test("an order in cash is placed at once and stands among the customer's orders", async () => {
  const order = await place({ paymentMethod: "cod" });
  expect(order).toMatchObject({ status: "confirmed", paymentMethodCode: "cod", items: [{}] });
  expect(await orderNumbers()).toContain(order.orderNr);
  // The order has emptied the cart, so the next preview explains that instead of showing an
  // invoice.
  expect((await preview()).screenType).toBe("resolution");
});

test("a card pays through a payment of its own; until then the next order waits", async () => {
  const wishes = { paymentMethod: "cc_zarnpay", paymentId: "9001" };
  const { orderNr, clientSecret, status: first } = await place(wishes);
  // The answer to placing and a later question about the order have to agree while the payment is
  // open.
  expect([first, (await status(orderNr)).status]).toEqual(["payment_pending", "payment_pending"]);
  const blocked = await preview(wishes);
  // The first action is the one that cancels the open payment; the empty object stands for the way
  // back to the cart, which isn't checked here.
  expect(blocked).toMatchObject({ screenType: "resolution", actions: [{ action: "api" }, {}] });
  await post("mp-payment-api-public/paymentintent/complete", { clientSecret, idCustomerToken: "9001" });
  expect(await status(orderNr)).toMatchObject({ status: "confirmed", cardType: "VISA" });
  expect(await orderNumbers()).toContain(orderNr);
});

test("a payment that is cancelled makes room for another", async () => {
  const wishes = { paymentMethod: "cc_zarnpay", paymentId: "9001" };
  const { orderNr } = await place(wishes);
  // The cancellation travels inside a preview and is carried out before obstacles are looked for,
  // so this same answer is already a normal one.
  expect((await preview({ ...wishes, action: { cancel: orderNr } })).screenType).toBeUndefined();
  expect((await status(orderNr)).status).toBe("payment_failed");
});

test("a look at what an old phone is traded in for leaves the cart's order as it was seen", async () => {
  const wishes = { paymentMethod: "cod" };
  const { invoice, shippingMethod } = await preview(wishes);
  const offers = products.filter(({ category }) => category.code === "mobiles").map(({ offer }) => offer);
  // The looks come between the cart's preview and its order. The promised day is kept by offer
  // code, so they must not overwrite the cart's.
  const looks = await Promise.all(offers.map((offerCode) => post("checkout/tradein/preview", { offerCode })));
  // At least one look has to promise another speed than the cart, or a mix-up of the two would go
  // unnoticed.
  expect(looks.some(({ data }) => data.shippingMethod !== shippingMethod)).toBe(true);
  const { data } = await post("checkout/v1/checkout", { ...wishes, total: invoice?.total });
  expect(data.status).toBe("confirmed");
});

test("what can't come on the day that the customer has seen is not ordered before they see the new one", async () => {
  // Five minutes on from 23:57 the local date has changed, and with it the day that the thing
  // would come.
  vi.useFakeTimers({ now: new Date("2026-12-25T23:57:00+04:00"), toFake: ["Date"] });
  const wishes = { paymentMethod: "cod" };
  const { invoice } = await preview(wishes);
  vi.setSystemTime(Date.now() + 5 * 60_000);
  // Sent with the old total and without a new preview, so the day is what stops it. `place` then
  // previews again, and the order goes through.
  const late = await post("checkout/v1/checkout", { ...wishes, total: invoice?.total });
  expect(late).toMatchObject({ status: 409, data: { error: expect.any(String) } });
  expect((await place(wishes)).status).toBe("confirmed");
});

test("a total that the customer hasn't seen is not charged", async () => {
  expect(await place({ paymentMethod: "cod" }, { total: 1 })).toEqual({ error: expect.any(String) });
  // The refused order has left the thing in the cart and no payment in the way.
  expect((await preview()).items).toHaveLength(1);
});
