// @vitest-environment node
import { constants, publicEncrypt } from "node:crypto";
import { beforeEach, expect, test, vi } from "vitest";
import type { FoodPlacedOrder } from "../../marketplaces/food/FoodCheckoutService";
import type { FoodCheckoutSessionData } from "../../marketplaces/food/FoodCheckoutSessionData";
import type { FoodRestaurantData } from "../../marketplaces/food/FoodRestaurantData";
import { type Restaurant, restaurants } from "../catalog/restaurants";
import { ask } from "../testing";
import { isSoldOut } from "./menu";
import { isOverworked } from "./orders";

/**
 * Raised in `beforeEach` before the basket is opened, so the first test runs as diner-1. `post`
 * sends it with each request, which gives every test a customer of its own and keeps orders and
 * messages of earlier tests out.
 */
let visitor = 0;
/**
 * Shared by all tests and not reset between them. A test that switches country has to end on
 * "en-ae" again, or later baskets would be opened in another country's money.
 */
let locale = "en-ae";
const host = "https://api-food.zarn.example/_svc/mp-food-api-mpzarn";

/**
 * The cast is not checked. The outer `data` is the body of the answer and the inner one its
 * payload, hence the many `data.data`; a refusal carries `type` and `error` beside it.
 */
async function post<Data>(url: string, body: object) {
  const headers = { "x-locale": locale, "x-experience": "food" };
  const answer = await ask(url, { method: "POST", headers, body, visitor: `diner-${visitor}` });
  return answer as { status: number; data: { data: Data; type?: string; error?: unknown } };
}
const session = <Data = FoodCheckoutSessionData>(operation: string, body: object) =>
  post<Data>(`${host}/session/${operation}`, body);

/**
 * `dishOf` is a constant declared further down. That works because `cooks` first runs when
 * `restaurant` is looked up, after both exist; moving that lookup above `dishOf` would throw.
 */
const cooks = (restaurant: Restaurant) =>
  restaurant.isOpen && !isOverworked(restaurant) && dishOf(restaurant) !== undefined;
/**
 * A dish without choices can go into a basket by its code and quantity alone, with no options to
 * send.
 */
const dishOf = ({ menu }: Restaurant) => menu.find((dish) => dish.choices.length === 0 && !isSoldOut(dish));
const restaurant = restaurants.find(cooks);

/**
 * Signs in first, since the address book read next belongs to the customer. It always orders three
 * of one dish: the tests on ordering again and on the cart of the home page expect that 3.
 */
async function openBasket(): Promise<string> {
  const main = "https://api-app.zarn.example/_svc/customer-v1";
  await post(`${main}/auth/signin`, { email: "layla@mail.example", password: "sunny-day-7" });
  const { data } = (await ask(`${main}/customer/addresses/v2`, {
    headers: { "x-locale": locale, "x-experience": "food" },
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

/**
 * With a `walletAmount` of 0 no credits are used, so the whole total is left to be paid in cash.
 */
const inCash = { paymentMethod: "postpaid", walletAmount: 0 };

test("what is chosen at the checkout adds up and stays", async () => {
  // Read before anything is chosen, so the tip is the only thing that may move the total: it has
  // to be exactly 5 higher at the end.
  const before = (await session("details", { sessionCode })).data.data;
  await session("set-payment-method", { sessionCode, ...inCash });
  await session("set-note", { sessionCode, notes: "No onions", driverNotes: "" });
  await session("set-delivery-preference", { sessionCode, deliveryPreference: { leavedoor: true } });
  const { data } = await session("set-rider-tip", { sessionCode, tip: 5 });
  // Only the answer to the last change is looked at. The method and the note were set by earlier
  // calls, so finding them here shows that one change leaves the others in place.
  expect(data.data).toMatchObject({
    paymentMethodCode: "postpaid",
    notes: "No onions",
    orderRiderTip: 5,
    orderPaymentAmount: (before.orderPaymentAmount ?? 0) + 5,
  });
  // For arrays `toMatchObject` compares the length too, so one preference, and no second, may be
  // switched on.
  expect(data.data.deliveryPreferences?.filter(({ value }) => value)).toMatchObject([{ code: "leavedoor" }]);
});

test("a tip is chosen in one country's money, and is none in another", async () => {
  // Changes the shared `locale` as it goes. The calls in the array below run one after the other,
  // "ae" last, which also leaves the locale as the next test needs it.
  const tipIn = async (country: string) => {
    locale = `en-${country}`;
    const { data } = await session("details", { sessionCode });
    return data.data.orderRiderTip;
  };
  locale = "en-eg";
  await session("set-rider-tip", { sessionCode, tip: 50 });
  expect([await tipIn("eg"), await tipIn("ae")]).toEqual([50, 0]);
});

/**
 * Takes the total from the answer to the payment method, because place-order refuses any sum other
 * than the current one.
 */
const place = async () => {
  const { data } = await session("set-payment-method", { sessionCode, ...inCash });
  const { orderPaymentAmount } = data.data;
  return session<FoodPlacedOrder>("place-order", { sessionCode, orderPaymentAmount });
};

test("a basket is ordered once, at the price that was shown", async () => {
  await session("set-payment-method", { sessionCode, ...inCash });
  // A total of 1 is refused before anything is placed, so the same session can still be ordered on
  // the next line.
  const cheap = await session("place-order", { sessionCode, orderPaymentAmount: 1 });
  expect(cheap.status).toBe(400);
  // The elements are awaited from left to right, so the second order goes out after the first is
  // answered. It names no sum and still gets E0017: an ordered basket is noticed before the total
  // is compared.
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

test("who chose a time that has passed hears of it before anything is ordered", async () => {
  // Only `Date` is faked. Real timers keep running, so whatever a request waits for can still
  // finish.
  vi.useFakeTimers({ now: new Date("2026-12-25T11:22:00+04:00"), toFake: ["Date"] });
  // The basket from `beforeEach` was made at the real time, so another one is opened under the
  // faked clock.
  sessionCode = await openBasket();
  const { data: outlet } = await post<FoodRestaurantData>(`${host}/consumer/restaurant/outlet/details`, {
    outletCode: restaurant?.code,
  });
  // Picks the first time of the first day. The empty defaults keep the destructuring from throwing
  // if there are no slots; `day` and `time` are then undefined.
  const [[day, [time] = []] = []] = Object.entries(outlet.data.schedulingInfo?.slots ?? {});
  await session("set-schedule", { sessionCode, scheduleAt: `${day}T${time}:00` });
  const { data: before } = await session("set-payment-method", { sessionCode, ...inCash });
  // Moves the clock from 11:22 to 11:52, by which time the chosen slot has to be over.
  vi.setSystemTime(Date.now() + 30 * 60_000);
  const { orderPaymentAmount } = before.data;
  // The same sum is sent twice. The first try is refused and the details then show no scheduled
  // time but a warning; the second try goes through, as the customer has now been told.
  const late = await session("place-order", { sessionCode, orderPaymentAmount });
  const { data: after } = await session("details", { sessionCode });
  const ordered = await session("place-order", { sessionCode, orderPaymentAmount });
  // The real clock returns before the first expectation, so a failing one can't leave later tests
  // in the faked time.
  vi.useRealTimers();
  // The summary has a no-break space before the dash, while the popup checked below has a plain
  // one.
  expect(before.data.orderSummaryInfo).toContain(`${time}\u00a0-`);
  expect(before.data.generated?.checkoutWarningPopup).toBeUndefined();
  expect(late.status).toBe(400);
  expect(after.data.scheduleAt).toBeNull();
  expect(after.data.generated?.checkoutWarningPopup?.message).toContain(`${time} - `);
  expect(ordered.status).toBe(200);
});

test("what was ordered can be had again, before all older meals", async () => {
  await place();
  const { data } = await post<FoodRestaurantData>(`${host}/consumer/restaurant/outlet/details`, {
    outletCode: restaurant?.code,
  });
  const itemCode = restaurant && dishOf(restaurant)?.code;
  // The newest order comes first, hence index 0. `isOos` is false because `dishOf` passes over
  // dishes that are sold out.
  expect(data.data.orderAgain?.[0]).toMatchObject({ items: [{ itemCode, qty: 3, isOos: false }] });
});

test("an order is cooked, brought and delivered within minutes", async () => {
  const { orderNr } = (await place()).data.data;
  const seen = [];
  for (const minutes of [0, 1, 2, 4]) {
    // `Date.now()` is the real time here, as the loop restores it in each round. The minutes
    // therefore don't add up: the last look is 4 minutes after the order, not 7.
    vi.useFakeTimers({ now: Date.now() + minutes * 60_000, toFake: ["Date"] });
    const { data } = await session<FoodPlacedOrder>("get-order", { orderNr });
    vi.useRealTimers();
    seen.push(data.data.orderStatusCode);
  }
  expect(seen).toEqual(["pending_acceptance", "processing", "picked_up", "delivered"]);
});

test("its invoice opens for whoever has the token, and names all that was paid", async () => {
  await session("set-rider-tip", { sessionCode, tip: 5 });
  const { orderNr, orderTotal } = (await place()).data.data;
  const { data: token } = await post(`${host}/order/customer-invoice-token`, { orderNr });
  // Sent without a visitor, so the token alone has to open the invoice.
  const open = (sent: unknown) =>
    ask("/_svc/com-documents/invoice-token-json", { method: "POST", body: { token: sent } });
  // Collects every sum on the invoice in order. The last one is the total, which `pop` takes off,
  // and the rest must add up to it; adding fractions is inexact, hence `toBeCloseTo`.
  const sums = [...String((await open(token)).data).matchAll(/AED ([\d.]+)/g)].map(([, sum]) => Number(sum));
  expect(sums.pop()).toBe(orderTotal);
  expect(sums.reduce((sum, one) => sum + one, 0)).toBeCloseTo(orderTotal ?? 0, 5);
  expect(String((await open("another")).data)).not.toContain("AED");
});

/**
 * The token code is looked up among the customer's saved cards, and an unknown one is answered
 * with not found.
 */
const byCard = (paymentTokenCode: string) => ({
  paymentMethod: "prepaid",
  prepaidPaymentMethod: "cc_zarnpay",
  paymentTokenCode,
  walletAmount: 0,
});

/**
 * Places the order without paying for it. The `paymentClientSecret` in the result is what
 * `payWith` needs next.
 */
async function placeByCard(card: string) {
  const { data } = await session("set-payment-method", { sessionCode, ...byCard(card) });
  const { orderPaymentAmount } = data.data;
  return (await session<FoodPlacedOrder>("place-order", { sessionCode, orderPaymentAmount })).data.data;
}
/**
 * The status lies directly in the body here, not under an inner `data` as with most session calls,
 * hence the cast.
 */
const payWith = async (clientSecret: string | undefined, idCustomerToken: string) => {
  const answer = await session("complete-payment-intent", { clientSecret, idCustomerToken, cvv: "123" });
  return (answer.data as { status?: string }).status;
};

test("a card is charged once, and only then does the restaurant hear of the order", async () => {
  const order = await placeByCard("9001");
  expect(order).toMatchObject({ orderStatusCode: "pending", paymentClientSecret: expect.any(String) });
  expect(await payWith(order.paymentClientSecret, "9001")).toBe("payment_confirmed");
  // Sending the same secret again after the payment gives the same answer instead of an error.
  expect(await payWith(order.paymentClientSecret, "9001")).toBe("payment_confirmed");
  const { data } = await session<FoodPlacedOrder>("get-order", { orderNr: order.orderNr });
  expect(data.data.orderStatusCode).toBe("pending_acceptance");
  expect((await post(`${host}/order/details`, { orderNr: order.orderNr })).data.data).toMatchObject({
    creditCardType: "Visa",
    creditCardMask: expect.stringMatching(/4242$/),
  });
  expect((await session("reset", { sessionCode })).data.type).toBe("E0018");
});

test("the bank's page, which knows no country, pays for the order where it was placed", async () => {
  // The locale has to change before the basket is opened, since the one from `beforeEach` belongs
  // to the Emirates.
  locale = "en-sa";
  sessionCode = await openBasket();
  const { orderNr, paymentClientSecret: clientSecret } = await placeByCard("9002");
  const sent = { clientSecret, idCustomerToken: "9002", cvv: "123" };
  const { data: intent } = await session("complete-payment-intent", sent);
  const page = (intent as { redirect_url?: string }).redirect_url;
  // No `x-locale` is sent here, so the country has to come from the order itself. The address
  // already has a query, so the answer is joined with "&".
  await ask(`${page}&answer=accept`, { method: "POST", visitor: `diner-${visitor}` });
  const { data } = await session<FoodPlacedOrder>("get-order", { orderNr });
  locale = "en-ae";
  expect(data.data.orderStatusCode).toBe("pending_acceptance");
});

test("who closes the bank's page gets the basket back, and the old payment can't be made any more", async () => {
  const order = await placeByCard("9002");
  expect(await payWith(order.paymentClientSecret, "9002")).toBe("payment_ready_to_redirect");
  const headers = { "x-locale": locale, "x-experience": "food" };
  const home = await ask(`${host}/order/homepage`, { headers, visitor: `diner-${visitor}` });
  expect(home.data.data.cart).toMatchObject({ itemCount: 3 });
  const { data } = await session("reset", { sessionCode });
  expect(data.data.items).toMatchObject([{ qty: 3 }]);
  expect(data.data.orderNr).toBeUndefined();
  // Once the basket is open again the old secret must fail, or the customer could pay for an order
  // that has been given up.
  expect(await payWith(order.paymentClientSecret, "9002")).toBe("payment_failed");
});

/** Adds a card with points, and gives what the order is to be paid with. */
async function addPointsCard(number: string): Promise<string | undefined> {
  // The card's number and date are encrypted with the public key handed out here, so this call has
  // to come first.
  const init = await ask("/_svc/paymentcards-v1/customer/tokens/init", { visitor: `diner-${visitor}` });
  const { encryptionKey: key } = init.data as { encryptionKey: string };
  const encrypt = (text: string) =>
    publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString("base64");
  const added = await session("add-adcb-card", {
    encryptedCardNumber: encrypt(number),
    encryptedCardExpireDate: encrypt("3207"),
  });
  const { adcbTokenizationCode } = added.data as { adcbTokenizationCode?: string };
  // The code is read only now because adding the card is what sends it; `readCode` finishes before
  // the request goes out.
  const answer = await session("verify-adcb-card", { adcbTokenizationCode, otpCode: await readCode() });
  return (answer.data as { adcbTokenCode?: string }).adcbTokenCode;
}
/**
 * Gives the code of the newest message, so it has to be called after the step that sends one and
 * before any other message arrives.
 */
const readCode = async () => {
  const { data } = await ask("/messages", { visitor: `diner-${visitor}` });
  return (data as { code?: string }[]).at(-1)?.code;
};
const byPoints = {
  paymentMethod: "prepaid",
  prepaidPaymentMethod: "adcb_touchpoints",
  walletAmount: 0,
};
const statusOf = async (path: string, body: object) =>
  ((await session(path, body)).data as { status?: string }).status;

// Each row has the card number, the status after the bank is asked, the status after the right
// code, and the order's final state. The last two cards are refused at once, so even the right
// code brings no status.
test.each([
  ["4242424242424242", "auth_required", "payment_confirmed", "pending_acceptance"],
  ["4000000000009995", "payment_failed", undefined, "canceled"],
  ["4000000000000002", "payment_failed", undefined, "canceled"],
])("the points of card %s: %s", async (number, asked, paid, ordered) => {
  const adcbTokenCode = await addPointsCard(number);
  const { data } = await session("set-payment-method", { sessionCode, ...byPoints });
  const { orderPaymentAmount } = data.data;
  const placed = await session<FoodPlacedOrder>("place-order", { sessionCode, orderPaymentAmount });
  const { orderNr, paymentClientSecret: clientSecret } = placed.data.data;
  expect(await statusOf("complete-payment-intent", { clientSecret, adcbTokenCode })).toBe(asked);
  // A wrong code has no status, but it doesn't end the payment: for the first card the right code
  // still works afterwards.
  expect(await statusOf("payment-otp", { clientSecret, otpCode: "wrong" })).toBeUndefined();
  expect(await statusOf("payment-otp", { clientSecret, otpCode: await readCode() })).toBe(paid);
  const order = await session<FoodPlacedOrder>("get-order", { orderNr });
  expect(order.data.data.orderStatusCode).toBe(ordered);
});
