// @vitest-environment node
import { beforeEach, expect, test, vi } from "vitest";
import type { FoodPlacedOrder } from "../../marketplaces/food/FoodCheckoutService";
import type { FoodCheckoutSessionData } from "../../marketplaces/food/FoodCheckoutSessionData";
import { type Restaurant, restaurants } from "../catalog/restaurants";
import { ask } from "../testing";
import { isSoldOut } from "./menu";
import { isOverworked } from "./orders";

let visitor = 0;
const host = "https://api-food.zarn.example/_svc/mp-food-api-mpzarn";

async function post<Data>(url: string, body: object) {
  const headers = { "x-locale": "en-ae", "x-experience": "food" };
  const answer = await ask(url, { method: "POST", headers, body, visitor: `diner-${visitor}` });
  return answer as { status: number; data: { data: Data; type?: string; error?: unknown } };
}
const session = <Data = FoodCheckoutSessionData>(operation: string, body: object) =>
  post<Data>(`${host}/session/${operation}`, body);

const cooks = (restaurant: Restaurant) =>
  restaurant.isOpen && !isOverworked(restaurant) && dishOf(restaurant) !== undefined;
const dishOf = ({ menu }: Restaurant) => menu.find((dish) => dish.choices.length === 0 && !isSoldOut(dish));
const restaurant = restaurants.find(cooks);

async function openBasket(): Promise<string> {
  const main = "https://api-app.zarn.example/_svc/customer-v1";
  await post(`${main}/auth/signin`, { email: "layla@mail.example", password: "sunny-day-7" });
  const { data } = (await ask(`${main}/customer/addresses/v2`, {
    headers: { "x-experience": "food" },
    visitor: `diner-${visitor}`,
  })) as { data: { data: { addressCode: string }[] } };
  const { data: created } = await session("create", {
    outletCode: restaurant?.code,
    items: [{ itemCode: restaurant && dishOf(restaurant)?.code, qty: 3 }],
    addressCode: data.data[0]?.addressCode,
  });
  return created.data.checkoutSessionCode ?? "";
}

let sessionCode: string;
beforeEach(async () => {
  visitor += 1;
  sessionCode = await openBasket();
});

const inCash = { paymentMethod: "postpaid", walletAmount: 0 };

test("what is chosen at the checkout adds up and stays", async () => {
  const before = (await session("details", { sessionCode })).data.data;
  await session("set-payment-method", { sessionCode, ...inCash });
  await session("set-note", { sessionCode, notes: "No onions", driverNotes: "" });
  await session("set-delivery-preference", { sessionCode, deliveryPreference: { leavedoor: true } });
  const { data } = await session("set-rider-tip", { sessionCode, tip: 5 });
  expect(data.data).toMatchObject({
    paymentMethodCode: "postpaid",
    notes: "No onions",
    orderRiderTip: 5,
    orderPaymentAmount: (before.orderPaymentAmount ?? 0) + 5,
  });
  expect(data.data.deliveryPreferences?.filter(({ value }) => value)).toMatchObject([{ code: "leavedoor" }]);
});

const place = async () => {
  const { data } = await session("set-payment-method", { sessionCode, ...inCash });
  const { orderPaymentAmount } = data.data;
  return session<FoodPlacedOrder>("place-order", { sessionCode, orderPaymentAmount });
};

test("a basket is ordered once, at the price that was shown", async () => {
  await session("set-payment-method", { sessionCode, ...inCash });
  const cheap = await session("place-order", { sessionCode, orderPaymentAmount: 1 });
  expect(cheap.status).toBe(400);
  const [first, second] = [await place(), await session("place-order", { sessionCode })];
  const orderNr = first.data.data.orderNr;
  expect(orderNr).toMatch(/^F\d+$/);
  expect(second.data.type).toBe("E0017");
  expect((await session("details", { sessionCode })).data.data.orderNr).toBe(orderNr);
  expect((await session("reset", { sessionCode })).data).toMatchObject({
    type: "E0018",
    error: { order_nr: orderNr },
  });
});

test("an order is cooked, brought and delivered within minutes", async () => {
  const { orderNr } = (await place()).data.data;
  const seen = [];
  for (const minutes of [0, 1, 2, 4]) {
    vi.useFakeTimers({ now: Date.now() + minutes * 60_000, toFake: ["Date"] });
    const { data } = await session<FoodPlacedOrder>("get-order", { orderNr });
    vi.useRealTimers();
    seen.push(data.data.orderStatusCode);
  }
  expect(seen).toEqual(["pending_acceptance", "processing", "picked_up", "delivered"]);
});

test("its invoice opens for whoever has the token, and names what was paid", async () => {
  const { orderNr, orderTotal } = (await place()).data.data;
  const { data: token } = await post(`${host}/order/customer-invoice-token`, { orderNr });
  const open = (sent: unknown) =>
    ask("/_svc/com-documents/invoice-token-json", { method: "POST", body: { token: sent } });
  expect(String((await open(token)).data)).toContain(`AED ${orderTotal}`);
  expect(String((await open("another")).data)).not.toContain("AED");
});

const byCard = (paymentTokenCode: string) => ({
  paymentMethod: "prepaid",
  prepaidPaymentMethod: "cc_zarnpay",
  paymentTokenCode,
  walletAmount: 0,
});

async function placeByCard(card: string) {
  const { data } = await session("set-payment-method", { sessionCode, ...byCard(card) });
  const { orderPaymentAmount } = data.data;
  return (await session<FoodPlacedOrder>("place-order", { sessionCode, orderPaymentAmount })).data.data;
}
const payWith = async (clientSecret: string | undefined, idCustomerToken: string) => {
  const answer = await session("complete-payment-intent", { clientSecret, idCustomerToken, cvv: "123" });
  return (answer.data as { status?: string }).status;
};

test("a card is charged once, and only then does the restaurant hear of the order", async () => {
  const order = await placeByCard("9001");
  expect(order).toMatchObject({ orderStatusCode: "pending", paymentClientSecret: expect.any(String) });
  expect(await payWith(order.paymentClientSecret, "9001")).toBe("payment_confirmed");
  expect(await payWith(order.paymentClientSecret, "9001")).toBe("payment_confirmed");
  const { data } = await session<FoodPlacedOrder>("get-order", { orderNr: order.orderNr });
  expect(data.data.orderStatusCode).toBe("pending_acceptance");
  expect((await session("reset", { sessionCode })).data.type).toBe("E0018");
});

test("who closes the bank's page gets the basket back, and the old payment can't be made any more", async () => {
  const order = await placeByCard("9002");
  expect(await payWith(order.paymentClientSecret, "9002")).toBe("payment_ready_to_redirect");
  const { data } = await session("reset", { sessionCode });
  expect(data.data.items).toMatchObject([{ qty: 3 }]);
  expect(data.data.orderNr).toBeUndefined();
  expect(await payWith(order.paymentClientSecret, "9002")).toBe("payment_failed");
});
