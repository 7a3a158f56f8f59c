// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import type {
  GroceryOrderData,
  GroceryOrderPlaced,
} from "../../marketplaces/daily/checkout/GroceryCheckoutData";
import type { GroceryCartData } from "../../marketplaces/daily/GroceryCartData";
import { products } from "../catalog/products";
import { ask } from "../testing";

/**
 * Set anew from the task's id before each test, so that no test finds another one's cart or
 * orders.
 */
let visitor = "";
const send = async <Answer = GroceryCartData>(path: string, body: object = {}, method = "POST") => {
  const headers = { "x-locale": "en-ae", "x-mp": "grocery" };
  const { status, data } = await ask(`/_svc/${path}`, {
    method,
    headers,
    visitor,
    ...(method === "POST" && { body }),
  });
  // The answer is spread last, so a "status" of its own replaces the HTTP status. The card test
  // reads its payment results that way.
  return { status, ...(data as Answer & { error?: string }) };
};
const goods = products.filter(({ shelf }) => shelf === "groceries");
const plenty = goods.find(({ stock }) => stock > 12);
/**
 * Stock of 1 to 4: enough to go into the cart, but below the 5 that placing an order asks for.
 */
const last = goods.find(({ stock }) => stock > 0 && stock < 5);
const add = (product: typeof plenty, qty = 1) =>
  send("order/cart/item/add", { pskuCode: `p${product?.sku}`, qty });
const pay = (details: object) => send("order/cart/payment-method/set", details);
/**
 * Reads the total first and sends it back, because placing compares it with the current one and
 * answers with a question where they differ.
 */
const place = async () => {
  const { orderTotal: total } = await send("order/cart/get");
  return send<GroceryOrderPlaced>("order/order/place", { total, checkoutMode: "MANUAL_CHECKOUT" });
};
const read = (orderNr?: string) => send<GroceryOrderData>("order/order/get", { orderNr });

beforeEach(async ({ task }) => {
  visitor = task.id;
  await send("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  await add(plenty, 3);
});

test("an order empties the cart, and says how its payment goes", async () => {
  await pay({ paymentMethodCode: "cc_zarnpay", paymentToken: "9001" });
  const { orderNr } = await place();
  expect((await send("order/cart/get")).count).toBe(0);
  // The first order emptied the cart, and an empty cart is refused with 409.
  expect((await place()).status).toBe(409);
  const order = await read(orderNr);
  // Read within the first 1500 ms, while the record still says that the bank is being asked.
  expect(order.paymentDetails).toMatchObject({ statusCodePayment: 1, ccType: "VISA" });
  expect(order.itemSections?.[0]?.items).toMatchObject([{ qty: 3 }]);
  const { orders } = await send<{ orders: object[] }>("order/order/list", { pageNr: 1 });
  // Layla has older orders too, so this also shows that a new one goes to the front.
  expect(orders[0]).toMatchObject({ orderNr });
});

test("credits are spent with the order, and stay with it", async () => {
  const balance = async () =>
    (await send<{ zarnCreditsBalance: number }>("payments-public/config", {}, "GET")).zarnCreditsBalance;
  const before = await balance();
  await pay({ paymentMethodCode: "cod", useCredits: true });
  // Has to be read before placing, which empties the cart.
  const { orderTotal = 0 } = await send("order/cart/get");
  const { orderNr } = await place();
  // Credits cover as much as they can: 50 against a total of 30 leaves 20, while 20 against 30
  // leaves 0.
  expect(await balance()).toBeCloseTo(Math.max(0, before - orderTotal));
  expect(JSON.stringify((await read(orderNr)).orderSummary)).toContain("From your credits");
});

test("what others were quicker to take is told before anything is ordered", async () => {
  await pay({ paymentMethodCode: "cod" });
  await add(last);
  const question = await place();
  expect(question).toMatchObject({
    screenType: "resolution",
    items: [{ oosQty: 1 }],
    options: [{ code: "CONTINUE" }],
  });
  // Without a number nothing was ordered; the scarce line has merely left the cart.
  expect(question.orderNr).toBeUndefined();
  // The answer names it; where it is lost, the cart does.
  expect(question.result?.message).toBe("");
  expect((await send<GroceryCartData>("order/cart/get")).message).toContain("sold out");
  // The three units from the setup remain, and place reads the new total, so there is nothing left
  // to ask.
  expect((await place()).orderNr).toBeTruthy();
  // Placing the order cleared the news along with the lines.
  expect((await send<GroceryCartData>("order/cart/get")).message).toBe("");
});

test("a card is known to groceries once its bank has agreed", async () => {
  // One answer for each stored card, in the order the service lists them.
  const isCodeWanted = async () =>
    (
      await send<{ data: { isCvvRequired: boolean }[] }>("order/customer/get-card-tokens", {}, "GET")
    ).data.map((card) => card.isCvvRequired);
  const register = (idCustomerToken: string, cvv: string) =>
    send<{ status: never; reference: string }>("mp-payment-public/subscription/create", {
      paymentMethodCode: "cc_zarnpay",
      idCustomerToken,
      cvv,
    });
  // A wrong code fails at once, and the second card is sent on to its bank. Neither is followed up
  // here, so both cards still want their code afterwards.
  expect((await register("9001", "999")).status).toBe("payment_failed");
  expect((await register("9002", "123")).status).toBe("payment_ready_to_redirect");
  const { reference: subscriptionReference } = await register("9001", "123");
  // Registering alone changes nothing yet. The code is dropped once the reference is handed in
  // below, and for that card alone.
  expect(await isCodeWanted()).toEqual([true, true]);
  await send("order/customer/create-subscription", { subscriptionReference });
  expect(await isCodeWanted()).toEqual([false, true]);
});
