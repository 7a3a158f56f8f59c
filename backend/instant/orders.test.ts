// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { BuyAgainPage } from "../../marketplaces/instant/buyAgain/BuyAgainPage";
import type { InstantCartData } from "../../marketplaces/instant/cart/InstantCartData";
import type { InstantOrderHelpPageData } from "../../marketplaces/instant/help/InstantOrderHelpPageData";
import type { InstantRefundInfoData } from "../../marketplaces/instant/help/InstantRefundInfoData";
import type {
  InstantListedOrder,
  InstantOrderDetailsData,
} from "../../marketplaces/instant/orders/InstantOrderDetailsData";
import type { InstantOrderTrackingData } from "../../marketplaces/instant/tracking/InstantOrderTrackingData";
import type { SavedPaymentCard } from "../../src/payment/SavedPaymentCard";
import { products } from "../catalog/products";
import { addsUp, ask } from "../testing";
import { isChosen } from "./choices";
import { lockOf } from "./hits";

/**
 * A product that can go straight into the cart: plenty in stock, nothing to choose and not locked
 * for a visitor with an empty visit. It is looked up once for all tests, and find may give
 * undefined, hence the optional chaining where it is used.
 */
const goods = products.find(
  (product) =>
    product.shelf === "groceries" &&
    product.stock > 12 &&
    !isChosen(product) &&
    !lockOf(product, { country: "AE", language: "en", visit: {} }),
);

/**
 * Counted up before each test, so that no test sees the cart, orders or credits of another.
 */
let visitor = 0;
/**
 * Sends a request as the current visitor, in English for the Emirates and to the quick shop. The
 * type of the answer is only asserted, so the expectations have to check what really came back.
 */
const send = async <Answer>(path: string, body: object = {}, method = "POST") => {
  const headers = { "x-locale": "en-ae", "x-mp": "zarninstant" };
  const answer = await ask(`/_svc/${path}`, { method, headers, body, visitor: `order-${visitor}` });
  return answer.data as Answer;
};
/**
 * The total is what the customer believes to pay, and the order is refused if it differs from the
 * cart's.
 */
const place = (total?: number) =>
  send<{ success: boolean; order_nr: string; error_modal?: object }>("instant/order/place", { total });

// The clock has to be faked before the first request, so that every time the backend notes down
// lies on the clock the tests move. Signing in comes before adding, so the cart belongs to the
// customer.
beforeEach(async () => {
  // Only Date is faked. Real timers go on, so awaited requests still finish, while steps that go
  // by the time of day wait for the test to move it.
  vi.useFakeTimers({ toFake: ["Date"] });
  visitor += 1;
  await send("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  // Several tests count on these two: the item count in tracking, the single cart line and the
  // line kept beside the steak.
  await send("instant/session/item/add", { sku: goods?.sku, qty: 2 });
});
// Gives the real clock back, so that a moved date doesn't leak into the next test.
afterEach(() => vi.useRealTimers());

/**
 * In these tests the cvv decides the outcome: 000 makes the payment fail and 123 lets it through.
 */
const complete = (payment: object) => send("mp-payment-api-public/paymentintent/complete", payment);
/**
 * The answer is the cart after the change, and its orderTotal is the one to place the order with.
 */
const payBy = (paymentMethodCode: string, paymentToken = "") =>
  send<InstantCartData>("instant/session/payment/set-method", { paymentMethodCode, paymentToken });

test("an order empties the cart, and its rider moves until it has arrived", async () => {
  const { orderTotal = 0 } = await payBy("cod");
  // One more than the total is refused, and the cart must survive that, since the next line places
  // the same cart.
  expect(await place(orderTotal + 1)).toMatchObject({ success: false });
  const { order_nr: orderNr } = await place(orderTotal);
  expect((await send<InstantCartData>("instant/session/get")).items).toEqual([]);
  const track = () => send<InstantOrderTrackingData>("instant/order/track", { orderNr });
  expect(await track()).toMatchObject({
    status: "confirmed",
    shouldStillTrack: true,
    itemCountDesc: "2 items",
  });
  // The rider is looked for 50 seconds after placing and again at 80. With the next 120 seconds
  // the order is 200 seconds old and has to be delivered.
  vi.advanceTimersByTime(50_000);
  const first = (await track()).rider?.location;
  vi.advanceTimersByTime(30_000);
  const second = (await track()).rider?.location;
  // Without this, a rider missing from one of the answers would pass as one that has moved.
  expect(first && second).toBeTruthy();
  expect(second).not.toEqual(first);
  vi.advanceTimersByTime(120_000);
  expect(await track()).toMatchObject({ status: "delivered", shouldStillTrack: false });
});

test("an order that isn't paid leaves the cart as it was", async () => {
  const { data } = await send<{ data: SavedPaymentCard[] }>("customer-v1/customer/paymentcards", {}, "GET");
  const { orderTotal } = await payBy("cc_zarnpay", data[0]?.id);
  const { order_nr: orderNr } = await place(orderTotal);
  const status = () =>
    send<{ statusCode: string; paymentIntentToken?: string; paymentErrorMsg?: string }>("instant/order/get", {
      orderNr,
    });
  // Straight after placing, the token is still held back. The second that passes next is more than
  // the 400 milliseconds it takes.
  expect(await status()).toMatchObject({ statusCode: "pending", paymentIntentToken: "" });
  vi.advanceTimersByTime(1000);
  const { paymentIntentToken: clientSecret } = await status();
  // The wrong code makes the payment fail, and the customer has to be told that the code was the
  // reason.
  const payment = { clientSecret, idCustomerToken: data[0]?.id, cvv: "000" };
  await complete(payment);
  expect(await status()).toMatchObject({
    statusCode: "failed",
    paymentErrorMsg: expect.stringMatching(/code/),
  });
  // The failed order must leave the one line in the cart, so that the customer can try again.
  expect((await send<InstantCartData>("instant/session/get")).items).toHaveLength(1);
  // This second order is left pending without a payment attempt, and resetting the session has to
  // bring its line back as well.
  await place(orderTotal);
  expect((await send<InstantCartData>("instant/session/reset")).items).toHaveLength(1);
});

test("a rider is tipped once, after a code that was wrong", async () => {
  const { orderTotal = 0 } = await payBy("cod");
  const { order_nr: orderNr } = await place(orderTotal);
  vi.advanceTimersByTime(50_000);
  // The state of the tip is read from the tracking, because confirming it answers with an empty
  // object.
  const rider = async () => (await send<InstantOrderTrackingData>("instant/order/track", { orderNr })).rider;
  // Goes from choosing a tip to the point where it waits for its payment. It returns what the
  // payment needs except the cvv, so the caller decides whether it succeeds.
  const tip = async () => {
    const { data } = await send<{ data: SavedPaymentCard[] }>("customer-v1/customer/paymentcards", {}, "GET");
    const card = data.find(({ ccMasked }) => ccMasked?.endsWith("4242"));
    const payment = { paymentMethodCode: "cc_zarnpay", paymentToken: card?.id };
    await send("instant/order/post-order-tip/set-payment", { orderNr, tipAmount: 5, ...payment });
    // Confirming comes twice on purpose, as from a double tap, and the tip must still be pending
    // afterwards.
    await send("instant/order/post-order-tip/confirm-tip", { orderNr, tipAmount: 5 });
    await send("instant/order/post-order-tip/confirm-tip", { orderNr, tipAmount: 5 });
    // The empty object lets a missing rider fail at the expectation below and not while taking it
    // apart.
    const { tipStatus, postOrderTipDetails } = (await rider()) ?? {};
    expect(tipStatus).toBe("pending");
    return { clientSecret: postOrderTipDetails?.paymentIntentToken, idCustomerToken: card?.id };
  };
  expect(await rider()).toMatchObject({ tipStatus: "new", isPostOrderTipAllowed: true });
  // A failed tip may be tried again, so the whole way is gone once more with the right code. After
  // that, no further tip is allowed.
  await complete({ ...(await tip()), cvv: "000" });
  expect(await rider()).toMatchObject({ tipStatus: "failed", isPostOrderTipAllowed: true });
  await complete({ ...(await tip()), cvv: "123" });
  expect(await rider()).toMatchObject({ tipStatus: "done", isPostOrderTipAllowed: false });
});

/**
 * No page is sent, so this gives the first ten orders, as the route falls back to page 1.
 */
const history = async () => {
  const { orders } = await send<{ orders: InstantListedOrder[] }>("instant/order/list");
  return orders;
};

test("a customer of old finds orders of every kind, page by page", async () => {
  // The customer comes with 24 orders, which makes 10, 10 and 4. The fourth page is past the end
  // and has to be empty, not an error.
  const pages = [1, 2, 3, 4].map((page) =>
    send<{ orders: InstantListedOrder[]; totalPages: number }>("instant/order/list", { page }),
  );
  const lists = await Promise.all(pages);
  expect(lists.map(({ orders }) => orders.length)).toEqual([10, 10, 4, 0]);
  expect(lists[0]?.totalPages).toBe(3);
  // The first order is still running and the second has arrived but isn't rated yet. Other tests
  // rely on these two places.
  const [running, fresh, ...old] = lists[0]?.orders ?? [];
  expect([running?.isTrackable, fresh?.orderRating?.canBeRated]).toEqual([true, true]);
  // Comparing sets asks that each of the three ends occurs and nothing else does, whatever their
  // number or order.
  expect(new Set(old.map(({ status }) => status))).toEqual(
    new Set(["Delivered", "Cancelled", "Not delivered"]),
  );
});

test("an order is cancelled until a rider has it", async () => {
  const [running] = await history();
  // The default is a reason the backend knows, so a call without an argument is expected to
  // succeed.
  const cancel = (reasonCode = "late") =>
    send<{ error?: string }>("instant/order/cancel", { orderNr: running?.orderNr, reasonCode });
  // An unknown reason is refused and must leave the order as it was, for the next call still
  // cancels it.
  expect((await cancel("because")).error).toBeTruthy();
  expect(await cancel()).toEqual({});
  // Cancelling again gives the same empty answer, so a repeated request does no harm.
  expect(await cancel()).toEqual({});
  expect((await history())[0]?.status).toBe("Cancelled");
  const { orderTotal = 0 } = await payBy("cod");
  const { order_nr: orderNr } = await place(orderTotal);
  // After 50 seconds a rider has the new order, and even a valid reason is refused.
  vi.advanceTimersByTime(50_000);
  expect(
    (await send<{ error?: string }>("instant/order/cancel", { orderNr, reasonCode: "late" })).error,
  ).toBeTruthy();
});

const balance = async () =>
  (await send<{ zarn_credits_balance: number }>("mp-payment-api-public/config", {}, "GET"))
    .zarn_credits_balance;
const refundOf = (orderNr: string) => send<InstantRefundInfoData>("instant/order/refund-info", { orderNr });
/**
 * The third line of each refund's details names where the money went, such as a card or the
 * credits.
 */
const waysOf = ({ refundDetails }: InstantRefundInfoData) => refundDetails?.map((lines) => lines?.[2]?.value);

/** On a phone that is known, so that credits may pay some of it. */
async function orderBy(method: string, credits: number) {
  // The code is asked for, read from the visitor's newest message and sent back. This has to
  // happen before the payment method is set, because that request already carries the credits.
  const verification = "mp-payment-api-public/device_verification";
  await send(verification);
  // The messages lie outside the prefix that send puts before a path, so ask is called directly,
  // with the same visitor name.
  const { data: messages } = await ask("/messages", { visitor: `order-${visitor}` });
  await send(`${verification}/otp`, { otp: messages.at(-1).code });
  const { data } = await send<{ data: SavedPaymentCard[] }>("customer-v1/customer/paymentcards", {}, "GET");
  // For the other methods no card is found, and the token and mask stay undefined.
  const card = data.find(({ ccMasked }) => method === "cc_zarnpay" && ccMasked?.endsWith("4242"));

  const { orderTotal = 0 } = await send<InstantCartData>("instant/session/payment/set-method", {
    paymentMethodCode: method,
    paymentToken: card?.id,
    creditCardMask: card?.ccMasked,
    walletAmount: credits,
  });
  const { order_nr: orderNr } = await place(orderTotal);
  // Lets the payment become ready, since the token is empty in the first 400 milliseconds.
  vi.advanceTimersByTime(1000);
  const { paymentIntentToken: clientSecret } = await send<{ paymentIntentToken?: string }>(
    "instant/order/get",
    { orderNr },
  );
  // One request serves all the methods, with a cvv for the card and a token for the phone. A cash
  // order is confirmed on placing and has no payment token, and the answer isn't looked at here.
  await complete({ clientSecret, idCustomerToken: card?.id, cvv: "123", applePayToken: "phone" });
  return { orderNr, orderTotal };
}

// The rows give the method, the credits used and the ways the money comes back. Apple Pay is
// refunded as credits, a card gets its own share back, and cash returns just the credits because
// nothing else was paid yet.
test.each([
  ["apple_pay", 0, ["Your credits"]],
  ["cc_zarnpay", 5, ["•••• 4242", "Your credits"]],
  ["cod", 5, ["Your credits"]],
])("once an order is cancelled, what %s and %s credits paid comes back", async (method, credits, ways) => {
  const before = await balance();
  const { orderNr, orderTotal } = await orderBy(method, credits);
  // The credits are already gone before the order is cancelled, so the later check proves that
  // they came back.
  expect(await balance()).toBe(before - credits);

  await send("instant/order/cancel", { orderNr, reasonCode: "late" });
  const refund = await refundOf(orderNr);
  // With Apple Pay the balance rises by the whole total, as no credits were used. In the other two
  // rows it just returns to where it began, since a card's share goes to the card.
  expect(await balance()).toBe(method === "apple_pay" ? before + orderTotal - credits : before);
  // For cash the amount is the 5 credits, written as 5.00 after a space that doesn't break. The
  // same amount is expected as the one entry and, in bold, as the sum.
  const paid = `AED\u00a0${(method === "cod" ? credits : orderTotal).toFixed(2)}`;
  expect(refund.prepaidSummary?.items?.map((item) => item?.value)).toEqual([paid, `<b>${paid}</b>`]);
  expect(waysOf(refund)).toEqual(ways);
});

test("a product that was broken brings back what was paid for it, and a card no more than it has paid", async () => {
  await send("instant/session/apply-coupon", { couponCode: "HELLO10" });
  const { orderSubtotal = 0 } = await send<InstantCartData>("instant/session/get");
  // The coupon takes a tenth off. Multiplying by 90 and dividing by 100 after rounding leaves two
  // decimals: 24.9 becomes 2241 and then 22.41.
  const paid = Math.round(orderSubtotal * 90) / 100;
  // Five of it are for the delivery.
  const { orderNr } = await orderBy("cc_zarnpay", 7);
  // With the second spent on paying, the order is 171 seconds old here, and the refund form
  // accepts it.
  vi.advanceTimersByTime(170_000);
  // Taken after the payment, so that the difference below is the refund alone.
  const before = await balance();
  const help = (more: object = {}) =>
    send<InstantOrderHelpPageData>("instant/help/get-page", { orderNr, pageCode: "refund", ...more });
  const [line] = (await help()).items ?? [];
  expect(line?.paid_price).toBe(paid);
  await help({ items: [{ itemCode: line?.item_code, reasonCode: "broken" }] });
  // Of the 7 credits, 5 went to the delivery and 2 to the goods. The card has therefore paid 2
  // less than the goods cost, and those 2 come back as credits. The comparison is loose because
  // decimal sums may be off by a tiny fraction.
  expect(await balance()).toBeCloseTo(before + 2);
  const refund = await refundOf(orderNr);
  expect(refund.prepaidSummary?.items?.[1]?.value).toBe(`<b>AED\u00a0${paid.toFixed(2)}</b>`);
  expect(waysOf(refund)).toEqual(["•••• 4242", "Your credits"]);
  const { invoice_token: token } = await send<{ invoice_token: string }>("instant/order/invoice-token", {
    orderNr,
  });
  // The invoice has to add up even with a coupon, credits and a refund on the same order.
  expect(addsUp(await send("com-documents/invoice-token-json", { token }))).toBe(true);
});

test("the last order is asked about until it is rated", async () => {
  const callout = () => send<{ orderNr?: string }>("instant/order/rating-callout");
  const { orderNr } = await callout();
  // The second order in the list is the newest delivered one, as the first is still on its way.
  expect(orderNr).toBe((await history())[1]?.orderNr);
  // The same object is sent and expected back, so the stored rating has to match it field by
  // field.
  const said = { rating: 5, tags: ["fast"], comment: "" };
  await send("instant/order/submit-rating", { orderNr, questionCode: "order_experience", ...said });
  expect(await callout()).toEqual({});
  expect(await send("instant/order/get-rating", { orderNr })).toMatchObject(said);
});

test("what was wrong is refunded once, however often the form comes", async () => {
  const { orderNr } = (await history())[1] ?? {};
  const page = (more: object) =>
    send<InstantOrderHelpPageData>("instant/help/get-page", { orderNr, pageCode: "refund", ...more });
  const [first] = (await page({})).items ?? [];
  const items = [{ itemCode: first?.item_code, reasonCode: "broken" }];
  const answer = await page({ items });
  expect(answer.type).toBe("info");
  // The repeated form must get the very same answer and not an error or a second refund.
  expect(await page({ items })).toEqual(answer);
  const { returnRequests } = await send<InstantOrderDetailsData>("instant/order/get", { orderNr });
  // Matching against a list also checks its length, so a second return for the item would fail
  // here.
  expect(returnRequests).toMatchObject([{ itemCode: first?.item_code, price: first?.paid_price }]);
});

test("an order is bought again as it was chosen, for the price that its page says", async () => {
  // The steak is bought with choices, so it shows whether those survive being ordered again.
  const steak = products.find(({ name }) => name.en === "Beef Ribeye Steak");
  const { orders } = await send<{ orders: InstantListedOrder[] }>("instant/order/list");
  const { orderNr } = orders.find(({ items = [] }) => items.some(({ sku }) => sku === steak?.sku)) ?? {};
  const again = () => send<BuyAgainPage>("instant/session/order-again", { orderNr });
  const { previousOrderItems = [] } = await again();
  const wanted = previousOrderItems.find(({ sku }) => sku === steak?.sku);
  // Every earlier product is sent back with its modifiers, but only the steak with a quantity.
  // Those with 0 must not turn up in the cart.
  const skus = previousOrderItems.map(({ sku, modifiers }) => ({
    sku,
    modifiers,
    qty: sku === steak?.sku ? 2 : 0,
  }));
  const { items } = await send<InstantCartData>("instant/session/set-skus-qty", { skus });
  // The goods from the start of the test stay in the cart untouched, and the steak is added after
  // them.
  expect(items.map(({ sku, qty }) => [sku, qty])).toEqual([
    [goods?.sku, 2],
    [steak?.sku, 2],
  ]);
  // The price of a line covers its whole quantity, hence twice the offer price. The equal subtitle
  // shows that the modifiers were kept.
  expect(items[1]).toMatchObject({
    price: 2 * (wanted?.offerPrice ?? 0),
    customizationSubtitle: wanted?.subtitle,
  });
  // Asked again, the page has to know about the two steaks that are now in the cart.
  const { previousOrderItems: now = [] } = await again();
  expect(now.find(({ sku }) => sku === steak?.sku)?.qtyInCart).toBe(2);
});
