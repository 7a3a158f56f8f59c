// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import type { GameCardsCatalog } from "../../src/gamecards/GameCardData";
import type { GameCardOrder } from "../../src/gamecards/wire";
import { ask } from "../testing";

/**
 * Holds the id of the running test. `call` reads it on each request, so every test acts as a
 * visitor of its own.
 */
let visitor = "";
/**
 * Sends a GET without a body and a POST with one. The country travels only in the locale header,
 * as in `en-ae`.
 */
const call = (path: string, body?: object, country = "ae") =>
  ask(`/_svc/${path}`, {
    ...(body && { method: "POST", body }),
    visitor,
    headers: { "x-locale": `en-${country}` },
  });
const service = "mp-gamecards-api";

beforeEach(async ({ task }) => {
  // This has to come before the sign-in, which already goes out under this id.
  visitor = task.id;
  await call("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
});

// Two cards are ordered in each row. The last number counts the different codes that should be
// there in the end: two once delivered, otherwise none.
test.each([
  ["kartopia-us-10", "123", "SUCCESS", 2],
  ["duskwing-us-10", "123", "PURCHASE_PENDING", 0],
  ["runeford-us-10", "123", "FAILED", 0],
  ["kartopia-us-10", "999", "FAILED", 0],
])("%s, paid with the code %s, ends as %s", async (cardCode, cvv, status, codes) => {
  const { clientSecret, orderNr } = (await call(`${service}/order`, { cardCode, quantity: 2 })).data;
  const read = async (): Promise<GameCardOrder> =>
    (await call(`${service}/order/status`, { orderId: orderNr })).data;
  expect(await read()).toMatchObject({ status: "PAYMENT_PENDING", cards: [] });
  const payment = { clientSecret, paymentMethodCode: "cc_zarnpay", idCustomerToken: "9001", cvv };
  await call("mp-payment-api-public/paymentintent/complete", payment);
  // Completing the same payment again must leave the outcome as it is.
  await call("mp-payment-api-public/paymentintent/complete", payment);
  const order = await read();
  // The set makes two equal codes count as one, so a repeated code fails the row that expects two.
  expect([order.status, new Set(order.cards?.map((card) => card.serialCode)).size]).toEqual([status, codes]);
});

test.each([
  ["nothing that exists", "kartopia-us-11", 1],
  ["more than the brand allows", "pixoryn-us-10", 4],
  ["less than one", "kartopia-us-10", 0],
])("nobody orders %s", async (_, cardCode, quantity) => {
  expect((await call(`${service}/order`, { cardCode, quantity })).status).toBe(400);
});

test("each country has its own prices, with its tax in them", async () => {
  const priceIn = async (country: string) => {
    const { brands }: GameCardsCatalog = (await call(`${service}/config`, undefined, country)).data;
    return brands?.[0]?.stores?.[0]?.cards?.[0];
  };
  // The tax is part of the price: 50 × 5 / 105 = 2.38, not 5% on top of 50.
  expect(await priceIn("ae")).toMatchObject({ price: 50, vatAmount: 2.38, vatPercentage: 5 });
  expect((await priceIn("eg"))?.price).toBeGreaterThan(500);
});
