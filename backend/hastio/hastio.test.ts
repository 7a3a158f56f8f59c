// @vitest-environment node
import { constants, publicEncrypt } from "node:crypto";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type {
  HTBasketData,
  HTHomeActiveData,
  HTPlaceOrderData,
} from "../../marketplaces/hastio/basket/HTBasketData";
import type { HTOrderData, HTOrderHistoryData } from "../../marketplaces/hastio/orders/HTOrderData";
import { ask } from "../testing";
import { shelfOf } from "./goods";
import { stores } from "./stores";

const store = stores.find(({ isOpen }) => isOpen);
/**
 * The names are just labels for the first three goods that fit. Stock of at least 10 lets the
 * tests order 9 of each without reaching maxQty.
 */
const [milk, bread, fruit] = (store ? shelfOf(store) : []).filter(
  ({ stock, price }) => stock >= 10 && price.AE.price > 5,
);
const storeCode = store?.code;

/**
 * Raised before each test, so that each signs in under a visitor name of its own and doesn't meet
 * the orders of the test before.
 */
let visitor = 0;
/**
 * The result type is only asserted, not checked. A refusal comes back in the error field, which is
 * how a test can look at it.
 */
const send = async <Result>(path: string, body: object = {}, method = "POST") => {
  const headers = { "x-locale": "en-ae", "x-mp": "rerududire" };
  const answer = await ask(`/${path}`, { method, headers, body, visitor: `hastio-${visitor}` });
  return answer.data as { data: Result; error?: string };
};

beforeEach(async () => {
  // Just the date is faked: orders age only when a test advances the clock, while real timers go
  // on working for the requests.
  vi.useFakeTimers({ toFake: ["Date"] });
  visitor += 1;
  await send("_svc/customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
});
afterEach(() => vi.useRealTimers());

const history = async (page = 1) =>
  (await send<HTOrderHistoryData>("v1/order/history", { page, limit: 10 })).data.orders ?? [];

/**
 * Opens a session with the first product, then sends the wanted quantity for each line, the first
 * included, and chooses a card last. The basket returned is the one from that last answer, so its
 * total can be passed straight to order.
 */
async function fill(...lines: [product: typeof milk, qty: number][]) {
  const [first] = lines;
  const { data } = await send<HTBasketData>("v1/session/create", { storeCode, productCode: first?.[0]?.sku });
  const { checkoutSessionCode: sessionCode } = data;
  for (const [product, qty] of lines) {
    await send("v1/session/edit-product", { sessionCode, productCode: product?.sku, qty });
  }
  return (await send<HTBasketData>("v1/session/edit-payment", { sessionCode, paymentToken: "9001" })).data;
}
const order = async ({ checkoutSessionCode: sessionCode, orderPaymentAmount: total }: HTBasketData) =>
  (await send<HTPlaceOrderData>("v1/order/place-order", { sessionCode, total })).data;

test("a basket becomes an order, which is brought and shown until then", async () => {
  const basket = await fill([milk, 2], [bread, 9]);
  expect(basket.products).toMatchObject([{ qty: 2 }, { qty: 9 }]);
  // A total that differs from the basket's gives back a session with a warning instead of an
  // order. The basket must survive this, as the next line orders it.
  expect((await order({ ...basket, orderPaymentAmount: 1 })).session?.checkoutWarningPopup).toBeTruthy();
  const { orderNr } = (await order(basket)).order ?? {};
  // Placing an order closes its basket, so the store has no active session left.
  expect((await send("v1/session/active", { storeCode })).data).toBeNull();
  const home = async () => (await send<HTHomeActiveData>("v1/order/homepage", {}, "GET")).data;
  expect((await home()).active?.[0]).toMatchObject({ orderNr, customerStatusCode: "placed" });
  const track = async () =>
    (await send<{ status: string }>(`v1/order/tracking/${orderNr}`, {}, "GET")).data.status;
  // The customer begins with 26 past orders, an even number, so this one gets no proposals and its
  // clock isn't held up. At 70 seconds it is past pickup at 60 and short of delivery at 180; the
  // next step brings it to 250.
  vi.advanceTimersByTime(70_000);
  expect(await track()).toBe("delivering");
  vi.advanceTimersByTime(180_000);
  expect(await track()).toBe("delivered");
  expect((await home()).active?.map((one) => one.orderNr)).not.toContain(orderNr);
});

test("what has run out is replaced, left out or brought in part, as the customer answers", async () => {
  // The store has everything for every other order.
  await order(await fill([milk, 9], [bread, 9]));
  // The order before made the book 27 long, an odd number, so this one gets changes: the first
  // product is to be exchanged and, as there are more than two lines, the second goes from 9 to 8.
  // The third stays as it is.
  const placed = (await order(await fill([milk, 9], [bread, 9], [fruit, 9]))).order;
  // Proposals are shown once 12 seconds of packing have passed.
  vi.advanceTimersByTime(15_000);
  const details = async () =>
    (await send<HTOrderData>("v1/order/details", { orderNr: placed?.orderNr })).data;
  const { orderStatusCode, adjustmentRequests = [] } = await details();
  expect(orderStatusCode).toBe("pending_cx_approval");
  // Each change is approved with its first alternative. The change in quantity has no
  // alternatives, so its code is undefined, which doesn't matter because only an exchange reads
  // it.
  const adjustmentResponses = adjustmentRequests.map(({ adjustmentCode, adjustmentDetails }) => ({
    isApproved: true,
    adjustmentCode,
    selectedProductCode: adjustmentDetails?.alternatives?.[0]?.productCode,
  }));
  await send("v1/order/adjustment-response", { orderNr: placed?.orderNr, adjustmentResponses });
  expect(await details()).toMatchObject({
    // What comes instead costs more.
    orderStatusCode: "pending_payment_update",
    products: [
      { statusCode: "replaced", replacedWith: { productCode: adjustmentResponses[0]?.selectedProductCode } },
      { qty: 8 },
      { qty: 9 },
    ],
  });
  const pay = (payment: object) =>
    send("v1/order/edit-payment", { orderNr: placed?.orderNr, paymentMethodCode: "prepaid", ...payment });
  // A refused payment must leave the order as it was; payAnew checks the credits before it spends
  // them or touches the payment.
  expect((await pay({ walletAmount: 10_000 })).error).toBeTruthy();
  expect(await details()).toMatchObject({ orderStatusCode: "pending_payment_update" });
  // Paying sets the clock to the end of packing, so the order is approved at once, without time
  // being advanced.
  await pay({ paymentToken: "9002" });
  expect(await details()).toMatchObject({ orderStatusCode: "approved", creditCardType: "Mastercard" });
});

test("credits that have paid for an order come back once it is cancelled, and only once", async () => {
  const balance = async () =>
    (await ask("/_svc/payments-public/config", { visitor: `hastio-${visitor}` })).data.zarnCreditsBalance;
  const before = await balance();
  const { checkoutSessionCode: sessionCode } = await fill([milk, 9], [bread, 9]);
  const payment = { sessionCode, paymentToken: "9001", walletAmount: 15 };
  // The payment is edited again after fill, so the total has to come from this newer answer.
  const { orderNr } =
    (await order((await send<HTBasketData>("v1/session/edit-payment", payment)).data)).order ?? {};
  expect(await balance()).toBe(before - 15);
  // The second request is refused, as the order then counts as canceled. The amount already
  // returned is kept on the order too, so later looks at the book add nothing.
  for (const _ of ["once", "again"]) await send("v1/order/cancel", { orderNr });
  await history();
  expect(await balance()).toBe(before);
});

test("the history ends with an empty page, and holds orders in every state", async () => {
  const pages = [await history(1), await history(2), await history(3), await history(4)];
  // The 26 past orders make two full pages and one of 6; a page past the end is empty and not an
  // error.
  expect(pages.map(({ length }) => length)).toEqual([10, 10, 6, 0]);
  const states = new Set(pages.flat().map(({ orderStatusCode }) => orderStatusCode));
  // The second order is old enough to wait for an answer and the third is unpaid; the other states
  // come from the older orders, whose ends repeat every seven.
  for (const state of [
    "pending_cx_approval",
    "pending_payment_update",
    "delivered",
    "canceled",
    "returned",
  ]) {
    expect(states).toContain(state);
  }
});

test("any earlier order fills a basket again, with as many as the store sells at once", async () => {
  // The first page is enough: its ten orders include some under way, a canceled one and a returned
  // one.
  for (const { orderNr } of await history()) {
    const { data } = await send<HTBasketData>("v1/session/reorder", { orderNr });
    expect(data.products?.length).toBeGreaterThan(0);
    // A missing maxQty counts as 0, so a line without it fails as soon as it has a quantity.
    for (const { qty = 0, maxQty } of data.products ?? []) expect(qty).toBeLessThanOrEqual(maxQty ?? 0);
  }
});

test("what is in the basket already isn't made less by an earlier order", async () => {
  const { orderNr } = (await order(await fill([milk, 2], [bread, 9]))).order ?? {};
  await fill([milk, 4]);
  const { data } = await send<HTBasketData>("v1/session/reorder", { orderNr });
  // The larger quantity wins and the two aren't added: 4 in the basket against 2 in the order
  // stays 4, while the product that was missing comes in with its 9.
  expect(data.products).toMatchObject([{ qty: 4 }, { qty: 9 }]);
});

test("a newcomer's first card may be charged for orders once its bank has agreed", async () => {
  const newcomer = { firstName: "Mona", lastName: "H", email: "mona@mail.example", password: "long enough" };
  await send("_svc/customer-v1/customer", newcomer);
  const pay = "_svc/mp-payment-api-public";
  // These answers aren't wrapped in data, so the whole body is taken as the answer, hence the
  // cast. Without a body the request is a GET.
  const ask = async <Answer>(path: string, body?: object) =>
    (await send(path, body, body ? "POST" : "GET")) as unknown as Answer;
  const { encryptionKey: key } = await ask<{ encryptionKey: string }>(`${pay}/cardtokens/init`);
  const number = Buffer.from("5555555555554444");
  // The card number is encrypted with the key the server has just handed out, and sent as base64
  // because the body is JSON.
  const numberEncrypted = publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, number);
  const card = { expiryMonth: "07", expiryYear: "39", cvv: "123", rememberCard: true, setDefault: true };
  await ask(`${pay}/cardtokens`, { ...card, numberEncrypted: numberEncrypted.toString("base64") });
  const cards = await ask<{ id_token: number; cc_masked: string }[]>(`${pay}/cardtokens`);
  expect(cards.at(-1)?.cc_masked).toMatch(/4444$/);

  // The card just added is the last in the list. Its id is a number there, but payment tokens are
  // sent as strings.
  const paymentToken = String(cards.at(-1)?.id_token);
  const { data } = await send<{ subscriptionCode: string; clientSecret: string }>(
    "v1/payment/subscription/create",
    { paymentToken },
  );
  const { subscriptionCode, clientSecret } = data;
  const subscribed = async () => (await send<object[]>("v1/payment/subscription/list")).data;
  // Creating the subscription isn't enough: the card is listed only after the payment intent is
  // completed with the client secret.
  expect(await subscribed()).not.toContainEqual({ paymentToken });
  await ask(`${pay}/paymentintent/complete`, { clientSecret, idCustomerToken: paymentToken, cvv: "123" });
  expect(await send("v1/payment/subscription/status", { subscriptionCode })).toEqual({
    data: { status: "subscription_confirmed" },
  });
  expect(await subscribed()).toContainEqual({ paymentToken });
});
